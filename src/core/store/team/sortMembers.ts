import { getSignedInUserIds } from '../account/selectors';
import { store } from '../store';

type Named = { id: string; firstName?: string | null; lastName?: string | null };

/** A new list by first and last name, capitals before small letters; with `withSelfFirst` the signed-in user leads. */
export function sortMembers<Person extends Named>(persons: Person[] = [], { withSelfFirst = false } = {}): Person[] {
  const ownId = withSelfFirst ? getSignedInUserIds(store.getState()).id : undefined;
  const getKey = ({ id, firstName, lastName }: Named) => (id === ownId ? '' : `${firstName ?? ''} ${lastName ?? ''}`);
  const keyed = persons.map((person) => ({ person, key: getKey(person) }));
  keyed.sort((a, b) => (a.key < b.key ? -1 : Number(a.key > b.key)));
  return keyed.map(({ person }) => person);
}
