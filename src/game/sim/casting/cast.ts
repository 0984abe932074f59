import type { KnownAbility } from '../../content/abilities/ability';
import type { AuraKind } from '../../content/abilities/auraKind';
import type { AbilityEffectKind, EffectOf } from '../../content/abilities/effect';
import type { TalentMods } from '../../content/classes/talents';
import type { Id } from '../../content/shared/constants';
import type { Point } from '../../content/shared/geometry';
import type { Entity } from '../world/entity';
import type { WorldContext } from '../world/worldContext';

/** What the effects of a cast have done. A channel starts a new one with each tick. */
export interface CastResult {
  /** Whether the cast hit or was avoided, rolled once for each unit. */
  landed: Map<Id, boolean>;
  placed: { bearerId: Id; id: string; kind: AuraKind }[];
  /** Something hostile took hold. */
  connected: boolean;
  /** Dealt to the target; `totalDamage` counts the others too. */
  damage: number;
  totalDamage: number;
  crit: boolean;
  /** Health restored on the target; `totalHealed` counts the others too. */
  healed: number;
  totalHealed: number;
}

/** One use of an ability, from the key to the last projectile's impact. */
export interface Cast {
  readonly caster: Entity;
  readonly mods: TalentMods;
  readonly id: string;
  readonly target: Entity | null;
  readonly hostile: boolean;
  readonly aim: Point | null;
  known: KnownAbility;
  /** Combo points and resource spent on it. */
  points: number;
  spent: number;
  /** Names of the free, cheap or instant auras that it used up. */
  empoweredBy: string[];
  /** What the caster's states add to this one cast. */
  damageMult: number;
  flatBonus: number;
  forceCrit: boolean;
  echo: { name: string; share: number } | null;
  /** Class states that it spent, for the hooks that run when it lands. */
  spentStates: Set<string>;
  result: CastResult;
}

export type EffectTable<K extends AbilityEffectKind> = {
  [P in K]: (ctx: WorldContext, cast: Cast, effect: EffectOf<P>) => void;
};

export function emptyResult(): CastResult {
  const amounts = { damage: 0, totalDamage: 0, healed: 0, totalHealed: 0 };
  return { landed: new Map(), placed: [], connected: false, crit: false, ...amounts };
}

export function createCast(base: Pick<Cast, 'caster' | 'mods' | 'known' | 'target' | 'hostile' | 'aim'>): Cast {
  return {
    ...base,
    id: base.known.def.id,
    points: 0,
    spent: 0,
    empoweredBy: [],
    damageMult: 1,
    flatBonus: 0,
    forceCrit: false,
    echo: null,
    spentStates: new Set(),
    result: emptyResult(),
  };
}
