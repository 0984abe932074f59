// The works of a floor, all of them worked by walking: what feet light, push, slide to and tread on.

import { BOULDER_HALF } from '../../../content/instances/rifts/riftInterior';
import { type Id, type School, TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { MOVEMENT } from '../../../content/shared/movement';
import { cueAt } from '../../combat/cues';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { placeObstacles } from './floors';
import { RIFT_COLORS, riftMessages as text } from './messages';
import { type RiftInstance, tellPresent } from './run';

/** Yards. */
const REACH = { pylon: 2.5, rune: 2, sigil: 1.7, switch: 2.2, orb: 2.6, socket: 0.9 };
/** After a wrong step the runes lie dead for a moment. */
const RUNES_REST = 1.5; // seconds
const PUSH_SPEED = 2.6; // yards a second
const TOUCH = 0.3; // yards

const cue = (ctx: WorldContext, { pos }: Entity, school: School, sfxKey?: string): void =>
  cueAt(ctx, pos, school, 'nova', { radius: 3, ...(sfxKey && { sfxKey }) });

function solve(ctx: WorldContext, run: RiftInstance, line: string): void {
  run.puzzleSolved = true;
  tellPresent(ctx, run, RIFT_COLORS.solved, line);
}

const treadsOn = (feet: readonly Entity[], object: Entity, reach: number): Entity | undefined =>
  feet.find((unit) => distXZ(unit.pos, object.pos) <= reach);

function lightPylons(ctx: WorldContext, run: RiftInstance, feet: readonly Entity[]): void {
  for (const id of run.pylonIds) {
    const pylon = run.litPylons.has(id) ? undefined : ctx.entities.get(id);
    if (!pylon || !treadsOn(feet, pylon, REACH.pylon)) continue;
    run.litPylons.add(id);
    pylon.templateId = 'rift_pylon_lit';
    cue(ctx, pylon, 'arcane');
    const lit = run.litPylons.size;
    if (lit === run.pylonTotal) solve(ctx, run, text.pylonsLit);
    else tellPresent(ctx, run, RIFT_COLORS.solved, text.pylonLit, { lit, total: run.pylonTotal });
  }
}

function darkenRunes(ctx: WorldContext, run: RiftInstance): void {
  const wasLit = run.seqStep > 0;
  run.seqStep = 0;
  run.seqResetAt = ctx.time + RUNES_REST;
  for (const id of run.seqRuneIds) {
    const rune = ctx.entities.get(id);
    if (rune) rune.templateId = 'rift_seq_rune';
  }
  if (wasLit) tellPresent(ctx, run, RIFT_COLORS.solved, text.runesOut);
}

/** A rune counts as it is stepped on, not while one stands there. */
function treadRunes(ctx: WorldContext, run: RiftInstance, feet: readonly Entity[]): void {
  const { seqRuneIds, treadRunes: under } = run;
  for (const unit of feet) {
    const place = seqRuneIds.findIndex((id) => {
      const rune = ctx.entities.get(id);
      return rune !== undefined && distXZ(rune.pos, unit.pos) <= REACH.rune;
    });
    const runeId: Id | undefined = seqRuneIds[place];
    const before = under.get(unit.id);
    if (runeId === undefined) under.delete(unit.id);
    else under.set(unit.id, runeId);
    if (runeId === undefined || runeId === before || ctx.time < run.seqResetAt || place < run.seqStep) continue;
    const rune = ctx.entities.get(runeId);
    if (!rune) continue;
    if (place > run.seqStep) {
      cue(ctx, rune, 'shadow');
      darkenRunes(ctx, run);
      continue;
    }
    run.seqStep++;
    rune.templateId = 'rift_seq_rune_lit';
    cue(ctx, rune, 'arcane');
    if (run.seqStep === seqRuneIds.length) solve(ctx, run, text.runesLit);
  }
}

function reachSigil(ctx: WorldContext, run: RiftInstance, feet: readonly Entity[]): void {
  const sigil = run.iceGoalId === null ? undefined : ctx.entities.get(run.iceGoalId);
  if (!sigil || !feet.some((unit) => unit.onGround && distXZ(unit.pos, sigil.pos) <= REACH.sigil)) return;
  cue(ctx, sigil, 'frost');
  solve(ctx, run, text.sigilReached);
}

/** A body behind a boulder that goes on toward the socket takes it along. */
function pushBoulders(ctx: WorldContext, run: RiftInstance, feet: readonly Entity[]): void {
  let moved = false;
  for (const [place, id] of run.boulderIds.entries()) {
    const boulder = ctx.entities.get(id);
    const pad = run.boulderPads[place];
    if (!boulder || !pad || boulder.templateId === 'rift_boulder_placed') continue;
    const contact = BOULDER_HALF + MOVEMENT.bodyRadius + TOUCH;
    const isPushed = feet.some(({ pos, id: pid }) => {
      const input = ctx.players.get(pid)?.moveInput;
      const goes = input && (input.forward || input.back || input.strafeLeft || input.strafeRight);
      const behind = boulder.pos.z - pos.z;
      return goes && behind > 0 && behind <= contact && Math.abs(pos.x - boulder.pos.x) <= BOULDER_HALF;
    });
    if (!isPushed) continue;
    moved = true;
    boulder.pos.z = Math.min(pad.z, boulder.pos.z + PUSH_SPEED * TICK_SECONDS);
    boulder.pos.y = ctx.groundPos(boulder.pos.x, boulder.pos.z).y;
    ctx.rebucket(boulder);
    if (pad.z - boulder.pos.z > REACH.socket) continue;
    boulder.pos.z = pad.z;
    boulder.templateId = 'rift_boulder_placed';
    cue(ctx, boulder, 'physical', 'rift_gate_grind');
  }
  if (!moved) return;
  placeObstacles(ctx, run);
  if (!run.boulderIds.every((id) => ctx.entities.get(id)?.templateId === 'rift_boulder_placed')) return;
  for (const { x, z } of run.boulderPads) cueAt(ctx, { x, z }, 'holy', 'nova', { radius: 3 });
  solve(ctx, run, text.socketsShut);
}

function openGate(ctx: WorldContext, run: RiftInstance): void {
  run.gateOpen = true;
  const gate = run.gateId === null ? undefined : ctx.entities.get(run.gateId);
  if (gate) {
    gate.templateId = 'rift_gate_open';
    cue(ctx, gate, 'physical', 'rift_gate_grind');
  }
  placeObstacles(ctx, run);
  tellPresent(ctx, run, RIFT_COLORS.solved, text.gateOpens);
}

function workGate(ctx: WorldContext, run: RiftInstance, feet: readonly Entity[]): void {
  const lever = run.switchId === null ? undefined : ctx.entities.get(run.switchId);
  const orb = run.orbActive && run.orbId !== null ? ctx.entities.get(run.orbId) : undefined;
  if (lever && treadsOn(feet, lever, REACH.switch)) {
    lever.templateId = 'rift_switch_on';
    openGate(ctx, run);
  } else if (orb && treadsOn(feet, orb, REACH.orb)) openGate(ctx, run);
}

/** Once a tick: a runner is past a pylon in half a second. */
export function updateRiftWorks(ctx: WorldContext, run: RiftInstance, feet: readonly Entity[]): void {
  if (feet.length === 0) return;
  if (!run.gateOpen) workGate(ctx, run, feet);
  if (run.puzzleSolved) return;
  if (run.pylonIds.length > 0) lightPylons(ctx, run, feet);
  else if (run.seqRuneIds.length > 0) treadRunes(ctx, run, feet);
  else if (run.boulderIds.length > 0) pushBoulders(ctx, run, feet);
  else if (run.iceGoalId !== null) reachSigil(ctx, run, feet);
}

/** The lesser lord of the pact's rift has kept something asleep. */
export function wakeOrb(ctx: WorldContext, run: RiftInstance): void {
  const orb = run.orbId === null || run.orbActive ? undefined : ctx.entities.get(run.orbId);
  const lord = run.minibossId === null ? undefined : ctx.entities.get(run.minibossId);
  if (!orb || (lord && !lord.dead)) return;
  run.orbActive = true;
  orb.templateId = 'rift_infernal_orb_active';
  cue(ctx, orb, 'fire');
  tellPresent(ctx, run, RIFT_COLORS.orb, text.orbWakes);
}
