/** What can be done with a message. Nothing yet: the menu comes with the quick actions. */
export function openMessageQuickActionsWithReactions(_conversationId?: string, _messageId?: string) {}
