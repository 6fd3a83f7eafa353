import { useEffect, useReducer } from 'react';
import { View, type ViewStyle } from 'react-native';
import { clearQueryCache } from '@/core/api/query/persistedQueries';
import { Chip } from '@/design/chip/Chip';
import { EmptyIllustration } from '@/design/images/EmptyIllustration';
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

/** Stands in place of the whole tree, outside every provider. */
export function FatalError({ error, eventId, resetError }: CrashFallbackProps) {
  const { ground: backgroundColor, ink: color } = useColours();
  const t = getTranslator();

  const [, redraw] = useReducer((count: number) => count + 1, 0);

  // The crash may have come before anybody else could, and before the texts were there.
  useEffect(() => {
    void hideSplash();
    initializeLocalizationService().then(redraw);
  }, []);

  function leave() {
    // The screen at this address may be the one that has crashed.
    forgetAddress();
    // So may a stored answer, which would crash the app again at every start.
    void clearQueryCache();
    resetError();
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
