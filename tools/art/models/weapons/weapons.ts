import { weaponModelList, weaponModelUrl } from '../../../../src/game/content/models/weaponModels';
import type { ArtRow } from '../../pipeline/artRow';
import { sculpt, writeFigure } from '../kit/body';
import { armoury } from './armoury';
import { stuffOf, weaponPalette } from './fittings';

export const rows: ArtRow[] = weaponModelList.map((name) => ({
  path: weaponModelUrl(name),
  wave: 1,
  make: () =>
    writeFigure('weapon', {
      pieces: sculpt(armoury[name](), null),
      palette: weaponPalette,
      rig: null,
      stuff: stuffOf(name),
    }),
}));
