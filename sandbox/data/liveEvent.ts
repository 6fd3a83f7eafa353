import type { SandboxMember } from './world';

/** Who hears of a change. The server works out the people at the moment of sending, after the change. */
export type Audience =
  | {
      kind: 'conversation';
      conversationId: string /** Members who have just lost sight of it. */;
      alsoMemberIds?: string[];
    }
  | { kind: 'workspace' }
  | { kind: 'chat'; chatId: string; alsoMemberIds?: string[] }
  | { kind: 'members'; memberIds: string[] };

/** What a change tells the clients. The functions that change the world return these; the server sends them. */
export type LiveEvent = {
  event: string;
  /** The same for everybody, or worked out for each receiver (what is unread, who takes part). */
  payload: object | ((receiver: SandboxMember) => object);
  to: Audience;
};
