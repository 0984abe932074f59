// How each thing that a quest asks for is got, and from which level: all of it read from the tables that the game reads.
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { GATHER_REACH, harvestComponents, type NodeKind, nodeYieldItem } from '../../src/game/content/items/materials';
import { type ResourceNode, resourceNodes } from '../../src/game/content/professions/nodes';
import { isShapeshiftForm } from '../../src/game/content/shared/constants';
import { distXZ, type Point } from '../../src/game/content/shared/geometry';
import { mobTemplates } from '../../src/game/content/zones/allMobs';
import { campList, escortDefs, npcDefs } from '../../src/game/content/zones/allZones';
import type { EscortDef } from '../../src/game/content/zones/escort';
import type { MobTemplate } from '../../src/game/content/zones/mob';
import type { NpcDef } from '../../src/game/content/zones/npcDef';
import type { QuestObjective } from '../../src/game/content/zones/quest';
import { canBeHarvested, LOOT_REACH } from '../../src/game/sim/loot/taking';
import { QUEST_NPC_REACH } from '../../src/game/sim/quests/log';
import type { Entity } from '../../src/game/sim/world/entity';
import { type Adventurer, least } from './adventurer';
import { isChampion, isGuarded } from './dangers';
import { seeHome } from './escorting';
import { makeRoom } from './gear';
import { campsOf, Hunt, keepClear, levelToFace } from './hunting';
import { Round } from './round';
import { advance, attendToSelf } from './survival';

/** One way to meet an objective. */
export interface Task {
  /** At which one would go about it alone. */
  level: number;
  /** The elites, bosses and rares that must be fought for it. */
  champions: MobTemplate[];
  /** The trade whose tool it takes. */
  needs?: NodeKind;
  /** Gives what is to be called once a tick, his own needs included. */
  begin(hero: Adventurer): () => void;
}

// yards
const CAMP_SURROUNDINGS = 8;
const CORPSE_DETOUR = 35;
/** With fewer within his reach he would mostly wait for them to grow back. */
const FEWEST_NODES = 4;

/** Undefined when the world holds nothing that would meet it. */
export function taskFor(objective: QuestObjective): Task | undefined {
  const { type, targetMobId, targetNpcId, targetObjectItemId, itemId, nodeType, escortId } = objective;
  if (escortId) return guard(escortDefs[escortId]);
  if (targetNpcId) return speakWith(npcDefs[targetNpcId]);
  if (type === 'kill') return slay(({ id }) => id === targetMobId);
  if (type === 'gather') return gather(resourceNodes.filter((node) => node.type === nodeType));
  const thing = builtinWorld.groundObjects.find((kind) => kind.itemId === (targetObjectItemId ?? itemId));
  if (thing) return handle(thing.itemId, thing.positions, type === 'interact');
  if (type !== 'collect') return undefined;
  const part = Object.keys(harvestComponents).find((tag) => harvestComponents[tag].itemId === itemId);
  const nodes = resourceNodes.filter((node) => nodeYieldItem(node, 1) === itemId);
  return gather(nodes) ?? (part ? cutOut(part) : slay(({ loot }) => loot.some((row) => row.itemId === itemId)));
}

/** To get past those who live there. In their midst it takes a level more than at the edge; champions are avoided. */
function levelToVisit(place: Point): number {
  const near = campList.filter(({ center, radius }) => distXZ(center, place) < radius + CAMP_SURROUNDINGS);
  const kinds = near.map(({ mobId }) => mobTemplates[mobId]);
  return Math.max(1, ...kinds.map((kind) => (isChampion(kind) ? kind.maxLevel : levelToFace(kind)) + 1));
}

function slay(fits: (kind: MobTemplate) => boolean): Task | undefined {
  const kinds = campsOf(fits).map(({ mobId }) => mobTemplates[mobId]);
  const easiest = least(kinds, levelToFace);
  if (!easiest) return undefined;
  return {
    level: levelToFace(easiest),
    champions: isChampion(easiest) ? [easiest] : [],
    begin(hero) {
      const isEasyEnough = (kind: MobTemplate) => !isChampion(kind) && levelToFace(kind) <= hero.me.level;
      const prey = kinds.filter((kind) => kind === easiest || isEasyEnough(kind));
      const hunt = new Hunt(hero, (kind) => prey.includes(kind));
      return () => attendToSelf(hero) || hunt.step();
    },
  };
}

