import { defaultTextStyleCatalog } from '../text/textStyleCatalog';
import { defaultColorPalette } from '../theme/palette';

/** Colours and text styles that are the same in the dark and the light theme. */
export const theme = { colorPalette: defaultColorPalette, textStyleCatalog: defaultTextStyleCatalog };
