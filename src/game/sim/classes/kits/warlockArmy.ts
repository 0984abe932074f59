// The necromancer's army: raising it, driving it on, and using it up. What he gains from the dead: `warlockSouls.ts`.
import { type EffectOf, findEffect } from '../../../content/abilities/effect';
import type { School } from '../../../content/shared/constants';
import type { Point } from '../../../content/shared/geometry';
import { grantState } from '../../auras/states';
import type { Cast } from '../../casting/cast';
import { castingMessages } from '../../casting/messages';
import { cue, cueAt } from '../../combat/cues';
import { dealDamage } from '../../combat/damage';
import { applyTaunt, enterCombat } from '../../combat/engagement';
import { applyHeal } from '../../combat/healing';
import { hasLineOfSight } from '../../movement/sight';
import { afterArmor, cleaveVictims, rollPetBlow } from '../../pets/petAttacks';
import { petDamageMult } from '../../pets/petStats';
import { livePetsOf } from '../../pets/pets';
import { sendPetAt } from '../../pets/petTargets';
import { despawnPet, fanPlace, spotNear, summonForAWhile, summonPetEntity } from '../../pets/summoning';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';

const COMMAND_STRIKE_FACTOR = 1.5;
/** Yards ahead of the necromancer: where the ground bursts, and where the row of the risen stands. */
const FORMATION = { burst: 2.5, row: 3.55 };

interface Reaping {
  necromancer: Entity;
  minion: Entity;
  target: Entity;
  /** Those beside the target whom its cleave reaches. */
  victims: Entity[];
}

interface MinionKind {
  /** So many can be raised at once. */
  limit: number;
  /** Its place in the row of the Army of the Dead, in yards to the side; the Graveguard has none. */
  aside?: number;
  /** What it adds to its strike at a Reaping Command. */
  rider(ctx: WorldContext, reaping: Reaping): void;
}

const shadow = { school: 'shadow' } as const;
const BRACE = { ...shadow, id: 'reaping_command_graveguard', name: 'Graveguard Brace', kind: 'shield_wall' } as const;
const PIN = { ...shadow, id: 'reaping_command_warrior', name: 'Grave Pin', kind: 'slow' } as const;
const BREACH = { ...shadow, id: 'reaping_command_bone_mage', name: 'Ossuary Breach', kind: 'spellvuln' } as const;
const REND = { ...shadow, id: 'reaping_command_gravewing', name: 'Gravewing Rend', kind: 'vulnerability' } as const;

/** In the order in which Corpse Explosion uses them up. */
const MINIONS: Record<string, MinionKind> = {
  necromancy_skeletal_warrior: {
    limit: 3,
    aside: -1.15,
    rider: (ctx, { necromancer, target }) => grantState(ctx, necromancer, { ...PIN, value: 0.6, duration: 4 }, target),
  },
  necromancy_bone_mage: {
    limit: 2,
    aside: 0,
    rider: (ctx, { necromancer, target }) =>
      grantState(ctx, necromancer, { ...BREACH, value: 0.08, duration: 6 }, target),
  },
  necromancy_gravewing: {
    limit: 1,
    aside: 1.15,
    rider(ctx, { necromancer, target, victims }) {
      for (const unit of [target, ...victims]) {
        if (!unit.dead) grantState(ctx, necromancer, { ...REND, value: 0.08, duration: 5 }, unit);
      }
    },
  },
  graveguard: {
    limit: 1,
    rider(ctx, { necromancer, minion, target }) {
      applyTaunt(ctx, minion, target);
      grantState(ctx, necromancer, { ...BRACE, value: 0.3, duration: 4 }, minion);
    },
  },
};

export function undeadArmyOf(ctx: WorldContext, necromancer: Entity): Entity[] {
  return livePetsOf(ctx, necromancer).filter(({ templateId }) => Object.hasOwn(MINIONS, templateId));
}

/** All but the Graveguard, who is his own pet. */
function raisedOf(ctx: WorldContext, necromancer: Entity): Entity[] {
  return undeadArmyOf(ctx, necromancer).filter(({ id }) => id !== necromancer.petId);
}

function healthShare({ hp, maxHp }: Entity): number {
  return hp / maxHp;
}

/** The humblest kind, and of that the one with the least time left. */
export function pickSacrificialMinion(raised: readonly Entity[]): Entity | undefined {
  const rank = ({ templateId }: Entity) => Object.keys(MINIONS).indexOf(templateId);
  return raised.toSorted(
    (a, b) => rank(a) - rank(b) || (a.despawnTimer ?? 0) - (b.despawnTimer ?? 0) || healthShare(a) - healthShare(b),
  )[0];
}

function isLacking(ctx: WorldContext, { caster, id, known: { effects } }: Cast): boolean {
  if (id === 'corpse_explosion' || findEffect(effects, 'sacrificeUndead', 'armyOfDead')) {
    return raisedOf(ctx, caster).length === 0;
  }
  if (findEffect(effects, 'commandUndead', 'reapingCommand')) return undeadArmyOf(ctx, caster).length === 0;
  const raising = findEffect(effects, 'summonUndead');
  if (!raising?.temporary) return false;
  const ofItsKind = undeadArmyOf(ctx, caster).filter(({ templateId }) => templateId === raising.templateId);
  return ofItsKind.length >= MINIONS[raising.templateId].limit;
}

