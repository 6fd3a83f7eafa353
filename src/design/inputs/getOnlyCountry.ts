import { AsYouType } from 'libphonenumber-js/min';

/**
 * The country ("DE") of a calling code, or undefined if several countries share the code. In a file of its own, because
 * the phone-number library is large and loaded only when needed.
 */
export function getOnlyCountry(code: string): string | undefined {
  const formatter = new AsYouType();
  formatter.input(`+${code}`);
  return formatter.getCountry();
}
