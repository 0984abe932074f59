// What KAL7's quests ask one to find, and the gates between its maps. Something on each shines, as on all such things.
import { questPropModel } from '../../../../src/game/content/models/questObjects';
import type { ArtRow } from '../../pipeline/artRow';
import { bough, streamer } from '../solid/boughs';
import { at } from '../solid/faces';
import { looseStones, moss, tussock } from '../solid/growth';
import { petal, shard, spine } from '../solid/lathe';
import { modelRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { crate, gear } from '../solid/wares';

type Builder = (model: SolidModel) => void;

const sky = p.paint('skyGlow', 0x6fc8ff, null);
const duskStone = p.paint('portal_stone', 0x8a8aa0, 'Stone');

/** Grows out of the rock, and never runs out. */
function energyCrystal(model: SolidModel): void {
  looseStones(model, [0.42, 0.42], 7, 0.26, [p.darkStone, p.greyStone]);
  shard(model, at(0, 0.1, 0, 0, 0.06), 1.5, 0.2, sky);
  for (const [k, turn] of around(6).entries())
    model.within(at(0, 0.05, 0, turn), () =>
      shard(model, at(0, 0, 0.2, 0, 0.5 + 0.1 * (k % 2)), 0.6 + 0.2 * (k % 3), 0.1, k % 2 ? p.crystal : sky),
    );
}

function waypointCrystal(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.7, 0.2, 0.7], p.greyStone, { jitter: 0.03 });
  model.box(at(0, 0.2, 0, 0.4), [0.46, 0.3, 0.46], duskStone, { taper: 0.75 });
  shard(model, at(0, 0.62, 0), 0.9, 0.19, p.glint);
  model.hoop(at(0, 1, 0, 0, 1.2), 0.34, 0.05, 0.05, p.gold, 12);
  for (const turn of around(4))
    model.within(at(0, 0.5, 0, turn), () => model.beam([0.2, 0, 0], [0.3, 0.42, 0], 0.05, p.gold));
}

function magnifier(model: SolidModel): void {
  model.lump(at(0, 0.02, 0), [0.5, 0.1, 0.42], p.soil);
  for (const x of [-0.22, 0.05]) model.lump(at(x, 0.11, 0.12 + x), [0.06, 0.02, 0.11], p.gloom);
  model.within(at(0.12, 0.1, -0.08, 0.5, -0.9), () => {
    model.pole([0, 0, 0], [0, 0.42, 0], 0.045, p.oak, { ends: p.gold });
    model.hoop(at(0, 0.68, 0), 0.27, 0.06, 0.07, p.gold, 14);
    model.disc(at(0, 0.68, 0), 0.24, 0.02, p.crystal, 14);
  });
}

function ledger(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.62, 0.1, 0.44], p.oak, { jitter: 0.02 });
  for (const side of bothSides)
    model.within(at(0.02 * side, 0.12, 0, 0, 0, -0.16 * side), () => {
      model.box(at(0.2 * side, 0, 0), [0.4, 0.04, 0.5], p.redCloth);
      model.box(at(0.19 * side, 0.04, 0), [0.36, 0.05, 0.46], p.linen);
      for (const z of spread(-0.15, 0.15, 4)) model.box(at(0.19 * side, 0.09, z), [0.26, 0.008, 0.02], p.gloom);
    });
  model.disc(at(0.2, 0.2, 0.12, 0, Math.PI / 2), 0.07, 0.03, p.ember, 8);
}

function compass(model: SolidModel): void {
  for (const turn of around(3))
    model.within(at(0, 0, 0, turn), () => model.pole([0, 0.8, 0.04], [0, 0, 0.34], 0.035, p.oak));
  model.disc(at(0, 0.84, 0, 0, Math.PI / 2), 0.24, 0.09, p.gold, 14);
  model.disc(at(0, 0.9, 0, 0, Math.PI / 2), 0.2, 0.03, p.linen, 14);
  model.within(at(0, 0.94, 0, 0.6), () => {
    shard(model, at(0, 0, 0, 0, Math.PI / 2), 0.18, 0.04, p.ember);
    shard(model, at(0, 0, 0, 0, -Math.PI / 2), 0.18, 0.04, p.crystal);
  });
}

function trackingMap(model: SolidModel): void {
  for (const side of bothSides) model.pole([0.32 * side, 0, 0.06], [0.3 * side, 0.66, -0.04], 0.035, p.timber);
  model.within(at(0, 0.42, 0, 0, -0.25), () => {
    model.box(at(0, 0, 0), [0.72, 0.48, 0.03], p.sacking, { jitter: 0.02 });
    for (const side of bothSides)
      model.pole([0.38 * side, -0.02, 0.02], [0.38 * side, 0.5, 0.02], 0.04, p.oak, { ends: p.gold });
    for (const [k, x] of spread(-0.24, 0.2, 5).entries())
      model.box(at(x, 0.1 + 0.07 * k + 0.04 * (k % 2), 0.025), [0.05, 0.03, 0.02], p.gloom);
    model.hoop(at(0.25, 0.38, 0.03), 0.06, 0.02, 0.02, p.ember, 8);
  });
}

