/*
 * Draws the pictures behind the demo photos, portraits and logos from simple shapes with colours
 * and positions that vary. Coordinates do not depend on the size in pixels: photos are laid out on
 * 1000 by 750 units, portraits and logos on 1000 by 1000. Later shapes cover earlier ones, so the
 * order of the calls is the order from back to front. Each function takes its values from `random`
 * one after the other. An added, removed or moved call therefore changes everything drawn from
 * later values, though a small preview and the full photo still match if they use the same seed.
 */
import type { Random } from '../build/random';
import { type Canvas, type Colour, colour, mix } from './Canvas';

type Scene = (canvas: Canvas, random: Random) => void;

const hex = (list: string) => list.split(' ').map(colour);
const black = colour('000000');
const white = colour('ffffff');
const dark = (one: Colour, part = 0.25) => mix(one, black, part);
const light = (one: Colour, part = 0.25) => mix(one, white, part);

const walls = hex('d9d3c7 c8d0cd cfd6dd e0d5c8 b9c4b8 d8cfd4');
const fabrics = hex('5c7a6b 8a5a44 3f5873 a8683f 6d6a75 b59a6a 7b3f46 49656b');
const woods = hex('a9794e 8b5e3c c29a6b 6f4a32 b98d5e');

/** A corner of a living room with a sofa. */
const room: Scene = (canvas, random) => {
  const wall = random.pick(walls);
  const fabric = random.pick(fabrics);
  const floor = random.pick(woods);
  canvas.box(0, 0, 1000, 520, { colour: light(wall), to: wall });
  canvas.box(0, 520, 1000, 230, { colour: dark(floor, 0.1), to: light(floor, 0.1) });
  // The boards run towards the viewer: their far ends are drawn closer to the middle. A line that
  // ends at x = -200 in front starts at 500 - 700 * 0.8 = -60 at the wall.
  for (let x = -200; x < 1200; x += 130)
    canvas.line(500 + (x - 500) * 0.8, 520, x, 750, 2, { colour: dark(floor, 0.35), alpha: 0.5 });
  canvas.box(0, 508, 1000, 12, { colour: light(wall, 0.6) });
  // The panes and the bar are placed relative to this left edge, so the window moves as a whole.
  // The bar covers 100 to 110 of the 210 units and thus sits in the middle.
  const window = random.int(60, 180);
  canvas.box(window, 60, 210, 270, { colour: white, round: 4 });
  canvas.box(window + 12, 72, 186, 246, { colour: colour('a9cbe6'), to: colour('e9f1ee') });
  canvas.box(window + 100, 60, 10, 270, { colour: white });
  canvas.box(640, 90, 150, 190, { colour: dark(floor), round: 3 });
  canvas.box(655, 105, 120, 160, { colour: random.pick(fabrics), to: random.pick(walls) });
  canvas.oval(500, 655, 460, 60, { colour: light(wall, 0.2), to: dark(wall, 0.1) });
  // The left edge of the sofa. Shadow, legs, seats, arms and cushion all add to it. The shadow
  // comes first to lie beneath, and the base comes after the legs to hide their upper ends.
  const x = random.int(190, 270);
  canvas.oval(x + 290, 618, 330, 26, { colour: black, soft: 40, alpha: 0.45 });
  for (const leg of [x + 40, x + 520]) canvas.box(leg, 580, 16, 42, { colour: dark(floor, 0.4) });
  canvas.box(x + 20, 340, 540, 200, { colour: light(fabric, 0.12), to: dark(fabric), round: 34 });
  for (const seat of [x + 60, x + 292])
    canvas.box(seat, 450, 228, 80, { colour: light(fabric, 0.22), to: fabric, round: 20 });
  canvas.box(x + 30, 522, 520, 66, { colour: fabric, to: dark(fabric, 0.4), round: 12 });
  for (const arm of [x - 10, x + 510])
    canvas.box(arm, 420, 80, 170, { colour: light(fabric, 0.15), to: dark(fabric, 0.35), round: 30 });
  canvas.box(x + 90, 392, 110, 96, { colour: random.pick(walls), to: dark(random.pick(walls), 0.2), round: 24 });
  canvas.line(900, 250, 900, 610, 7, { colour: colour('2e2c2a') });
  canvas.oval(900, 612, 46, 9, { colour: colour('2e2c2a') });
  // The glow is drawn before the shade, which would otherwise look hazy.
  canvas.oval(900, 260, 190, 150, { colour: colour('fff0c4'), soft: 200, alpha: 0.55 });
  canvas.box(845, 190, 110, 82, { colour: colour('fff3d6'), to: colour('f0cf93'), round: 22 });
};

