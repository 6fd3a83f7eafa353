/*
 * Drives the group sheets through rendered routes against a simulated platform, and compares the
 * app's store with what the platform has stored. Before each test the profile, the team and the
 * chats are loaded and a group of the user is picked, which the tests reach through the shared
 * `id`. Faults on single requests refuse or delay an answer, so that the tests can look at the
 * time between a change on the screen and its outcome.
 */
import '@/core/store/account/account';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { forgetAnswers } from '@/core/api/responseCache';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { getUserProfile } from '@/core/store/account/actions';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { selectMemberById, selectMembers } from '@/core/store/team/selectors';
import { updateMember } from '@/core/store/team/team';
import Confirm from '@/design/confirm/Confirm';
import { Toast } from '@/design/toasts/Toast';
import type { V2Chat } from '@/model/teamChat';
import { alertQueue } from '@/platform/alert';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getOverviewChats } from '../state/chatActions';
import { addGroupMembers, addGroups, removeGroups } from '../state/groups';
import { getGroup, getOverviewGroups } from '../state/selectGroups';
import About from './AboutScreen';
import Information from './InformationScreen';
import InviteMembers from './InviteMembersScreen';
import Members from './MembersScreen';
import Privacy from './PrivacyScreen';
import TransferOwnership from './TransferOwnershipScreen';

let id: string;
let ownId: string;
beginAnew();
beforeEach(async () => {
  Toast.hide();
  await store.dispatch(getUserProfile());
  await store.dispatch(getTeamMembers(''));
  await store.dispatch(getOverviewChats());
  // Needs the loaded profile, and the search below needs the chats and the size of the team, so
  // all three loads are awaited first.
  ownId = getSignedInUserIds(store.getState()).id ?? '';
  const { unread, read } = getOverviewGroups(store.getState());
  // The group must have a possible heir and leave people to invite. In a team of 10, groups of 3
  // to 7 members qualify, so at least 3 colleagues are outside.
  const own = [...unread, ...read].find(
    ({ owner, members }) =>
      owner?.id === ownId && members.length > 2 && members.length < selectMembers(store.getState()).length - 2,
  );
  id = own?.id ?? '';
  // A hidden toast is still the current one during its exit animation, and would pass for the one that a test expects.
  await waitFor(() => expect(Toast.getCurrent()).toBeNull());
});

/**
 * The app's view of the group, which can run ahead of the platform. getStored is the platform's
 * own record, so comparing the two tells a change that is merely shown from one that is saved.
 */
const group = () => getGroup(store.getState(), id);
const getStored = () => platform.workspace.chats.get(id);
/** Presses the last match: screens below the visible one are also in the document. */
const press = async (role: string, name: string | RegExp) => {
  // Waits for at least one match, so presses can follow each other without waits between them.
  const found = await screen.findAllByRole(role, { name });
  fireEvent.click(found.at(-1) as HTMLElement);
};
/** Searches for the member first, since only the first rows are rendered. */
const choose = async (memberId = '') => {
  // An unknown id gives the name "undefined undefined", for which no checkbox turns up, so the
  // test fails instead of choosing somebody else.
  const { firstName, lastName } = selectMemberById(store.getState(), memberId) ?? {};
  const name = `${firstName} ${lastName}`;
  fireEvent.change(await screen.findByRole('searchbox'), { target: { value: name } });
  // The label begins with the initials.
  await press('checkbox', new RegExp(`${name}$`));
};

test('an owner leaves a group only after it has another owner', async () => {
  const heir = group()?.members.find((member) => member.id !== ownId)?.id;
  const { open, routes } = renderRoutes({ About, TransferOwnership, Confirm });
  await open('About', { id, type: 'group' });
  screen.getByRole('button', { name: `Users ${group()?.members.length}` });
  // The same label is pressed twice in this test: here it leads the owner to the choice of an
  // heir, later it answers the question.
  await press('button', 'Leave group');
  await choose(heir);
  await press('button', 'Save');
  // This question comes only after the new owner is saved, as submit awaits the change before it
  // starts leaving.
  await screen.findByText(new RegExp(`leave the group "${group()?.name}"`));
  await press('button', 'Leave group');
  await waitFor(() => expect(routes()).toEqual(['Main']));
  expect(group()).toBeNull();
  // The group is gone from the store before the platform has necessarily handled the request,
  // hence the wait.
  await waitFor(() => expect(getStored()?.memberIds).not.toContain(ownId));
  // Needs no wait of its own: the handover was finished before the question appeared.
  expect(getStored()?.ownerId).toBe(heir);
}, 15_000);

