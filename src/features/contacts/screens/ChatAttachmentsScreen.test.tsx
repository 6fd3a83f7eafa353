/*
 * Puts files straight into the store while the list is on screen and checks that a row survives
 * when a newer file is placed above it.
 */
import { act, screen } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import '@/features/inbox/state/inbox';
import { addAttachments } from '@/features/timeline/state/attachments';
import type { MessageAttachment } from '@/model/timeline';
import { renderRoutes } from '../../../../test/renderRoutes';
import ChatAttachments from './ChatAttachmentsScreen';

beginAnew();

test('a newer file does not mount the other rows anew, which would pause a playing voice message', async () => {
  const [id = ''] = platform.workspace.conversations.keys();
  const add = (fileName: string, createdAt: string) => {
    const file = { id: fileName, messageId: 'm', fileName, createdAt, contentType: 'application/pdf' };
    store.dispatch(addAttachments({ conversationId: id, attachments: [file as MessageAttachment] }));
  };
  await renderRoutes({ ChatAttachments }).open('ChatAttachments', { id });
  act(() => add('old.pdf', '2027-01-01T12:00:00.000Z'));
  const row = await screen.findByText('old.pdf');
  // One day later than the first file, so it goes to the top and moves the existing row down.
  act(() => add('new.pdf', '2027-01-02T12:00:00.000Z'));
  await screen.findByText('new.pdf');
  // `toBe` compares the element itself. A row mounted anew would have the same text but be another
  // element.
  expect(screen.getByText('old.pdf')).toBe(row);
});
