// Written as ranges, since `\p{L}` does not work in the JavaScript engines of all phones.
const LATIN_AND_OTHERS = 'A-Za-z\\u00C0-\\u02B8\\u0370-\\u058F\\u0900-\\u1FFF\\u2C00-\\uD7FF\\uF900-\\uFB1C';
const ARABIC_AND_HEBREW = '\\u0590-\\u08FF\\uFB1D-\\uFDFF\\uFE70-\\uFEFC';

const beginsRightToLeft = new RegExp(`^[^${LATIN_AND_OTHERS}]*[${ARABIC_AND_HEBREW}]`);

/** Whether the text runs from right to left. As in browsers and on phones, its first letter decides. */
export const isRightToLeft = (text: string) => beginsRightToLeft.test(text);
