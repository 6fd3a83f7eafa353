/*
 * Shows one row for each theme scheme and applies the pressed one at once, with a fade. The chosen
 * mark follows the scheme from useTheme, so there is no local state to keep in step. The screen
 * stays open after a choice, and the back button leaves the route.
 */
import { Appearance, ScrollView, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { haptic } from '@/core/helpers/haptic';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { type ThemeScheme, themes } from '@/design/theme/themes';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { switchThemeWithFade } from '@/platform/themeSwitch';
import { ChoiceRow } from '../components/ChoiceRow';
import { getThemeName } from '../logic/getThemeName';

/** In ms. */
const FADE = 350;
/**
 * The rows appear in this order.
 */
const schemes = [themes.light, themes.dark, themes.system];

/** Chooses the theme: light, dark or that of the system. */
export default function ThemeScreen() {
  const { t } = useLocalization();
  const leave = useLeaveRoute();
  const { scheme, setTheme } = useTheme();
  const { bottom } = useSafeAreaInsets();

  // Pressing the row already chosen does nothing, which spares a haptic and a fade between equal
  // looks.
  const choose = (next: ThemeScheme) => {
    if (next === scheme) return;
    haptic.light();
    // The phone's scheme is read inside the callback, so setTheme gets the value of the moment
    // when the switch runs.
    switchThemeWithFade(() => setTheme(next, Appearance.getColorScheme()), FADE);
  };
  return (
    <StackSheet.Container>
      <StackSheet.Header title={t.profile.theme()} BackIcon={StackSheet.Exit} onBackPress={leave} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[$list, { paddingBottom: bottom }]}>
        {schemes.map((each) => (
          <ChoiceRow key={each} title={getThemeName(t, each)} isChosen={each === scheme} onPress={() => choose(each)} />
        ))}
      </ScrollView>
    </StackSheet.Container>
  );
}

const $list: ViewStyle = { paddingTop: 8, paddingHorizontal: 16 };
