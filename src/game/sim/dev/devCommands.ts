// The lines that begin with `/dev`. The tools ask nothing about their caller: `runDevCommand` is the one gate.

import { worldBounds } from '../../content/builtinWorld';
import { talentDefs } from '../../content/classes/talentDefs';
import { dungeonDefs } from '../../content/instances/dungeonDefs';
import { itemDefs } from '../../content/items/itemDefs';
import { GATHERING_CAPS } from '../../content/professions/gatheringCaps';
import { professionChoices } from '../../content/professions/standing';
import { LOG_COLORS } from '../../content/shared/colors';
import { isDungeonDifficulty } from '../../content/shared/constants';
import { MAX_LEVEL } from '../../content/shared/formulas';
import type { Point } from '../../content/shared/geometry';
import { fillPlaceholders, type TextValues } from '../../content/shared/placeholders';
import { own } from '../../content/shared/records';
import { mobTemplates } from '../../content/zones/allMobs';
import { questDefs } from '../../content/zones/allQuests';
import { cancelProfessionCast } from '../casting/advanceCast';
import type { Asker } from '../chat/chat';
import { applyTalentBuild } from '../classes/talents';
import { finderMessages } from '../finder/messages';
import { setDungeonDifficulty } from '../instances/difficulty';
import { enterDungeonDoor } from '../instances/doors';
import { addItem } from '../items/bags';
import { bestEpicGear, grantGearKit, wearGear } from '../items/gearKits';
import { placeOnGround } from '../movement/ground';
import { findNearestStandablePoint } from '../movement/paths';
import { bringPetsAlong } from '../pets/savedPet';
import { acceptQuestForPlayer } from '../quests/log';
import { fillObjectives } from '../quests/objectives';
import { setPlayerLevel } from '../world/population/players';
import { logLine } from '../world/replies';
import { worldMessages } from '../world/worldMessages';
import { devMessages } from './messages';
import { seedDungeonFinderDev, startCascadePlaytest, startDevSandbox } from './scenes';
import { despawnDevSpawns, resetCombatAndThreat, spawnDevBot, spawnDevMobs } from './spawns';

const MOST_ITEMS = 200;
const MOST_GOLD = 1_000_000;
const COPPER_PER_GOLD = 10_000;
const RAID_ID = 'nythraxis_boss_arena';
/** Far enough from a door not to be taken for walking into it. */
const BEFORE_DOOR = 6; // yards

interface DevCommand {
  /** Its values, as the usage line shows them. */
  values: string;
  /** Answers its line; nothing, and no change, when a value is wrong. */
  run(asker: Asker, ...values: (string | undefined)[]): string | undefined;
}

const say = (template: string, values?: TextValues) => fillPlaceholders(template, values);

function within(typed: string | undefined, min: number, max: number): number | undefined {
  const value = /^-?\d+(\.\d+)?$/.test(typed ?? '') ? Number(typed) : Number.NaN;
  return value >= min && value <= max ? value : undefined;
}

function counted(typed: string | undefined, max: number): number | undefined {
  return /^\d+$/.test(typed ?? '') ? within(typed, 1, max) : undefined;
}

function carry({ ctx, unit }: Asker, { x, z }: Point): void {
  cancelProfessionCast(ctx, unit);
  placeOnGround(ctx, unit, x, z);
  bringPetsAlong(ctx, unit);
}

/** Gear is asked for at the top level, in the given specialisation or in his own. */
function dress(asker: Asker, spec: string | undefined, wear: () => number): string | undefined {
  const { ctx, pid, record } = asker;
  if (spec && !talentDefs[record.cls].specs.some(({ id }) => id === spec)) return;
  resetCombatAndThreat(ctx, asker.unit);
  setPlayerLevel(ctx, pid, MAX_LEVEL);
  if (spec && !applyTalentBuild(ctx, pid, { ...record.talents, spec })) return worldMessages.cannotDoThat;
  return say(devMessages.dressed, { count: wear() });
}

function visit(asker: Asker, dungeonId: string, difficulty: string): string | undefined {
  if (!isDungeonDifficulty(difficulty)) return;
  const { ctx, pid } = asker;
  const dungeon = own(dungeonDefs, dungeonId);
  if (!dungeon || dungeon.internalOnly) return devMessages.noSuchPlace;
  const { x, z } = dungeon.doorPos;
  carry(asker, findNearestStandablePoint(ctx.cfg.seed, { x, z: z - BEFORE_DOOR }));
  setDungeonDifficulty(ctx, pid, difficulty);
  enterDungeonDoor(ctx, pid, dungeonId, true);
  return say(devMessages.atDoor, { dungeon: dungeon.name });
}

function seed(mode: Parameters<typeof seedDungeonFinderDev>[2]): DevCommand {
  return {
    values: '',
    run({ ctx, unit }) {
      const { spawned, note } = seedDungeonFinderDev(ctx, unit, mode);
      if (note === 'ok') return say(devMessages.seeded, { count: spawned });
      return note === 'needRoles' ? finderMessages.needsRole : devMessages.noneEligible;
    },
  };
}

