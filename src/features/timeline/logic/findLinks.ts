import { LinkifyIt } from 'linkify-it';

export type FoundLink = { url: string; text: string; index: number; lastIndex: number };

let detector: LinkifyIt | undefined;

/** Web and mail addresses in a text, also those without a scheme whose top-level domain is known. */
export function findLinks(text: string): FoundLink[] {
  detector ??= new LinkifyIt({ fuzzyLink: true }).tlds('app', true);
  return detector.match(text) ?? [];
}
