import { waitFor } from '@testing-library/react';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import type { TimelineObject } from '@/model/timeline';
import { addEntityToChat } from '../state/chat';
import { getVerticalQuickActionsForTimelineMessage } from './getVerticalQuickActionsForTimelineMessage';

const inHours = (count: number) => new Date(Date.now() + count * 3_600_000).toISOString();
const toWhatsApp = (openUntil: string) => ({
  type: 'WHATS_APP',
  messageChannelConfiguration: { id: 'channel', channelConfigurationType: 'WHATS_APP_CLOUD_DIRECT' },
  openUntil,
});
const message = { timelineType: 'MESSAGE', payload: 'Hi', deliveryStatus: 'READ' };
const mail = { timelineType: 'MAIL', excerpt: 'Hi', deliveryStatus: 'READ' };
const [reply, share, open, copy] = ['Reply', 'Share in team chat', 'Open link', 'Copy message'];

test.each<[string, object, object, string[]]>([
  ['a message', {}, message, [share, copy]],
  ['a message that can be quoted', toWhatsApp(inHours(1)), message, [reply, share, copy]],
  ['a message after the reply window', toWhatsApp(inHours(-1)), message, [share, copy]],
  ['a picture', {}, { ...message, payload: null }, [share]],
  ['a web address', {}, { ...message, payload: 'See a.example.com' }, [share, open, copy]],
  ['an e-mail address', {}, { ...message, payload: 'ada@example.com' }, [share, copy]],
  ['other addresses', {}, { ...message, payload: 'ftp://a.example.com //b.example.com' }, [share, copy]],
  ['a failed message', {}, { ...message, deliveryStatus: 'FAILED' }, [share, copy, 'Send again', 'Delete message']],
  ['a mail with a page of its own', {}, { ...mail, htmlUrl: 'https://a.example' }, [share, copy, open]],
])('what can be done with %s', (id, conversation, entry, titles) => {
  store.dispatch(addNewConversation({ id, ...conversation }));
  store.dispatch(addEntityToChat({ id, update: [{ id: 'm', timestamp: inHours(-2), ...entry } as TimelineObject] }));
  expect(getVerticalQuickActionsForTimelineMessage(id, 'm').map(({ title }) => title)).toEqual(titles);
});

test('a link opens while the menu is still closing, because browsers block a tab that opens later', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  const link = { ...message, payload: 'See a.example.com', id: 'link', timestamp: inHours(-2) };
  store.dispatch(addNewConversation({ id: 'c' }));
  store.dispatch(addEntityToChat({ id: 'c', update: [link as TimelineObject] }));
  const entry = getVerticalQuickActionsForTimelineMessage('c', 'link').find(({ title }) => title === 'Open link');
  void entry?.onPress?.(() => new Promise(() => {}));
  await waitFor(() => expect(open).toHaveBeenCalledTimes(1));
});
