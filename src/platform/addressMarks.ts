/**
 * Adds an "&", which means nothing, for each open screen without an address of its own. React Navigation finds an entry of
 * the browser's history by its address. If two sheets close at once, it would otherwise stop at that of the first one, and
 * the next "back" would do nothing.
 */
export function addMarks(address: string, count: number): string {
  const marks = '&'.repeat(count);
  return marks && !address.includes('?') ? `${address}?${marks}` : address + marks;
}

export const removeMarks = (address: string): string => address.replace(/\??&+$/, '');
