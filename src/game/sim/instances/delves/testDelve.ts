// Somebody in a delve, in the room that a test is about.
import type { DelveTierId } from '../../../content/instances/delves/delveDefs';
import { delveDefs } from '../../../content/instances/delves/delveDefs';
import type { Id, PlayerClass } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { handleDeath } from '../../combat/handleDeath';
import { bandTogether } from '../../groups/testParty';
import type { Entity } from '../../world/entity';
import { teleport, testWorld } from '../../world/testWorld';
import type { World } from '../../world/world';
import type { WorldConfig } from '../../world/worldContext';
import { enterDelve } from './entering';
import { buildDelveModule, furnishRun, unfurnishRun } from './rooms';
import { type DelveRun, delveRunForPlayer, placeInRoom } from './run';

export interface DelveScene {
  world: World;
  ctx: World['ctx'];
  pids: Id[];
  run: DelveRun;
  unit(pid?: Id): Entity;
  /** Puts him there, in the frame of the room. */
  stand(place: Point, pid?: Id): void;
  find(templateId: string): Entity;
  /** All that lives there dies, and those who killed it are where they were. */
  clear(): void;
}

/** The current room becomes this one, or the run its last. */
export function jumpTo(ctx: World['ctx'], run: DelveRun, room: string): void {
  run.moduleIndex = room === delveDefs[run.delveId].finaleModuleId ? run.modules.length - 1 : 0;
  unfurnishRun(run);
  run.modules[run.moduleIndex] = room;
  furnishRun(run);
  buildDelveModule(ctx, run);
}

export function delveScene(
  delveId: string,
  {
    players = 1,
    cls = 'warrior',
    level = 20,
    tierId = 'normal',
    room,
    config,
  }: {
    players?: number;
    cls?: PlayerClass;
    level?: number;
    tierId?: DelveTierId;
    /** Built anew as this one. */
    room?: string;
    config?: Partial<WorldConfig>;
  } = {},
): DelveScene {
  const world = testWorld({ config: { playerClass: undefined, ...config } });
  const { ctx } = world;
  const pids = Array.from({ length: players }, (_, n) => world.addPlayer(cls, `Delver${'abc'[n]}`));
  for (const pid of pids) world.setPlayerLevel(level, pid);
  if (players > 1) bandTogether(ctx, pids);
  for (const pid of pids) if (!enterDelve(ctx, pid, delveId, tierId)) throw new Error('the delve is shut');
  const run = delveRunForPlayer(ctx, pids[0]);
  if (!run) throw new Error('nobody is inside');
  const unit = (pid = pids[0]) => ctx.entities.get(pid) as Entity;
  const stand = (place: Point, pid = pids[0]) => teleport(world, unit(pid), placeInRoom(run, place));
  if (room) {
    jumpTo(ctx, run, room);
    for (const pid of pids) stand({ x: 0, z: -8 }, pid);
  }
  return {
    world,
    ctx,
    pids,
    run,
    unit,
    stand,
    find(templateId) {
      const found = [...run.mobIds, ...run.objectIds, ...(run.litanyBaptistry?.eggSacIds ?? [])]
        .map((id) => ctx.entities.get(id))
        .find((other) => other?.templateId === templateId);
      if (!found) throw new Error(`no ${templateId} here`);
      return found;
    },
    clear() {
      for (const id of run.mobIds) {
        const mob = ctx.entities.get(id);
        if (mob && !mob.dead) handleDeath(ctx, mob, unit());
      }
    },
  };
}
