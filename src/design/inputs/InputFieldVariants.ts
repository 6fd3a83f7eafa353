/** What is shown before the text. */
export const InputFieldVariants = { DEFAULT: 'default', PHONE: 'phone', CHANNEL: 'channel' } as const;

export type InputFieldVariant = (typeof InputFieldVariants)[keyof typeof InputFieldVariants];
