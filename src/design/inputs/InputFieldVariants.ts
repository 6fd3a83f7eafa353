/** What is shown before the text. */
export const InputFieldVariants = { DEFAULT: 'default', PHONE: 'phone' } as const;

export type InputFieldVariant = (typeof InputFieldVariants)[keyof typeof InputFieldVariants];
