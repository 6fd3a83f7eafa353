const ALLOWED = new Set([
  'http:',
  'https:',
  'mailto:',
  'tel:',
  'sms:',
  'com.corvaline:',
  // The app stores, for rating and updating the app.
  'market:',
  'itms-apps:',
]);

/**
 * Addresses can come from customers' messages, so only these schemes may be opened. "javascript:" would run code in the
 * app's page; "file:" and "intent:" would reach the phone's files and apps.
 */
export function isAllowedUrl(url: string): boolean {
  const scheme = /^[a-z][a-z0-9+.-]*:/i.exec(url)?.[0];
  return scheme !== undefined && ALLOWED.has(scheme.toLowerCase());
}

export function requireAllowedUrl(url: string): void {
  if (!isAllowedUrl(url)) throw new Error("can't open url");
}
