// What the quests of the marsh and the peaks ask for. Something on each shines, so that it is seen in the grass.

import type { ArtRow } from '../../pipeline/artRow';
import { at, type Triple } from '../solid/faces';
import { looseStones, moss } from '../solid/growth';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { crate, sack, shield, skull, sword } from '../solid/wares';
import { type QuestBuilder as Builder, questRows } from './questRows';

const parchment = p.paint('parchment', 0xf0dfb0, 'Cloth');
const rust = p.paint('rust', 0x9a5532, 'Metal');
const starMetal = p.paint('star_metal', 0x39404f, 'Metal');
const wyrmfire = p.paint('wyrmGlow', 0xff5a3a, null);

/** Rolled, tied and sealed, with its end hanging down over the block that it lies on. */
function scroll(model: SolidModel, ribbon: p.Paint): void {
  // The roll's underside is at 0.345, just above the 0.34 at which both blocks end. A block of
  // another height would leave the scroll hanging in the air or sunk.
  model.pole([-0.3, 0.42, 0], [0.3, 0.42, 0], 0.075, parchment, { sides: 8, ends: p.sacking });
  model.pole([-0.04, 0.42, 0], [0.04, 0.42, 0], 0.083, ribbon, { sides: 8 });
  // The three steps of k lead from the roll to the block's front edge and down: y 0.36, 0.345, 0.1
  // with z 0, 0.22, 0.25.
  const hem = (x: number, k: number): Triple => [x, [0.36, 0.345, 0.1][k], [0, 0.22, 0.25][k]];
  // The corners go round each piece in turn, the lower edge one way and the upper edge back; in
  // any other order the sheet would cross itself.
  for (const k of [0, 1]) model.sheet([hem(-0.2, k + 1), hem(0.2, k + 1), hem(0.2, k), hem(-0.2, k)], parchment);
  // At a height of 0.2 the hanging end is at z 0.238, so the seal at 0.24 lies just in front of
  // it.
  model.disc(at(0, 0.2, 0.24), 0.06, 0.02, ribbon, 7);
  model.turned(
    at(0, 0.5, 0),
    [
      [0, 0],
      [0.04, 0.05],
      [0, 0.1],
    ],
    p.glint,
    { sides: 4, vary: 0 },
  );
}

function musterOrder(model: SolidModel): void {
  model.turned(
    at(0, 0, 0),
    [
      [0.25, 0],
      [0.2, 0.34],
      [0, 0.34],
    ],
    p.bark,
  );
  scroll(model, p.redCloth);
}

function summons(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.46, 0.34, 0.42], p.greyStone);
  scroll(model, p.townBlue);
}

function caravanGoods(model: SolidModel): void {
  model.within(at(-0.08, -0.04, 0, 0.2, 0, 0.14), () => {
    crate(model, at(0, 0, 0), 0.62);
    model.pole([-0.36, 0.72, 0.05], [0.36, 0.72, -0.05], 0.11, p.teal, { ends: p.saffron });
    // The turn picks a side and the second step goes out to it. The studs run from 0.3 to 0.33,
    // and with a crate of 0.62 that leaves 0.02 showing.
    for (const turn of around(4)) model.disc(at(0, 0, 0, turn).multiply(at(0, 0.32, 0.3)), 0.08, 0.03, p.glint, 6);
  });
  sack(model, at(0.36, 0, 0.25, 0, 0, -0.3), 0.42);
}

function censer(model: SolidModel): void {
  model.within(at(0, 0, 0, 0, 0, 0.2), () => {
    model.turned(
      at(0, 0, 0),
      [
        [0.2, 0],
        [0.07, 0.12],
        [0.27, 0.26],
        [0.3, 0.4],
      ],
      rust,
      { vary: 0.2 },
    );
    model.turned(
      at(0, 0.4, 0),
      [
        [0.26, 0],
        [0.26, 0.1],
      ],
      p.crystal,
      { vary: 0 },
    );
    model.turned(
      at(0, 0.5, 0),
      [
        [0.3, 0],
        [0.2, 0.16],
        [0.05, 0.26],
        [0, 0.34],
      ],
      rust,
      { vary: 0.2 },
    );
    // The ribs reach from 0.38 to 0.52 and so bridge the crystal band between bowl and lid, which
    // runs from 0.4 to 0.5. At 0.27 from the axis they stand outside its radius of 0.26.
    for (const angle of around(6)) model.box(at(0, 0.38, 0, angle).multiply(at(0, 0, 0.27)), [0.07, 0.14, 0.04], rust);
  });
  // Each link is a quarter turn from the last, as in a real chain, and about 0.125 away from it,
  // less than its own width of 0.15, so they interlock. The seventh comes down to a height of
  // 0.09.
  for (let k = 0; k < 7; k++)
    model.hoop(at(-0.2 - 0.045 * k, 0.78 - 0.115 * k, 0.02 * k, (k * Math.PI) / 2), 0.075, 0.025, 0.025, p.iron, 5);
}

