// Split a text by these patterns: every second part is then a match.

/** The emphasised part of a translated text, such as "[@Ada and Tim]". */
export const PARSED_TEXT_REGEXP = /\[@(.+)\]/;

/**
 * A mention in the plain text of a note: an at sign with one or two words. An at sign inside of a word does not count.
 * It ends with a letter or digit. `\b` would end "@José" before the "é", because it only knows unaccented letters.
 */
export const PARSED_TEXT_NOTE_MENTION_REGEXP = /\B(@(?:\S+ )?\S*[\p{L}\p{M}\p{N}])/u;
