// Sister Nhalia: cantors who hold their note over her, marks of blackwater underfoot, bells that cross the room, and one
// Final Bell.

import { TICK_SECONDS } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { fillPlaceholders, type TextValues } from '../../../content/shared/placeholders';
import { applyAura, removeAuras } from '../../auras/applyAura';
import { findAura } from '../../auras/find';
import { makeAura } from '../../auras/makeAura';
import { cue, cueAt } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import { flash } from '../../mobs/cues';
import { spawnBossAdds } from '../../mobs/packs';
import { mobTemplateOf } from '../../mobs/templates';
import { applyKnockback } from '../../movement/forced';
import { placeOnGround } from '../../movement/ground';
import type { Entity } from '../../world/entity';
import { createMob } from '../../world/population/units';
import type { WorldContext } from '../../world/worldContext';
import { drownShare, HIGH_WATER } from './hazards';
import { delveMessages as text } from './messages';
import { dropRunMob } from './rooms';
import { type DelveRun, isHard, isNear, type NhaliaBoss, placeOfRoom } from './run';

const NHALIA = 'sister_nhalia_drowned_canticle';
const CANTORS = { at: [0.7, 0.35], count: 2, thralls: 2 };
/** While one of them sings she takes so much less. */
const SHIELD = { id: 'nhalia_cantor_shield', name: 'Held Note', reduction: 0.7, seconds: 3600 };
export const MARK = {
  name: 'Blackwater Mark',
  first: 3,
  every: 12,
  seconds: 8,
  radius: 3.5,
  tick: 1,
  normal: 0.05,
  heroic: 0.06,
};
const BELL = {
  first: 5,
  every: 10,
  count: 2,
  warning: 2,
  speed: 6,
  radius: 1.8,
  share: 0.12,
  knockback: 6,
  again: 1,
  seconds: 12,
};
/** Beyond this a bell has left the room. */
const BELL_BOUNDS = { x: 28, zMin: -20, zMax: 95 };
const BELL_START = 22;
const FINAL_BELL = { at: 0.15, share: 0.2, thralls: 2, thrallsWithChoir: 2, stun: 1.5 };

export const createNhaliaBoss = (): NhaliaBoss => ({
  firedCantorPhases: 0,
  cantorShieldAdds: [],
  markTimer: MARK.first,
  marks: [],
  finalBellFired: false,
  bellTimer: BELL.first,
  toll: null,
  bells: [],
  struckUntil: new Map(),
});

interface Fight {
  ctx: WorldContext;
  run: DelveRun;
  boss: Entity;
  state: NhaliaBoss;
  living: readonly Entity[];
}

const isLively = ({ run }: Fight): boolean => run.affixes.includes('lively_choir');

function announceFrom({ ctx, boss }: Fight, color: string, template: string, values?: TextValues, telegraph?: true) {
  const line = fillPlaceholders(template, { name: boss.name, ...values });
  ctx.emit({ type: 'log', text: line, color, entityId: boss.id, ...(telegraph && { telegraph }) });
}

export function updateNhaliaEncounter(ctx: WorldContext, run: DelveRun, living: readonly Entity[]): void {
  const state = run.nhaliaBoss;
  if (!state) return;
  const boss = run.mobIds.map((id) => ctx.entities.get(id)).find((mob) => mob?.templateId === NHALIA);
  if (!boss || boss.dead) {
    for (const { entityId } of state.bells) dropRunMob(ctx, entityId);
    // What hurts nobody any more mustn't look as if it did.
    for (const mark of state.marks)
      cueAt(ctx, mark, 'nature', 'end', { ability: MARK.name, ...(boss && { sourceId: boss.id }) });
    state.bells = [];
    state.marks = [];
    state.toll = null;
    return;
  }
  const fight: Fight = { ctx, run, boss, state, living };
  updateMarks(fight);
  updateBells(fight);
  if (boss.aiState === 'idle' && !boss.inCombat) {
    // Whole again, she begins anew.
    if (state.firedCantorPhases > 0 || state.finalBellFired || state.markTimer !== MARK.first) {
      const { marks, bells } = state;
      run.nhaliaBoss = { ...createNhaliaBoss(), marks, bells };
      removeAuras(ctx, boss, ({ id }) => id === SHIELD.id);
    }
    return;
  }
  if (!boss.inCombat && boss.aiState !== 'attack' && boss.aiState !== 'chase') return;
  callCantors(fight);
  keepShield(fight);
  tickMarkTimer(fight);
  tollFinalBell(fight);
  tickBellTimer(fight);
}

