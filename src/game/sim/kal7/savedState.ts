// What is kept of a KAL7 character, read back with suspicion: a field that fails its check is dropped, as if he had never
// had it, and takes no other with it.

import { type Kal7ArcQuestState, kal7ArcQuest } from '../../content/kal7/arc/arcQuests';
import { kal7LegacyQuest } from '../../content/kal7/arc/legacyQuest';
import { kal7CodexCollectionById } from '../../content/kal7/collections/codex';
import { KAL7_CONFIRMED_GRADE } from '../../content/kal7/collections/grades';
import { kal7MountDef, kal7Mounts } from '../../content/kal7/collections/mounts';
import { kal7SpiritDef } from '../../content/kal7/collections/spirits';
import { kal7AffixFamilies, kal7PenetrationStatus } from '../../content/kal7/gear/affixes';
import {
  KAL7_GEAR_RANKS,
  type Kal7AttributePair,
  type Kal7EquipmentDef,
  kal7EquipmentById,
} from '../../content/kal7/gear/equipment';
import { kal7Achievements } from '../../content/kal7/growth/achievements';
import { KAL7_MERIDIAN_LEVELS, KAL7_SOLITUDE_LEVELS, kal7SolitudeBranches } from '../../content/kal7/growth/training';
import { KAL7_MAX_SKILL_LEVEL } from '../../content/kal7/levelScale';
import { isKal7MaterialKey, KAL7_COUNT_CAP } from '../../content/kal7/materials';
import type {
  AutoBattleState,
  Kal7ArcRewards,
  Kal7CodexState,
  Kal7DungeonTickets,
  Kal7EquipmentInstance,
  Kal7FollowedQuest,
  Kal7LegacyQuestState,
  Kal7MountState,
  Kal7PendingRoll,
  Kal7SavedState,
  Kal7SpiritState,
} from '../../content/kal7/playerState';
import { kal7SkillById } from '../../content/kal7/skills/skills';
import { clamp } from '../../content/shared/numbers';
import { isRecord } from '../../content/shared/records';

const FAR_AWAY = 1_000_000; // yards
const WIDEST_CIRCLE = 500;
const HIGHEST_ROLL_TIER = 26;
/** A piece takes over what was rolled on any other of its slot, so tier and grade are those of the last rank. */
const HIGHEST_ROLL = HIGHEST_ROLL_TIER + 2 * KAL7_GEAR_RANKS.length;
const MOST_AFFIXES = { enchantment: 2, blessing: 3 } as const;
const TICKET_TYPE = 3;
const DAILY_TICKETS = 2;
const DAY = 86_400_000;
const DAILY_RESET = 5 * 3_600_000; // after midnight, UTC
const LEDGER_LIMIT = 2000; // entries of one list

type Raw = Record<string, unknown>;

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);
const isCount = (value: unknown): value is number => Number.isSafeInteger(value) && (value as number) >= 0;

/** The entries that pass; none left means that there is no field. */
function sifted<Value>(
  raw: unknown,
  read: (value: unknown, key: string) => Value | undefined,
): Record<string, Value> | undefined {
  if (!isRecord(raw)) return undefined;
  const kept = Object.entries(raw).flatMap(([key, value]) => {
    const sound = read(value, key);
    return sound === undefined ? [] : [[key, sound] as const];
  });
  return kept.length > 0 ? Object.fromEntries(kept) : undefined;
}

const positiveCount = (value: unknown): number | undefined =>
  isNumber(value) && value >= 1 ? Math.min(KAL7_COUNT_CAP, Math.floor(value)) : undefined;

function distinctTexts(raw: unknown, accepts: (text: string) => boolean): string[] | undefined {
  if (!Array.isArray(raw)) return undefined;
  const kept = [...new Set(raw.filter((text): text is string => typeof text === 'string' && accepts(text)))];
  return kept.length > 0 ? kept.slice(0, LEDGER_LIMIT) : undefined;
}

export function parseAutoBattle(raw: unknown): AutoBattleState | undefined {
  if (!isRecord(raw)) return undefined;
  const { mode, anchorX, anchorZ, acquireRadiusYards, suspended } = raw;
  if ((mode !== 'off' && mode !== 'battle') || typeof suspended !== 'boolean') return undefined;
  if (!isNumber(anchorX) || !isNumber(anchorZ) || !isNumber(acquireRadiusYards)) return undefined;
  if (Math.abs(anchorX) > FAR_AWAY || Math.abs(anchorZ) > FAR_AWAY) return undefined;
  if (acquireRadiusYards < 1 || acquireRadiusYards > WIDEST_CIRCLE) return undefined;
  return { mode, anchorX, anchorZ, acquireRadiusYards, suspended };
}

