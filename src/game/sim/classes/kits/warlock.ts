// What all warlocks share: bargains paid in health, the anchor, and the talents. His three roads have files
// of their own beside this one, and are joined to the shared rules here.

import { type EffectOf, findEffect } from '../../../content/abilities/effect';
import { SENTENCE } from '../../../content/abilities/power';
import { TICK_SECONDS, TIMER_EPSILON } from '../../../content/shared/constants';
import { distXZ, type Pos } from '../../../content/shared/geometry';
import { removeAura } from '../../auras/applyAura';
import { applyRootAura } from '../../auras/control';
import { findAura } from '../../auras/find';
import { type AuraSpec, claimLockout, endState, grantState, stacksOf } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { payHealth } from '../../casting/effects/resources';
import { placeAura, repeatCast } from '../../casting/effects/steps';
import { modsOf, playerMods } from '../../casting/known';
import { castingMessages } from '../../casting/messages';
import { cueAt } from '../../combat/cues';
import { wandOf } from '../../combat/projectiles';
import { recalcPlayer } from '../../combat/stats';
import { placeOnGround, standAt } from '../../movement/ground';
import type { Aura } from '../../world/aura';
import type { Entity } from '../../world/entity';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import type { ClassKit } from '../classKit';
import { classMessages } from '../messages';
import { claimIcd, procStateOf } from '../procs';
import { CONDEMNATION, retimeGaze, tickMaledictGaze } from './warlockAffliction';
import { explodeMinion, necromancerCommandCheck } from './warlockArmy';
import { tickPyreGuardianAura } from './warlockColossus';
import { afterDestructionImpact, collectClaim, desolated, RUIN, spendRuin } from './warlockDestruction';
import { afflictionNotReadyReason, consumeFateThreads, endConsume } from './warlockSentence';
import {
  detonateOssuaryMark,
  feedOssuaryMark,
  lichSoulLancePierce,
  markForFuneralHarvest,
  onNecromancyDeath,
  SOUL_FRAGMENTS,
} from './warlockSouls';

const ANCHOR = 'umbral_anchor';
const ANCHOR_CUE = { radius: 2.4, ability: 'anchor_step' };
const MARCH = 'sacrilegious_march';
const DEMON_SKIN = 'demon_skin';
const STILLNESS = 'wlk_ashen_focus';
const CURSES = ['corruption', 'curse_of_agony', 'siphon_life', 'immolate'];
const HEX_CARRIERS = ['corruption', 'curse_of_agony', 'immolate'];
const HEX = { maxStacks: 3, slowPerStack: 0.1, rootSeconds: 2 };
const UNREFLECTED = ['shadowburn', 'conflagrate', 'sentence'];
const REFLECTION_SHARE = 0.5;
const ICD = { blacktide: 12, unbrokenRitual: 20 }; // seconds

const shadow = { school: 'shadow' } as const;
const BLACKTIDE: AuraSpec = { ...shadow, id: 'wlk_blacktide', name: 'Blacktide', kind: 'buff_speed', duration: 4 };
const HEX_SLOW: AuraSpec = {
  ...shadow,
  id: 'wlk_leaden_hex_slow',
  name: 'Leaden Hex',
  kind: 'slow',
  duration: 8,
  ofEachSource: true,
};
const HEX_LOCKOUT: AuraSpec = {
  ...shadow,
  id: 'wlk_leaden_hex_root_lock',
  name: 'Leaden Hex',
  kind: 'internal_cd',
  duration: 12,
  ofEachSource: true,
};
const SHADOW_CREDIT: AuraSpec = {
  ...shadow,
  id: 'wlk_shadow_credit',
  name: 'Shadow Credit',
  kind: 'next_cast_free',
  duration: 30,
  empowerAbilities: CURSES,
};
const REFLECTION: AuraSpec = {
  ...shadow,
  id: 'wlk_forbidden_reflection',
  name: 'Forbidden Reflection',
  kind: 'internal_cd',
  duration: 6,
};
const REFLECTION_LOCKOUT: AuraSpec = { ...REFLECTION, id: 'wlk_forbidden_reflection_lock', duration: 20 };

/** The aura's three values hold the place. */
function anchorOf(unit: Entity): Pos | undefined {
  const aura = findAura(unit, ANCHOR);
  return aura && { x: aura.value, y: aura.value2 ?? 0, z: aura.value3 ?? 0 };
}

