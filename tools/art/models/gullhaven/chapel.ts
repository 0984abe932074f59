// A bow that was stood on end, with the lady who went before it still inside.

import { bough } from '../solid/boughs';
import { at, type Triple } from '../solid/faces';
import { lathe, spine } from '../solid/lathe';
import * as p from '../solid/paints';
import { bothSides, type SolidModel, spread } from '../solid/solidModel';
import { cabinDoor, coil, gull, porthole, sternLantern } from './fittings';
import { boatBlue, hemp, limewash, ochre, paleLead, redLead, sawn, seaCoat, shipOak, tarBlue } from './paints';
import { bulkhead, flank, keelson, type Lines, lining, strakes } from './shipwright';

const TOP = 9.7;
/** Drawn keel up like every hull, and then raised. */
const bow: Lines = {
  z: (share) => TOP * (1 - share),
  beam: (share) => 2.4 * (1 - (1 - share) ** 2.4) ** 0.9,
  rail: (share) => -0.75 * (1 - share) ** 2,
  keel: (share) => 3.25 * (1 - 0.95 * (1 - share) ** 2.6),
};
const nave: Lines = { z: (share) => 3.25 - 3.6 * share, beam: () => 2.3, rail: () => 0, keel: () => 3.5 };

export function prowChapel(model: SolidModel): void {
  model.within(at(0, 0, -0.1, 0, -Math.PI / 2), () => {
    for (const side of bothSides) {
      const skin = flank(bow, side);
      const paint = (row: number) => (row < 2 ? tarBlue : row === 2 ? limewash : row % 3 ? redLead : paleLead);
      strakes(model, skin, { rows: 9, columns: 9, paint });
      strakes(model, lining(skin, 0.16), { rows: 4, columns: 8, paint: () => boatBlue, lip: 0.02 });
      const rail = spread(0, 1, 12).map((along) => skin(along, 0));
      for (let k = 1; k < rail.length; k++) model.beam(rail[k - 1], rail[k], 0.3, ochre, 0.24);
      for (const share of spread(0.12, 0.62, 6)) {
        const rib = spread(0, 1, 6).map((up) => lining(skin, 0.2)(side > 0 ? 1 - share : share, up));
        for (let k = 1; k < rib.length; k++) model.beam(rib[k - 1], rib[k], 0.13, sawn);
      }
    }
    keelson(model, bow, 0.34);
  });
  const bowsprit: Triple = [0, 10.75, 2.3];
  model.pole([0, 7.9, -0.6], bowsprit, 0.17, shipOak, { taper: 0.55 });
  for (const y of [8.9, 9.15]) lathe(model, at(0, y, 0.42 + 0.8 * (y - 8.9), 0, 0.8), [0.2, 0, 0.2, 0.14], hemp, 6);
  model.beam(bowsprit, [0, 3.8, 3.1], 0.04, hemp);
  gull(model, at(0, 9.95, 1.5, 2.6));
  figurehead(model);

  for (const side of bothSides) {
    const skin = flank(nave, side);
    strakes(model, skin, { rows: 7, columns: 4, paint: (row) => (row < 2 ? tarBlue : row === 2 ? limewash : redLead) });
    const edge = spread(0, 1, 8).map((up) => skin(side > 0 ? 0 : 1, up));
    for (let k = 1; k < edge.length; k++) model.beam(edge[k - 1], edge[k], 0.24, sawn, 0.2);
    for (const z of [0.7, 1.9]) porthole(model, at(side * 2.28, 1.35, z, (side * Math.PI) / 2), 0.27);
    sternLantern(model, at(1.25 * side, 1.5, 2.85), 0.8);
    model.beam([1.25 * side, 1.5, 2.6], [1.25 * side, 1.5, 2.9], 0.08, ochre);
  }
  keelson(model, nave, 0.26);
  bulkhead(model, 2.65, 2.3, 3.5);
  cabinDoor(model, at(0, 0, 2.7), 1.95, redLead);
  porthole(model, at(0, 2.72, 2.7), 0.26);
  coil(model, at(1.7, 0, 3.1), 0.34, 0.24);
}

/** She leans into a wind that has dropped, and holds a lamp out to whoever is still at sea. */
function figurehead(model: SolidModel): void {
  model.within(at(0, 3.2, -0.8, 0, 0.16).multiply(at(0, 0, 0).makeScale(1.2, 1.2, 1.2)), () => {
    lathe(model, at(0, 0, 0), [0.95, 0, 0.62, 0.5, 0.5, 1.2, 0.34, 2], seaCoat, 8);
    for (const side of bothSides)
      bough(model, spine(0, 0.1, 0.4, 0.5 * side, 0.7, 0.62, 0.42 * side, 1.9, 0.3), 0.13, ochre, { tip: 0.6 });
    lathe(model, at(0, 1.95, 0, 0, 0.12), [0.34, 0, 0.48, 0.45, 0.46, 0.78, 0.15, 0.98, 0.14, 1.15], limewash, 8);
    model.lump(at(0, 3.3, 0.16), [0.25, 0.32, 0.27], limewash, { rough: 0 });
    lathe(model, at(0, 3.1, 0.02, 0, -0.3), [0.42, -0.5, 0.36, 0.1, 0.3, 0.42, 0, 0.58], ochre, 7);
    for (const side of bothSides)
      bough(model, spine(0.42 * side, 2.65, 0.05, 0.5 * side, 2.1, 0.5, 0.12 * side, 2.2, 1), 0.13, limewash, {
        tip: 0.7,
      });
    sternLantern(model, at(0, 2.12, 1.08, 0, -0.16), 1.15);
  });
  for (const x of [-1.25, 1.25]) model.lump(at(x, 3.5, -1.1), [0.22, 0.3, 0.22], p.pane, { rough: 0 });
}
