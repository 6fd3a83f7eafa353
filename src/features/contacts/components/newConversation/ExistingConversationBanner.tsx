/*
 * Puts the localized texts for an existing conversation into a WarningBanner. It holds no
 * condition of its own, so the caller decides when the warning appears and how its container is
 * styled.
 */
import type { ViewStyle } from 'react-native';
import { WarningBanner } from '@/design/banner/WarningBanner';
import { icons } from '@/design/icons/icons';
import { useLocalization } from '@/i18n/useLocalization';

/** Warns that the contact already has a conversation. */
export function ExistingConversationBanner({ containerStyle }: { containerStyle: ViewStyle }) {
  const { existing } = useLocalization().t.startConversation.createConversation.entryPoints;
  return (
    <WarningBanner
      Icon={icons.messagesSquare}
      title={existing.title()}
      description={existing.description()}
      containerStyle={containerStyle}
    />
  );
}
