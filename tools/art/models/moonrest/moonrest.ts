import { moonrestDecor } from '../../../../src/game/content/models/decor/moonrest';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import * as gardens from './gardens';
import * as ground from './ground';
import * as houses from './houses';
import * as instrument from './instrument';

const builders = { ...gardens, ...ground, ...houses, ...instrument };

/** What is mostly petals is dressed and shaded as they are. */
const grown: ReadonlySet<string> = new Set(['bloomHouse', 'openInn', 'budChapel', 'bellStall']);

/** Beside its lights each model is one mesh: on little silver and few tiles no relief is worth a draw call. */
export const rows: ArtRow[] = Object.entries(moonrestDecor).map(([key, { url, size }]) => ({
  ...modelRow(url, builders[key as keyof typeof moonrestDecor], {
    size,
    bodyName: grown.has(key) ? 'Petal' : 'petals',
  }),
  wave: 2,
}));
