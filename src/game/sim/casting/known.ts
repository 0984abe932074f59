import type { KnownAbility } from '../../content/abilities/ability';
import { abilityDefs } from '../../content/abilities/abilityDefs';
import { buildAbilityAtRank, resolveKnownAbilities } from '../../content/abilities/known';
import { sportRoleAbilities } from '../../content/abilities/sport';
import { emptyTalentMods, type TalentMods } from '../../content/classes/talents';
import type { Id } from '../../content/shared/constants';
import { fillTextTemplate } from '../../content/texts';
import { auraOfKind, hasAuraKind, sumAuras } from '../auras/find';
import { kitOf } from '../classes/classHooks';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { WorldContext } from '../world/worldContext';
import { empoweredAbility, findEmpowerments } from './empowerments';
import { castingMessages } from './messages';

const NO_TALENTS = emptyTalentMods();
export const PROGRESS_COLOR = '#ffd100';

/** The modifiers in effect: a match may lend a player others than his own. */
export function playerMods(record: PlayerRecord): TalentMods {
  return record.fiestaMods ?? record.talentMods;
}

/** Of any unit; only players have some. */
export function modsOf(ctx: WorldContext, unit: Entity): TalentMods {
  const record = unit.kind === 'player' ? ctx.players.get(unit.id) : undefined;
  return record ? playerMods(record) : NO_TALENTS;
}

export function hasTalent(ctx: WorldContext, unit: Entity, optionId: string): boolean {
  return modsOf(ctx, unit).selected[optionId] === true;
}

/** As learnt, with talents but without what the moment adds. */
export function learntAbility(ctx: WorldContext, unit: Entity, abilityId: string): KnownAbility | undefined {
  return ctx.players.get(unit.id)?.known.find((known) => known.def.id === abilityId);
}

export function knowsAbility(ctx: WorldContext, unit: Entity, abilityId: string): boolean {
  return learntAbility(ctx, unit, abilityId) !== undefined;
}

export function refreshKnownAbilities(ctx: WorldContext, record: PlayerRecord, announce: boolean): void {
  const pid = record.entityId;
  const unit = ctx.entities.get(pid);
  if (!unit || ctx.rules.learnAbilities(ctx, record)) return;
  const oldRanks = new Map(record.known.map(({ def, rank }) => [def.id, rank]));
  record.known = record.vcupKit
    ? sportRoleAbilities(record.vcupKit)
    : // What a quest has taught him stays outside a Fiesta.
      resolveKnownAbilities(
        record.cls,
        unit.level,
        playerMods(record),
        record.fiestaMods ? undefined : record.questsDone,
      );
  kitOf(unit).onRanksChanged?.(ctx, unit, record);
  if (!announce) return;
  for (const { def, rank } of record.known) {
    const oldRank = oldRanks.get(def.id) ?? 0;
    if (rank <= oldRank) continue;
    const text = fillTextTemplate(castingMessages[oldRank === 0 ? 'learned' : 'improved'], { name: def.name, rank });
    ctx.emit({ type: 'learnAbility', abilityId: def.id, rank, pid });
    ctx.emit({ type: 'log', text, color: PROGRESS_COLOR, pid });
  }
}

/** While the caster carries a certain aura, a button may cast another ability, on the old one's cooldown. */
export function applyActionReplacement(known: KnownAbility, caster: Entity, mods: TalentMods): KnownAbility {
  const { actionReplacement } = known.def;
  if (!actionReplacement) return known;
  for (const { abilityId, auraKind, minStacks = 1, actorAuraKind } of [actionReplacement].flat()) {
    const aura = auraOfKind(caster, auraKind);
    const def = abilityDefs[abilityId];
    if (!def || !aura || (aura.stacks ?? 1) < minStacks) continue;
    if (actorAuraKind && !hasAuraKind(caster, actorAuraKind)) continue;
    const replacement = buildAbilityAtRank(def, caster.level, mods);
    return replacement.cooldown > 0 ? { ...replacement, cooldownId: known.def.id } : replacement;
  }
  return known;
}

export function withCost(known: KnownAbility, cost: number): KnownAbility {
  return cost === known.cost ? known : { ...known, cost };
}

/** The ability as it stands now, but for the one-time auras that only the finished cast uses up. */
export function currentAbility(ctx: WorldContext, caster: Entity, abilityId: string): KnownAbility | null {
  const learnt = learntAbility(ctx, caster, abilityId);
  if (!learnt) return null;
  const mods = modsOf(ctx, caster);
  const replaced = applyActionReplacement(learnt, caster, mods);
  const known = kitOf(caster).adjust?.(ctx, caster, replaced, mods) ?? replaced;
  const taxed = Math.ceil(known.cost * (1 + sumAuras(caster, 'cost_tax')) - 1e-9);
  const paysMana = !known.def.requiresForm && caster.maxMana > 0;
  const saved = paysMana ? (auraOfKind(caster, 'buff_mana_grace')?.value2 ?? 0) : 0;
  return withCost(known, Math.round(taxed * (1 - saved)));
}

/** What a press would cast at this moment; bars and tooltips show it. */
export function resolvedAbility(ctx: WorldContext, pid: Id, abilityId: string): KnownAbility | null {
  const caster = ctx.entities.get(pid);
  const known = caster && currentAbility(ctx, caster, abilityId);
  if (!caster || !known) return null;
  return empoweredAbility(known, findEmpowerments(caster, known));
}
