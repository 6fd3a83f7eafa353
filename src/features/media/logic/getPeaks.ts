import { platformName } from '@/platform/deviceInfo';
import { readWaveform } from '@/platform/waveform';
import { toClock } from './toClock';

const BARS = 45;

/** Reads a sound and returns its bars and its duration. */
export async function getPeaks(address: string) {
  const { samples, duration } = await readWaveform(address);
  return { peaks: toBars(platformName === 'ios' ? compressArray(samples) : samples), duration: toMMSS(duration) };
}

/** Shortens long runs of equal values, such as silence, to two values. */
export const compressArray = (list: ArrayLike<number>) =>
  Array.from(list).filter((value, index, all) => value !== all[index - 1] || value !== all[index - 2]);

/** Converts samples to bars from 0 to 1. The loudest bar is 1. */
export function toBars(samples: ArrayLike<number>): number[] {
  const chunk = Math.floor(samples.length / BARS);
  const bars = Array.from({ length: BARS }, (_, bar) => {
    let sum = 0;
    for (let at = bar * chunk; at < (bar + 1) * chunk; at++) sum += Math.abs(samples[at] ?? 0);
    return sum;
  });
  const highest = Math.max(...bars);
  return highest ? bars.map((bar) => bar / highest) : bars;
}

/** `duration` is in milliseconds. */
export const toMMSS = (duration?: number) => toClock(duration ? Math.floor(duration / 1000) : 0);
