const START_TAG = /<[a-z]+\d?(?:\s+[\w-]+=(?:"[^"]*"|'[^']*'))*\s*\/?>/i;
const END_TAG = /<\/[a-z]/i;
const CHARACTER_REFERENCE = /&#?\w+;/;

/** Whether the text contains HTML tags. If not, its line breaks have to be kept when it is shown as a web page. */
export const hasTag = (text: string) => START_TAG.test(text) || END_TAG.test(text);

/** Whether the text contains HTML. Mails that do are shown as a web page. */
export const isHtml = (text: string) => START_TAG.test(text) || CHARACTER_REFERENCE.test(text);
