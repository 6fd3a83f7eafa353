import { type RouteProp, useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import type { RouteParams } from '@/core/navigation/types';
import { ActionSheet } from '@/design/quickActions/ActionSheet';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** Without parameters the sheet is empty. */
const nobody: NonNullable<RouteParams['Sender']> = { type: 'USER' };

/** Explains who sends an automatic message, such as a campaign. */
export default function SenderInfoSheet() {
  const { name = '', type } = useRoute<RouteProp<RouteParams, 'Sender'>>().params ?? nobody;
  const { hint, ink } = useColours();
  const { t } = useLocalization();
  return (
    <ActionSheet label={name}>
      <View style={$content}>
        <Text role="heading" preset="Display xs" text={name} color={ink} />
        <Text preset="Text sm" weight="regular" text={t.conversation.timeline.senders.sender(type)} color={hint} />
      </View>
    </ActionSheet>
  );
}

const $content: ViewStyle = { gap: 6, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 8 };
