// The shrine rite: choose how hard it is to be, watch the four shrines, and touch them in their order.
import { type LootTier, lootTiers } from '../../../content/instances/delves/lockTables';
import { type RiteIntensity, type RiteShrineKind, riteIntensities } from '../../../content/instances/delves/rite';
import { type Id, RITE_SHRINE_KINDS, TICK_SECONDS } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { SeededRandom } from '../../../content/shared/random';
import { dealDamage } from '../../combat/damage';
import { deedOnRiteComplete } from '../../deeds/delves';
import type { Entity } from '../../world/entity';
import { logLine, refuse } from '../../world/replies';
import type { WorldContext } from '../../world/worldContext';
import { delveMessages as text } from './messages';
import { spawnDelveObject } from './objects';
import { collectDelveChestLoot, completeDelveRun, grantRiteBonus, litanyReliquaryLoot } from './rewards';
import { daisOf, openSurfaceExit } from './rooms';
import { type DelveRun, delveRunForPlayer, enemiesLive, isNear, membersOf, placeInRoom, tellMembers } from './run';
import type { DelveRiteView } from './views';

export const INTERACT_REACH = 6; // yards
const STEP = 1.1; // seconds
const LOOP_PAUSE = 1.6;
const MISTAKE_SHARE = 0.08;

/** From the middle of the dais, all on its island: the four stand behind the reliquary, as one comes up to it. */
const RELIQUARY: Point = { x: 0, z: -3.5 };
const SHRINES: Readonly<Record<RiteShrineKind, Point>> = {
  rite_shrine_bell: { x: -8, z: -1 },
  rite_shrine_candle: { x: -4.5, z: 4 },
  rite_shrine_reed: { x: 4.5, z: 4 },
  rite_shrine_skull: { x: 8, z: -1 },
};

export function raiseDrownedReliquary(ctx: WorldContext, run: DelveRun): void {
  const dais = daisOf(run);
  const onDais = ({ x, z }: Point) => placeInRoom(run, { x: dais.x + x, z: dais.z + z });
  const reliquary = spawnDelveObject(ctx, run, 'drowned_reliquary', onDais(RELIQUARY)).object;
  run.rewardChestId = reliquary.id;
  const shrineEntityIds = new Map(
    RITE_SHRINE_KINDS.map((kind) => [kind, spawnDelveObject(ctx, run, kind, onDais(SHRINES[kind])).object.id]),
  );
  run.drownedLitanyRite = {
    awaitingChoice: true,
    intensity: null,
    sequence: [],
    currentIndex: 0,
    mistakes: 0,
    mistakesAllowed: 0,
    tries: 0,
    playbacks: 0,
    playbackLoop: 0,
    puzzleActive: false,
    sequencePlaying: false,
    playbackIndex: 0,
    playbackTimer: STEP,
    shrineEntityIds,
    reliquaryId: reliquary.id,
    opened: false,
  };
  tellMembers(ctx, run, '#8f8', text.reliquaryRises);
}

/** The same for every choice of one run and length. */
function sequenceOf(seed: number, symbols: number): RiteShrineKind[] {
  const random = new SeededRandom((seed ^ Math.imul(symbols, 2246822519)) >>> 0);
  return Array.from({ length: symbols }, () => random.pick(RITE_SHRINE_KINDS));
}

const intensityOf = (id: string | null): RiteIntensity | undefined =>
  riteIntensities.find(({ intensity }) => intensity === id);

export function delveRiteChoose(ctx: WorldContext, pid: Id, intensity: string): boolean {
  const unit = ctx.resolve(pid)?.e;
  const run = delveRunForPlayer(ctx, pid);
  if (!unit || !run) return false;
  const reliquary = run.drownedLitanyRite && ctx.entities.get(run.drownedLitanyRite.reliquaryId);
  if (unit.dead || !reliquary || !isNear(unit, reliquary, INTERACT_REACH))
    return refuse(ctx, pid, text.closerToReliquary);
  if (enemiesLive(ctx, run)) return refuse(ctx, pid, text.enemiesRemain);
  return chooseRiteIntensity(run, intensity);
}

function chooseRiteIntensity(run: DelveRun, id: string): boolean {
  const rite = run.drownedLitanyRite;
  const row = intensityOf(id);
  if (!rite?.awaitingChoice || !row) return false;
  Object.assign(rite, {
    awaitingChoice: false,
    intensity: row.intensity,
    sequence: sequenceOf(run.seed, row.symbols),
    currentIndex: 0,
    mistakes: 0,
    tries: row.tries,
    mistakesAllowed: row.tries - 1,
    playbacks: row.playbacks,
    playbackLoop: 0,
    puzzleActive: true,
    sequencePlaying: true,
    playbackIndex: 0,
    playbackTimer: STEP,
  });
  return true;
}

export function updateRitePlayback(ctx: WorldContext, run: DelveRun): void {
  const rite = run.drownedLitanyRite;
  if (!rite?.puzzleActive || !rite.sequencePlaying) return;
  rite.playbackTimer -= TICK_SECONDS;
  if (rite.playbackTimer > 0) return;
  if (rite.playbackIndex < rite.sequence.length) {
    const shrineKind = rite.sequence[rite.playbackIndex++];
    ctx.emit({ type: 'delveRitePulse', entityId: rite.shrineEntityIds.get(shrineKind) ?? -1, shrineKind });
    rite.playbackTimer = STEP;
    return;
  }
  rite.playbackLoop++;
  rite.playbackIndex = 0;
  rite.playbackTimer = LOOP_PAUSE;
  if (rite.playbackLoop < rite.playbacks) return;
  rite.sequencePlaying = false;
  tellMembers(ctx, run, '#8cf', text.repeatSequence);
}

