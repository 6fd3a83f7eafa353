// Split a text by these patterns: every second part is then a match.

/** The emphasised part of a translated text, such as "[@Ada and Tim]". */
export const PARSED_TEXT_REGEXP = /\[@(.+)\]/;

/**
 * A mention in the plain text of a note: an at sign with one or two words, the last of which ends with a letter or a
 * digit. An at sign inside a word does not count, except after an accented letter: only a look-behind would know that one,
 * and Safari before 16.4 loads no file that contains a look-behind. With `\b` at its end the pattern would cut "@José"
 * before the "é", because `\b` only knows unaccented letters. Without the limits for the length of a word a note of
 * thousands of at signs would freeze the app.
 */
export const PARSED_TEXT_NOTE_MENTION_REGEXP = /\B(@(?:\S{1,50} )?\S{0,50}[\p{L}\p{M}\p{N}])/u;
