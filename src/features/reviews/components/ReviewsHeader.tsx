/*
 * Shows a centred title button with a thin divider below it. The title and the reaction to a press
 * both come from the parent; the header itself holds no state.
 */
import { View, type ViewStyle } from 'react-native';
import { TitleButton } from '@/design/headers/TitleButton';
import { Divider } from '@/design/stackSheet/Divider';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';

export type ReviewsHeaderProps = { title: string; onPress: () => void };

/** The name of the profile whose reviews are shown. A press chooses another one. */
export const ReviewsHeader = deepMemo(function ReviewsHeader({ title, onPress }: ReviewsHeaderProps) {
  // The surface colour is put after `$line` in the divider's style, so it wins over a background
  // set earlier.
  const { surface: backgroundColor } = useColours();
  return (
    <>
      <View testID="REVIEWS_HEADER" style={$row}>
        <TitleButton title={title} onPress={onPress} style={$title} />
      </View>
      <Divider style={[$line, { backgroundColor }]} />
    </>
  );
});

const $row: ViewStyle = { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: 16, paddingBottom: 16 };
/**
 * Lets a long title shrink to the width inside the row's padding instead of running past it.
 */
const $title: ViewStyle = { flexShrink: 1 };
const $line: ViewStyle = { height: 1 };
