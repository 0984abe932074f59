import { describe, expect, it } from 'vitest';
import type { AuraKind } from '../../game/content/abilities/auraKind';
import { makeAura } from '../../game/sim/auras/makeAura';
import { raiseUndeadMinion } from '../../game/sim/classes/kits/warlockArmy';
import { Sparring } from '../../game/sim/classes/testSparring';
import { addItem } from '../../game/sim/items/bags';
import { summonPetEntity } from '../../game/sim/pets/summoning';
import { testWorld } from '../../game/sim/world/testWorld';
import type { World } from '../../game/sim/world/world';
import { describeSlot, SlotView } from '../bars/actionBarSlotViews';
import { devotionGaugeModel, doomMeterModel } from './gaugeModels';
import { commandButtons, stanceButtons, whoObeys } from './petButtons';

const petBar = { pendingPetFeed: false, petModeMenuOpen: false, toggleFeeding() {} };

function carry({ player }: World, kind: AuraKind, stacks: number, seconds = 20): void {
  player.auras.push(makeAura(player, kind, kind, kind, seconds, 0, 'shadow', { stacks }));
}

function slotOf(world: World, id: string, type: 'ability' | 'item' = 'ability'): SlotView {
  const view = new SlotView();
  describeSlot(view, 1, { type, id }, world);
  return view;
}

describe('the gauges', () => {
  it.each([
    [[25, 0, 0], { fillFrac: 1, ready: true, charges: 0 }],
    [[20, 3, 2.5], { ready: false, charges: 3, ariaValueText: 'Devotion 20 / 20. 3 Ascension charges' }],
    [[5, 1, 9], { lastCharge: true, announcement: 'Last Ascension charge.' }],
    [[5, 1, 0], { ascended: false, charges: 0, announcement: '' }],
  ])('devotion, charges and seconds of %j', ([value, ascensionCharges, ascensionRemaining], view) => {
    const { player } = testWorld({ playerClass: 'paladin' });
    Object.assign(player.paladinDevotion ?? {}, { value, ascensionCharges, ascensionRemaining });
    expect(devotionGaugeModel().tick(player)).toMatchObject(view);
  });

  it.each([
    [[0, 0, 0], { warning: false, ariaValueText: '0 of 100' }],
    [[250, 20, 5], { value: 100, ready: true, warning: false, fateThreads: 3, fateThreadsReady: true }],
    [[40, 2.1, 2], { warning: true, ariaValueText: '40 of 100, 3 sec left', fateThreadsReady: false }],
  ])('condemnation, seconds and threads of %j', ([stacks, seconds, threads], view) => {
    const world = testWorld({ playerClass: 'warlock' });
    if (stacks) carry(world, 'affliction_doom', stacks, seconds);
    if (threads) carry(world, 'affliction_fate_threads', threads);
    expect(doomMeterModel().tick(world.player)).toMatchObject(view);
  });
});

it('a slot says when it would spend an Ascension charge or three threads', () => {
  const paladin = testWorld({ playerClass: 'paladin', level: 20 });
  paladin.applyTalents({ spec: 'retribution', rows: {} });
  expect(slotOf(paladin, 'final_edict').ascensionSpender).toBe(false);
  Object.assign(paladin.player.paladinDevotion ?? {}, { ascensionCharges: 2, ascensionRemaining: 9 });
  expect(slotOf(paladin, 'final_edict')).toMatchObject({ ascensionSpender: true, ascensionCostLabel: '-1' });

  const warlock = testWorld({ playerClass: 'warlock', level: 20 });
  warlock.applyTalents({ spec: 'affliction', rows: {} });
  carry(warlock, 'affliction_fate_threads', 3);
  expect(slotOf(warlock, 'drain_life').ariaDescription).toContain('Three Fate Threads');
});

it('the fifth Thunder lights what lets it loose', () => {
  const world = testWorld({ playerClass: 'shaman', level: 20 });
  world.applyTalents({ spec: 'elemental', rows: {} });
  const lit = () => ['earth_shock', 'earthquake', 'flame_shock'].map((id) => slotOf(world, id).procGlow);
  const thunder = makeAura(world.player, 'shaman_thunder_charges', 'Thunder', 'tally', 20, 0, 'nature', { stacks: 4 });
  world.player.auras.push(thunder);
  expect(lit()).toEqual([false, false, false]);
  thunder.stacks = 5;
  expect(lit()).toEqual([true, true, false]);
});

