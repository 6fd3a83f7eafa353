/*
 * Shows a person's avatar with their initials, on a background colour picked from the joined
 * names.
 */
import { Avatar } from '@/design/people/Avatar';
import { getColor } from '@/design/shared/avatarColors';
import { deepMemo } from '@/design/theme/deepMemo';
import { getInitials } from '@/model/names';

type Props = { firstName?: string; lastName?: string; profilePicture?: string | null };

export const Picture = deepMemo(function Picture({ firstName, lastName, profilePicture }: Props) {
  // Missing names become empty text, so a first name alone gives just that name and not one ending
  // in `undefined`.
  const backgroundColor = getColor(`${firstName ?? ''}${lastName ?? ''}`);
  return (
    <Avatar size={32} initials={getInitials(firstName, lastName)} url={profilePicture} style={{ backgroundColor }} />
  );
});
