import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/design/sheet/BottomSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { ComposeMessage } from '../components/ComposeMessage';

/** The sheet above `ShareList`, to send the message to the chosen conversation. */
export function Share() {
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet label={t.inbox.shareToTeamchat.share()}>
      <BottomSheet.Container style={$container}>
        <View style={{ paddingBottom: Math.max(bottom, 20) }}>
          <ComposeMessage />
        </View>
      </BottomSheet.Container>
    </BottomSheet>
  );
}

const $container: ViewStyle = { height: 'auto' };
