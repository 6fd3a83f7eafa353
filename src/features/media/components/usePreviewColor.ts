import { useColours } from '@/design/theme/useColours';

/** The background of a picture that is still loading. */
export const usePreviewColor = () => useColours().line;
