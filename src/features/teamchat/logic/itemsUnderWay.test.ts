/*
 * Guards the ids of the attachments in an unsent message: both files have one uri, so only the
 * place appended to it, 0 or 1, keeps the ids apart.
 */
import type { Sending } from '@/features/composer/state/composer';
import type { LocalAttachment } from '@/model/files';
import { getItemsUnderWay } from './itemsUnderWay';

test('the same file, picked twice, is two files of the message being sent', () => {
  const file = { uri: 'https://gifs.test/1', name: '1.gif', type: 'image/gif' } as LocalAttachment;
  const sending = { id: 'a', at: 0, text: '', files: [file, file], target: { chatId: 'c' }, status: 'underWay' };
  const [item] = getItemsUnderWay([], [sending as unknown as Sending]);
  expect(new Set(item?.attachments?.map(({ id }) => id)).size).toBe(2);
});