function parseAutoPotion(raw: unknown): { health: number; mana: number } | undefined {
  if (!isRecord(raw) || !isNumber(raw.health) || !isNumber(raw.mana)) return undefined;
  return { health: clamp(raw.health, 0, 100), mana: clamp(raw.mana, 0, 100) };
}

export function parseKal7DisabledAutoSkills(raw: unknown, classId: number): number[] | undefined {
  if (!Array.isArray(raw)) return undefined;
  const kept = new Set(raw.filter((id) => Number.isSafeInteger(id) && kal7SkillById(id)?.classId === classId));
  return kept.size > 0 ? [...kept].sort((a, b) => a - b) : undefined;
}

export function parseKal7Affixes(raw: unknown, most: number, item: Kal7EquipmentDef): Kal7AttributePair[] | undefined {
  if (!Array.isArray(raw)) return undefined;
  const families = kal7AffixFamilies(item.classId, item.equipSlot);
  const pairs: Kal7AttributePair[] = [];
  const taken = new Set<number>();
  for (const pair of raw) {
    if (pairs.length >= most) break;
    if (!Array.isArray(pair) || pair.length !== 2 || !Number.isInteger(pair[0]) || !isNumber(pair[1])) continue;
    const [storedId, value] = pair as [number, number];
    const statusId = storedId === 0 ? kal7PenetrationStatus(item.equipSlot) : storedId;
    const caps = families
      .filter((family) => family.statusId === statusId)
      .map(({ unit, max }) => (unit === 'flat' ? max * HIGHEST_ROLL : max));
    if (value < 1 || value > Math.max(0, ...caps) || (storedId !== 0 && taken.has(statusId))) continue;
    taken.add(statusId);
    pairs.push([storedId, Math.floor(value)]);
  }
  return pairs.length > 0 ? pairs : undefined;
}

function parsePendingRoll(raw: unknown, item: Kal7EquipmentDef): Kal7PendingRoll | undefined {
  if (!isRecord(raw)) return undefined;
  const { rollId, layer } = raw;
  if ((layer !== 'enchantment' && layer !== 'blessing') || typeof rollId !== 'string') return undefined;
  const affixes = parseKal7Affixes(raw.affixes, MOST_AFFIXES[layer], item);
  return affixes && rollId.length > 0 && rollId.length <= 128 ? { rollId, layer, affixes } : undefined;
}

export function parseKal7EquipmentInstances(
  raw: unknown,
  classId: number,
): Record<number, Kal7EquipmentInstance> | undefined {
  return sifted(raw, (value, key) => {
    const item = kal7EquipmentById(Number(key));
    if (item?.classId !== classId || !isRecord(value) || value.itemId !== item.itemId) return undefined;
    const { enhancement } = value;
    const inRange = isNumber(enhancement) && enhancement >= 0 && enhancement <= item.maxEnhancementLevel;
    const layers = isRecord(value.affixes) ? value.affixes : {};
    const enchantment = parseKal7Affixes(layers.enchantment, MOST_AFFIXES.enchantment, item);
    const blessing = parseKal7Affixes(layers.blessing, MOST_AFFIXES.blessing, item);
    const pendingRoll = parsePendingRoll(value.pendingRoll, item);
    return {
      itemId: item.itemId,
      enhancement: inRange ? Math.floor(enhancement) : 0,
      ...(value.destroyed === true && { destroyed: true as const }),
      ...((enchantment || blessing) && {
        affixes: { ...(enchantment && { enchantment }), ...(blessing && { blessing }) },
      }),
      ...(pendingRoll && { pendingRoll }),
    };
  });
}

/** Only what he has, whole, in the slot that it is made for. */
function parseEquipment(
  raw: unknown,
  instances: Record<number, Kal7EquipmentInstance> | undefined,
): Record<number, number> | undefined {
  return sifted(raw, (value, slot) => {
    const item = isNumber(value) ? kal7EquipmentById(value) : undefined;
    const instance = item && instances?.[item.itemId];
    return instance && !instance.destroyed && String(item.equipSlot) === slot ? item.itemId : undefined;
  });
}

interface CollectionReader {
  find: (id: string) => { id: string; grade: number } | undefined;
  mostDiscovered: number;
  mostPending: number;
  entryKey: 'mountId' | 'spiritId';
  equippedKey: 'equippedMountId' | 'equippedSpiritId';
}

