import type { Translator } from '@/i18n/Translator';
import { getFirstAndLastNameFromDisplayName, getInitials, getNameString } from '@/model/names';
import type { TeamchatUser } from '@/model/teamChat';

/** How a colleague is shown beside a message. A display name stands in place of the names. */
export function toAuthor(t: Translator, user?: Partial<TeamchatUser> | null) {
  const { displayName, firstName, lastName } = user ?? {};
  const names = displayName ? getFirstAndLastNameFromDisplayName(displayName) : { firstName, lastName };
  return {
    name: displayName || getNameString(t, firstName, lastName),
    initials: getInitials(names.firstName, names.lastName),
  };
}
