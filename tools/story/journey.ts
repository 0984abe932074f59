// Playing a zone from its tables: the easiest quest that suits him next, and a hunt when none does.
import { MAX_LEVEL } from '../../src/game/content/shared/formulas';
import { distXZ } from '../../src/game/content/shared/geometry';
import { moneyText } from '../../src/game/content/shared/money';
import { contentModules, npcDefs } from '../../src/game/content/zones/allZones';
import type { QuestDef } from '../../src/game/content/zones/quest';
import type { ZoneDef } from '../../src/game/content/zones/zoneDef';
import { type Adventurer, least } from './adventurer';
import { accept, fulfil, handIn } from './errands';
import { fairGame, Hunt, tameCompanion } from './hunting';
import { taskFor } from './objectives';
import { restock } from './shopping';
import { attendToSelf } from './survival';

/** After a hunt this long he goes to town, level or not. */
const OUTING = 900; // seconds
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
  /** Of them, spent on creatures that no quest asked for. */
  huntingMinutes: number;
  deaths: number;
  /** In his purse at the end. */
  copper: number;
  /** The level at which he set out on each quest. */
  quests: Map<string, number>;
  /** The quests that he had to break off, once for each time. */
  setbacks: string[];
}

/** The quests of that zone and of all before it, each with the level from which one would try it alone. */
function questsUpTo(zone: ZoneDef): Map<QuestDef, number> {
  const modules = contentModules.slice(0, contentModules.findIndex((module) => module.zone === zone) + 1);
  const levels = new Map<QuestDef, number>();
  for (const module of modules) {
    for (const quest of Object.values(module.quests ?? {})) {
      const tasks = quest.objectives.map(taskFor);
      const wanted = Math.max(quest.minLevel ?? 1, ...tasks.map((task) => task?.level ?? 1));
      // Only an elite is worth coming back for.
      const isHard = tasks.some((task) => task?.champions.some(({ elite }) => elite));
      levels.set(quest, Math.min(wanted, isHard ? MAX_LEVEL : (module.zone?.levelRange[1] ?? MAX_LEVEL)));
    }
  }
  return levels;
}

/** On offer or in his log. A work order is done once, and riding is beyond a traveller's purse. */
export function isOpen({ world }: Adventurer, { id, requiresRidingTrained }: QuestDef): boolean {
  const state = world.questState(id);
  if (state !== 'available') return state === 'active' || state === 'ready';
  return !world.questsDone.has(id) && !requiresRidingTrained;
}

/** Until he has reached `lastLevel` and done all that one does alone by then. What is too hard waits for a later zone. */
export function playZone(hero: Adventurer, zone: ZoneDef, lastLevel = zone.levelRange[1]): Chapter {
  const { world, me } = hero;
  const before = { level: me.level, time: world.time, deaths: hero.deaths };
  const levels = questsUpTo(zone);
  const levelOf = (quest: QuestDef) => levels.get(quest) ?? MAX_LEVEL;
  const suitable = () =>
    [...levels.keys()].filter(
      (quest) => !quest.suggestedPlayers && isOpen(hero, quest) && levelOf(quest) <= Math.min(me.level, lastLevel),
    );
  const yardsTo = (npcId: string) => distXZ(me.pos, npcDefs[npcId].pos);
  const quests = new Map<string, number>();
  const setbacks: string[] = [];
  let huntingTime = 0;

  while (suitable().length > 0 || me.level < lastLevel) {
    const next = least(suitable(), (quest) => levelOf(quest) * YARDS_PER_LEVEL + yardsTo(quest.giverNpcId));
    if (next) {
      // He takes all that its town has for him: a kill may count for several.
      const isNeighbour = ({ giverNpcId }: QuestDef) =>
        distXZ(npcDefs[giverNpcId].pos, npcDefs[next.giverNpcId].pos) < zone.hub.radius * 2;
      for (const { id } of suitable().filter(isNeighbour)) if (!world.questLog.has(id)) accept(hero, id);
      quests.set(next.id, me.level);
      if (!attempt(hero, next)) {
        // It waits until he is stronger, if he can still grow.
        levels.set(next, Math.min(me.level + 1, MAX_LEVEL));
        setbacks.push(next.id);
        if (setbacks.filter((id) => id === next.id).length >= MOST_TRIES) hero.giveUp(`cannot do ${next.id}`);
      }
      for (const [id, { state }] of [...world.questLog]) {
        if (state !== 'ready') continue;
        handIn(hero, id);
        quests.set(id, quests.get(id) ?? me.level);
      }
    } else huntingTime += huntForALevel(hero);
    restock(hero);
    tameCompanion(hero);
  }
  return {
    zone: zone.name,
    levels: [before.level, me.level],
    minutes: (world.time - before.time) / 60,
    huntingMinutes: huntingTime / 60,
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

/** Answers the seconds that it took. */
function huntForALevel(hero: Adventurer): number {
  const { world, me } = hero;
  const { level } = me;
  const start = world.time;
  const kinds = fairGame(hero);
  const hunt = new Hunt(hero, (kind) => kinds.includes(kind));
  const isOver = () => me.level > level || world.time > start + OUTING;
  const xp = world.xp;
  hero.until('the hunt', 2 * OUTING, isOver, () => attendToSelf(hero) || hunt.step());
  if (me.level === level && world.xp === xp) hero.giveUp('hunts in vain');
  return world.time - start;
}

/** A line for each zone. */
export function describeChapters(name: string, chapters: readonly Chapter[]): string {
  const figure = (value: number, width: number) => value.toFixed(0).padStart(width);
  const line = ({ zone, levels, minutes, huntingMinutes, deaths, copper, quests, setbacks }: Chapter) => [
    name.padEnd(7),
    zone.padEnd(17),
    `levels ${figure(levels[0], 2)} to ${figure(levels[1], 2)}`,
    `${figure(quests.size, 2)} quests`,
    `${figure(minutes, 3)} minutes (${figure(huntingMinutes, 3)} without a quest)`,
    `${figure(deaths, 2)} deaths`,
    moneyText(copper),
    ...setbacks.map((id) => `broke off ${id}`),
  ];
  return chapters.map((chapter) => line(chapter).join('  ')).join('\n');
}
