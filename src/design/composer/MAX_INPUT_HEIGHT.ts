import { SCREEN_HEIGHT } from '../text/screen';

/** A longer text scrolls inside the field, or the conversation would be out of sight. */
export const MAX_INPUT_HEIGHT = 0.25 * SCREEN_HEIGHT;