export function placeOrRecallUmbralAnchor(
  ctx: WorldContext,
  cast: Cast,
  effect: EffectOf<'warlockUmbralAnchor'>,
): void {
  const { caster } = cast;
  const anchor = anchorOf(caster);
  cueAt(ctx, caster.pos, 'shadow', 'nova', ANCHOR_CUE);
  if (!anchor) {
    const { x, y, z } = caster.pos;
    placeAura(ctx, cast, caster, effect, {
      kind: 'warlock_anchor',
      duration: effect.duration,
      value: x,
      value2: y,
      value3: z,
    });
    return;
  }
  placeOnGround(ctx, caster, anchor.x, anchor.z);
  standAt(caster, anchor.x, anchor.y, anchor.z);
  endState(ctx, caster, { id: ANCHOR });
  cueAt(ctx, anchor, 'shadow', 'nova', ANCHOR_CUE);
}

function applyLeadenHex(ctx: WorldContext, warlock: Entity, target: Entity): void {
  const slow = findAura(target, HEX_SLOW.id, warlock.id);
  const held = slow?.stacks ?? 0;
  if (slow && held >= HEX.maxStacks && claimLockout(ctx, warlock, HEX_LOCKOUT, target)) {
    removeAura(ctx, target, slow);
    applyRootAura(ctx, warlock, target, HEX_SLOW.name, 'wlk_leaden_hex_root', HEX.rootSeconds, 'shadow');
    return;
  }
  const stacks = Math.min(HEX.maxStacks, held + 1);
  grantState(ctx, warlock, { ...HEX_SLOW, stacks, value: 1 - stacks * HEX.slowPerStack }, target);
}

/** A curse whose bearer died early is paid back. */
function grantShadowCredit(ctx: WorldContext, warlock: Entity, fallen: Entity): void {
  const unspent = Math.max(
    ...CURSES.map((id) => findAura(fallen, id, warlock.id)).map((curse) =>
      curse ? curse.remaining / curse.duration : 0,
    ),
  );
  const credits = unspent >= 0.8 ? 2 : Number(unspent >= 0.4);
  const charges = Math.min(2, credits + (findAura(warlock, SHADOW_CREDIT.id)?.charges ?? 0));
  if (credits > 0) grantState(ctx, warlock, { ...SHADOW_CREDIT, charges });
}

function triggerForbiddenReflection(ctx: WorldContext, cast: Cast): void {
  const { caster, id, known } = cast;
  if (
    cast.result.damage <= 0 ||
    known.def.channel ||
    UNREFLECTED.includes(id) ||
    !findEffect(known.effects, 'directDamage')
  )
    return;
  const window = findAura(caster, REFLECTION.id);
  if (window?.empowerAbilities?.includes(id)) {
    removeAura(ctx, caster, window);
    repeatCast(ctx, cast, REFLECTION.name, REFLECTION_SHARE);
  } else if (claimLockout(ctx, caster, REFLECTION_LOCKOUT)) {
    grantState(ctx, caster, { ...REFLECTION, empowerAbilities: [id] });
  }
}

/** It drinks health down to a floor, and ends there. */
function tickSacrilegiousMarch(ctx: WorldContext, unit: Entity, march: Aura): void {
  const floor = Math.ceil(unit.maxHp * (march.value3 ?? 0.2));
  const price = Math.max(1, Math.round(unit.maxHp * (march.value2 ?? 0.02)));
  payHealth(ctx, unit, Math.min(price, unit.hp - floor), march.name);
  if (unit.hp <= floor) removeAura(ctx, unit, march);
}

/** A new rank reaches the skin that he already wears. */
function keepSkinInLine(ctx: WorldContext, unit: Entity, { known }: PlayerRecord): void {
  const skin = findAura(unit, DEMON_SKIN);
  const rank = skin && known.find(({ def }) => def.id === DEMON_SKIN);
  const armor = rank && findEffect(rank.effects, 'selfBuff')?.value;
  if (!skin || armor === undefined || skin.value === armor) return;
  skin.value = armor;
  recalcPlayer(ctx, unit);
}

/** From 0 to 1 within a second of standing still. */
function stillness(unit: Entity): number {
  return unit.procState?.counters.get(STILLNESS) ?? 0;
}