/** Its rune wakes only when somebody knows what it is for. */
function wardStone(model: SolidModel, used: boolean): void {
  const rune = used ? p.crystal : p.gloom;
  model.box(at(0, 0, 0), [1.4, 0.35, 1.2], p.darkStone, { jitter: 0.05 });
  model.box(at(0, 0.3, 0), [0.95, 2.3, 0.7], p.greyStone, { taper: 0.72, jitter: 0.04 });
  // The cap continues the stone beneath: 0.95 by 0.7 narrowed to 0.72 gives 0.684 by 0.504. It
  // starts 0.02 below the top, so no gap shows.
  model.box(at(0, 2.58, 0), [0.68, 0.42, 0.5], p.greyStone, { taper: 0.15 });
  model.lump(at(0.4, 0.35, 0.35), [0.3, 0.12, 0.25], moss);
  for (const turn of [0, Math.PI]) {
    // The stone's face leans back as it narrows: its half depth falls from 0.35 to 0.252 over 2.3,
    // an angle of about 0.042. The same tilt keeps the rune even with the face all the way up, and
    // a new taper or height needs a new tilt.
    model.within(at(0, 0.3, 0, turn).multiply(at(0, 0, 0.36, 0, -0.042)), () => {
      model.hoop(at(0, 1.65, 0), 0.22, 0.05, 0.04, rune, 8);
      model.beam([0, 0.4, 0], [0, 1.75, 0], 0.05, rune);
      for (const y of [0.6, 0.95])
        for (const side of bothSides) model.beam([0, y, 0], [side * 0.22, y + 0.2, 0], 0.045, rune);
    });
  }
}

/** No smith made it: a ribbed barrel with fins, rammed into the slag. */
function meteorDebris(model: SolidModel): void {
  looseStones(model, [0.65, 0.65], 9, 0.32, [p.iron, p.darkStone]);
  for (const angle of around(4))
    model.lump(at(0.35 * Math.sin(angle), 0.1, 0.35 * Math.cos(angle)), [0.12, 0.1, 0.12], p.ember);
  // Barrel, bands and fins share this tilted frame, so they can be placed as if the barrel stood
  // upright.
  model.within(at(-0.15, 0, 0, 0, 0.15, -0.45), () => {
    model.turned(
      at(0, 0, 0),
      [
        [0.16, 0],
        [0.26, 0.5],
        [0.12, 1.05],
        [0.17, 1.25],
        [0, 1.2],
      ],
      starMetal,
      { sides: 6 },
    );
    // The bands follow the narrowing barrel and stay about 0.015 outside it: at 0.55 the band is
    // 0.2625 and the barrel 0.247. Both have six sides, which keeps their corners in line.
    for (const y of spread(0.55, 0.95, 3))
      model.turned(
        at(0, y, 0),
        [
          [0.4 - 0.25 * y, 0],
          [0.39 - 0.25 * y, 0.05],
        ],
        p.crystal,
        { sides: 6 },
      );
    // Each fin begins at 0.14 from the axis, inside the barrel, whose radius there is about 0.18,
    // so it looks joined on. Its tip at 1.65 goes past the barrel's end at 1.25.
    for (const angle of around(3))
      model.within(at(0, 0, 0, angle), () =>
        model.sheet(
          [
            [0, 0.8, 0.14],
            [0, 1.15, 0.36],
            [0, 1.65, 0.12],
          ],
          p.steel,
        ),
      );
  });
}

