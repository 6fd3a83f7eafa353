import { useColours } from '@/design/theme/useColours';

/** For what a card tells beside the mail itself. */
export const useSecondaryColor = () => useColours().softInk;
