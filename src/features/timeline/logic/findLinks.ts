import { LinkifyIt } from 'linkify-it';

type FoundLink = { url: string; index: number; lastIndex: number };

let detector: LinkifyIt | undefined;

/** A quick test that every address passes and most texts fail. It saves the slow search for links. */
const HINT = /\S[.:@]\S/;

/** Finds web and e-mail addresses in a text. Without "https://" an address needs a known top-level domain. */
export function findLinks(text: string): FoundLink[] {
  if (!HINT.test(text)) return [];
  // The app opens no addresses that begin with "ftp:" or "//": such a link would do nothing.
  detector ??= new LinkifyIt({ fuzzyLink: true }).tlds('app', true).add('ftp:', null).add('//', null);
  return detector.match(text) ?? [];
}
