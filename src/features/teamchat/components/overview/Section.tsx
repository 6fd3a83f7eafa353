/*
 * Draws a one-line heading that can be pressed, with a chevron that turns when the section closes;
 * it keeps no state, so the parent passes `isOpened` and changes it in `onPress`.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { Animations } from '@/design/motion/Animations';
import { Text } from '@/design/text/Text';
import { useTitleCase } from '@/design/text/useTitleCase';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';

type Props = {
  title: string;
  /** Opens and closes the section. */
  onPress?: () => void;
  /**
   * Counts as open when left out, so the chevron then stays unrotated.
   */
  isOpened?: boolean;
};

/** The title of a section in the overview. */
export const Section = deepMemo(function Section({ title, onPress, isOpened = true }: Props) {
  const color = useColours().hint;
  return (
    <Press onPress={onPress} expanded={isOpened} hitSlop={SLOP} style={$row}>
      <Text text={title} weight="semiBold" transform={useTitleCase()} numberOfLines={1} color={color} style={$title} />
      <Animations.Rotation isActive={!isOpened}>
        <icons.chevronDown width={16} height={16} color={color} />
      </Animations.Rotation>
    </Press>
  );
});

/** A larger area would take presses from the rows above and below. */
const SLOP = { top: 6, bottom: 6 };

/**
 * With 6 of `SLOP` above and below, the 32 high row takes presses over a height of 44.
 */
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 32, paddingLeft: 16, paddingRight: 18 };
const $title: TextStyle = { flex: 1, fontSize: 13, lineHeight: 17 };
