// From a creature's death to its return.

import { zoneAt } from '../../content/activeWorld';
import { isInstanceSpace } from '../../content/instances/space';
import { LOG_COLORS } from '../../content/shared/colors';
import { TICK_SECONDS } from '../../content/shared/constants';
import { clamp } from '../../content/shared/numbers';
import { questDefs } from '../../content/zones/allQuests';
import type { MobTemplate } from '../../content/zones/mob';
import { dealDamage } from '../combat/damage';
import { deedOnDeathThroes } from '../deeds/encounters';
import { partyOf } from '../groups/party';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';
import { announce, flash, playersAround } from './cues';
import { clearTargetsOn, leaveFight, resetMobForRespawn } from './evading';
import { mobMessages } from './messages';
import { applyPackFrenzy } from './packs';
import { isCommon } from './senses';

const RESPAWN_SECONDS = 100;
/** Whoever is within so many yards of its place hunts there too. */
const HUNTING_GROUND = 40;
/** More don't hasten it further, or it would pay to have idle characters stand by. */
const MOST_HUNTERS = 3;
/** A lone beginner shouldn't have to wait for the prey of his first quests. */
const FIRST_QUESTS = ['q_wolves', 'q_boars', 'q_spiders'];
const FIRST_QUEST_RESPAWN_SECONDS = 60;
const CORPSE_SECONDS = 90;
/** Nothing stands up this near a player, unless he outstays its patience. In yards and seconds. */
const ELBOW_ROOM = { radius: 6, patience: 30 };
/** Nearer and sooner it would join in the beginner's fight with another. */
const BEGINNERS_ROOM = { radius: 12, patience: 60 };

/** The creature's own side of dying. Loot and credit are the killer's, and come after it. */
export function onMobDeath(ctx: WorldContext, mob: Entity): void {
  const { template } = mob;
  leaveFight(ctx, mob);
  mob.aiState = 'dead';
  mob.respawnTimer = template ? respawnDelay(ctx, mob, template) : RESPAWN_SECONDS;
  mob.corpseTimer = Math.min(CORPSE_SECONDS, mob.respawnTimer);
  // Or thirty beginners would wait half an hour for their eight wolves each. Its corpse lies as long as ever.
  if (isCommon(mob) && mob.respawnTimer === RESPAWN_SECONDS)
    mob.respawnTimer /= clamp(huntersNear(ctx, mob), 1, MOST_HUNTERS);
  mob.detonateTimer = template?.deathThroes?.delay ?? Infinity;
  applyPackFrenzy(ctx, mob);
}

function respawnDelay(ctx: WorldContext, mob: Entity, template: MobTemplate): number {
  // What has died in a dungeon stays dead until the copy is released.
  if (isInstanceSpace(mob.spawnPos.x)) return Infinity;
  const { respawnSeconds, respawnWindow, respawnMult } = template;
  if (respawnSeconds !== undefined) return respawnSeconds;
  if (respawnWindow) return RESPAWN_SECONDS * ctx.rng.range(respawnWindow.minMult, respawnWindow.maxMult);
  if (respawnMult !== undefined) return RESPAWN_SECONDS * respawnMult;
  const usual = isLoneBeginnersPrey(ctx, mob, template) ? FIRST_QUEST_RESPAWN_SECONDS : RESPAWN_SECONDS;
  return ctx.rules.respawnSeconds(ctx, mob) ?? usual;
}

/** Friends in a group count as one, since they share what they kill. */
function huntersNear(ctx: WorldContext, { spawnPos }: Entity): number {
  const hunters = new Set<unknown>();
  ctx.playerGrid.forEachInRadius(spawnPos.x, spawnPos.z, HUNTING_GROUND, ({ id }) => {
    hunters.add(partyOf(ctx, id) ?? id);
  });
  return hunters.size;
}

function isLoneBeginnersPrey(ctx: WorldContext, mob: Entity, { id, loot }: MobTemplate): boolean {
  const isFirstPrey = FIRST_QUESTS.some(
    (questId) =>
      loot.some((row) => row.questId === questId) ||
      questDefs[questId]?.objectives.some((objective) => objective.targetMobId === id),
  );
  return isFirstPrey && playersInZoneOf(ctx, mob) <= 1;
}

function playersInZoneOf(ctx: WorldContext, mob: Entity): number {
  const zone = zoneAt(mob.pos.x, mob.pos.z);
  let count = 0;
  for (const pid of ctx.players.keys()) {
    const pos = ctx.entities.get(pid)?.pos;
    if (pos && zoneAt(pos.x, pos.z) === zone && ++count > 1) break;
  }
  return count;
}

export function updateCorpse(ctx: WorldContext, mob: Entity): void {
  mob.detonateTimer -= TICK_SECONDS;
  if (mob.detonateTimer <= 0) {
    mob.detonateTimer = Infinity;
    burstDeathThroes(ctx, mob);
  }
  mob.lootFfaTimer -= TICK_SECONDS;
  mob.respawnTimer -= TICK_SECONDS;
  if (mob.corpseTimer > 0) {
    if (mob.loot && isInstanceSpace(mob.pos.x)) return;
    mob.corpseTimer -= TICK_SECONDS;
    if (mob.corpseTimer > 0) return;
    mob.lootable = false;
    mob.loot = null;
    clearTargetsOn(ctx, mob);
    // It may have lain for longer. Only now does it wait for whoever stands there to go.
    mob.respawnTimer = Math.max(0, mob.respawnTimer);
  }
  if (mob.summonedAdd || mob.runScoped || mob.devSpawnOwnerId !== undefined) ctx.dropEntity(mob.id);
  else if (mob.respawnTimer <= 0 && !mob.template?.worldBoss && !isCrowded(ctx, mob)) resetMobForRespawn(ctx, mob);
}

function isCrowded(ctx: WorldContext, mob: Entity): boolean {
  const { spawnPos, respawnTimer, template } = mob;
  if (!template || template.dummy) return false;
  const { radius, patience } = isLoneBeginnersPrey(ctx, mob, template) ? BEGINNERS_ROOM : ELBOW_ROOM;
  return respawnTimer > -patience && ctx.playerGrid.hasInRadius(spawnPos.x, spawnPos.z, radius);
}

export function burstDeathThroes(ctx: WorldContext, mob: Entity): void {
  const throes = mob.template?.deathThroes;
  if (!throes) return;
  const { min, max, radius, name, school = 'nature' } = throes;
  flash(ctx, mob, school, 'nova', 'deathThroes');
  announce(ctx, mob, mobMessages.bursts, LOG_COLORS.poison, name);
  const near = playersAround(ctx, mob.pos, radius);
  for (const player of near) {
    dealDamage(ctx, mob, player, Math.round(ctx.rng.range(min, max)), { school, ability: name, indirect: true });
  }
  deedOnDeathThroes(
    ctx,
    mob,
    near.map(({ id }) => id),
  );
}
