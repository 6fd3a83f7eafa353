import { createListeners } from './createListeners';
import { isAllowedUrl, requireAllowedUrl } from './isAllowedUrl';
import { record } from './recordedCalls';

export const pageOrigin: string = window.location.origin;

export const { subscribe: addUrlListener, notify: emitUrl } = createListeners<[url: string]>();

export async function canOpenUrl(url: string): Promise<boolean> {
  return isAllowedUrl(url);
}

export async function openUrlOutside(url: string): Promise<void> {
  requireAllowedUrl(url);
  record('links', 'open', url);
  const inNewTab = /^https?:/i.test(url);
  // Without "noopener" the opened page could navigate this one.
  window.open(url, inNewTab ? '_blank' : '_self', 'noopener,noreferrer');
}

export async function openSystemSettings(): Promise<void> {
  record('links', 'openSystemSettings');
}

export async function getInitialUrl(): Promise<string | null> {
  return window.location.href;
}

/** Lets tests open an address in the running app, as the system of a phone does. */
(globalThis as { corvalineLink?: (url: string) => void }).corvalineLink = emitUrl;
