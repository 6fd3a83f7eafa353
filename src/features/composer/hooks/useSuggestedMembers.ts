import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import { useAppSelector } from '@/core/store/store';
import { selectMembers } from '@/core/store/team/selectors';
import { sortMembers } from '@/core/store/team/sortMembers';
import type { TeamMember } from '@/core/store/team/team';

const NOBODY: TeamMember[] = [];

/** Who may be meant by what is typed after an at sign: everybody at first, nobody while no name is being typed. */
export function useSuggestedMembers(keyword?: string): TeamMember[] {
  const members = useAppSelector(selectMembers);
  if (keyword === undefined) return NOBODY;
  const named = members.filter(({ firstName, lastName }) => firstName || lastName);
  if (!keyword) return named;
  const found = sortMembers(fuzzySearch(named, keyword, ['firstName', 'lastName']));
  // Enter takes the first: that has to be who was typed, not somebody whose name only resembles it.
  const begins = (name?: string | null) => name?.toLowerCase().startsWith(keyword.toLowerCase()) ?? false;
  const isMeant = ({ firstName, lastName }: TeamMember) => begins(firstName) || begins(lastName);
  return [...found.filter(isMeant), ...found.filter((member) => !isMeant(member))];
}
