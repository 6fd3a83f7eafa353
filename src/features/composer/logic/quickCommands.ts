import { getAttributeValue } from '@/features/contacts/logic/attributeValues';
import { getAttributeTranslationById, getBuiltIn } from '@/features/contacts/logic/builtInAttributes';
import type { ContactAttributeRow, CustomerContact } from '@/features/contacts/state/types';
import type { Translator } from '@/i18n/Translator';
import type { TextRange } from '@/model/mentions';

const CONTROLLER_QUICK_COMMAND_TRIGGER = '/';

/** Inserts a piece of the customer's data, such as the name, into the text. */
export type QuickCommand = {
  id: string;
  value: string;
  /** The name of the command in the list. */
  placeholder: string;
};

/** One command for each field of the contact that has a value, in the order of the profile. */
export const getContactAttributeQuickCommands = (
  groups: ContactAttributeRow[][],
  contact: CustomerContact,
  t: Translator,
): QuickCommand[] =>
  groups
    .flat()
    // Nobody has to send customers their own phone number or e-mail address.
    .filter(({ id }) => !getBuiltIn(id)?.address)
    .map((row) => ({
      id: row.id,
      value: getAttributeValue(row, contact, t),
      placeholder: row.name || getAttributeTranslationById(row.id),
    }))
    .filter(({ value }) => value);

/**
 * Finds the command being typed: the text between a slash and the caret, without spaces. A slash inside a word or an
 * address begins no command. While text is selected, `caret` is -1.
 */
export function findQuickCommand(text: string, caret: number): (TextRange & { keyword: string }) | undefined {
  const keyword = /(?:^|[\s([{"'])\/([^\s/]*)$/.exec(text.slice(0, Math.max(0, caret)))?.[1];
  return keyword === undefined ? undefined : { keyword, from: caret - keyword.length - 1, to: caret };
}

/** Adds a slash at the end of the text, to begin a command from the menu. */
export function addQuickCommandTrigger(text: string): string {
  const before = text.trimEnd();
  // Chosen a second time: of two slashes one would stay in the message to the customer.
  if (findQuickCommand(before, before.length)?.keyword === '') return before;
  return before ? `${before} ${CONTROLLER_QUICK_COMMAND_TRIGGER}` : CONTROLLER_QUICK_COMMAND_TRIGGER;
}
