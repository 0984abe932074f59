import { grandArmouryLandmark } from '../../../../src/game/content/towns/buildings';
import { at } from '../solid/faces';
import * as p from '../solid/paints';
import { around, bothSides, type SolidModel, spread } from '../solid/solidModel';
import { banner, barrel, lantern, shield, sword } from '../solid/wares';
import { archedDoor, archedWindow, casement, chimney, dormer, ivy } from './fittings';
import { gableRoof, spire } from './roofs';
import { quoins, raisedStones, raiseShell, TERRACE, type WallPlace } from './shell';

/** A hall is built of larger stones than a cottage. */
const GRAIN = 1.4;

/** The town's landmark: a hall with a tower, crossed swords over the gate. Its plinth lies below the ground. */
export function grandArmoury(model: SolidModel): void {
  const { foundationDepth, plot } = grandArmouryLandmark;
  model.box(at(0, 0, 0), [plot.w - 0.1, foundationDepth + 0.02, plot.d - 0.1], p.greyStone, { bevel: 0, jitter: 0 });
  model.within(at(0, foundationDepth, 0), () => {
    const on = raiseShell(model, {
      width: plot.w,
      depth: plot.d,
      upperFloor: 4,
      eaves: 6.5,
      ridge: 10.4,
      roof: p.blueRoof,
      masonry: true,
      sag: 0.018,
      grain: GRAIN,
    });
    longWalls(model, on);
    gate(model, on);
    for (const side of ['left', 'right'] as const) {
      for (const along of [-1.5, 1.5]) {
        archedWindow(model, on(side, along, 1.5), 0.7, 1.6);
        casement(model, on(side, along, 4.7));
      }
      casement(model, on(side, 0, 7.1), { size: 1.15 });
    }
    ivy(model, on('left', 2.9, TERRACE), 1.5, 3.3);
    model.within(at(0, 0, 0, Math.PI), () => dormer(model, at(-1.5, 6.9, 3.4), p.blueRoof));
    dormer(model, at(4, 6.9, 3.4), p.blueRoof);
    chimney(model, at(4.3, 8.4, -0.9), 3, 0.9);
    model.within(at(-3.9, 0, -0.4), () => tower(model));
  });
}

function longWalls(model: SolidModel, on: WallPlace): void {
  for (const side of bothSides) {
    archedWindow(model, on('front', side * 4.4, 1.5), 0.8, 1.7);
    banner(model, on('front', side * 2.7, 3.6, 0.2), 0.9, 2.3);
    casement(model, on('front', side * 3.7, 4.65), { flowerBox: true });
    barrel(model, on('front', side * 5.6, TERRACE, 0.36), 0.8);
  }
  for (const along of [-3.8, 0, 3.8]) {
    archedWindow(model, on('back', along, 1.6), 0.7, 1.6);
    casement(model, on('back', along, 4.65));
  }
  for (const along of [-1.9, 1.9]) {
    model.box(on('back', along, TERRACE, 0.15), [0.8, 3.3, 1.05], p.warmStone, { taper: 0.6 });
    model.box(on('back', along, 4), [0.2, 2.45, 0.2], p.timber);
  }
}

function gate(model: SolidModel, on: WallPlace): void {
  archedDoor(model, on('front', 0, TERRACE), 2.4, 3.1, p.townBlue);
  for (const side of bothSides) lantern(model, on('front', side * 1.85, 2.1, 0.32), 0.85);
  model.within(on('front', 0, 4, 0.56), () => {
    model.box(at(0, 0, -1.2), [4, 3.3, 2.4], p.plaster, { bevel: 0, closed: true });
    model.face(
      [
        [-2, 3.3, 0],
        [2, 3.3, 0],
        [0, 5.1, 0],
      ],
      p.plaster,
    );
    for (const side of bothSides) model.beam([side * 1.92, 0, -0.05], [side * 1.92, 3.3, -0.05], 0.28);
    for (const y of [0.1, 3.3]) model.beam([-2.1, y, 0], [2.1, y, 0], 0.24);
    model.within(at(0, 0, -1.95, Math.PI / 2), () =>
      gableRoof(model, { length: 4.3, run: 2.45, eaves: 3.05, ridge: 5.3, paint: p.blueRoof, sag: 0, shingle: GRAIN }),
    );
    for (const side of bothSides)
      sword(model, at(0, 1.6, 0.1 + side * 0.03, 0, 0, side * 0.75).multiply(at(0, -1.5, 0)), 3.2);
    shield(model, at(0, 1.6, 0.16), 0.68);
    model.disc(at(0, 3.95, 0), 0.34, 0.08, p.pane);
    model.hoop(at(0, 3.95, 0.06), 0.44, 0.11, 0.16, p.oak);
  });
}

function tower(model: SolidModel): void {
  const [half, foot, top] = [1.55, 7.2, 11.7];
  model.box(at(0, foot, 0), [2 * half, top - foot, 2 * half], p.stone, { bevel: 0, jitter: 0 });
  quoins(model, half, half, foot + 0.8, top, 0.92);
  for (const turn of around(4)) {
    model.within(at(0, 0, 0, turn).multiply(at(0, foot, half)), () => {
      raisedStones(model, half - 0.6, 3, GRAIN);
      archedWindow(model, at(0, 2.95, 0), 0.6, 1.05);
      for (const x of spread(-1.3, 1.3, 4)) model.beam([x, top - foot - 0.15, -0.1], [x, top - foot - 0.15, 0.32], 0.2);
    });
  }
  model.box(at(0, top - 0.05, 0), [3.75, 0.28, 3.75], p.timber, { closed: true });
  model.within(at(0, top + 0.2, 0), () => spire(model, 2.1, 2.55, p.blueRoof));
}
