import type { SearchRecord } from './collections';

type NamedValue = { name: string; value: string };

/** All texts at a path such as "contact.attributes.value". For a list, those of all its elements. */
function getTexts(document: unknown, path: string): string[] {
  let found: unknown[] = [document];
  for (const step of path.split('.')) found = found.flatMap((one) => (one as Record<string, unknown>)?.[step] ?? []);
  return found.map((text) => String(text).toLowerCase());
}

/** The words that each element's value contains, or undefined if none contains any. */
function highlightList(list: unknown, words: readonly string[]) {
  const elements = ((list ?? []) as NamedValue[]).map(({ value }) => ({
    value: { matched_tokens: words.filter((word) => value.toLowerCase().includes(word)) },
  }));
  return elements.some(({ value }) => value.matched_tokens.length) ? elements : undefined;
}

type SearchEntry = { q: string; fields: string[]; weights: number[]; page: number; size: number };

/** Finds records in which every word is part of one of the fields. Best matches first, then the newest. */
export function runSearch(documents: Iterable<SearchRecord>, prefix: string, search: SearchEntry) {
  const words = search.q.toLowerCase().split(/\s+/).filter(Boolean);
  const hits: { document: SearchRecord; score: number }[] = [];
  if (words.length)
    for (const document of documents) {
      const texts = search.fields.map((field) => getTexts(document, field));
      const scores = words.map((word) =>
        Math.max(
          ...texts.map((some, index) => {
            if (!some.some((text) => text.includes(word))) return 0;
            const isWordStart = some.some((text) => text.startsWith(word) || text.includes(` ${word}`));
            return (search.weights[index] ?? 1) * (isWordStart ? 2 : 1);
          }),
        ),
      );
      if (scores.every((score) => score > 0)) hits.push({ document, score: scores.reduce((sum, one) => sum + one) });
    }
  hits.sort((a, b) => b.score - a.score || (b.document.timestamp ?? 0) - (a.document.timestamp ?? 0));
  return {
    found: hits.length,
    hits: hits.slice((search.page - 1) * search.size, search.page * search.size).map(({ document, score }) => ({
      document: { ...document, collectionNamePrefix: prefix.toUpperCase() },
      text_match_info: { score },
      highlight: {
        handles: highlightList(document.handles, words),
        attributes: highlightList(document.attributes, words),
      },
    })),
  };
}
