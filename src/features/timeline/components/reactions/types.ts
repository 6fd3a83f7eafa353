/** "default" for notes, "inbox" for messages from or to the customer. */
type ReactionVariant = 'default' | 'inbox';

export type ReactionPlace = { variant: ReactionVariant; conversationId?: string; messageId: string };
