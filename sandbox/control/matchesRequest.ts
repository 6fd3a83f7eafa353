/**
 * Whether a request matches a pattern such as "GET /v6/conversations" or "* /v1/*". "*" matches anything. The query is
 * only compared if the pattern has one: "GET /v6/conversations?*status=DONE*".
 */
export function matchesRequest(pattern: string, { method, url }: { method: string; url: string }): boolean {
  const text = `${method} ${pattern.includes('?') ? url : url.split('?')[0]}`;
  const parts = pattern.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${parts.join('.*')}/?$`).test(text);
}
