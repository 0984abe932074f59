// The flooded baptistry: three waves out of the water, then egg-sacs on its rim.
import { delveModules } from '../../../content/instances/delves/delveModules';
import { litanyRoomLayout } from '../../../content/instances/delves/litanyRooms';
import type { Point } from '../../../content/shared/geometry';
import { MOVEMENT } from '../../../content/shared/movement';
import { FULL_TURN } from '../../../content/shared/numbers';
import { cue } from '../../combat/cues';
import { isBlocked } from '../../movement/colliders';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { drownShare } from './hazards';
import { delveMessages as text } from './messages';
import { spawnInRoom, spawnRunMob } from './rooms';
import { type DelveRun, enemiesLive, isNear, livingInside, placeInRoom, placeOfRoom, tellMembers } from './run';

const ROOM = 'litany_baptistry';
/** By place in the room's list of spawns; each wave is worse than the last. */
const WAVES: readonly (readonly number[])[] = [
  [0, 1, 2],
  [0, 3, 4],
  [2, 4, 5],
];
const EGG_SACS: readonly Point[] = [
  { x: -16, z: 30 },
  { x: 17, z: 36 },
  { x: -9, z: 62 },
  { x: 15, z: 10 },
];
const BURST = { radius: 4, share: 0.08, corpseSeconds: 3, spiderlings: 2, around: 2 };

function spawnWave(ctx: WorldContext, run: DelveRun, wave: number): void {
  const { spawns } = delveModules[ROOM].spawnSets[0];
  for (const place of WAVES[wave]) spawnInRoom(ctx, run, spawns[place]);
}

export function startBaptistry(ctx: WorldContext, run: DelveRun): void {
  run.litanyBaptistry = { wave: 0, eggsEnabled: false, eggSacIds: [] };
  spawnWave(ctx, run, 0);
}

export function advanceBaptistryWave(ctx: WorldContext, run: DelveRun): void {
  const state = run.litanyBaptistry;
  if (!state || state.eggsEnabled || enemiesLive(ctx, run)) return;
  state.wave++;
  if (state.wave < WAVES.length) {
    spawnWave(ctx, run, state.wave);
    tellMembers(ctx, run, '#a9c', text.waterStirs);
    return;
  }
  state.eggsEnabled = true;
  for (const place of EGG_SACS) {
    const sac = spawnRunMob(ctx, run, 'spider_egg_sac', placeInRoom(run, place));
    if (!sac) continue;
    // It hatches more than it fights: the room counts it apart from its enemies.
    run.mobIds = run.mobIds.filter((id) => id !== sac.id);
    state.eggSacIds.push(sac.id);
  }
  tellMembers(ctx, run, '#8c9', text.sacsAppear);
}

export const sacsRemain = (ctx: WorldContext, { litanyBaptistry: state }: DelveRun): boolean =>
  state !== null && (!state.eggsEnabled || state.eggSacIds.some((id) => ctx.entities.get(id)?.dead === false));

export function burstEggSac(ctx: WorldContext, run: DelveRun, sac: Entity): void {
  cue(ctx, sac, sac, 'nature', 'nova', { ability: 'Egg-Sac Burst' });
  sac.despawnTimer = BURST.corpseSeconds;
  for (const unit of livingInside(ctx, run)) {
    if (isNear(unit, sac, BURST.radius)) drownShare(ctx, null, unit, BURST.share, 'Egg-Sac Burst');
  }
  tellMembers(ctx, run, '#8c9', text.sacBursts);
  for (const place of spotsAround(ctx, run, sac.pos, BURST.spiderlings))
    spawnRunMob(ctx, run, 'mirefen_widowling', place);
}

function spotsAround(ctx: WorldContext, run: DelveRun, { x, z }: Point, count: number): Point[] {
  const ring = Array.from({ length: 12 }, (_, step) => {
    const angle = (step / 12) * FULL_TURN;
    return { x: x + Math.sin(angle) * BURST.around, z: z + Math.cos(angle) * BURST.around };
  });
  const free = ring.filter((spot) => isBaptistrySpawnSpot(ctx, run, spot, MOVEMENT.bodyRadius));
  return Array.from({ length: count }, (_, k) => free[Math.floor((k * free.length) / count)] ?? { x, z });
}

function isInside({ x, z }: Point, outline: readonly Point[]): boolean {
  let inside = false;
  outline.forEach((a, index) => {
    const b = outline[(index + 1) % outline.length];
    if (a.z > z !== b.z > z && x < a.x + ((z - a.z) / (b.z - a.z)) * (b.x - a.x)) inside = !inside;
  });
  return inside;
}

function isBaptistrySpawnSpot(ctx: WorldContext, run: DelveRun, spot: Point, margin: number): boolean {
  const outline = litanyRoomLayout(ROOM)?.walkable[0].points ?? [];
  return isInside(placeOfRoom(run, spot), outline) && !isBlocked(ctx.cfg.seed, spot.x, spot.z, margin);
}
