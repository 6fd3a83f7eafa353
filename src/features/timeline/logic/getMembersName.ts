import type { Translator } from '@/i18n/Translator';
import { getNameString } from '@/model/names';
import type { Person } from '@/model/people';

/** The names of these people, separated by commas. */
export const getMembersName = (t: Translator, users: readonly Pick<Person, 'firstName' | 'lastName'>[]) =>
  users.map(({ firstName, lastName }) => getNameString(t, firstName, lastName)).join(', ');
