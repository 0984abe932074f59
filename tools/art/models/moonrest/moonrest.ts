import { moonrestDecor } from '../../../../src/game/content/models/decor/moonrest';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import * as gardens from './gardens';
import * as ground from './ground';
import * as houses from './houses';
import * as instrument from './instrument';

const builders = { ...gardens, ...ground, ...houses, ...instrument };

/** Petals, silver and tiles are all as smooth as each other, so each model is one mesh beside its lights. */
export const rows: ArtRow[] = Object.entries(moonrestDecor).map(([key, { url, size }]) => ({
  ...modelRow(url, builders[key as keyof typeof moonrestDecor], { size, bodyName: 'petals' }),
  wave: 2,
}));