/** A parcel with a damaged corner. */
const parcel: Scene = (canvas, random) => {
  const floor = random.pick([...walls, ...woods]);
  const card = random.pick(hex('c79a66 b98a58 d0a878'));
  canvas.box(0, 0, 1000, 750, { colour: light(floor, 0.3), to: dark(floor, 0.15) });
  canvas.line(0, 210, 1000, 190, 6, { colour: dark(floor, 0.3), alpha: 0.6 });
  const x = random.int(170, 280);
  canvas.oval(x + 300, 632, 370, 40, { colour: black, soft: 60, alpha: 0.5 });
  canvas.box(x, 210, 560, 420, { colour: card, to: dark(card, 0.22), round: 6 });
  canvas.box(x, 210, 560, 74, { colour: light(card, 0.25), to: light(card, 0.05), round: 6 });
  canvas.box(x + 236, 210, 84, 420, { colour: light(card, 0.45), to: light(card, 0.2), alpha: 0.8 });
  canvas.box(x + 350, 340, 170, 116, { colour: white, round: 3 });
  // The bars of a barcode start 6 units apart and are at most 4 wide, so a gap always remains. The
  // last one ends at x + 506 at most, inside the label, whose right edge is x + 520.
  for (let i = 0; i < 24; i++) canvas.box(x + 364 + i * 6, 420, random.int(1, 4), 26, { colour: black });
  for (let i = 0; i < 4; i++) canvas.box(x + 364, 354 + i * 14, random.int(60, 136), 5, { colour: colour('55504a') });
  // The parcel ends at x + 560 on the right and at 630 below. The three lines run from about its
  // right edge to just past its lower edge and so cut across the corner: two wide dark ones for
  // the dent, a thin light one for the crease.
  const corner = x + 500;
  canvas.line(corner + 62, 480, corner - 30, 634, 26, { colour: dark(card, 0.5), soft: 30, alpha: 0.6 });
  canvas.line(corner + 62, 540, corner + 20, 634, 40, { colour: dark(card, 0.7), soft: 24, alpha: 0.8 });
  canvas.line(corner + 60, 470, corner - 44, 634, 4, { colour: light(card, 0.5), soft: 5, alpha: 0.8 });
};

/** A table top from above, with a scratch and a cup. */
const table: Scene = (canvas, random) => {
  const wood = random.pick(woods);
  canvas.box(0, 0, 1000, 750, { colour: light(wood, 0.2), to: dark(wood, 0.12) });
  // Six planks of 125 units fill the height of 750. The grain stays inside its plank: it starts at
  // least 6 units from the upper edge and slopes by at most 5. The dark joint is drawn last so
  // that no grain crosses it.
  for (let y = 0; y < 750; y += 125) {
    const plank = random.next() * 0.16;
    canvas.box(0, y, 1000, 125, { colour: dark(wood, plank), to: light(wood, plank), alpha: 0.5 });
    for (let i = 0; i < 9; i++) {
      const at = y + random.int(6, 118);
      canvas.line(random.int(-100, 400), at, random.int(500, 1100), at + random.int(-5, 5), 2, {
        colour: dark(wood, 0.4),
        alpha: 0.28,
        soft: 5,
      });
    }
    canvas.box(0, y, 1000, 3, { colour: dark(wood, 0.6), alpha: 0.7 });
  }
  const [x, y] = [random.int(260, 420), random.int(330, 470)];
  // The dark groove gets a light edge, shifted slightly down, which makes the scratch look deep.
  canvas.line(x, y, x + 300, y - 96, 7, { colour: dark(wood, 0.55), soft: 5 });
  canvas.line(x + 4, y + 5, x + 302, y - 90, 3, { colour: light(wood, 0.6), soft: 4 });
  canvas.oval(822, 190, 120, 118, { colour: black, soft: 70, alpha: 0.4 });
  canvas.oval(800, 168, 104, 104, { colour: white, to: colour('cfd2d4') });
  canvas.oval(800, 168, 84, 84, { colour: colour('6b4326'), to: colour('3b2414') });
  canvas.oval(780, 146, 30, 18, { colour: colour('b98a5e'), soft: 24, alpha: 0.8 });
};

