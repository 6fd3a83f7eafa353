import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useAuth } from '@/core/session/AuthProvider';
import { CorvalineButton } from '@/design/buttons/CorvalineButton';
import { useLocalization } from '@/i18n/useLocalization';

/** The screen of a person who is not signed in. Always light. */
export function Login() {
  const { t } = useLocalization();
  const { login, isLoading } = useAuth();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: Math.max(top, 20), paddingBottom: Math.max(bottom, 20) }]}>
      <CorvalineButton
        style={styles.button}
        label={t.login.newLoginButtonTitle()}
        isLoading={isLoading}
        disabled={isLoading}
        onPressed={withHaptic(login)}
        testID="ONBOARDING_LOGIN_BUTTON"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF', justifyContent: 'flex-end' },
  button: { marginHorizontal: 24 },
});
