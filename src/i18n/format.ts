const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/;

/**
 * Prepares a person's text for a place inside another text. All languages of the app are written from left to right: an
 * Arabic or Hebrew name at the beginning would turn the whole sentence around, and two of them would swap places.
 * Invisible marks prevent that, so do not use the result as a value or in a message.
 */
export const isolate = (text: string): string => (RIGHT_TO_LEFT.test(text) ? `\u200e\u2068${text}\u2069` : text);

/**
 * Replaces "{0}", "{1}" and so on by the values. A placeholder without a value stays,
 * and placeholders inside of values are not replaced.
 */
export const format = (text: string, values: readonly (string | number | undefined)[]): string =>
  text.replace(/\{(\d+)\}/g, (placeholder, position) => isolate(String(values[position] ?? placeholder)));