/** Hills behind a lake. */
const hills: Scene = (canvas, random) => {
  // Each palette needs exactly three colours, in the order sky, glow and land. The cast hides a
  // missing one from the compiler.
  const [sky, glow, land] = random.pick([
    hex('5b8fc7 f3e3c8 3f5f57'),
    hex('41507f f5b08a 2c3550'),
    hex('7fb0d6 eef4f4 5c7a4a'),
  ]) as [Colour, Colour, Colour];
  canvas.box(0, 0, 1000, 470, { colour: sky, to: glow });
  canvas.oval(random.int(200, 800), 300, 44, 44, { colour: white, soft: 30, alpha: 0.9 });
  // The layers go from far to near. Each lies 45 units lower and is closer to the colour of the
  // land, with shares of 0.35, 0.55, 0.75 and 0.95.
  for (let layer = 0; layer < 4; layer++) {
    const waves = [random.int(60, 110), random.int(150, 260), random.int(0, 900)] as const;
    const top = 270 + layer * 45;
    const edge = (x: number) =>
      top + Math.sin((x + waves[2]) / waves[1]) * 42 + Math.sin((x - waves[2]) / waves[0]) * 14;
    const tone = mix(glow, land, 0.35 + layer * 0.2);
    // The function is negative inside the shape, here below the edge. The waves rise at most 42 +
    // 14 = 56 units above `top`, so the area starting 70 above it cuts off no peak. It ends at
    // 470, where the lake begins.
    canvas.shape([0, top - 70, 1000, 540 - top], (x, y) => edge(x) - y, { colour: tone, to: dark(tone, 0.15) });
  }
  canvas.box(0, 470, 1000, 280, { colour: mix(glow, land, 0.35), to: dark(sky, 0.45) });
  for (let i = 0; i < 26; i++) {
    const y = random.int(480, 740);
    canvas.line(random.int(0, 900), y, random.int(100, 1000), y, 2, { colour: white, alpha: 0.16, soft: 4 });
  }
};

/** What the photos show. Rooms are twice as frequent as the others. */
export const scenes: Scene[] = [room, parcel, table, hills, room];

/** Head and shoulders in front of a plain wall. */
export const drawPortrait = (canvas: Canvas, random: Random, hasLongHair: boolean) => {
  const skin = random.pick(hex('f1c9a5 e0ac86 c68863 8d5a3c 5f3c28 f5d5bb'));
  const hair = random.pick(hex('2a1f1a 4b3020 8a5a33 c9a063 6e6a68 a34a28'));
  const shirt = random.pick(fabrics);
  const wall = random.pick([...walls, ...hex('9db7c9 c9a59d a9b79a')]);
  canvas.box(0, 0, 1000, 1000, { colour: light(wall, 0.3), to: dark(wall, 0.1) });
  // Long hair must come before shoulders, neck and face, so that it shows only beside and behind
  // them.
  if (hasLongHair) canvas.box(265, 250, 470, 620, { colour: hair, to: dark(hair), round: 220 });
  canvas.oval(500, 1090, 420, 330, { colour: light(shirt, 0.12), to: dark(shirt) });
  canvas.box(415, 600, 170, 220, { colour: dark(skin, 0.12), to: dark(skin, 0.22), round: 80 });
  canvas.oval(500, 470, 190, 238, { colour: light(skin, 0.12), to: dark(skin, 0.06) });
  // `Math.max` keeps only what lies in both shapes: inside an oval around the head and outside a
  // second one over the face. The second is centred left of the middle, at 440, which makes the
  // parting uneven.
  canvas.shape(
    [290, 190, 420, 300],
    (x, y) =>
      Math.max(Math.hypot((x - 500) / 212, (y - 440) / 250) * 200 - 200, 190 - Math.hypot((x - 440) / 1.5, y - 560)),
    {
      colour: light(hair, 0.12),
      to: hair,
    },
  );
  for (const x of [428, 572]) {
    canvas.oval(x, 474, 15, 17, { colour: colour('2b211d') });
    canvas.line(x - 30, 430, x + 30, 428, 10, { colour: dark(hair, 0.2), alpha: 0.8 });
  }
  canvas.line(500, 490, 490, 540, 8, { colour: dark(skin, 0.25), alpha: 0.6 });
  // A ring with radius 78 and a thickness of 14, of which only the part below y = 578 remains: a
  // smiling mouth.
  canvas.shape([430, 570, 140, 60], (x, y) => Math.max(Math.abs(Math.hypot(x - 500, y - 520) - 78) - 7, 578 - y), {
    colour: colour('a1483f'),
  });
};

/** A logo of two overlapping shapes. */
export const drawLogo: Scene = (canvas, random) => {
  const ground = random.pick(hex('2f5d50 274690 7b3f46 b5562f 4a4e69'));
  canvas.box(0, 0, 1000, 1000, { colour: ground });
  const round = random.pick([0, 90, 240]);
  canvas.box(200, 200, 400, 400, { colour: white, round });
  canvas.box(400, 400, 400, 400, { colour: light(ground, 0.55), round });
  // The two shapes overlap from 400 to 600. Painting that square in the background colour makes it
  // look cut out. Its side is half as long, so its corners get half the radius.
  canvas.box(400, 400, 200, 200, { colour: ground, round: round / 2 });
};
