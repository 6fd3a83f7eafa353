const ALLOWED = new Set([
  'http:',
  'https:',
  'mailto:',
  'tel:',
  'sms:',
  'com.corvaline:',
  // The stores' own pages: rating and updating the app.
  'market:',
  'itms-apps:',
]);

/**
 * Addresses come out of customers' messages. Only the named schemes may leave the app: one like "javascript:" would run
 * in our page, "file:" or "intent:" would reach into the phone.
 */
export function isAllowedUrl(url: string): boolean {
  const scheme = /^[a-z][a-z0-9+.-]*:/i.exec(url)?.[0];
  return scheme !== undefined && ALLOWED.has(scheme.toLowerCase());
}
