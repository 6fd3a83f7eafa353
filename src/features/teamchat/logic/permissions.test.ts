/*
 * Tests which permissions follow from a member's id and role together with the owner and
 * visibility of the group.
 */
import type { V2Chat } from '@/model/teamChat';
import { getV2TeamChatPermissions } from './permissions';

const toGroup = (visibilityStatus?: V2Chat['visibilityStatus']) =>
  ({ visibilityStatus, owner: { id: 'owner' } }) as Partial<V2Chat>;

// Members with the id "x" own no group here, so they can gain rights by their role alone. In the
// last case both ids are undefined and therefore equal; the check that the member has an id keeps
// `owner` false.
test.each([
  ['an administrator in a public group', { id: 'x', role: 'ADMIN' }, toGroup('PUBLIC'), ['edit', 'add', 'delete']],
  ['an administrator in a closed group', { id: 'x', role: 'ADMIN' }, toGroup('CLOSED'), []],
  ['an administrator in a group of unknown kind', { id: 'x', role: 'ADMIN' }, toGroup(), []],
  ['a supervisor in a public group', { id: 'x', role: 'SUPERVISOR' }, toGroup('PUBLIC'), []],
  ['the owner', { id: 'owner', role: 'USER' }, toGroup('CLOSED'), ['edit', 'add', 'delete', 'owner']],
  ['an administrator without a group', { id: 'x', role: 'ADMIN' }, undefined, []],
  ['an unknown member in a group without an owner', {}, {}, []],
])('what %s may do', (_, member, group, expected) => {
  const permissions = Object.entries(getV2TeamChatPermissions(member, group));
  const granted = permissions.flatMap(([name, isGranted]) => (isGranted ? name : []));
  expect(granted).toEqual(expected);
});
