/*
 * Adds up three sine waves per syllable, writes them as 16-bit mono samples and puts a 44-byte WAV
 * header in front. Length, pitch and syllables come from `random` in a fixed order, so an equally
 * seeded generator gives the same sound.
 */
import type { Random } from '../build/random';

const RATE = 16_000;

/** Creates a few seconds of sound that resembles speech: hummed syllables with pauses. */
export function makeVoice(random: Random): Buffer {
  const seconds = random.int(4, 19);
  const samples = new Int16Array(seconds * RATE);
  const pitch = random.int(95, 210);
  let phase = 0;
  // No syllable starts in the last half second. The longest takes a quarter of a second, so
  // silence remains at the end.
  for (let at = RATE / 5; at < samples.length - RATE / 2; ) {
    const length = Math.floor(RATE * (0.09 + random.next() * 0.16));
    const tone = pitch * (0.85 + random.next() * 0.4);
    const vowel = 2 + random.next() * 5;
    for (let i = 0; i < length && at + i < samples.length; i++) {
      phase += (2 * Math.PI * tone) / RATE;
      const loudness = Math.sin((Math.PI * i) / length) * 0.3;
      const wave = Math.sin(phase) + 0.5 * Math.sin(phase * 2) + 0.35 * Math.sin(phase * vowel);
      // The waves add up to at most 1.85, so a sample stays below 1.85 * 0.3 * 16,000 = 8,880 and
      // cannot overflow.
      samples[at + i] = wave * loudness * 16_000;
    }
    at += length + Math.floor(RATE * (random.chance(0.15) ? 0.35 : 0.03));
  }
  const head = Buffer.alloc(44);
  head.write('RIFF', 0);
  head.writeUInt32LE(36 + samples.byteLength, 4);
  head.write('WAVEfmt ', 8);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(RATE, 24);
  head.writeUInt32LE(RATE * 2, 28);
  head.writeUInt16LE(2, 32);
  head.writeUInt16LE(16, 34);
  head.write('data', 36);
  head.writeUInt32LE(samples.byteLength, 40);
  return Buffer.concat([head, Buffer.from(samples.buffer)]);
}
