/** Whether the parameters of a route name the conversation. */
export function isSameConversation(params: object | undefined, conversationId: string): boolean {
  const { id, conversationId: named } = (params ?? {}) as { id?: unknown; conversationId?: unknown };
  return Boolean(conversationId) && (id || named) === conversationId;
}
