/*
 * Derives border, background and disc from one amber that depends on the theme, and hands them to
 * `Banner` as style overrides.
 */
import type { ComponentProps } from 'react';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { withAlpha } from '../theme/withAlpha';
import { Banner } from './Banner';

/**
 * The icon's size, colour and disc are fixed here, so callers cannot set them.
 */
type Props = Omit<ComponentProps<typeof Banner>, 'iconProps' | 'iconStyle'>;

/** A `Banner` in amber. */
export function WarningBanner({ containerStyle, ...rest }: Props) {
  const { key } = useTheme();
  const amber = adaptable(key, colors.common.star, colors.lightmode.text.warning);
  // The same amber serves twice: stronger for the border, very faint for the background.
  const $box = {
    borderColor: withAlpha(amber, adaptable(key, 0.35, 0.5)),
    backgroundColor: withAlpha(amber, adaptable(key, 0.1, 0.08)),
  };
  return (
    <Banner
      {...rest}
      iconProps={{ width: 16, height: 16, color: colors.lightmode.text.black }}
      iconStyle={{ backgroundColor: amber }}
      containerStyle={[$box, containerStyle]}
    />
  );
}
