import { useEffect, useReducer } from 'react';
import { View, type ViewStyle } from 'react-native';
import { clearQueryCache } from '@/core/api/query/persistedQueries';
import { EmptyIllustration } from '@/design/images/EmptyIllustration';
import { Chip } from '@/design/shared/Chip';
import { FloatingSave } from '@/design/stackSheet/FloatingSave';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { getTranslator } from '@/i18n/getTranslator';
import { initializeLocalizationService } from '@/i18n/initializeLocalizationService';
import type { CrashFallbackProps } from '@/platform/CrashBoundary';
import { crashReporting } from '@/platform/crashReporting';
import { forgetAddress } from '@/platform/history';
import { hideSplash } from '@/platform/splash';
import { SafeAreaRootProvider } from './SafeAreaRootProvider';

/** Shown instead of the whole app after a crash. It is outside of all providers, so it can use none of them. */
export function FatalError({ error, eventId, resetError }: CrashFallbackProps) {
  'use no memo'; // `getTranslator` returns other texts after they have loaded, which the compiler cannot see.
  const { ground: backgroundColor, ink: color } = useColours();
  const t = getTranslator();

  const [, redraw] = useReducer((count: number) => count + 1, 0);

  // The app may have crashed before the splash screen was hidden and before the texts were loaded.
  useEffect(() => {
    void hideSplash();
    void initializeLocalizationService().then(redraw);
  }, []);

  function leave() {
    // Do not open the same screen again, since it may have caused the crash.
    forgetAddress();
    // A stored answer may also have caused it, and would do so again at every start.
    void clearQueryCache();
    resetError();
    // The crash itself has been reported already. A second report tells that the user has left this screen.
    if (error) crashReporting.captureException(error);
  }

  return (
    <SafeAreaRootProvider>
      <View style={[$screen, { backgroundColor }]}>
        <EmptyIllustration />
        <Text
          role="heading"
          preset="Display xxs"
          weight="semiBold"
          align="center"
          text={t.errors.fatal.title()}
          color={color}
        />
        <Text preset="Body mb" weight="regular" align="center" text={t.errors.fatal.description()} color={color} />
        <Chip title={t.errors.fatal.event(eventId)} />
        <FloatingSave title={t.errors.fatal.return()} onPress={leave} />
      </View>
    </SafeAreaRootProvider>
  );
}

const $screen: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 16,
  paddingHorizontal: 24,
};
