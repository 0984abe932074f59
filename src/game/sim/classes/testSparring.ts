// A player and a patient sparring partner, for the tests of abilities and talents.

import type { KnownAbility } from '../../content/abilities/ability';
import { findEffect } from '../../content/abilities/effect';
import { talentDefs } from '../../content/classes/talentDefs';
import type { PlayerClass } from '../../content/shared/constants';
import { applyAura, removeAuras } from '../auras/applyAura';
import { isBeastShape, isControlKind } from '../auras/auraKinds';
import { findAura, hasAuraKind } from '../auras/find';
import { makeAura } from '../auras/makeAura';
import { recalcPlayer } from '../combat/stats';
import { petOf } from '../pets/pets';
import { tamePet } from '../pets/taming';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import { addMob, eventsOf, run, teleport, testWorld } from '../world/testWorld';
import type { World } from '../world/world';
import type { WorldEvent } from '../world/worldEvent';

export interface SparringOptions {
  level?: number;
  spec?: string | null;
  talents?: string[];
  /** Every roll comes out as this; a half means no miss, no critical, no proc and middling amounts. */
  roll?: number | null;
}

/** Abilities that need another one to have been cast. */
const SET_UPS: Record<string, string[]> = {
  conflagrate: ['immolate'],
  swiftmend: ['rejuvenation'],
  overbloom: ['rejuvenation'],
  sentence: ['evil_eye', 'cruel_pact', 'needle_of_fate'],
  coven: ['evil_eye'],
  possess_evil_eye: ['evil_eye'],
  hour_of_judgment: ['evil_eye'],
  litany_of_guilt: ['evil_eye'],
};
const NEED_A_MINION = ['corpse_explosion', 'reaping_command', 'sacrifice_undead', 'unholy_command', 'army_of_the_dead'];
const NEED_A_BEAST = ['pack_command', 'bestial_wrath', 'revive_pet', 'dismiss_pet'];
const IMBUES = ['flametongue_weapon', 'galeheart_weapon', 'lifespring_weapon', 'rockbiter_weapon'];

export class Sparring {
  readonly world: World;
  readonly player: Entity;
  readonly record: PlayerRecord;
  readonly foe: Entity;

  constructor(playerClass: PlayerClass, { level = 20, spec = null, talents = [], roll = 0.5 }: SparringOptions = {}) {
    this.world = testWorld({ playerClass, level });
    const { ctx } = this.world;
    this.player = ctx.entities.get(ctx.primaryId) as Entity;
    this.record = ctx.players.get(ctx.primaryId) as PlayerRecord;
    if (roll !== null) this.fixRolls(roll);
    const rows = talentDefs[playerClass].rows.flatMap((row) =>
      row.options.filter(({ id }) => talents.includes(id)).map(({ id }) => [row.level, id]),
    );
    this.world.applyTalents({ spec, rows: Object.fromEntries(rows) });
    this.foe = this.addFoe(0, 3);
    this.player.targetId = this.foe.id;
    this.player.hp = this.player.maxHp;
    this.world.tick();
  }

  fixRolls(roll: number): void {
    this.world.ctx.rng.next = () => roll;
  }

  /** Without armour, and too slow to ever strike or step. */
  addFoe(x: number, z: number, health = 100_000): Entity {
    const patient = {
      hpBase: health,
      hpPerLevel: 0,
      armorPerLevel: 0,
      aggroRadius: 0,
      moveSpeed: 0,
      // Big enough to reach the player from where it stands: one that can't would soon give up and go home.
      scale: 2,
      attackSpeed: 1e6,
      thorns: undefined,
    };
    const foe = addMob(this.world, 'wild_boar', { x, z }, this.player.level, patient);
    foe.swingTimer = 1e6;
    return foe;
  }

  /** Sends the partner away, so that nothing keeps the player in a fight. */
  alone(): this {
    this.world.ctx.dropEntity(this.foe.id);
    Object.assign(this.player, { inCombat: false, combatTimer: 99 });
    return this;
  }

  /** A tamed wolf that does only what it is told. */
  addBeast(): Entity {
    const { world, player } = this;
    tamePet(world.ctx, player, addMob(world, 'forest_wolf', { x: 0, z: -5 }));
    world.setPetMode('passive');
    return this.pet as Entity;
  }

  get pet(): Entity | null {
    return petOf(this.world.ctx, this.player.id);
  }

  known(abilityId: string): KnownAbility {
    const known = this.world.resolvedAbility(abilityId);
    if (!known) throw new Error(`${abilityId} is not known`);
    return known;
  }

  aura(id: string, unit = this.player) {
    return findAura(unit, id);
  }

