import { fabrics, furniture } from '../material/products';
import { warehouseTalk } from '../material/warehouseTalk';
import type { Random } from './random';

const districts = ['Eimsbüttel', 'Altona', 'Ottensen', 'Barmbek', 'Winterhude', 'Wedel', 'Bergedorf', 'Norderstedt'];
const weekdays = ['Montag', 'Dienstag', 'Mittwoch', 'Donnerstag', 'Freitag'];

/**
 * Writes everyday messages in the format of `teamTalk`, on as many topics as `blocks` says. `people`: the number of
 * members. Member 0 takes part only in topics with a thread.
 */
export function writeSmallTalk(random: Random, blocks: number, people: number): string {
  const next = {
    block: random.deck(warehouseTalk.trim().split('\n\n')),
    person: random.deck(Array.from({ length: people - 1 }, (_, index) => index + 1)),
    piece: random.deck(furniture.map(({ german }) => german)),
    district: random.deck(districts),
    tour: random.deck([1, 2, 3, 4, 5, 6]),
  };
  return Array.from({ length: blocks }, () => {
    const block = next.block();
    const isJoined = block.includes('>') && random.chance(0.75);
    const speakers: Record<string, number> = {
      a: next.person(),
      b: isJoined ? 0 : next.person(),
      c: next.person(),
    };
    const words: Record<string, string | number> = {
      piece: next.piece(),
      fabric: random.pick(fabrics.de),
      shelf: `${random.pick(['A', 'B', 'C', 'D'])}${random.int(1, 24)}`,
      district: next.district(),
      otherDistrict: next.district(),
      tour: next.tour(),
      otherTour: next.tour(),
      number: random.int(3, 9) * 5,
      time: `${random.int(9, 16)} Uhr`,
      weekday: random.pick(weekdays),
    };
    const lines = block.replace(/^[abc]/gm, (letter) => String(speakers[letter]));
    // There are some hours between two topics.
    return lines.replace(' ', ' [days 0.1] ').replace(/\{(\w+)\}/g, (_, word: string) => String(words[word]));
  }).join('\n');
}
