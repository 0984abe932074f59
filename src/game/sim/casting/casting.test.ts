import { describe, expect, it } from 'vitest';
import type { AuraKind } from '../../content/abilities/auraKind';
import type { PlayerClass } from '../../content/shared/constants';
import { applyAura } from '../auras/applyAura';
import { findAura } from '../auras/find';
import { makeAura } from '../auras/makeAura';
import { Sparring, type SparringOptions } from '../classes/testSparring';
import { dealDamage } from '../combat/damage';
import { recalcPlayer } from '../combat/stats';
import { addMob, eventsOf, hold, run, teleport } from '../world/testWorld';
import { rescaleAbilityCharges } from './cooldowns';

const afflict = ({ world, player, foe }: Sparring, kind: AuraKind) =>
  applyAura(world.ctx, player, makeAura(foe, kind, kind, kind, 10, 0, 'fire'));
const chargeLeft = (id: string) => (fight: Sparring) => fight.player.abilityCharges?.get(id)?.charges;
const strike = ({ world, player, foe }: Sparring) =>
  dealDamage(world.ctx, foe, player, 1, { school: 'physical', weapon: true });
const hitsOf = (events: ReturnType<typeof run>, name: string) =>
  eventsOf(events, 'damage').filter(({ ability }) => ability === name);

describe('a press', () => {
  it.each<[string, (fight: Sparring) => unknown]>([
    ['You are stunned.', (fight) => afflict(fight, 'stun')],
    ['You are silenced.', (fight) => afflict(fight, 'silence')],
    ['That school of magic is locked.', (fight) => afflict(fight, 'lockout')],
    ["You can't do that while moving.", ({ world }) => hold(world, { forward: true })],
    ['You have no target.', ({ player }) => Object.assign(player, { targetId: null })],
    ['Invalid attack target.', ({ player }) => Object.assign(player, { targetId: player.id })],
    ['Out of range.', ({ world, foe }) => teleport(world, foe, { x: 0, z: 30.1 })],
    ['You must face your target.', ({ player }) => Object.assign(player, { facing: 2.3 })],
    ['That ability is not ready yet.', ({ player }) => Object.assign(player, { gcdRemaining: 0.5 })],
    ['Not enough mana!', ({ player }) => Object.assign(player, { resource: 29 })],
  ])('is refused with "%s" and costs nothing', (text, arrange) => {
    const fight = new Sparring('mage', { level: 1 });
    const { world, player } = fight;
    arrange(fight);
    const { resource, gcdRemaining } = player;
    world.castAbility('fireball');
    expect(player).toMatchObject({ resource, gcdRemaining, castingAbility: null });
    expect(eventsOf(world.tick(), 'error')).toMatchObject([{ text }]);
  });

  it.each(['warrior', 'mage'] as const)(
    'of a %s at a foe who has just fallen needs no word, unless another bites',
    (cls) => {
      const { world, player, foe } = new Sparring(cls, { level: 1 });
      dealDamage(world.ctx, player, foe, 1, { school: 'fire' });
      world.tick();
      dealDamage(world.ctx, player, foe, 1e6, { school: 'fire' });
      const refusals = () => {
        world.castAbility(cls === 'mage' ? 'fireball' : 'heroic_strike');
        world.startAutoAttack();
        return eventsOf(world.tick(), 'error').map(({ text }) => text);
      };
      expect([refusals(), player.autoAttack]).toEqual([[], false]);
      addMob(world, 'forest_wolf', { x: 0, z: -2 }).aggroTargetId = player.id;
      expect(refusals()).toEqual(Array(2).fill('Your target is dead.'));
    },
  );

  it('just before the end of a cast waits for it; the last one wins', () => {
    const { world, player } = new Sparring('mage', { level: 4 });
    world.castAbility('fireball');
    run(world, 1.2);
    world.castAbility('fireball');
    world.castAbility('frostbolt');
    expect(eventsOf(run(world, 0.5), 'error')).toEqual([]);
    expect(player.castingAbility).toBe('frostbolt');
  });

  it.each<[PlayerClass, string, (fight: Sparring) => unknown, SparringOptions?]>([
    ['warrior', 'heroic_strike', ({ player }) => player.queuedOnSwing],
    ['rogue', 'vanish', (fight) => fight.aura('vanish')],
    ['mage', 'ice_block', (fight) => fight.aura('ice_block')],
    ['hunter', 'shellskin', (fight) => fight.aura('shellskin'), { talents: ['hun_r8_receding_shell'] }],
    ['hunter', 'trailbreak', chargeLeft('trailbreak'), { talents: ['hun_r5_fieldhardy'] }],
    ['warrior', 'raised_guard', chargeLeft('raised_guard'), { spec: 'prot' }],
    ['druid', 'bear_form', (fight) => fight.aura('bear_form')],
    ['priest', 'shadowform', (fight) => fight.aura('shadowform'), { spec: 'shadow' }],
  ])('made twice in a hurry is meant once: %s, %s', (playerClass, ability, isOn, options) => {
    const fight = new Sparring(playerClass, options);
    fight.record.equipment.offhand = 'eastbrook_buckler';
    recalcPlayer(fight.world.ctx, fight.player);
    Object.assign(fight.player, { resource: 100, swingTimer: 2 });
    fight.world.castAbility(ability);
    run(fight.world, 0.25);
    fight.world.castAbility(ability);
    expect(isOn(fight)).toBeTruthy();
  });

  it('once more as its cast ends keeps the shape that it has just given', () => {
    const { world, player } = new Sparring('shaman').alone();
    world.castAbility('ghost_wolf');
    run(world, 1.1);
    world.castAbility('ghost_wolf');
    expect(findAura(player, 'ghost_wolf')).toBeDefined();
    run(world, 1);
    world.castAbility('ghost_wolf');
    expect(findAura(player, 'ghost_wolf')).toBeUndefined();
  });

  it('made twice to leave a shape neither brings it back nor costs mana', () => {
    const { world, player } = new Sparring('druid').alone();
    world.castAbility('bear_form');
    run(world, 2);
    for (const _ of 'twice') world.castAbility('bear_form');
    expect([findAura(player, 'bear_form'), player.resourceType]).toEqual([undefined, 'mana']);
    run(world, 0.6);
    world.castAbility('bear_form');
    expect(findAura(player, 'bear_form')).toBeDefined();
  });

  it('breaks control with what is made for it', () => {
    const fight = new Sparring('warrior');
    afflict(fight, 'fear');
    fight.press('berserker_rage');
    expect(fight.aura('fear')).toBeUndefined();
  });
});

