/*
 * Fills a `Chip` with an emoji and its count, and passes the selection and the press handlers on
 * to that frame unchanged.
 */
import type { TextStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { Chip } from './Chip';

type Props = {
  emoji: string;
  count: number;
  isSelected: boolean;
  isApart?: boolean;
  onPress: () => void;
  onLongPress: () => void;
};

/** One emoji, with the number of people who have chosen it. */
export function ReactionChip({ emoji, count, ...chip }: Props) {
  // Colours the count unless the chip is selected: on the accent background it is
  // `colors.text.primary`, whatever the theme's key.
  const plain = adaptable(useTheme().key, colors.text.primary, colors.lightmode.text.darkGrey);
  return (
    <Chip label={`${emoji} ${count}`} {...chip}>
      <Text text={emoji} style={$emoji} />
      <Text preset="Text xs" weight="semiBold" text={count} color={chip.isSelected ? colors.text.primary : plain} />
    </Chip>
  );
}

/**
 * A line of 18 fits both sizes of `Chip`: 28 less two borders of 2 leaves 24, and the one that
 * stands apart is 24 high without a border.
 */
const $emoji: TextStyle = { fontSize: 14, lineHeight: 18 };
