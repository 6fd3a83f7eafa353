import type { ViewStyle } from 'react-native';
import { Banner } from '@/design/banner/Banner';
import { Press } from '@/design/buttons/Press';
import { deepMemo } from '@/design/theme/deepMemo';
import { dismissKeyboard } from '@/platform/keyboard';
import type { ConversationBanner } from './useBanner';

/** The notice above the composer, for example when no message can be sent. */
export const ConversationStatusBanner = deepMemo(function ConversationStatusBanner({
  onPress,
  ...banner
}: ConversationBanner) {
  const press = () => {
    dismissKeyboard();
    onPress?.();
  };
  return (
    <Press role={onPress ? 'button' : 'none'} onPress={press} style={$place}>
      <Banner {...banner} />
    </Press>
  );
});

const $place: ViewStyle = { marginTop: 16, marginHorizontal: 10 };
