import { act, fireEvent, screen } from '@testing-library/react';
import { Button } from 'react-native';
import type { AudioRecording } from '@/platform/audioRecorder.types';
import { renderRoutes } from '../../../../test/renderRoutes';
import { useRecorder } from './useRecorder';

const mockRecording: AudioRecording = { start: async () => {}, stop: async () => undefined };
jest.mock('@/platform/audioRecorder', () => ({
  requestMicrophone: async () => true,
  createRecording: () => mockRecording,
}));

function Recorder() {
  const { start, stop, isRecording } = useRecorder(() => {});
  return <Button title={isRecording ? 'Stop' : 'Record'} onPress={() => void (isRecording ? stop(false) : start())} />;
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
  await act(async () => void fireEvent.click(screen.getByText('Record')));
  expect(mockRecording.start).toHaveBeenCalledTimes(1);
  await act(async () => openMicrophone());
  await screen.findByText('Stop');
});
