/**
 * Replaces "{0}", "{1}" and so on by the values. A placeholder without a value stays,
 * and placeholders inside of values are not replaced.
 */
export const format = (text: string, values: readonly (string | number | undefined)[]): string =>
  text.replace(/\{(\d+)\}/g, (placeholder, position) => String(values[position] ?? placeholder));
