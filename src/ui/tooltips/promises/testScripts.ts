// A small language for giving an ability or a talent its occasion. A script is a line of steps:
//
//   fireball          sees to all that the ability needs, and presses it
//   renew@friend      the same on somebody else: `self`, `friend`, `extra` (a second enemy), `pet`
//   smite*3           three times
//   again:shellskin   a verb of the table below, with its argument
//   blow:#1           the text's first figure. It is a threshold: just below and just above, the fight must go differently
//   raised:$2         the second figure, taken at its word: if it is wrong, another that depends on it won't be seen
//   !smite            marks what is tried: the fight that is compared leaves this step out

import { expect } from 'vitest';
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import type { Point } from '../../../game/content/shared/geometry';
import { applyAura } from '../../../game/sim/auras/applyAura';
import { makeAura } from '../../../game/sim/auras/makeAura';
import { setStacks } from '../../../game/sim/auras/states';
import { useSoulwell } from '../../../game/sim/classes/kits/soulwell';
import { CONDEMNATION } from '../../../game/sim/classes/kits/warlockAffliction';
import type { Sparring } from '../../../game/sim/classes/testSparring';
import { dealDamage } from '../../../game/sim/combat/damage';
import { recalcPlayer } from '../../../game/sim/combat/stats';
import { PARTY_SIZE } from '../../../game/sim/groups/party';
import { mobSwing } from '../../../game/sim/mobs/mobSwing';
import type { Aura } from '../../../game/sim/world/aura';
import type { Entity } from '../../../game/sim/world/entity';
import { hold, run, teleport } from '../../../game/sim/world/testWorld';
import { type Fact, Witness } from './testWitness';

const CROWD = 6;
/** Hurt enough for any heal to count, and not so much that it wakes what waits for the dying. */
const USUAL_HEALTH = 0.55;
const LONGEST_WAIT = 31; // seconds

/** One that can't reach him would give up, and shed what is on it. */
function persistent(mob: Entity): Entity {
  return Object.defineProperty(mob, 'chaseStall', { get: () => 0, set: () => {} });
}

class Stage {
  readonly witness: Witness;
  readonly friends: Entity[] = [];
  readonly extras: Entity[] = [];
  /** Those who keep their place beside the foe when an ability needs him further off. */
  readonly escort: Entity[] = [];
  /** What the next press finds in the player's bar, if not enough for it and room for more. */
  resource: number | undefined;
  price: number | undefined;
  keepsHurt = true;

  constructor(readonly fight: Sparring) {
    this.witness = new Witness(fight);
    const { world, player } = fight;
    persistent(fight.foe);
    const tick = world.tick.bind(world);
    world.tick = () => {
      for (const unit of this.keepsHurt ? [player, ...this.friends, fight.pet] : []) {
        if (unit && !unit.dead && unit.hp > unit.maxHp * USUAL_HEALTH) unit.hp = Math.ceil(unit.maxHp * USUAL_HEALTH);
      }
      return tick();
    };
  }

  addFriend(at: Point): Entity {
    const { world } = this.fight;
    const friend =
      world.ctx.resolve(world.addPlayer('rogue', `Friend${this.friends.length}`))?.e ?? expect.unreachable();
    world.setPlayerLevel(20, friend.id);
    teleport(world, friend, at);
    if (this.friends.length === PARTY_SIZE - 1) world.convertPartyToRaid();
    world.partyInvite(friend.id);
    world.partyAccept(friend.id);
    return this.witness.name(friend, `friend ${this.friends.push(friend)}`);
  }

  addExtra({ x, z }: Point): Entity {
    const extra = persistent(this.fight.addFoe(x, z));
    return this.witness.name(extra, `extra ${this.extras.push(extra)}`);
  }

  unit(who: string | undefined): Entity | undefined {
    const { player, foe, pet } = this.fight;
    if (who === 'friend') return this.friends[0] ?? this.addFriend({ x: -2, z: 0 });
    if (who === 'extra') return this.extras[0] ?? this.addExtra({ x: 1, z: 3 });
    return { self: player, foe, pet: pet ?? undefined }[who ?? ''];
  }

  ready(id: string, target?: Entity): void {
    const { fight } = this;
    const { player } = fight;
    this.witness.stage(() => {
      for (const known of fight.record.known) if (known.def.id === id) known.cost = this.price ?? known.cost;
      this.price = undefined;
      const before = fight.foe.pos.z;
      fight.prepare(fight.known(id));
      for (const unit of this.escort)
        teleport(fight.world, unit, { x: unit.pos.x, z: unit.pos.z + fight.foe.pos.z - before });
      player.resource = this.resource ?? Math.max(fight.known(id).cost, Math.round(player.maxResource * 0.4));
      if (target) player.targetId = target.id;
    });
  }

