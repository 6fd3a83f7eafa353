/** In pixels. A taller mail scrolls inside its frame, so that the entries above it can still be reached. */
export const GREATEST_HEIGHT: number = 10_000;
