// The two healing callings, Doctrine and Benison, and the talents of all three. The third: `priestVespers.ts`.

import { limitBearers, removeAuras } from '../../auras/applyAura';
import { hindersMovement } from '../../auras/auraKinds';
import { applyRootAura } from '../../auras/control';
import { bearersOf, findAura } from '../../auras/find';
import { type AuraSpec, grantState } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { mostHurt } from '../../casting/effects/healing';
import { hasTalent, modsOf } from '../../casting/known';
import { applyHeal } from '../../combat/healing';
import { wandOf } from '../../combat/projectiles';
import { isHostileTo, partyTargetsAround } from '../../combat/relations';
import type { Aura } from '../../world/aura';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import type { ClassKit } from '../classKit';
import { claimIcd } from '../procs';
import { echoEffigyDamage, handOffEffigy, holdGloomtithe, SECOND_VERSE, summonTithefiend } from './priestVespers';

const PSALM = 'power_word_shield';
const VIGIL = 'seraphic_vigil';
const DOCTRINE_ABILITIES = ['smite', 'scouring_mercy'];
const DOCTRINE_SHARE = { linked: 0.3, twin: 0.7, unlinked: 0.15, toPsalm: 0.2 };
const DOCTRINE_REACH = 40; // yards
const COVENANT_CAP = 0.1; // share of the maximum health
const BINDING_PSALM = { icd: 12, seconds: 2 };
const INCARNATE = { name: 'Incarnate Spirit', id: 'priest_incarnate_spirit', share: 0.4, reach: 15, allies: 3 };

const DOCTRINE: AuraSpec = { id: 'priest_doctrine', name: 'Doctrine', kind: 'doctrine', duration: 30, school: 'holy' };
const SHELTERING_STEP: AuraSpec = {
  id: 'priest_sheltering_step',
  name: 'Sheltering Step',
  kind: 'buff_speed',
  duration: 3,
  value: 1.4,
  school: 'holy',
};
const VEIL_UNBOUND: AuraSpec = {
  id: 'priest_veil_unbound',
  name: 'Veil Unbound',
  kind: 'buff_speed',
  duration: 3,
  value: 1.5,
  school: 'holy',
};
const PROCESSION: AuraSpec = {
  id: 'priest_processional_grace',
  name: 'Processional Grace',
  kind: 'processional_grace',
  duration: 4,
  value: 1,
  school: 'holy',
};
const LIVING_COVENANT: AuraSpec = {
  id: 'priest_living_covenant',
  name: 'Living Covenant',
  kind: 'absorb',
  duration: 10,
  school: 'holy',
};

function singSecondVerse(
  ctx: WorldContext,
  priest: Entity,
  healed: Entity,
  abilityId: string,
  name: string,
  amount: number,
): void {
  if (amount <= 0 || !hasTalent(ctx, priest, 'pri_r17_second_verse')) return;
  const { seconds, share } = SECOND_VERSE;
  const verse = { id: `priest_second_verse_${abilityId}_${ctx.tickCount}`, name, kind: 'hot', school: 'holy' } as const;
  grantState(
    ctx,
    priest,
    { ...verse, duration: seconds, tickInterval: seconds, value: Math.max(1, Math.round(amount * share)) },
    healed,
  );
}

export function doctrineHealFromDamage(ctx: WorldContext, priest: Entity, damage: number, abilityId: string): void {
  const heal = (unit: Entity, share: number) =>
    applyHeal(ctx, priest, unit, damage * share, DOCTRINE.name, { abilityId, secondary: true });
  const linked = bearersOf(ctx, priest, DOCTRINE.id);
  const neediest = linked.length === 0 && mostHurt(partyTargetsAround(ctx, priest, priest.pos, DOCTRINE_REACH));
  if (neediest) heal(neediest, DOCTRINE_SHARE.unlinked);
  for (const ally of linked) {
    const restored = heal(ally, findAura(ally, DOCTRINE.id, priest.id)?.value ?? DOCTRINE_SHARE.linked);
    const psalm = hasTalent(ctx, priest, 'pri_r17_living_covenant') && findAura(ally, PSALM, priest.id);
    if (psalm)
      psalm.value = Math.min(psalm.value2 ?? psalm.value, psalm.value + Math.round(restored * DOCTRINE_SHARE.toPsalm));
    if (abilityId === 'scouring_mercy') singSecondVerse(ctx, priest, ally, abilityId, 'Scouring Mercy', restored);
  }
}

