import type { Waveform } from './waveform.types';

/** The lowest sample rate that every browser supports. It is enough to tell loud from quiet. */
const RATE = 8000;

export async function readWaveform(address: string, _id: string): Promise<Waveform> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The server answers ${response.status}`);
  const sound = await new OfflineAudioContext(1, 1, RATE).decodeAudioData(await response.arrayBuffer());
  return { samples: sound.getChannelData(0), duration: sound.duration * 1000 };
}
