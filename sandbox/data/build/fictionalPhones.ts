import type { World } from '../world';

/**
 * Numbers that the authorities keep free for films and stories, since others could call a stranger: the first number of
 * each range, and how many there are. Germany has only a few mobile ones, and too few of any kind for the large demo
 * data, where French ones follow. Not here are those that the demo texts, colleagues and channels use: 0171 39200xx,
 * 040 66969xxx, 07700 9001xx and 020 7946 01xx.
 */
const ranges = {
  de: [
    [49_176_04069000, 100],
    [49_30_23125000, 1000],
    [49_89_99998000, 1000],
    [49_69_90009000, 1000],
    [49_221_4710000, 1000],
    [33_6_39980000, 10_000],
  ],
  en: [
    [44_7700_900200, 800],
    [44_121_4960000, 1000],
    [44_131_4960000, 1000],
    [44_161_4960000, 1000],
  ],
} as const;

/** A number that no other contact has. */
export function createPhone(world: World, language: 'de' | 'en'): string {
  // The first id has the number 1001.
  let index = Number(world.nextId(`phone-${language}`).split('-')[2]) - 1001;
  for (const [first, count] of ranges[language]) {
    if (index < count) return `+${first + index}`;
    index -= count;
  }
  throw new Error('No fictional phone number is left: add a range');
}
