// In the text of a note that is being written, a mention has the form "@[name](id)". The user sees only "@name".

const MARKUP = /(@\[[^[\]]+\]\([^()]+\))/;
const MARKUP_PARTS = /^@\[([^[\]]+)\]\(([^()]+)\)$/;

/** A part of the text in both forms: as stored and as shown. */
type MentionPart = { markup: string; text: string; person?: MentionedPerson };
export type TextRange = { from: number; to: number };
type MentionedPerson = { id: string; name: string };

export const toMentionParts = (markup: string): MentionPart[] =>
  markup
    .split(MARKUP)
    .filter(Boolean)
    .map((piece) => {
      const [, name, id] = MARKUP_PARTS.exec(piece) ?? [];
      return name && id ? { markup: piece, text: `@${name}`, person: { id, name } } : { markup: piece, text: piece };
    });

export const getShownText = (markup: string) =>
  toMentionParts(markup)
    .map(({ text }) => text)
    .join('');

/** Replaces a range of the shown text. A mention that is partly in the range becomes plain text. */
export function replaceRange(markup: string, { from, to }: TextRange, inserted: string) {
  let place = 0;
  let before = '';
  let after = '';
  for (const part of toMentionParts(markup)) {
    const end = place + part.text.length;
    if (end <= from) before += part.markup;
    else if (place >= to) after += part.markup;
    else {
      before += part.text.slice(0, Math.max(0, from - place));
      after += part.text.slice(to - place);
    }
    place = end;
  }
  return before + inserted + after;
}

const countMentions = (markup: string) => toMentionParts(markup).filter(({ person }) => person).length;

function countEqual(length: number, isEqualAt: (index: number) => boolean) {
  let count = 0;
  while (count < length && isEqualAt(count)) count++;
  return count;
}

/**
 * Applies a change that the user has made in the text field, which only knows the shown
 * text. Mentions outside of the change stay mentions.
 */
export function changeShownText(markup: string, next: string): string {
  const shown = getShownText(markup);
  if (shown === next) return markup;
  const shorter = Math.min(shown.length, next.length);
  const isEqualFromStart = (index: number) => shown[index] === next[index];
  const isEqualFromEnd = (index: number) => shown.at(-1 - index) === next.at(-1 - index);

  const atStart = countEqual(shorter, isEqualFromStart);
  const atEnd = countEqual(shorter, isEqualFromEnd);
  // If equal letters are next to each other, it is unclear which of them has
  // changed. Choose the place that keeps more mentions.
  const candidates = [
    [atStart, Math.min(atEnd, shorter - atStart)],
    [Math.min(atStart, shorter - atEnd), atEnd],
  ].map(([start = 0, end = 0]) =>
    replaceRange(markup, { from: start, to: shown.length - end }, next.slice(start, next.length - end)),
  );
  const [first = '', second = ''] = candidates;
  return countMentions(second) > countMentions(first) ? second : first;
}

/** Finds the text between "@" and the caret. It ends at a space, and an "@" inside a word does not count. */
export function findMentionKeyword(markup: string, caret: number): (TextRange & { keyword: string }) | undefined {
  let place = 0;
  for (const { text, person } of toMentionParts(markup)) {
    const end = place + text.length;
    if (caret > place && caret <= end) {
      const typed = text.slice(0, caret - place);
      const keyword = person ? undefined : /(?:^|[\s([{/"'])@([^\s@]*)$/.exec(typed)?.[1];
      return keyword === undefined ? undefined : { keyword, from: caret - keyword.length - 1, to: caret };
    }
    place = end;
  }
}

/** Drops brackets in the name, with which it would no longer be recognised as a mention. */
export const toMarkup = ({ id, name }: MentionedPerson) => `@[${name.replace(/[[\]]/g, '')}](${id})`;

/**
 * The space to insert after a chosen suggestion, if none follows there. A line break does not count: the caret would
 * move to the next line.
 */
export const getSpaceAfter = (shown: string, place: number) => (shown[place] === ' ' ? '' : ' ');

/** Replaces the keyword by a mention and a space. `caret` is the position after them. */
export function insertMention(markup: string, range: TextRange, person: MentionedPerson) {
  const mention = toMarkup(person);
  return {
    markup: replaceRange(markup, range, mention + getSpaceAfter(getShownText(markup), range.to)),
    caret: range.from + getShownText(mention).length + 1,
  };
}

/** Adds an "@" at the end, for the button that starts a mention. */
export function addMentionTrigger(markup: string): string {
  if (markup.endsWith('@')) return markup;
  return markup ? `${markup} @` : '@';
}
