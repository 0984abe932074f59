import { moonrestDecor } from '../../../../src/game/content/models/decor/moonrest';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import * as gardens from './gardens';
import * as ground from './ground';
import * as houses from './houses';
import * as instrument from './instrument';

const builders = { ...gardens, ...ground, ...houses, ...instrument };

type Key = keyof typeof moonrestDecor;

/** What is mostly petals is dressed and shaded as they are. */
const grown: ReadonlySet<Key> = new Set<Key>(['bloomHouse', 'openInn', 'budChapel', 'bellStall']);

/** Beside its lights each model is one mesh: on little silver and few tiles no relief is worth a draw call. */
export const rows: ArtRow[] = (Object.keys(moonrestDecor) as Key[]).map((key) => {
  const { url, size } = moonrestDecor[key];
  return { ...modelRow(url, builders[key], { size, bodyName: grown.has(key) ? 'Petal' : 'smooth' }), wave: 2 };
});
