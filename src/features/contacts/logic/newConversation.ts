import type { EntryPoint, FoundContactHandle } from '@/model/contact';

/** A contact with the addresses that a search has found. */
export type ContactHandleSearchResult = FoundContactHandle;

/** Whom a new conversation is for. A contact that was just added comes without `contact`. */
export type SelectedContactHandle = {
  id?: string;
  type?: string;
  displayName?: string;
  contactId?: string;
  contact?: Partial<FoundContactHandle['contact']>;
};

export type EntrypointChannel = EntryPoint['channels'][number];
/** An inbox with the channels that reach a contact's address. Without `userHasAccess` it may be used. */
export type EntrypointGroup = Partial<EntryPoint> & { id: string };
export type SelectedEntrypoint = EntrypointChannel & { parent: EntrypointGroup };

const WHATS_APP_TYPES: readonly (string | undefined)[] = ['WHATS_APP_CLOUD_360_DIALOG', 'WHATS_APP_CLOUD_DIRECT'];

/** The kind of conversation that a channel leads to. */
export const entrypointTypeToConversationType = (type?: string) =>
  WHATS_APP_TYPES.includes(type) ? 'WHATS_APP' : type;

/** The kind of address that a channel writes to. */
export function toEntrypointType(type?: string) {
  if (type === 'WHATS_APP' || type === 'SMS') return 'PHONE';
  return type === 'NYLAS_MAIL' ? 'MAIL' : type;
}

export const isUserHasExistingConversation = (groups: EntrypointGroup[] = []) =>
  groups.some(({ channels }) => channels?.some(({ existingConversationId }) => existingConversationId));

export const isEqualHandles = (a?: SelectedContactHandle, b?: SelectedContactHandle) =>
  a?.type === b?.type && a?.id === b?.id && a?.displayName === b?.displayName;

type Identity = Partial<Pick<EntrypointChannel, 'id' | 'type' | 'name'>>;
export const isEqualEntrypoints = (a?: Identity, b?: Identity) =>
  a?.type === b?.type && a?.id === b?.id && a?.name === b?.name;

/** The chosen channel as it is for the present contact: what already exists on it belongs to one contact only. */
export function findEntrypoint(groups: EntrypointGroup[], chosen?: EntrypointChannel): SelectedEntrypoint | undefined {
  for (const parent of groups) {
    const channel = parent.channels?.find((one) => isEqualEntrypoints(one, chosen));
    if (channel && parent.userHasAccess !== false) return { ...channel, parent };
  }
  return undefined;
}
