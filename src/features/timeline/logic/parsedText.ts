/** An emphasised span of a translated text: "[@Ada]". */
export const PARSED_TEXT_REGEXP = /\[@([^:]+)\]/i;
/** A mention in the plain text of a note: one or two words after an at sign. */
export const PARSED_TEXT_NOTE_MENTION_REGEXP = /@\S+(?: \S+)?\b/gi;

/** What stands in the place of a match: the marked text without its marks. */
export const renderParsedText = (_match: string, parts?: readonly string[]) => parts?.at(-1) ?? '';
