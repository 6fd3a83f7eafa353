import metadata from 'libphonenumber-js/min/metadata';

/**
 * The country ("DE") of a calling code. If several countries share it, the main one, which the data names first: "+44"
 * means the United Kingdom and not Jersey. In a file of its own, because the data is large and loaded only when needed.
 */
export const getMainCountry = (code: string): string | undefined =>
  (metadata.country_calling_codes as Record<string, string[] | undefined>)[code]?.[0];
