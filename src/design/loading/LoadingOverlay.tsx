import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { Motion } from '../motion/Motion';
import { FadeIn } from '../motion/presets';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { themes } from '../theme/themes';
import { useTheme } from '../theme/useTheme';

/** Show the spinner only after this time, in milliseconds. Most loads are faster. */
const PATIENCE = 500;

/** Fills its parent with the background colour and shows a spinner after a moment. */
export function LoadingOverlay({ isLight = false }: { isLight?: boolean }) {
  const { key } = useTheme();
  const labels = useControlLabels();
  const [isLong, setIsLong] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  const backgroundColor = adaptable(isLight ? themes.light : key, colors.greyscale.grey60, colors.greyscale.white);
  return (
    <View style={[styles.overlay, { backgroundColor }]}>
      {isLong && (
        <Motion entering={FadeIn.duration(250)}>
          <ActivityIndicator size="large" color={colors.primary.primary560} aria-label={labels.loading} />
        </Motion>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
