import type { Translator } from '@/i18n/Translator';
import { getInitials, getInitialsOfName, getNameString } from '@/model/names';
import type { TeamchatUser } from '@/model/teamChat';

/** The name and initials of a message's author. A display name replaces first and last name. */
export function toAuthor(t: Translator, user?: Partial<TeamchatUser> | null) {
  const { displayName, firstName, lastName } = user ?? {};
  return {
    name: displayName || getNameString(t, firstName, lastName),
    initials: displayName ? getInitialsOfName(displayName) : getInitials(firstName, lastName),
  };
}
