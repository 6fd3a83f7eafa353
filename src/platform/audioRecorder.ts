import { AudioModule, IOSOutputFormat, RecordingPresets, requestRecordingPermissionsAsync } from 'expo-audio';
import type { AudioRecording, RecordingListener } from './audioRecorder.types';
import { platformName } from './deviceInfo';

// The type of the presets does not say which ones exist.
const {
  android,
  ios,
  web: _,
  ...shared
} = RecordingPresets.HIGH_QUALITY as NonNullable<(typeof RecordingPresets)['HIGH_QUALITY']>;

/** The recorder only accepts the options of the current system. */
const RECORDER_OPTIONS = {
  ...shared,
  ...(platformName === 'ios'
    ? { ...ios, outputFormat: IOSOutputFormat.MPEG4AAC }
    : { ...android, outputFormat: 'aac_adts' }),
  extension: '.aac',
  isMeteringEnabled: true,
};

/** Whether the app may use the microphone. Asks the user if they have not decided yet. */
export const requestMicrophone = async (): Promise<boolean> => (await requestRecordingPermissionsAsync()).granted;

/** Set `allowsRecording` with `setAudioMode` before. */
export function createRecording({ interval, onStatus }: RecordingListener): AudioRecording {
  const recorder = new AudioModule.AudioRecorder(RECORDER_OPTIONS);
  let timer: ReturnType<typeof setInterval> | undefined;
  let prepared: Promise<void> | undefined;
  let isOver = false;

  const report = () => {
    const { isRecording, durationMillis, metering } = recorder.getStatus();
    // After the system has ended a recording, iOS reports a duration of 0.
    if (isRecording) onStatus({ duration: durationMillis, level: metering });
  };
  return {
    async start() {
      prepared = recorder.prepareToRecordAsync();
      await prepared;
      if (isOver) return;
      recorder.record();
      timer = setInterval(report, interval);
    },
    async stop() {
      isOver = true;
      clearInterval(timer);
      try {
        // A recorder that is released during its preparation would make `start` fail.
        await prepared;
        if (timer === undefined) return undefined;
        // The package's types leave this answer out, which only Android gives.
        const ended = (await recorder.stop()) as unknown as { url?: string } | undefined;
        // It has no address if there was no sound to store. The file exists then, but nobody can play it.
        if (platformName === 'android' && !ended?.url) throw new Error('The recording contains nothing');
        return recorder.uri ? { uri: recorder.uri, type: 'audio/aac' } : undefined;
      } finally {
        recorder.release();
      }
    },
  };
}
