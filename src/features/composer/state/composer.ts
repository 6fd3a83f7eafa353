import type { Conversation } from '@/model/conversation';
import type { LocalAttachment } from '@/model/files';
import type { TimelineMessage } from '@/model/timeline';

/** The contents of a composer. */
export type Content = { text: string; files: LocalAttachment[]; subject: string; replyTo: string };

/** Where a message goes. Stored with it, so that the app can find out later whether it has arrived. */
export type Target =
  | { type: 'MESSAGE' | 'NOTE'; conversationId: string }
  /** The first message of a new conversation, on a channel of that type. */
  | { type: 'FIRST'; contactId: string; conversationType?: Conversation['type'] }
  | { type: 'CHAT'; chatId: string }
  | { type: 'THREAD'; chatId: string; threadId: string };

export type Sending = Content & {
  id: string;
  target: Target;
  workspaceId: string;
  /** When Send was pressed, by the clock of this device. */
  at: number;
  /**
   * The time of the newest entry known at that moment, by the platform's clock. Only newer entries can be this message.
   */
  after: string;
  /**
   * "unsure": there was no answer, so it may have arrived or not. "returned": it is back in the composer but may still
   * arrive. "refused": it is back in the composer and cannot arrive any more.
   */
  status: 'underWay' | 'unsure' | 'returned' | 'refused';
  /**
   * What its files are called: a message without a text is recognised by that. Outlasts `files`, which are lost at a
   * sign-out. Missing if an older version of the app has stored the message.
   */
  sentFiles?: Pick<LocalAttachment, 'name' | 'variant'>[];
  /** Ids of newer entries that are known to be other messages from this composer. */
  claimed?: string[];
  /** Set for a template; this is how the timeline shows it. A template does not use the composer's contents. */
  template?: TimelineMessage;
};

/**
 * Whether a message is still being sent or got no answer. The contents of all others are in the composer again, although a
 * "returned" one may still arrive.
 */
export const isOnItsWay = ({ status }: Pick<Sending, 'status'>) => status === 'underWay' || status === 'unsure';

/** The contact and the channel of a new conversation, which exists only on this phone until its first message. */
export type Beginning = Pick<Conversation, 'inboxId' | 'contact' | 'messageChannelConfiguration'> &
  Partial<Pick<Conversation, 'type' | 'contactHandleId'>>;

/**
 * Everything that somebody is writing in one place. Its `id` is that of the conversation, team chat or thread. The note
 * of a conversation, each entry being edited and each new conversation have composers of their own: see `getNotePlace`,
 * `getEditPlace` and `getNewPlace`.
 */
export type Composer = {
  id: string;
  value: string;
  files?: LocalAttachment[];
  subject?: string;
  replyTo?: string;
  /** "NOTE" while a note is being written instead of a message to the customer. */
  mode?: 'NOTE';
  /** Messages being sent and those that have failed, in the order in which Send was pressed. */
  sending?: Sending[];
  /**
   * The platform's draft, as this device last knew it. `slot` identifies the draft there. `mayBeGone`: a message was sent
   * from here while the draft was saved or after that, and the platform deletes the draft with it. `after`: the time of the
   * newest entry known then, by the platform's clock. `savedAt`: when this device saved the draft, by the same clock;
   * missing if another one did.
   */
  stored?: {
    slot: string;
    draftId: string;
    text: string;
    fileIds: string[];
    after?: string;
    savedAt?: string;
    mayBeGone?: boolean;
  };
  /** Set for a new conversation. */
  beginning?: Beginning;
  /** Set while the camera is open for this composer: since when. */
  camera?: number;
  /** Set while an entry is being edited: its text before that. */
  original?: string;
};

export const getNotePlace = (conversationId: string) => `note:${conversationId}`;
export const getEditPlace = (entryId: string) => `edit:${entryId}`;
/** The same id for the same customer and channel, so that a second attempt finds the text of the first. */
export const getNewPlace = ({ messageChannelConfiguration, contactHandleId, contact }: Beginning) =>
  `new:${messageChannelConfiguration.id}:${contactHandleId || contact.id}`;
export const isNewPlace = (id: string) => id.startsWith('new:');

/** The ids that new conversations got with their first message, by their temporary ones. */
export const realIds = new Map<string, string>();

/** Use it for actions of menus and pickers: the conversation below can have got its real id while they were open. */
export const getRealId = (conversationId: string) => realIds.get(conversationId) ?? conversationId;

/** The temporary id if the conversation had one. What is kept by this id is found again after the first message. */
export const getFirstId = (conversationId: string) =>
  [...realIds].find(([, realId]) => realId === conversationId)?.[0] ?? conversationId;

export const toContent = ({ value, files = [], subject = '', replyTo = '' }: Composer): Content => ({
  text: value,
  files,
  subject,
  replyTo,
});
