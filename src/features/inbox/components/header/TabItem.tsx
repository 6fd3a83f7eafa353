/*
 * Draws one status tab and reports where it lies. `TabBar` keeps the reported layouts by position
 * and moves its indicator to that of the active tab.
 */
import type { ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { onShownLayout } from '@/design/shared/onShownLayout';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

/**
 * Measured relative to the row of tabs, as the indicator is placed in that same row.
 */
export type TabLayout = { x: number; width: number };

type Props = {
  isActive: boolean;
  title: string;
  onPress: () => void;
  setLayout: (layout: TabLayout) => void;
};

export function TabItem({ isActive, title, onPress, setLayout }: Props) {
  const { key } = useTheme();
  const { ink } = useColours();
  // The weight changes along with the colour, so choosing a tab can alter its width and shift the
  // tabs after it.
  const color = isActive ? ink : adaptable(key, colors.lunar.dark740, colors.lightmode.text.disabled);
  return (
    <Press
      role="tab"
      testID="CONVERSATION_TAB_ROUTE"
      selected={isActive}
      hitSlop={MEDIUM_HIT_SLOP}
      onPress={onPress}
      onLayout={onShownLayout(setLayout)}
      style={$tab}
    >
      <Text preset="Body" weight={isActive ? 'semiBold' : 'medium'} text={title} color={color} />
    </Press>
  );
}

/**
 * The margin is not part of the measured width, so the indicator does not extend into the gap.
 */
const $tab: ViewStyle = { marginRight: 20, paddingBottom: 18 };
