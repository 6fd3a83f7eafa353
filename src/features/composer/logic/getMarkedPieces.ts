import { LINK_REGEX } from '@/model/LINK_REGEX';
import type { TextRange } from '@/model/mentions';

/** Splits the typed text so that links and the command being typed can be highlighted. */
export function getMarkedPieces(text: string, command?: TextRange) {
  const links = [...text.matchAll(LINK_REGEX)].map(({ 0: link, index }) => ({ from: index, to: index + link.length }));
  const marks = [...links, ...(command ? [command] : [])].sort((a, b) => a.from - b.from);
  const pieces: { text: string; isMarked: boolean }[] = [];
  let end = 0;
  for (const { from, to } of marks) {
    // A command can hold an address, such as "/www.shop.example": highlight that part once.
    if (from < end) continue;
    pieces.push({ text: text.slice(end, from), isMarked: false }, { text: text.slice(from, to), isMarked: true });
    end = to;
  }
  return [...pieces, { text: text.slice(end), isMarked: false }].filter((piece) => piece.text);
}
