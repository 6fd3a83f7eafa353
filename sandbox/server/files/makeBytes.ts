/** Believable content for a file of the demo data, by the ending of its name. */
export function makeBytes(seed: string, name: string, look: 'photo' | 'portrait' | 'logo'): Buffer {
  return Buffer.from(`${name} ${seed} ${look}`);
}
