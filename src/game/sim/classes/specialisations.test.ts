// The loops of the specialisations that fight with pets, minions and marks.
import { describe, expect, it } from 'vitest';
import { abilityList } from '../../content/abilities/abilityDefs';
import { resolveKnownAbilities } from '../../content/abilities/known';
import { talentDefs } from '../../content/classes/talentDefs';
import { computeTalentMods } from '../../content/classes/talentMods';
import { PLAYER_CLASSES } from '../../content/shared/constants';
import { applyAura } from '../auras/applyAura';
import { findAura } from '../auras/find';
import { makeAura } from '../auras/makeAura';
import { setStacks } from '../auras/states';
import { dealDamage } from '../combat/damage';
import { recalcPlayer } from '../combat/stats';
import { Collider } from '../movement/collider';
import { collisionWorldFor } from '../movement/colliders';
import { livePetsOf } from '../pets/pets';
import type { Entity } from '../world/entity';
import { eventsOf, run, teleport } from '../world/testWorld';
import type { WorldEvent } from '../world/worldEvent';
import { CONDEMNATION } from './kits/warlockAffliction';
import { Sparring } from './testSparring';

const hitsOf = (events: WorldEvent[], name: string, target?: Entity) =>
  eventsOf(events, 'damage')
    .filter(({ ability, targetId }) => ability === name && (!target || targetId === target.id))
    .map(({ amount }) => amount);
const errorsOf = (events: WorldEvent[]) => eventsOf(events, 'error').map(({ text }) => text);
const stacks = (fight: Sparring, id: string) => fight.aura(id)?.stacks ?? 0;
const strike = ({ world }: Sparring, by: Entity, whom: Entity, amount = 10) =>
  dealDamage(world.ctx, by, whom, amount, { school: 'physical', direct: true });
const kindsOf = ({ world, player }: Sparring) => livePetsOf(world.ctx, player).map(({ name }) => name);

it('all 27 specialisations are offered, and all abilities but the retired and three that no talent grants can be learnt', () => {
  const reached = new Set(['pack_rally']);
  for (const cls of PLAYER_CLASSES) {
    const { specs, rows } = talentDefs[cls];
    expect(specs).toHaveLength(3);
    const quests = new Set(abilityList.flatMap(({ requiresQuest }) => requiresQuest ?? []));
    for (const spec of [null, ...specs.map(({ id }) => id)]) {
      for (const column of [0, 1, 2]) {
        const picks = Object.fromEntries(rows.map(({ level, options }) => [level, options[column].id]));
        for (const { def } of resolveKnownAbilities(cls, 20, computeTalentMods(cls, { spec, rows: picks }), quests)) {
          reached.add(def.id);
          for (const { abilityId } of [def.actionReplacement ?? []].flat()) reached.add(abilityId);
        }
      }
    }
  }
  const unreached = abilityList.filter(({ id, hiddenFromPlayer }) => !hiddenFromPlayer && !reached.has(id));
  expect(unreached.map(({ id }) => id).sort()).toEqual(['aspect_of_the_wild', 'curse_of_exhaustion', 'frost_trap']);
});

