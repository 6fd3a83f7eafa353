import { getSignedInUserIds } from '../account/selectors';
import { store } from '../store';

type Named = { id: string; firstName?: string | null; lastName?: string | null };

/**
 * Returns a new list sorted by first and last name, capital letters before small ones. With `withSelfFirst` the
 * signed-in user comes first.
 */
export function sortMembers<Person extends Named>(
  persons: readonly Person[],
  { withSelfFirst = false } = {},
): Person[] {
  const ownId = withSelfFirst ? getSignedInUserIds(store.getState()).id : undefined;
  const getKey = ({ id, firstName, lastName }: Named) => (id === ownId ? '' : `${firstName ?? ''} ${lastName ?? ''}`);
  const keyed = persons.map((person) => ({ person, key: getKey(person) }));
  keyed.sort((a, b) => (a.key < b.key ? -1 : Number(a.key > b.key)));
  return keyed.map(({ person }) => person);
}
