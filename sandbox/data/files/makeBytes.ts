import { createRandom, type Random } from '../build/random';
import { Canvas } from './Canvas';
import { makeFilm } from './makeFilm';
import { makeGif } from './makeGif';
import { makePdf } from './makePdf';
import { makeVoice } from './makeVoice';
import { drawLogo, drawPortrait, scenes } from './scenes';
import { toBlurhash } from './toBlurhash';

export type Look = 'photo' | 'portrait' | 'logo';

/** The number of different photos. With more files, some share the same one. */
const PHOTOS = 40;

/** The same text always gives the same number (after the algorithm FNV-1a). */
function toNumber(text: string): number {
  let number = 2166136261;
  for (const letter of text) number = Math.imul(number ^ (letter.codePointAt(0) ?? 0), 16777619);
  return number >>> 0;
}

function drawPhoto(number: number, width: number, height: number): Canvas {
  const canvas = new Canvas(width, height);
  scenes[number % scenes.length]?.(canvas, createRandom(number * 97));
  return canvas;
}

function drawSquare(random: Random, look: 'portrait' | 'logo', name: string): Canvas {
  const canvas = new Canvas(240, 240);
  // A portrait's file has the person's first name. Most German first names with these endings are women's.
  if (look === 'portrait') drawPortrait(canvas, random, /(a|ne|te|le|ke|in|ie|th)\.png$/.test(name));
  else drawLogo(canvas, random);
  return canvas;
}

const blurhashes = new Map<number, string>();
export function getPhotoBlurhash(id: string): string {
  const number = toNumber(id) % PHOTOS;
  const known = blurhashes.get(number) ?? toBlurhash(drawPhoto(number, 16, 12));
  blurhashes.set(number, known);
  return known;
}

const filler = (name: string) => [
  `Document: ${name}`,
  'This file belongs to the demo data of the local platform.',
  '',
  ...['Position 1', 'Position 2', 'Position 3'].map(
    (position, i) => `${position}    ${(i + 1) * 2} pcs    ${(i + 1) * 149},00 EUR`,
  ),
];

/** Generates the content of a demo file according to its extension. The same id gives the same content. */
export function makeBytes(id: string, name: string, look: Look): Uint8Array {
  const number = toNumber(id);
  const random = createRandom(number);
  const ending = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
  switch (ending) {
    case 'png':
      return (look === 'photo' ? drawPhoto(number % PHOTOS, 960, 720) : drawSquare(random, look, name)).toPng();
    case 'pdf':
      return makePdf(name.slice(0, -4).replaceAll('_', ' '), filler(name));
    case 'wav':
      return makeVoice(random);
    case 'gif':
      return makeGif();
    case 'mp4':
      return makeFilm(drawPhoto(number % PHOTOS, 448, 320), 320);
    default:
      return Buffer.from(filler(name).join('\r\n'));
  }
}
