import { useColours } from '@/design/theme/useColours';

/** What shows before a picture does. */
export const usePreviewColor = () => useColours().line;
