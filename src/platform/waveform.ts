import { requireNativeModule } from 'expo';
import { extractFileNameFromUrl } from '@/model/fileKinds';
import { folders, removeFile, startDownload } from './files';
import { randomUUID } from './randomUUID';
import type { Waveform } from './waveform.types';

interface NativeWaveform {
  /** `name`: a file in the cache folder. */
  read(name: string): Promise<{ peaks: number[]; duration: number }>;
}

/** For iOS. Implemented in `modules/waveform`, which only reads the cache folder. So the sound is copied there first. */
export async function readWaveform(address: string): Promise<Waveform> {
  // Without its extension iOS does not recognise the app's own recordings. Two rows can measure the same sound at once, so
  // each copy has a name of its own.
  const [extension = ''] = /\.\w+$/.exec(extractFileNameFromUrl(address)) ?? [];
  const name = `waveform-${randomUUID()}${extension}`;
  const path = `${folders.cache}/${name}`;
  await startDownload({ path, name }, address).done;
  try {
    const { peaks, duration } = await requireNativeModule<NativeWaveform>('CorvalineWaveform').read(name);
    return { samples: peaks, duration };
  } finally {
    await removeFile(path);
  }
}
