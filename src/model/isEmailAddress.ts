/**
 * Checks only the shape and length of an address; domain labels may use letters of any script.
 */
const ADDRESS = /^[^\s@,;:<>()[\]\\"]{1,64}@([\p{L}\p{N}-]{1,63}\.)+[\p{L}\p{N}-]{2,63}$/u;

export const isEmailAddress = (text: string) => text.length <= 254 && ADDRESS.test(text);
