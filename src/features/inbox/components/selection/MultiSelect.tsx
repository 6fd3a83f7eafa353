/*
 * Wraps a menu row in a box whose background lights up while a finger is down. The press state
 * lives here, and the action itself comes from the caller through `onPress`.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Motion } from '@/design/motion/Motion';
import { Menu } from '@/design/quickActions/Menu';
import type { QuickActionItem } from '@/design/quickActions/types';
import { colors } from '@/design/theme/colors';

type Props = Pick<QuickActionItem, 'title' | 'Icon' | 'iconProps' | 'titleStyle'> & {
  style: StyleProp<ViewStyle>;
  onPress: () => void;
};

/**
 * One action of the bar for selected conversations, which is dark in the light theme too. The picker of the same name in
 * `design/select/` is something else.
 */
export function MultiSelect({ style, iconProps, titleStyle, ...row }: Props) {
  const [isPressed, setIsPressed] = useState(false);
  // The white colour follows the spread of `iconProps`, and `$title` follows `titleStyle`, so the
  // values set here win over those of the action.
  return (
    <Motion style={[$box, { backgroundColor: isPressed ? colors.lunar.dark230 : 'rgba(0,0,0,0)' }]}>
      <Menu
        {...row}
        iconProps={{ ...iconProps, color: colors.greyscale.white }}
        iconStyle={$icon}
        titleStyle={[titleStyle, $title]}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        style={style}
      />
    </Motion>
  );
}

/**
 * Only the background is animated, for 100 ms in both directions.
 */
const $box = {
  height: 34,
  marginHorizontal: 2,
  borderRadius: 6,
  justifyContent: 'center' as const,
  transitionProperty: ['backgroundColor' as const],
  transitionDuration: 100,
};
const $icon = { width: 16, height: 16, marginRight: 6 };
/**
 * The title may shrink but not grow, so a long text gives way while a short one stays beside its
 * icon.
 */
const $title = { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' as const, marginRight: 0 };
