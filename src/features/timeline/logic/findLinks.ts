import { LinkifyIt } from 'linkify-it';

export type FoundLink = { url: string; text: string; index: number; lastIndex: number };

let detector: LinkifyIt | undefined;

/** Every address has one of these inside. Most messages have not, and the detector is slow. */
const HINT = /\S[.:@]\S/;

/** Web and mail addresses in a text, also those without a scheme whose top-level domain is known. */
export function findLinks(text: string): FoundLink[] {
  if (!HINT.test(text)) return [];
  detector ??= new LinkifyIt({ fuzzyLink: true }).tlds('app', true);
  return detector.match(text) ?? [];
}
