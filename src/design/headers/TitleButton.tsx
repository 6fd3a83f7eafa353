/*
 * Shows a large title with an arrow pointing down, the whole of which reacts to a press. It holds
 * no state: the caller passes the current title and opens the choice in `onPress`.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { Text } from '../text/Text';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { useColours } from '../theme/useColours';

/**
 * The arrow does not depend on `onPress`, so it is there without a handler too.
 */
type Props = { title: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** The title of a tab. It opens a choice of what the tab shows. */
export function TitleButton({ title, onPress, style }: Props) {
  const { ink: color } = useColours();
  return (
    <Press onPress={onPress} hitSlop={MEDIUM_HIT_SLOP} style={[$row, style]}>
      <Text
        preset="Display sm"
        weight="semiBold"
        numberOfLines={1}
        ellipsizeMode="tail"
        text={title}
        color={color}
        style={$text}
      />
      <Icon name="chevronDown" size={16} color={color} />
    </Press>
  );
}

/**
 * Sits before the caller's `style`, which can replace these values.
 */
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 4 };
/**
 * React Native does not shrink items by default. Without this, a long title would push the arrow
 * out of the row instead of ending in an ellipsis.
 */
const $text: TextStyle = { flexShrink: 1 };
