import { requireNativeModule } from 'expo';
import type { Waveform } from './waveform.types';

interface NativeWaveform {
  /** The peaks come as a text: thousands of numbers cross the bridge faster that way. */
  read(address: string): Promise<{ peaks: string; duration: number }>;
}

/** Its other side is in `modules/waveform`. */
export async function readWaveform(address: string, _id: string): Promise<Waveform> {
  const { peaks, duration } = await requireNativeModule<NativeWaveform>('CorvalineWaveform').read(address);
  return { samples: JSON.parse(peaks) ?? [], duration };
}
