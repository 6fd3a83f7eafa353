import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import type { MessageAttachment } from '@/model/timeline';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { Footer } from './Footer';
import { NewAttachmentsGallery } from './NewAttachmentsGallery';
import { Page } from './Page';

const files = ['new.zip', 'old.zip'].map((fileName) => ({
  id: fileName,
  fileName,
  contentType: 'application/zip',
})) as MessageAttachment[];

const Lightbox = () => <NewAttachmentsGallery attachments={files} attachmentIndex={0} listed={files} />;
const loadable = { ...files[0], absoluteFileUrl: 'https://files.test/new.zip' } as MessageAttachment;
const Actions = () => <Footer attachment={loadable} />;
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

test('a picture that fails to load while it is zoomed in does not lock the lightbox', () => {
  const attachment = { id: 'a', fileName: 'a.png', contentType: 'image/png', absoluteFileUrl: 'https://files.test/a' };
  const zoom = jest.fn();
  const page = { width: 100, height: 100, isShown: true, isZoomed: true, isPlaying: false, onPress: jest.fn() };
  render(<Page {...page} attachment={attachment as MessageAttachment} onZoomChange={zoom} />);
  fireEvent.error(screen.getByRole('img'));
  expect(zoom).toHaveBeenCalledWith(false);
});

test('the Tab key reaches no buttons of the files beside the one on screen', async () => {
  await renderRoutes({ Lightbox }).open('Lightbox');
  const getButtons = () => screen.getAllByText('Open in new tab');
  await waitFor(() => expect(getButtons()).toHaveLength(2));
  const isReached = (button: HTMLElement | null): boolean =>
    !button || (!button.inert && isReached(button.parentElement));
  expect(getButtons().map(isReached)).toEqual([true, false]);
});

test('while a file loads for sharing, the button that cancels this is called "Cancel"', async () => {
  Object.assign(navigator, { canShare: () => true });
  jest.spyOn(window, 'fetch').mockReturnValue(new Promise(() => {}));
  await renderRoutes({ Actions }).open('Actions');
  fireEvent.click(screen.getByRole('button', { name: 'Share' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Cancel' }));
  await screen.findByRole('button', { name: 'Share' });
});