test('an owner does not leave if the change of the owner is refused', async () => {
  // The refusal keeps submit from reaching its last step.
  platform.control.fault({ request: `PUT /teamchat/v1/chats/${id}/owner`, status: 409 });
  const { open, routes } = renderRoutes({ TransferOwnership, Confirm });
  await open('TransferOwnership', { id });
  await choose(group()?.members.find((member) => member.id !== ownId)?.id);
  await press('button', 'Save');
  // The thunk passes the name of the chat to the error, so the toast can be recognised by it.
  await waitFor(() => expect(Toast.getCurrent()?.props?.title).toContain(group()?.name));
  // The sheet stays open for another attempt, and no question lies on top of it.
  expect(routes()).toEqual(['Main', 'TransferOwnership']);
  expect(group()?.owner?.id).toBe(ownId);
}, 15_000);

test('a user who closes the sheet during the change of the owner is not asked to leave', async () => {
  const heir = group()?.members.find((member) => member.id !== ownId)?.id;
  // The delay leaves time to press "Close" while the change is still on its way.
  platform.control.fault({ request: `PUT /teamchat/v1/chats/${id}/owner`, delay: 300 });
  const { open, routes } = renderRoutes({ TransferOwnership, Confirm });
  await open('TransferOwnership', { id });
  await choose(heir);
  await press('button', 'Save');
  await press('button', 'Close');
  await waitFor(() => expect(routes()).toEqual(['Main']));
  // Closing the sheet does not take the change back: the platform still gets the new owner.
  await waitFor(() => expect(getStored()?.ownerId).toBe(heir));
  // The answer to a later request arrives after the one to the change.
  await act(async () => void (await store.dispatch(getOverviewChats())));
  expect(routes()).toEqual(['Main']);
}, 15_000);

test('sheets of a group close when it is deleted', async () => {
  const { open, routes } = renderRoutes({ About, Members, InviteMembers });
  await open('About', { id, type: 'group' });
  await open('Members', { id });
  await open('InviteMembers', { id });
  // Changes just the store, without any press in the sheets, so they have to notice the loss
  // themselves.
  await act(async () => void store.dispatch(removeGroups([id])));
  await waitFor(() => expect(routes()).toEqual(['Main']));
});

test('the sheets of a group show no guesses until it has loaded', async () => {
  // The sheets get an id that the store no longer knows, and loading the group fails, so they have
  // nothing else to show.
  store.dispatch(removeGroups([id]));
  platform.control.fault({ request: `GET /teamchat/v1/chats/${id}`, status: 500, times: 9 });
  const { open } = renderRoutes({ About, Members, Privacy });
  await open('About', { id, type: 'group' });
  // Waits for a text that needs no group. Without this wait the next check could pass merely
  // because nothing was rendered yet.
  await screen.findByText('Name & description');
  expect(screen.queryByText('Turn on notifications')).toBeNull();
  await open('Members', { id });
  // Two matches, because About stays in the document below Members and has this text too.
  await waitFor(() => expect(screen.getAllByText('Users')).toHaveLength(2));
  expect(screen.queryByText('User (1)')).toBeNull();
  await open('Privacy', { id });
  await screen.findByText('Privacy');
  expect(screen.queryByRole('switch')).toBeNull();
  const retry = await screen.findByText('Try again');
  // Must come before the click, or the retry would be refused as well.
  platform.control.clearFaults();
  fireEvent.click(retry);
  // Taken from the platform, so the test holds for an open and a closed group; the switch is on
  // for a closed one.
  const isClosed = getStored()?.visibilityStatus === 'CLOSED';
  expect((await screen.findByRole('switch')).getAttribute('aria-checked')).toBe(`${isClosed}`);
});

test('a retry shows the members of a group if the team could not be loaded', async () => {
  // Read before the reset, after which the store can't be relied on for the name.
  const name = selectMemberById(store.getState(), ownId)?.lastName ?? '';
  await store.dispatch(reset());
  // A presence event brings no name.
  store.dispatch(updateMember({ id: ownId, isOnline: true }));
  await store.dispatch(getOverviewChats());
  // The team was already loaded in beforeEach. A kept answer could otherwise take the place of the
  // refused request.
  forgetAnswers();
  platform.control.fault({ request: 'GET /v1/users', status: 500, times: 9 });
  await renderRoutes({ Members }).open('Members', { id });
  const retry = await screen.findByText('Try again');
  platform.control.clearFaults();
  fireEvent.click(retry);
  await screen.findByText(new RegExp(name));
});

