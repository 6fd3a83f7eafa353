import { AsYouType } from 'libphonenumber-js/min';

/** The two letters of the country that a calling code stands for, where the numbering plans name one. */
export function getMainCountry(code: string): string | undefined {
  const formatter = new AsYouType();
  formatter.input(`+${code}`);
  return formatter.getCountry();
}
