// A weeping willow, one unit high: whoever plants it gives it its size.
import { FULL_TURN } from '../../../../src/game/content/shared/numbers';
import { dice } from '../../pictures/brush';
import type { ArtRow } from '../../pipeline/artRow';
import { leafCluster } from './leafPictures';
import { writePlant } from './plantFile';
import { crown, limb, PlantMesh } from './plantMesh';

/** Yards, as it is drawn here. */
const HEIGHT = 8;
const STRANDS = 64;

function strand(mesh: PlantMesh, angle: number, out: number, top: number, length: number): void {
  const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
  const links = Math.round(length / 1.3);
  for (let link = 0; link < links; link++) {
    const corner = (side: number, down: number) => {
      const share = (link + 1.5 * down) / (links + 0.5);
      const [reach, half] = [out + 0.5 * Math.sqrt(share), 0.5 - 0.22 * share];
      const light = 1.05 - 0.4 * share;
      const place = [reach * sin + side * half * cos, top - length * share, reach * cos - side * half * sin];
      return mesh.vertex(place, [sin, 0.7, cos], [light, light, 0.85 * light], [(side + 1) / 2, down]);
    };
    const [a, b, c, d] = [corner(-1, 1), corner(1, 1), corner(1, 0), corner(-1, 0)];
    mesh.indices.push(a, b, c, a, c, d);
  }
}

function willow() {
  const random = dice(31);
  const [bark, leaves] = [new PlantMesh(), new PlantMesh()];
  // biome-ignore format: a table
  limb(bark, [[0, -0.3, 0, 0.95], [0.1, 0.6, 0, 0.62], [0.3, 2.4, 0.1, 0.5], [0, 4.4, 0, 0.42], [0, 6.4, 0, 0.15]], 7);
  const puffs = Array.from({ length: 6 }, (_, k) => {
    const angle = (k / 6) * FULL_TURN;
    return { x: 2.2 * Math.sin(angle), y: 5.9 + 0.5 * (k % 2), z: 2.2 * Math.cos(angle), radius: 1.6 };
  });
  for (const { x, y, z } of puffs)
    // biome-ignore format: a table
    limb(bark, [[0.1, 3.4, 0, 0.26], [0.5 * x, 5, 0.5 * z, 0.18], [x, y, z, 0.08]], 4);
  const coat = { flat: 0.62, card: 1.5, cards: 16, core: 0.7 };
  crown(leaves, [...puffs, { x: 0, y: 6.9, z: 0, radius: 1.8 }], [0, 5.5, 0], random, coat);
  for (let k = 0; k < STRANDS; k++) {
    const outer = k % 3 > 0;
    strand(
      leaves,
      (k / STRANDS) * FULL_TURN,
      (outer ? 3.4 : 2.5) + 0.4 * random(),
      outer ? 6.2 : 5.6,
      3.2 + 2 * random(),
    );
  }
  for (const { positions } of [bark, leaves]) for (let i = 0; i < positions.length; i++) positions[i] /= HEIGHT;
  return writePlant([
    { material: 'Bark', mesh: bark },
    { material: 'Leaves', mesh: leaves, picture: leafCluster },
  ]);
}

export const rows: ArtRow[] = [{ path: '/models/nature/willow.glb', wave: 2, make: willow }];
