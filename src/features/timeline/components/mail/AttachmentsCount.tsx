import { View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { useLocalization } from '@/i18n/useLocalization';
import { useSecondaryColor } from './useSecondaryColor';

export function AttachmentsCount({ count = 0 }: { count?: number }) {
  const { t } = useLocalization();
  const color = useSecondaryColor();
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
