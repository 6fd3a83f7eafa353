import { ListMenuVariants } from '../quickActions/ListMenuVariants';
import type { MenuRowContentProps } from '../quickActions/MenuRowContent';

/** The styles of chosen and other rows in lists with a single choice. */
export const variants = {
  selected: {
    variant: ListMenuVariants.SELECT,
    checkbox: { variant: 'circle', checked: true, size: 18, style: { borderRadius: 9 } },
  },
  default: { variant: ListMenuVariants.DEFAULT, checkbox: { variant: 'circle', checked: false } },
} as const satisfies Record<string, Pick<MenuRowContentProps, 'variant' | 'checkbox'>>;
