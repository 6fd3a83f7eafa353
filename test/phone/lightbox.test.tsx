import { act, render, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { FilmPage } from '@/features/media/components/lightbox/FilmPage';
import { useIsArrived } from '@/features/media/components/lightbox/useIsArrived';
import type { MessageAttachment } from '@/model/timeline';
import { GestureRoot } from '@/platform/GestureRoot';
import { answers } from './phone';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ addListener: () => () => {} }) }));

test('a file is shown although its screen has loaded after the opening animation, which then is not reported', () => {
  jest.useFakeTimers();
  const onArrived = jest.fn();
  const { result } = renderHook(() => useIsArrived(onArrived));
  expect(result.current).toBe(false);
  act(() => jest.runAllTimers());
  expect(result.current).toBe(true);
  expect(onArrived).toHaveBeenCalledTimes(1);
});

test('a video goes on when the user returns to the app, whose videos the phone pauses in the background', () => {
  const play = jest.fn();
  Object.assign(answers, { play });
  const attachment = { absoluteFileUrl: 'https://files.test/a.mp4' } as MessageAttachment;
  const page = { attachment, width: 100, height: 100, isShown: true, isZoomed: false };
  const listeners = { onPress() {}, onZoomChange() {}, onError() {} };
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
