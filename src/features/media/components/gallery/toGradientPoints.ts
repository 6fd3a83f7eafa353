/** The start and end of a gradient with this angle, in degrees as in CSS: 0 is upwards, 90 to the right. */
export function toGradientPoints(angle: number) {
  const radians = (angle * Math.PI) / 180;
  const x = Math.sin(radians) / 2;
  const y = -Math.cos(radians) / 2;
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y } };
}
