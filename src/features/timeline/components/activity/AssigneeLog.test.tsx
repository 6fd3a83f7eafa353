/*
 * Renders the log entries inside a Chat route and checks their sentences. The route is needed
 * because the entries read the conversation's id from its params. The first test changes the store
 * after rendering, the second passes empty lists.
 */
import { act, screen } from '@testing-library/react';
import '@/app/slices';
import { fillSources } from '@/app/sources';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import type { CurrentUser } from '@/model/people';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { AssigneeLog } from './AssigneeLog';
import { LabelsLog } from './LabelsLog';

/**
 * Ada is both the assignee and the one who assigns, so one profile turns both names into "you".
 */
const ada = { id: 'ada', globalId: 'g-ada', firstName: 'Ada', lastName: '' };
const tim = { id: 'tim', globalId: 'g-tim', firstName: 'Tim', lastName: '' };
const Log = () => <AssigneeLog operation="ADDED" assignedToUsers={[ada]} assignedByUser={ada} timestamp="" />;
const EmptyLogs = () => (
  <>
    <AssigneeLog operation="ADDED" assignedToUsers={[]} assignedByUser={tim} timestamp="" />
    <LabelsLog operation="ADDED" labels={[]} assignedByUser={tim} timestamp="" />
  </>
);

beforeAll(fillSources);

test('an assignment says "you" as soon as the profile of the signed-in user has loaded', async () => {
  await renderRoutes({ Chat: Log }).open('Chat', { conversationId: 'c' });
  screen.getByText('Ada has Ada assigned to the chat');
  // The entry's props stay the same here, so only its subscription to the store can change the
  // sentence.
  act(() => void store.dispatch(getUserProfile.fulfilled(ada as CurrentUser, '1', undefined)));
  screen.getByText('You have you assigned to the chat');
});

test('entries without people or labels are still sentences', async () => {
  await renderRoutes({ Chat: EmptyLogs }).open('Chat', { conversationId: 'c' });
  // The empty list is replaced by a person without a name, who reads as "Unknown".
  screen.getByText('Tim has Unknown assigned to the chat');
  screen.getByText('Tim has added the label');
});
