import { describe, expect, it } from 'vitest';
import { talentDefs } from '../../content/classes/talentDefs';
import { PLAYER_CLASSES, type PlayerClass } from '../../content/shared/constants';
import { applyAura } from '../auras/applyAura';
import { applyRootAura, isRooted } from '../auras/control';
import { makeAura } from '../auras/makeAura';
import { dealDamage } from '../combat/damage';
import { addItem } from '../items/bags';
import { mobSwing } from '../mobs/mobSwing';
import { eventsOf, run } from '../world/testWorld';
import type { WorldEvent } from '../world/worldEvent';
import { normalizeLoadouts } from './loadouts';
import { Sparring } from './testSparring';

const NO_TALENTS = { spec: null, rows: {} };

/** Uses every ability a few times while being hit, held and hexed; tells all that can be seen of it, as it goes. */
function* exercise(fight: Sparring): Generator<string> {
  const { world, player, foe, record } = fight;
  const { ctx } = world;
  const neighbour = fight.addFoe(1.5, 3.5);
  const note = (events: WorldEvent[]) => {
    const lines = events.filter(({ type }) => ['damage', 'heal', 'heal2', 'castStart'].includes(type));
    const auras = [player, foe, neighbour].map((unit) =>
      unit.auras.map(({ id, value, duration, stacks }) => [id, value, duration, stacks]),
    );
    const { resource, comboPoints, cooldowns, paladinDevotion } = player;
    return JSON.stringify([lines, auras, resource, comboPoints, [...cooldowns], paladinDevotion?.value]);
  };
  for (const { def } of record.known.filter((known) => !known.def.passive)) {
    for (let round = 0; round < 3; round++) {
      player.hp = Math.ceil(player.maxHp * 0.6);
      applyAura(ctx, player, makeAura(foe, 'test_mire', 'Mire', 'slow', 5, 0.5));
      yield note(fight.use(def.id));
      player.hp = Math.ceil(player.maxHp * 0.45);
      dealDamage(ctx, foe, player, player.maxHp * 0.25, { school: round === 0 ? 'physical' : 'fire', direct: true });
      mobSwing(ctx, foe, player);
      world.startAutoAttack();
      yield note(run(world, 2));
    }
  }
  dealDamage(ctx, player, foe, foe.maxHp, { school: 'physical' });
  yield note(world.tick());
}

/** These wait for a moment that the exercise doesn't bring. Each answers what can be seen when it comes. */
const MOMENTS: Record<string, (fight: Sparring) => unknown> = {
  pal_r14_divine_purpose(fight) {
    fight.use('divine_ascension');
    fight.fixRolls(0.2);
    fight.use('solar_invocation');
    return fight.player.paladinDevotion?.ascensionCharges;
  },
  hun_r8_receding_shell(fight) {
    fight.use('shellskin');
    fight.press('shellskin');
    return Math.round(fight.player.cooldowns.get('shellskin') ?? 0);
  },
  hun_r14_trapcraft(fight) {
    fight.use('frostjaw_trap');
    fight.player.cooldowns.set('trailbreak', 15);
    run(fight.world, 1);
    return fight.player.cooldowns.get('trailbreak');
  },
  rog_r8_borrowed_breath({ world, player, foe }) {
    dealDamage(world.ctx, foe, player, player.maxHp, { school: 'fire' });
    return player.dead;
  },
  pri_r11_binding_psalm(fight) {
    fight.use('power_word_shield');
    dealDamage(fight.world.ctx, fight.foe, fight.player, 300, { school: 'fire' });
    return isRooted(fight.foe);
  },
  sha_r17_storm_recall(fight) {
    fight.player.cooldowns.set('unleash_weapon', 100);
    for (let bolts = 0; bolts < 4; bolts++) fight.use('lightning_bolt');
    return fight.player.cooldowns.has('unleash_weapon');
  },
  mag_r5_dartstride({ world, player }) {
    world.castAbility('fireball');
    world.castAbility('blink');
    return [player.castingAbility, player.pos.z];
  },
  mag_r8_temporal_rift(fight) {
    applyRootAura(fight.world.ctx, fight.foe, fight.player, 'Web', 'test_web', 10, 'nature');
    fight.press('ice_barrier');
    return isRooted(fight.player);
  },
  wlk_r11_improved_life_tap(fight) {
    fight.player.resource = 0;
    fight.press('life_tap');
    return fight.player.resource;
  },
  wlk_r14_shadow_mastery(fight) {
    fight.use('corruption');
    dealDamage(fight.world.ctx, fight.player, fight.foe, fight.foe.maxHp, { school: 'fire' });
    return fight.known('corruption').cost;
  },
  wlk_r17_demonic_resilience({ world, player }) {
    const { ctx } = world;
    const rival = ctx.resolve(world.addPlayer('rogue', 'Rival'))?.e ?? expect.unreachable();
    world.setPlayerLevel(20, rival.id);
    player.jailed = rival.jailed = true;
    world.castAbility('shadow_bolt');
    world.castAbilityOn('kick', player.id, rival.id);
    return player.castingAbility;
  },
  dru_r11_briar_ambush(fight) {
    fight.use('entangling_roots');
    fight.fixRolls(0.2);
    return fight.damageOf('wrath');
  },
};

