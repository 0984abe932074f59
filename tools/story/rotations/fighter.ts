// Plays a rotation through a seat, offline or over a realm. Whoever calls it says what to attack, and does the walking.
import type { KnownAbility } from '../../../src/game/content/abilities/ability';
import { findEffect } from '../../../src/game/content/abilities/effect';
import { talentDefs } from '../../../src/game/content/classes/talentDefs';
import { SPECIALIZATION_LEVEL, TALENT_ROW_LEVELS, type TalentRole } from '../../../src/game/content/classes/talents';
import { weaponKindOf } from '../../../src/game/content/items/weaponSkins';
import { canPetTaunt, hasPetSpecial, hasWaterJet } from '../../../src/game/content/pets/petTraits';
import type { Id } from '../../../src/game/content/shared/constants';
import { distXZ } from '../../../src/game/content/shared/geometry';
import { costRefusal } from '../../../src/game/sim/casting/cost';
import type { Entity } from '../../../src/game/sim/world/entity';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';
import { isLit, reaches, wakesBystanders } from './buttons';
import { REACH, type Rotation, type Step, use, wear } from './rotation';
import { rotations } from './rotations';
import { type Company, lookAround, type Scene } from './scene';

/** A realm answers within this time. Until then the old state shows, and a second press would undo a toggle. */
const ANSWER_TIME = 0.5; // seconds
/** A button that was refused for a reason he couldn't see is left alone for this long. */
const SULK_TIME = 2; // seconds
/** Nearer than this a bow is of no use. */
const DEAD_ZONE = 8; // yards

export class Fighter {
  readonly role: TalentRole;
  /** At his last chance to cast he wanted a spell, and cast none for lack of mana. */
  isDry = false;
  private readonly rotation: Rotation;
  private readonly before: Step[];
  private readonly priorities: Step[];
  /** World times, by ability and target. */
  private readonly pressedAt = new Map<string, number>();
  /** World times, by ability or order. */
  private readonly heldUntil = new Map<string, number>();
  /** A press whose global cooldown hasn't shown yet. */
  private unanswered: { ability: string; at: number } | null = null;

  constructor(
    private readonly world: GameWorld,
    private readonly spec: string,
    private readonly company: Company = 'alone',
  ) {
    const { playerClass } = world.cfg;
    const role = talentDefs[playerClass].specs.find(({ id }) => id === spec)?.role;
    if (!role) throw new Error(`a ${playerClass} has no specialisation called ${spec}`);
    this.role = role;
    this.rotation = rotations[playerClass][spec];
    this.before = this.rotation.before.map((step) => (typeof step === 'string' ? wear(step) : step));
    this.priorities = this.rotation.priorities.map((step) => (typeof step === 'string' ? use(step) : step));
  }

  /** Yards from which he wants to fight now. */
  get reach(): number {
    const { player: me, entities } = this.world;
    const foe = entities.get(me.targetId ?? -1);
    const isStormed = foe?.aggroTargetId === me.id && distXZ(foe.pos, me.pos) < DEAD_ZONE;
    if (me.resourceType === 'focus' && isStormed) return REACH.melee;
    const hasOnlyHisStaff = this.isDry && this.company === 'alone' && weaponKindOf(me.mainhandItemId) !== 'wand';
    if (hasOnlyHisStaff && me.inCombat) return REACH.melee;
    const { reach, reachAlone = reach } = this.rotation;
    return this.company === 'alone' ? reachAlone : reach;
  }

  /** One tick of getting ready, standing still. False when nothing is left to do. */
  prepare(party: readonly Entity[] = [this.world.player]): boolean {
    const { player: me } = this.world;
    if (me.dead || me.inCombat) return false;
    if (this.learnTalents() || this.isAwaitingAnswer() || me.castingAbility || me.gcdRemaining > 0) return true;
    const scene = this.look(undefined, party);
    return this.pressFirst(this.before, scene) || this.setPetSwitches(scene.pet);
  }

  /** One tick of a fight. True when he has pressed something, or is casting. */
  fight(foe: Entity, party: readonly Entity[] = [this.world.player]): boolean {
    const { world } = this;
    const me = world.player;
    if (me.dead || foe.dead) return false;
    if (me.targetId !== foe.id) this.order('target', () => world.targetEntity(foe.id));
    const scene = this.look(foe, party);
    const pressed = this.pressFirst(this.priorities, scene);
    if (me.targetId === foe.id && !foe.dead) this.joinIn(scene, foe);
    return pressed || me.castingAbility !== null;
  }

