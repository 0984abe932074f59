// What only the second game has.
import { kal7ArcQuest } from '../../../src/game/content/kal7/arc/arcQuests';
import { kal7StageObjectivePoint } from '../../../src/game/content/kal7/arc/objectivePoints';
import { kal7ClassSkills } from '../../../src/game/content/kal7/skills/skills';
import { campaignRuns, isTrial } from '../../../src/game/sim/kal7/campaign/trials';
import { addMob } from '../../../src/game/sim/world/testWorld';
import type { Pair } from './pairing';
import type { State } from './state';

const TRIAL_QUEST = 'M04-Q05';
/**
 * An unknown quest gives no stages; then the index below is -1, and the place falls back to the
 * middle of the field.
 */
const stages = kal7ArcQuest(TRIAL_QUEST)?.stages ?? [];
const stageIndex = stages.findIndex(isTrial);

/**
 * Sets a wolf two yards from him along z and gives back its id, for the states that need a foe.
 */
function facingWolf({ world, unit, guests }: Pair): number {
  const wolf = addMob(world, 'forest_wolf', { x: unit.pos.x, z: unit.pos.z + 2 });
  // With a million health it outlasts any blow struck while the state is held, so the fight
  // doesn't end by itself.
  wolf.hp = wolf.maxHp = 1e6;
  // As a guest it also has its loot counted by goodsOf.
  guests.push(wolf.id);
  return wolf.id;
}

export const kal7States = {
  'fighting by itself': {
    game: 'kal7',
    begin: ({ seat }) => seat.setKal7AutoBattle(true),
    holds: ({ record }) => record.autoBattle?.mode === 'battle',
  },
  'questing by itself': {
    game: 'kal7',
    begin: ({ seat }) => seat.setKal7AutoQuest(true),
    holds: ({ record }) => record.kal7AutoQuest !== undefined,
  },
  'striking on and on': {
    game: 'kal7',
    begin(pair) {
      // The target has to be chosen before the attack starts, as startAutoAttack is told of none.
      pair.seat.targetEntity(facingWolf(pair));
      pair.seat.startAutoAttack();
    },
    holds: ({ record }) => record.kal7TargetCombat !== undefined,
  },
  'using a skill': {
    game: 'kal7',
    // The wolf is called in while the arguments are worked out, so it stands there before the
    // skill is cast.
    begin: (pair) => pair.seat.kal7CastSkill(kal7ClassSkills(1)[0].skillId, facingWolf(pair)),
    holds: ({ unit }) => unit.kal7PendingImpacts !== undefined,
  },
  'in a trial': {
    game: 'kal7',
    befalls: true,
    place: () => kal7StageObjectivePoint(TRIAL_QUEST, stages[stageIndex], 0) ?? { x: 0, z: 0 },
    begin({ record }) {
      // Written straight into his record, as if the earlier stages were done. No trial is opened
      // here: holds waits for a run that has him as its owner.
      const state = { questId: TRIAL_QUEST, state: 'active', stageIndex, stageProgress: 0 } as const;
      record.kal7ArcQuests = { ...record.kal7ArcQuests, [TRIAL_QUEST]: state };
    },
    holds: ({ world, pid }) => [...campaignRuns(world.ctx).values()].some(({ ownerPid }) => ownerPid === pid),
  },
} satisfies Record<string, State>;
