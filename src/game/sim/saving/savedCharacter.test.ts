import { describe, expect, it } from 'vitest';
import { Adventurer } from '../../../../tools/story/adventurer';
import { accept, fulfil, handIn } from '../../../../tools/story/errands';
import { playZone } from '../../../../tools/story/journey';
import { randomAppearance } from '../../content/models/appearance';
import { questDefs } from '../../content/zones/allQuests';
import { eastbrookZone } from '../../content/zones/eastbrook/zone';
import { WORK_ORDER_CADENCE_TICKS } from '../../content/zones/quest';
import { EXHAUSTIONS } from '../auras/exhaustion';
import { grantState } from '../auras/states';
import { handleDeath } from '../combat/handleDeath';
import { applySicknessAura } from '../combat/spirit';
import { eventsOf, run, teleport, testWorld } from '../world/testWorld';
import type { World } from '../world/world';
import { cleanupSavedCharacter } from './cleanupSavedCharacter';
import { loadCharacter, type SavedCharacter, saveCharacter, spoiltMarks } from './savedCharacter';

const save = (world: World): SavedCharacter => JSON.parse(JSON.stringify(saveCharacter(world.ctx, world.playerId)));

/** Into a new world whose clock shows another time. */
function reloaded(stored: unknown, playerClass = (stored as SavedCharacter).cls): World {
  const world = testWorld({ playerClass });
  run(world, 3.35);
  expect(loadCharacter(world.ctx, world.playerId, stored)).toBe(true);
  return world;
}

const WORK_ORDER = Object.values(questDefs).find((quest) => quest.repeatCadenceTicks === WORK_ORDER_CADENCE_TICKS)?.id;

/** With something in most fields, and several clocks running. */
function veteran(): World {
  const world = testWorld({ playerClass: 'mage', level: 12 });
  const { ctx, player, record } = world;
  run(world, 100);
  teleport(world, player, { x: 30, z: -12 });
  world.saveLoadout('Cold', ['fireball']);
  Object.assign(record, { copper: 1234, xp: 55, arenaRating: 1620, ridingTrained: true, skin: 3 });
  record.inventory.push({ itemId: 'gathering_sickle', count: 1, instance: { signer: 'Orla', charges: { keen: 3 } } });
  record.bank.inventory.push({ itemId: 'silverleaf_herb', count: 7 });
  record.questsDone.add('q_bones');
  record.questLog.set('q_wolves', {
    questId: 'q_wolves',
    counts: [3],
    state: 'active',
    burnedObjects: [{ key: 'hut', at: ctx.time - 20 }],
  });
  record.questCadence.set(WORK_ORDER ?? '', ctx.tickCount + 500);
  record.nodeHarvestReadyAt.set('ore_1', ctx.time + 40);
  record.craftSkills.set('alchemy', 12.5);
  applySicknessAura(ctx, player, 'unstuck', 77);
  grantState(ctx, player, EXHAUSTIONS.cauterize_fatigue);
  player.cooldowns.set('fire_blast', 5.5);
  Object.assign(player, { hp: 9, resource: 7, facing: 1, helmHidden: true, potionCooldownUntil: ctx.time + 12 });
  player.modularAppearance = randomAppearance({ gender: 'female' }, () => 0.3);
  return world;
}

