import type { Point } from '../shared/geometry';
import { keyedById } from '../zones/keyedById';

/** So far only what the overworld shows of a dungeon: its door. */
export interface DungeonDef {
  id: string;
  name: string;
  /** Its column in instance space. */
  index: number;
  doorPos: Point;
  /** False: it is entered from elsewhere. */
  overworldDoor?: boolean;
  /** The entrance is a building's own door. */
  staticDoor?: boolean;
  entry: Point;
  exitOffset: Point;
  interior: string;
  /** Who stands inside, in the frame of its origin. */
  spawns: (Point & { mobId: string })[];
  tombDressing?: 'coffins' | 'cargo';
  suggestedPlayers: number;
  enterText: string;
  leaveText: string;
}

export const dungeonDefs = keyedById<DungeonDef>({
  hollow_crypt: {
    name: 'The Hollow Crypt',
    index: 0,
    doorPos: { x: 80, z: 90 },
    entry: { x: 0, z: -2 },
    exitOffset: { x: 0, z: -6 },
    interior: 'crypt',
    spawns: [],
    tombDressing: 'coffins',
    suggestedPlayers: 5,
    enterText: 'You go down into air that nobody has breathed for a long time.',
    leaveText: 'You climb out among the broken columns, and the birds have not stopped.',
  },
});

/** Read by the training dummies. */
export const raidBossLines = { minLevel: 20, maxLevel: 20, attackSpeed: 2.6, armorPerLevel: 42 };
export const heroicDungeonTuning = {
  nythraxis_boss_arena: { level: 22, armorMultiplier: 1.2, marksPerParticipant: 3 },
};
