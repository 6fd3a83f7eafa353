import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import type { Assignment } from '@/i18n/sources';
import { getNameString } from '@/model/names';
import type { Person } from '@/model/people';

/** The two names in a sentence about an assignment: the first member, then the second one or the number of others. */
export function getPerformerName({ assignedToUsers, assignedByUser }: Assignment): [string, string] {
  const t = getTranslator();
  const { id, globalId } = getSignedInUserIds(store.getState());
  const nameOf = (user?: Person) => getNameString(t, user?.firstName, user?.lastName);

  const isOwnAction = [id, globalId].includes(assignedByUser.id);
  const isSelf = (user: Person) => user.id === id || user.globalId === globalId;
  const isAmong = assignedToUsers.some(isSelf);
  const count = assignedToUsers.length;

  function getSecond() {
    if (count > 2) return String(count - 1);
    if (count < 2) return '';
    return nameOf(isAmong ? assignedToUsers.find((user) => !isSelf(user)) : assignedToUsers.at(-1));
  }

  if (!isAmong) return [nameOf(assignedToUsers[0]), getSecond()];
  return [t._t(isOwnAction ? 'activity_log.assignees.self' : 'activity_log.assignees.someone_self'), getSecond()];
}