export function necromancerCommandCheck(ctx: WorldContext, cast: Cast): string | null {
  return isLacking(ctx, cast) ? castingMessages.notReady : null;
}

export function raiseUndeadMinion(
  ctx: WorldContext,
  necromancer: Entity,
  templateId: string,
  lifetime: number,
  at: Point = fanPlace(necromancer, undeadArmyOf(ctx, necromancer).length),
): Entity | null {
  const minion = summonForAWhile(ctx, necromancer, templateId, spotNear(ctx, necromancer, at));
  if (minion) minion.despawnTimer = lifetime;
  return minion;
}

export function summonUndead(ctx: WorldContext, { caster }: Cast, effect: EffectOf<'summonUndead'>): void {
  if (effect.temporary) raiseUndeadMinion(ctx, caster, effect.templateId, effect.duration ?? 0);
  else summonPetEntity(ctx, caster, effect.templateId, true);
}

/** One more of each kind that he has raised, whatever their limits. */
export function raiseArmyOfTheDead(ctx: WorldContext, cast: Cast, { duration }: EffectOf<'armyOfDead'>): void {
  const { caster: necromancer } = cast;
  const { pos, facing } = necromancer;
  const point = (ahead: number, aside: number) => ({
    x: pos.x + Math.sin(facing) * ahead + Math.cos(facing) * aside,
    z: pos.z + Math.cos(facing) * ahead - Math.sin(facing) * aside,
  });
  cueAt(ctx, point(FORMATION.burst, 0), 'shadow', 'burst', { sourceId: necromancer.id, ability: cast.id });
  const held = raisedOf(ctx, necromancer).map(({ templateId }) => templateId);
  for (const [templateId, { aside = 0 }] of Object.entries(MINIONS)) {
    if (held.includes(templateId))
      raiseUndeadMinion(ctx, necromancer, templateId, duration, point(FORMATION.row, aside));
  }
}

export function empowerUndeadArmy(ctx: WorldContext, cast: Cast, effect: EffectOf<'empowerUndeadArmy'>): void {
  const { auraId: id = cast.id, duration } = effect;
  const named = { ...shadow, name: cast.known.def.name, duration };
  for (const minion of undeadArmyOf(ctx, cast.caster)) {
    grantState(ctx, cast.caster, { ...named, id, kind: 'buff_dmg_done', value: effect.damage }, minion);
    grantState(ctx, cast.caster, { ...named, id: `${id}_haste`, kind: 'pet_spellhaste', value: effect.haste }, minion);
  }
}

export function commandUndead(ctx: WorldContext, { caster, target }: Cast): void {
  if (!target) return;
  for (const minion of undeadArmyOf(ctx, caster)) sendPetAt(minion, target);
  enterCombat(ctx, caster, target);
}

function planReaping(ctx: WorldContext, necromancer: Entity, minion: Entity, target: Entity) {
  const { petRanged, petCleave } = minion.template ?? {};
  const school: School = petRanged?.school ?? 'physical';
  const blow = rollPetBlow(ctx, minion) * COMMAND_STRIKE_FACTOR * petDamageMult(ctx, minion, school);
  const damage = petRanged ? Math.round(blow) : afterArmor(blow, minion, target);
  const victims = petCleave ? cleaveVictims(ctx, minion, target, petCleave) : [];
  return { necromancer, minion, target, victims, school, damage, cleaved: damage * (petCleave?.mult ?? 0) };
}

/** All blows are fixed before the first one lands: they fall at once. */
export function reapingCommand(ctx: WorldContext, cast: Cast): void {
  const { caster: necromancer, target, id: abilityId } = cast;
  if (!target) return;
  commandUndead(ctx, cast);
  const reapings = undeadArmyOf(ctx, necromancer)
    .filter((minion) => hasLineOfSight(ctx, minion, target))
    .map((minion) => planReaping(ctx, necromancer, minion, target));
  for (const reaping of reapings) {
    const { minion, school } = reaping;
    const blow = { school, ability: cast.known.def.name, abilityId };
    cue(ctx, minion, target, school, minion.template?.petRanged ? 'heavyBolt' : 'selfCast', { ability: abilityId });
    dealDamage(ctx, minion, target, reaping.damage, { ...blow, direct: true });
    if (!target.dead && !minion.dead) MINIONS[minion.templateId].rider(ctx, reaping);
    for (const victim of reaping.victims) dealDamage(ctx, minion, victim, reaping.cleaved, { ...blow, area: true });
  }
}

export function sacrificeWeakestUndead(ctx: WorldContext, cast: Cast, { healPct }: EffectOf<'sacrificeUndead'>): void {
  const { caster: necromancer, id: abilityId } = cast;
  const [weakest] = raisedOf(ctx, necromancer).sort((a, b) => healthShare(a) - healthShare(b));
  if (!weakest) return;
  cueAt(ctx, weakest.pos, 'shadow', 'soulTravel', { targetId: necromancer.id, ability: abilityId });
  despawnPet(ctx, weakest);
  const health = Math.round(necromancer.maxHp * healPct);
  applyHeal(ctx, necromancer, necromancer, health, cast.known.def.name, { abilityId, secondary: true });
}

export function explodeMinion(ctx: WorldContext, { caster, id }: Cast): void {
  const minion = pickSacrificialMinion(raisedOf(ctx, caster));
  if (!minion) return;
  cueAt(ctx, minion.pos, 'shadow', 'burst', { sourceId: caster.id, ability: id });
  despawnPet(ctx, minion);
}
