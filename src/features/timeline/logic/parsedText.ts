/** Finds the emphasised part of a translated text, such as "[@Ada]". */
export const PARSED_TEXT_REGEXP = /\[@([^:]+)\]/i;
/** Finds a mention in the plain text of a note: an at sign with one or two words. */
export const PARSED_TEXT_NOTE_MENTION_REGEXP = /@\S+(?: \S+)?\b/gi;

/** Replaces a match by its text without "[@" and "]". */
export const renderParsedText = (_match: string, parts?: readonly string[]) => parts?.at(-1) ?? '';
