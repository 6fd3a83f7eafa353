/** What is shown at the end of a menu row. */
export const ListMenuVariants = {
  DEFAULT: 'default',
  /** A chevron, if the row has an icon. */
  SUBMENU: 'submenu',
  /** A check box. */
  SELECT: 'select',
} as const;

export type ListMenuVariant = (typeof ListMenuVariants)[keyof typeof ListMenuVariants];
