const START_TAG = /<[a-z]+\d?(?:\s+[\w-]+=(?:"[^"]*"|'[^']*'))*\s*\/?>/i;
const CHARACTER_REFERENCE = /&#?\w+;/;

/** Whether a text holds markup, so that a mail's body is drawn as a page. */
export const isHtml = (text: string) => START_TAG.test(text) || CHARACTER_REFERENCE.test(text);