describe('a beast master', () => {
  it('commands nothing before he has a pet', () => {
    const fight = new Sparring('hunter', { level: 5, spec: 'beast_mastery' });
    expect(errorsOf(fight.press('pack_command'))).toEqual(['You have no living pet.']);
  });

  it('builds Ferocity, unleashes it on all around, and waits out the frenzy', () => {
    const fight = new Sparring('hunter', { spec: 'beast_mastery' });
    const beside = fight.addFoe(2, 4);
    const [first, , third] = [0, 1, 2].map(() => fight.damageOf('pack_command'));
    expect(third / first).toBeCloseTo(1.2, 1);
    const events = fight.press('pack_command');
    const [main, other] = [fight.foe, beside].map((unit) => hitsOf(events, 'Unleash Beast Clap', unit)[0]);
    expect(other / main).toBeCloseTo(1.5, 1);
    expect([stacks(fight, 'hunter_ferocity'), fight.aura('hunter_frenzy')?.duration]).toEqual([0, 8]);
    expect(errorsOf(fight.use('pack_command'))).toEqual(['Your beast must calm before building Ferocity again.']);
    teleport(fight.world, beside, { x: 2, z: 10 });
    expect(hitsOf(fight.use('arcane_shot'), 'Fell Shot', beside)).toHaveLength(1);
  });

  it('has his Stampede back after five failed chances, but not while its beasts run', () => {
    const fight = new Sparring('hunter', { spec: 'beast_mastery' });
    const command = () => {
      fight.player.auras = [];
      fight.use('pack_command');
      return fight.player.cooldowns.has('stampede');
    };
    fight.use('stampede');
    expect(Array.from({ length: 7 }, command)).not.toContain(false);
    expect(hitsOf(run(fight.world, 12), 'Stampede')).toHaveLength(18);
    expect(Array.from({ length: 6 }, command)).toEqual([true, true, true, true, true, false]);
  });

  it('shares Fang Chorus, Shared Recovery, Pack Rally and his guise with the beast', () => {
    const talents = ['hun_r20_fang_chorus', 'hun_r8_shared_recovery', 'hun_r17_pack_rally'];
    const fight = new Sparring('hunter', { spec: 'beast_mastery', talents });
    const pet = fight.addBeast();
    fight.addFoe(2, 10);
    const events = [0, 1, 2].flatMap(() => fight.use('arcane_shot'));
    expect([hitsOf(events, 'Fang Chorus').length, hitsOf(events, 'Fang Chorus Clap').length]).toEqual([2, 2]);
    // A volley at a spot wakes it once.
    expect(hitsOf(fight.use('volley'), 'Fang Chorus').length).toBe(4);
    pet.hp = 1;
    for (const id of ['wildheart', 'aspect_of_the_cheetah']) fight.use(id);
    expect(pet.hp).toBeGreaterThan(pet.maxHp * 0.3);
    const ids = ['hunter_shared_recovery', 'hunter_pack_rally_haste', 'pack_rally'];
    expect(pet.auras.map(({ id }) => id)).toEqual(expect.arrayContaining(ids));
  });
});

describe('a survival hunter', () => {
  it('hooks, rends the wound, and spends full Momentum on his way back in', () => {
    const fight = new Sparring('hunter', { spec: 'survival' });
    fight.use('bloodhook');
    const wound = fight.aura('bloodhook_bleed', fight.foe);
    run(fight.world, 2);
    expect(hitsOf(fight.use('mongoose_bite'), 'Woundrend')[1]).toBe(wound?.value);
    expect(wound?.remaining).toBeGreaterThan(11.8);
    fight.use('raptor_strike');
    fight.use('raptor_strike');
    fight.use('trailbreak');
    const events = fight.use('raptor_strike');
    expect(hitsOf(events, 'Hunting Momentum')).toEqual([Math.round(hitsOf(events, 'Gutting Strike')[0] * 0.45)]);
    expect([fight.aura('hunting_momentum'), fight.aura('fieldcraft_reentry')]).toEqual([undefined, undefined]);
  });

  it.each<[why: string, spoil: (fight: Sparring) => void]>([
    ['his prey is gone', ({ world, foe }) => teleport(world, foe, { x: 0, z: 90 })],
    ['he breaks away from it', ({ world }) => world.castAbility('trailbreak')],
  ])('gets a hook back that never arrives, since %s', (_why, spoil) => {
    const fight = new Sparring('hunter', { spec: 'survival' });
    fight.prepare(fight.known('bloodhook'));
    fight.world.castAbility('bloodhook');
    spoil(fight);
    run(fight.world, 3.1);
    expect([fight.player.cooldowns.has('bloodhook'), fight.foe.auras]).toEqual([false, []]);
  });

  it('bursts shrapnel on the target and four more', () => {
    const fight = new Sparring('hunter', { spec: 'survival' });
    const crowd = [-3, -2, -1, 1, 2, 3].map((x) => fight.addFoe(x, 4));
    expect(hitsOf(fight.use('shrapnel_charge'), 'Shrapnel Charge')).toHaveLength(5);
    expect(crowd.filter((unit) => findAura(unit, 'shrapnel_wound'))).toHaveLength(4);
  });
});

