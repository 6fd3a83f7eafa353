import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Motion } from '../motion/Motion';
import { FadeIn } from '../motion/presets';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { themes } from '../theme/themes';
import { useTheme } from '../theme/useTheme';
import { Spinner } from './Spinner';

/** Show the spinner only after this time, in milliseconds. Most loads are faster. */
const PATIENCE = 500;

/** Fills its parent with the background colour and shows a spinner after a moment. */
export function LoadingOverlay({ isLight = false }: { isLight?: boolean }) {
  const { key } = useTheme();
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
          <Spinner size="large" color={colors.primary.primary560} />
        </Motion>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
