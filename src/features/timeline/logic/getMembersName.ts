import { getTranslator } from '@/i18n/getTranslator';
import { getNameString } from '@/model/names';
import type { Person } from '@/model/people';

export function getMembersName(users: readonly Pick<Person, 'firstName' | 'lastName'>[]) {
  const t = getTranslator();
  return users.map(({ firstName, lastName }) => getNameString(t, firstName, lastName)).join(', ');
}
