import type { Waveform } from './waveform.types';

/** The lowest sample rate that every browser supports. It is enough to tell loud from quiet. */
const RATE = 8000;

/** In seconds. No voice message is longer, but a small file can hold hours of silence, which take gigabytes of memory. */
const LONGEST = 30 * 60;

async function getLength(sound: Blob) {
  const audio = document.createElement('audio');
  audio.src = URL.createObjectURL(sound);
  try {
    await new Promise((resolve, reject) => {
      audio.onerror = () => reject(audio.error);
      audio.onloadedmetadata = () => {
        if (Number.isFinite(audio.duration)) return resolve(undefined);
        // Many recordings made in browsers lack their length. Going to the end makes the browser find it out.
        audio.ondurationchange = resolve;
        audio.currentTime = Number.MAX_SAFE_INTEGER;
      };
    });
    return audio.duration;
  } finally {
    URL.revokeObjectURL(audio.src);
  }
}

export async function readWaveform(address: string): Promise<Waveform> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The server answers ${response.status}`);
  const file = await response.blob();
  if ((await getLength(file)) > LONGEST) throw new Error('The sound is too long to be measured');
  const sound = await new OfflineAudioContext(1, 1, RATE).decodeAudioData(await file.arrayBuffer());
  return { samples: sound.getChannelData(0), duration: sound.duration * 1000 };
}
