// Split a text by these patterns: every second part is then a match.

/** The emphasised part of a translated text, such as "[@Ada and Tim]". */
export const PARSED_TEXT_REGEXP = /\[@(.+)\]/;

/**
 * A mention in the plain text of a note: an at sign with one or two words, the last of which ends with a letter or a
 * digit. The at sign of an e-mail address does not count. With `\b` at its end the pattern would cut "@José" before the
 * "é", because `\b` only knows unaccented letters. Without the limits for the length of a word a note of thousands of at
 * signs would freeze the app.
 */
export const PARSED_TEXT_NOTE_MENTION_REGEXP = /\B(@(?:\S{1,50} )?\S{0,50}[\p{L}\p{M}\p{N}])/u;