const mountReader: CollectionReader = {
  find: kal7MountDef,
  mostDiscovered: kal7Mounts.length,
  mostPending: 128,
  entryKey: 'mountId',
  equippedKey: 'equippedMountId',
};
const spiritReader: CollectionReader = {
  find: kal7SpiritDef,
  mostDiscovered: Number.POSITIVE_INFINITY,
  mostPending: 256,
  entryKey: 'spiritId',
  equippedKey: 'equippedSpiritId',
};

function parseCollection(raw: unknown, reader: CollectionReader): Raw | undefined {
  if (!isRecord(raw)) return undefined;
  const { find, entryKey, equippedKey } = reader;
  const owned = sifted(raw.owned, (value, id) => (find(id) ? positiveCount(value) : undefined));
  const known = distinctTexts(raw.discovered, (id) => find(id) !== undefined) ?? [];
  const discovered = [...new Set([...known, ...Object.keys(owned ?? {})])].slice(0, reader.mostDiscovered);
  const seen = new Set<string>();
  const pending = (Array.isArray(raw.pending) ? raw.pending : []).flatMap((entry) => {
    if (!isRecord(entry) || typeof entry.id !== 'string' || typeof entry[entryKey] !== 'string') return [];
    const id = reader === mountReader ? entry.id.slice(0, 96) : entry.id;
    const row = find(entry[entryKey]);
    const sound = row && row.grade >= KAL7_CONFIRMED_GRADE && row.grade === entry.grade;
    if (!sound || id.length === 0 || id.length > 96 || seen.has(id)) return [];
    seen.add(id);
    return [{ id, [entryKey]: row.id, grade: row.grade }];
  });
  const next = raw.nextPendingId;
  const nextPendingId = Number.isSafeInteger(next) && (next as number) > 0 ? next : undefined;
  if (!owned && discovered.length === 0 && pending.length === 0 && !nextPendingId) return undefined;
  const equipped = raw[equippedKey];
  return {
    ...(owned && { owned }),
    ...(discovered.length > 0 && { discovered }),
    ...(typeof equipped === 'string' && owned && Object.hasOwn(owned, equipped) && { [equippedKey]: equipped }),
    ...(pending.length > 0 && { pending: pending.slice(0, reader.mostPending) }),
    ...(nextPendingId !== undefined && { nextPendingId }),
  };
}

export function parseKal7Mounts(raw: unknown): Kal7MountState | undefined {
  return parseCollection(raw, mountReader) as Kal7MountState | undefined;
}

export function parseKal7Spirits(raw: unknown): Kal7SpiritState | undefined {
  return parseCollection(raw, spiritReader) as Kal7SpiritState | undefined;
}

function parseLevels(raw: unknown, count: number, highest: number): number[] {
  const levels = Array.isArray(raw) ? raw : [];
  return Array.from({ length: count }, (_, index) =>
    isCount(levels[index]) && levels[index] <= highest ? levels[index] : 0,
  );
}

function parseTraining(raw: unknown): Kal7SavedState['kal7Training'] {
  if (!isRecord(raw) || raw.version !== 1) return undefined;
  const vessel = isRecord(raw.solitude) ? raw.solitude.conceptionVessel : undefined;
  return {
    version: 1,
    constitution: parseLevels(raw.constitution, 7, KAL7_MERIDIAN_LEVELS),
    innerForce: parseLevels(raw.innerForce, 4, KAL7_MERIDIAN_LEVELS),
    ...(Array.isArray(vessel) && {
      solitude: { conceptionVessel: parseLevels(vessel, kal7SolitudeBranches.length, KAL7_SOLITUDE_LEVELS) },
    }),
  };
}

export function parseCodexState(raw: unknown): Kal7CodexState | undefined {
  if (!isRecord(raw) || raw.version !== 1) return undefined;
  const registered = sifted(raw.registered, (counts, id) => {
    const collection = kal7CodexCollectionById(id);
    if (collection?.registration !== 'manual') return undefined;
    return sifted(counts, (count, requirementId) => {
      const row = collection.requirements.find((each) => each.kind === 'material' && each.id === requirementId);
      if (row?.kind !== 'material' || !isNumber(count) || count < 1) return undefined;
      return Math.min(row.requiredCount, Math.floor(count));
    });
  });
  return registered && { version: 1, registered };
}

