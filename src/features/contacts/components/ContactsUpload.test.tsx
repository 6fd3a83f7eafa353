/*
 * Checks that the upload keeps the workspace of the confirmation, by switching workspaces while
 * the contact picker is still open.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { renderRoutes } from '../../../../test/renderRoutes';
import ContactsUpload from './ContactsUpload';

beginWithPlatform();

test('the address book goes to the workspace in which the import was confirmed, even if another one is open by then', async () => {
  const [first, second = ''] = platform.workspaceIds;
  // Replaced by the promise's resolver as soon as the picker is opened, so the test decides when
  // the people are chosen.
  let choose = (_people: object[]) => {};
  const select = () => new Promise<object[]>((resolve) => (choose = resolve));
  Object.defineProperty(navigator, 'contacts', { value: { select }, configurable: true });
  await renderRoutes({ ContactsUpload }).open('ContactsUpload');
  await act(async () => fireEvent.click(screen.getByRole('button')));

  platform.enter(second);
  await act(async () => choose([{ name: ['Ada King'], tel: ['+49 170 7654321'] }]));
  const request = 'POST /v2/contact-uploads/mobile';
  await waitFor(() => expect(platform.control.received(request)).toMatchObject([{ workspaceId: first }]));
  // Goes back to the first workspace, so that nothing later starts in the second.
  platform.enter(first);
});
