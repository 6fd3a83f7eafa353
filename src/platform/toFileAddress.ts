/**
 * The address of a file on a phone. File names may contain characters that have another meaning in addresses, such as
 * "#" and "%".
 */
export const toFileAddress = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;
