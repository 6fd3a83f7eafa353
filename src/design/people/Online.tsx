import { View, type ViewStyle } from 'react-native';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

/**
 * The dot that shows whether a user is online. Its outer circle has the background's colour, so that there is a gap
 * between dot and avatar.
 */
export const Online = deepMemo(function Online({ size = 11, isOnline = false }: { size?: number; isOnline?: boolean }) {
  const { key } = useTheme();
  const { ground: ring } = useColours();
  const dot = size * 0.6;
  const $state: ViewStyle = isOnline
    ? { backgroundColor: colors.common.success, borderColor: colors.common.transparent }
    : {
        backgroundColor: adaptable(key, colors.lunar.dark60, colors.lightmode.text.disabled),
        borderColor: colors.lunar.dark740,
      };
  return (
    <View style={[$center, { width: size, height: size, borderRadius: size / 2, backgroundColor: ring }]}>
      <View style={[{ width: dot, height: dot, borderRadius: dot / 2, borderWidth: 1.3 }, $state]} />
    </View>
  );
});

const $center: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