const healthOf = ({ boss }: Fight): number => boss.hp / Math.max(1, boss.maxHp);

function callCantors(fight: Fight): void {
  const { ctx, boss, state } = fight;
  while (state.firedCantorPhases < CANTORS.at.length && healthOf(fight) <= CANTORS.at[state.firedCantorPhases]) {
    state.firedCantorPhases++;
    const before = boss.summonedIds.length;
    spawnBossAdds(ctx, boss, 'drowned_cantor', CANTORS.count);
    if (isLively(fight)) spawnBossAdds(ctx, boss, 'choir_thrall', CANTORS.thralls);
    state.cantorShieldAdds.push(...boss.summonedIds.slice(before));
    announceFrom(fight, '#8cf', text.holdTheNote);
    flash(ctx, boss, 'holy');
  }
}

function keepShield({ ctx, boss, state }: Fight): void {
  const sings = state.cantorShieldAdds.some((id) => ctx.entities.get(id)?.dead === false);
  const shield = findAura(boss, SHIELD.id);
  if (sings && !shield) {
    const { id, name, seconds, reduction } = SHIELD;
    applyAura(ctx, boss, makeAura(boss, id, name, 'buff_dr', seconds, reduction, 'holy', { undispellable: true }));
  } else if (!sings && shield) removeAuras(ctx, boss, (aura) => aura.id === SHIELD.id);
}

// Marks.

function tickMarkTimer(fight: Fight): void {
  const { ctx, boss, state, living } = fight;
  state.markTimer -= TICK_SECONDS;
  if (state.markTimer > 0) return;
  state.markTimer = MARK.every;
  if (living.length === 0) return;
  const target = ctx.rng.pick(living);
  const { x, z } = target.pos;
  state.marks.push({ x, z, remaining: MARK.seconds, tickTimer: MARK.tick });
  announceFrom(fight, '#6af', text.marked, { target: target.name }, true);
  cue(ctx, boss, target, 'nature', 'projectile');
  const pool = { ability: MARK.name, radius: MARK.radius, duration: MARK.seconds, sourceId: boss.id };
  cueAt(ctx, { x, z }, 'nature', 'meteorFall', pool);
}

function updateMarks({ ctx, run, boss, state, living }: Fight): void {
  if (state.marks.length === 0) return;
  const share = (isHard(run) ? MARK.heroic : MARK.normal) * (run.affixes.includes('high_water') ? HIGH_WATER : 1);
  for (const mark of state.marks) {
    mark.remaining -= TICK_SECONDS;
    mark.tickTimer -= TICK_SECONDS;
    if (mark.remaining <= 0 || mark.tickTimer > 0) continue;
    mark.tickTimer = MARK.tick;
    for (const unit of living)
      if (isNear(unit, { pos: { ...unit.pos, ...mark } }, MARK.radius)) drownShare(ctx, boss, unit, share, MARK.name);
  }
  state.marks = state.marks.filter(({ remaining }) => remaining > 0);
}

// Bells.

/** One comes from each side, at the height of somebody who had better not stay there. */
function tickBellTimer(fight: Fight): void {
  const { ctx, run, state, living } = fight;
  if (state.toll) {
    state.toll.remaining -= TICK_SECONDS;
    if (state.toll.remaining > 0) return;
    for (const start of state.toll.from) releaseBell(fight, start);
    state.toll = null;
    return;
  }
  state.bellTimer -= TICK_SECONDS;
  if (state.bellTimer > 0 || living.length === 0) return;
  state.bellTimer = BELL.every;
  const from = Array.from({ length: BELL.count }, (_, k) => {
    const side = k % 2 === 0 ? -1 : 1;
    const { z } = living[(k + Math.floor(ctx.rng.next() * living.length)) % living.length].pos;
    return {
      x: run.origin.x + side * BELL_START,
      z: z + (k === 0 ? 0 : 5 * (ctx.rng.chance(0.5) ? 1 : -1)),
      vx: -side,
    };
  });
  state.toll = { remaining: BELL.warning, from };
  announceFrom(fight, '#ff9933', text.bellsStir, undefined, true);
  for (const start of from) cueAt(ctx, start, 'nature', 'runeCircle', { radius: BELL.radius, duration: BELL.warning });
}

