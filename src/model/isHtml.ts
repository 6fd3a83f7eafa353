const START_TAG = /<[a-z]+\d?(?:\s+[\w-]+=(?:"[^"]*"|'[^']*'))*\s*\/?>/i;
const CHARACTER_REFERENCE = /&#?\w+;/;

const END_TAG = /<\/[a-z]/i;

/** A text without a tag has its line breaks only as such. */
export const hasTag = (text: string) => START_TAG.test(text) || END_TAG.test(text);

/** Whether a text holds markup, so that a mail's body is drawn as a page. */
export const isHtml = (text: string) => START_TAG.test(text) || CHARACTER_REFERENCE.test(text);
