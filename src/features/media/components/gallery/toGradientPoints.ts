/** Where a gradient starts and ends that runs at an angle, in degrees clockwise from upwards. */
export function toGradientPoints(angle: number) {
  const radians = (angle * Math.PI) / 180;
  const x = Math.sin(radians) / 2;
  const y = -Math.cos(radians) / 2;
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y } };
}