describe('an affliction warlock', () => {
  const watching = () => {
    const fight = new Sparring('warlock', { spec: 'affliction' });
    fight.use('evil_eye');
    return fight;
  };
  const doom = (fight: Sparring) => stacks(fight, 'affliction_doom');
  const sentenceAt = (fight: Sparring, level: number) => {
    setStacks(fight.world.ctx, fight.player, CONDEMNATION, level);
    return fight.press('sentence');
  };

  it('is fed by deeds once in two seconds, by half through a lesser eye, and by each charge of a hex', () => {
    const fight = watching();
    const { foe, player } = fight;
    const other = fight.addFoe(2, 3);
    fight.use('coven');
    for (const attacker of [foe, foe, other]) strike(fight, attacker, player);
    expect(doom(fight)).toBe(3);
    fight.use('hex_of_violence');
    for (let blows = 0; blows < 6; blows++) strike(fight, foe, player);
    expect([doom(fight), hitsOf(fight.world.tick(), 'Hex of Violence')]).toEqual([19, [14, 14, 14, 14]]);

    fight.world.targetEntity(other.id);
    fight.press('evil_eye');
    expect([foe, other].map(({ auras }) => auras.map(({ id }) => id))).toEqual([['coven'], ['evil_eye']]);
  });

  it('gazes twice as fast while possessed; each gaze feeds his accomplice, and each rise his litany', () => {
    const fight = watching();
    const other = fight.addFoe(2, 3);
    for (const id of ['cursed_accomplice', 'litany_of_guilt']) fight.use(id);
    const calm = run(fight.world, 9);
    expect([hitsOf(calm, 'Maledict Gaze'), doom(fight)]).toEqual([[23, 23, 23], 6]);
    expect([other, fight.foe].map((unit) => hitsOf(calm, 'Litany of Guilt', unit))).toEqual([[18, 18, 18], []]);
    fight.use('possess_evil_eye');
    expect(hitsOf(run(fight.world, 9), 'Maledict Gaze')).toHaveLength(6);
  });

  it('takes a fifth of an ally’s wounds, down to a floor, for a limited gain', () => {
    const fight = watching();
    const { world, player, foe } = fight;
    const ally = world.seat(world.addPlayer('warrior', 'Ally')).player;
    run(world, 2);
    world.castAbilityOn('vicarious_suffering', ally.id);
    ally.maxHp = ally.hp = 1e4;
    const stranger = fight.addFoe(-2, 3);
    expect(strike(fight, stranger, ally, 100)).toBe(80);
    for (let blows = 0; blows < 40; blows++) strike(fight, stranger, ally, 100);
    expect([player.hp, doom(fight), foe.dead]).toEqual([Math.ceil(player.maxHp * 0.15), 30, false]);
  });

  it('gains from the poison in an ally’s wounds too', () => {
    const fight = watching();
    const { world } = fight;
    const ally = world.seat(world.addPlayer('warrior', 'Ally')).player;
    run(world, 2);
    world.castAbilityOn('vicarious_suffering', ally.id);
    ally.maxHp = ally.hp = 1e4;
    const before = doom(fight);
    applyAura(
      world.ctx,
      ally,
      makeAura(fight.addFoe(-2, 3), 'venom', 'Venom', 'dot', 9, 100, 'nature', { tickInterval: 3 }),
    );
    run(world, 9);
    expect(doom(fight) - before).toBe(9);
  });

  it('speaks no Sentence below 20; a great one heals and splashes, and the full one ends the nearly dead', () => {
    const early = watching();
    expect([errorsOf(sentenceAt(early, 19)), doom(early)]).toEqual([['That ability is not ready yet.'], 19]);
    expect([hitsOf(sentenceAt(early, 20), 'Sentence'), doom(early)]).toEqual([[120], 0]);

    const great = watching();
    great.addFoe(2, 3);
    great.player.hp = 1;
    const events = sentenceAt(great, 80);
    expect([hitsOf(events, 'Sentence'), eventsOf(events, 'heal2')[0].amount]).toEqual([[300, 90], 60]);

    const full = watching();
    full.foe.hp = full.foe.maxHp * 0.19;
    sentenceAt(full, 100);
    expect(full.foe.dead).toBe(true);
  });

  it('judges heavily for an Hour that refunds one Sentence, and burns threads in Drain Life', () => {
    const fight = watching();
    fight.use('hour_of_judgment');
    expect([hitsOf(sentenceAt(fight, 100), 'Sentence'), doom(fight)]).toEqual([[360 * 1.3 * 1.25], 30]);
    fight.player.cooldowns.clear();
    expect([hitsOf(sentenceAt(fight, 100), 'Sentence'), doom(fight)]).toEqual([[360 * 1.25], 0]);
    const [plain] = hitsOf(fight.use('drain_life'), 'Drain Life');
    fight.use('needle_of_fate');
    fight.use('needle_of_fate');
    expect(hitsOf(fight.use('drain_life'), 'Drain Life')[0] / plain).toBeCloseTo(1.5, 1);
  });
});