describe('a saved character', () => {
  it('comes back as he was after the whole vale, and plays on', () => {
    const hero = new Adventurer('warrior');
    playZone(hero, eastbrookZone);
    hero.host.record.questsDone.delete('q_wolves');
    accept(hero, 'q_wolves');
    hero.host.record.questLog.get('q_wolves')?.counts.fill(3);
    hero.world.saveLoadout('Levelling', ['charge']);
    hero.me.cooldowns.set('charge', 9);
    const first = save(hero.host);

    const again = new Adventurer('warrior');
    expect(loadCharacter(again.host.ctx, again.me.id, first)).toBe(true);
    const readings = ({ world, me }: Adventurer) => {
      const { inventory, equipment, copper, xp, questLog, questsDone, known, talents, loadouts, vendorBuyback } = world;
      const { level, cooldowns, weapon, equippedItems } = me;
      const goods = { inventory, equipment, copper, vendorBuyback, weapon, equippedItems };
      return { ...goods, xp, level, questLog, questsDone, known, talents, loadouts, cooldowns };
    };
    expect(first.level).toBeGreaterThanOrEqual(7);
    expect(readings(again)).toEqual(readings(hero));
    // What a shout of his own added to his health is gone with the shout.
    expect(save(again.host)).toEqual({ ...first, hp: Math.min(first.hp, again.me.maxHp) });
    expect(eventsOf(again.host.tick(), 'learnAbility')).toEqual([]);
    fulfil(again, 'q_wolves');
    handIn(again, 'q_wolves');
    expect(again.world.questState('q_wolves')).toBe('done');
  });

  it('keeps his waits, wounds and sickness under another clock', () => {
    const before = veteran();
    const first = save(before);
    const world = reloaded(first);
    const { ctx, player, record } = world;
    expect(save(world)).toEqual(first);
    expect(player).toMatchObject({ hp: 9, resource: 7, skin: 3, stats: before.player.stats });
    expect(player.potionCooldownUntil - ctx.time).toBeCloseTo(12);
    expect((record.nodeHarvestReadyAt.get('ore_1') ?? 0) - ctx.time).toBeCloseTo(40);
    expect((record.questLog.get('q_wolves')?.burnedObjects?.[0].at ?? 0) - ctx.time).toBeCloseTo(-20);
    expect(record.questCadence.get(WORK_ORDER ?? '')).toBe(ctx.tickCount + 500);
    expect(player.auras).toContainEqual(expect.objectContaining({ id: 'unstuck_sickness', remaining: 77 }));
    expect(player.auras).toContainEqual(expect.objectContaining({ id: 'cauterize_fatigue', remaining: 300 }));
  });

  it('saved with the charges of another build, waits as his own has it', () => {
    const spent = { charges: 1, maxCharges: 2, recharge: 5, rechargeLength: 8, recharges: [5] };
    const { player } = reloaded({ ...save(veteran()), cooldowns: { abilityCharges: { frost_nova: spent } } });
    expect([player.abilityCharges, player.cooldowns.get('frost_nova')]).toEqual([undefined, 5]);
  });

  it('finds in his bank what this version doesn’t know, and counts in range', () => {
    const sound = save(veteran());
    const stored = ['of_tomorrow', 'silverleaf_herb', 'silverleaf_herb'].map((itemId, index) => ({
      itemId,
      count: [500, 0, 500][index],
    }));
    const world = reloaded({ ...sound, bank: { ...(sound.bank as object), inventory: stored } });
    const kept = [500, 1, 20].map((count, index) => ({ ...stored[index], count }));
    expect(world.record.bank.inventory).toEqual(kept);
    expect(save(world).bank).toMatchObject({ inventory: kept });
  });

  it('stays a corpse, or a ghost who can find his body', () => {
    const world = veteran();
    handleDeath(world.ctx, world.player, null);
    expect(reloaded(save(world)).player).toMatchObject({ dead: true, ghost: false, hp: 0 });

    world.releaseSpirit();
    const again = reloaded(save(world));
    expect(again.player).toMatchObject({
      dead: true,
      ghost: true,
      pos: world.player.pos,
      corpsePos: { x: 30, z: -12 },
    });
    teleport(again, again.player, { x: 30, z: -12 });
    again.resurrectAtCorpse();
    expect(again.player.dead).toBe(false);
  });

  it('saved as a bear, has the mana that he had put aside', () => {
    const world = testWorld({ playerClass: 'druid', level: 20 });
    world.castAbility('bear_form');
    run(world, 0.1);
    const { resourceType, savedMana } = world.player;
    expect(resourceType).toBe('rage');
    expect(reloaded(save(world)).player).toMatchObject({ resourceType: 'mana', resource: savedMana });
  });

  it('loses only the field that is rubbish, and what follows from it', () => {
    const sound = save(veteran());
    const follows: Record<string, string[]> = { loadouts: ['activeLoadout'] };
    const rubbish = [null, 'x', -1.5, [[]], [null, 7], { constructor: 1, x: 'y', abilities: 3, abilityCharges: [0] }];
    for (const field of Object.keys(sound).filter((name) => name !== 'version' && name !== 'cls')) {
      const rest = (saved: SavedCharacter) =>
        Object.entries(saved).filter(([name]) => name !== field && !follows[field]?.includes(name));
      for (const value of rubbish) {
        const world = reloaded({ ...sound, [field]: value });
        expect(rest(save(world)), field).toEqual(rest(sound));
        run(world, 0.1);
        expect(world.player.hp + world.player.pos.x + world.record.copper, field).not.toBeNaN();
      }
    }
  });

  it('keeps the sound entries of a list, however many, and starts over from a place that is none', () => {
    const herbs = Array.from({ length: 40 }, () => ({ itemId: 'silverleaf_herb', count: 20 }));
    const spoiled = [
      { itemId: 'gone', count: 1 },
      { itemId: 'silverleaf_herb', count: 0.5 },
      { itemId: 'toString' },
      4,
    ];
    const stored = { ...save(veteran()), inventory: [...spoiled, ...herbs], pos: { x: 9e4, z: 0 } };
    const { inventory, player } = reloaded(stored);
    expect(inventory).toEqual(herbs);
    expect(player.pos).toMatchObject({ x: 0, z: 0 });
    expect(cleanupSavedCharacter(stored).changed).toBe(true);
    expect(cleanupSavedCharacter({ ...stored, inventory: herbs }).changed).toBe(false);
  });

  it('loses a mark that is spoilt, and names it once', () => {
    const marked = { itemId: 'silverleaf_herb', count: 1, instance: { signer: 'x'.repeat(70), locked: true } };
    const sound = save(veteran());
    const stored = { ...sound, bank: { ...(sound.bank as object), inventory: [marked] } };
    expect(spoiltMarks(stored)).toEqual(['bank.silverleaf_herb.signer']);
    const again = save(reloaded(stored));
    expect([again.bank, spoiltMarks(again)]).toMatchObject([{ inventory: [{ instance: { locked: true } }] }, []]);
  });

  it('is refused whole when it is no save, of another class or of a later version', () => {
    const sound = save(veteran());
    const world = testWorld({ playerClass: 'mage' });
    const before = save(world);
    for (const stored of [null, 'mage', [], {}, { ...sound, cls: 'rogue' }, { ...sound, version: 2 }])
      expect(loadCharacter(world.ctx, world.playerId, stored)).toBe(false);
    expect(save(world)).toEqual(before);
  });
});
