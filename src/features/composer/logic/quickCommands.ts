import { getAttributeValue } from '@/features/contacts/logic/attributeValues';
import { getAttributeTranslationById } from '@/features/contacts/logic/builtInAttributes';
import type { ContactAttributeRow, CustomerContact } from '@/features/contacts/state/types';
import type { TextRange } from '@/model/mentions';

export const CONTROLLER_QUICK_COMMAND_TRIGGER = '/';

/** Writes something that is known of the customer. */
export type QuickCommand = {
  id: string;
  value: string;
  /** What the list calls it. */
  placeholder: string;
};

/** Addresses and numbers of the contact: nobody writes them their own. */
const HANDLES = ['builtin-phone', 'builtin-mail'];

/** In the order of the contact's profile. Nothing is offered that is not known. */
export const getContactAttributeQuickCommands = (
  groups: ContactAttributeRow[][] = [],
  contact?: CustomerContact,
): QuickCommand[] =>
  groups
    .flat()
    .filter(({ id }) => !HANDLES.includes(id))
    .map((row) => ({
      id: row.id,
      value: getAttributeValue(row, contact),
      placeholder: row.name || getAttributeTranslationById(row.id),
    }))
    .filter(({ value }) => value);

/**
 * What is typed after a slash, up to the caret. A blank ends it, and a slash inside a word or an address begins none.
 */
export function findQuickCommand(text: string, caret: number): (TextRange & { keyword: string }) | undefined {
  const keyword = /(?:^|[\s([{"'])\/([^\s/]*)$/.exec(text.slice(0, Math.max(0, caret)))?.[1];
  return keyword === undefined ? undefined : { keyword, from: caret - keyword.length - 1, to: caret };
}

/** For the menu's row that begins a command at the end of the text. */
export function addQuickCommandTrigger(text: string): string {
  const before = text.trimEnd();
  return before ? `${before} ${CONTROLLER_QUICK_COMMAND_TRIGGER}` : CONTROLLER_QUICK_COMMAND_TRIGGER;
}
