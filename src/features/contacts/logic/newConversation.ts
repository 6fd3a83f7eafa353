import type { ContactHandleSearchResult, ReachableInbox } from '@/model/contact';
import type { ConversationTypeValue } from '@/model/conversation';

/** The address for a new conversation. `contact` is missing when the contact was just added. */
export type SelectedContactHandle = {
  id?: string;
  type?: string;
  displayName?: string;
  contactId?: string;
  contact?: Partial<ContactHandleSearchResult['contact']>;
};

export type EntrypointChannel = ReachableInbox['channels'][number];
/** An inbox and its channels that can reach the contact. If `userHasAccess` is missing the user may use it. */
export type EntrypointGroup = Partial<ReachableInbox> & { id: string };
export type SelectedEntrypoint = EntrypointChannel & { parent: EntrypointGroup };

const WHATS_APP_TYPES = ['WHATS_APP_CLOUD_360_DIALOG', 'WHATS_APP_CLOUD_DIRECT'];

const entrypointTypeToConversationType = (type: string) => (WHATS_APP_TYPES.includes(type) ? 'WHATS_APP' : type);

/** The type of a channel's conversations and of its icon. For mails and WhatsApp it differs from the channel's own. */
export const getConversationType = (channelType: string) =>
  (channelType === 'NYLAS_MAIL' ? 'MAIL' : entrypointTypeToConversationType(channelType)) as ConversationTypeValue;

/** The platform has several types for phone numbers, and two for e-mail addresses. This returns one for each. */
export function toEntrypointType(type?: string) {
  if (type === 'WHATS_APP' || type === 'SMS') return 'PHONE';
  return type === 'NYLAS_MAIL' ? 'MAIL' : type;
}

export const isUserHasExistingConversation = (groups: EntrypointGroup[]) =>
  groups.some(({ channels }) => channels?.some(({ existingConversationId }) => existingConversationId));

export const isEqualHandles = (a?: SelectedContactHandle, b?: SelectedContactHandle) =>
  a?.type === b?.type && a?.id === b?.id && a?.displayName === b?.displayName;

type Identity = Partial<Pick<EntrypointChannel, 'id' | 'type' | 'name'>>;
export const isEqualEntrypoints = (a?: Identity, b?: Identity) =>
  a?.type === b?.type && a?.id === b?.id && a?.name === b?.name;

/**
 * Finds the chosen channel among those of the present contact. It also names an existing conversation of that contact.
 */
export function findEntrypoint(groups: EntrypointGroup[], chosen?: EntrypointChannel): SelectedEntrypoint | undefined {
  for (const parent of groups) {
    const channel = parent.channels?.find((one) => isEqualEntrypoints(one, chosen));
    if (channel && parent.userHasAccess !== false) return { ...channel, parent };
  }
  return undefined;
}
