import type { V2Chat } from '@/model/teamChat';
import { sortByKeys } from './sortByKeys';

/**
 * Group names can begin with a number: "2# Sales" comes before "10# Service", and both before names without one. Names
 * without "#" keep their order.
 */
function getKeys({ name }: Pick<V2Chat, 'name'>) {
  const [, number, rest = ''] = /(\d*)#\s*(.*)/.exec(name ?? '') ?? [];
  return [number ? Number(number) : Number.POSITIVE_INFINITY, rest];
}

export const getSortedGroups = (groups: readonly V2Chat[] = []) => sortByKeys(groups, getKeys);
