// While a note is written, a mention stands in its text as "@[name](id)". Whoever writes sees "@name".

const MARKUP = /(@\[[^[\]]+\]\([^()]+\))/;
const MARKUP_PARTS = /^@\[([^[\]]+)\]\(([^()]+)\)$/;

/** A stretch of the text: as it is kept, and as it is shown. */
export type MentionPart = { markup: string; text: string; isMention: boolean };
export type TextRange = { from: number; to: number };
export type MentionedPerson = { id: string; name: string };

export const toMentionParts = (markup: string): MentionPart[] =>
  markup
    .split(MARKUP)
    .filter(Boolean)
    .map((piece) => {
      const [, name] = MARKUP_PARTS.exec(piece) ?? [];
      return { markup: piece, text: name ? `@${name}` : piece, isMention: name !== undefined };
    });

export const getShownText = (markup: string) =>
  toMentionParts(markup)
    .map(({ text }) => text)
    .join('');

/** Places count in the shown text. A mention that is cut into goes on as plain text. */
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

const countMentions = (markup: string) => toMentionParts(markup).filter(({ isMention }) => isMention).length;

function countEqual(length: number, isEqualAt: (index: number) => boolean) {
  let count = 0;
  while (count < length && isEqualAt(count)) count++;
  return count;
}

/** The text after the field has reported what it shows now: mentions that were not touched stay mentions. */
export function changeShownText(markup: string, next: string): string {
  const shown = getShownText(markup);
  if (shown === next) return markup;
  const shorter = Math.min(shown.length, next.length);
  const isEqualFromStart = (index: number) => shown[index] === next[index];
  const isEqualFromEnd = (index: number) => shown.at(-1 - index) === next.at(-1 - index);

  const atStart = countEqual(shorter, isEqualFromStart);
  const atEnd = countEqual(shorter, isEqualFromEnd);
  // Among equal letters the place of a change is not certain: the one that spares more mentions is right.
  const candidates = [
    [atStart, Math.min(atEnd, shorter - atStart)],
    [Math.min(atStart, shorter - atEnd), atEnd],
  ].map(([start = 0, end = 0]) =>
    replaceRange(markup, { from: start, to: shown.length - end }, next.slice(start, next.length - end)),
  );
  const [first = '', second = ''] = candidates;
  return countMentions(second) > countMentions(first) ? second : first;
}

/** What is typed after an at sign, up to the caret. A blank ends it, and an at sign inside a word begins none. */
export function findMentionKeyword(markup: string, caret: number): (TextRange & { keyword: string }) | undefined {
  let place = 0;
  for (const { text, isMention } of toMentionParts(markup)) {
    const end = place + text.length;
    if (caret > place && caret <= end) {
      const typed = text.slice(0, caret - place);
      const keyword = isMention ? undefined : /(?:^|[\s([{/"'])@([^\s@]*)$/.exec(typed)?.[1];
      return keyword === undefined ? undefined : { keyword, from: caret - keyword.length - 1, to: caret };
    }
    place = end;
  }
}

const toMarkup = ({ id, name }: MentionedPerson) => `@[${name.replace(/[[\]]/g, '')}](${id})`;

/** Puts a person in the place of the keyword. A blank follows; `caret` stands behind it. */
export function insertMention(markup: string, range: TextRange, person: MentionedPerson) {
  const mention = toMarkup(person);
  const hasBlank = /\s/.test(getShownText(markup)[range.to] ?? '');
  return {
    markup: replaceRange(markup, range, hasBlank ? mention : `${mention} `),
    caret: range.from + getShownText(mention).length + 1,
  };
}

/** For the button that begins a mention. */
export function addMentionTrigger(markup: string): string {
  if (markup.endsWith('@')) return markup;
  return markup ? `${markup} @` : '@';
}
