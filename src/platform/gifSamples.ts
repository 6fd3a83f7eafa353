/*
 * Supplies a small set of made-up GIFs in the shape in which the service describes its own. A
 * search filters the samples by title, and each match gets an animated SVG, drawn on the spot as a
 * data URI, so no picture is requested.
 */
import type { Gif } from './gifs.types';

/**
 * With this value as the service's key, the browser's picker shows the GIFs below, so that it can be tried without an
 * account.
 */
export const SAMPLES_KEY = 'samples';

const SAMPLES = [
  ['thumbs up great', '👍', '#FFE1A8', 240],
  ['party celebrate', '🎉', '#FFC9DE', 300],
  ['thank you heart', '💙', '#CFE8FF', 220],
  ['hello wave', '👋', '#E4F7D2', 260],
  ['coffee break', '☕', '#F3E0CF', 300],
  ['rocket fast', '🚀', '#DAD7FF', 240],
  ['sorry shy', '🙈', '#FFF3B8', 220],
  ['done check', '✅', '#D3F5E4', 260],
] as const;

function draw(emoji: string, color: string, height: number): string {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="${height}"><rect width="100%" height="100%" fill="${color}"/><text x="100" y="${height / 2}" font-size="90" text-anchor="middle" dominant-baseline="central">${emoji}<animate attributeName="font-size" values="80;110;80" dur="1.2s" repeatCount="indefinite"/></text></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

/**
 * The whole query must occur in the title: "thumbs up" finds a sample, "thumbs great" none. An
 * empty query matches all of them.
 */
export function findSampleGifs(query: string): Gif[] {
  const words = query.toLowerCase();
  return SAMPLES.filter(([title]) => title.includes(words)).map(([title, emoji, color, height]) => ({
    id: `sample-${title.replace(/ /g, '-')}`,
    title,
    images: { fixed_width: { url: draw(emoji, color, height), width: '200', height: String(height) } },
  }));
}
