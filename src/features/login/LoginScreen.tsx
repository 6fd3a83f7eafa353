import { Platform, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useAuth } from '@/core/session/AuthProvider';
import { isShare } from '@/core/session/shareMode';
import { CorvalineButton } from '@/design/buttons/CorvalineButton';
import { Logo } from '@/design/images/Logo';
import { useLightScreen } from '@/design/loading/GlobalLoadingOverlay';
import { text } from '@/design/text/textStyles';
import { colors } from '@/design/theme/colors';
import { useLocalization } from '@/i18n/useLocalization';
import { Carousel } from './Carousel';

function LoginButton() {
  const { t } = useLocalization();
  const { login, isLoading } = useAuth();
  return (
    <CorvalineButton
      style={$button}
      label={t.login.newLoginButtonTitle()}
      customTextStyle={text.login}
      isLoading={isLoading}
      disabled={isLoading}
      onPressed={withHaptic(login)}
      testID="ONBOARDING_LOGIN_BUTTON"
    />
  );
}

/** Light in every theme, because the pictures of the carousel are drawn for a white background. */
export default function LoginScreen() {
  useLightScreen();
  const { top, bottom } = useSafeAreaInsets();
  const paddingTop = isShare ? 25 : Math.max(top, Platform.OS === 'android' ? 40 : 20);
  return (
    <View style={[$screen, { paddingTop, paddingBottom: Math.max(bottom, 20) }]}>
      <View style={$logo}>
        <Logo size={44} color={colors.primary.primary560} testID="ONBOARDING_LOGO" />
      </View>
      <Carousel />
      <LoginButton />
    </View>
  );
}

const $screen: ViewStyle = { flex: 1, backgroundColor: colors.greyscale.white };
const $logo: ViewStyle = { alignItems: 'flex-start', marginHorizontal: 24 };
const $button: ViewStyle = { marginHorizontal: 24 };