export function parseKal7ArcRewards(raw: unknown): Kal7ArcRewards | undefined {
  if (!isRecord(raw)) return undefined;
  const any = (): boolean => true;
  const ledger: Kal7ArcRewards = {
    items: sifted(raw.items, positiveCount),
    recipes: distinctTexts(raw.recipes, any),
    systems: distinctTexts(raw.systems, any),
    cosmetics: distinctTexts(raw.cosmetics, any),
    tickets: sifted(raw.tickets, positiveCount),
    guarantees: sifted(raw.guarantees, positiveCount),
    claimedGrantIds: distinctTexts(raw.claimedGrantIds, any),
    professionXp: positiveCount(raw.professionXp),
    recipeFragments: positiveCount(raw.recipeFragments),
    cityReputation: positiveCount(raw.cityReputation),
    xpLedgerVersion: raw.xpLedgerVersion === 1 ? 1 : undefined,
  };
  return present(ledger);
}

/** Without the fields that hold nothing; undefined when none is left. */
function present<Fields extends object>(fields: Fields): Fields | undefined {
  const kept = Object.entries(fields).filter(([, value]) => value !== undefined);
  return kept.length > 0 ? (Object.fromEntries(kept) as Fields) : undefined;
}

export function parseKal7DungeonTickets(raw: unknown): Kal7DungeonTickets | undefined {
  if (!isRecord(raw) || raw.ticketType !== TICKET_TYPE || !isNumber(raw.count) || !isNumber(raw.resetAtMs)) {
    return undefined;
  }
  return {
    ticketType: TICKET_TYPE,
    count: clamp(Math.floor(raw.count), 0, DAILY_TICKETS),
    resetAtMs: Math.max(0, Math.floor(raw.resetAtMs)),
  };
}

export function kal7LastDailyReset(nowMs: number): number {
  const now = Number.isFinite(nowMs) ? Math.max(0, nowMs) : 0;
  return Math.max(0, Math.floor((now - DAILY_RESET) / DAY) * DAY + DAILY_RESET);
}

/** Filled up, never added to, once the reset has passed. */
export function refreshKal7DungeonTickets(saved: unknown, nowMs: number): Kal7DungeonTickets {
  const tickets = parseKal7DungeonTickets(saved);
  const reset = kal7LastDailyReset(nowMs);
  if (tickets && tickets.resetAtMs >= reset) return tickets;
  return { ticketType: TICKET_TYPE, count: DAILY_TICKETS, resetAtMs: reset };
}

export function parseKal7Quests(raw: unknown): Record<string, Kal7LegacyQuestState> | undefined {
  return sifted(raw, (value, id) => {
    if (id !== kal7LegacyQuest.id || !isRecord(value)) return undefined;
    const { state } = value;
    if (state !== 'active' && state !== 'ready' && state !== 'done') return undefined;
    const sites = kal7LegacyQuest.sites.map((_, index) => index);
    const found = Array.isArray(value.inspected) ? value.inspected : [];
    const inspected = sites.filter((index) => found.includes(index));
    return { state: inspected.length === sites.length ? state : 'active', inspected };
  });
}

const DAY_TEXT = /^\d{4}-\d{2}-\d{2}$/;

export function parseKal7ArcQuests(raw: unknown): Record<string, Kal7ArcQuestState> | undefined {
  return sifted(raw, (value, questId) => {
    const quest = kal7ArcQuest(questId);
    if (!quest || !isRecord(value) || value.questId !== questId) return undefined;
    const { state, stageIndex, stageProgress, completedDay } = value;
    if (state !== 'active' && state !== 'ready' && state !== 'done') return undefined;
    if (!isCount(stageIndex) || !Number.isInteger(stageProgress)) return undefined;
    const pool = quest.objectivePoolSelection ?? 0;
    const listed: unknown[] = Array.isArray(value.selectedStageIndexes) ? value.selectedStageIndexes : [];
    const drawn = [...new Set(listed)].filter(
      (index): index is number => isCount(index) && index < quest.stages.length,
    );
    if (pool > 0 && drawn.length !== pool) return undefined;
    const count = pool > 0 ? pool : quest.stages.length;
    if (state === 'active' ? stageIndex >= count : stageIndex !== count) return undefined;
    return {
      questId,
      state,
      stageIndex,
      stageProgress: clamp(stageProgress as number, 0, KAL7_COUNT_CAP),
      ...(pool > 0 && { selectedStageIndexes: drawn }),
      ...(state === 'done' && typeof completedDay === 'string' && DAY_TEXT.test(completedDay) && { completedDay }),
    };
  });
}

