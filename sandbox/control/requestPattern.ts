/**
 * Tells requests apart by a text such as "GET /v6/conversations" or "* /v1/*". A "*" stands for anything; the query
 * counts only where the text has one: "GET /v6/conversations?*status=DONE*".
 */
export function matchesRequest(pattern: string, { method, url }: { method: string; url: string }): boolean {
  const text = `${method} ${pattern.includes('?') ? url : url.split('?')[0]}`;
  const parts = pattern.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${parts.join('.*')}/?$`).test(text);
}
