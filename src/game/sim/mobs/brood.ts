// Eggs that crack at a footstep and set each other off, and the whelps that leap out of them.

import { distXZ } from '../../content/shared/geometry';
import type { MobMechanicBlocks } from '../../content/zones/mob';
import { applyAura, removeAura } from '../auras/applyAura';
import { findAura } from '../auras/find';
import { cue, cueAt } from '../combat/cues';
import { turnOn } from '../combat/engagement';
import { handleDeath } from '../combat/handleDeath';
import type { Entity } from '../world/entity';
import { createMob } from '../world/population/units';
import type { WorldContext } from '../world/worldContext';
import { mobAura, mobDot, playersAround } from './cues';
import { mobTemplateOf } from './templates';
import { addFlatThreat } from './threat';

type Egg = MobMechanicBlocks['broodEgg'];
type Whelp = MobMechanicBlocks['broodWhelp'];

const BROOD_WARD = 'brood_ward';
/** More than any blow: the ward takes one hit, whatever its size. */
const WARD_AMOUNT = 100_000;
const MIN_LEAP_DISTANCE = 6; // yards
const MIN_LEAP_SECONDS = 0.3;
const LEAP_COOLDOWN = 8;
const LEAP_THREAT = 50;
/** What has hatched is gone after this long without a fight. */
export const HATCHLING_LINGER_SECONDS = 60;

export function isBrood({ template }: Entity): boolean {
  return template?.broodEgg !== undefined || template?.broodWhelp !== undefined;
}

export function updateDragonkinBrood(ctx: WorldContext): void {
  for (const mob of ctx.brood) {
    const { template } = mob;
    if (template?.broodEgg) updateEgg(ctx, mob, template.broodEgg);
    else if (template?.broodWhelp && !mob.dead) updateWhelp(ctx, mob, template.broodWhelp);
  }
}

/** One that is smashed before it has cracked hatches nothing. */
function updateEgg(ctx: WorldContext, egg: Entity, block: Egg): void {
  if (egg.dead) {
    if (!egg.broodCracked || egg.broodHatched) return;
    hatchBroodEgg(ctx, egg, block);
    for (const other of eggsAround(ctx, egg, block.chainRadius)) other.broodChainAt ??= ctx.time + block.chainDelay;
  } else if (
    egg.broodChainAt === undefined ? playerNear(ctx, egg, block.proximityRadius) : ctx.time >= egg.broodChainAt
  ) {
    crack(ctx, egg);
  }
}

function eggsAround(ctx: WorldContext, { pos }: Entity, radius: number): Entity[] {
  return [...ctx.brood].filter((egg) => egg.template?.broodEgg && !egg.dead && distXZ(egg.pos, pos) <= radius);
}

/** The nearest who can be seen. */
function playerNear(ctx: WorldContext, { pos }: Entity, radius: number): Entity | undefined {
  if (!ctx.playerGrid.hasInRadius(pos.x, pos.z, radius)) return undefined;
  const seen = playersAround(ctx, pos, radius).filter((player) => !player.stealthed);
  return seen.sort((a, b) => distXZ(a.pos, pos) - distXZ(b.pos, pos))[0];
}

function crack(ctx: WorldContext, egg: Entity): void {
  egg.broodChainAt = undefined;
  egg.broodCracked = true;
  handleDeath(ctx, egg, null);
}

/** A broodlord's roar breaks the eggs about him, and may ward what comes out. */
export function breakEggs(ctx: WorldContext, mob: Entity, shout: MobMechanicBlocks['engageShout']): void {
  if (!shout.breakEggsRadius) return;
  for (const egg of eggsAround(ctx, mob, shout.breakEggsRadius)) {
    egg.broodWardOnHatch = shout.wardWhelps;
    crack(ctx, egg);
  }
}

export function mendEgg(egg: Entity): void {
  egg.broodCracked = false;
  egg.broodHatched = false;
  egg.broodChainAt = undefined;
  egg.broodWardOnHatch = undefined;
}

