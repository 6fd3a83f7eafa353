import { isAllowedUrl } from './linkSchemes';
import { record } from './recorder';

export const pageOrigin: string = window.location.origin;

const listeners = new Set<(url: string) => void>();

export async function canOpenUrl(url: string): Promise<boolean> {
  return isAllowedUrl(url);
}

export async function openUrlOutside(url: string): Promise<void> {
  if (!isAllowedUrl(url)) throw new Error("can't open url");
  record('links', 'open', url);
  const inNewTab = /^https?:/i.test(url);
  // Without "noopener" the opened page could steer this one.
  window.open(url, inNewTab ? '_blank' : '_self', 'noopener,noreferrer');
}

export async function openSystemSettings(): Promise<void> {
  record('links', 'openSystemSettings');
}

export async function getInitialUrl(): Promise<string | null> {
  return window.location.href;
}

export function addUrlListener(listener: (url: string) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function emitUrl(url: string): void {
  for (const listener of [...listeners]) listener(url);
}

/** Lets a test hand an address to the running page, as the system of a phone does. */
(globalThis as { corvalineLink?: (url: string) => void }).corvalineLink = emitUrl;