const DEV_COMMANDS: Record<string, DevCommand> = {
  level: {
    values: '<1-20>',
    run({ ctx, pid }, typed) {
      const level = counted(typed, MAX_LEVEL);
      if (!level) return;
      setPlayerLevel(ctx, pid, level);
      return say(devMessages.level, { level });
    },
  },
  spawn: {
    values: '<creature> [count] [level]',
    run({ ctx, pid }, id = '', typedCount = '1', typedLevel = undefined) {
      const template = own(mobTemplates, id);
      const count = counted(typedCount, Number.MAX_SAFE_INTEGER);
      const level = counted(typedLevel, MAX_LEVEL);
      if (!template || !count || (typedLevel && !level)) return;
      const { length } = spawnDevMobs(ctx, pid, id, count, level);
      return say(devMessages.spawned, { count: length, mob: template.name });
    },
  },
  despawn: {
    values: '',
    run: ({ ctx, pid }) => say(devMessages.despawned, { count: despawnDevSpawns(ctx, pid, 'spawned') }),
  },
  despawntarget: {
    values: '',
    run: ({ ctx, pid }) => say(devMessages.despawned, { count: despawnDevSpawns(ctx, pid, 'target') }),
  },
  combat: {
    values: '',
    run({ ctx, unit }) {
      resetCombatAndThreat(ctx, unit);
      return devMessages.combat;
    },
  },
  give: {
    values: '<item> [count]',
    run({ ctx, pid }, id = '', typed = '1') {
      const item = own(itemDefs, id);
      const count = counted(typed, MOST_ITEMS);
      if (!item || !count) return;
      addItem(ctx, pid, id, count);
      return say(devMessages.given, { count, item: item.name });
    },
  },
  kit: {
    values: '[specialization]',
    run: (asker, spec) => dress(asker, spec, () => grantGearKit(asker.ctx, asker.pid)?.slots ?? 0),
  },
  biskit: {
    values: '[specialization]',
    run(asker, spec) {
      const { ctx, record } = asker;
      return dress(asker, spec, () => wearGear(ctx, record, bestEpicGear(record.cls, record.talents.spec)));
    },
  },
  gold: {
    values: '<gold>',
    run({ record }, typed) {
      const count = counted(typed, MOST_GOLD);
      if (!count) return;
      record.copper += count * COPPER_PER_GOLD;
      return say(devMessages.gold, { count });
    },
  },
  quest: {
    values: '<quest>',
    run({ ctx, record }, id = '') {
      const quest = own(questDefs, id);
      if (!quest) return;
      const choice = quest.completionEffect && professionChoices(quest.completionEffect, record.archetype)[0];
      if (!record.questLog.has(id)) acceptQuestForPlayer(ctx, record, quest, choice);
      const entry = record.questLog.get(id);
      if (entry) fillObjectives(ctx, record, quest, entry);
      return say(entry ? devMessages.questReady : devMessages.questRefused, { title: quest.name });
    },
  },
  gather: {
    values: '<profession> <amount>',
    run({ record }, id = '', typed = undefined) {
      const cap = own(GATHERING_CAPS, id);
      const amount = counted(typed, Number.MAX_SAFE_INTEGER);
      if (!cap || !amount) return;
      const count = Math.min(cap, (record.gatheringProficiency.get(id) ?? 0) + amount);
      record.gatheringProficiency.set(id, count);
      return say(devMessages.gathered, { words: id, count: Math.floor(count) });
    },
  },
  teleport: {
    values: '<x> <z>',
    run(asker, typedX, typedZ) {
      const x = within(typedX, worldBounds.minX, worldBounds.maxX);
      const z = within(typedZ, worldBounds.minZ, worldBounds.maxZ);
      if (x === undefined || z === undefined) return;
      carry(asker, { x, z });
      return say(devMessages.teleported, { x, z });
    },
  },
  dungeon: {
    values: '<dungeon> [normal|heroic]',
    run: (asker, id, difficulty = 'normal') => (id ? visit(asker, id, difficulty) : undefined),
  },
  raid: { values: '[heroic|normal]', run: (asker, difficulty = 'heroic') => visit(asker, RAID_ID, difficulty) },
  bot: {
    values: '<name>',
    run({ ctx, unit }, player = '') {
      if (!/^\p{L}[\p{L}\d]{1,15}$/u.test(player)) return;
      return spawnDevBot(ctx, unit, player) < 0 ? devMessages.nameTaken : say(devMessages.bot, { player });
    },
  },
  sandbox: {
    values: '',
    run({ ctx, unit }) {
      const count = startDevSandbox(ctx, unit);
      return count > 0 ? say(devMessages.sandbox, { count }) : devMessages.noRoomForBots;
    },
  },
  cascade: {
    values: '',
    run: ({ ctx, unit }) => (startCascadePlaytest(ctx, unit) ? devMessages.cascade : devMessages.noRoomForBots),
  },
  finder: seed('dungeon'),
  finderraid: seed('raid'),
  finderboard: seed('board'),
};

/** False for whoever may not use them, who is then told no more than of any word that means nothing. */
export function runDevCommand(asker: Asker, text: string): boolean {
  const { ctx, pid } = asker;
  if (!ctx.devCommands || !ctx.cfg.admitDevCommand?.(pid, text)) return false;
  const [word, ...values] = text.split(' ');
  const id = word.toLowerCase();
  const command = own(DEV_COMMANDS, id);
  const answer = command?.run(asker, ...values);
  if (answer) logLine(ctx, pid, LOG_COLORS.system, answer);
  else if (command) ctx.error(pid, say(devMessages.usage, { words: `${id} ${command.values}` }));
  else ctx.notice(pid, say(devMessages.commands, { words: Object.keys(DEV_COMMANDS).join(', ') }));
  return true;
}
