import { escapeHtml } from '../escapeHtml';
import { addGeneratedFile } from '../files/addGeneratedFile';
import type { SandboxFile } from '../world';
import type { Scaffold } from './scaffold';

/** The HTML of a simple mail, as mail programs write it. */
export function toMailHtml(subject: string, text: string): string {
  const paragraphs = text.split('\n\n').map((part) => `<p style="margin:0 0 14px">${escapeHtml(part)}</p>`);
  return `<!doctype html><html><head><meta charset="utf-8"><title>${escapeHtml(subject)}</title></head>
<body style="font-family:Calibri,Arial,sans-serif;font-size:15px;line-height:1.45;color:#1f2933;margin:16px">${paragraphs.join('\n')}</body></html>`;
}

/** Adds a file with the HTML text of a mail, for its `htmlUrl`. */
export function addMailPage({ world, workspace }: Scaffold, createdAt: string, toHtml: () => string): SandboxFile {
  const file = { id: world.nextId('file'), name: 'mail.html', contentType: 'text/html; charset=utf-8', createdAt };
  return addGeneratedFile(workspace, file, () => Buffer.from(toHtml()));
}
