import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import { useAppSelector } from '@/core/store/store';
import { selectMembers } from '@/core/store/team/selectors';
import { sortMembers } from '@/core/store/team/sortMembers';
import type { TeamMember } from '@/core/store/team/team';
import { useMembers } from '@/core/store/team/useMembers';

const NOBODY: TeamMember[] = [];

/** The colleagues who match the text after an at sign. An empty text matches all, `undefined` (no at sign) none. */
export function useSuggestedMembers(keyword?: string): TeamMember[] {
  const members = useAppSelector(selectMembers);
  useMembers({ isNeeded: keyword !== undefined, isQuiet: true });
  if (keyword === undefined) return NOBODY;
  const named = members.filter(({ firstName, lastName }) => firstName || lastName);
  if (!keyword) return named;
  const found = sortMembers(fuzzySearch(named, keyword, ['firstName', 'lastName']));
  // Enter chooses the first one: names that begin with the typed text come before those that are only similar.
  const begins = (name?: string | null) => name?.toLowerCase().startsWith(keyword.toLowerCase()) ?? false;
  const isMeant = ({ firstName, lastName }: TeamMember) => begins(firstName) || begins(lastName);
  return [...found.filter(isMeant), ...found.filter((member) => !isMeant(member))];
}
