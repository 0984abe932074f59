import { describe, expect, test } from 'vitest';
import { emptyMoveInput } from '../../content/shared/moveInput';
import { npcDefs } from '../../content/zones/allZones';
import { dealDamage } from '../combat/damage';
import type { GameWorldCommands } from './gameWorld';
import { addMob, testWorld } from './testWorld';
import type { World } from './world';

type Name = keyof GameWorldCommands;
type Call = readonly unknown[];

const BREAD = 'baked_bread';
const SWORD = 'worn_sword';
// The ids of the scene, in the order in which it is made.
const TRADER = 1;
const FAR_TRADER = 2;
const FAR_CRATE = 4;
const WOLF = 6;
const FAR_CORPSE = 7;

const badIds = (...rest: unknown[]) => ['nothing', 'constructor', '__proto__', ''].map((id) => [id, ...rest]);
const badNumbers = [NaN, Infinity, -1, 0.5, 1e9];
const badUnits = badNumbers.map((id) => [id]);
const badCounts = [NaN, -Infinity, -1, 0, 0.5];
const badSlots = (itemId: string, ...between: unknown[]) =>
  badNumbers.map((slotIndex) => [itemId, ...between, { slotIndex }]);

/** Calls that a living player must be refused. */
const BAD_CALLS: Partial<Record<Name, Call[]>> = {
  setMoveInput: [
    [{ ...emptyMoveInput(), forward: true }, NaN],
    [{ ...emptyMoveInput(), swimSteer: NaN }, null],
  ],
  targetEntity: badUnits,
  startAutoAttack: [[]],
  castAbility: [...badIds(), ['fireball']],
  castAbilityOn: [...badIds(WOLF), ['heroic_strike', NaN], ['heroic_strike', 1e9], ['heroic_strike', TRADER]],
  castAbilityAt: [...badIds({ x: 0, z: 0 }), ['heroic_strike', { x: NaN, z: 0 }]],
  cancelAura: badIds(),
  releaseSpirit: [[]],
  resurrectAtCorpse: [[]],
  resurrectAtHealer: [[]],
  applyTalents: [[{ spec: 'nothing', rows: {} }], [{ spec: null, rows: { 5: 'nothing' } }], [null]],
  saveLoadout: [['Build', [NaN]]],
  switchLoadout: badUnits,
  deleteLoadout: badUnits,
  prestige: [[]],
  useItem: [...badIds(), [SWORD], ...badSlots(BREAD)],
  equipItem: [...badIds(), [BREAD], [SWORD]],
  equipItemToSlot: [...badIds('chest'), [BREAD, 'chest'], [BREAD, 'tail']],
  unequipItem: [...badIds(), ['helmet']],
  equipBag: [...badIds(), [BREAD, 0]],
  unequipBag: [...badUnits, [0]],
  moveInventoryStack: badNumbers.map((from) => [from, 0]),
  discardItem: [...badIds(), ...badCounts.map((count) => [BREAD, count]), ...badSlots(BREAD, 1)],
  setItemLocked: [...badIds(true), ...badSlots(BREAD, true)],
  unbindItem: [...badIds(), [BREAD]],
  changeSkin: [...badUnits, [0, 'mech']],
  changeWeaponSkin: [...badIds('sword'), [null, 'sword']],
  setActiveTitle: badIds(),
  setActiveBorder: badIds(),
  talkToNpc: [...badUnits, [FAR_TRADER], [WOLF]],
  acceptQuest: [...badIds(), ['q_wolves']],
  acceptLinkedQuest: [...badIds(TRADER), ['q_wolves', 1e9]],
  turnInQuest: [...badIds(), ['q_wolves']],
  abandonQuest: [...badIds(), ['q_wolves']],
  buyItem: [
    ...badNumbers.map((npc) => [npc, BREAD]),
    ...badIds().map(([id]) => [TRADER, id]),
    ...[...badCounts, 1e9].map((count) => [TRADER, BREAD, { count }]),
    [FAR_TRADER, BREAD],
    [WOLF, BREAD],
  ],
  sellItem: [...badIds(), ...badCounts.map((count) => [BREAD, count]), ...badSlots(BREAD, 1)],
  buyBackItem: [...badIds(), [BREAD, -1]],
  buyHeroicItem: [
    [TRADER, 'nothing'],
    [TRADER, BREAD],
  ],
  lootCorpse: [...badUnits, [WOLF], [FAR_CORPSE]],
  harvestCorpse: [...badUnits, [WOLF], [FAR_CORPSE]],
  pickUpObject: [...badUnits, [WOLF], [FAR_CRATE]],
  harvestNode: badIds(),
  useGatherTool: badIds(),
  setDungeonDifficulty: badIds(),
};

