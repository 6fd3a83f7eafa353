/**
 * Names the two variants of a tab header, so that code can refer to them without loose strings.
 * `as const` keeps the literal values, from which the type below is derived.
 */
export const TabHeaderVariants = { DEFAULT: 'default', SCREEN: 'screen' } as const;
/**
 * Resolves to `'default' | 'screen'` and grows with the object above.
 */
export type TabHeaderVariant = (typeof TabHeaderVariants)[keyof typeof TabHeaderVariants];
