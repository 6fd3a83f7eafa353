/*
 * Works out who wrote a message and on which side it stands. `getSenderVariant` decides the side
 * from the message alone, and `getSender` then takes name, address, initials and picture from the
 * message, the contact or the channel, depending on that side.
 */
import type { Translator } from '@/i18n/Translator';
import type { Contact } from '@/model/contact';
import type { MessageChannel } from '@/model/conversation';
import { getInitials, getInitialsOfName, getNameString } from '@/model/names';
import type { MessageSender } from '@/model/timeline';

export type SenderIdentity = {
  name: string;
  email: string;
  initials: string;
  /** The `messageSource` of the sender. */
  type?: string;
  url?: string | null;
};

/** "inbound": from the customer. "system": an automatic greeting, shown on the company's side. */
export type SenderVariant = 'system' | 'inbound' | 'outbound';

export type SenderFields = {
  messageSource?: string;
  sentBySource?: Partial<MessageSender> | null;
  sentBy?: Partial<MessageSender> | null;
};

type SenderContext = {
  contact?: Pick<Partial<Contact>, 'displayName'>;
  mail?: string | null;
  config?: Partial<MessageChannel>;
};

const WELCOMES = ['OPT_IN_WELCOME', 'WELCOME_MESSAGE'];

/**
 * The greeting is tested first, because it can come with or without `sentBySource`. For the rest,
 * a missing or `null` `sentBySource` means that the customer wrote it.
 */
export function getSenderVariant({ messageSource, sentBySource }: SenderFields): SenderVariant {
  if (WELCOMES.includes(messageSource ?? '')) return 'system';
  return sentBySource ? 'outbound' : 'inbound';
}

/** The sender of a message. The last argument has names and addresses that can be missing in the message. */
export function getSender(
  message: SenderFields,
  t: Translator,
  { contact, mail, config }: SenderContext = {},
): SenderIdentity {
  const variant = getSenderVariant(message);
  const { sentBySource, sentBy } = message;
  const type = sentBySource?.messageSource;

  if (variant === 'system') {
    const name = t.common.optInWelcome();
    return { name, email: '', initials: getInitials(name), type };
  }
  if (variant === 'inbound') {
    const name = contact?.displayName ?? '';
    // The name stays '' if the contact has none. Callers that need a word for an unknown customer
    // have to supply it.
    return { name, email: mail ?? '', initials: getInitialsOfName(name), url: null };
  }
  // Automatic senders such as a campaign. A `sentBySource` without a type goes on to the branch
  // for users below.
  if (type && type !== 'USER') {
    const { workflowName, campaignName, senderName } = sentBySource ?? {};
    // `||` also skips empty names. The last resort is a text made from the type.
    const name = workflowName || campaignName || senderName || t.conversation.timeline.senders.sender(type);
    return { name, email: '', initials: getInitials(workflowName), type, url: null };
  }
  // First and last name fall back to `sentBy` separately, so one can come from each source.
  const firstName = sentBySource?.firstName || sentBy?.firstName;
  const name = getNameString(t, firstName, sentBySource?.lastName || sentBy?.lastName);
  // The address is that of the channel, not of the colleague, and '' if the channel has none.
  return {
    name,
    email: config?.internalMailAddress || config?.email || '',
    initials: getInitialsOfName(name),
    type: 'USER',
    url: sentBySource?.profilePictureUrl || null,
  };
}
