const MAX_PAYLOAD_LENGTH = 70;
/** So much of a shortened text stands behind the beginning of the found word. */
const TRIM_BUFFER = 30;

export const hasHighlightedWord = (text: string, words: readonly string[]) =>
  words.some((word) => text.toLowerCase().includes(word.toLowerCase()));

/** Cuts a text so that one of the searched words can be seen on one line. What is left out in front shows as "...". */
export function trimSearchPayload(text = '', query = ''): string {
  const wanted = query.toLowerCase().split(' ').filter(Boolean);
  const isSeen = (line: string) => hasHighlightedWord(line.slice(0, MAX_PAYLOAD_LENGTH - TRIM_BUFFER), wanted);
  if (!hasHighlightedWord(text, wanted) || isSeen(text)) return text.slice(0, MAX_PAYLOAD_LENGTH);

  const words = text.split(' ');
  for (let first = 2; first < words.length; first++) {
    // No more words than fit: the texts of mails are long.
    const line = ['...', ...words.slice(first, first + MAX_PAYLOAD_LENGTH)].join(' ');
    if (isSeen(line)) return line.slice(0, MAX_PAYLOAD_LENGTH);
  }
  return text;
}
