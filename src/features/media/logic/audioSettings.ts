import type { AudioMode } from '@/platform/audioPlayer.types';
import { platformName } from '@/platform/deviceInfo';

/** The audio mode for recording a voice message. For playing one, `allowsRecording` is off. */
export const AUDIO_MODE: AudioMode = {
  shouldRouteThroughEarpiece: false,
  allowsRecording: true,
  interruptionMode: platformName === 'ios' ? 'duckOthers' : 'doNotMix',
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  allowsBackgroundRecording: true,
};
