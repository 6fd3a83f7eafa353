/*
 * Shows a paperclip and a localized count, or nothing when there are no files. Callers can
 * therefore pass 0 to hide it, as the header of an expanded mail does.
 */
import { View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** The number of files of a mail. */
export function AttachmentsCount({ count }: { count: number }) {
  const { t } = useLocalization();
  const { softInk: color } = useColours();
  // This return has to stay below the hooks: React needs them to run in the same order on each
  // render, also when the count changes to or from 0.
  if (count === 0) return null;
  return (
    <View style={$row}>
      <Icon name="paperclip" size={13} color={color} />
      <Text
        text={t.conversation.timeline.email.attachmentsCount(count)}
        preset="Text xxs"
        weight="medium"
        color={color}
      />
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 4 };
