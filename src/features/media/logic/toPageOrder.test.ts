/*
 * Checks with five files of three messages that `toPageOrder` turns round the files within a
 * message but keeps the order of the messages.
 */
import type { MessageAttachment } from '@/model/timeline';
import { toPageOrder } from './toPageOrder';

test('the pictures of one message stand side by side as in the message, the newest message at the right end', () => {
  const toFile = (fileName: string, messageId: string, createdAt: string) =>
    ({ id: fileName, fileName, messageId, createdAt }) as MessageAttachment;
  const newestFirst = [
    toFile('new 1', 'new', '12:00'),
    toFile('new 2', 'new', '12:00'),
    toFile('chat 1', '', '11:00'),
    toFile('chat 2', '', '11:00'),
    toFile('earlier chat', '', '10:00'),
  ];
  const fromTheRight = toPageOrder(newestFirst).map(({ fileName }) => fileName);
  // Page order begins at the right end, so it is reversed to compare it from left to right.
  expect(fromTheRight.reverse()).toEqual(['earlier chat', 'chat 1', 'chat 2', 'new 1', 'new 2']);
});
