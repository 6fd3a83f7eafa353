import type { AudioMode } from '@/platform/audioPlayer.types';
import { platformName } from '@/platform/deviceInfo';

/** While a voice message is recorded. Playing turns recording off again. */
export const AUDIO_MODE: AudioMode = {
  shouldRouteThroughEarpiece: false,
  allowsRecording: true,
  interruptionMode: platformName === 'ios' ? 'duckOthers' : 'doNotMix',
  playsInSilentMode: true,
  shouldPlayInBackground: true,
};