describe('a cast', () => {
  it('is paid when it succeeds, also when it is resisted, and not when it is broken off', () => {
    const fight = new Sparring('mage', { level: 1, roll: 0.999 });
    const { world, player } = fight;
    world.castAbility('fireball');
    hold(world, { strafeLeft: true });
    expect(eventsOf(world.tick(), 'castStop')).toMatchObject([{ success: false }]);
    expect(player.resource).toBe(player.maxResource);
    hold(world, {});
    expect(eventsOf(fight.press('fireball'), 'damage')).toMatchObject([{ kind: 'resist', amount: 0 }]);
    expect([player.resource, fight.foe.auras]).toEqual([player.maxResource - 30, []]);
  });

  it('goes on while he turns or jumps on the spot', () => {
    const { world, player } = new Sparring('mage');
    world.castAbility('fireball');
    hold(world, { turnLeft: true, jump: true });
    run(world, 0.2);
    expect([player.onGround, player.castingAbility]).toEqual([false, 'fireball']);
  });

  it('is delayed by two blows at most', () => {
    const fight = new Sparring('mage');
    fight.world.castAbility('fireball');
    run(fight.world, 2);
    for (let blows = 0; blows < 3; blows++) strike(fight);
    expect(fight.player.castRemaining).toBeCloseTo(1.8);
  });

  it('flies, and does nothing to a target that died meanwhile', () => {
    const { world, foe, player } = new Sparring('priest');
    teleport(world, foe, { x: 0, z: 26 });
    world.castAbility('shadow_word_pain');
    run(world, 0.9);
    expect(foe.auras).toEqual([]);
    dealDamage(world.ctx, player, foe, foe.hp, { school: 'holy' });
    run(world, 1);
    expect([foe.auras, world.ctx.pendingProjectiles]).toEqual([[], []]);
  });

  it('that is held and let go halfway strikes at half its stages', () => {
    const { world } = new Sparring('mage', { spec: 'frost' });
    world.castAbility('glacial_front');
    run(world, 1.2);
    world.releaseEmpoweredAbility('glacial_front');
    expect(hitsOf(world.tick(), 'Glacial Front')).toMatchObject([{ amount: 55 }]);
  });

  it('that is let go before its turn has come is a tap', () => {
    const { world, player } = new Sparring('mage', { spec: 'frost' });
    player.gcdRemaining = 0.3;
    world.castAbility('glacial_front');
    world.releaseEmpoweredAbility('glacial_front');
    expect(hitsOf(run(world, 0.5), 'Glacial Front')).toHaveLength(1);
  });
});

