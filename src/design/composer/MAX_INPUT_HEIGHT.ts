import { SCREEN_HEIGHT } from '../text/screen';

/** A longer text scrolls inside the field, so that the conversation stays visible. */
export const MAX_INPUT_HEIGHT = 0.25 * SCREEN_HEIGHT;
