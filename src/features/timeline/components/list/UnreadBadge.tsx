import { LinearGradient } from 'expo-linear-gradient';
import { View, type ViewStyle } from 'react-native';
import { UnreadCount } from '@/design/lists/UnreadCount';
import { adaptable } from '@/design/theme/adaptable';
import {
  PDF_PREVIEW_GRADIENT_LIGHT,
  PREVIEW_GRADIENT_LOCATIONS,
  UNREAD_BADGE_GRADIENT,
} from '@/design/theme/gradients';
import { useTheme } from '@/design/theme/useTheme';

/** The number of unread messages below the visible part of the timeline. A press scrolls to them. */
export function UnreadBadge({ count, onPress }: { count: number; onPress: () => void }) {
  const { key } = useTheme();
  if (count === 0) return null;
  // The default gradient of the badge is dark, which would look like a shadow in the light theme.
  const fade = adaptable(key, UNREAD_BADGE_GRADIENT, PDF_PREVIEW_GRADIENT_LIGHT);
  return (
    <View style={$place}>
      <LinearGradient colors={fade} locations={PREVIEW_GRADIENT_LOCATIONS} style={$fade} />
      <UnreadCount count={count} onPress={onPress} />
    </View>
  );
}

const $place: ViewStyle = {
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: 12,
  alignItems: 'center',
  pointerEvents: 'box-none',
};
const $fade: ViewStyle = { position: 'absolute', left: 0, right: 0, bottom: -27, height: 100, pointerEvents: 'none' };
