// Once a tick: whoever was marked is judged. Once a second: who sees what.
import { zoneAt } from '../../content/activeWorld';
import { relicPagesById } from '../../content/deeds/relics';
import { type Id, TICK_SECONDS } from '../../content/shared/constants';
import { MAX_LEVEL } from '../../content/shared/formulas';
import { distXZ } from '../../content/shared/geometry';
import { own } from '../../content/shared/records';
import { questDefs } from '../../content/zones/allQuests';
import { dayOf, lockoutNowMs } from '../instances/lockouts';
import { type DeedKey, grantDeed, markVisited, noteItemDiscovered } from '../quests/deeds';
import type { Entity } from '../world/entity';
import { isBot, type PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { GIANT_LEVELS, watchEncounters } from './encounters';
import { allDeedKeys, evaluateDeeds } from './judging';
import { grantCollectionDeeds, illuminate, noteRelic, ownershipOf, showCurator } from './reliquary';

const LOOK_TICKS = Math.round(1 / TICK_SECONDS);
// yards
const POINT_RANGE = 20;
const WITNESS_RANGE = 60;

export function updateDeeds(ctx: WorldContext): void {
  if (ctx.tickCount % LOOK_TICKS === 0) lookAround(ctx);
  if (ctx.deedDirtyPids.size === 0) return;
  const marked = ctx.deedDirtyKeys;
  ctx.deedDirtyPids = new Set();
  ctx.deedDirtyKeys = new Map();
  for (const [pid, keys] of marked) {
    const who = ctx.resolve(pid);
    if (!who) continue;
    // Lent levels and gear prove nothing. What he does meanwhile is judged when he is himself again.
    if (who.meta.fiestaRestore) keepMarks(ctx, pid, keys);
    else if (keys.has('retro')) retroDeedCheck(ctx, who.meta, who.e);
    else evaluateDeeds(ctx, who.meta, who.e, keys as Set<DeedKey>);
  }
}

function keepMarks(ctx: WorldContext, pid: Id, keys: Set<string>): void {
  ctx.deedDirtyKeys.set(pid, keys);
  ctx.deedDirtyPids.add(pid);
}

function lookAround(ctx: WorldContext): void {
  ctx.utcDay = dayOf(lockoutNowMs(ctx));
  watchEncounters(ctx);
  const bossId = ctx.worldBossEntityIds.find((id) => id !== null && ctx.entities.get(id)?.dead === false);
  const boss = bossId ? ctx.entities.get(bossId) : undefined;
  for (const pid of ctx.players.keys()) {
    const unit = ctx.entities.get(pid);
    if (!unit || unit.dead) continue;
    const { id, pois } = zoneAt(unit.pos.x, unit.pos.z);
    for (const poi of pois)
      if (poi.id && distXZ(poi, unit.pos) <= POINT_RANGE) markVisited(ctx, pid, `poi:${id}:${poi.id}`);
    if (boss && distXZ(boss.pos, unit.pos) <= WITNESS_RANGE) markVisited(ctx, pid, `witness:${boss.templateId}`);
  }
}

/** For a character from before anybody counted, or before a deed was thought of. */
function retroDeedCheck(ctx: WorldContext, record: PlayerRecord, unit: Entity): void {
  if (isBot(record)) return;
  ctx.utcDay ||= dayOf(lockoutNowMs(ctx));
  scanHoldingsForDiscoveries(ctx, record);
  for (const [deedId, isProven] of Object.entries(proofs))
    if (isProven(ctx, record, unit)) grantDeed(ctx, record, deedId, true);
  evaluateDeeds(ctx, record, unit, allDeedKeys, true);
  const view = ownershipOf(record);
  for (const mark of record.deedStats.visited)
    if (!view.marks.has(mark)) noteRelic(ctx, record.entityId, 'mark', mark, true);
  illuminate(record, view, Object.keys(relicPagesById));
  grantCollectionDeeds(ctx, record, view, true);
  showCurator(ctx, record);
}

const HIGHEST_CREATURE = 23; // level
const ownsSkill = ([craft, skill]: [string, number]) => craft !== 'enchanting' && skill > 0;

/** What shows that he must have done a deed, although nobody counted it, or that he can't do it any more. */
const proofs: Record<string, (ctx: WorldContext, record: PlayerRecord, unit: Entity) => boolean> = {
  prog_first_craft: (_, { craftSkills }) => [...craftSkills].some(ownsSkill),
  prog_guildsworn: (_, { archetype }) => archetype.attunedPairs.length > 0,
  exp_something_shiny: (_, { questsDone }) =>
    [...questsDone].some((id) => own(questDefs, id)?.objectives.some(({ targetObjectItemId }) => targetObjectItemId)),
  cmb_giantslayer: (_, __, { level }) => level + GIANT_LEVELS > HIGHEST_CREATURE,
  prog_well_rested: (_, { restedXp }, { level }) => level >= MAX_LEVEL && restedXp < 1,
};

/** What he already had when nobody kept count. */
function scanHoldingsForDiscoveries(ctx: WorldContext, record: PlayerRecord): void {
  const { inventory, bank, equipment, bags, vendorBuyback } = record;
  const held = [...inventory, ...bank.inventory, ...vendorBuyback].map(({ itemId }) => itemId);
  for (const itemId of [...held, ...Object.values(equipment), ...bags])
    if (itemId) noteItemDiscovered(ctx, record.entityId, itemId, true);
}
