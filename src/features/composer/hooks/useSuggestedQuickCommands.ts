import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import { isEqual } from '@/core/helpers/isEqual';
import { useAppSelector } from '@/core/store/store';
import { getAttributeWithHandlesForContactForm } from '@/features/contacts/logic/attributeRows';
import { getContactAttributes, getContactById } from '@/features/contacts/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import { getContactAttributeQuickCommands, type QuickCommand } from '../logic/quickCommands';

const THRESHOLD = 0.4;
const NONE: QuickCommand[] = [];

/** The commands that match the text after a slash. An empty text matches all, `undefined` (no slash) none. */
export function useSuggestedQuickCommands(keyword?: string, contactId?: string): QuickCommand[] {
  const contact = useAppSelector((state) => getContactById(state, contactId), isEqual);
  const attributes = useAppSelector(getContactAttributes, isEqual);
  const { t } = useLocalization();
  if (keyword === undefined || !contact) return NONE;
  const groups = getAttributeWithHandlesForContactForm(attributes, contact);
  const commands = getContactAttributeQuickCommands(groups, contact, t);
  const found = new Set(fuzzySearch(commands, keyword, ['placeholder'], THRESHOLD));
  // Filter the original list to keep its order; the search sorts by best match.
  return commands.filter((command) => found.has(command));
}
