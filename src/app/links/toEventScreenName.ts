/**
 * "ReviewList" is reported as "Reviews", a "Modal" gains its `modalType`, and a name without an
 * entry stays unchanged.
 */
const renamed: Record<string, string> = { ReviewList: 'Reviews', Overview: 'Teamchat Overview' };

/** The screen's name in product analytics. */
export function toEventScreenName(name: string, params?: object) {
  const modalType = (params as { modalType?: string } | undefined)?.modalType;
  if (name === 'Modal' && modalType) return `Modal ${modalType}`;
  return renamed[name] ?? name;
}
