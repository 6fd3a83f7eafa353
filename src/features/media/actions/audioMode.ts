import { Logger } from '@/core/helpers/Logger';
import { setAudioMode } from '@/platform/audioPlayer';
import { AUDIO_MODE } from '../logic/audioSettings';

let isRecording = false;

const apply = () =>
  setAudioMode({ ...AUDIO_MODE, allowsRecording: isRecording }).catch((error) =>
    Logger.warn('audioMode', 'The audio mode was not set', error),
  );

/** Call it before a recording begins and after it has ended. */
export function setRecording(next: boolean) {
  isRecording = next;
  return apply();
}

/** Changes nothing during a recording: iOS ends it when the mode changes to one for playing only. */
export function prepareToPlay() {
  if (!isRecording) void apply();
}
