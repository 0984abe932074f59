// A tick of all the runs.

import type { RiftPuzzleKind } from '../../../content/instances/rifts/riftFloor';
import { TICK_SECONDS } from '../../../content/shared/constants';
import type { WorldContext } from '../../world/worldContext';
import { tickLockpickTimeout } from '../delves/lock';
import { riftLockEndings } from './cache';
import { abandonRiftInstance } from './entering';
import { spawnRiftObject } from './floors';
import { riftMoltenDamage, updateRiftDeathZones, updateRiftRollers } from './hazards';
import { RIFT_COLORS, riftMessages as text } from './messages';
import { finishRiftRace, openRiftEgress } from './race';
import { floorOfRun, livingPresent, membersPresent, type RiftInstance, tellPresent } from './run';
import { noteStrays } from './state';
import { updateRiftWorks, wakeOrb } from './works';

const TICKS_PER_SECOND = Math.round(1 / TICK_SECONDS);
const RELEASED_AFTER = 300; // seconds without members

const isDead = (ctx: WorldContext, id: number): boolean => ctx.entities.get(id)?.dead !== false;

const unsolvedLines: Record<Exclude<RiftPuzzleKind, 'none'>, string> = {
  rune_pylons: text.pylonsLeft,
  sequence: text.runesLeft,
  ice_slide: text.sigilLeft,
  boulder_push: text.bouldersLeft,
};

/** Among the slain nothing shows why no way opens. Whoever finds out by himself is told nothing. */
function tellWhatIsLeft(ctx: WorldContext, run: RiftInstance): void {
  const { kind } = floorOfRun(run).puzzle;
  if (kind === 'none' || run.toldWhatIsLeft || membersPresent(ctx, run).length === 0) return;
  run.toldWhatIsLeft = true;
  tellPresent(ctx, run, RIFT_COLORS.solved, unsolvedLines[kind]);
}

function openRiftDescent(ctx: WorldContext, run: RiftInstance): void {
  const { descentAt, descentOpen, puzzleSolved, mobIds } = run;
  if (!descentAt || descentOpen || !mobIds.every((id) => isDead(ctx, id))) return;
  if (!puzzleSolved) {
    tellWhatIsLeft(ctx, run);
    return;
  }
  run.descentOpen = true;
  run.descentId = spawnRiftObject(ctx, run, 'rift_descent', 'Rift Descent', descentAt, true).id;
  tellPresent(ctx, run, RIFT_COLORS.travel, text.wayDown);
}

function lookRound(ctx: WorldContext, run: RiftInstance): void {
  riftMoltenDamage(ctx, run, floorOfRun(run));
  noteStrays(ctx, run);
  wakeOrb(ctx, run);
  openRiftDescent(ctx, run);
  run.emptyFor = membersPresent(ctx, run).length > 0 ? 0 : run.emptyFor + 1;
  if (run.emptyFor >= RELEASED_AFTER) abandonRiftInstance(ctx, run);
}

export function updateRiftRuns(ctx: WorldContext): void {
  const looksRound = ctx.tickCount % TICKS_PER_SECOND === 0;
  const decided: RiftInstance[] = [];
  for (const run of ctx.riftInstances) {
    if (run.partyKey === null) continue;
    const floor = floorOfRun(run);
    const living = livingPresent(ctx, run);
    run.progressed ||= run.mobIds.some((id) => ctx.entities.get(id)?.dead === true);
    if (run.bossId !== null && isDead(ctx, run.bossId)) run.bossDiedAtTick ??= ctx.tickCount;
    updateRiftWorks(ctx, run, living);
    updateRiftRollers(ctx, run, floor, living);
    updateRiftDeathZones(ctx, run);
    tickLockpickTimeout(ctx, run, riftLockEndings(ctx, run));
    if (looksRound) lookRound(ctx, run);
    if (run.bossDiedAtTick !== null && run.exitId === null) decided.push(run);
  }
  // Two lords may fall in the same moment: who was first in the tick, then in the row of runs, has won.
  decided.sort((a, b) => (a.bossDiedAtTick ?? 0) - (b.bossDiedAtTick ?? 0) || a.slot - b.slot);
  for (const run of decided) if (run.partyKey !== null && finishRiftRace(ctx, run)) openRiftEgress(ctx, run);
}