function speakWith({ id, pos }: NpcDef): Task {
  return {
    level: 1,
    champions: [],
    begin: (hero) => () => {
      if (attendToSelf(hero) || !advance(hero, pos, QUEST_NPC_REACH - 2)) return;
      const npc = hero.nearest((unit) => unit.templateId === id);
      if (npc) hero.world.talkToNpc(npc.id);
    },
  };
}

function guard(escort: EscortDef): Task {
  return {
    level: Math.max(...escort.ambushes.map(({ mobId }) => mobTemplates[mobId].minLevel)),
    champions: [],
    begin: (hero) => () => seeHome(hero, escort),
  };
}

function cutOut(part: string): Task | undefined {
  const hasPart = (kind?: MobTemplate | null) => !!kind?.componentTags?.includes(part);
  const slaying = slay(hasPart);
  return (
    slaying && {
      ...slaying,
      begin(hero) {
        const hunt = slaying.begin(hero);
        const isRipe = (unit: Entity) => unit.dead && hasPart(unit.template) && canBeHarvested(unit);
        return () => {
          const corpse = hero.nearest((unit) => isRipe(unit) && hero.distanceTo(unit) < CORPSE_DETOUR);
          if (!corpse || hero.foe || hero.me.dead || hero.flightGoal) hunt();
          else if (hero.distanceTo(corpse) < LOOT_REACH && makeRoom(hero)) hero.world.harvestCorpse(corpse.id, [part]);
          else if (!attendToSelf(hero)) advance(hero, corpse.pos, LOOT_REACH - 1);
        };
      },
    }
  );
}

/** A beginner's tool is good for the first tier only. */
export function gather(nodes: readonly ResourceNode[]): Task | undefined {
  const plain = nodes.filter(({ tier }) => tier === 1).map((node) => ({ node, level: levelToVisit(node.pos) }));
  if (plain.length === 0) return undefined;
  const { zoneId, type } = plain[0].node;
  const local = plain.filter(({ node }) => node.zoneId === zoneId).sort((a, b) => a.level - b.level);
  const { level } = local[Math.min(FEWEST_NODES, local.length) - 1];
  return {
    level,
    champions: [],
    needs: type,
    begin(hero) {
      const { world, me } = hero;
      const safe = local.filter((each) => each.level <= Math.max(level, me.level)).map((each) => each.node);
      const isReady = ({ id, pos }: ResourceNode) => world.nodeHarvestableByMe(id) && !isGuarded(hero, pos);
      let node: ResourceNode | undefined;
      return () => {
        // At the node he doesn't stop to take his shape again.
        const isThere = !!node && distXZ(node.pos, me.pos) < GATHER_REACH && !me.inCombat && !me.dead && !hero.foe;
        if (!isThere && attendToSelf(hero)) return;
        if (!node || !isReady(node)) node = least(safe.filter(isReady), ({ pos }) => distXZ(pos, me.pos));
        if (!node) keepClear(hero);
        else if (!me.castingAbility && advance(hero, node.pos, GATHER_REACH - 1)) work(hero, node);
      };
    },
  };
}

function work(hero: Adventurer, node: ResourceNode): void {
  const { world, me } = hero;
  const shape = me.auras.find(({ kind }) => isShapeshiftForm(kind));
  // A meal has to be left, and a beast's shape, before the work can begin.
  if (me.sitting) hero.legs.head(node.pos);
  else if (shape) world.cancelAura(shape.id);
  else if (!me.inCombat && makeRoom(hero)) world.harvestNode(node.id);
}

function handle(itemId: string, places: readonly Point[], countsOnce: boolean): Task {
  return {
    level: Math.min(...places.map(levelToVisit)),
    champions: [],
    begin(hero) {
      const round = new Round(hero, itemId, places, countsOnce);
      return () => round.step();
    },
  };
}
