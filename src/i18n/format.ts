/** Fills "{0}", "{1}" and so on. A placeholder without a value stays, and values are not searched for placeholders. */
export const format = (text: string, values: readonly (string | number | undefined)[]): string =>
  text.replace(/\{(\d+)\}/g, (placeholder, position) => String(values[position] ?? placeholder));