/** Calls that would go through, were he alive. */
const NOT_WHILE_DEAD: Partial<Record<Name, Call>> = {
  castAbility: ['battle_shout'],
  useItem: [BREAD],
  unequipItem: ['chest'],
  buyItem: [TRADER, BREAD],
  sellItem: [BREAD],
  talkToNpc: [TRADER],
  interact: [],
  toggleWeaponStow: [],
};

/** These take nothing that could be wrong, or are sent by the client itself and may come to nothing unremarked. */
const HARMLESS: Name[] = [
  'tabTarget',
  'tabTargetPrev',
  'targetNearestFriendly',
  'friendlyTabTarget',
  'stopAutoAttack',
  'unstuck',
  'chat',
  'respec',
  'sortInventory',
  'sellAllJunk',
  'setHelmHidden',
  'greetNpc',
  'autoLoot',
  'releaseEmpoweredAbility',
];

function scene(): World {
  const trader = { ...npcDefs.spirit_healer, id: 'trader', dynamic: false, vendorItems: [BREAD], pos: { x: 2, z: 0 } };
  const world = testWorld({
    level: 6,
    npcs: [trader, { ...trader, id: 'far_trader', pos: { x: 50, z: 0 } }],
    objects: [{ itemId: BREAD, name: 'Crate', positions: [{ x: 0, z: -50 }] }],
  });
  addMob(world, 'forest_wolf', { x: 0, z: 30 });
  const corpse = addMob(world, 'wild_boar', { x: 0, z: 60 });
  dealDamage(world.ctx, world.player, corpse, 1000, { school: 'fire' });
  world.record.copper = 10_000;
  world.player.combatTimer = 99;
  world.tick();
  return world;
}

function send(world: World, name: string, call: Call): void {
  (world as unknown as Record<string, (...args: unknown[]) => unknown>)[name](...call);
}

function expectRefusal(world: World, name: string, call: Call): void {
  const label = `${name}(${call.map((value) => (typeof value === 'object' ? JSON.stringify(value) : String(value))).join(', ')})`;
  const state = () => structuredClone([world.ctx.players, world.ctx.entities, world.ctx.rng]);
  const before = state();
  send(world, name, call);
  expect.soft(state(), label).toEqual(before);
  const [answer] = world.tick();
  const sentence = answer?.type === 'error' || answer?.type === 'log' ? answer.text : '';
  // A broken talent build is answered with the checker's own few words.
  expect.soft(sentence, label).toMatch(name === 'applyTalents' ? /^\w+ \w+/ : /^[A-Z][^{}]*[.!]$/);
}

describe('bad input is refused with a sentence and changes nothing', () => {
  test('the scene is as the table takes it', () => {
    const templates = [TRADER, FAR_TRADER, FAR_CRATE, WOLF, FAR_CORPSE].map(
      (id) => scene().entities.get(id)?.templateId,
    );
    expect(templates).toEqual(['trader', 'far_trader', `ground_${BREAD}`, 'forest_wolf', 'wild_boar']);
    expect([scene().buyItem(TRADER, BREAD), scene().sellItem(BREAD)]).toEqual([true, true]);
  });

  test.each(Object.entries(BAD_CALLS))('%s', (name, calls) => {
    const world = scene();
    for (const call of calls) expectRefusal(world, name, call);
  });

  test.each(Object.entries(NOT_WHILE_DEAD))('%s, when dead', (name, call) => {
    const world = scene();
    dealDamage(world.ctx, null, world.player, 1e6, { school: 'fire' });
    world.tick();
    expectRefusal(world, name, call);
  });

  test('every other command belongs to a room still to come, and says so', () => {
    const world = scene();
    const covered = new Set([...Object.keys(BAD_CALLS), ...Object.keys(NOT_WHILE_DEAD), ...HARMLESS]);
    // The members of a world stand in the order of its classes: readings, closed commands, commands, the runner's own.
    const members = Object.keys(world).filter((name) => typeof world[name as Name] === 'function');
    const commands = members.slice(members.indexOf('petAttack'), members.indexOf('addPlayer'));
    const others = commands.filter((name) => !covered.has(name) && !/^kal7(PlayerState|Action|Auto|Quest)/.test(name));
    expect(others.length).toBeGreaterThan(100);
    for (const name of others) expectRefusal(world, name, []);
  });
});
