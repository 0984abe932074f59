// Playing a zone from its tables: the easiest quest that suits him next, until none does.
import { questCatches } from '../../src/game/content/professions/angling';
import { MAX_LEVEL } from '../../src/game/content/shared/formulas';
import { distXZ } from '../../src/game/content/shared/geometry';
import { moneyText } from '../../src/game/content/shared/money';
import { zoneQuests } from '../../src/game/content/zones/allQuests';
import { npcDefs } from '../../src/game/content/zones/allZones';
import type { QuestDef } from '../../src/game/content/zones/quest';
import type { ZoneDef } from '../../src/game/content/zones/zoneDef';
import { type Adventurer, least } from './adventurer';
import { accept, fulfil, handIn } from './errands';
import { tameCompanion } from './hunting';
import { taskFor } from './objectives';
import { restock } from './shopping';

/** Levels. */
const DARING = 3;
/** They suggest no second player, but their elites come in camps, or wait under the earth. */
const FOR_TWO_ALL_THE_SAME = ['q_treant_accord', 'q_sunken_court', 'q_wardens_echoes', 'q_nythraxis_sealed_crypt'];
/** What he gives to one try at a quest. */
const A_TRY = { deaths: 2, seconds: 1800 };
const MOST_TRIES = 5;
/** A quest's level counts for this many yards of the way to its giver. */
const YARDS_PER_LEVEL = 100;

/** What a stretch of the road has cost and brought. */
export interface Chapter {
  zone: string;
  levels: [from: number, to: number];
  minutes: number;
  deaths: number;
  /** In his purse at the end. */
  copper: number;
  /** The level at which he set out on each quest. */
  quests: Map<string, number>;
  /** The quests that he had to break off, once for each time. */
  setbacks: string[];
}

/** The level from which one would try it alone. For want of an easier one he dares it sooner; an elite only if he must. */
export function levelFor(quest: QuestDef, mustDare: boolean): { fitting: number; least: number } {
  const tasks = quest.objectives.map(taskFor);
  const fitting = Math.min(MAX_LEVEL, Math.max(quest.minLevel ?? 1, ...tasks.map((task) => task?.level ?? 1)));
  const isHard = tasks.some((task) => task?.champions.some(({ elite }) => elite));
  return { fitting, least: isHard && !mustDare ? fitting : fitting - DARING };
}

export function asksForCompany({ id, suggestedPlayers }: QuestDef): boolean {
  return !!suggestedPlayers || FOR_TWO_ALL_THE_SAME.includes(id);
}

export function questsOf(zone: ZoneDef): QuestDef[] {
  return Object.values(zoneQuests[zone.id]?.quests ?? {});
}

/** A traveller takes up no trade and carries no rod. */
export function isPastime({ id, completionEffect }: QuestDef): boolean {
  return completionEffect !== undefined || questCatches.some(({ questId }) => questId === id);
}

/** On offer or in his log. A work order is done once, and riding is beyond a traveller's purse. */
export function isOpen({ world }: Adventurer, quest: QuestDef): boolean {
  const { id, requiresRidingTrained } = quest;
  const state = world.questState(id);
  if (state !== 'available') return state === 'active' || state === 'ready';
  return !world.questsDone.has(id) && !requiresRidingTrained && !isPastime(quest);
}

/**
 * All that he can do there alone. What is too hard waits for his return: he doesn't hunt for experience.
 * `mustDare`: he has come back because nobody else has work for him.
 */
export function playZone(hero: Adventurer, zone: ZoneDef, mustDare = false): Chapter {
  const { world, me } = hero;
  const before = { level: me.level, time: world.time, deaths: hero.deaths };
  const solo = questsOf(zone).filter((quest) => !asksForCompany(quest));
  const levels = new Map(solo.map((quest) => [quest, levelFor(quest, mustDare)]));
  const levelOf = (quest: QuestDef) => levels.get(quest) ?? levelFor(quest, mustDare);
  const suitable = () => solo.filter((quest) => isOpen(hero, quest) && levelOf(quest).least <= me.level);
  const yardsTo = (npcId: string) => distXZ(me.pos, npcDefs[npcId].pos);
  const bother = (quest: QuestDef) =>
    Math.max(levelOf(quest).fitting, zone.levelRange[0]) * YARDS_PER_LEVEL + yardsTo(quest.giverNpcId);
  const quests = new Map<string, number>();
  const setbacks: string[] = [];

  for (let next = least(suitable(), bother); next; next = least(suitable(), bother)) {
    const { id, giverNpcId } = next;
    // He takes all that its town has for him: a kill may count for several.
    const isNeighbour = (quest: QuestDef) =>
      distXZ(npcDefs[quest.giverNpcId].pos, npcDefs[giverNpcId].pos) < zone.hub.radius * 2;
    for (const quest of suitable().filter(isNeighbour)) if (!world.questLog.has(quest.id)) accept(hero, quest.id);
    quests.set(id, me.level);
    if (!attempt(hero, next)) {
      // It waits until he is stronger, if he can still grow.
      const level = Math.min(me.level + 1, MAX_LEVEL);
      levels.set(next, { fitting: level, least: level });
      setbacks.push(id);
      if (setbacks.filter((each) => each === id).length >= MOST_TRIES) hero.giveUp(`cannot do ${id}`);
    }
    for (const [readyId, { state }] of [...world.questLog]) {
      if (state !== 'ready') continue;
      handIn(hero, readyId);
      quests.set(readyId, quests.get(readyId) ?? me.level);
    }
    restock(hero);
    tameCompanion(hero);
  }
  return {
    zone: zone.name,
    levels: [before.level, me.level],
    minutes: (world.time - before.time) / 60,
    deaths: hero.deaths - before.deaths,
    copper: world.copper,
    quests,
    setbacks,
  };
}

function attempt(hero: Adventurer, { id }: QuestDef): boolean {
  const { deaths, world } = hero;
  const start = world.time;
  return fulfil(hero, id, () => hero.deaths >= deaths + A_TRY.deaths || world.time > start + A_TRY.seconds);
}

/** A line for each zone. */
export function describeChapters(name: string, chapters: readonly Chapter[]): string {
  const figure = (value: number, width: number) => value.toFixed(0).padStart(width);
  const line = ({ zone, levels, minutes, deaths, copper, quests, setbacks }: Chapter) => [
    name.padEnd(7),
    zone.padEnd(19),
    `levels ${figure(levels[0], 2)} to ${figure(levels[1], 2)}`,
    `${figure(quests.size, 2)} quests`,
    `${figure(minutes, 3)} minutes`,
    `${figure(deaths, 2)} deaths`,
    moneyText(copper),
    ...setbacks.map((id) => `broke off ${id}`),
  ];
  return chapters.map((chapter) => line(chapter).join('  ')).join('\n');
}
