import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { ActionSheet } from '@/design/quickActions/ActionSheet';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

const nobody: RouteParams['Sender'] = { name: '', type: 'USER' };

/** Says what kind of sender an automatic message has. */
export default function SenderInfoSheet() {
  const { name = '', type } = useRoute<RouteProp<RouteParams, 'Sender'>>().params ?? nobody;
  const { key } = useTheme();
  const { t } = useLocalization();
  return (
    <ActionSheet label={name}>
      <View style={$content}>
        <Text
          role="heading"
          preset="Display xs"
          text={name}
          color={adaptable(key, colors.text.primary, colors.lightmode.text.black)}
        />
        <Text
          preset="Text sm"
          weight="regular"
          text={t.conversation.timeline.senders.sender(type)}
          color={adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey)}
        />
      </View>
    </ActionSheet>
  );
}

const $content: ViewStyle = { gap: 6, paddingHorizontal: 16, paddingVertical: 8 };
