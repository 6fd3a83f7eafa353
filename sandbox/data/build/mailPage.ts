/*
 * Wraps HTML mails as sandbox files whose content is made only when somebody asks for it.
 * `mailPage` supplies a page maker for plain text, and `htmlFile` runs it at most once and keeps
 * the bytes.
 */
import { fileAddress } from '../../server/files/demoFile';
import type { SandboxFile } from '../world';

const encoder = new TextEncoder();
/**
 * The ampersand must come first, or the "&lt;" made from "<" would become "&amp;lt;".
 */
const escapeHtml = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** A file with the HTML text of a mail, for its `htmlUrl`. */
export function htmlFile(id: string, createdAt: string, makePage: () => string): SandboxFile {
  let made: Uint8Array | undefined;
  const bytes = () => (made ??= encoder.encode(makePage()));
  return {
    id,
    name: 'mail.html',
    contentType: 'text/html; charset=utf-8',
    fileUrl: fileAddress(id, 'mail.html'),
    createdAt,
    // Reading the size renders the page. It counts UTF-8 bytes, so "ü" adds two.
    get fileSizeBytes() {
      return bytes().length;
    },
    bytes,
  };
}

/** A simple mail as mail programs write it. */
export const mailPage = (id: string, subject: string, text: string, createdAt: string) =>
  htmlFile(id, createdAt, () => {
    const paragraphs = text.split('\n\n').map((part) => `<p style="margin:0 0 14px">${escapeHtml(part)}</p>`);
    return `<!doctype html><html><head><meta charset="utf-8"><title>${escapeHtml(subject)}</title></head>
<body style="font-family:Calibri,Arial,sans-serif;font-size:15px;line-height:1.45;color:#1f2933;margin:16px">${paragraphs.join('\n')}</body></html>`;
  });
