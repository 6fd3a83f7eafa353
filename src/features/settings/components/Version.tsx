/*
 * Shows the app's version and build number as a small label, which acts as a button once the query
 * for the latest version reports a needed update. Until the answer is there, or if no update is
 * needed, the label has no press handler and no feedback, and its badge counts 0. The long press
 * does not depend on that answer, only on the platform.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useApiClient } from '@/core/api/query/ApiClientContext';
import { haptic } from '@/core/helpers/haptic';
import { openUrl } from '@/core/helpers/openUrl';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useLatestAppVersionInformation } from '@/core/session/latestAppVersion';
import { Badge } from '@/design/badge/Badge';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { appVersion, buildNumber, platformName } from '@/platform/deviceInfo';
import { push } from '@/platform/push';

/**
 * The vibration follows the removal, so it tells the user that the notifications are gone. If the
 * removal fails, there is none.
 */
async function clearNotifications() {
  await push.removeShownNotifications();
  haptic.medium();
}

/**
 * The version of the app, with a link to a newer one. On Android a long press removes the app's notifications from the
 * phone's list.
 */
export function Version() {
  const { t } = useLocalization();
  const { faintest: color } = useColours();
  const { data } = useLatestAppVersionInformation(useApiClient());
  // Stays undefined while the query has no data. Role, feedback and onPress all test this one
  // value, so the label cannot look like a button without acting as one.
  const url = data?.needsUpdate ? data.url : undefined;
  const label = t.profile.version(appVersion, buildNumber);
  return (
    <View style={$place}>
      <Press
        testID="APP_VERSION"
        role={url ? 'button' : 'none'}
        feedback={url ? 'dim' : 'none'}
        hitSlop={BIG_HIT_SLOP}
        onPress={url ? withHaptic(() => openUrl(url)) : undefined}
        onLongPress={platformName === 'android' ? clearNotifications : undefined}
        // Longer than usual: nobody should lose all notifications by accident.
        delayLongPress={800}
        style={$row}
      >
        <Text text={label.toUpperCase()} style={[text.phoneLabel, $label, { color }]} />
        <Badge count={data?.needsUpdate ? 1 : 0} />
      </Press>
    </View>
  );
}

const $place: ViewStyle = { alignItems: 'center', paddingTop: 20 };
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6 };
const $label: TextStyle = { letterSpacing: 0.4 };