function gatherPatch(model: SolidModel): void {
  tussock(model, at(0, 0, 0), 0.5, p.leaf, 9);
  for (const [k, turn] of around(7).entries()) {
    const [x, z] = [0.26 * Math.sin(turn), 0.26 * Math.cos(turn)];
    bough(model, spine(x * 0.3, 0, z * 0.3, x, 0.3 + 0.05 * (k % 3), z), 0.02, p.paleLeaf, { tip: 1, sides: 4 });
    for (const petals of around(4)) petal(model, at(x, 0.3 + 0.05 * (k % 3), z, petals), 0.13, 0.6, p.blossom);
    model.lump(at(x, 0.36 + 0.05 * (k % 3), z), [0.035, 0.03, 0.035], p.glint);
  }
}

function supplyCrate(model: SolidModel): void {
  crate(model, at(0, 0, 0, 0.2), 0.62);
  model.lump(at(0, 0.62, 0, 0.2), [0.28, 0.14, 0.26], p.teal);
  for (const x of [-0.1, 0.12]) shard(model, at(x, 0.64, 0.05 * x, x), 0.3, 0.05, p.glint);
  streamer(model, [0.2, 0.6, 0.34], 0.4, 0.16, p.redCloth);
}

function leverOfOld(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.7, 0.3, 0.5], duskStone, { jitter: 0.03, taper: 0.86 });
  model.lump(at(-0.3, 0.04, 0.24), [0.2, 0.1, 0.14], moss);
  gear(model, at(-0.1, 0.34, 0.16), 0.18);
  model.pole([0.05, 0.28, 0], [0.26, 0.82, 0], 0.04, p.iron);
  model.lump(at(0.27, 0.84, 0), [0.09, 0.09, 0.09], p.ember);
}

/** Two tusks of stone that nearly meet, with the signs of the road on them. */
function gate(model: SolidModel): void {
  model.box(at(0, -0.3, 0), [5.2, 0.55, 2], duskStone, { jitter: 0.06 });
  model.box(at(0, 0.2, 0), [4, 0.14, 1.5], p.greyStone, { jitter: 0.04 });
  for (const side of bothSides) {
    const bend = [
      [2, 0.2, 0.5, 0.62],
      [2.25, 1.4, 0.42, 0.56],
      [2.15, 2.6, 0.36, 0.48],
      [1.7, 3.7, 0.28, 0.38],
      [0.9, 4.45, 0.16, 0.26],
      [0.28, 4.7, 0.05, 0.08],
    ];
    for (const [k, [x, y, half]] of bend.slice(0, -1).entries()) {
      const [nextX, nextY] = bend[k + 1];
      model.beam(
        [x * side, y - 0.12, 0],
        [nextX * side, nextY + 0.06, 0],
        2 * half,
        k % 2 ? p.greyStone : duskStone,
        2 * half * 0.9,
      );
    }
    for (const [k, y] of spread(0.8, 3.1, 4).entries())
      for (const z of [0.47 - 0.03 * k, -0.47 + 0.03 * k])
        model.box(at((2.14 - 0.02 * k) * side, y, z, 0, 0, 0.4 * (k % 2 ? 1 : -1)), [0.13, 0.34, 0.05], sky, {
          closed: true,
        });
    looseStones(model, [0.4, 0.5], 4, 0.3, [p.darkStone]);
    model.lump(at(2.4 * side, 0.15, 0.5), [0.4, 0.2, 0.3], moss);
  }
  shard(model, at(0, 4.72, 0), 0.9, 0.17, sky);
}

const builders: Record<string, Builder> = {
  kal7_object_energy_crystal: energyCrystal,
  kal7_object_waypoint_crystal: waypointCrystal,
  kal7_object_clue_magnifier: magnifier,
  kal7_object_evidence_ledger: ledger,
  kal7_object_survey_compass: compass,
  kal7_object_tracking_map: trackingMap,
  kal7_object_gather_patch: gatherPatch,
  kal7_object_supply_crate: supplyCrate,
  kal7_object_switch: leverOfOld,
};

export const rows: ArtRow[] = [
  ...Object.entries(builders).map(([itemId, build]) => ({ ...modelRow(questPropModel(itemId), build), wave: 3 })),
  { ...modelRow('/models/dungeon/gate_kal7.glb', gate), wave: 3 },
];
