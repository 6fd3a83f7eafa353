import { hasTag } from '@/model/isHtml';

export type MailColors = {
  card: string;
  text: string;
  link: string;
  /** For the lines of tables, which senders choose for white paper. */
  line?: string;
};

/**
 * Nothing but pictures is loaded, and nothing runs or is sent, whatever the frame around the page allows. It has to
 * stand before everything that the mail brings.
 */
const POLICY = [
  "default-src 'none'",
  "style-src 'unsafe-inline'",
  'img-src https: http: data: cid:',
  "form-action 'none'",
  "base-uri 'none'",
].join('; ');

/** Addresses without a host would lead to the app's own server. Stands before the policy, which forbids any other. */
const NOWHERE = 'https://mail.invalid/';

const FONTS = `-apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, Oxygen, Ubuntu, Cantarell, 'Open Sans', 'Helvetica Neue', sans-serif`;

/** Beyond it a mail scrolls by itself: what is older than it has to stay in reach. */
export const GREATEST_HEIGHT = 10_000;

/** Outweighs the forced rules that newsletters bring for other mail programs. */
const ANY = ':not(#_#_)';

/**
 * Animations are at their end from the start: one of heights would move the whole conversation for ever. Without any,
 * what fades in would stay hidden.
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
 * The mail's own rules stand behind these and win, except over the forced ones: all mails show in our colours. As
 * everything gets a ground, nothing may lie over anything else.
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

/** Style blocks and attributes. No part can run past the next tag or quote, so that a long mail takes no long time. */
const STYLES = /<style[^<>]*>(?:\s*<!--)?[^<]*|\sstyle\s{0,9}=\s{0,9}(?:"[^"]*"|'[^']*')/gi;
const WINDOW_SIZE = /[\d.]{1,12}[dls]?v(?:h|b|min|max)\b/gi;

/** The frame is as high as the page: a page that wants to be as high as its window would grow without end. */
const settleHeights = (html: string) => html.replace(STYLES, (css) => css.replace(WINDOW_SIZE, 'auto'));

/** A text that came with character references, but without any tag, is laid out by its lines. */
const keepLines = (text: string) => `<div style="white-space: pre-wrap">${text.replaceAll('<', '&lt;')}</div>`;

/** A mail's HTML as a page of its own, harmless and in the colours of the card that it lies on. */
export const toMailPage = (html: string, colors: MailColors) => `<!doctype html>
<base href="${NOWHERE}">
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<meta name="referrer" content="no-referrer">
<style>${getRules(colors)}</style>
${hasTag(html) ? settleHeights(html) : keepLines(html)}`;
