const renamed: Record<string, string> = { ReviewList: 'Reviews', Overview: 'Teamchat Overview' };

/** The name under which analytics knows a screen. */
export function toEventScreenName(name: string, params?: object) {
  const modalType = (params as { modalType?: string } | undefined)?.modalType;
  if (name === 'Modal' && modalType) return `Modal ${modalType}`;
  return renamed[name] ?? name;
}
