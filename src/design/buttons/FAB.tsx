/*
 * Passes its props on to `Press` and adds the theme's accent as background. The button shows only
 * an icon, so `label` is all that a screen reader can announce.
 */
import type { ViewStyle } from 'react-native';
import { TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { Icon } from '../icons/Icon';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { Press } from './Press';

type Props = { label: string; testID: string; onPress: () => void };

/** The round button above the tab bar with which the user starts a conversation. */
export function FAB(props: Props) {
  const { accent: backgroundColor } = useColours();
  return (
    <Press {...props} feedback="shrink" style={[$round, { backgroundColor }]}>
      <Icon name="squarePen" size={26} color={colors.text.primary} />
    </Press>
  );
}

/**
 * Placed from the parent's bottom edge, so the parent has to reach down behind the tab bar. The
 * radius is half of 48, which makes a circle.
 */
const $round: ViewStyle = {
  position: 'absolute',
  right: 16,
  bottom: 16 + TAB_BAR_HEIGHT,
  width: 48,
  height: 48,
  borderRadius: 24,
  alignItems: 'center',
  justifyContent: 'center',
  boxShadow: '0px 3px 10px rgba(0, 0, 0, 0.3)',
};
