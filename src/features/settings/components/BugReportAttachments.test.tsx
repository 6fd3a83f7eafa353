/*
 * Tests the attachments of a bug report inside a small form that holds the list in real state,
 * because both cases depend on how updates to that state follow each other. The form prints the
 * names joined by commas, so one text shows both content and order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import type { LocalAttachment } from '@/model/files';
import { openPhotoPicker } from '@/platform/photoPicker';
import type { PickedAsset } from '@/platform/pickers.types';
import { pressTwice } from '../../../../test/pressTwice';
import { BugReportAttachments } from './BugReportAttachments';

jest.mock('@/platform/photoPicker');

const toFile = (id: string): LocalAttachment => ({ id, name: id, uri: id, type: 'image/png' });

function Form() {
  const [attachments, setAttachments] = useState([toFile('old.png'), toFile('other.png')]);
  return (
    <>
      {attachments.map(({ name }) => name).join()}
      <BugReportAttachments attachments={attachments} onChange={setAttachments} waitFor={(picker) => picker} />
    </>
  );
}

test('a picture that is removed while another one is picked does not come back', async () => {
  // A promise resolved by hand keeps the picker open for as long as the test needs to remove a
  // picture.
  const picker = Promise.withResolvers<PickedAsset[]>();
  jest.mocked(openPhotoPicker).mockReturnValue(picker.promise);
  render(<Form />);
  // The first button belongs to "old.png".
  const [remove] = await screen.findAllByLabelText('Remove');
  fireEvent.click(screen.getByRole('button', { name: 'Upload' }));
  fireEvent.click(remove as HTMLElement);
  await act(async () => picker.resolve([{ filename: 'new.png', path: 'new.png', size: 1, mime: 'image/png' }]));
  screen.getByText('other.png,new.png');
});

test('a double press on the remove button removes one picture', async () => {
  render(<Form />);
  const [remove] = await screen.findAllByLabelText('Remove');
  // A second press that took effect as well would remove "other.png" too.
  await pressTwice(remove as HTMLElement);
  screen.getByText('other.png');
});
