import type { SandboxMember } from './world';

/** Who gets an event. The members are determined when the event is sent, after the change. */
export type Audience =
  | {
      kind: 'conversation';
      conversationId: string;
      /** Members who get the event without access to the conversation: who caused it, and who has just lost access. */
      alsoMemberIds?: string[];
    }
  | { kind: 'workspace' }
  | { kind: 'chat'; chatId: string; alsoMemberIds?: string[] }
  | { kind: 'members'; memberIds: string[] };

/** A live event for clients. The functions in `changes` return these; the server sends them. */
export type LiveEvent = {
  event: string;
  /** The same for everybody, or computed for each receiver, for example because it contains their unread count. */
  payload: object | ((receiver: SandboxMember) => object);
  to: Audience;
};