/** Shows only in a group; see `group.test.ts`. */
const FOR_GROUPS = 'pal_r5_radiant_stride';

describe.each(PLAYER_CLASSES)('the talents of a %s', (cls: PlayerClass) => {
  const specs = talentDefs[cls].specs.map(({ id }) => id);
  const options = talentDefs[cls].rows.flatMap((row) => row.options);

  it('each change how a fight goes', () => {
    const plain = specs.map((spec) => [...exercise(new Sparring(cls, { spec }))]);
    const changesNothing = (id: string) =>
      specs.every((spec, index) => {
        const fight = new Sparring(cls, { spec, talents: [id] });
        const moment = MOMENTS[id];
        if (moment) return JSON.stringify(moment(fight)) === JSON.stringify(moment(new Sparring(cls, { spec })));
        let place = 0;
        for (const seen of exercise(fight)) if (seen !== plain[index][place++]) return false;
        return true;
      });
    const idle = options.filter(({ id }) => id !== FOR_GROUPS && changesNothing(id));
    expect(idle.map(({ id }) => id)).toEqual([]);
  });

  it('leave nothing behind once they are given back', () => {
    const fresh = new Sparring(cls);
    const baseIds = fresh.record.known.map(({ def }) => def.id);
    for (const [column, spec] of [0, 1, 2].map((index) => [index, specs[index % specs.length]] as const)) {
      const talents = talentDefs[cls].rows
        .map((row) => row.options[column])
        .filter((option) => options.includes(option));
      const fight = new Sparring(cls, { spec, talents: talents.map(({ id }) => id), roll: null });
      const { world, player, record } = fight;
      Array.from(exercise(fight));
      Object.assign(player, { inCombat: false, dead: false });
      record.equipment = { ...fresh.record.equipment };
      world.applyTalents(NO_TALENTS);

      expect(record.known).toEqual(fresh.record.known);
      const placed = [...world.ctx.entities.values()]
        .flatMap((unit) => unit.auras)
        .filter((aura) => aura.sourceId === player.id);
      const foreign = placed.filter(
        ({ id, undispellable }) => !undispellable && !baseIds.some((base) => id.startsWith(base)),
      );
      const stillHelps = foreign.filter((aura) => player.auras.includes(aura));
      expect(stillHelps.map(({ id }) => id)).toEqual([]);
      expect([...(player.procState?.counters ?? []), ...(player.procState?.icds ?? [])]).toEqual([]);
      for (const [id, { maxCharges }] of player.abilityCharges ?? []) {
        if (baseIds.includes(id)) expect(maxCharges, id).toBe(1 + fresh.known(id).bonusCharges);
      }
      for (const unit of [player, fresh.player]) {
        for (const { id } of unit.auras) (unit === player ? world : fresh.world).cancelAura(id);
      }
      expect([player.maxHp, player.critChance, player.spellHaste]).toEqual([
        fresh.player.maxHp,
        fresh.player.critChance,
        0,
      ]);
    }
  });
});

it.each([
  ['blow', 'mage', 'fireball'],
  ['heal', 'paladin', 'holy_light'],
] as const)('a proc that waits for a critical %s is fired by it', (_kind, cls, ability) => {
  const fight = new Sparring(cls);
  const boon = { kind: 'aura', name: 'Boon', auraKind: 'buff_speed', value: 1.1, duration: 9 } as const;
  const trigger = { on: 'spellCrit' as const, abilities: [ability] };
  fight.record.talentMods.procs.push({ id: 'boon', name: 'Boon', trigger, responses: [boon] });
  const fires = (roll: number) => {
    fight.fixRolls(roll);
    fight.use(ability);
    return fight.aura('boon') !== undefined;
  };
  expect([fires(0.5), fires(0.04)]).toEqual([false, true]);
});

