// What creatures do together.
import { LOG_COLORS } from '../../content/shared/colors';
import { distXZ } from '../../content/shared/geometry';
import { own } from '../../content/shared/records';
import { mayEngage, turnOn } from '../combat/engagement';
import { deedOnBossAdds } from '../deeds/encounters';
import { createCopyMob } from '../instances/claim';
import { instanceAt } from '../instances/copies';
import { delveRunAt } from '../instances/delves/run';
import { riftRunAt } from '../instances/rifts/run';
import { createRiftMob } from '../instances/rifts/scaling';
import { traceLeapPath } from '../movement/forced';
import { findNearestStandablePoint } from '../movement/paths';
import { hasLineOfSightBetween } from '../movement/sight';
import type { Entity } from '../world/entity';
import { createMob } from '../world/population/units';
import type { WorldContext } from '../world/worldContext';
import { alliesAround, announce, flash, mobAura, playersAround } from './cues';
import { mobMessages } from './messages';
import { isInert, mobTemplateOf } from './templates';
import { topThreatTarget } from './threat';

const LINK_RADII: Record<string, number> = { beast: 10, spider: 7 }; // yards, by family
const DEFAULT_LINK_RADIUS = 8;
const FAMILY_RADIUS = 5;
const ADD_RING = 3.5; // yards
const WORLD_BOSS_ADD_RING = 1;
const ADD_THREAT = 750;
const ADD_SEARCH_RADIUS = 45;
/** An add that has lost its fight goes this long after it is home. */
const ADD_LINGER_SECONDS = 10;

function packmates(ctx: WorldContext, mob: Entity, radius: number): Entity[] {
  return alliesAround(ctx, mob, radius).filter(
    (ally) => ally !== mob && ally.hostile && ally.templateId === mob.templateId,
  );
}

/** Yards within which a creature of that family is helped by its kind. */
export function linkRadius(family: string | undefined): number {
  return own(LINK_RADII, family ?? '') ?? DEFAULT_LINK_RADIUS;
}

/** Idle neighbours of its kind join in, but call nobody in turn. */
export function pullPack(ctx: WorldContext, mob: Entity, foe: Entity): void {
  const radius = linkRadius(mob.mobFamily);
  for (const mate of packmates(ctx, mob, radius)) {
    if (mate.aiState === 'idle' && distXZ(mate.pos, mob.pos) < radius && mayEngage(ctx, mate, foe)) turnOn(mate, foe);
  }
}

/** In the other game all of a family stand together, whatever their kind. Answers how many joined in. */
export function pullFamilyNearby(ctx: WorldContext, mob: Entity, foe: Entity): number {
  const kin = alliesAround(ctx, mob, FAMILY_RADIUS).filter(
    (ally) => ally !== mob && ally.hostile && ally.mobFamily === mob.mobFamily && ally.aiState === 'idle',
  );
  const joining = mob.mobFamily ? kin.filter((ally) => !isInert(ally) && mayEngage(ctx, ally, foe)) : [];
  for (const ally of joining) turnOn(ally, foe);
  return joining.length;
}

export function applyPackFrenzy(ctx: WorldContext, mob: Entity): void {
  const frenzy = mob.template?.packFrenzy;
  if (!frenzy) return;
  for (const mate of packmates(ctx, mob, frenzy.radius)) {
    startFrenzy(ctx, mate, 'pack_frenzy', mobMessages.packFrenzy, frenzy);
  }
}

/** Goes past all immunities; a second one only starts the time over. */
export function startFrenzy(
  ctx: WorldContext,
  mob: Entity,
  id: string,
  name: string,
  { hasteMult, duration }: { hasteMult: number; duration: number },
): void {
  const running = mob.auras.find((aura) => aura.id === id);
  if (running) {
    running.remaining = duration;
    return;
  }
  mob.auras.push(mobAura(mob, id, 'buff_haste', hasteMult, { name, duration }));
  ctx.emit({ type: 'aura', targetId: mob.id, name, gained: true });
  announce(ctx, mob, mobMessages.frenzied, LOG_COLORS.frenzy);
  flash(ctx, mob, 'physical', 'nova', 'creature_frenzy');
}

export function spawnBossAdds(ctx: WorldContext, boss: Entity, templateId: string, count: number): void {
  const template = mobTemplateOf(templateId, ctx.kal7RuntimeMobTemplates);
  if (!template) return;
  announce(ctx, boss, mobMessages.callsForAid, LOG_COLORS.danger);
  flash(ctx, boss, 'shadow', 'nova', 'creature_summons');
  const foe = foeForAdds(ctx, boss);
  const ring = boss.template?.worldBoss ? WORLD_BOSS_ADD_RING : ADD_RING;
  const copy = instanceAt(ctx, boss.pos);
  const run = delveRunAt(ctx, boss.pos);
  const rift = riftRunAt(ctx, boss.pos);
  const { seed } = ctx.cfg;
  const addIds = Array.from({ length: count }, (_, place) => {
    const angle = (place / count) * 2 * Math.PI + 0.7;
    const wanted = { x: boss.pos.x + Math.sin(angle) * ring, z: boss.pos.z + Math.cos(angle) * ring };
    const beside = findNearestStandablePoint(seed, wanted, true);
    // Who fights with his back to a wall calls nobody to its other side.
    const isHere = hasLineOfSightBetween(seed, boss.pos, beside);
    const { x, z } = isHere ? beside : findNearestStandablePoint(seed, traceLeapPath(ctx, boss, wanted), true);
    const at = ctx.groundPos(x, z);
    const add = copy
      ? createCopyMob(ctx, copy, template, at, { summonedAdd: true })
      : rift
        ? createRiftMob(ctx, rift, template, at, 'add')
        : createMob(ctx.nextId++, template, ctx.rng.int(template.minLevel, template.maxLevel), at);
    run?.mobIds.push(add.id);
    add.summonedAdd = true;
    add.leashDespawnSecs = ADD_LINGER_SECONDS;
    add.tappedById = boss.tappedById;
    ctx.addEntity(add);
    if (foe) turnOn(add, foe, ADD_THREAT);
    return add.id;
  });
  boss.summonedIds.push(...addIds);
  deedOnBossAdds(ctx, boss, addIds);
}

function foeForAdds(ctx: WorldContext, boss: Entity): Entity | undefined {
  const victim = boss.aggroTargetId === null ? topThreatTarget(ctx, boss) : ctx.entities.get(boss.aggroTargetId);
  if (victim?.kind === 'player' && !victim.dead) return victim;
  const near = playersAround(ctx, boss.pos, ADD_SEARCH_RADIUS);
  return near.sort((a, b) => distXZ(a.pos, boss.pos) - distXZ(b.pos, boss.pos))[0];
}
