// Painted leaves and needles with alpha. They are nearly white: the plant's tint gives the colour.
import { createCanvas } from '@napi-rs/canvas';
import { FULL_TURN } from '../../../../src/game/content/shared/numbers';
import { dice, ellipse, leafStroke, type Pen } from '../../pictures/brush';

const SIDE = 256;

function paint(draw: (context: Pen) => void): Uint8Array {
  const canvas = createCanvas(SIDE, SIDE);
  const context = canvas.getContext('2d');
  context.fillStyle = 'rgba(190, 196, 170, 0.02)'; // gives the clear parts a leaf's colour, else edges darken
  context.fillRect(0, 0, SIDE, SIDE);
  draw(context);
  return canvas.toBuffer('image/png');
}

const grey = (value: number, blue = 1) =>
  `rgb(${Math.floor(value)}, ${Math.floor(value)}, ${Math.floor(value * blue)})`;

/** A ragged disc of leaves: the outer ones point outward, the inner ones hang. */
export const leafCluster = () =>
  paint((context) => {
    const random = dice(3);
    const leaves = Array.from({ length: 120 }, () => {
      const angle = random() * FULL_TURN;
      const radius = random() ** 0.55 * 104 * (0.86 + 0.14 * Math.sin(angle * 5 + 1));
      return { x: 128 + Math.cos(angle) * radius, y: 128 + Math.sin(angle) * radius, angle, radius, chance: random() };
    });
    leaves.sort((a, b) => a.y - b.y + (a.chance - b.chance) * 60); // from top to bottom, like shingles
    leaves.forEach(({ x, y, angle, radius, chance }, i) => {
      context.save();
      context.translate(x, y);
      context.rotate(radius > 78 ? angle + (chance - 0.5) * 1.2 : Math.PI / 2 + (chance - 0.5) * 2.6);
      context.fillStyle = grey(118 + (60 * i) / leaves.length + 77 * random() * random(), 0.92);
      leafStroke(context, 24 + 13 * chance, 8 + 4 * chance);
      context.restore();
    });
  });

/** A drooping branch from the top middle to the bottom, needles on both sides. */
export const needleBranch = () =>
  paint((context) => {
    const random = dice(5);
    for (let k = 0; k < 150; k++) {
      const t = k / 150;
      const spread = 18 + 92 * Math.sin(Math.PI * Math.min(1, t * 1.05 + 0.12)) ** 0.8 * (1 - 0.35 * t);
      const side = k % 2 ? 1 : -1;
      context.save();
      context.translate(128 + side * random() * spread * 0.55, 10 + t * 232);
      context.rotate(Math.PI / 2 - side * (0.75 - 0.5 * t) + (random() - 0.5) * 0.4);
      context.fillStyle = grey(140 + 110 * random() * random() + 20 * t, 0.95);
      leafStroke(context, 36 + 26 * random(), 8);
      context.restore();
    }
  });

/** Loose blossoms, to lie over a bush. */
export const blossoms = () =>
  paint((context) => {
    const random = dice(6);
    for (let i = 0; i < 9; i++) {
      const [angle, radius] = [i * 2.4, 32 * Math.sqrt(i + 0.3)];
      const [x, y, size] = [128 + Math.cos(angle) * radius, 128 + Math.sin(angle) * radius, 8 + 4 * random()];
      context.fillStyle = grey(225 + 30 * random());
      for (let petal = 0; petal < 5; petal++) {
        const turn = angle + (petal / 5) * FULL_TURN;
        ellipse(context, x + Math.cos(turn) * size, y + Math.sin(turn) * size, size, size * 0.75, turn);
      }
      context.fillStyle = '#f2c24a';
      ellipse(context, x, y, size * 0.5, size * 0.5);
    }
  });
