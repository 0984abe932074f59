// The classic land as it lies before a KAL7 character without the campaign: one man with a quest, and the wolves about it.
import { worldPassages } from '../../activeWorld';
import { builtinWorld } from '../../builtinWorld';
import type { WorldAssembly } from '../../zones/assembly';
import type { SpawnCamp } from '../../zones/mob';
import type { NpcDef } from '../../zones/npcDef';
import { KAL7_STARTER_WOLF } from '../mobTemplates';
import { kal7LegacyQuest } from './legacyQuest';

const tarek: NpcDef = {
  id: kal7LegacyQuest.giverTemplateId,
  name: 'Tarek Duas Pontes',
  title: 'Bridge Keeper',
  pos: { x: 4.5, z: 5.5 },
  facing: Math.PI,
  color: 0x8a6d3b,
  questIds: [],
  greeting: 'Mind the edge, $N. People only ever look at the far side.',
  vendorItems: ['baked_bread', 'spring_water', 'minor_healing_potion', 'minor_mana_potion'],
};

const wolves = ([x, z, count]: readonly [number, number, number]): SpawnCamp => ({
  mobId: KAL7_STARTER_WOLF,
  center: { x, z },
  radius: 14,
  count,
});

export function kal7LegacyWorld(): WorldAssembly {
  const [home, ...others] = builtinWorld.zones;
  return {
    ...builtinWorld,
    zones: [{ ...home, welcome: 'Tarek Duas Pontes stands by the well, and would like a word with you.' }, ...others],
    npcs: { [tarek.id]: tarek },
    camps: (
      [
        [32, 68, 4],
        [-26, 76, 4],
        [8, 98, 3],
      ] as const
    ).map(wolves),
    travelPortals: [...worldPassages],
    groundObjects: [{ itemId: 'kal7_object_clue_magnifier', name: 'Clue', positions: [...kal7LegacyQuest.sites] }],
    services: { ...builtinWorld.services, stations: [], noticeboards: [], musterBoards: [] },
  };
}
