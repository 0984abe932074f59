import { commonDecor } from '../../../../src/game/content/models/decor/common';
import { DUNGEON_GATE } from '../../../../src/game/content/models/sizes';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import * as camps from './camps';
import { decorRows } from './decorRows';
import * as farm from './farm';
import * as finds from './finds';
import * as ruins from './ruins';

const { dungeonGate, ...oldStones } = ruins;
const { barrel, ...campThings } = camps;

export const rows: ArtRow[] = [
  ...decorRows(commonDecor, { ...campThings, ...oldStones, ...farm, crateBarrel: barrel, reeds: finds.reeds }),
  modelRow('/models/dungeon/gate_dungeon.glb', dungeonGate, {
    size: [DUNGEON_GATE.width, DUNGEON_GATE.height, DUNGEON_GATE.depth],
  }),
  modelRow('/models/nature/gather_ore.glb', finds.ore, { bodyName: 'Rock' }),
  modelRow('/models/nature/gather_wood.glb', finds.wood, { bodyName: 'Bark' }),
  modelRow('/models/nature/gather_herb.glb', finds.herb, { bodyName: 'Leaves' }),
  modelRow('/models/nature/lilies.glb', finds.lilies),
  modelRow('/models/nature/fish.glb', finds.fish),
  modelRow('/models/quest/supply_crate.glb', finds.supplyCrate),
  modelRow('/models/quest/gravecaller_sigil.glb', finds.gravecallerSigil),
  modelRow('/models/quest/weathered_ledger_page.glb', finds.ledgerPage, { bodyName: 'Leaves' }),
  modelRow('/models/quest/morthen_grimoire.glb', finds.grimoire, { bodyName: 'Leaves' }),
];
