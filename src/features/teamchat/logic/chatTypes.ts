/** The sections of the overview. "group" and "direct" are also the chat types in route parameters. */
export const OverviewCategories = { unread: 'unread', group: 'group', direct: 'direct' } as const;
export type OverviewCategory = (typeof OverviewCategories)[keyof typeof OverviewCategories];

type MaybeChat = { type?: string } | null | undefined;

export const isGroupChat = <Chat extends MaybeChat>(chat: Chat): chat is Chat & { type: 'GROUP' } =>
  chat?.type === 'GROUP';
export const isDirectChat = <Chat extends MaybeChat>(chat: Chat): chat is Chat & { type: 'DIRECT' } =>
  chat?.type === 'DIRECT';
