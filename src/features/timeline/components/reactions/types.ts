/** "default": an internal note. "inbox": a message of or to the customer. */
export type ReactionVariant = 'default' | 'inbox';

export type ReactionPlace = { variant?: ReactionVariant; conversationId?: string; messageId: string };
