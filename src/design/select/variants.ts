import { ListMenuVariants } from '../quickActions/ListMenuVariants';
import type { MenuRowContentProps } from '../quickActions/MenuRowContent';

/** How a row of a single choice shows whether it is the chosen one. */
export const variants = {
  selected: {
    variant: ListMenuVariants.SELECT,
    checkbox: { variant: 'circle', checked: true, size: 18, style: { borderRadius: 9 } },
  },
  default: { variant: ListMenuVariants.DEFAULT, checkbox: { variant: 'circle', checked: false } },
} as const satisfies Record<string, Pick<MenuRowContentProps, 'variant' | 'checkbox'>>;