test('a member whom a colleague adds while the user chooses members stays in the group', async () => {
  // Two people outside the group: the first is chosen in the sheet, the second is added by the
  // colleague.
  const [first, second] = selectMembers(store.getState()).filter(
    (member) => !group()?.members.some((one) => one.id === member.id),
  );
  await renderRoutes({ InviteMembers }).open('InviteMembers', { id });
  await choose(first?.id);
  // The deleted user is not in the team, so the sheet has no colleague to show for this id. Saving
  // must keep it all the same.
  const users = [
    { id: second?.id ?? '', globalId: '', isDeleted: false },
    { id: 'has left the workspace', globalId: '', isDeleted: true },
  ];
  // Changes the platform first and then the store, in the order in which a live event would tell
  // of it. The choice in the sheet was made before.
  getStored()?.memberIds.push(...users.map((user) => user.id));
  await act(async () => void store.dispatch(addGroupMembers({ chatId: id, users })));
  await press('button', 'Save');
  await waitFor(() => expect(getStored()?.memberIds).toContain(first?.id));
  expect(getStored()?.memberIds).toEqual(expect.arrayContaining([...users.map((user) => user.id), ownId]));
  // updateGroupMembers sends this request for everyone in the former list who is missing from the
  // wanted one. A list from before the colleague's change would show up here.
  expect(platform.control.received(`DELETE /teamchat/v1/chats/${id}/members`)).toEqual([]);
});

test('saving a description keeps the name that a colleague has changed meanwhile', async () => {
  await renderRoutes({ Information }).open('Information', { id });
  fireEvent.change(await screen.findByRole('textbox', { name: 'Description' }), { target: { value: 'Neu' } });
  // Arrives while the form is open, after the description was edited but before it is saved.
  await act(async () => void store.dispatch(addGroups([{ ...(group() as V2Chat), name: 'Anders' }])));
  await press('button', 'Save');
  await waitFor(() => expect(getStored()).toMatchObject({ name: 'Anders', description: 'Neu' }));
});

test('a description stays in the form when it is refused', async () => {
  // Meets only the first save; the second one below succeeds without clearing the fault.
  platform.control.fault({ request: `PUT /teamchat/v1/chats/${id}`, status: 500 });
  await renderRoutes({ Information }).open('Information', { id });
  const field = await screen.findByRole('textbox', { name: 'Description' });
  fireEvent.change(field, { target: { value: 'Lang überlegt' } });
  await press('button', 'Save');
  await waitFor(() => expect(Toast.getCurrent()?.props?.title).toContain(group()?.name));
  // The store still has the former description, so the field must not be filled from it again.
  expect(field).toHaveProperty('value', 'Lang überlegt');
  await press('button', 'Save');
  await waitFor(() => expect(getStored()?.description).toBe('Lang überlegt'));
});

test('a description that is refused after the form was left can be saved again', async () => {
  // The delay lets "Close" be pressed before the refusal arrives.
  platform.control.fault({ request: `PUT /teamchat/v1/chats/${id}`, status: 409, delay: 300 });
  await renderRoutes({ Information }).open('Information', { id });
  // A function, because the form is opened a second time and has a new field then.
  const find = () => screen.findByRole('textbox', { name: 'Description' });
  fireEvent.change(await find(), { target: { value: 'Lang überlegt' } });
  await press('button', 'Save');
  await press('button', 'Close');
  // With the form closed the refusal is told by an alert, and no toast may appear beside it.
  await waitFor(() => expect(alertQueue.getCurrent()).toBeDefined());
  expect(Toast.getCurrent()?.isVisible).not.toBe(true);
  await answerAlert('last');
  // The form comes back with the refused text, not with the stored description.
  expect(await find()).toHaveProperty('value', 'Lang überlegt');
  await press('button', 'Save');
  await waitFor(() => expect(getStored()?.description).toBe('Lang überlegt'));
});

test('the privacy switch goes back when the platform refuses, and sends an empty description as null', async () => {
  const before = group()?.visibilityStatus;
  platform.control.fault({ request: `PUT /teamchat/v1/chats/${id}`, status: 500, delay: 300 });
  await renderRoutes({ Privacy }).open('Privacy', { id });
  const isOn = () => screen.getByRole('switch').getAttribute('aria-checked');
  const first = isOn();
  fireEvent.click(screen.getByRole('switch'));
  // Both waits are needed: the second alone could pass at once, before the click has changed
  // anything.
  await waitFor(() => expect(isOn()).not.toBe(first));
  await waitFor(() => expect(isOn()).toBe(first));
  expect(group()?.visibilityStatus).toBe(before);

  // Gives only the store an empty description; the next request has to turn it into null.
  await act(async () => void store.dispatch(addGroups([{ ...(group() as V2Chat), description: '' }])));
  fireEvent.click(screen.getByRole('switch'));
  // The fault was used up by the first click, so this change is saved.
  await waitFor(() => expect(getStored()?.visibilityStatus).not.toBe(before));
  expect(getStored()?.description).toBeNull();
});
