import { hasTag } from '@/model/isHtml';
import { PAGE_ORIGIN } from '@/platform/mailFramePage';
import { GREATEST_HEIGHT } from '@/platform/mailHeight';

type MailColors = {
  card: string;
  text: string;
  link: string;
  /** The colour of lines in tables. Those of the sender are made for a white background. */
  line?: string;
};

/**
 * Allows pictures and styles only: no scripts, no forms and no other requests, even if the frame would allow them. It
 * works only if it stands before all content of the mail.
 */
const POLICY = [
  "default-src 'none'",
  "style-src 'unsafe-inline'",
  'img-src https: http: data: cid:',
  "form-action 'none'",
  "base-uri 'none'",
].join('; ');

const FONTS = `-apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, Oxygen, Ubuntu, Cantarell, 'Open Sans', 'Helvetica Neue', sans-serif`;

/** Makes our rules more specific than the `!important` rules that newsletters contain for other mail programs. */
const ANY = ':not(#_#_)';

/**
 * Shows only the end of each animation: one that changes heights would move the whole timeline forever. Do not just
 * switch animations off, since content that fades in would stay hidden.
 */
const AT_REST = [
  'transition: none',
  'animation-duration: 0s',
  'animation-delay: 0s',
  'animation-iteration-count: 1',
  'animation-fill-mode: forwards',
  'animation-play-state: running',
]
  .map((rule) => `${rule} !important`)
  .join('; ');

/**
 * The rules of the mail come after these and override them, except those with `!important`, which set our colours.
 * Every element gets a background, so none may overlap another: hence `position: static`.
 */
const getRules = ({ card, text, link, line }: MailColors) => `
:is(html, body)${ANY} { height: auto !important; width: auto !important; min-height: 0 !important; max-height: none !important }
html { overflow: auto hidden; -webkit-text-size-adjust: 100%; text-size-adjust: 100% }
@media (min-height: ${GREATEST_HEIGHT - 1}px) { html${ANY} { overflow: auto !important } }
body { display: flow-root; margin: 0 !important; padding: 0 !important; font-family: ${FONTS}; font-size: 15px; line-height: 1.5; color: #000; overflow-wrap: break-word }
body > :first-child { margin-top: 0 !important }
body > :last-child { margin-bottom: 0 !important }
img { max-width: 100%; height: auto }
pre { white-space: pre-wrap }
:is(iframe, object, embed, audio, video)${ANY} { display: none !important }
table { max-width: 100% }
table${ANY} { min-width: 0 !important }
*${ANY} { position: static !important; background: ${card} !important; color: ${text} !important }
*${ANY}, *${ANY}::before, *${ANY}::after { ${AT_REST} }
table[style]${ANY} { border-bottom-color: ${card} !important }
${line ? `:is(tr, td, th, hr)${ANY} { border-color: ${line} !important }` : ''}
span${ANY} { background-color: transparent !important }
a${ANY}, a${ANY} *${ANY} { color: ${link} !important }`;

/** Finds style blocks, also those without an end, and style attributes, also those without quotes. */
const STYLES = /<style\b[\s\S]*?(?:<\/style|$)|[\s"'/]style\s{0,9}=\s{0,9}(?:"[^"]*"|'[^']*'|[^\s"'>]+)/gi;
const WINDOW_SIZE = /[\d.]{1,12}[dls]?v(?:h|b|min|max)\b/gi;

/** Removes heights such as `100vh`: the frame gets the height of the page, so both would grow without end. */
const settleHeights = (html: string) => html.replace(STYLES, (css) => css.replace(WINDOW_SIZE, 'auto'));

/**
 * Disables two attributes. `shadowrootmode` would hide links from the frame, which then opens them inside the app. With
 * `http-equiv` the mail could replace itself with another page. Only the name of an attribute changes, since in texts and
 * values a character reference is read as the character.
 */
const dropAttributes = (html: string) =>
  html.replace(/shadowroot(?=mode)/gi, 'shadow&#114;oot').replace(/http-(?=equiv)/gi, 'http&#45;');

/** For a text without tags, which can have character references such as `&amp;`: keeps its line breaks. */
const keepLines = (text: string) => `<div style="white-space: pre-wrap">${text.replaceAll('<', '&lt;')}</div>`;

/**
 * Makes a safe HTML page from the body of a mail, in the given colours. Without the base, relative addresses would go to
 * the app's own server. `POLICY` forbids any later `<base>`.
 */
export const toMailPage = (html: string, colors: MailColors) => `<!doctype html>
<base href="${PAGE_ORIGIN}">
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<meta name="referrer" content="no-referrer">
<style>${getRules(colors)}</style>
${hasTag(html) ? dropAttributes(settleHeights(html)) : keepLines(html)}`;
