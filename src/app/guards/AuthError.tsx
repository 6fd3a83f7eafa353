/*
 * Shows a full-screen error with a retry and a logout button when the session or the first
 * requests fail, and reports the cause to crash reporting. The guards pass the cause and, where a
 * request has failed, its error too. If that error is a 401, the screen also tries to renew the
 * platform's credentials, so that a session that was ended elsewhere leads to a sign-out.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformFamily } from '@/core/api/credentialFamilies';
import { ApiException, HttpStatusCodes } from '@/core/api/errors';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useAuth } from '@/core/session/AuthProvider';
import { Icon } from '@/design/icons/Icon';
import { FloatingSave } from '@/design/stackSheet/FloatingSave';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { crashReporting } from '@/platform/crashReporting';
import { reloadOnMoves } from '@/platform/history';
import { restartApp } from '@/platform/restart';

export const AuthErrorCause = {
  Auth0Error: 'auth-0-login-error',
  UserWorkspacesListNetworkError: 'user-workspaces-list-error',
  CurrentUserNetworkError: 'current-user-error',
} as const;

type Props = {
  cause: (typeof AuthErrorCause)[keyof typeof AuthErrorCause];
  /** The error of the request that has failed. */
  failure?: unknown;
  /**
   * Without it the retry button restarts the app with haptic feedback. A handler that is passed is
   * used as it is, with no haptics added here.
   */
  onRetryPress?: () => void;
};

export function AuthError({ cause, failure, onRetryPress }: Props) {
  const { t } = useLocalization();
  const { ground: backgroundColor, ink: color } = useColours();
  const { logout } = useAuth();
  const { top, bottom } = useSafeAreaInsets();

  // Depends on the cause alone, so rendering again with the same one sends no second report.
  useEffect(() => crashReporting.captureMessage(`AuthError: ${cause}`), [cause]);
  useEffect(reloadOnMoves, []);

  // A boolean rather than the error itself: if one 401 follows another, the value stays true and
  // the effect below does not start a second renewal.
  const isTokenRefused = failure instanceof ApiException && failure.statusCode === HttpStatusCodes.UNAUTHORIZED;
  useEffect(() => {
    if (!isTokenRefused) return;
    // If the session was ended elsewhere, every retry would fail. The refused renewal then signs the user out.
    platformFamily.renew({}).catch(() => {
      // Probably offline. The user can retry.
    });
  }, [isTokenRefused]);

  // The buttons keep at least 20 below them: an inset of 0 gives 20, one of 34 gives 34.
  return (
    <View style={[styles.screen, { backgroundColor, paddingTop: top }]}>
      <View style={styles.content}>
        <Icon name="triangleAlert" size={62} color={colors.common.error} />
        <Text preset="Display xxs" weight="semiBold" align="center" text={t.errors.auth.title()} color={color} />
        <Text preset="Body mb" weight="regular" align="center" text={t.errors.auth.description()} color={color} />
      </View>
      <View style={[styles.buttons, { paddingBottom: Math.max(bottom, 20) }]}>
        <FloatingSave
          style={styles.button}
          title={t.errors.auth.retry()}
          onPress={onRetryPress ?? withHaptic(restartApp)}
        />
        <FloatingSave style={styles.button} title={t.errors.auth.logout()} onPress={withHaptic(logout)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 24 },
  buttons: { gap: 30 },
  button: { position: 'relative', bottom: 0 },
});
