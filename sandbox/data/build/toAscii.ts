const letters: Record<string, string> = { ä: 'ae', ö: 'oe', ü: 'ue', ß: 'ss', ı: 'i', ł: 'l' };

/** For addresses and file names: "Jürgen O'Connor" becomes "juergenoconnor". */
export const toAscii = (text: string) =>
  text
    .toLowerCase()
    .replace(/[äöüßıł]/g, (letter) => letters[letter] ?? '')
    .normalize('NFD')
    .replace(/[^a-z0-9]+/g, '');
