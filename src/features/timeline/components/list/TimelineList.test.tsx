import { screen } from '@testing-library/react';
import '@/app/slices';
import { RestApi } from '@/core/api/RestApi';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getTranslator } from '@/i18n/getTranslator';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { TimelineList } from './TimelineList';

const Chat = () => <TimelineList conversationId="c" onSettled={() => {}} />;

test('a conversation without entries also says why no message can be sent', async () => {
  const page = { current: 0, next: null, previous: null };
  jest.spyOn(RestApi, 'getTimeline').mockResolvedValue({ data: { items: [], page } } as never);
  store.dispatch(addNewConversation({ id: 'c', type: 'INSTAGRAM', openUntil: '2020-01-01T00:00:00Z' }));
  await renderRoutes({ Chat }).open('Chat', { conversationId: 'c' });
  const { noConnection } = getTranslator().conversation.banners;
  expect(await screen.findByText(noConnection.title('Instagram'))).toBeTruthy();
});