function releaseBell({ ctx, state }: Fight, { x, z, vx }: Point & { vx: number }): void {
  const template = mobTemplateOf('tolling_bell');
  if (!template) return;
  const bell = createMob(ctx.nextId++, template, template.minLevel, ctx.groundPos(x, z));
  bell.summonedAdd = true;
  bell.facing = (vx * Math.PI) / 2;
  ctx.addEntity(bell);
  state.bells.push({ entityId: bell.id, remaining: BELL.seconds, vx, vz: 0 });
}

function updateBells(fight: Fight): void {
  const { state } = fight;
  if (state.bells.length > 0) state.bells = state.bells.filter((bell) => swingBell(fight, bell));
}

/** False once it is gone. */
function swingBell({ ctx, run, boss, state, living }: Fight, bell: NhaliaBoss['bells'][number]): boolean {
  const unit = ctx.entities.get(bell.entityId);
  if (!unit || unit.dead) return false;
  bell.remaining -= TICK_SECONDS;
  const x = unit.pos.x + bell.vx * BELL.speed * TICK_SECONDS;
  const z = unit.pos.z + bell.vz * BELL.speed * TICK_SECONDS;
  const local = placeOfRoom(run, { x, z });
  if (
    bell.remaining <= 0 ||
    Math.abs(local.x) > BELL_BOUNDS.x ||
    local.z < BELL_BOUNDS.zMin ||
    local.z > BELL_BOUNDS.zMax
  ) {
    dropRunMob(ctx, unit.id);
    return false;
  }
  const { x: fromX, y: fromY, z: fromZ } = unit.pos;
  placeOnGround(ctx, unit, x, z);
  // It glides: the step is one to be drawn.
  Object.assign(unit.prevPos, { x: fromX, y: fromY, z: fromZ });
  // Always out from the midst of the room, so that one can know where he will land.
  const midst = { ...boss.spawnPos, x: run.origin.x };
  for (const victim of living) {
    if (!isNear(victim, unit, BELL.radius) || (state.struckUntil.get(victim.id) ?? 0) > ctx.time) continue;
    state.struckUntil.set(victim.id, ctx.time + BELL.again);
    drownShare(ctx, boss, victim, BELL.share, 'Tolling Bell');
    if (victim.dead) continue;
    applyKnockback(ctx, { id: unit.id, facing: unit.facing, pos: midst }, victim, BELL.knockback);
    cue(ctx, boss, victim, 'holy', 'nova', { ability: 'Tolling Bell' });
  }
  return true;
}

function tollFinalBell(fight: Fight): void {
  const { ctx, boss, state, living } = fight;
  if (state.finalBellFired || healthOf(fight) > FINAL_BELL.at) return;
  state.finalBellFired = true;
  flash(ctx, boss, 'holy', 'nova', 'Final Bell');
  announceFrom(fight, '#ff9933', text.finalBell, undefined, true);
  spawnBossAdds(ctx, boss, 'choir_thrall', FINAL_BELL.thralls + (isLively(fight) ? FINAL_BELL.thrallsWithChoir : 0));
  for (const unit of living) {
    const amount = Math.max(1, Math.round(unit.maxHp * FINAL_BELL.share));
    dealDamage(ctx, boss, unit, amount, { school: 'holy', ability: 'Final Bell', indirect: true, area: true });
    if (!unit.dead)
      applyAura(ctx, unit, makeAura(boss, 'stomp_stun', 'Final Bell', 'stun', FINAL_BELL.stun, 0, 'holy'));
  }
}
