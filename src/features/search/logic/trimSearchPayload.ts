const MAX_PAYLOAD_LENGTH = 70;
/** The number of characters to keep behind the found word. */
const TRIM_BUFFER = 30;
/** Of a longer word only the beginning is looked for: the whole word would not fit between "... " and the buffer. */
const MAX_WORD_LENGTH = MAX_PAYLOAD_LENGTH - TRIM_BUFFER - '... '.length;

const hasHighlightedWord = (text: string, words: readonly string[]) =>
  words.some((word) => text.toLowerCase().includes(word.toLowerCase()));

/** Leaves out the first half of an emoji at the end: without the second one it would be an unreadable character. */
const cut = (text: string) => text.slice(0, MAX_PAYLOAD_LENGTH).replace(/[\uD800-\uDBFF]$/, '');

/**
 * Shortens a text to one line that contains a searched word. "..." replaces the text before it. If the word is so far
 * inside of a long one that no line shows it, the text stays whole.
 */
export function trimSearchPayload(payload = '', query = ''): string {
  // Phones would show only what is before the first line break, such as the greeting of a mail.
  const text = payload.replace(/\s+/g, ' ');
  const wanted = query
    .toLowerCase()
    .split(' ')
    .filter(Boolean)
    .map((word) => word.slice(0, MAX_WORD_LENGTH));
  const isSeen = (line: string) => hasHighlightedWord(line.slice(0, MAX_PAYLOAD_LENGTH - TRIM_BUFFER), wanted);
  if (!hasHighlightedWord(text, wanted) || isSeen(text)) return cut(text);

  const words = text.split(' ');
  // Replace at least two words: "..." is hardly shorter than one. If no such line shows the found word, try to replace
  // only the first one, which can be a long link.
  for (const first of [...words.keys()].slice(2).concat(1)) {
    // Join only as many words as can fit: to join a whole mail each time would be slow.
    const line = ['...', ...words.slice(first, first + MAX_PAYLOAD_LENGTH)].join(' ');
    if (isSeen(line)) return cut(line);
  }
  return text;
}
