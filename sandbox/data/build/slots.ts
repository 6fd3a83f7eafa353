import { englishStreets, englishTowns, germanStreets, germanTowns } from '../material/names';
import { fabrics, furniture } from '../material/products';
import type { ContactRecord, SandboxMember } from '../world';
import type { Random } from './random';
import { DAY } from './scaffold';

const articles = {
  m: { der: 'der', den: 'den', dem: 'dem' },
  f: { der: 'die', den: 'die', dem: 'der' },
  n: { der: 'das', den: 'das', dem: 'dem' },
};

const titles = { MALE: 'Herr', FEMALE: 'Frau', DIVERSE: null };

const deliverySlots = ['8 am and 11 am', '9 am and noon', '10 am and 1 pm', 'noon and 3 pm', '2 pm and 5 pm'];

type Situation = {
  language: 'de' | 'en';
  /** The kind of furniture, or null for any. */
  about: string | null;
  /** When the talk ended. The dates in its texts are computed from this. */
  time: number;
  contact: ContactRecord;
  me: SandboxMember;
  colleague: SandboxMember;
};
export type Slots = Record<string, string>;

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const words = { de: dateWords('de-DE'), en: dateWords('en-GB') };
/** The names of all days and months. To format each date with `Intl` would be slower than creating all other data. */
function dateWords(locale: string) {
  const name = (options: Intl.DateTimeFormatOptions, time: number) =>
    new Intl.DateTimeFormat(locale, { timeZone: 'UTC', ...options }).format(time);
  return {
    days: Array.from({ length: 7 }, (_, day) => name({ weekday: 'long' }, Date.UTC(2023, 0, 1 + day))),
    months: Array.from({ length: 12 }, (_, month) => name({ month: 'long' }, Date.UTC(2023, month, 1))),
  };
}

/** The values of a talk's placeholders, such as product, day and colleague. They are the same in all its lines. */
export function toSlots(random: Random, { language, about, time, contact, me, colleague }: Situation): Slots {
  const product = random.pick(about ? furniture.filter((one) => one.kind === about) : furniture);
  const article = articles[product.gender];
  const noun = product.german.split(' ')[0] ?? '';
  const at = new Date(time);
  const visit = new Date(time + random.int(2, 4) * DAY);
  if (visit.getDay() === 0) visit.setDate(visit.getDate() + 1);
  const later = new Date(time + random.int(9, 16) * DAY);
  const { days, months } = words[language];
  const day = days[visit.getDay()] ?? '';
  const monthBefore = months[(at.getMonth() + 12 - random.int(1, 3)) % 12] ?? '';
  const monthAfter = months[(at.getMonth() + random.int(1, 3)) % 12] ?? '';
  const fabricList = fabrics[language];
  const fabric = random.int(0, fabricList.length - 1);
  const fabric1 = fabricList[fabric] ?? '';
  const fabric2 = fabricList[(fabric + random.int(1, fabricList.length - 1)) % fabricList.length] ?? '';
  const [postcode, town] = random.pick(language === 'de' ? germanTowns : englishTowns);
  const street = random.pick(language === 'de' ? germanStreets : englishStreets);
  const house = random.int(1, 98);
  const number = String(random.int(20418, 68993));
  const price = random.int(38, 420) * 10 - 1;
  const from = random.int(8, 14);
  const firstName = contact.firstName ?? '';
  const lastName = contact.lastName ?? '';
  // Contains both languages, because notes are in the company's language and messages in the customer's.
  const english = {
    fn: firstName,
    ln: lastName,
    me: me.firstName,
    colleague: colleague.firstName,
    the: `the ${product.english}`,
    The: `The ${product.english}`,
    fabric: fabric1,
    fabric2,
    order: `TL-${number}`,
    day,
    slot: random.pick(deliverySlots),
    date: `${later.getDate()} ${months[later.getMonth()]}`,
    month: monthBefore,
    soon: monthAfter,
    street: `${house} ${street}`,
    town: `${town} ${postcode}`,
  };
  return {
    ...english,
    nr: number,
    uhr: String(from + 1),
    vn: firstName,
    nn: lastName,
    anrede: `${(contact.gender && titles[contact.gender]) ?? firstName} ${lastName}`,
    ich: me.firstName,
    kollege: colleague.firstName,
    der: `${article.der} ${noun}`,
    den: `${article.den} ${noun}`,
    dem: `${article.dem} ${noun}`,
    Der: `${capital(article.der)} ${noun}`,
    stoff: fabric1,
    stoff2: fabric2,
    tag: day,
    datum: `${later.getDate()}.${later.getMonth() + 1}.`,
    monat: monthBefore,
    bald: monthAfter,
    fenster: `${from} bis ${from + 3} Uhr`,
    strasse: `${street} ${house}`,
    plz: postcode,
    stadt: town,
    preis: price > 999 ? `${Math.floor(price / 1000)}.${String(price % 1000).padStart(3, '0')}` : String(price),
    rate: String(Math.round(price / 12)),
    tel: `0171 39200${String(house).padStart(2, '0')}`,
  };
}

/**
 * Replaces the innermost braces first, because a choice can contain placeholders. Throws for an unknown name and for a
 * brace that is not closed. `mention`: the colleague's full name, for the placeholders after an "@".
 */
export function fill(text: string, slots: Slots, random: Random, mention: string): string {
  let filled = text.replace(/@\{(kollege|colleague)\}/g, `@${mention}`);
  while (filled.includes('{')) {
    if (!/\{[^{}]*\}/.test(filled)) throw new Error(`A brace is not closed in "${text}"`);
    filled = filled.replace(/\{([^{}]*)\}/g, (_, inside: string) => {
      if (inside.includes('|')) return random.pick(inside.split('|'));
      const value = slots[inside];
      if (value === undefined) throw new Error(`Unknown word {${inside}} in "${text}"`);
      return value;
    });
  }
  return filled;
}