export function hatchBroodEgg(ctx: WorldContext, egg: Entity, { hatchMobId }: Egg): void {
  egg.broodHatched = true;
  const template = mobTemplateOf(hatchMobId, ctx.kal7RuntimeMobTemplates);
  if (!template) return;
  cueAt(ctx, egg.pos, 'fire', 'burst', { radius: 2, ability: 'egg_hatch' });
  const whelp = createMob(ctx.nextId++, template, ctx.rng.int(template.minLevel, template.maxLevel), egg.pos);
  whelp.summonedAdd = true;
  whelp.offStreamRng ||= egg.offStreamRng;
  whelp.despawnTimer = HATCHLING_LINGER_SECONDS;
  whelp.leashDespawnSecs = HATCHLING_LINGER_SECONDS;
  ctx.addEntity(whelp);
  if (egg.broodWardOnHatch) {
    const ward = mobAura(whelp, BROOD_WARD, 'absorb', WARD_AMOUNT, { ...egg.broodWardOnHatch, school: 'fire' });
    whelp.wardOneHit = applyAura(ctx, whelp, ward);
  }
  const leap = template.broodWhelp;
  const prey = leap && playerNear(ctx, egg, leap.leapRange);
  if (prey) startWhelpLeap(ctx, whelp, leap, prey);
}

function updateWhelp(ctx: WorldContext, whelp: Entity, block: Whelp): void {
  if (whelp.leapUntil !== undefined && ctx.time >= whelp.leapUntil) {
    whelp.leapUntil = undefined;
    whelp.moveSpeed = whelp.template?.moveSpeed ?? whelp.moveSpeed;
  }
  const prey = ctx.resolve(whelp.aggroTargetId ?? 0)?.e;
  if (prey && !prey.dead && whelp.leapUntil === undefined && ctx.time >= (whelp.leapReadyAt ?? 0)) {
    const distance = distXZ(whelp.pos, prey.pos);
    if (distance >= MIN_LEAP_DISTANCE && distance <= block.leapRange) startWhelpLeap(ctx, whelp, block, prey);
  }
  if (!whelp.wardOneHit) return;
  const ward = findAura(whelp, BROOD_WARD);
  if (ward && ward.value >= WARD_AMOUNT) return;
  whelp.wardOneHit = false;
  if (ward) removeAura(ctx, whelp, ward);
}

export function startWhelpLeap(ctx: WorldContext, whelp: Entity, block: Whelp, prey: Entity): void {
  const speed = (whelp.template?.moveSpeed ?? whelp.moveSpeed) * block.leapSpeedMult;
  const seconds = Math.max(MIN_LEAP_SECONDS, distXZ(whelp.pos, prey.pos) / Math.max(speed, 1));
  // A second leap doesn't move the leash along.
  if (whelp.aiState === 'idle') turnOn(whelp, prey, LEAP_THREAT);
  else addFlatThreat(whelp, prey.id, LEAP_THREAT);
  whelp.leapUntil = ctx.time + Math.min(block.leapSeconds, seconds);
  whelp.leapReadyAt = ctx.time + LEAP_COOLDOWN;
  whelp.leapBurnPending = true;
  whelp.moveSpeed = speed;
  cue(ctx, whelp, prey, 'fire', 'flourish', { ability: 'whelp_leap' });
}

/** Home again, it may leap at once. */
export function endLeap(whelp: Entity): void {
  if (whelp.leapUntil !== undefined) whelp.moveSpeed = whelp.template?.moveSpeed ?? whelp.moveSpeed;
  if (whelp.leapReadyAt !== undefined)
    Object.assign(whelp, { leapUntil: undefined, leapReadyAt: undefined, leapBurnPending: false });
}

/** The first bite after a leap sets its prey alight. */
export function burnAfterLeap(ctx: WorldContext, whelp: Entity, prey: Entity, { burn }: Whelp): void {
  if (!whelp.leapBurnPending) return;
  whelp.leapBurnPending = false;
  const id = `brood_burn_${burn.name.toLowerCase().replaceAll(' ', '_')}`;
  applyAura(ctx, prey, mobDot(whelp, id, { ...burn, school: 'fire' }));
}
