/** Higher than elsewhere: a finger on the frame only scrolls the timeline, and the rest of the mail could not be read. */
export const GREATEST_HEIGHT: number = 100_000;
