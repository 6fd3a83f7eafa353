/*
 * Runs the team's selectors, reducers and hook against the app's real store, without any request.
 * Each test starts from the same three members and signed-in user, puts further records in by
 * dispatching actions, and reads the result through selectors. The store is one object shared by
 * all tests, so it is reset before each of them. Conversations and contacts come from spies on
 * `lookups`.
 */
import { act, renderHook } from '@testing-library/react';
import type { CurrentUser, Member } from '@/model/people';
import { getUserProfile } from '../account/actions';
import '../account/account';
import { withStore } from '../../../../test/withStore';
import { reset } from '../lifecycle';
import { type RootState, store } from '../store';
import { getTeamMembers } from './actions';
import { lookups } from './lookups';
import {
  getMemberById,
  getMemberByIdWithFallbackToContact,
  getMembers,
  getSortedMembers,
  getSortedMembersWithInboxPermissions,
  isNoMembers,
  selectMemberById,
  selectMembers,
} from './selectors';
import { updateMember } from './team';
import { useCurrentUser } from './useCurrentUser';

const member = (id: string, firstName: string, inboxIds: string[]) => ({ id, firstName, inboxIds }) as Member;
/**
 * Dispatches the fulfilled action itself, so the thunk's work never runs. The reducer upserts: a
 * second call adds to the members and does not replace them.
 */
const load = (...members: Member[]) => store.dispatch(getTeamMembers.fulfilled(members, '', undefined));
const read = <Value, Rest extends unknown[]>(select: (state: RootState, ...rest: Rest) => Value, ...rest: Rest) =>
  select(store.getState(), ...rest);
const ids = (members: { id: string }[]) => members.map(({ id }) => id);

beforeEach(async () => {
  await store.dispatch(reset());
  // The small "bob" sorts after "Zoe" only if capitals come first. Ada lacks inbox b, which sets
  // her apart in the permission cases.
  load(member('ada', 'Ada', ['a']), member('bob', 'bob', ['a', 'b']), member('me', 'Zoe', ['b', 'a']));
  store.dispatch(getUserProfile.fulfilled({ id: 'me', globalId: 'g-me' } as CurrentUser, '', undefined));
});

test('a member who is known only as online is in no list until their name has loaded', () => {
  store.dispatch(updateMember({ id: 'new', isOnline: true }));
  expect(ids(read(getSortedMembers))).not.toContain('new');
  load(member('new', 'Nia', []));
  // `isOnline` survives because the upsert merges fields, and the loaded member has no such field
  // to overwrite it.
  expect(read(selectMemberById, 'new')).toEqual({ id: 'new', firstName: 'Nia', inboxIds: [], isOnline: true });
});

test('former members, whose messages still need their names, are known until the workspace is left', async () => {
  load(member('new', 'Nia', []));
  expect(ids(read(selectMembers))).toEqual(['ada', 'bob', 'me', 'new']);
  await store.dispatch(reset());
  expect(read(selectMembers)).toEqual([]);
});

test('a team of which only the presence is known counts as not loaded', async () => {
  await store.dispatch(reset());
  store.dispatch(updateMember({ id: 'me', isOnline: true }));
  expect(read(isNoMembers)).toBe(true);
});

test('the signed-in user is online while the presence channel contains them', () => {
  const { result } = renderHook(useCurrentUser, withStore);
  // Offline at first: the loaded member "me" has no `isOnline`, and no member has the id "g-me".
  expect(result.current).toMatchObject({ id: 'me', isOnline: false });
  act(() => void store.dispatch(updateMember({ id: 'me', isOnline: true })));
  expect(result.current.isOnline).toBe(true);
});

test('finds members by id, sorted by first name with capitals before small letters', () => {
  expect(ids(read(getMembers, ['bob', 'gone', 'me', 'ada']))).toEqual(['ada', 'me', 'bob']);
  expect(read(getMembers)).toEqual([]);
  expect(read(getMemberById)).toEqual({});
  expect(read(getMemberById, 'gone')).toBeUndefined();
});

// Without a conversation the set of inboxes is empty, so everybody passes. For "inA" and "nowhere"
// the set is {a, undefined}, and the undefined that stays in it rules out everybody.
test.each([
  ['no conversation', [], ['me', 'ada', 'bob']],
  ['one conversation', ['inB'], ['me', 'bob']],
  ['one without an inbox', ['nowhere'], ['me', 'ada', 'bob']],
  ['two in different inboxes', ['inA', 'inB'], ['me', 'bob']],
  ['two, one without an inbox', ['inA', 'nowhere'], []],
])('offers for %s all members with access to the inbox, the signed-in user first', (_, conversationIds, expected) => {
  // "inB" has only the nested `inbox`, so its id is found through the fallback. "nowhere" is left
  // out on purpose.
  const known: Record<string, { inboxId?: string; inbox?: { id: string; name: string } }> = {
    inA: { inboxId: 'a' },
    inB: { inbox: { id: 'b', name: 'B' } },
  };
  jest.spyOn(lookups, 'getConversation').mockImplementation((_state, id) => known[id]);
  // Nobody can choose a member whose name is not loaded yet.
  store.dispatch(updateMember({ id: 'nameless', isOnline: true }));
  // In the case without conversations only the missing first name keeps "nameless" out.
  expect(ids(read(getSortedMembersWithInboxPermissions, conversationIds))).toEqual(expected);
});

test('returns a contact if there is no such member, with names taken from the display name if there are no others', () => {
  // Eve has only a display name, which is split after the first word: "Eve" and "van Dam". Anna
  // has a first name, so her display name is ignored and her last name stays empty.
  const contacts = [
    { id: 'eve', displayName: 'Eve van Dam' },
    { id: 'anna', firstName: 'Anna Maria', displayName: 'Anna Maria' },
  ];
  jest.spyOn(lookups, 'getContact').mockImplementation((_state, wanted) => contacts.find(({ id }) => id === wanted));
  expect(read(getMemberByIdWithFallbackToContact, 'ada')).toMatchObject({ variant: 'member', member: { id: 'ada' } });
  expect(read(getMemberByIdWithFallbackToContact, 'eve')).toMatchObject({
    variant: 'contact',
    member: { id: 'eve', globalId: 'eve', firstName: 'Eve', lastName: 'van Dam', role: 'CONTACT' },
  });
  expect(read(getMemberByIdWithFallbackToContact, 'anna').member).toMatchObject({
    firstName: 'Anna Maria',
    lastName: '',
  });
  expect(read(getMemberByIdWithFallbackToContact, 'gone')).toEqual({ variant: 'contact', member: undefined });
});
