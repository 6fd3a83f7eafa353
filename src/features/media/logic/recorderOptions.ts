/*
 * Takes the high-quality preset of expo-audio and changes its file format, so that both phone
 * systems record `.aac` files.
 */
import { IOSOutputFormat, type RecordingOptions, RecordingPresets } from 'expo-audio';

const best = RecordingPresets.HIGH_QUALITY as RecordingOptions;

/** Of recorded voice messages. */
export const RECORDER_OPTIONS: RecordingOptions = {
  ...best,
  ios: { ...best.ios, extension: '.aac', outputFormat: IOSOutputFormat.MPEG4AAC },
  android: { ...best.android, extension: '.aac' },
};
