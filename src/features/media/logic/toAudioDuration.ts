import { toClock } from './toClock';

/**
 * Brings a duration into its usual form: "05:07" and "5:7" become "5:07". An impossible one, such as "1:60", becomes
 * "0:00". It throws for texts that `toMMSS` never makes, such as "1:02:03".
 */
export function toAudioDuration(text: string) {
  const parts = text.split(':');
  if (parts.length !== 2) throw new Error('Invalid duration format. Please use "mm:ss" or "m:ss".');
  const [minutes = Number.NaN, seconds = Number.NaN] = parts.map((part) => Number.parseInt(part, 10));
  const isTime = minutes >= 0 && seconds >= 0 && seconds < 60;
  return isTime ? toClock(minutes * 60 + seconds) : '0:00';
}
