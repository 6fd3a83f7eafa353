import type { TextStyle, ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { Banner } from '@/design/banner/Banner';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { useTheme } from '@/design/theme/useTheme';
import { selectDraftMessage } from '@/features/timeline/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import { ComposerBox } from './ComposerBox';

/** The customer has not written for a while: WhatsApp takes no free text then. What was typed before can still be read. */
export function WhatsAppActionSheet({ conversationId }: { conversationId: string }) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const { useTemplate: notice } = t.conversation.banners;
  const color = adaptable(key, colors.lunar.dark740, colors.lightmode.text.darkGrey);
  const message = useAppSelector((state) => selectDraftMessage(state, conversationId));
  return (
    <ComposerBox>
      <Banner
        title={notice.title()}
        description={notice.description()}
        descriptionStyle={{ color }}
        containerStyle={$notice}
      />
      {!!message && <Text text={message} selectable numberOfLines={6} color={color} style={$message} />}
    </ComposerBox>
  );
}

const $notice: ViewStyle = { margin: spacing.sm };
const $message: TextStyle = { marginHorizontal: spacing.md, marginBottom: spacing.sm };
