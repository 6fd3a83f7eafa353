import type { ViewStyle } from 'react-native';
import { TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { FAB } from '../banner/FAB';
import { Icon } from '../icons/Icon';
import type { IconProps } from '../icons/types';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';

type Props = { label: string; testID: string; onPress: () => void };

/** The round button above the tab bar with which the user starts a conversation. */
export const WriteButton = ({ label, ...rest }: Props) => (
  <FAB
    {...rest}
    Icon={Pen}
    small
    accessibilityLabel={label}
    accent={useColours().accent}
    color={colors.text.primary}
    style={$place}
  />
);

/** `FAB` would draw this icon too small. */
const Pen = ({ color }: IconProps) => <Icon name="squarePen" size={26} color={color} />;

const $place: ViewStyle = { position: 'absolute', right: 16, bottom: 16 + TAB_BAR_HEIGHT, width: 48, height: 48 };
