/*
 * Runs `useRecorder` behind a single button, with a faked microphone. The tests exchange the
 * functions of the fake to hold back its start or to make its end fail, then watch the button's
 * title and the toasts.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Button } from 'react-native';
import { Toast } from '@/design/toasts/Toast';
import type { AudioRecording } from '@/platform/audioRecorder.types';
import { renderRoutes } from '../../../../test/renderRoutes';
import { useRecorder } from './useRecorder';

/**
 * Jest lets the mock factory below use this variable only because its name begins with `mock`.
 */
const mockRecording: AudioRecording = { start: async () => {}, stop: async () => undefined };
jest.mock('@/platform/audioRecorder', () => ({
  requestMicrophone: async () => true,
  createRecording: () => mockRecording,
}));

function Recorder() {
  const { start, stop, isRecording } = useRecorder(() => {});
  return <Button title={isRecording ? 'Stop' : 'Record'} onPress={() => void (isRecording ? stop(true) : start())} />;
}

test('a recording shows if the button is pressed again while the microphone opens', async () => {
  let openMicrophone = () => {};
  mockRecording.start = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        openMicrophone = resolve;
      }),
  );
  await renderRoutes({ Recorder }).open('Recorder');
  await act(async () => void fireEvent.click(screen.getByText('Record')));
  // This press finds the recording of the first one in `slot` and returns. It leaves `turn`
  // unchanged, so the first start may still finish.
  await act(async () => void fireEvent.click(screen.getByText('Record')));
  expect(mockRecording.start).toHaveBeenCalledTimes(1);
  await act(async () => openMicrophone());
  await screen.findByText('Stop');
});

test('a recording that could not be stored is not lost without a word', async () => {
  mockRecording.start = async () => {};
  mockRecording.stop = () => Promise.reject(new Error('The disk is full'));
  const show = jest.spyOn(Toast, 'show');
  await renderRoutes({ Recorder }).open('Recorder');
  fireEvent.click(screen.getByText('Record'));
  fireEvent.click(await screen.findByText('Stop'));
  await screen.findByText('Record');
  // `stop(true)` was to keep the file, so its failure must be told, exactly once.
  expect(show).toHaveBeenCalledTimes(1);
});