it.each([
  ['warrior', 'arms', 'overpower', 'execute', 'hamstring'],
  ['paladin', 'retribution', 'avenging_wrath', 'hammer_of_wrath', 'hammer_of_grace'],
] as const)(
  'what lets a %s of %s finish a healthy enemy lights that button alone: %s',
  (cls, spec, cause, lit, dark) => {
    // So low that Sudden Death comes, and not so low that the blow misses.
    const fight = new Sparring(cls, { spec, roll: 0.09 });
    const glows = () => [lit, dark].map((id) => slotOf(fight.world, id).procGlow);
    expect(glows()).toEqual([false, false]);
    fight.use(cause);
    expect(glows()).toEqual([true, false]);
  },
);

it.each([
  ['paladin', 'holy', 'divine_ascension'],
  ['warlock', 'destruction', 'chaos_bolt'],
  ['warlock', 'demonology', 'soul_lance'],
  ['warlock', 'affliction', 'sentence'],
  ['hunter', 'beast_mastery', 'pack_command'],
  ['hunter', 'beast_mastery', 'bestial_wrath'],
] as const)('a %s of %s sees on the bar when he has what it takes for %s', (playerClass, spec, id) => {
  const world = testWorld({ playerClass, level: 20 });
  world.applyTalents({ spec, rows: {} });
  expect(slotOf(world, id).usable).toBe(false);
  Object.assign(world.player.paladinDevotion ?? {}, { value: 20 });
  for (const kind of ['destruction_ruin', 'soul_fragments', 'affliction_doom'] as const) carry(world, kind, 20);
  summonPetEntity(world.ctx, world.player, 'forest_wolf');
  expect(slotOf(world, id).usable).toBe(true);
});

it.each([
  ['warrior', 'stun', 'battle_shout', 'berserker_rage'],
  ['druid', 'form_travel', 'wrath', 'barkskin'],
  ['mage', 'ice_block', 'fireball', 'ice_block'],
] as const)('for a %s under %s, %s is dim and %s is not', (playerClass, kind, dim, lit) => {
  const world = testWorld({ playerClass, level: 20 });
  carry(world, kind, 1);
  expect([slotOf(world, dim).usable, slotOf(world, lit).usable]).toEqual([false, true]);
});

it.each([
  [['pyroblast'], { procGlow: true, empowered: true }, { procGlow: false, empowered: false }],
  [['pyroblast', 'fireball', 'frostbolt'], { procGlow: false, empowered: true }, { procGlow: false, empowered: true }],
  [undefined, { procGlow: false, empowered: true }, { procGlow: false, empowered: true }],
])('a free cast of %j lights its button, and one of many only frames them all', (empowerAbilities, lit, other) => {
  const { world, player } = new Sparring('mage', { spec: 'fire' });
  for (const kind of ['next_cast_free', 'next_cast_instant'] as const)
    player.auras.push(makeAura(player, kind, kind, kind, 9, 0, 'fire', { empowerAbilities }));
  expect(slotOf(world, 'pyroblast')).toMatchObject(lit);
  expect(slotOf(world, 'fireball')).toMatchObject(other);
});

it('in a fight a meal has to wait, and a potion has not', () => {
  const world = testWorld({ level: 20 });
  const usable = () => ['baked_bread', 'healing_potion'].map((id) => slotOf(world, id, 'item').usable);
  for (const id of ['baked_bread', 'healing_potion']) addItem(world.ctx, world.playerId, id);
  expect(usable()).toEqual([true, true]);
  world.player.inCombat = true;
  expect(usable()).toEqual([false, true]);
});

it.each([
  ['warlock', 'emberkin', ['Attack', 'Felbolt', 'Heal Demon']],
  ['warlock', 'gloomshade', ['Attack', 'Abyssal Chain', 'Taunt', 'Heal Demon']],
  ['mage', 'water_elemental', ['Attack', 'Water Jet']],
] as const)('a %s has the buttons of his %s', (playerClass, templateId, labels) => {
  const world = testWorld({ playerClass, level: 20 });
  summonPetEntity(world.ctx, world.player, templateId);
  const pet = whoObeys(world);
  expect(pet && commandButtons(world, pet, petBar).map(({ label }) => label)).toEqual(labels);
});

it('a necromancer without a pet orders about whom he has raised', () => {
  const world = testWorld({ playerClass: 'warlock', level: 20 });
  expect(whoObeys(world)).toBeUndefined();
  const raised = ['necromancy_skeletal_warrior', 'necromancy_bone_mage'].map((id) =>
    raiseUndeadMinion(world.ctx, world.player, id, 30),
  );
  const first = whoObeys(world);
  if (!first) throw new Error('Nobody obeys');
  expect(commandButtons(world, first, petBar).map(({ label }) => label)).toEqual(['Attack']);
  stanceButtons(world, first, { ...petBar, petModeMenuOpen: true })
    .find(({ focusKey }) => focusKey === 'stance-passive')
    ?.run();
  expect(raised.map((minion) => minion?.petMode)).toEqual(['passive', 'passive']);
});
