import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { useThemeStore } from '@/design/theme/themeStore';
import { getTranslator } from '@/i18n/getTranslator';
import type { CrashFallbackProps } from '@/platform/CrashBoundary';
import { crashReporting } from '@/platform/crashReporting';

/** Stands in place of the whole tree, outside every provider. */
export function FatalError({ error, eventId, resetError }: CrashFallbackProps) {
  const { theme, key } = useThemeStore();
  const t = getTranslator();
  const { colors } = theme;
  const color = adaptable(key, colors.text.primary, colors.lightmode.text.black);

  function leave() {
    resetError();
    if (error) crashReporting.captureException(error);
  }

  return (
    <View style={[styles.screen, { backgroundColor: adaptable(key, colors.lunar.dark60, colors.greyscale.white) }]}>
      <Icon name="bug" size={80} color={colors.lunar.alert} />
      <Text preset="Display xxs" weight="semiBold" align="center" text={t.errors.fatal.title()} color={color} />
      <Text preset="Body mb" weight="regular" align="center" text={t.errors.fatal.description()} color={color} />
      <Text preset="Text xs" align="center" text={t.errors.fatal.event(eventId)} color={color} />
      <StackSheet.FloatingSave title={t.errors.fatal.return()} onPress={leave} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 24 },
});