export const warlockKit: ClassKit = {
  fightsFromAfar: true,
  rangedWeapon: (unit) => wandOf(unit, 'shadow'),
  toggles: [MARCH],
  steadiness: stillness,
  onPaid: spendRuin,

  adjust(_ctx, unit, known) {
    // Placing the anchor costs, returning to it starts the cooldown.
    if (known.def.id === ANCHOR) return findAura(unit, ANCHOR) ? { ...known, cost: 0 } : { ...known, cooldown: 0 };
    return desolated(unit, known);
  },

  shortage(unit, { def, effects }) {
    if (stacksOf(unit, RUIN) < (def.ruinCost ?? 0)) return castingMessages.noRuin;
    const fragments = findEffect(effects, 'gainSoulFragments')?.amount ?? 0;
    const condemnation = findEffect(effects, 'afflictionSentence') ? SENTENCE.least : 0;
    const lacks = stacksOf(unit, SOUL_FRAGMENTS) + fragments < 0 || stacksOf(unit, CONDEMNATION) < condemnation;
    return lacks ? castingMessages.notReady : null;
  },

  refusal(ctx, cast) {
    const { caster, id, target, known } = cast;
    if (id === 'conflagrate' && target && !findAura(target, 'immolate', caster.id)) return classMessages.needsImmolate;
    const reach = findEffect(known.effects, 'warlockUmbralAnchor')?.maxDistance;
    if (reach !== undefined && distXZ(caster.pos, anchorOf(caster) ?? caster.pos) > reach)
      return castingMessages.outOfRange;
    return afflictionNotReadyReason(cast) ?? necromancerCommandCheck(ctx, cast);
  },

  beforeCast(ctx, cast) {
    if (cast.id === 'drain_life') consumeFateThreads(ctx, cast);
    if (cast.id === 'corpse_explosion') explodeMinion(ctx, cast);
    cast.damageMult *= 1 + cast.mods.global.warlockAshenFocus * stillness(cast.caster);
  },

  onHit(ctx, cast, target, damage) {
    if (cast.id === 'soul_lance') lichSoulLancePierce(ctx, cast, target, damage);
  },

  onChannelEnd: (ctx, { caster }) => endConsume(ctx, caster),

  onWounding(ctx, unit, target, damage) {
    feedOssuaryMark(unit, target, damage);
    markForFuneralHarvest(ctx, unit, target);
  },

  afterImpact(ctx, cast) {
    const { caster, id, target, result, mods } = cast;
    const hexes = mods.global.warlockLeadenHex > 0 && HEX_CARRIERS.includes(id) && result.connected;
    if (hexes && target && !target.dead) applyLeadenHex(ctx, caster, target);
    if (mods.global.warlockForbiddenReflection > 0) triggerForbiddenReflection(ctx, cast);
    // A bolt may land after he has left that road.
    if (modsOf(ctx, caster).spec === 'destruction') afterDestructionImpact(ctx, cast);
  },

  afterCast(ctx, { caster, id, mods }) {
    const speed = mods.global.warlockBlacktideSpeedPct;
    if (id === 'life_tap' && speed > 0 && claimIcd(caster, BLACKTIDE.id, ICD.blacktide))
      grantState(ctx, caster, { ...BLACKTIDE, value: 1 + speed });
  },

  damageTakenMult(ctx, unit, _amount, school) {
    return school !== 'physical' && findAura(unit, DEMON_SKIN)
      ? 1 - modsOf(ctx, unit).global.warlockFiendhideMagicDrPct
      : 1;
  },

  resistsInterrupt: (ctx, unit) =>
    modsOf(ctx, unit).global.warlockUnbrokenRitual > 0 && claimIcd(unit, 'wlk_unbroken_ritual', ICD.unbrokenRitual),

  onAuraTick(ctx, unit, aura, bearer) {
    if (aura.id === MARCH) tickSacrilegiousMarch(ctx, unit, aura);
    else if (aura.kind === 'affliction_eye') tickMaledictGaze(ctx, unit, bearer, aura);
    else if (aura.kind === 'pyre_guardian') tickPyreGuardianAura(ctx, unit, bearer, aura);
    else return false;
    return true;
  },

  onAuraEnded(ctx, unit, aura, bearer) {
    if (aura.kind === 'affliction_possession') retimeGaze(ctx, unit);
    const ranOut = aura.remaining <= TIMER_EPSILON;
    if (aura.kind === 'necromancy_ossuary_mark' && ranOut) detonateOssuaryMark(ctx, unit, bearer, aura);
  },

  onMarkedDeath(ctx, unit, fallen) {
    collectClaim(ctx, unit, fallen);
    onNecromancyDeath(ctx, unit, fallen);
    if (modsOf(ctx, unit).global.warlockShadowCredit > 0) grantShadowCredit(ctx, unit, fallen);
  },

  onRanksChanged: keepSkinInLine,

  tick(_ctx, unit, record) {
    if (playerMods(record).global.warlockAshenFocus <= 0) return;
    const moved = distXZ(unit.prevPos, unit.pos) > 0.001;
    procStateOf(unit).counters.set(STILLNESS, moved ? 0 : Math.min(1, stillness(unit) + TICK_SECONDS));
  },
};