  /** Presses it as things stand, and waits until all of it has landed. */
  press(abilityId: string): WorldEvent[] {
    const { world, player, record } = this;
    player.gcdRemaining = 0;
    record.lastUse = undefined;
    world.castAbility(abilityId);
    const busy = () =>
      player.castingAbility ?? player.queuedOnSwing ?? player.chargeTargetId ?? player.leap ?? player.valkyrsCalling;
    return [...world.tick(), ...run(world, 12, () => !busy() && world.ctx.pendingProjectiles.length === 0)];
  }

  /** Sees to all that the ability asks for, then presses it. */
  use(abilityId: string): WorldEvent[] {
    this.prepare(this.known(abilityId));
    return this.press(abilityId);
  }

  /** The damage of one use. */
  damageOf(abilityId: string, target = this.foe): number {
    const hits = eventsOf(this.use(abilityId), 'damage').filter(
      (hit) => hit.targetId === target.id && hit.ability !== null,
    );
    return hits.reduce((sum, { amount }) => sum + amount, 0);
  }

  private takeShape({ def, effects }: KnownAbility): void {
    const { player, world } = this;
    const form = def.requiresForm;
    const heals = findEffect(effects, 'heal', 'hot', 'aoeHeal');
    if (form && !hasAuraKind(player, `form_${form}`)) this.use(`${form}_form`);
    if (form || def.usableInForm) return;
    removeAuras(
      world.ctx,
      player,
      ({ kind }) => isBeastShape(kind) || (kind === 'form_moonkin' && heals !== undefined),
    );
  }

  /** Gives the player all that the ability asks for. */
  prepare(known: KnownAbility): void {
    const { player, record, foe, world } = this;
    const { ctx } = world;
    const { def } = known;
    const give = (kind: Parameters<typeof makeAura>[3], id: string, stacks?: number) =>
      hasAuraKind(player, kind) ||
      applyAura(ctx, player, makeAura(player, id, id, kind, 30, 1, 'physical', { stacks, ofBuild: true }));

    removeAuras(ctx, player, ({ kind, id }) => isControlKind(kind) || kind === 'ice_block' || id === 'shellskin');
    const imbue = def.id === 'unleash_weapon' && IMBUES.find((id) => world.resolvedAbility(id));
    const mends = imbue === 'lifespring_weapon';
    for (const first of imbue ? [imbue, ...(mends ? ['healing_wave'] : [])] : (SET_UPS[def.id] ?? [])) this.use(first);
    if (NEED_A_MINION.includes(def.id) && !player.summonedIds.some((id) => id !== player.petId)) {
      this.use('raise_skeletal_warrior');
    }
    if (NEED_A_BEAST.includes(def.id) && !this.pet) this.addBeast();
    this.takeShape(known);
    player.targetId = mends ? player.id : foe.id;
    if (def.requiresShield) record.equipment.offhand = 'eastbrook_buckler';
    if (def.requiresDagger) record.equipment.mainhand = 'rusty_dagger';
    if (def.requiresStealth && !known.ignoreStealthRequirement) give('stealth', 'test_stealth');
    if (def.requiresAuraKind) {
      const id = def.requiresAuraKind === 'gloomtithe' ? 'priest_gloomtithe' : def.requiresAuraKind;
      give(def.requiresAuraKind, id, def.requiresAuraStacks);
      Object.assign(findAura(player, id) ?? {}, {
        stacks: Math.max(def.requiresAuraStacks ?? 1, findAura(player, id)?.stacks ?? 1),
      });
    }
    if (def.ruinCost)
      Object.assign(give('destruction_ruin', 'destruction_ruin') && (findAura(player, 'destruction_ruin') ?? {}), {
        stacks: 5,
      });
    if (def.spendsCombo && player.comboPoints === 0) Object.assign(player, { comboPoints: 5, comboUntil: Infinity });
    if (def.id === 'divine_ascension' && player.paladinDevotion) player.paladinDevotion.value = 20;
    if (def.requiresTargetHpBelow ?? def.executeThreshold) foe.hp = Math.min(foe.hp, foe.maxHp / 10);
    if (def.requiresOutOfCombat) player.inCombat = false;

    teleport(world, player, { x: 0, z: 0 });
    teleport(world, foe, { x: 0, z: def.minRange ? def.minRange + 2 : 3 });
    player.facing = 0;
    foe.facing = findEffect(known.effects, 'weaponStrike')?.requiresBehind ? 0 : Math.PI;
    recalcPlayer(ctx, player);
    player.resource = player.maxResource;
    player.savedMana = player.maxMana;
    player.cooldowns.delete(known.cooldownId ?? def.id);
    player.abilityCharges?.delete(def.id);
  }
}
