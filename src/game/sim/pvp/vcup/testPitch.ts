// A match in play on a bare pitch, with people who only do what a test tells them.
import type { Id, PlayerClass } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { placeOnGround } from '../../movement/ground';
import type { Entity } from '../../world/entity';
import { run, testWorld } from '../../world/testWorld';
import type { World } from '../../world/world';
import type { WorldConfig } from '../../world/worldContext';
import { createVcupState, type VcupBall, type VcupMatch, type VcupState } from './match';
import { startVcupMatch } from './matches';
import { teamOf } from './teams';

/** The bare test world has no Sowfield of its own. */
export function cupWorld(config: Partial<WorldConfig> = {}, playerClass?: PlayerClass): World & { cup: VcupState } {
  const world = testWorld({ config, playerClass });
  world.ctx.vcup = createVcupState();
  return Object.assign(world, { cup: world.ctx.vcup });
}

export interface PitchScene {
  world: World;
  match: VcupMatch;
  me: Entity;
  mates: Entity[];
  foes: Entity[];
}

/** So many a side, the primary player first. */
export function pitchScene([a, b]: [number, number], { role = 'allrounder', grace = false } = {}): PitchScene {
  const world = cupWorld();
  const { ctx } = world;
  const add = (name: string) => world.addPlayer('warrior', name);
  const teamA = [world.playerId, ...Array.from({ length: a - 1 }, (_, index) => add(`Mate${index}`))];
  const teamB = Array.from({ length: Math.max(1, b) }, (_, index) => add(`Foe${index}`));
  const sheet = (pids: Id[]) => ({ ...teamOf([], 'vale'), pids });
  const own = sheet(teamA);
  own.roles.set(world.playerId, role as 'allrounder');
  const match = startVcupMatch(ctx, a as 1, own, sheet(teamB), {});
  if (!match) throw new Error('no match has begun');
  match.briefingTimer = 0;
  run(world, 3.1, () => match.phase === 'active');
  if (!grace) match.kickoffGraceUntil = 0;
  const unitOf = (pid: Id) => ctx.entities.get(pid) as Entity;
  const scene = { world, match, me: world.player, mates: teamA.slice(1).map(unitOf), foes: teamB.map(unitOf) };
  // An absent side leaves the goal empty.
  if (b === 0) stand(scene, scene.foes[0], { x: -45, z: -93 });
  return scene;
}

export function stand({ world }: PitchScene, unit: Entity, { x, z }: Point, facing = Math.PI / 2): void {
  placeOnGround(world.ctx, unit, x, z);
  unit.facing = facing;
}

export function lay({ match }: PitchScene, { x, z }: Point, motion: Partial<VcupBall> = {}): void {
  const still = { vx: 0, vy: 0, vz: 0, holderPid: null, lastKickPid: null, looseUntil: 0 };
  if (match.ball) Object.assign(match.ball, { x, y: 0, z }, still, motion);
}
