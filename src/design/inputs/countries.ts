import type { Country } from 'world-countries';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import type { CountryEntry } from '../select/types';

export const DE_COUNTRY_CODE = '49';

/** The languages that the list has names in, besides the common English ones. */
export type CountryNaming = 'deu' | 'fra' | 'spa' | 'common';

let loaded: Country[] | undefined;

/** The list is heavy and rarely needed: it loads with the first question. */
async function load() {
  loaded ??= (await import('./countryData')).countryData;
  return loaded;
}

function getCallingCodes({ idd: { root, suffixes } }: Country): string[] {
  const digits = root.slice(1);
  if (!digits) return [];
  // What follows the "1" of large countries and the "7" are regions: their digits belong to the number.
  const areRegions = digits === '7' || suffixes.length > 5;
  return areRegions ? [digits] : suffixes.map((suffix) => digits + suffix);
}

const toEntry = (country: Country, naming: CountryNaming): CountryEntry => ({
  cca2: country.cca2,
  name: (naming !== 'common' && country.translations[naming]?.common) || country.name.common,
  callingCode: getCallingCodes(country),
});

/** All countries that can be called, by name. */
export async function getCountries(naming: CountryNaming = 'common'): Promise<CountryEntry[]> {
  const entries = (await load()).map((country) => toEntry(country, naming));
  return entries.filter(({ callingCode }) => callingCode.length).sort((a, b) => a.name.localeCompare(b.name));
}

/** By name, or by calling code: the countries that have just this code come before those whose code begins with it. */
export function findCountries(countries: CountryEntry[], query: string): CountryEntry[] {
  const digits = query.replace(/^\s*(\+|00)|\s/g, '');
  if (!/^\d+$/.test(digits)) return fuzzySearch(countries, query, ['name']);
  const hasCode = ({ callingCode }: CountryEntry) => callingCode.includes(digits);
  const begun = countries.filter((country) => country.callingCode.some((code) => code.startsWith(digits)));
  return [...begun.filter(hasCode), ...begun.filter((country) => !hasCode(country))];
}

/** What is known of a country without waiting; nothing before the list has loaded. */
export function peekCountry(cca2: string): CountryEntry | undefined {
  const country = loaded?.find((each) => each.cca2 === cca2);
  return country && toEntry(country, 'common');
}

export async function getCountry(cca2: string) {
  await load();
  return peekCountry(cca2);
}

/** The two letters of the country that a calling code belongs to. */
export async function findCountryByCallingCode(code: string): Promise<string | undefined> {
  const { AsYouType } = await import('libphonenumber-js/min');
  const formatter = new AsYouType();
  formatter.input(`+${code}`);
  const named = formatter.getCountry();
  if (named) return named;
  const matching = (await load()).filter((country) => getCallingCodes(country).includes(code));
  // Islands share the code of the state they belong to: "+44" means the United Kingdom, not Jersey.
  return (matching.findLast(({ independent }) => independent) ?? matching.at(-1))?.cca2;
}
