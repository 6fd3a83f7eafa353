import { defaultTextStyleCatalog } from '../text/textStyleCatalog';
import { defaultColorPalette } from '../theme/palette';

/** The palette theme: the same in both looks. */
export const theme = { colorPalette: defaultColorPalette, textStyleCatalog: defaultTextStyleCatalog };
