// The two delves: short runs for one or two, through rooms that are drawn anew each time.
import type { Point } from '../../shared/geometry';
import { keyedById } from '../../zones/keyedById';

export type DelveTierId = 'normal' | 'heroic';

interface DelveRewards {
  copperMin: number;
  copperMax: number;
  firstClearXp: number;
  repeatClearXp: number;
}

/** Its rewards stand for the delve's own. */
export interface DelveTier extends Partial<DelveRewards> {
  id: DelveTierId;
  label: string;
  /** Above 0 water and bosses hurt more too. */
  enemyLevelBonus: number;
  affixCount: number;
  /** What the tier's own rows of rewards come to, against the normal one's. */
  rewardMult: number;
  minPlayerLevel?: number;
}

export interface DelveDef {
  id: string;
  name: string;
  theme: 'crypt' | 'ruin';
  /** Its column in instance space. */
  index: number;
  minLevel: number;
  suggestedPlayers: number;
  maxPlayers: number;
  /** In the open world: where its keeper stands, and where one comes out. */
  doorPos: Point;
  modules: readonly string[];
  /** The least and the most rooms before the last. */
  moduleCount: readonly [number, number];
  finaleModuleId: string;
  bosses: readonly string[];
  objective: 'kill_boss';
  boardNpcId: string;
  autoCompanionId: string;
  enterText: string;
  leaveText: string;
  tiers: readonly DelveTier[];
  baseRewards: DelveRewards;
}

const normal: DelveTier = { id: 'normal', label: 'Normal', enemyLevelBonus: 0, affixCount: 0, rewardMult: 1 };
const heroic = { id: 'heroic', label: 'Heroic', enemyLevelBonus: 3, affixCount: 1, rewardMult: 1.3 } as const;

export const delveDefs = keyedById<DelveDef>({
  collapsed_reliquary: {
    name: 'The Collapsed Reliquary',
    theme: 'crypt',
    index: 0,
    minLevel: 7,
    suggestedPlayers: 2,
    maxPlayers: 2,
    doorPos: { x: -5, z: -52 },
    modules: ['reliquary_sunken_ossuary', 'reliquary_bell_niche', 'reliquary_saintless_hall'],
    moduleCount: [3, 3],
    finaleModuleId: 'reliquary_finale',
    bosses: ['deacon_varric'],
    objective: 'kill_boss',
    boardNpcId: 'brother_halven',
    autoCompanionId: 'companion_tessa',
    enterText: 'You go down the broken stair, and the dust below has kept the shape of other feet.',
    leaveText: 'You climb back to Brother Halven at the ruin, who counts you twice.',
    tiers: [
      normal,
      { ...heroic, minPlayerLevel: 9, firstClearXp: 1050, repeatClearXp: 650, copperMin: 16, copperMax: 24 },
    ],
    baseRewards: { copperMin: 8, copperMax: 14, firstClearXp: 700, repeatClearXp: 420 },
  },
  drowned_litany: {
    name: 'The Drowned Litany',
    theme: 'ruin',
    index: 1,
    minLevel: 12,
    suggestedPlayers: 2,
    maxPlayers: 2,
    doorPos: { x: -95, z: 505 },
    modules: [
      'litany_sluice',
      'litany_ledger',
      'litany_ring',
      'litany_baptistry',
      'litany_choir_loft',
      'litany_causeway',
    ],
    moduleCount: [3, 3],
    finaleModuleId: 'litany_apse',
    bosses: ['sister_nhalia_drowned_canticle'],
    objective: 'kill_boss',
    boardNpcId: 'brother_halven_marsh',
    autoCompanionId: 'companion_edda',
    enterText: 'You wade down into the drowned shrine, and somewhere ahead the water is singing.',
    leaveText: 'You climb back to Brother Halven at the edge of the marsh, and wring out your boots.',
    tiers: [
      normal,
      { ...heroic, minPlayerLevel: 14, firstClearXp: 1850, repeatClearXp: 1140, copperMin: 32, copperMax: 48 },
    ],
    baseRewards: { copperMin: 18, copperMax: 30, firstClearXp: 1250, repeatClearXp: 760 },
  },
});

export const delveList: readonly DelveDef[] = Object.values(delveDefs).sort((a, b) => a.index - b.index);

/** The delve whose board this person keeps. */
export const delveOfKeeper = (npcId: string): DelveDef | undefined =>
  delveList.find(({ boardNpcId }) => boardNpcId === npcId);

/** The first where the id is unknown. */
export const delveTierOf = ({ tiers }: DelveDef, tierId: string): DelveTier =>
  tiers.find(({ id }) => id === tierId) ?? tiers[0];
