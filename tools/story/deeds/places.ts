// Deeds of the land, in the land as it is: each point, shore, vein and person where players find them.
import { builtinWorld } from '../../../src/game/content/builtinWorld';
import type { DeedMark, DeedMarkKind } from '../../../src/game/content/deeds/deed';
import { dungeonDefs } from '../../../src/game/content/instances/dungeonDefs';
import { resourceNodes } from '../../../src/game/content/professions/nodes';
import { DEFAULT_SEED, type Id } from '../../../src/game/content/shared/constants';
import { questDefs } from '../../../src/game/content/zones/allQuests';
import { zoneList } from '../../../src/game/content/zones/allZones';
import { questTurnInNpcIds } from '../../../src/game/content/zones/quest';
import { worldBossList } from '../../../src/game/content/zones/worldBosses';
import { fishingPlaceAt } from '../../../src/game/sim/professions/testAngling';
import { fillObjectives } from '../../../src/game/sim/quests/objectives';
import { addMob, run, teleport } from '../../../src/game/sim/world/testWorld';
import { World } from '../../../src/game/sim/world/world';
import { type Attempt, type Hero, hero, recordOf, strikeDown, unitOf } from './attempt';
import { fiesta } from './contests';

const ROD = 'tidewrought_fishing_rod';
export const BEST_TOOLS = [ROD, 'arcanite_mining_pick', 'elderwood_axe', 'sunpetal_sickle'];
const CASTS = 40;
/** Yards from a point: some lie behind a door that would swallow him. */
const NEAR = 15;

/**
 * One land serves all visitors, and it keeps its clock and its changes from one to the next. Each
 * new visitor sends the last one away, so an attempt has to be earned before another visitor is
 * asked for.
 */
let land: World | undefined;
let visitors = 0;
let guest: Id | undefined;

/** Somebody new in the land, whom no creature disturbs. */
export function visitor(): Hero {
  land ??= new World({ seed: DEFAULT_SEED, world: { ...builtinWorld, camps: [] } });
  if (guest !== undefined) land.removePlayer(guest);
  // The running number gives each visitor a name of his own.
  const pid = land.addPlayer('warrior', `Visitor${visitors++}`);
  guest = pid;
  land.setPlayerLevel(20, pid);
  const record = recordOf(land, pid);
  Object.assign(record, { autoEquip: false, inventory: BEST_TOOLS.map((itemId) => ({ itemId, count: 1 })) });
  // He is at 100 in every gathering skill; `lastSwing` sets them anew where the skill itself is
  // what counts.
  for (const profession of ['mining', 'logging', 'herbalism', 'fishing'])
    record.gatheringProficiency.set(profession, 100);
  return { world: land, pid, record, unit: unitOf(land, pid) };
}

/**
 * Returns the first person whose template is among the names, and throws if there is none, so a
 * misspelt name shows up at once.
 */
function personIn(world: World, names: readonly string[]) {
  for (const unit of world.ctx.entities.values())
    if (unit.kind === 'npc' && names.includes(unit.templateId)) return unit;
  throw new Error(`nobody called ${names.join(' or ')}`);
}

/** All of them but the last, whose giver waits for him. */
export function lastQuest(questIds: readonly string[]): Attempt {
  const { world, pid, record, unit } = visitor();
  const questId = questIds.at(-1) ?? '';
  const quest = questDefs[questId];
  for (const id of questIds.slice(0, -1)) record.questsDone.add(id);
  const entry = { questId, counts: quest.objectives.map(() => 0), state: 'active' as const };
  // The entry goes straight into his log, so no giver has to offer the quest. It starts with zero
  // counts, and `fillObjectives` then brings them to what the quest asks.
  record.questLog.set(questId, entry);
  fillObjectives(world.ctx, record, quest, entry);
  teleport(world, unit, personIn(world, questTurnInNpcIds(quest)).pos);
  return { world, pid, earn: () => world.turnInQuest(questId, pid) };
}

function meet(name: string): Attempt {
  const { world, pid, unit } = visitor();
  // `bank` is no person's template but stands for the first banker of the land. Any other name is
  // looked up as a template.
  const isBank = name === 'bank';
  const banker = isBank ? world.ctx.entities.get(world.ctx.bankerIds[0]) : undefined;
  const person = banker ?? personIn(world, [name]);
  return {
    world,
    pid,
    earn() {
      teleport(world, unit, person.pos);
      world.greetNpc(person.id, pid);
    },
  };
}

/**
 * Each row gets the second and third part of a mark. Rows that need only one of them leave out the
 * other.
 */
