import { fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import type { MessageAttachment } from '@/model/timeline';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { NewAttachmentsGallery } from './NewAttachmentsGallery';

const files = ['new.zip', 'old.zip'].map((fileName) => ({
  id: fileName,
  fileName,
  contentType: 'application/zip',
})) as MessageAttachment[];

const Lightbox = () => <NewAttachmentsGallery attachments={files} attachmentIndex={0} listed={files} />;
const Menu = () => <Text>Menu</Text>;

test('the arrow keys change the file, but not below a menu', async () => {
  const { open } = renderRoutes({ Lightbox, Menu });
  await open('Lightbox');
  const header = screen.getAllByText('new.zip')[0];
  fireEvent.keyDown(window, { key: 'ArrowLeft' });
  expect(header?.textContent).toBe('old.zip');

  await open('Menu');
  fireEvent.keyDown(window, { key: 'ArrowRight' });
  expect(header?.textContent).toBe('old.zip');
});
