// The vale as a shaded map, north up, with its woods, props, camps and places to gather.

import { createCanvas } from '@napi-rs/canvas';
import { builtinWorld } from '../../../src/game/content/builtinWorld';
import { resourceNodes } from '../../../src/game/content/professions/nodes';
import { DEFAULT_SEED as seed } from '../../../src/game/content/shared/constants';
import type { Point } from '../../../src/game/content/shared/geometry';
import { clamp, clamp01 } from '../../../src/game/content/shared/numbers';
import { scatterInBounds } from '../../../src/game/content/terrain/growth/scatter';
import { terrainHeight } from '../../../src/game/content/terrain/lattice';
import { groundColourAt, linearRgb, tint } from '../../../src/game/content/terrain/paint/palette';
import { WATER_LEVEL } from '../../../src/game/content/terrain/water';
import { propColliders } from '../../../src/game/content/towns/propColliders';
import type { Desk } from './sheets';

const REACH = 230; // yards from the well
const PIXELS_PER_YARD = 2.5;
const rock = linearRgb(0x7a7a72);
const water = linearRgb(0x1f5470);

function relief() {
  const canvas = createCanvas(2 * REACH, 2 * REACH);
  const context = canvas.getContext('2d');
  const image = context.createImageData(canvas.width, canvas.height);
  const colour = { r: 0, g: 0, b: 0 };
  for (let pixel = 0; pixel < canvas.width * canvas.height; pixel++) {
    const x = (pixel % canvas.width) - REACH;
    const z = Math.floor(pixel / canvas.width) - REACH;
    const height = terrainHeight(x, z, seed);
    const riseX = (terrainHeight(x + 2, z, seed) - terrainHeight(x - 2, z, seed)) / 4;
    const riseZ = (terrainHeight(x, z + 2, seed) - terrainHeight(x, z - 2, seed)) / 4;
    groundColourAt(x, z, seed, colour);
    tint(colour, rock, clamp01((Math.hypot(riseX, riseZ) - 0.55) * 2.6));
    if (height < WATER_LEVEL) tint(colour, water, clamp01(0.6 + (WATER_LEVEL - height) / 6));
    const light = height < WATER_LEVEL ? 1 : clamp(1 + height / 40 - 1.3 * (riseX + riseZ), 0.25, 2);
    image.data.set(
      [colour.r, colour.g, colour.b].map((part) => 255 * (part * light) ** (1 / 2.2)).concat(255),
      pixel * 4,
    );
  }
  context.putImageData(image, 0, 0);
  return canvas;
}

export async function draw(desk: Desk): Promise<void> {
  const side = 2 * REACH * PIXELS_PER_YARD;
  const canvas = createCanvas(side, side);
  const context = canvas.getContext('2d');
  context.setTransform(-PIXELS_PER_YARD, 0, 0, -PIXELS_PER_YARD, side / 2, side / 2); // +x lies to the left
  context.drawImage(relief(), -REACH, -REACH);
  const disc = ({ x, z }: Point, radius: number, fill: string) => {
    context.fillStyle = fill;
    context.beginPath();
    context.arc(x, z, radius, 0, 2 * Math.PI);
    context.fill();
  };

  for (const item of scatterInBounds(seed, { minX: -REACH, maxX: REACH, minZ: -REACH, maxZ: REACH })) {
    disc(item, item.scale * (item.kind === 'rock' ? 1 : 2.2), item.kind === 'rock' ? '#999' : '#24502acc');
  }
  for (const camp of builtinWorld.camps) disc(camp.center, camp.radius, '#e0402018');
  for (const shape of propColliders(builtinWorld, seed)) {
    if (shape.type === 'circle') {
      disc(shape, shape.r, '#3a2418');
      continue;
    }
    context.save();
    context.fillStyle = '#3a2418';
    context.translate(shape.x, shape.z);
    context.rotate(-shape.rot);
    context.fillRect(-shape.hw, -shape.hd, 2 * shape.hw, 2 * shape.hd);
    context.restore();
  }
  for (const node of resourceNodes) disc(node.pos, 1.2, '#5ff');
  for (const npc of Object.values(builtinWorld.npcs)) disc(npc.pos, 0.8, '#fe5');
  desk.save('vale-from-above.png', await canvas.encode('png'));
}
