import type { Translator } from '@/i18n/Translator';
import { getNameString } from '@/model/names';
import type { Person } from '@/model/people';

export const getMembersName = (t: Translator, users: readonly Pick<Person, 'firstName' | 'lastName'>[]) =>
  users.map(({ firstName, lastName }) => getNameString(t, firstName, lastName)).join(', ');