describe('over time', () => {
  it('a channel pays all its ticks, but not those that blows have cut off', () => {
    const fight = new Sparring('hunter');
    expect(hitsOf(fight.use('volley'), 'Volley')).toHaveLength(6);
    const drainer = new Sparring('warlock');
    drainer.world.castAbility('drain_life');
    run(drainer.world, 0.5);
    for (let blows = 0; blows < 2; blows++) strike(drainer);
    expect(hitsOf(run(drainer.world, 6), 'Drain Life')).toHaveLength(4);
  });

  it('a wound ticks as often as it says, and a refresh neither doubles nor delays it', () => {
    const fight = new Sparring('warlock', { level: 3 });
    const events = [
      ...fight.use('corruption'),
      ...run(fight.world, 2),
      ...fight.use('corruption'),
      ...run(fight.world, 1),
    ];
    expect(hitsOf(events, 'Creeping Rot')).toHaveLength(1);
    expect(eventsOf(events, 'aura').map(({ gained, refresh }) => [gained, refresh])).toEqual([
      [true, undefined],
      [true, true],
    ]);
    run(fight.world, 20);
    fight.use('corruption');
    expect(hitsOf(run(fight.world, 20), 'Creeping Rot')).toHaveLength(6);
  });

  it('two charges used a second apart come back a second apart', () => {
    const { world, player } = new Sparring('mage', { spec: 'fire' });
    const chargesAfter = (seconds: number) => run(world, seconds) && player.abilityCharges?.get('fire_blast')?.charges;
    world.castAbility('fire_blast');
    run(world, 1);
    world.castAbility('fire_blast');
    expect([chargesAfter(28.9), chargesAfter(0.2), chargesAfter(1)]).toEqual([1, 2, 3]);
  });

  it('charges stay spent in a save that knows only when the next comes back', () => {
    const { world, player } = new Sparring('mage', { spec: 'fire' });
    const spent = { charges: 0, maxCharges: 3, recharge: 5, rechargeLength: 30, recharges: [] };
    player.abilityCharges = new Map([['fire_blast', spent]]);
    rescaleAbilityCharges(player, world.record.known);
    expect(player.abilityCharges.get('fire_blast')).toMatchObject({ charges: 0, recharges: [5, 35, 65] });
  });

  it('mana returns slowly for five seconds after a spell', () => {
    const { world, player } = new Sparring('priest', { level: 1 });
    Object.assign(player, { resource: 0, fiveSecondRule: 0 });
    const gains = [1, 2, 3].map(() => -player.resource + (run(world, 2) && player.resource));
    expect(gains.map((gain) => gain.toFixed(2))).toEqual(['2.50', '2.50', '8.35']);
  });

  it('a player can cancel a blessing but not a stun', () => {
    const fight = new Sparring('mage');
    fight.use('frost_armor');
    afflict(fight, 'stun');
    for (const id of ['frost_armor', 'stun']) fight.world.cancelAura(id);
    expect(fight.player.auras.map(({ id }) => id)).toEqual(['stun']);
  });
});
