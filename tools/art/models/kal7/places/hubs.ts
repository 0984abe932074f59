// What one remembers of the places where KAL7's maps begin.

import { kal7HubDecor } from '../../../../../src/game/content/models/decor/kal7Hubs';
import type { ArtRow } from '../../../pipeline/artRow';
import { runOff } from '../../gallowmere/candles';
import { candleFlame, tallow } from '../../gallowmere/paints';
import { decorRows } from '../../props/decorRows';
import { bough } from '../../solid/boughs';
import { at } from '../../solid/faces';
import { lathe, shard, spine } from '../../solid/lathe';
import * as p from '../../solid/paints';
import { around, bothSides, type SolidModel } from '../../solid/solidModel';

/** It has burnt down on one side, and stands in what has run off. */
function greatCandle(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.95, 0, 0.82, 0.5, 0.78, 3.2, 0.84, 4.9, 0.6, 5.25, 0, 5.05], tallow, 9);
  for (const [k, turn] of around(5, 0.3).entries()) {
    model.within(at(0, 0, 0, turn), () => {
      runOff(model, at(0, 0, 0.55), 0.55, 0.6, 0.3);
      const drop = 2.1 + 0.7 * (k % 3);
      lathe(model, at(0, 5.05 - drop, 0.74), [0, 0, 0.2, 0.25, 0.11, 0.6 * drop, 0.16, drop], tallow, 5);
    });
  }
  model.pole([0, 5, 0], [0.05, 5.5, 0], 0.07, p.gloom);
  shard(model, at(0, 5.3, 0), 1.9, 0.42, candleFlame);
}

const paper = p.paint('skyLanternGlow', 0xffa63c, null);
const paperFoot = p.paint('skyLanternFootGlow', 0xf26a24, null);
const FLIGHT = 17;

/** Let go, one for each who hasn't come home, and still on their way up. */
function skyLanterns(model: SolidModel): void {
  for (let k = 0; k < FLIGHT; k++) {
    const share = (k + 0.5) / FLIGHT;
    const size = 1.25 - 0.55 * share + model.stray(0.12);
    const turn = 2.4 * k;
    const out = 3 + 9 * Math.sqrt((k * 0.618) % 1);
    model.within(at(out * Math.sin(turn), 13 * share, 0.52 * out * Math.cos(turn), turn, model.stray(0.12)), () => {
      lathe(model, at(0, 0, 0), [0.5 * size, 0, 0.62 * size, 0.35 * size], paperFoot, 6);
      lathe(
        model,
        at(0, 0.35 * size, 0),
        [0.62 * size, 0, 0.8 * size, 0.95 * size, 0.6 * size, 1.5 * size, 0, 1.65 * size],
        paper,
        6,
      );
    });
  }
}

const corona = p.paint('coronaGlow', 0xffc658, null);
/** Not lit by anything. */
const darkness = p.paint('eclipseGlow', 0x050409, null);
const gilded = p.paint('gilded_stone', 0xb98f3c, 'Stone');
const nightStone = p.paint('night_stone', 0x43404e, 'Stone');
const SUN = { y: 9, radius: 3.1 };

/** The sun as it was when it stopped, held up by two hands of stone. */
function blackSun(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [2.2, 0, 2.15, 0.5, 1.75, 0.55, 1.7, 1.1, 0, 1.12], nightStone, 8);
  for (const side of bothSides) {
    bough(
      model,
      spine(0.9 * side, 0.8, 0, 3.4 * side, 2.6, 0, 4.6 * side, 6, 0, 4.3 * side, 9.4, 0, 3.3 * side, 11.6, 0),
      0.85,
      nightStone,
      { tip: 0.25, sides: 6 },
    );
    for (const [x, y] of [
      [2.9, 2.3],
      [4.35, 5.3],
      [4.45, 8],
    ])
      lathe(model, at(side * x, y, 0), [0.95, 0, 0.95, 0.4], gilded, 6);
  }
  model.within(at(0, SUN.y, 0), () => {
    for (const front of [0, Math.PI]) {
      model.disc(at(0, 0, 0, front), 1.05 * SUN.radius, 0.2, corona, 20);
      model.disc(at(0, 0, 0.2, front), SUN.radius, 0.25, darkness, 20);
    }
    for (const [k, turn] of around(20).entries())
      shard(model, at(0, 0, 0, 0, 0, turn).multiply(at(0, SUN.radius, 0)), k % 2 ? 1.5 : 3, 0.24, corona);
  });
}

export const rows: ArtRow[] = decorRows(kal7HubDecor, { greatCandle, skyLanterns, blackSun }).map((row) => ({
  ...row,
  wave: 2,
}));
