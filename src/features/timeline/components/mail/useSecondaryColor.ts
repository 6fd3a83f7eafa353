import { useColours } from '@/design/theme/useColours';

/** The colour of less important texts in a mail's card. */
export const useSecondaryColor = () => useColours().softInk;
