import { requireNativeModule } from 'expo';
import type { Waveform } from './waveform.types';

interface NativeWaveform {
  /** The peaks as one text, because that is faster to pass from native code than thousands of numbers. */
  read(address: string): Promise<{ peaks: string; duration: number }>;
}

/** Implemented in `modules/waveform`. */
export async function readWaveform(address: string): Promise<Waveform> {
  const { peaks, duration } = await requireNativeModule<NativeWaveform>('CorvalineWaveform').read(address);
  return { samples: JSON.parse(peaks), duration };
}
