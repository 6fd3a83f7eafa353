// Split a text by these patterns: every second part is then a match.

/** The emphasised part of a translated text, such as "[@Ada and Tim]". */
export const PARSED_TEXT_REGEXP = /\[@(.+)\]/;

/**
 * A mention in the plain text of a note: an at sign with one or two words, the last of which ends with a letter or a
 * digit. The at sign of an e-mail address does not count. With `\b` at its end the pattern would cut "@José" before the
 * "é", because `\b` only knows unaccented letters.
 */
export const PARSED_TEXT_NOTE_MENTION_REGEXP = /\B(@(?:\S+ )?\S*[\p{L}\p{M}\p{N}])/u;