/** Its phase follows from how far the quest itself has come. */
export function parseKal7AutoQuest(
  raw: unknown,
  quests: Kal7SavedState['kal7Quests'],
  arcQuests: Kal7SavedState['kal7ArcQuests'],
): Kal7FollowedQuest | undefined {
  if (!isRecord(raw) || typeof raw.questId !== 'string' || typeof raw.suspended !== 'boolean') return undefined;
  const { questId, phase, siteIndex, suspended } = raw;
  if ((phase !== 'to-giver' && phase !== 'to-site' && phase !== 'return') || !isCount(siteIndex)) return undefined;
  const flags = {
    suspended,
    ...(raw.battleOwned === true && { battleOwned: true }),
    ...(raw.manualSelection === true && { manualSelection: true }),
  };
  if (kal7ArcQuest(questId)) {
    const state = arcQuests?.[questId];
    if (!state) return phase === 'to-giver' ? { questId, phase, siteIndex: 0, ...flags } : undefined;
    if (state.state === 'done') return undefined;
    return { questId, phase: state.state === 'ready' ? 'return' : 'to-site', siteIndex: state.stageIndex, ...flags };
  }
  const legacy = quests?.[questId];
  if (questId !== kal7LegacyQuest.id || siteIndex > kal7LegacyQuest.sites.length || legacy?.state === 'done') {
    return undefined;
  }
  return { questId, phase: !legacy ? 'to-giver' : legacy.state === 'ready' ? 'return' : phase, siteIndex, ...flags };
}

export function parseKal7SavedState(raw: unknown, classId: number, includeCodex: boolean): Kal7SavedState {
  if (!isRecord(raw)) return {};
  const instances = parseKal7EquipmentInstances(raw.kal7EquipmentInstances, classId);
  const resources = isRecord(raw.kal7SkillResources) ? raw.kal7SkillResources : undefined;
  const currencies = isRecord(raw.kal7Currencies) ? raw.kal7Currencies : undefined;
  const count = (value: unknown): number => (isCount(value) ? value : 0);
  const cooldown = raw.kal7SpiritSkillCooldownRemaining;
  const kal7Quests = parseKal7Quests(raw.kal7Quests);
  const kal7ArcQuests = parseKal7ArcQuests(raw.kal7ArcQuests);
  const state: Kal7SavedState = {
    autoBattle: parseAutoBattle(raw.autoBattle),
    kal7AutoPotion: parseAutoPotion(raw.kal7AutoPotion),
    kal7DisabledAutoSkills: parseKal7DisabledAutoSkills(raw.kal7DisabledAutoSkills, classId),
    kal7Quests,
    kal7ArcQuests,
    kal7AutoQuest: parseKal7AutoQuest(raw.kal7AutoQuest, kal7Quests, kal7ArcQuests),
    kal7ArcRewards: parseKal7ArcRewards(raw.kal7ArcRewards),
    kal7DungeonTickets: parseKal7DungeonTickets(raw.kal7DungeonTickets),
    kal7SkillLevels: sifted(raw.kal7SkillLevels, (level, id) =>
      kal7SkillById(Number(id))?.classId === classId && isCount(level) && level >= 1
        ? Math.min(KAL7_MAX_SKILL_LEVEL, level)
        : undefined,
    ),
    kal7SkillResources: resources && {
      effectPoints: count(resources.effectPoints),
      skillTomes: count(resources.skillTomes),
    },
    kal7AchievementClears: sifted(raw.kal7AchievementClears, (grade, group) =>
      kal7Achievements.some((row) => row.groupId === Number(group) && row.groupGrade === grade)
        ? (grade as number)
        : undefined,
    ),
    kal7Currencies: currencies && { energy: count(currencies.energy), darksteel: count(currencies.darksteel) },
    kal7EquipmentInstances: instances,
    kal7Equipment: parseEquipment(raw.kal7Equipment, instances),
    kal7Materials: sifted(raw.kal7Materials, (value, key) =>
      isKal7MaterialKey(key) && isCount(value) ? Math.min(KAL7_COUNT_CAP, value) : undefined,
    ),
    kal7Mounts: parseKal7Mounts(raw.kal7Mounts),
    kal7Spirits: parseKal7Spirits(raw.kal7Spirits),
    kal7Training: parseTraining(raw.kal7Training),
    kal7Codex: includeCodex ? parseCodexState(raw.kal7Codex) : undefined,
    kal7UltGauge: isNumber(raw.kal7UltGauge) ? clamp(raw.kal7UltGauge, 0, 100) : undefined,
    kal7SpiritSkillCooldownRemaining: isNumber(cooldown) && cooldown > 0 ? Math.min(60, cooldown) : undefined,
  };
  return present(state) ?? {};
}
