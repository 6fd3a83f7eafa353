import { AudioModule } from 'expo-audio';
import { setRecording } from '@/features/media/actions/audioMode';
import { PlayerStatus, voicePlayer } from '@/features/media/actions/voicePlayer';
import { createRecording } from '@/platform/audioRecorder';
import { answers } from './phone';
import { onAndroid } from './systemTests';

test('a recording that is stopped while the phone prepares it does not begin afterwards', async () => {
  let endPreparation = () => {};
  const preparation = new Promise<void>((resolve) => {
    endPreparation = resolve;
  });
  const record = jest.fn();
  Object.assign(answers, { prepareToRecordAsync: () => preparation, record });
  const recording = createRecording({ interval: 100, onStatus() {} });
  const started = recording.start();
  const stopped = recording.stop();
  endPreparation();
  await started;
  expect(await stopped).toBeUndefined();
  expect(record).not.toHaveBeenCalled();
});

test('a long voice message is recorded to its end, although the phone locks itself meanwhile', async () => {
  const setAudioModeAsync = jest.fn();
  Object.assign(answers, { setAudioModeAsync });
  await setRecording(true);
  // Without this the package pauses the recording as soon as the app is in the background.
  expect(setAudioModeAsync).toHaveBeenCalledWith(expect.objectContaining({ allowsBackgroundRecording: true }));
});

onAndroid('a recording that the phone could not store is reported instead of being sent', async () => {
  // The package reports the failure only by leaving out the address.
  Object.assign(answers, { stop: () => ({ isRecording: false }) });
  const recording = createRecording({ interval: 100, onStatus() {} });
  await recording.start();
  await expect(recording.stop()).rejects.toThrow();
});

onAndroid('a voice message that cannot continue during a call is shown as paused', () => {
  const currentStatus = { isLoaded: true, playing: false, isBuffering: false, currentTime: 1, duration: 3 };
  Object.assign(AudioModule.AudioPlayer.prototype, { isLoaded: true, playing: false, currentStatus });
  voicePlayer.play({ id: '1', absoluteFileUrl: 'https://files.test/1' }, 1);
  voicePlayer.resume();
  expect(voicePlayer.getState('1').status).toBe(PlayerStatus.PAUSED);
});
