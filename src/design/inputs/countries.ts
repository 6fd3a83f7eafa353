import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import type { CountryEntry } from '../select/types';

export const DE_COUNTRY_CODE = '49';

/** The languages in which the list has country names. "common" is English. */
export type CountryNaming = 'deu' | 'fra' | 'spa' | 'common';

type Country = {
  cca2: string;
  callingCode: string[];
  names: Record<CountryNaming, string>;
};

function toCountry(row: string): Country {
  const [cca2 = '', codes = '', common = '', deu = common, fra = common, spa = common] = row.split(/; ?/);
  return { cca2, callingCode: codes.match(/\d+/g) ?? [], names: { common, deu, fra, spa } };
}

/**
 * Removes the area code that the list gives with some calling codes, such as "1876" for Jamaica. The phone library knows
 * only "1" and throws an error for the longer code. The area code belongs to the number that the user types.
 */
export const toCallingCode = (code: string) => code.replace(/^(1|39|47|212|358)\d+$/, '$1');

let loaded: Country[] | undefined;

/** Loaded only when needed, because most users never open the list. */
async function load() {
  loaded ??= (await import('./countryTable')).COUNTRY_TABLE.trim().split('\n').map(toCountry);
  return loaded;
}

const toEntry = ({ cca2, callingCode, names }: Country, naming: CountryNaming): CountryEntry => ({
  cca2,
  name: names[naming],
  callingCode,
});

/** All countries with a calling code, sorted by name. */
export async function getCountries(naming: CountryNaming = 'common'): Promise<CountryEntry[]> {
  const entries = (await load()).map((country) => toEntry(country, naming));
  return entries.filter(({ callingCode }) => callingCode.length).sort((a, b) => a.name.localeCompare(b.name));
}

/**
 * Finds countries by name or calling code. Countries with exactly this code
 * come before those whose code only begins with it.
 */
export function findCountries(countries: CountryEntry[], query: string): CountryEntry[] {
  const digits = query.replace(/^\s*(\+|00)|\s/g, '');
  if (!digits) return countries;
  if (!/^\d+$/.test(digits)) return fuzzySearch(countries, query, ['name']);
  const hasCode = ({ callingCode }: CountryEntry) => callingCode.includes(digits);
  const begun = countries.filter((country) => country.callingCode.some((code) => code.startsWith(digits)));
  return [...begun.filter(hasCode), ...begun.filter((country) => !hasCode(country))];
}

/** Returns a country if the list has already loaded. */
export function peekCountry(cca2: string): CountryEntry | undefined {
  const country = loaded?.find((each) => each.cca2 === cca2);
  return country && toEntry(country, 'common');
}

export async function getCountry(cca2: string) {
  await load();
  return peekCountry(cca2);
}

/** The country code ("DE") that belongs to a calling code. */
export async function findCountryByCallingCode(code: string): Promise<string | undefined> {
  const { getMainCountry } = await import('./getMainCountry');
  return getMainCountry(code);
}