  /** Until all that ticks, lies about or was called for a while has run out. */
  settle(): void {
    const { world } = this.fight;
    const { ctx } = world;
    const isBusy = (unit: Entity) =>
      unit.guardianState || unit.auras.some(({ tickInterval, remaining }) => tickInterval && remaining < LONGEST_WAIT);
    world.stopAutoAttack();
    run(
      world,
      LONGEST_WAIT,
      () => ctx.groundAoEs.length + ctx.frozenOrbs.length === 0 && ![...ctx.entities.values()].some(isBusy),
    );
  }
}

type Verb = (stage: Stage, argument: string, target: Entity | undefined) => unknown;

const hinder =
  (kind: Aura['kind'], value: number): Verb =>
  ({ fight: { world, foe, player } }, _, target = player) =>
    applyAura(world.ctx, target, makeAura(foe, `test_${kind}`, 'Hindered', kind, 20, value, 'nature'));

/** Of the victim's health, in percent. */
const wound =
  (school: 'fire' | 'physical'): Verb =>
  ({ fight: { world, foe, player } }, percent = '20', target = player) => {
    const attacker = target.kind === 'player' || target.ownerId !== null ? foe : player;
    dealDamage(world.ctx, attacker, target, (target.maxHp * Number(percent)) / 100, { school, direct: true });
  };

const wear =
  (slot: 'mainhand' | 'offhand', itemId: string): Verb =>
  ({ fight: { world, player, record }, witness }) =>
    witness.stage(() => {
      record.equipment[slot] = itemId;
      recalcPlayer(world.ctx, player);
    });