describe('changing talents', () => {
  it('is refused in combat and below the level of a row', () => {
    const { world, player, record } = new Sparring('mage', { level: 7 }).alone();
    world.applyTalents({ spec: 'fire', rows: { 8: 'mag_r8_warded' } });
    player.inCombat = true;
    world.applyTalents({ spec: 'fire', rows: {} });
    const errors = eventsOf(world.tick(), 'error').map(({ text }) => text);
    expect(errors).toEqual(['talent row requires level 8', "You can't change talents in combat."]);
    expect(record.talents.spec).toBeNull();
  });

  it('keeps a spent ability spent when it gains or loses a charge', () => {
    const fight = new Sparring('mage').alone();
    const { world, player, record } = fight;
    fight.use('blink');
    world.applyTalents({ spec: 'frost', rows: { 5: 'mag_r5_twin_flicker' } });
    expect(player.abilityCharges?.get('blink')).toMatchObject({ charges: 1, maxCharges: 2 });
    expect(player.cooldowns.has('blink')).toBe(false);
    world.respec();
    expect(player.cooldowns.get('blink')).toBeGreaterThan(14);
    expect(record.talents).toEqual({ spec: 'frost', rows: {} });
  });
});

describe('loadouts', () => {
  it('bring back talents and the very copy that was worn', () => {
    const { world, record } = new Sparring('warrior', { spec: 'arms' }).alone();
    const { ctx } = world;
    record.equipmentInstance.mainhand = { signer: 'Ann' };
    world.saveLoadout('  Duel  ', ['slam', null], true);
    addItem(ctx, ctx.primaryId, 'worn_sword');
    world.equipItem('worn_sword');
    world.applyTalents(NO_TALENTS);
    world.switchLoadout(0);
    expect(record.loadouts[0].name).toBe('Duel');
    expect([record.talents.spec, record.equipmentInstance.mainhand]).toEqual(['arms', { signer: 'Ann' }]);
    expect(eventsOf(world.tick(), 'loadoutGearResult')).toMatchObject([{ equipped: 1, alreadyWorn: 1, copyGone: 0 }]);
  });

  it('put each piece back on the hand that it was saved for, with full bags too', () => {
    const { world, record } = new Sparring('rogue').alone();
    const saved = { mainhand: 'rusty_dagger', offhand: 'worn_sword', ring1: 'iron_vow_band', ring2: 'abyssal_loop' };
    record.equipment = { ...saved };
    record.equipmentInstance = { mainhand: { signer: 'Ann' } };
    world.saveLoadout('Stab', [], true);
    record.equipment = {
      mainhand: 'worn_sword',
      offhand: 'rusty_dagger',
      ring1: 'fleetblood_band',
      ring2: 'iron_vow_band',
    };
    record.equipmentInstance = { offhand: { signer: 'Ann' } };
    record.inventory = [{ itemId: 'abyssal_loop', count: 1 }];
    while (record.inventory.length < world.bagCapacity) record.inventory.push({ itemId: 'training_mace', count: 1 });
    world.switchLoadout(0);
    expect([record.equipment, record.equipmentInstance]).toEqual([saved, { mainhand: { signer: 'Ann' } }]);
    // The dagger is sold: his only weapon stays in his main hand.
    record.equipment = { mainhand: 'worn_sword' };
    record.equipmentInstance = {};
    world.switchLoadout(0);
    expect(record.equipment.mainhand).toBe('worn_sword');
  });

  it('are read from a store with what is sound of them', () => {
    const stored = [
      7,
      { alloc: { spec: 'fire', rows: { 20: 'mag_r20_unseen' } }, bar: ['frostbolt', 3, 'x'.repeat(200), 'frostbolt'] },
    ];
    const { loadouts, activeLoadout } = normalizeLoadouts('mage', 5, stored, 1);
    const bar = ['frostbolt', null, null, 'frostbolt'];
    expect([loadouts, activeLoadout]).toMatchObject([[{ name: 'Build', alloc: { spec: 'fire', rows: {} }, bar }], 0]);
  });

  it('are ten at most, and deleting the active one applies its successor', () => {
    const { world, record } = new Sparring('warrior', { spec: 'prot' }).alone();
    for (let i = 0; i < 9; i++) world.saveLoadout(`Build ${i}`, []);
    world.applyTalents(NO_TALENTS);
    for (const name of ['Last', 'One too many', 'Last', ' ']) world.saveLoadout(name, []);
    expect(eventsOf(world.tick(), 'error')).toHaveLength(2);
    world.deleteLoadout(9);
    expect([record.loadouts.length, record.activeLoadout, record.talents.spec]).toEqual([9, 8, 'prot']);
  });
});
