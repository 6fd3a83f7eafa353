const beginsRightToLeft =
  /^\P{L}*(?=\p{L})[\p{Script=Arabic}\p{Script=Hebrew}\p{Script=Syriac}\p{Script=Thaana}\p{Script=Nko}]/u;

/** Whether the text runs from right to left. As in browsers and on phones, its first letter decides. */
export const isRightToLeft = (text: string) => beginsRightToLeft.test(text);
