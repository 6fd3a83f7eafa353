/*
 * Checks the lightbox as a user meets it: tests open the gallery as a route and press keys or
 * buttons, while one renders `Page` alone and another only the footer. Two zip files serve as the
 * list, because such files get the page with a button to open them. The video test replaces the
 * browser's playback methods and the clock, and the sharing tests replace `fetch` with one that
 * never answers.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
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
  absoluteFileUrl: `https://files.test/${fileName}`,
})) as MessageAttachment[];

/**
 * Opens the first file at place 0. The second has place 1, to its left, so the left arrow key
 * leads to it.
 */
const Lightbox = () => <NewAttachmentsGallery attachments={files} attachmentIndex={0} listed={files} />;
const film = { ...files[0], contentType: 'video/mp4' } as MessageAttachment;
const Film = () => <NewAttachmentsGallery attachments={[film]} attachmentIndex={0} listed={[film]} />;
const Actions = () => <Footer attachment={files[0]} />;
const Menu = () => <Text>Menu</Text>;

test('the arrow keys change the file, but not below a menu', async () => {
  const { open } = renderRoutes({ Lightbox, Menu });
  await open('Lightbox');
  // The page shows this name too, but the header comes first in the document. The element is kept
  // so that it can still be read below the menu.
  const header = screen.getAllByText('new.zip')[0];
  fireEvent.keyDown(window, { key: 'ArrowLeft' });
  expect(header?.textContent).toBe('old.zip');

  await open('Menu');
  // Without the gallery's `isFocused` check this key would go from place 1 back to 0, and the
  // header would say `new.zip`.
  fireEvent.keyDown(window, { key: 'ArrowRight' });
  expect(header?.textContent).toBe('old.zip');
});

test('a picture that fails to load while it is zoomed in does not lock the lightbox', () => {
  const attachment = { id: 'a', fileName: 'a.png', contentType: 'image/png', absoluteFileUrl: 'https://files.test/a' };
  const zoom = jest.fn();
  const page = { width: 100, height: 100, isShown: true, isZoomed: true, isPlaying: false, onPress: jest.fn() };
  render(<Page {...page} attachment={attachment as MessageAttachment} onZoomChange={zoom} onPause={jest.fn()} />);
  fireEvent.error(screen.getByRole('img'));
  // The gallery allows no swipe while `isZoomed` is true, and the page that replaces the picture
  // has no zoom to undo.
  expect(zoom).toHaveBeenCalledWith(false);
});

test('a video paused by a headset or the keyboard counts as paused, but not one that starts over at its end', async () => {
  // With these replaced, playback fires no events of its own, so the test decides their order.
  for (const name of ['play', 'pause', 'load'] as const)
    jest.spyOn(HTMLMediaElement.prototype, name).mockImplementation(async () => {});
  jest.spyOn(HTMLMediaElement.prototype, 'readyState', 'get').mockReturnValue(HTMLMediaElement.HAVE_ENOUGH_DATA);
  jest.useFakeTimers();
  await renderRoutes({ Film }).open('Film');
  const video = document.querySelector('video') as HTMLVideoElement;
  fireEvent.canPlay(video);
  const wait = () => act(() => jest.advanceTimersByTime(1000));
  // This is what iPhones report at the end.
  fireEvent.pause(video);
  // The clock has not moved since the pause, so the two events together must leave the video
  // playing.
  fireEvent.play(video);
  wait();
  screen.getByRole('button', { name: 'Pause' });
  fireEvent.pause(video);
  // This time no play event follows within the second, so the pause counts.
  wait();
  screen.getByRole('button', { name: 'Play' });
  jest.useRealTimers();
});

test('the Tab key reaches no buttons of the files beside the one on screen', async () => {
  await renderRoutes({ Lightbox }).open('Lightbox');
  const getButtons = () => screen.getAllByText('Open in new tab');
  // The neighbour is rendered only 100 ms after the opened file.
  await waitFor(() => expect(getButtons()).toHaveLength(2));
  // `inert` is set on the wrapper of a page, so the search climbs from the text through all its
  // parents.
  const isReached = (button: HTMLElement | null): boolean =>
    !button || (!button.inert && isReached(button.parentElement));
  expect(getButtons().map(isReached)).toEqual([true, false]);
});

test('going to another file cancels sharing, or the share sheet would open over that one', async () => {
  Object.assign(navigator, { canShare: () => true });
  // A promise that never settles keeps the file loading until something aborts it.
  const load = jest.spyOn(window, 'fetch').mockReturnValue(new Promise(() => {}));
  await renderRoutes({ Lightbox }).open('Lightbox');
  const button = screen.getByRole('button', { name: 'Share' });
  // `fireEvent.click` does not move the focus as a real click can.
  button.focus();
  fireEvent.click(button);
  await screen.findByRole('button', { name: 'Cancel' });
  fireEvent.keyDown(window, { key: 'ArrowLeft' });
  // The same button as before: with another one the keyboard would start again at the top.
  expect(screen.getByRole('button', { name: 'Share' })).toBe(document.activeElement);
  expect(load.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
});

test('while a file loads for sharing, the button that cancels this is called "Cancel"', async () => {
  Object.assign(navigator, { canShare: () => true });
  jest.spyOn(window, 'fetch').mockReturnValue(new Promise(() => {}));
  await renderRoutes({ Actions }).open('Actions');
  fireEvent.click(screen.getByRole('button', { name: 'Share' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Cancel' }));
  await screen.findByRole('button', { name: 'Share' });
});
