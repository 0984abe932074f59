import { weaponGripOffsets, weaponModelUrl, weaponSkinModels } from '../../../../src/game/content/models/weaponModels';
import type { ArtRow } from '../../pipeline/artRow';
import { sculpt, writeFigure } from '../kit/body';
import type { GlbNode } from '../kit/glb';
import { rotate, times, turn, turnBy, undo } from '../kit/maths';
import { stuffOf } from './fittings';
import { storeArms, storePalette } from './storeArms';

/**
 * The game moves each of these in the hand, by a table made for other shapes. Ours are modelled like all weapons, from the
 * grip upward, so their file undoes that.
 */
export function gripOf(name: string): Omit<GlbNode, 'name'> {
  const { position: [x, y, z] = [0, 0, 0], rotation: [a, b, c] = [0, 0, 0], scale = 1 } = weaponGripOffsets[name] ?? {};
  const back = undo(turnBy(turn(a), turnBy(turn(0, b), turn(0, 0, c))));
  const [tx, ty, tz] = times(rotate(back, [-x, y, -z]), -1 / scale);
  return {
    translation: [tx, ty, tz],
    rotation: [back[0], back[1], back[2], back[3]],
    scale: [1 / scale, 1 / scale, 1 / scale],
  };
}

export const rows: ArtRow[] = weaponSkinModels.map((name) => ({
  path: weaponModelUrl(name),
  wave: 3,
  make: () =>
    writeFigure('weapon', {
      pieces: sculpt(storeArms[name](), null),
      palette: storePalette(name),
      rig: null,
      stuff: stuffOf(name),
      under: { name: 'grip', ...gripOf(name) },
    }),
}));
