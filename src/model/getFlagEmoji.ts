/** From "A" to the regional indicator of the same letter; two of them in a row show as a flag. */
const OFFSET = 0x1f1a5;

export const getFlagEmoji = (countryCode: string) =>
  Array.from(countryCode.toUpperCase(), (letter) => String.fromCodePoint(letter.charCodeAt(0) + OFFSET)).join('');
