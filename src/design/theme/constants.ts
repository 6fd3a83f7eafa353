import { Platform, type ViewStyle } from 'react-native';
import { borders } from './borders';

const slop = (extent: number) => ({ left: extent, right: extent, top: extent, bottom: extent });

export const LUNAR_MODAL_BORDERS = { borderTopLeftRadius: borders.xlg, borderTopRightRadius: borders.xlg };
export const STACK_MODAL_BORDERS = { borderTopLeftRadius: borders.stack, borderTopRightRadius: borders.stack };
/** Keeps the height of a sheet's header while its title is not loaded yet. */
export const BOTTOM_SHEET_HEADER_MIN_HEIGHT_FIX = { minHeight: 22 };

export const MINI_HIT_SLOP = slop(5);
export const MEDIUM_HIT_SLOP = slop(10);
export const SEMI_BIG_HIT_SLOP = slop(15);
export const BIG_HIT_SLOP = slop(20);
export const SUPER_BIG_HIT_SLOP = slop(30);

/** The opacity of every control that is pressed with `feedback="dim"`, in lists and elsewhere. */
export const LIST_MENU_ITEM_TOUCHABLE_OPACITY = 0.8;
/** The size of a pressed reaction. */
export const ACTIVE_SCALE = 0.9;
/** How long a control takes to look pressed, in milliseconds. */
export const TRANSITION_DURATION = 120;
/** How long a finger rests on a row before it is highlighted, in milliseconds. It must not flash when a scroll begins. */
export const HIGHLIGHT_DELAY = 150;
/** The width and height of the small pictures that stand for attachments. */
export const IMAGE_SIZE = 40;

/**
 * Cuts off what reaches out of a screen. In the browser "hidden" would still let it scroll, even sideways to the invisible
 * touch areas of buttons at the edge. The types do not know "clip", since phones do not have it.
 */
export const CLIPPED = { overflow: Platform.OS === 'web' ? 'clip' : 'hidden' } as ViewStyle;
