import { AsYouType } from 'libphonenumber-js/min';

/** The main country ("US") of a calling code that several countries share, if the numbering plan defines one. */
export function getMainCountry(code: string): string | undefined {
  const formatter = new AsYouType();
  formatter.input(`+${code}`);
  return formatter.getCountry();
}
