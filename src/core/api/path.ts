/**
 * Ids can come from links, that is, from outside. Without this check "../" would lead to other endpoints with the
 * user's token, and an empty id would address the whole list.
 */
export function encodeSegment(value: string | number) {
  const text = String(value);
  if (text === '' || text === '.' || text === '..') throw new Error(`No id for an address: "${text}"`);
  return encodeURIComponent(text);
}

/**
 * Writes a request's path: path`/messages/${id}/read`. Every value is percent-encoded. Use it in `async` functions, so
 * that their callers get a missing id as a rejection like any other failure.
 */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]) =>
  String.raw({ raw: texts }, ...values.map(encodeSegment));