function warTotem(model: SolidModel): void {
  looseStones(model, [0.35, 0.35], 6, 0.24);
  model.pole([0, 0, 0], [0.03, 1.6, 0], 0.13, p.bark, { taper: 0.8 });
  model.beam([-0.55, 1.15, 0.1], [0.55, 1.22, 0.1], 0.09, p.driftwood);
  skull(model, at(0.03, 1.35, 0.05), 0.46);
  for (const side of bothSides) {
    model.pole([side * 0.2, 1.7, 0.05], [side * 0.48, 1.75, 0.05], 0.07, p.bone);
    // The horn's upright part starts at 0.46, before the flat part ends at 0.48, so the bend has
    // no gap.
    model.pole([side * 0.46, 1.72, 0.05], [side * 0.52, 2.02, 0.1], 0.06, p.bone, { taper: 0.1 });
    model.disc(at(0.03 + side * 0.1, 1.6, 0.29), 0.04, 0.02, wyrmfire, 5);
    model.sheet(
      [
        [side * 0.25, 1.17, 0.15],
        [side * 0.5, 1.17, 0.15],
        [side * 0.4, 0.5, 0.18],
      ],
      p.redCloth,
    );
  }
  // The bands are 0.135 wide against a pole of at most 0.13. The pole leans by 0.03 over its
  // height, and their x of 0.01 follows it.
  for (const y of [0.45, 0.7])
    model.turned(
      at(0.01, y, 0),
      [
        [0.135, 0],
        [0.13, 0.08],
      ],
      wyrmfire,
      { sides: 6 },
    );
}

/** A wyrm coiled on a slab of basalt. */
function wyrmSigil(model: SolidModel): void {
  model.lump(at(0, 0.05, -0.12), [0.34, 0.2, 0.28], p.darkStone);
  model.within(at(0, 0.47, 0, 0, -0.4), () => {
    model.disc(at(0, 0, -0.06), 0.43, 0.12, p.iron, 6);
    // The radius grows with the turn, from 0.04 to about 0.3, in one and a half rounds, and so
    // stays on the plate of 0.43. The plate's faces are at 0.06, and 0.07 brings the coil out of
    // them.
    const coil = spread(0, 9.5, 16).map(
      (turn): Triple => [(0.04 + 0.027 * turn) * Math.sin(turn), (0.04 + 0.027 * turn) * Math.cos(turn), 0.07],
    );
    // It burns through the iron, so that it is found from either side.
    for (const face of [coil, coil.map(([x, y, z]): Triple => [x, y, -z])]) {
      // A beam joins a point to the one before, so counting starts at 1. The body thickens from
      // 0.023 to 0.065 towards the head. The second coil only has its z reversed, so from behind
      // it winds the other way.
      for (let k = 1; k < face.length; k++) model.beam(face[k - 1], face[k], 0.02 + 0.003 * k, wyrmfire);
      model.lump(at(...face[face.length - 1]), [0.09, 0.06, 0.05], wyrmfire);
    }
  });
}

function keyShard(model: SolidModel): void {
  looseStones(model, [0.25, 0.25], 5, 0.18, [p.darkStone]);
  model.within(at(0, 0, 0, 0, 0.1, -0.25), () => {
    model.box(at(0, 0, 0), [0.13, 0.72, 0.09], p.gold);
    // A box is centred on its x, so half the reach puts one end in the middle of the shaft: a
    // reach of 0.3 goes from 0 to 0.3.
    for (const [y, reach] of [
      [0.62, 0.3],
      [0.42, 0.2],
    ])
      model.box(at(reach / 2, y, 0), [reach, 0.1, 0.08], p.gold, { closed: true });
    // The strip is 0.11 deep and the shaft 0.09, so it shows by 0.01 on the front and on the back.
    model.box(at(0, 0.12, 0), [0.04, 0.56, 0.11], p.witchlight);
    model.turned(
      at(0, 0.72, 0),
      [
        [0.07, 0],
        [0, 0.2],
      ],
      p.witchlight,
      { sides: 4 },
    );
  });
}