function reachedTier(run: DelveRun): LootTier {
  const rite = run.drownedLitanyRite;
  const best = lootTiers.indexOf(intensityOf(rite?.intensity ?? null)?.best ?? 'low');
  return lootTiers[Math.max(0, best - (rite?.mistakes ?? 0))];
}

/** Null: it is no part of the rite. */
export function riteInteract(ctx: WorldContext, run: DelveRun, object: Entity, pid: Id): boolean | null {
  const rite = run.drownedLitanyRite;
  const state = run.objectState.get(object.id);
  if (!rite || !state) return null;
  if (state.kind === 'drowned_reliquary') {
    if (state.looted && state.partyLoot?.get(pid)?.length) return collectDelveChestLoot(ctx, pid, object.id);
    if (rite.opened) {
      logLine(ctx, pid, '#aaa', text.reliquaryEmpty);
      return false;
    }
    if (!rite.awaitingChoice) return refuse(ctx, pid, text.completeRite);
    ctx.emit({ type: 'delveRiteChoosePrompt', reliquaryId: object.id, pid });
    return true;
  }
  const kind = RITE_SHRINE_KINDS.find((shrine) => shrine === state.kind);
  if (!kind) return null;
  if (rite.awaitingChoice || !rite.puzzleActive || rite.opened) return false;
  if (rite.sequencePlaying) return refuse(ctx, pid, text.shrinesReplay);
  touchShrine(ctx, run, { kind, id: object.id, pid });
  return true;
}

function touchShrine(ctx: WorldContext, run: DelveRun, touch: { kind: RiteShrineKind; id: Id; pid: Id }): void {
  const rite = run.drownedLitanyRite;
  if (!rite) return;
  const { kind, id, pid } = touch;
  const correct = rite.sequence[rite.currentIndex] === kind;
  ctx.emit({ type: 'delveRiteFeedback', shrineId: id, shrineKind: kind, correct, pid });
  if (correct) {
    rite.currentIndex++;
    tellMembers(ctx, run, '#8f8', text.softChime);
    if (rite.currentIndex < rite.sequence.length) return;
    openDrownedReliquary(ctx, run, reachedTier(run), pid);
    deedOnRiteComplete(ctx, pid, rite.mistakes);
    return;
  }
  rite.mistakes++;
  tellMembers(ctx, run, '#f88', text.harshCrack);
  const unit = ctx.entities.get(pid);
  if (unit && !unit.dead) {
    const amount = Math.max(1, Math.round(unit.maxHp * MISTAKE_SHARE));
    dealDamage(ctx, unit, unit, amount, { school: 'physical', indirect: true });
  }
  if (rite.mistakes > rite.mistakesAllowed) {
    openDrownedReliquary(ctx, run, 'low', pid);
    return;
  }
  rite.currentIndex = 0;
  rite.sequencePlaying = true;
  rite.playbackIndex = 0;
  rite.playbackTimer = LOOP_PAUSE;
  rite.playbackLoop = Math.max(0, rite.playbacks - 1);
}

function openDrownedReliquary(ctx: WorldContext, run: DelveRun, lootTier: LootTier, openerId: Id): void {
  const rite = run.drownedLitanyRite;
  const state = rite && run.objectState.get(rite.reliquaryId);
  const reliquary = rite && ctx.entities.get(rite.reliquaryId);
  if (!rite || rite.opened || !state || !reliquary) return;
  rite.opened = true;
  rite.puzzleActive = false;
  rite.sequencePlaying = false;
  const bountiful = run.bountiful && run.rewardChestId === rite.reliquaryId;
  const members = membersOf(ctx, run);
  const recipients = members.length > 0 ? members : [openerId];
  state.partyLoot = new Map(
    recipients.map((pid) => {
      const cls = ctx.players.get(pid)?.cls ?? 'warrior';
      return [pid, litanyReliquaryLoot(lootTier, cls, ctx.rng, bountiful)];
    }),
  );
  Object.assign(state, { looted: true, open: true, triggered: true, lootedTier: lootTier });
  reliquary.name = 'Opened Drowned Reliquary';
  reliquary.templateId = 'delve_drowned_reliquary_open';
  grantRiteBonus(ctx, run, lootTier, completeDelveRun(ctx, run));
  openSurfaceExit(ctx, run);
  const { delveId, tierId } = run;
  for (const [pid, items] of state.partyLoot) {
    const loot = {
      chestId: reliquary.id,
      delveId,
      tierId,
      lootTier,
      bountiful,
      items: items.map((item) => ({ ...item })),
    };
    ctx.emit({ type: 'delveChestLoot', ...loot, pid });
  }
  tellMembers(ctx, run, '#8cf', text.reliquaryOpens);
}

/** Never the sequence itself. */
export function riteViewOf({ drownedLitanyRite: rite }: DelveRun): DelveRiteView | null {
  if (!rite) return null;
  const total = rite.sequence.length;
  if (rite.opened) return { phase: 'open', current: 0, total: 0 };
  if (rite.awaitingChoice) return { phase: 'choose', current: 0, total: 0 };
  if (rite.sequencePlaying) return { phase: 'playback', current: 0, total };
  return { phase: 'input', current: rite.currentIndex, total };
}
