// What makes each class itself, one case for each.
import { expect, it } from 'vitest';
import type { PlayerClass } from '../../content/shared/constants';
import { applyAura } from '../auras/applyAura';
import { isRooted } from '../auras/control';
import { makeAura } from '../auras/makeAura';
import { dealDamage } from '../combat/damage';
import { countItem } from '../items/bags';
import { addMob, eventsOf, run, teleport } from '../world/testWorld';
import { Sparring, type SparringOptions } from './testSparring';

const errorsOf = (fight: Sparring, id: string) => eventsOf(fight.press(id), 'error').map(({ text }) => text);
const wound = ({ world, player, foe }: Sparring, amount: number) =>
  dealDamage(world.ctx, player, foe, amount, { school: 'fire' });
const repeat = (times: number, action: () => unknown) => Array.from({ length: times }, action);

const cases: [name: string, PlayerClass, SparringOptions, (fight: Sparring) => void][] = [
  [
    'a warrior earns rage with swings and spends it on the next one',
    'warrior',
    { level: 1 },
    (fight) => {
      expect(errorsOf(fight, 'heroic_strike')).toEqual(['Not enough rage!']);
      fight.world.startAutoAttack();
      run(fight.world, 20, () => fight.player.resource >= 15);
      const rage = fight.player.resource;
      expect(eventsOf(fight.press('heroic_strike'), 'damage').map(({ ability }) => ability)).toEqual(['Reaver Strike']);
      expect(fight.player.resource).toBe(rage - 15);
    },
  ],
  [
    'a fury warrior changes stance by himself',
    'warrior',
    { spec: 'fury' },
    ({ player }) => {
      expect(player.auras.map(({ kind }) => kind)).toEqual(['berserker_stance']);
    },
  ],
  [
    'an Avatar breaks free of a creature, but not of a boss',
    'warrior',
    { talents: ['war_row_avatar'] },
    (fight) => {
      const { world, player, foe } = fight;
      const stillAfraid = [false, true].map((mobBoss) => {
        foe.mobBoss = mobBoss;
        applyAura(world.ctx, player, makeAura(foe, 'test_dread', 'Dread', 'fear', 30, 0, 'shadow'));
        player.cooldowns.clear();
        fight.press('avatar');
        return fight.aura('test_dread') !== undefined;
      });
      expect(stillAfraid).toEqual([false, true]);
    },
  ],
  [
    'two Redhands make Maiming Strike 40% harder',
    'warrior',
    { spec: 'arms' },
    (fight) => {
      const plain = fight.damageOf('mortal_strike');
      repeat(2, () => fight.use('overpower'));
      expect(fight.damageOf('mortal_strike') / plain).toBeCloseTo(1.4, 1);
      expect(fight.damageOf('mortal_strike')).toBe(plain);
    },
  ],
  [
    'twenty Devotion buy five ascended casts, and the last ends it',
    'paladin',
    { spec: 'retribution' },
    (fight) => {
      const plain = fight.damageOf('dawnfall');
      expect(errorsOf(fight, 'divine_ascension')).toEqual(['Not enough Devotion!']);
      repeat(19, () => fight.use('final_edict'));
      fight.press('divine_ascension');
      expect(fight.player.paladinDevotion).toMatchObject({ value: 0, ascensionCharges: 5 });
      for (const damage of repeat(5, () => fight.damageOf('dawnfall'))) expect(damage).toBeGreaterThan(plain * 1.4);
      expect([fight.aura('divine_ascension'), fight.damageOf('dawnfall')]).toEqual([undefined, plain]);
    },
  ],
  [
    'who has yet to choose earns an Ascension by plain blows, and spends it on them',
    'paladin',
    { level: 1 },
    ({ world, player, foe }) => {
      world.startAutoAttack();
      run(world, 30, () => player.paladinDevotion?.value === 20);
      world.castAbility('divine_ascension');
      // Whom a blow has slain it needn't burn.
      const weak = addMob(world, 'forest_wolf', { x: 0, z: 2 }, 1);
      weak.hp = 1;
      for (const { id } of [weak, foe]) {
        world.targetEntity(id);
        world.startAutoAttack();
        run(world, 10, () => weak.dead);
      }
      const burns = eventsOf(run(world, 30), 'damage').filter(({ school }) => school === 'holy');
      expect(burns.map(({ ability }) => ability)).toEqual(Array(5).fill('Divine Ascension'));
    },
  ],
  [
    'the third Final Edict brings the Verdict',
    'paladin',
    { spec: 'retribution' },
    (fight) => {
      fight.use('sun_gods_verdict');
      const [first, second, third, fourth] = repeat(4, () => fight.damageOf('final_edict'));
      expect([second, third, fourth]).toEqual([first, Number(first) + 390, first]);
    },
  ],
  [
    'Solar Invocation hurts an enemy and heals a friend',
    'paladin',
    { spec: 'holy' },
    (fight) => {
      fight.player.hp = 1;
      expect([fight.damageOf('solar_invocation') > 0, fight.player.hp]).toEqual([true, 1]);
      fight.player.targetId = null;
      fight.player.cooldowns.clear();
      fight.press('solar_invocation');
      expect(fight.player.hp).toBeGreaterThan(200);
    },
  ],
  [
    'a hunter shoots from afar and fights with the blade up close',
    'hunter',
    { level: 1 },
    ({ world, foe }) => {
      const blowsAt = (z: number) => {
        teleport(world, foe, { x: 0, z });
        world.startAutoAttack();
        const events = run(world, 5);
        const told = eventsOf(events, 'error').map(({ text }) => text);
        return [...new Set([...eventsOf(events, 'damage').map(({ ability }) => ability), ...told])];
      };
      expect([blowsAt(4), blowsAt(6), blowsAt(20)]).toEqual([[null], ['You are too close.'], ['Auto Shot']]);
    },
  ],
  [
    'Bleed Out lasts by its combo points',
    'rogue',
    {},
    (fight) => {
      const lasting = [1, 5].map((points) => {
        repeat(points, () => fight.use('sinister_strike'));
        fight.use('rupture');
        return [fight.aura('rupture', fight.foe)?.duration, fight.player.comboPoints];
      });
      expect(lasting).toEqual([
        [8, 0],
        [16, 0],
      ]);
    },
  ],
  [
    'a finisher that costs nothing leaves the combo points too',
    'rogue',
    {},
    (fight) => {
      const { world, player } = fight;
      repeat(3, () => fight.use('sinister_strike'));
      applyAura(world.ctx, player, makeAura(player, 'gift', 'Gift', 'next_cast_free', 10, 0));
      fight.use('rupture');
      expect([fight.aura('rupture', fight.foe)?.duration, player.comboPoints]).toEqual([12, 3]);
    },
  ],
  [
    'silence ends a spell, and not what a warlock gives his demon',
    'warlock',
    {},
    (fight) => {
      const { world, player } = fight;
      fight.press('summon_imp');
      Object.assign(fight.pet ?? {}, { hp: 1 });
      applyAura(world.ctx, player, makeAura(fight.foe, 'hush', 'Hush', 'silence', 10, 0));
      world.healPet();
      run(world, 1.1);
      expect(fight.pet?.hp).toBeGreaterThan(1);
    },
  ],
  [
    'stealth brings a rogue within reach of the keenest wolf, but not past its nose',
    'rogue',
    { level: 2 },
    (fight) => {
      const { world, player } = fight.alone();
      fight.press('stealth');
      const wolf = addMob(world, 'forest_wolf', { x: 0, z: 4.5 }, 2, { moveSpeed: 0, aggroRadius: 20 });
      run(world, 1);
      expect(wolf.aggroTargetId).toBeNull();
      teleport(world, player, { x: 0, z: 1 });
      run(world, 0.25);
      expect(wolf.aggroTargetId).toBe(player.id);
    },
  ],
  [
    'Smokestep ends a fight, in which Sap is refused, and hides him from those beside him',
    'rogue',
    {},
    (fight) => {
      fight.use('sinister_strike');
      expect(errorsOf(fight, 'sap')).toEqual(["You can't do that while in combat."]);
      fight.press('vanish');
      expect([fight.player.stealthed, fight.player.inCombat, fight.foe.threat.size]).toEqual([true, false, 0]);
      const wolf = addMob(fight.world, 'forest_wolf', { x: 0, z: 1 });
      run(fight.world, 2);
      expect(wolf.aggroTargetId).toBeNull();
    },
  ],
  [
    'openers build Gloam, and full Gloam opens in plain sight for nothing',
    'rogue',
    { spec: 'subtlety' },
    (fight) => {
      repeat(3, () => fight.use('ambush'));
      fight.foe.facing = Math.PI;
      fight.player.resource = 0;
      expect(errorsOf(fight, 'ambush')).toEqual([]);
      expect([fight.aura('gloam'), fight.aura('rogue_shadow_veil')?.value]).toEqual([undefined, 0.1]);
    },
  ],
  [
    'a long finisher opens the Redline, which changes two buttons',
    'rogue',
    { spec: 'combat' },
    (fight) => {
      fight.use('eviscerate');
      expect(['sinister_strike', 'eviscerate'].map((id) => fight.known(id).def.id)).toEqual([
        'body_blow',
        'knockout_blow',
      ]);
      fight.use('eviscerate');
      expect(fight.known('eviscerate').def.id).toBe('eviscerate');
    },
  ],
  [
    'Mindfracture on the Effigy echoes, and its tithe calls a fiend',
    'priest',
    { spec: 'shadow' },
    (fight) => {
      const other = fight.addFoe(4, 3);
      fight.world.castAbilityOn('shadow_word_pain', other.id);
      fight.use('shadow_word_pain');
      const blows = eventsOf(fight.use('mind_blast'), 'damage');
      const amountOf = (name: string) => blows.find(({ ability }) => ability === name)?.amount ?? 0;
      expect(amountOf('Effigy Echo')).toBe(Math.round(amountOf('Mindfracture') * 0.3));
      const later = [...fight.press('summon_tithefiend'), ...run(fight.world, 10)];
      expect(eventsOf(later, 'damage').filter(({ ability }) => ability === 'Tithefiend Strike')).toHaveLength(3);
      expect([...fight.world.ctx.entities.values()].some((unit) => unit.guardianState)).toBe(false);
    },
  ],
  [
    'healing ends Shadowform',
    'priest',
    { spec: 'shadow' },
    (fight) => {
      fight.use('shadowform');
      fight.use('renew');
      expect(fight.aura('shadowform')).toBeUndefined();
    },
  ],
  [
    'five Thunder double the Jolt, which holds back the other two',
    'shaman',
    { spec: 'elemental' },
    (fight) => {
      const plain = fight.damageOf('earth_shock');
      repeat(5, () => fight.use('lightning_bolt'));
      expect(fight.damageOf('earth_shock') / plain).toBeCloseTo(2, 1);
      expect([fight.aura('shaman_thunder_charges'), fight.player.cooldowns.has('frost_shock')]).toEqual([
        undefined,
        true,
      ]);
    },
  ],
  [
    'a bolt may ready the Skybranch, which then is instant, at half price and worth three Thunder',
    'shaman',
    { spec: 'elemental' },
    (fight) => {
      const { cost, castTime } = fight.known('chain_lightning');
      const thunder = () => fight.aura('shaman_thunder_charges')?.stacks;
      fight.fixRolls(0.2);
      fight.use('lightning_bolt');
      fight.fixRolls(0.5);
      expect(fight.known('chain_lightning')).toMatchObject({ castTime: 0, cost: cost / 2 });
      fight.use('chain_lightning');
      expect(thunder()).toBe(4);
      expect(fight.known('chain_lightning')).toMatchObject({ castTime, cost });
      fight.use('chain_lightning');
      expect(thunder()).toBe(5);
    },
  ],
  [
    'a brand let loose grows with the mastery, as every spell does',
    'shaman',
    { spec: 'elemental' },
    (fight) => {
      fight.use('flametongue_weapon');
      const bare = 59 + Math.round(0.3 * fight.player.spellPower);
      const { spellDmgPct } = fight.record.talentMods.global;
      expect(fight.damageOf('unleash_weapon')).toBe(Math.round(bare * (1 + spellDmgPct)));
    },
  ],
  [
    'every third bolt from a branded weapon stores one Thunder more, and its count is seen',
    'shaman',
    { spec: 'elemental', talents: ['sha_r14_imbue_mastery'] },
    (fight) => {
      fight.use('flametongue_weapon');
      const counts = repeat(3, () => {
        fight.use('lightning_bolt');
        return ['shaman_pyrebrand_mastery', 'shaman_thunder_charges'].map((id) => fight.aura(id)?.stacks);
      });
      expect(counts).toEqual([
        [1, 1],
        [2, 2],
        [undefined, 4],
      ]);
    },
  ],
  [
    'every third blow of a Warspirit makes a bolt instant and half price',
    'shaman',
    { spec: 'enhancement' },
    (fight) => {
      const { cost } = fight.known('lightning_bolt');
      fight.use('galeheart_weapon');
      repeat(2, () => fight.use('stormstrike'));
      expect(fight.known('lightning_bolt')).toMatchObject({ castTime: 0, cost: cost / 2 });
      fight.use('lightning_bolt');
      expect(fight.known('lightning_bolt')).toMatchObject({ castTime: 3, cost });
    },
  ],
  [
    'Mending Current pays its pool in four even steps',
    'shaman',
    { spec: 'restoration' },
    (fight) => {
      fight.use('tidecall');
      Object.assign(fight.aura('shaman_mending_current') ?? {}, { value: 100 });
      fight.player.hp = 1;
      expect(eventsOf(run(fight.world, 13), 'heal2').map(({ amount }) => amount)).toEqual([25, 25, 25, 25]);
    },
  ],
  [
    'a spring unleashed while an enemy is the target mends the shaman himself',
    'shaman',
    { spec: 'restoration' },
    (fight) => {
      fight.use('lifespring_weapon');
      fight.use('tidecall');
      Object.assign(fight.player, { hp: 1, targetId: fight.foe.id });
      expect(eventsOf(fight.press('unleash_weapon'), 'heal2')).toMatchObject([{ targetId: fight.player.id }]);
    },
  ],
  [
    'each Arcane Charge makes the next Aether Surge stronger',
    'mage',
    { spec: 'arcane' },
    (fight) => {
      const blows = Array.from({ length: 5 }, () => fight.damageOf('arcane_surge'));
      expect(new Set(blows).size).toBe(5);
      expect(blows[4] / blows[0]).toBeCloseTo(1.2, 1);
    },
  ],
  [
    'an hourglass holds the enemy whom the mage was striking',
    'mage',
    { spec: 'arcane' },
    (fight) => {
      fight.world.startAutoAttack();
      run(fight.world, 3);
      fight.world.castAbilityAt('temporal_hourglass', fight.foe.pos);
      run(fight.world, 6);
      expect(fight.aura('temporal_hourglass', fight.foe)).toBeDefined();
    },
  ],
  [
    'Icebind roots all who are near, each until it has been hurt enough',
    'mage',
    {},
    (fight) => {
      const [near, far] = [fight.addFoe(-9, 0), fight.addFoe(11, 0)];
      fight.use('frost_nova');
      wound(fight, 59);
      expect([fight.foe, near, far].map(isRooted)).toEqual([true, true, false]);
      wound(fight, 1);
      expect([fight.foe, near].map(isRooted)).toEqual([false, true]);
    },
  ],
  [
    'Ice Lance hits the frozen three times as hard',
    'mage',
    { spec: 'frost', roll: 0.9 },
    (fight) => {
      const plain = fight.damageOf('ice_lance');
      fight.use('flurry');
      expect(repeat(3, () => Math.round(fight.damageOf('ice_lance') / plain))).toEqual([3, 3, 1]);
    },
  ],
  [
    'two fire criticals in a row make Pyrelance instant and free',
    'mage',
    { spec: 'fire', roll: 0.01 },
    (fight) => {
      repeat(2, () => fight.use('fire_blast'));
      expect([
        fight.known('pyroblast').castTime,
        fight.known('pyroblast').cost,
        fight.aura('ignite', fight.foe)?.kind,
      ]).toEqual([0, 0, 'dot']);
    },
  ],
  [
    'Cauterize saves a fire mage once',
    'mage',
    { spec: 'fire' },
    ({ world, player, foe }) => {
      const dies = () => dealDamage(world.ctx, foe, player, player.hp, { school: 'frost' }) > 0 && player.dead;
      expect([dies(), dies()]).toEqual([false, true]);
    },
  ],
  [
    'Overload enlarges amounts but no speed',
    'mage',
    { spec: 'fire', talents: ['mag_r17_overload'] },
    (fight) => {
      const plain = fight.damageOf('scorch');
      fight.use('overload');
      expect(fight.damageOf('scorch')).toBe(plain + 11);
      expect([fight.aura('scorch')?.value, fight.aura('overload')]).toEqual([1.2, undefined]);
    },
  ],
  [
    'a new rank reaches the Demon Skin that a warlock wears',
    'warlock',
    { level: 9 },
    (fight) => {
      fight.use('demon_skin');
      const { armor } = fight.player.stats;
      fight.world.setPlayerLevel(10);
      fight.world.tick();
      expect(fight.aura('demon_skin')?.value).toBe(50);
      expect(fight.player.stats.armor).toBeGreaterThanOrEqual(armor + 20);
    },
  ],
  [
    'Leaden Hex builds up beside that of another warlock',
    'warlock',
    { talents: ['wlk_r8_curse_of_exhaustion'] },
    (fight) => {
      fight.use('corruption');
      const other = fight.aura('wlk_leaden_hex_slow', fight.foe) ?? expect.unreachable();
      applyAura(fight.world.ctx, fight.foe, { ...other, sourceId: 1e6 });
      fight.use('corruption');
      expect(fight.foe.auras.filter(({ id }) => id === other.id).map(({ stacks }) => stacks)).toEqual([1, 2]);
    },
  ],
  [
    'three Ruin buy a Ruinbolt',
    'warlock',
    { spec: 'destruction' },
    (fight) => {
      repeat(2, () => fight.use('shadow_bolt'));
      expect(errorsOf(fight, 'chaos_bolt')).toEqual(['Not enough Ruin!']);
      fight.use('conflagrate');
      expect([errorsOf(fight, 'chaos_bolt'), fight.aura('destruction_ruin')]).toEqual([[], undefined]);
    },
  ],
  [
    'the Umbral Anchor calls back, and only then cools down',
    'warlock',
    {},
    (fight) => {
      const { world, player } = fight;
      fight.use('umbral_anchor');
      teleport(world, player, { x: 41, z: 0 });
      expect(errorsOf(fight, 'umbral_anchor')).toEqual(['Out of range.']);
      teleport(world, player, { x: 39, z: 0 });
      fight.press('umbral_anchor');
      expect([player.pos.x, player.cooldowns.has('umbral_anchor')]).toEqual([0, true]);
    },
  ],
  [
    'a Soulwell tops up to three stones',
    'warlock',
    {},
    (fight) => {
      const { world, player } = fight.alone();
      fight.press('soulwell');
      const well = [...world.ctx.entities.values()].find((unit) => unit.soulwell) ?? expect.unreachable();
      repeat(2, () => world.pickUpObject(well.id));
      expect(countItem(world.ctx, player.id, 'soul_stone')).toBe(3);
    },
  ],
  [
    'a druid keeps his mana and his share of health through his shapes',
    'druid',
    {},
    (fight) => {
      const { player } = fight;
      const { maxHp, maxResource, stats } = player;
      player.hp = Math.round(maxHp / 2);
      fight.press('bear_form');
      expect([player.resourceType, player.resource, player.stats.armor]).toEqual([
        'rage',
        0,
        Math.round(stats.armor * 4),
      ]);
      expect(player.hp / maxHp).toBeCloseTo(1.35 / 2, 2);
      expect([errorsOf(fight, 'wrath'), errorsOf(fight, 'claw')]).toEqual([
        ["You can't do that while shapeshifted."],
        ['You must be in cat form.'],
      ]);
      fight.press('cat_form');
      expect([player.resourceType, player.weapon.speed]).toEqual(['energy', 1.5]);
      fight.press('cat_form');
      expect([player.resourceType, player.resource, player.maxHp]).toEqual(['mana', maxResource - 70, maxHp]);
      expect(player.hp / maxHp).toBeCloseTo(0.5, 2);
    },
  ],
  [
    'burning ground can leave a share of each pulse as Ignite',
    'mage',
    { spec: 'fire' },
    (fight) => {
      const { effects } = fight.known('meteor');
      Object.assign(effects.find(({ type }) => type === 'groundAoE') ?? {}, { igniteFrac: 0.3 });
      const [, pulse] = eventsOf(fight.use('meteor'), 'damage');
      expect(fight.aura('ignite', fight.foe)?.value).toBe(Math.round(Math.round(pulse.amount * 0.3) / 3));
    },
  ],
  [
    'Moonseed turns three Briarbolts into Sunlances',
    'druid',
    { spec: 'balance' },
    (fight) => {
      fight.use('moonkin_form');
      fight.use('moonseed');
      const names = repeat(4, () => eventsOf(fight.use('wrath'), 'damage')[0].ability);
      expect(names).toEqual(['Sunlance', 'Sunlance', 'Sunlance', 'Briarbolt']);
    },
  ],
];

it.each(cases)('%s', (_name, cls, options, check) => check(new Sparring(cls, options)));