/** Sixty hands have pressed on it, and those below the waterline still do. Who takes a rubbing leaves chalk on them. */
function wardedRock(model: SolidModel, used: boolean): void {
  const hand = used ? p.linen : p.crystal;
  looseStones(model, [0.5, 0.4], 7, 0.24, [p.darkStone, p.greyStone]);
  model.within(at(0, 0, 0, 0, -0.12), () => {
    model.box(at(0, -0.1, -0.1), [1, 1.5, 0.4], p.stone, { taper: 0.7, closed: true });
    for (const [x, y, size, tilt] of [
      [-0.17, 0.98, 1, 0.15],
      [0.17, 0.76, 0.85, -0.2],
      [-0.16, 0.52, 0.8, 0.3],
      [0.2, 0.34, 0.7, -0.1],
    ]) {
      // Everything in the hand scales with size and rolls with tilt: at 0.7 the palm is 0.0525 and
      // a finger 0.14 long. The middle finger points straight up before the roll.
      model.within(at(x, y, 0.1, 0, 0, tilt), () => {
        model.disc(at(0, 0, 0), 0.075 * size, 0.03, hand, 7);
        for (const finger of spread(-0.9, 0.9, 5))
          model.beam(
            [0, 0, 0.015],
            [0.2 * size * Math.sin(finger), 0.2 * size * Math.cos(finger), 0.015],
            0.032 * size,
            p.crystal,
          );
      });
    }
  });
}

/** The three of the king's court lie under like stones, each with the tool of his office. Their candles burn for who has called them. */
function grave(emblem: (model: SolidModel) => void): Builder {
  // The emblem is drawn on the front alone, from a point 0.3 up and 0.03 before the stone's face
  // at 0.03. Candles stand at every grave; only the flames depend on use.
  return (model, used) => {
    model.box(at(0, 0, 0.1), [1.1, 0.2, 0.8], p.darkStone);
    model.box(at(0, 0.18, -0.1), [0.84, 1.15, 0.26], p.stone);
    model.box(at(0, 1.3, -0.1), [0.94, 0.3, 0.32], p.greyStone, { taper: 0.35, closed: true });
    model.within(at(0, 0.3, 0.06), () => emblem(model));
    for (const side of bothSides) {
      model.pole([side * 0.4, 0.2, 0.36], [side * 0.4, 0.38, 0.36], 0.04, p.linen);
      if (!used) continue;
      model.turned(
        at(side * 0.4, 0.38, 0.36),
        [
          [0, 0],
          [0.045, 0.05],
          [0, 0.16],
        ],
        p.glint,
        { sides: 4 },
      );
    }
  };
}

const builders: Record<string, Builder> = {
  fen_muster_order: musterOrder,
  lost_caravan_goods: caravanGoods,
  rusted_censer: censer,
  bastion_ward_stone: wardStone,
  unknown_alien_weaponry: meteorDebris,
  highwatch_summons: summons,
  ogre_war_totem: warTotem,
  gravewyrm_sigil: wyrmSigil,
  sanctum_key_shard: keyShard,
  moongate_rubbing: wardedRock,
  grave_sir_aldren: grave((model) => {
    sword(model, at(0, 0.95, 0, 0, 0, Math.PI), 1);
    shield(model, at(0, 0.4, 0.01), 0.25);
  }),
  grave_high_priest_malric: grave((model) => {
    model.hoop(at(0, 0.62, 0), 0.17, 0.05, 0.05, p.gold);
    model.beam([0, 0, 0], [0, 0.46, 0], 0.05, p.gold);
    // The roll comes before the step of 0.19, so each ray moves out in its own direction and
    // starts just beyond the ring of 0.17.
    for (const ray of around(8))
      model.box(at(0, 0.62, 0, 0, 0, ray).multiply(at(0, 0.19, 0)), [0.06, 0.14, 0.04], p.gold, { taper: 0.1 });
  }),
  grave_captain_voss: grave((model) => {
    // The side changes both the place and the roll, so the swords mirror each other and cross
    // below.
    for (const side of bothSides) sword(model, at(side * 0.24, 0.85, 0, 0, 0, side * 2.5), 0.75);
  }),
};

/**
 * The key of the table is the only source of the id, so renaming one renames what questRows is
 * given.
 */
export const rows: ArtRow[] = Object.entries(builders).flatMap(([itemId, build]) => questRows(itemId, build));
