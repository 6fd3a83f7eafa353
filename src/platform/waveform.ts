import { requireNativeModule } from 'expo';
import { folders, removeFile, startDownload } from './files';
import type { Waveform } from './waveform.types';

interface NativeWaveform {
  /** `name`: a file in the cache folder. */
  read(name: string): Promise<{ peaks: number[]; duration: number }>;
}

/** For iOS. Implemented in `modules/waveform`, which only reads the cache folder. So the sound is copied there first. */
export async function readWaveform(address: string, id: string): Promise<Waveform> {
  const name = encodeURIComponent(id);
  const path = `${folders.cache}/${name}`;
  await startDownload({ path, name }, address).done;
  try {
    const { peaks, duration } = await requireNativeModule<NativeWaveform>('CorvalineWaveform').read(name);
    return { samples: peaks, duration };
  } finally {
    await removeFile(path);
  }
}
