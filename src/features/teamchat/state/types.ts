/** A chat, or with `threadId` one of its threads: the id of the thread's first message. */
export type Place = { chatId: string; threadId?: string };
