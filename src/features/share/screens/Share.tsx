import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackKey } from '@/core/helpers/useBackKey';
import { useBusy } from '@/design/shared/useBusy';
import { BottomSheet } from '@/design/sheet/BottomSheet';
import { useLocalization } from '@/i18n/useLocalization';
import { ComposeMessage } from '../components/ComposeMessage';

/**
 * The sheet above `ShareList`, to send the message to the chosen conversation. It cannot be closed while it sends: only
 * the sheet itself can tell of a failure, and it has the text for another attempt.
 */
export function Share() {
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  const sending = useBusy();
  useBackKey(() => sending.isBusy);
  return (
    <BottomSheet isFixed={sending.isBusy} label={t.inbox.shareToTeamchat.share()}>
      <BottomSheet.Container style={$container}>
        <View style={{ paddingBottom: Math.max(bottom, 20) }}>
          <ComposeMessage sending={sending} />
        </View>
      </BottomSheet.Container>
    </BottomSheet>
  );
}

const $container: ViewStyle = { height: 'auto' };
