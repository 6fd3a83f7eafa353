/** The direction of the gradients of a selected photo: 250 degrees as in CSS, which is to the left and slightly down. */
export const SELECTION_SLOPE = { start: { x: 0.97, y: 0.33 }, end: { x: 0.03, y: 0.67 } };