describe('a necromancer', () => {
  const necromancer = (...raisings: string[]) => {
    const fight = new Sparring('warlock', { spec: 'demonology' });
    for (const kind of raisings) fight.use(`raise_${kind}`);
    if (raisings.length > 0) fight.world.setPetMode('passive');
    return fight;
  };

  it('raises up to each kind’s limit, passes it with his Army, and loses the raised in time', () => {
    const fight = necromancer('graveguard', 'bone_mage', 'bone_mage');
    expect(errorsOf(fight.use('raise_bone_mage'))).toEqual(['That ability is not ready yet.']);
    fight.use('army_of_the_dead');
    expect(kindsOf(fight)).toEqual(['Graveguard', 'Bone Mage', 'Bone Mage', 'Bone Mage']);
    run(fight.world, 31);
    expect(kindsOf(fight)).toEqual(['Graveguard']);
  });

  it('bursts the warrior with the least time left, and never the Graveguard', () => {
    const fight = necromancer('graveguard', 'bone_mage', 'skeletal_warrior', 'skeletal_warrior');
    const [guard, mage, , younger] = fight.player.summonedIds;
    fight.use('corpse_explosion');
    expect(fight.player.summonedIds).toEqual([guard, mage, younger]);
    fight.use('corpse_explosion');
    fight.use('sacrifice_undead');
    fight.player.cooldowns.clear();
    expect(errorsOf(fight.press('corpse_explosion'))).toEqual(['That ability is not ready yet.']);
  });

  it('has each minion add its own to a Reaping Command', () => {
    const fight = necromancer('graveguard', 'skeletal_warrior', 'bone_mage', 'gravewing');
    const beside = fight.addFoe(2, 3);
    const events = fight.use('reaping_command');
    const namesOn = ({ auras }: Entity) => auras.map(({ name }) => name).filter((name) => name !== 'Funeral Harvest');
    expect([fight.foe, beside].map((unit) => hitsOf(events, 'Reaping Command', unit).length)).toEqual([4, 2]);
    expect(namesOn(fight.foe)).toEqual(expect.arrayContaining(['Grave Pin', 'Ossuary Breach', 'Gravewing Rend']));
    expect([namesOn(beside), namesOn(fight.pet as Entity)]).toEqual([['Gravewing Rend'], ['Graveguard Brace']]);
    expect(fight.foe.forcedTargetId).toBe(fight.pet?.id);
  });

  it('bursts a mark by time, by a second cast, or from a corpse, which pays one fragment', () => {
    const fight = necromancer();
    const { world, player, foe } = fight;
    const beside = fight.addFoe(2, 3);
    const markWith = (damage: number) => [fight.use('ossuary_mark'), strike(fight, player, foe, damage)];
    markWith(400);
    expect(hitsOf(run(world, 31), 'Ossuary Mark')).toEqual([100]);
    markWith(4000);
    expect([hitsOf(fight.use('ossuary_mark'), 'Ossuary Mark'), fight.aura('ossuary_mark', foe)]).toEqual([
      [300],
      undefined,
    ]);
    markWith(foe.hp);
    expect([hitsOf(world.tick(), 'Ossuary Mark', beside), stacks(fight, 'soul_fragments')]).toEqual([[150], 1]);
    expect(player.auras.filter(({ kind }) => kind === 'necromancy_death_echo')).toMatchObject([{ value3: foe.pos.z }]);
  });

  it('harvests one soul in three seconds, even from a single blow', () => {
    const fight = necromancer();
    const slay = () => strike(fight, fight.player, fight.addFoe(2, 3, 10), 100);
    slay();
    slay();
    run(fight.world, 3.1);
    slay();
    expect(stacks(fight, 'soul_fragments')).toBe(2);
  });

  it('pierces two more as a lich', () => {
    const fight = necromancer();
    for (const x of [1, 2, 3]) fight.addFoe(x, 3);
    fight.use('metamorphosis');
    const events = fight.use('soul_lance');
    const pierced = Math.round(hitsOf(events, 'Soul Lance')[0] * 0.4);
    expect(hitsOf(events, 'Lich Soul Lance')).toEqual([pierced, pierced]);
  });
});

it('the Pyre Colossus feeds Ruin each second, burns each second one, and goes with its time', () => {
  const fight = new Sparring('warlock', { spec: 'destruction' });
  fight.use('summon_imp');
  fight.use('summon_infernal');
  expect([hitsOf(run(fight.world, 4), 'Pyre Aura'), stacks(fight, 'destruction_ruin')]).toEqual([[60, 60], 4]);
  run(fight.world, 26.1);
  expect(kindsOf(fight)).toEqual(['Emberkin']);
});

