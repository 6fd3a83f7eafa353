/** Whether the route's parameters have the id of the conversation. */
export function isSameConversation(params: object | undefined, conversationId: string): boolean {
  const { id, conversationId: named } = (params ?? {}) as { id?: unknown; conversationId?: unknown };
  return Boolean(conversationId) && (id || named) === conversationId;
}