const VERBS: Record<string, Verb> = {
  // Who is there
  crowd(stage) {
    for (let i = 0; i < CROWD; i++) stage.escort.push(stage.addExtra({ x: (i - 2.5) * 0.3, z: 3.5 }));
  },
  extra: (stage) => stage.escort.push(stage.addExtra({ x: 1, z: 3 })),
  peace: ({ fight }) => fight.alone(),
  party(stage) {
    for (let i = 0; i < CROWD; i++) stage.addFriend({ x: -2, z: i * 0.3 });
  },
  friend: (stage) => stage.addFriend({ x: -2, z: stage.friends.length }),
  /** An enemy and a friend, so many yards ahead of the player; `beside`: to the side of his foe. */
  near: (stage, yards) => [stage.addExtra({ x: 0, z: Number(yards) }), stage.addFriend({ x: 0, z: Number(yards) })],
  beside(stage, yards) {
    const at = { x: Number(yards), z: stage.fight.foe.pos.z };
    stage.escort.push(stage.addExtra(at), stage.addFriend(at));
  },
  beast({ fight, witness }) {
    witness.stage(() => Object.assign(fight.addBeast(), { swingTimer: 1e6, moveSpeed: 0 }));
    if (fight.pet) teleport(fight.world, fight.pet, { x: 0, z: 2.99 });
  },

  // How things stand
  shield: wear('offhand', 'eastbrook_buckler'),
  greatsword: wear('mainhand', 'eastbrook_greatsword'),
  /** A weapon beside which his attack power counts for nothing. */
  keen: ({ fight: { player } }) => Object.assign(player.weapon, { min: 5000, max: 5000 }),
  /** Great numbers, in which a few percent can be told from rounding. */
  mighty({ fight: { world, player }, witness }) {
    const kinds = ['buff_str', 'buff_agi', 'buff_int', 'buff_spi', 'buff_sta'] as const;
    witness.stage(() => {
      for (const kind of kinds) applyAura(world.ctx, player, makeAura(player, kind, 'Might', kind, 3600, 1000));
      player.hp = player.maxHp;
    });
  },
  armored: ({ fight, witness }) => witness.stage(() => Object.assign(fight.foe.stats, { armor: 1000 })),
  rooted: hinder('root', 0),
  slowed: hinder('slow', 0.5),
  health(stage, percent, target = stage.fight.player) {
    stage.keepsHurt = false;
    target.hp = Math.round((target.maxHp * Number(percent)) / 100);
  },
  resource(stage, amount) {
    stage.resource = Number(amount);
  },
  /** Sets the price of the next press. */
  costs: (stage, price) => Object.assign(stage, { price: Number(price) }),
  power({ fight, witness }, power) {
    Object.defineProperty(fight.player, 'spellPower', { get: () => Number(power), set: () => {} });
    witness.wholes.push(Number(power));
  },
  points: ({ fight, witness }, points) =>
    witness.stage(() => Object.assign(fight.player, { comboPoints: Number(points), comboUntil: Infinity })),
  doom({ fight: { world, player }, witness }, level) {
    witness.stage(() => setStacks(world.ctx, player, CONDEMNATION, Number(level)));
  },
  cooling: ({ fight, witness }, id, target = fight.player) => witness.stage(() => target.cooldowns.set(id, 100)),
  /** His blows are so many percent harder from here on, by a state that the script has brought about. */
  raised: ({ witness }, percent) => Object.assign(witness, { raised: 1 + Number(percent) / 100 }),
  /** Puts the player so many yards back from where he began. */
  away: ({ fight }, yards) => teleport(fight.world, fight.player, { x: 0, z: -Number(yards) }),
  rival({ fight }, _, target) {
    for (const unit of [fight.player, target]) Object.assign(unit ?? {}, { jailed: true });
  },
  /** His foe is above his level. */
  greater: ({ fight }) => Object.assign(fight.foe, { level: fight.player.level + 1 }),
  casting: ({ fight }) => Object.assign(fight.foe, { castingAbility: 'test_hex', castRemaining: 100 }),
  blessed: ({ fight: { world, foe } }) =>
    applyAura(world.ctx, foe, makeAura(foe, 'test_blessing', 'Blessing', 'buff_ap', 60, 5, 'holy')),
  /** Whatever may happen, does: criticals, procs. */
  lucky: ({ witness }) => Object.assign(witness, { needed: 0 }),

  // What happens
  /** Presses it as things stand. */
  again: ({ fight, witness }, id) => witness.measureMoves(() => fight.press(id)),
  /** Begins a cast, and leaves it running. */
  begin(stage, id) {
    stage.ready(id);
    stage.fight.player.gcdRemaining = 0;
    stage.fight.world.castAbility(id);
  },
  release({ fight: { world } }, id) {
    world.castAbility(id);
    world.releaseEmpoweredAbility(id);
  },
  /** Casts it at somebody's feet, or on empty ground. */
  aim: ({ fight }, id, target) => fight.world.castAbilityAt(id, { x: target?.pos.x ?? 10, z: target?.pos.z ?? 10 }),
  walk({ fight: { world } }) {
    hold(world, { back: true });
    run(world, 0.2);
    hold(world, {});
  },
  wait: ({ fight }, seconds) => run(fight.world, Number(seconds)),
  /** So many seconds with regeneration, from an empty bar. */
  rest({ fight, witness }, seconds = '2') {
    witness.stage(() => Object.assign(fight.player, { resource: 0, inCombat: true, combatTimer: 0 }));
    witness.regenerates = true;
    const { hp, maxHp } = fight.player;
    run(fight.world, Number(seconds));
    witness.note('health a second', 'line', (fight.player.hp - hp) / Number(seconds), { wholes: [maxHp] });
    witness.regenerates = false;
  },
  swing({ fight: { world, player, foe }, witness }) {
    witness.stage(() => Object.assign(player, { swingTimer: 0, targetId: foe.id, resource: 0 }));
    world.startAutoAttack();
    world.tick();
    witness.note('time to the next swing', 'gauge', 1 / player.swingTimer);
    world.stopAutoAttack();
  },
  struck: ({ fight: { world, foe, player } }, _, target = player) => mobSwing(world.ctx, foe, target),
  blow: wound('fire'),
  slash: wound('physical'),
  kill(stage, _, target = stage.addExtra({ x: 0, z: 4 })) {
    dealDamage(stage.fight.world.ctx, stage.fight.player, target, target.maxHp, { school: 'fire' });
  },
  kicked({ fight: { world, player }, friends: [rival] }) {
    rival.facing = Math.PI / 2;
    world.castAbilityOn('kick', player.id, rival.id);
  },
  drink({ fight: { world, player } }) {
    for (const unit of world.ctx.entities.values()) useSoulwell(world.ctx, player.id, unit);
  },
  /** Notes the health that somebody is left with. */
  left: ({ fight, witness }, _, target = fight.player) =>
    witness.note('health left', 'line', target.hp, { wholes: [target.maxHp] }),
};

/** `onMarked` is called when all is ready for the marked step. */
export function play(fight: Sparring, script: string, pressesMarked = true, onMarked?: () => void): Fact[] {
  const stage = new Stage(fight);
  const { witness } = stage;
  for (const step of script.split(' ').filter(Boolean)) {
    const [, marked, word, argument, who, times = '1'] =
      /^(!?)(\w+)(?::([\w.-]+))?(?:@(\w+))?(?:\*(\d+))?$/.exec(step) ?? [];
    for (let turn = 0; turn < Number(times); turn++) {
      witness.step += 1;
      const target = stage.unit(who);
      // A fight without the talent or the specialisation may not know the ability.
      const isAbility = fight.world.resolvedAbility(word) !== null && !VERBS[word];
      if (!VERBS[word] && !abilityDefs[word]) throw new Error(`no such step: ${step}`);
      if (isAbility) stage.ready(word, target);
      if (marked) onMarked?.();
      const act = isAbility ? () => VERBS.again(stage, word, target) : () => VERBS[word]?.(stage, argument, target);
      if (pressesMarked || !marked) act();
      fight.world.tick();
      witness.look(true);
    }
  }
  stage.settle();
  return witness.facts;
}