const marks: Record<DeedMarkKind, (which: string, more: string) => Attempt> = {
  poi(zoneId, poiId) {
    const { world, pid, unit } = visitor();
    const place = zoneList.find(({ id }) => id === zoneId)?.pois.find(({ id }) => id === poiId);
    if (!place) throw new Error(`no ${poiId} in ${zoneId}`);
    return { world, pid, earn: () => teleport(world, unit, { x: place.x + NEAR, z: place.z }) };
  },
  fish(zoneId) {
    const { world, pid, unit, record } = visitor();
    const lakes = zoneList.find(({ id }) => id === zoneId)?.lakes ?? [];
    // Not every lake needs to have a place to fish from: the first place found is taken.
    const shore = lakes.map((lake) => fishingPlaceAt(lake)).find((place) => place);
    if (!shore) throw new Error(`no shore in ${zoneId}`);
    return {
      world,
      pid,
      earn() {
        teleport(world, unit, shore);
        unit.facing = shore.facing;
        // A catch is left to chance, so he casts until the mark is on his record. The limit ends
        // the loop on a shore that never gives it.
        for (let casts = 0; casts < CASTS && !record.deedStats.visited.has(`fish:${zoneId}`); casts++) {
          world.useItem(ROD, undefined, pid);
          // Waits until there is a deadline for reeling in or the cast has ended, for 20 seconds
          // at most. The second use of the rod then reels in.
          run(world, 20, () => unit.fishReelDeadlineTick > 0 || unit.castingAbility === null);
          world.useItem(ROD, undefined, pid);
          run(world, 0.1);
        }
      },
    };
  },
  gather(zoneId, type) {
    const { world, pid, unit } = visitor();
    const node = resourceNodes.find((each) => each.zoneId === zoneId && each.type === type);
    if (!node) throw new Error(`no ${type} in ${zoneId}`);
    return {
      world,
      pid,
      earn() {
        teleport(world, unit, node.pos);
        world.harvestNode(node.id, false, pid);
      },
    };
  },
  npc: meet,
  dungeon(dungeonId) {
    const { world, pid, unit } = visitor();
    // Who stands in a door walks through it.
    return { world, pid, earn: () => teleport(world, unit, dungeonDefs[dungeonId].doorPos) };
  },
  witness(mobId) {
    const { world, pid, unit } = visitor();
    const boss = worldBossList.find((row) => row.mobId === mobId);
    if (!boss) throw new Error(`no ${mobId}`);
    // The clock is only ever moved forward, because later visitors share this land. If it is past
    // the boss's first hour already, it stays as it is.
    world.ctx.time = Math.max(world.ctx.time, boss.firstAfterSeconds);
    run(world, 1);
    return { world, pid, earn: () => teleport(world, unit, { x: boss.pos.x + 55, z: boss.pos.z }) };
  },
  slain(mobId) {
    // This one does not touch the shared land, so the current visitor stays where he is.
    const { world, pid } = hero();
    const rare = addMob(world, mobId, { x: 0, z: 2 });
    return { world, pid, earn: () => strikeDown(world, pid, rare) };
  },
  powerup(defId) {
    const { world, pid, match, unit } = fiesta();
    const { x, z } = unit.pos;
    return {
      world,
      pid,
      earn() {
        // It lies where he stood when the scene was laid, so he takes it without a step. Nothing
        // may move him between the preparation and `earn`.
        match.fiesta.powerups.push({ id: 99, defId, x, z, state: 'ready', timer: 5 });
        run(world, 0.2);
        // What he does meanwhile is judged when he is himself again.
        match.timer = 1e6;
        run(world, 10);
      },
    };
  },
};

export function markAttempt(mark: DeedMark): Attempt {
  // A mark reads `kind:which:more`. `fish:` with a zone has no third part, so `more` falls back to
  // an empty string; a fourth part would be dropped.
  const [kind, which, more = ''] = mark.split(':');
  return marks[kind as DeedMarkKind](which, more);
}

/** He has left all of these marks but the last that is needed. */
export function lastMark(markIds: readonly DeedMark[], count = markIds.length): Attempt {
  // With four marks and a count of 2, the second is the one he still has to leave, the first is
  // written to his record, and the last two play no part. The attempt is made first because it
  // brings the record along.
  const attempt = markAttempt(markIds[count - 1]);
  for (const id of markIds.slice(0, count - 1)) recordOf(attempt.world, attempt.pid).deedStats.visited.add(id);
  return attempt;
}
