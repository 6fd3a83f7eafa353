import { act, screen } from '@testing-library/react';
import '@/app/slices';
import { fillSources } from '@/app/sources';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { i18n } from '@/i18n/i18n';
import type { CurrentUser } from '@/model/people';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { AssigneeLog } from './AssigneeLog';

const ada = { id: 'ada', globalId: 'g-ada', firstName: 'Ada', lastName: '' };
const Log = () => <AssigneeLog operation="ADDED" assignedToUsers={[ada]} assignedByUser={ada} timestamp="" />;

test('an assignment says "you" as soon as the profile of the signed-in user has loaded', async () => {
  fillSources();
  await i18n.changeLocale('en');
  await renderRoutes({ Chat: Log }).open('Chat', { conversationId: 'c' });
  expect(screen.getByText('Ada has Ada assigned to the chat')).toBeTruthy();
  act(() => void store.dispatch(getUserProfile.fulfilled(ada as CurrentUser, '1', undefined)));
  expect(screen.getByText('You have you assigned to the chat')).toBeTruthy();
});