  /** One tick of healing between fights, with the spells that need no wait. */
  tend(party: readonly Entity[] = [this.world.player]): boolean {
    const { world } = this;
    const me = world.player;
    const heals = this.priorities.filter(({ ability }) => {
      const known = world.resolvedAbility(ability);
      return known?.cooldown === 0 && findEffect(known.effects, 'heal', 'hot', 'chainHeal');
    });
    return !me.dead && (this.pressFirst(heals, this.look(undefined, party)) || me.castingAbility !== null);
  }

  private look(foe: Entity | undefined, party: readonly Entity[]): Scene {
    const sincePress = (ability: string, id: Id) =>
      this.world.time - (this.pressedAt.get(`${ability} ${id}`) ?? -Infinity);
    return { ...lookAround(this.world, foe, party), company: this.company, sincePress };
  }

  private isHeld(key: string): boolean {
    return this.world.time < (this.heldUntil.get(key) ?? -Infinity);
  }

  /** Gives it, unless it was just given. */
  private order(key: string, give: () => unknown): true {
    if (!this.isHeld(key)) {
      this.heldUntil.set(key, this.world.time + ANSWER_TIME);
      give();
    }
    return true;
  }

  private learnTalents(): boolean {
    const { world, spec } = this;
    const { level } = world.player;
    const due = TALENT_ROW_LEVELS.filter((row) => row <= level).map(
      (row, index) => [row, this.rotation.talents[index]] as const,
    );
    const isLearnt = world.talentSpec === spec && due.every(([row, option]) => world.talents.rows[row] === option);
    if (level < SPECIALIZATION_LEVEL || isLearnt) return false;
    return this.order('talents', () => world.applyTalents({ spec, rows: Object.fromEntries(due) }));
  }

  /** In a group the tank holds the enemies, and no pet drags them about. */
  private setPetSwitches(pet: Entity | undefined): boolean {
    if (!pet || pet.dead) return false;
    const { world } = this;
    const kind = pet.templateId;
    const taunts = this.company === 'alone' && canPetTaunt(kind);
    const special = hasPetSpecial(kind) && !canPetTaunt(kind);
    if (!!pet.petAutoTaunt !== taunts) return this.order('taunt', () => world.setPetAutoTaunt(taunts));
    if (!!pet.petAutoSkill !== special) return this.order('special', () => world.setPetAutoSpecial(special));
    return hasWaterJet(kind) && !pet.petAutoWaterJet && this.order('jet', () => world.setPetAutoWaterJet(true));
  }

  /** His weapon, and his pets once the fight is at hand. */
  private joinIn({ me, world }: Scene, foe: Entity): void {
    if (me.stealthed) return;
    if (!me.autoAttack) this.order('swing', () => world.startAutoAttack());
    const isAstray = (id: Id) => {
      const pet = world.entities.get(id);
      return pet !== undefined && !pet.dead && pet.aggroTargetId !== foe.id;
    };
    const isAtHand = foe.inCombat || distXZ(me.pos, foe.pos) <= REACH.far + 1;
    if (isAtHand && me.summonedIds.some(isAstray)) this.order('attack', () => world.petAttack());
  }

  private isAwaitingAnswer(): boolean {
    const { unanswered, world } = this;
    if (!unanswered) return false;
    const isAnswered = world.player.gcdRemaining > 0;
    if (!isAnswered && world.time < unanswered.at + ANSWER_TIME) return true;
    if (!isAnswered) this.heldUntil.set(unanswered.ability, world.time + SULK_TIME);
    this.unanswered = null;
    return false;
  }

  private pressFirst(steps: readonly Step[], scene: Scene): boolean {
    const { me, world } = scene;
    if (this.isAwaitingAnswer()) return true;
    const isFree = me.gcdRemaining === 0 && !me.castingAbility;
    let lacksMana = false;
    for (const { ability, aim } of steps) {
      const known = !this.isHeld(ability) && world.resolvedAbility(ability);
      const target = known && isLit(me, known) && aim(scene);
      if (!known || !target || !reaches(scene, known, target) || wakesBystanders(scene, known, target)) continue;
      if (costRefusal(me, known)) lacksMana ||= me.resourceType === 'mana';
      else if (this.press(ability, known, target)) return true;
    }
    if (isFree) this.isDry = lacksMana;
    return false;
  }

  private press(ability: string, { def }: KnownAbility, target: Entity): boolean {
    const { world } = this;
    const { time } = world;
    const { x, z } = target.pos;
    const taken =
      def.targetMode === 'position' ? world.castAbilityAt(ability, { x, z }) : world.castAbilityOn(ability, target.id);
    this.heldUntil.set(ability, time + (taken ? ANSWER_TIME : SULK_TIME));
    if (!taken) return false;
    this.pressedAt.set(`${ability} ${target.id}`, time);
    if (def.offGcd) return true;
    this.isDry = false;
    if (world.player.gcdRemaining === 0) this.unanswered = { ability, at: time };
    return true;
  }
}
