/*
 * Table test of the rule that decides whether a notification is shown while the app is open. Each
 * row pairs the notification's data with the route on screen and the expected answer. The routes
 * share the ids used in the data, so a row turns on whether chat and thread match.
 */
import { isShownInFront } from './isShownInFront';
import type { PushNotificationData } from './notificationTypes';

const chat = { name: 'Chat', params: { conversationId: 'a' } };
const group = { name: 'TeamchatChat', params: { id: 'g' } };
/**
 * Carries the group's id as `id`, so it hides messages to group g as well as replies in t. `group`
 * has no `threadId`: a reply in t then compares undefined with 't' and is shown.
 */
const thread = { name: 'Thread', params: { id: 'g', threadId: 't' } };

test.each<[string, PushNotificationData, Parameters<typeof isShownInFront>[1], boolean]>([
  ['a message to the open conversation', { notificationType: 'NEW_MESSAGE', conversationId: 'a' }, chat, false],
  ['a mention there', { notificationType: 'MENTIONED_IN_NOTE', conversationId: 'a' }, chat, false],
  ['a message to another one', { notificationType: 'NEW_MESSAGE_UNASSIGNED', conversationId: 'b' }, chat, true],
  ['a message before there are screens', { notificationType: 'NEW_MESSAGE', conversationId: 'a' }, undefined, true],
  ['a reminder of the open conversation', { notificationType: 'ACTIVATE_SNOOZE', conversationId: 'a' }, chat, true],
  ['a message to the open group', { notificationType: 'TC_NEW_MESSAGE_GROUP', chatId: 'g' }, group, false],
  ['the same over one of its threads', { notificationType: 'TC_NEW_MESSAGE_GROUP', chatId: 'g' }, thread, false],
  [
    'a reply in the open thread',
    { notificationType: 'TC_NEW_MESSAGE_THREAD', chatId: 'g', threadId: 't' },
    thread,
    false,
  ],
  [
    'a reply in a thread not open',
    { notificationType: 'TC_NEW_MESSAGE_THREAD', chatId: 'g', threadId: 't' },
    group,
    true,
  ],
  ['a team message without its chat', { notificationType: 'TC_NEW_MESSAGE_DIRECT' }, { name: 'Thread' }, true],
])('%s', (_, data, route, expected) => {
  expect(isShownInFront(data, route)).toBe(expected);
});
