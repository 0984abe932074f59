// A lamp for each of the far lands. The post stands on x 0; where the light hangs from an arm, that reaches toward -x.

import type { ArtRow } from '../../pipeline/artRow';
import { candle, drips } from '../gallowmere/candles';
import { headstone } from '../gallowmere/graves';
import { blackBeam } from '../gallowmere/paints';
import { bough, streamer, tusk } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { looseStones, tussock } from '../solid/growth';
import { lathe, petal, shard, spine } from '../solid/lathe';
import { modelRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { warHat } from '../wyrmwatch/hats';

const flame = p.paint('lampFlame', 0xffa03a, null);
const glowing = (hex: number) => p.paint('lampGlow', hex, null);
const blackIron = p.paint('black_iron', 0x2a2426, 'Metal');
const reed = p.paint('reed', 0x9db14f, 'Leaves');

function roots(model: SolidModel, reach: number, radius: number, paint: p.Paint): void {
  for (const turn of around(4, 0.3))
    model.within(at(0, 0, 0, turn), () =>
      bough(model, spine(0, 0.7, 0, 0, 0.25, 0.35 * reach, 0, 0, reach), radius, paint, { tip: 0.3 }),
    );
}

/** A root has grown out of the ground, and holds a crystal in its fingers. */
function veiledCrystal(model: SolidModel): Triple {
  const wood = p.paint('hollow_root', 0x6a4f68, 'Bark');
  roots(model, 0.7, 0.14, wood);
  const trunk = spine(
    0,
    0,
    0,
    0.08,
    1.4,
    0.05,
    -0.04,
    2.7,
    -0.05,
    0.22,
    4,
    0,
    0.15,
    4.9,
    0,
    -0.2,
    5.3,
    0,
    -0.52,
    5.05,
    0,
  );
  bough(model, trunk, 0.21, wood, { tip: 0.4 });
  for (const turn of around(3))
    model.within(at(-0.52, 5.05, 0, turn), () =>
      bough(model, spine(0, 0, 0, 0, -0.3, 0.27, 0, -0.75, 0.24), 0.06, wood),
    );
  shard(model, at(-0.52, 4.85, 0, 0, Math.PI), 1.15, 0.27, glowing(0xe79bff));
  const cap = p.paint('shelf_fungus', 0x4fb7ae, 'Leaves');
  for (const [k, y] of [1.1, 1.4, 2.3].entries()) model.lump(at(0.17 * (k - 1), y, 0.14), [0.2, 0.05, 0.18], cap);
  return [-0.52, 4.25, 0];
}

/** A dragon's foot in black iron, with the fire in its talons. The hat keeps the light from whoever flies over it. */
function clawBrazier(model: SolidModel): Triple {
  lathe(model, at(0, 0, 0), [0.55, 0, 0.48, 0.45, 0.24, 0.6], p.darkStone, 5);
  for (const y of spread(0.55, 3.35, 6)) lathe(model, at(0, y, 0, y), [0.12, 0, 0.2, 0.5, 0.1, 0.58], blackIron, 5);
  lathe(model, at(0, 3.85, 0), [0.12, 0, 0.44, 0.32, 0, 0.3], blackIron, 6);
  for (const turn of around(4)) {
    const wrist = at(0, 3.8, 0, turn).multiply(at(0.15, 0, 0, 0, 0, -0.95));
    tusk(model, wrist, 1.5, 0.13, { sweep: 1.8, paint: blackIron });
  }
  model.lump(at(0, 4.2, 0), [0.36, 0.13, 0.36], p.ember);
  shard(model, at(0, 4.15, 0), 0.85, 0.32, flame);
  warHat(model, at(0, 4.95, 0, 0, 0.1), 2.1);
  return [0, 4.45, 0];
}

function reedLamp(model: SolidModel): Triple {
  tussock(model, at(0, 0, 0), 1.1, reed, 8);
  for (const [k, turn] of around(5).entries()) {
    const [x, z] = [0.1 * Math.sin(turn), 0.1 * Math.cos(turn)];
    const bent = spine(1.6 * x, 0, 1.6 * z, x, 2.2, z, x + 0.1, 4.3, z, -0.05, 5.1, z, -0.48, 5.15, 0);
    const upright = spine(1.6 * x, 0, 1.6 * z, x, 2.2, z, 0.2 + 0.1 * k, 4.1 + 0.2 * k, 2 * z);
    bough(model, k < 3 ? bent : upright, 0.07, reed, { tip: 0.5, sides: 4 });
    if (k >= 3) lathe(model, at(...upright[2]), [0, -0.05, 0.07, 0, 0.07, 0.42, 0, 0.5], p.leather, 5);
  }
  for (const y of [1.2, 2.2, 3.2]) lathe(model, at(0.02, y, 0), [0.19, 0, 0.19, 0.14], p.sacking, 6);
  model.beam([-0.48, 5.15, 0], [-0.48, 4.75, 0], 0.03, p.sacking);
  lathe(model, at(-0.48, 4.1, 0), [0, 0, 0.16, 0, 0.31, 0.3, 0.16, 0.66], glowing(0xffe08a), 7);
  lathe(model, at(-0.48, 4.66, 0), [0, 0, 0.42, 0, 0, 0.24], p.thatch, 7);
  return [-0.48, 4.45, 0];
}

/** It opened once, to see whether it was dark yet. */
function moonflower(model: SolidModel): Triple {
  const stem = p.paint('moon_stem', 0x3f5a8c, 'Leaves');
  const [pearl, rose] = [p.paint('pearl_petal', 0xf6f0fd, 'Plaster'), p.paint('rose_petal', 0xd88cd0, 'Plaster')];
  const neck = spine(
    0,
    0,
    0,
    0.16,
    1.4,
    0,
    -0.04,
    2.8,
    0.05,
    0.1,
    4.2,
    0,
    -0.12,
    5.05,
    0,
    -0.52,
    5.3,
    0,
    -0.86,
    5.05,
    0,
  );
  bough(model, neck, 0.15, stem, { tip: 0.5 });
  for (const turn of around(5)) petal(model, at(0, 0, 0, turn), 1.1, 0.9, stem);
  for (const [k, y] of [1.4, 2.2, 3].entries()) petal(model, at(0, y, 0, 2.2 * k), 0.8, 0.9, stem);
  for (const turn of around(6)) petal(model, at(-0.86, 5.1, 0, turn, Math.PI), 1.15, 0.62, pearl);
  for (const turn of around(6, 0.5)) petal(model, at(-0.86, 5.1, 0, turn, Math.PI), 0.85, 0.3, rose);
  lathe(model, at(-0.86, 4.05, 0), [0, 0, 0.19, 0.16, 0.15, 0.5, 0.06, 0.85], glowing(0xcfd8ff), 6);
  return [-0.86, 4.3, 0];
}

/** A crook of tarred wood over somebody's headstone, and a cage for what would else wander off. */
function ghostLamp(model: SolidModel): Triple {
  for (const turn of around(3, 0.2))
    headstone(model, at(0, 0, 0, turn).multiply(at(0, 0, 0.2, 0, -0.2)), 0.5, 0.7 + model.stray(0.15));
  const crook = spine(0, 0, 0, 0.2, 1.9, 0, 0.02, 3.7, 0, 0.14, 4.8, 0, -0.1, 5.45, 0, -0.5, 5.5, 0, -0.72, 5.2, 0);
  bough(model, crook, 0.13, blackBeam, { tip: 0.45, sides: 5 });
  model.beam([-0.7, 5.2, 0], [-0.7, 4.9, 0], 0.05, p.iron);
  lathe(model, at(-0.7, 4.72, 0), [0.36, 0, 0.1, 0.22, 0, 0.26], blackBeam, 6);
  lathe(model, at(-0.7, 3.72, 0), [0, 0, 0.26, 0.04, 0.3, 0.12, 0.12, 0.14], blackBeam, 6);
  for (const turn of around(5))
    model.within(at(-0.7, 3.8, 0, turn), () =>
      bough(model, spine(0, 0, 0.28, 0, 0.5, 0.37, 0, 0.95, 0.31), 0.03, p.iron, { tip: 1, sides: 3 }),
    );
  candle(model, at(-0.7, 3.82, 0), 0.34, 0.1, p.paint('wraithFlame', 0x9cf2c0, null));
  drips(model, at(-0.7, 3.76, 0), 0.4, 0.5, 3);
  return [-0.7, 4.3, 0];
}

/** Three faces one above the other; the highest has swallowed the fire. */
function totem(model: SolidModel): Triple {
  const teak = p.paint('teak', 0x9a6238, 'Wood');
  looseStones(model, [0.4, 0.4], 6, 0.25);
  lathe(model, at(0, 0, 0), [0.26, 0, 0.22, 4], teak, 6);
  for (const [k, y] of [1.3, 2.6, 3.85].entries()) {
    model.box(at(0, y, 0), [0.62, 0.95, 0.62], teak, { closed: true });
    lathe(model, at(0, y + 0.95, 0), [0.5, 0, 0.3, 0.14], k % 2 ? p.redCloth : p.teal, 4);
    const inside = k === 2 ? glowing(0xffa040) : p.gloom;
    for (const turn of [0, Math.PI]) {
      model.within(at(0, y, 0, turn), () => {
        for (const side of bothSides) model.disc(at(0.15 * side, 0.68, 0.3), 0.1, 0.03, inside, 4);
        model.box(at(0, 0.36, 0.33), [0.13, 0.3, 0.14], teak, { taper: 0.5, closed: true });
        model.box(at(0, 0.1, 0.31), [0.42, 0.18, 0.04], inside, { closed: true });
      });
    }
  }
  for (const turn of around(7)) petal(model, at(0, 4.85, 0, turn), 0.8, 0.75, p.leaf);
  return [0, 4.35, 0];
}

/** Driftwood and coral; the light is a glass float in a net. */
function coralLamp(model: SolidModel): Triple {
  const coral = p.paint('coral', 0xe98a78, 'Plaster');
  const bleached = p.paint('bleached_wood', 0xc9bda6, 'Wood');
  bough(model, spine(0, 0, 0, 0.08, 2.3, 0.04, 0.16, 4.6, 0, -0.1, 5.15, 0, -0.7, 5.25, 0), 0.17, bleached, {
    tip: 0.4,
  });
  for (const [k, turn] of around(5).entries()) {
    model.within(at(0, 0, 0, turn), () => {
      const top = 0.9 + 0.35 * (k % 3);
      bough(model, spine(0, 0, 0.15, 0, 0.5 * top, 0.4, 0.1, top, 0.42), 0.09, coral, { tip: 0.5, sides: 4 });
      bough(model, spine(0, 0.45 * top, 0.38, -0.25, 0.8 * top, 0.55), 0.06, coral, { tip: 0.6, sides: 4 });
    });
  }
  model.beam([-0.42, 5.2, 0], [-0.42, 4.6, 0], 0.03, p.sacking);
  lathe(model, at(-0.42, 4.05, 0), [0, 0, 0.22, 0.08, 0.3, 0.3, 0.22, 0.52, 0, 0.6], glowing(0xbdf0dc));
  for (const turn of around(3)) model.hoop(at(-0.42, 4.35, 0, turn / 2), 0.33, 0.03, 0.03, p.sacking, 8);
  streamer(model, [0.16, 4.4, 0.08], 1.5, 0.45, p.sacking);
  return [-0.42, 4.35, 0];
}

/** Each answers where its light is. */
const lamps: Record<string, (model: SolidModel) => Triple> = {
  veiled_crystal: veiledCrystal,
  drakelands_brazier: clawBrazier,
  willowfen_reed: reedLamp,
  nightbloom_moonflower: moonflower,
  wraithwood_ghost: ghostLamp,
  palmreach_totem: totem,
  farshore_coral: coralLamp,
};

export const rows: ArtRow[] = Object.entries(lamps).map(([style, build]) => ({
  ...modelRow(`/models/props/streetlamp_${style}.glb`, (model) => model.socket('LightSocket', build(model)), {
    bodyName: 'post',
  }),
  wave: 2,
}));
