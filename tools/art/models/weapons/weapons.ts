import type { ArmorRank } from '../../../../src/game/content/models/bodyParts';
import { type WeaponModel, weaponModelList, weaponModelUrl } from '../../../../src/game/content/models/weaponModels';
import type { ArtRow } from '../../pipeline/artRow';
import { sculpt, writeFigure } from '../kit/body';
import { armoury } from './armoury';
import { stuffOf, weaponPalette } from './fittings';
import { ranked } from './ranks';

export const weaponRow = (name: WeaponModel, rank?: ArmorRank): ArtRow => ({
  path: weaponModelUrl(name, rank),
  wave: 1,
  make: () =>
    writeFigure('weapon', {
      pieces: sculpt(ranked(name, armoury[name](), rank ?? 'common'), null),
      palette: weaponPalette,
      rig: null,
      stuff: stuffOf(name),
    }),
});

export const rows: ArtRow[] = weaponModelList.map((name) => weaponRow(name));
