import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { FilmPage } from '@/features/media/components/lightbox/FilmPage';
import { NewAttachmentsGallery } from '@/features/media/components/lightbox/NewAttachmentsGallery';
import { useIsArrived } from '@/features/media/components/lightbox/useIsArrived';
import type { MessageAttachment } from '@/model/timeline';
import { GestureRoot } from '@/platform/GestureRoot';
import { answers } from './phone';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({}),
  useNavigation: () => ({ setOptions() {}, addListener: () => () => {} }),
}));

test('a file is shown although its screen has loaded after the opening animation, which then is not reported', () => {
  jest.useFakeTimers();
  const onArrived = jest.fn();
  const { result } = renderHook(() => useIsArrived(onArrived));
  expect(result.current).toBe(false);
  act(() => jest.runAllTimers());
  expect(result.current).toBe(true);
  expect(onArrived).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a video that is reached while the lightbox still opens is shown at once, but does not start by itself', async () => {
  jest.useFakeTimers();
  const play = jest.fn();
  Object.assign(answers, { play });
  const types = ['image/png', 'video/mp4'];
  const files = types.map((type) => ({ id: type, fileName: type, contentType: type }) as MessageAttachment);
  render(
    <Provider store={store}>
      <NewAttachmentsGallery attachments={files} attachmentIndex={0} listed={files} />
    </Provider>,
    { wrapper: GestureRoot },
  );
  fireEvent.press(screen.getByLabelText('Ältere Datei'));
  await act(async () => jest.advanceTimersByTime(500));
  // The header shows the name of the present file.
  screen.getByText('video/mp4');
  // All pages are still drawn, and not replaced by the spinner behind which a file waits that was opened directly.
  screen.getByLabelText('image/png', { includeHiddenElements: true });
  await act(async () => jest.advanceTimersByTime(1000));
  expect(play).not.toHaveBeenCalled();
  jest.useRealTimers();
});

test('a video goes on when the user returns to the app, whose videos the phone pauses in the background', () => {
  const play = jest.fn();
  Object.assign(answers, { play });
  const attachment = { absoluteFileUrl: 'https://files.test/a.mp4' } as MessageAttachment;
  const page = { attachment, width: 100, height: 100, isShown: true, isZoomed: false };
  const listeners = { onPress() {}, onZoomChange() {}, onPause() {}, onError() {} };
  const draw = (isPlaying: boolean) => <FilmPage {...page} {...listeners} isPlaying={isPlaying} />;
  const leaveAndReturn = () => {
    for (const app_state of ['background', 'active'])
      act(() => void DeviceEventEmitter.emit('appStateDidChange', { app_state }));
  };
  const { rerender } = render(draw(true), { wrapper: GestureRoot });
  play.mockClear();
  leaveAndReturn();
  expect(play).toHaveBeenCalledTimes(1);
  rerender(draw(false));
  leaveAndReturn();
  expect(play).toHaveBeenCalledTimes(1);
});