it.each([
  ['warlock', 'destruction', 'summon_infernal'],
  ['warrior', 'arms', 'sweeping_strikes'],
  ['rogue', 'combat', 'blade_flurry'],
] as const)('a %s of %s draws nobody from behind a wall by %s', (playerClass, spec, abilityId) => {
  const fight = new Sparring(playerClass, { spec });
  const { world } = fight;
  const [beside, hidden] = [fight.addFoe(4, 3), fight.addFoe(0, 6.5)];
  collisionWorldFor(world.ctx.cfg.seed).add(new Collider({ type: 'obb', x: 0, z: 5.5, hw: 20, hd: 0.2, rot: 0 }));
  fight.use(abilityId);
  world.startAutoAttack();
  run(world, 6);
  expect([beside, hidden].map(({ hp, maxHp }) => hp < maxHp)).toEqual([true, false]);
});

describe.each(['affliction', 'demonology', 'destruction'])('a warlock of %s with all that he has up', (spec) => {
  function inFullSwing(): Sparring {
    const fight = new Sparring('warlock', { spec });
    const { world, record } = fight;
    fight.addFoe(2, 3);
    const ally = world.addPlayer('priest', 'Ally');
    const own = record.known.filter(({ def }) => def.specs && !def.passive);
    for (const { def } of own) fight.use(def.id);
    fight.player.gcdRemaining = 0;
    if (spec === 'affliction') world.castAbilityOn('cursed_accomplice', ally);
    return fight;
  }
  /** Destruction's Conflagrate needs an Immolate, which every warlock has. */
  const traces = ({ world, player }: Sparring) =>
    [...world.entities.values()].flatMap((unit) => [
      ...(unit.ownerId === player.id ? [unit.name] : []),
      ...unit.auras.filter(({ id, sourceId }) => sourceId === player.id && id !== 'immolate').map(({ id }) => id),
    ]);

  it('leaves nothing behind for another road', () => {
    const fight = inFullSwing();
    expect(traces(fight).length).toBeGreaterThan(4);
    fight.player.inCombat = false;
    fight.world.applyTalents({ spec: spec === 'affliction' ? 'demonology' : 'affliction', rows: {} });
    expect(traces(fight)).toEqual([]);
  });

  it('leaves nothing behind in the world', () => {
    const fight = inFullSwing();
    fight.world.removePlayer(fight.player.id);
    expect(traces(fight)).toEqual([]);
  });
});

it('a wand shoots from thirty yards with its own numbers, past armour', () => {
  const fight = new Sparring('priest');
  const { world, player, record, foe } = fight;
  record.equipment.mainhand = 'palecoil_rod';
  recalcPlayer(world.ctx, player);
  foe.stats.armor = 5000;
  teleport(world, foe, { x: 0, z: 29 });
  world.startAutoAttack();
  const { min, max, speed } = player.weapon;
  const shots = eventsOf(run(world, speed + 1.5), 'damage');
  const shot = { ability: 'Wand', school: 'holy', amount: Math.round((min + max) / 2) };
  expect(shots).toMatchObject([shot, shot]);
});

it('a waiting hourglass takes whoever touched it first, be it an enemy before its maker', () => {
  const { world, player, foe } = new Sparring('mage', { spec: 'arcane' });
  world.castAbilityAt('temporal_hourglass', { x: 10, z: 0 });
  run(world, 0.5);
  teleport(world, player, { x: 11.7, z: 0 });
  player.prevPos.x = 12;
  teleport(world, foe, { x: 8.5, z: 0 });
  foe.prevPos.x = 8.2;
  world.tick();
  expect([player, foe].map((unit) => findAura(unit, 'temporal_hourglass')?.kind)).toEqual([undefined, 'incapacitate']);
});

it('a mage who goes unseen takes his elemental out of the fight with him', () => {
  const invisibility = talentDefs.mage.rows
    .flatMap(({ options }) => options)
    .filter(({ effect }) => effect.grant?.ability === 'greater_invisibility');
  const fight = new Sparring('mage', { spec: 'frost', talents: invisibility.map(({ id }) => id) });
  for (const id of ['summon_water_elemental', 'frostbolt']) fight.use(id);
  run(fight.world, 3);
  expect(fight.foe.threat.size).toBe(2);
  fight.use('greater_invisibility');
  expect([fight.foe.threat.size, fight.pet?.aggroTargetId, fight.player.inCombat]).toEqual([0, null, false]);
});
