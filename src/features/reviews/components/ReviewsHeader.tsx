import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';

export type ReviewsHeaderProps = { title?: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** Says whose reviews show. A press leads to the others. */
export const ReviewsHeader = deepMemo(function ReviewsHeader({ title = '', onPress, style }: ReviewsHeaderProps) {
  const { ink: color, surface: backgroundColor } = useColours();
  return (
    <>
      <View testID="REVIEWS_HEADER" style={[$row, style]}>
        <Press onPress={onPress} hitSlop={MEDIUM_HIT_SLOP} style={$title}>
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
      </View>
      <Divider style={[$line, { backgroundColor }]} />
    </>
  );
});

const $row: ViewStyle = { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: 16, paddingBottom: 16 };
const $title: ViewStyle = { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 };
const $text: TextStyle = { flexShrink: 1 };
const $line: ViewStyle = { height: 1 };
