// Written as ranges, since `\p{Emoji}` also matches digits.
const SIGN = '[\\u{1F000}-\\u{1FAFF}\\u2300-\\u23FF\\u2600-\\u27BF\\u2B00-\\u2BFF]';
/** With a skin tone, or with the tags that choose the flag of a region. */
const VARIANT = `${SIGN}[\\uFE0F\\u{1F3FB}-\\u{1F3FF}]*[\\u{E0020}-\\u{E007F}]*`;
/** The flag of a country, or signs that are joined to one, such as a family. */
const EMOJI = `(?:[\\u{1F1E6}-\\u{1F1FF}]{2}|${VARIANT}(?:\\u200D${VARIANT})*)`;

const one = new RegExp(EMOJI, 'gu');
const few = new RegExp(`^(?:${EMOJI}\\s*){1,3}$`, 'u');

/**
 * Three emoji are never longer. Without this limit a message with thousands of skin tones would freeze the app, since
 * the pattern can divide them among the emoji in countless ways.
 */
const MOST_CHARACTERS = 120;

/**
 * The number of emoji if the text consists of one to three of them, else 0. Signs such as "✓" count too, digits in a frame
 * ("1️⃣") do not.
 */
export const getEmojiCount = (text: string) =>
  text.length <= MOST_CHARACTERS && few.test(text) ? (text.match(one)?.length ?? 0) : 0;
