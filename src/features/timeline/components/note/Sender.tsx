/*
 * Writes the author's name on one line, or the word for oneself if `senderId` is the signed-in
 * user's. Callers can replace the look, since their props come after the defaults, but not the
 * text, which comes last.
 */
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { Text, type TextProps } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';

type Props = Omit<TextProps, 'text'> & { firstName?: string; lastName?: string; senderId?: string };

/** The name of a note's author. */
export const Sender = deepMemo(function Sender({ firstName, lastName, senderId, ...rest }: Props) {
  const { t } = useLocalization();
  const ownId = useAppSelector(getSignedInUserIds).id;
  // Without the check for an id, a missing `senderId` would equal a missing own id and the note
  // would count as the user's.
  const isOwn = Boolean(senderId) && senderId === ownId;
  return (
    <Text
      preset="Text sm"
      weight="semiBold"
      numberOfLines={1}
      color={colors.note.darkest}
      {...rest}
      text={isOwn ? t.common.me() : getNameString(t, firstName, lastName)}
    />
  );
});
