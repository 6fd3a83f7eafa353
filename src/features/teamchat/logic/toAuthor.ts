import type { Translator } from '@/i18n/Translator';
import { getFirstAndLastNameFromDisplayName, getInitials, getNameString } from '@/model/names';
import type { TeamchatUser } from '@/model/teamChat';

/** The name and initials of a message's author. A display name replaces first and last name. */
export function toAuthor(t: Translator, user?: Partial<TeamchatUser> | null) {
  const { displayName, firstName, lastName } = user ?? {};
  const names = displayName ? getFirstAndLastNameFromDisplayName(displayName) : { firstName, lastName };
  return {
    name: displayName || getNameString(t, firstName, lastName),
    initials: getInitials(names.firstName, names.lastName),
  };
}
