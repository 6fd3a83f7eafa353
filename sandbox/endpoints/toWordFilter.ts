/** Returns a function that tells whether a text contains all words of the search. Without words, every text fits. */
export function toWordFilter(search = ''): (text: string) => boolean {
  const words = search.toLowerCase().split(/\s+/);
  return (text) => words.every((word) => text.toLowerCase().includes(word));
}
