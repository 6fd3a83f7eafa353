type Names = { firstName?: string | null; lastName?: string | null };

/** The part of the translator that names need. */
type NameTexts = { common: { unknownName: () => string; systemMessage: () => string } };
type ProfileTexts = { profile: { title: () => string } };

/** The first name with which the platform marks what it has done by itself. */
const SYSTEM = 'System';

export const getDisplayName = (firstName?: string | null, lastName?: string | null) =>
  [firstName, lastName].filter(Boolean).join(' ');

export function getNameString(
  translator: NameTexts,
  firstName?: string | null,
  lastName?: string | null,
  fallback?: string | null,
) {
  if (firstName === SYSTEM) return translator.common.systemMessage();
  return getDisplayName(firstName?.trim(), lastName?.trim()) || fallback || translator.common.unknownName();
}

/** Splits at every single space, so replace double ones before. Further words are dropped. */
export function getFirstAndLastNameFromDisplayName(displayName?: string | null) {
  const [firstName = '', lastName = ''] = (displayName ?? '').split(' ');
  return { firstName, lastName };
}

/** Cuts a text that has more than `length` characters. `slice` alone could leave half an emoji. */
export function shorten(text: string, length: number) {
  const characters = Array.from(text);
  return characters.length > length ? `${characters.slice(0, length - 3).join('')}...` : text;
}

/** The first letters of both names, for an avatar. Half an emoji is left out. */
export const getInitials = (firstName?: string | null, lastName?: string | null) =>
  `${firstName?.trim().charAt(0) ?? ''}${lastName?.trim().charAt(0) ?? ''}`
    .replace(/[\uD800-\uDFFF]/g, '')
    .toUpperCase();

/** The first letters of the first two words. Names that people have typed can contain double spaces. */
export function getInitialsOfName(name: string) {
  const { firstName, lastName } = getFirstAndLastNameFromDisplayName(name.trim().replace(/\s+/g, ' '));
  return getInitials(firstName, lastName);
}

export const getProfileTitle = (translator: ProfileTexts, { firstName, lastName }: Names) =>
  getDisplayName(firstName?.trim(), lastName?.trim()) || translator.profile.title();
