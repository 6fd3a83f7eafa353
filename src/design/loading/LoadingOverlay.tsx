import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { adaptable } from '../theme/adaptable';
import { useTheme } from '../theme/useTheme';

export function LoadingOverlay() {
  const { theme, key } = useTheme();
  const { colors } = theme;
  const backgroundColor = adaptable(key, colors.greyscale.grey60, colors.greyscale.white);
  return (
    <View style={[styles.overlay, { backgroundColor }]}>
      <ActivityIndicator size="large" color={colors.primary.primary560} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
