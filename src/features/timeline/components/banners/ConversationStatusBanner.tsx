import { View, type ViewStyle } from 'react-native';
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
  const notice = <Banner {...banner} />;
  // No `Press`: the Tab key would stop at a notice without an action.
  if (!onPress)
    return (
      <View onTouchEnd={dismissKeyboard} style={$place}>
        {notice}
      </View>
    );
  const press = () => {
    dismissKeyboard();
    onPress();
  };
  return (
    <Press onPress={press} style={$place}>
      {notice}
    </Press>
  );
});

const $place: ViewStyle = { marginTop: 16, marginHorizontal: 10 };
