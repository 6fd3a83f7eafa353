/**
 * The distance from "A" to the "regional indicator" symbol of the same letter.
 * Two of these symbols in a row are shown as a flag.
 */
const OFFSET = 0x1f1a5;

export const getFlagEmoji = (countryCode: string) =>
  Array.from(countryCode.toUpperCase(), (letter) => String.fromCodePoint(letter.charCodeAt(0) + OFFSET)).join('');