const afterCasts: Record<string, (ctx: WorldContext, cast: Cast, target: Entity) => void> = {
  [PSALM](ctx, { caster, mods }, target) {
    const twin = mods.selected.pri_r17_twin_covenant;
    if (mods.selected.pri_r5_sheltering_step) grantState(ctx, caster, SHELTERING_STEP, target);
    if (mods.spec !== 'discipline') return;
    limitBearers(ctx, caster, DOCTRINE.id, target, twin ? 2 : 1);
    grantState(ctx, caster, { ...DOCTRINE, value: twin ? DOCTRINE_SHARE.twin : DOCTRINE_SHARE.linked }, target);
  },
  [VIGIL](ctx, { caster, mods }, target) {
    limitBearers(ctx, caster, VIGIL, target, mods.selected.pri_r17_twin_covenant ? 2 : 1);
  },
  veilstep(ctx, { caster, mods }) {
    if (mods.selected.pri_r5_processional_grace) grantState(ctx, caster, PROCESSION);
    if (!mods.selected.pri_r5_veil_unbound) return;
    removeAuras(ctx, caster, hindersMovement);
    grantState(ctx, caster, VEIL_UNBOUND);
  },
  summon_tithefiend: summonTithefiend,
};

function healAsIncarnate(ctx: WorldContext, priest: Entity, unit: Entity, amount: number): void {
  applyHeal(ctx, priest, unit, amount * INCARNATE.share, INCARNATE.name, { abilityId: INCARNATE.id, secondary: true });
}

export function applyShieldBreakTalents(
  ctx: WorldContext,
  priest: Entity,
  shield: Aura,
  bearer: Entity,
  attacker: Entity | null,
): void {
  if (shield.id !== PSALM) return;
  const key = `binding_psalm_${priest.id}`;
  const binds = attacker && hasTalent(ctx, priest, 'pri_r11_binding_psalm') && isHostileTo(ctx, priest, attacker);
  if (binds && claimIcd(priest, `${key}_${attacker.id}`, BINDING_PSALM.icd)) {
    applyRootAura(ctx, priest, attacker, 'Binding Psalm', key, BINDING_PSALM.seconds, 'holy');
  }
  if (shield.value2 && hasTalent(ctx, priest, 'pri_r20_incarnate_spirit'))
    healAsIncarnate(ctx, priest, bearer, shield.value2);
}

export const priestKit: ClassKit = {
  fightsFromAfar: true,
  rangedWeapon: (unit) => wandOf(unit, 'holy'),
  onShieldConsumed: applyShieldBreakTalents,
  onMarkedDeath: handOffEffigy,
  tick: holdGloomtithe,

  afterCast(ctx, cast) {
    afterCasts[cast.id]?.(ctx, cast, cast.target ?? cast.caster);
  },

  onHeal(ctx, { caster, id, known, mods }, target, whole, restored) {
    if (id !== 'prayer_of_healing' && id !== 'holy_nova') return;
    if (id === 'prayer_of_healing' && mods.selected.pri_r17_living_covenant && whole > restored) {
      const cap = Math.max(1, Math.round(target.maxHp * COVENANT_CAP));
      const held = findAura(target, LIVING_COVENANT.id, caster.id)?.value ?? 0;
      grantState(
        ctx,
        caster,
        { ...LIVING_COVENANT, value: Math.min(cap, held + whole - restored), value2: cap },
        target,
      );
    }
    singSecondVerse(ctx, caster, target, id, known.def.name, whole);
  },

  onHealEcho(ctx, unit, echo, bearer) {
    if (echo.id !== VIGIL || !hasTalent(ctx, unit, 'pri_r20_incarnate_spirit')) return;
    const others = partyTargetsAround(ctx, unit, bearer.pos, INCARNATE.reach).filter((member) => member !== bearer);
    for (const member of others.slice(0, INCARNATE.allies)) healAsIncarnate(ctx, unit, member, echo.value);
  },

  onDamageDealt(ctx, unit, target, damage, { abilityId }) {
    const { spec } = modsOf(ctx, unit);
    if (!abilityId) return;
    if (spec === 'shadow') echoEffigyDamage(ctx, unit, target, damage, abilityId);
    if (spec === 'discipline' && DOCTRINE_ABILITIES.includes(abilityId))
      doctrineHealFromDamage(ctx, unit, damage, abilityId);
  },
};
