import { extname } from 'node:path';
import type { Page } from 'playwright-core';

const types: Record<string, string> = { '.png': 'image/png', '.pdf': 'application/pdf', '.mp4': 'video/mp4' };

/** In pixels. */
export const PICTURE_WIDTH = 40;

/**
 * Drops a file on the page, as from a folder beside the browser. Its content ends with its name, so that tests can tell
 * which file has reached the platform.
 */
export const dropFile = (page: Page, name: string, size = 2000) =>
  page.evaluate(`{
    const canvas = Object.assign(document.createElement('canvas'), { width: ${PICTURE_WIDTH}, height: 40 });
    const picture = () => Uint8Array.from(atob(canvas.toDataURL().split(',')[1]), (letter) => letter.charCodeAt(0));
    const type = '${types[extname(name)]}';
    const content = type === 'image/png' ? picture() : new Uint8Array(${size});
    const dataTransfer = new DataTransfer();
    dataTransfer.items.add(new File([content, '${name}'], '${name}', { type }));
    document.body.dispatchEvent(new DragEvent('drop', { dataTransfer, bubbles: true, cancelable: true }));
  }`);
