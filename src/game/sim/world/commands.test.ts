import { describe, expect, test } from 'vitest';
import { mountList } from '../../content/riding/mountDefs';
import { emptyMoveInput } from '../../content/shared/moveInput';
import { npcDefs } from '../../content/zones/allZones';
import { dealDamage } from '../combat/damage';
import { kal7Rules } from '../kal7/kal7Rules';
import { type CommandName, commandNames, commands, decodeCommand, encodeCommand } from './commands';
import { nested, rightArguments, wrongArguments } from './testCommands';
import { addMob, eventsOf, teleport, testWorld } from './testWorld';
import type { World } from './world';
import { worldMessages } from './worldMessages';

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
const BAD_CALLS: Partial<Record<CommandName, Call[]>> = {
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
const NOT_WHILE_DEAD: Partial<Record<CommandName, Call>> = {
  castAbility: ['battle_shout'],
  useItem: [BREAD],
  unequipItem: ['chest'],
  buyItem: [TRADER, BREAD],
  sellItem: [BREAD],
  talkToNpc: [TRADER],
  interact: [],
  toggleWeaponStow: [],
};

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
  // An effect may have run out while he pressed: that is no mistake of his.
  if (name === 'cancelAura' && !answer) return;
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
});

/** What is so already, on its way, or has gone: nothing is amiss, and nothing is said. */
const HARMLESS: [name: CommandName, ...args: unknown[]][] = [
  ['moveInventoryStack', 0, 0],
  ['toggleMounted'],
  ['tradeDecline'],
  ['commitTrade', 1],
  ['duelDecline'],
  ['bgQueueLeave'],
  ['arenaQueueLeave'],
  ['vcupQueueLeave'],
  ['leaveCardDuelQueue'],
  ['partyDecline'],
  ['lootCorpse', FAR_CORPSE],
  ['pickUpObject', FAR_CRATE],
  ['kal7TrainConstitution', 1, 7],
  ['kal7UpgradeSkill', 2501, 7],
  ['kal7ConfirmAllMounts'],
];

test.each(HARMLESS)('%s twice, or too late, is no mistake', (name, ...args) => {
  const isKal7 = name.startsWith('kal7');
  const world = isKal7 ? testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } }) : scene();
  Object.assign(world.record, { ridingTrained: true, ownedMounts: new Set([mountList[0].key]) });
  const thing = world.entities.get(Number(args[0]));
  if (thing) teleport(world, world.player, thing.pos);
  for (let presses = 0; presses < 2; presses++) send(world, name, args);
  expect(eventsOf(world.tick(), 'error')).toEqual([]);
});

describe('every row of the table', () => {
  const framed = commandNames.filter((name) => commands[name].wire !== null);
  const overTheWire = (name: CommandName, args: unknown[]) =>
    JSON.parse(JSON.stringify(encodeCommand(name, args as never)));

  test('comes back from its frame as it went in, without what a sender has added', () => {
    for (const name of framed) {
      const args = rightArguments(name);
      expect.soft(decodeCommand({ ...overTheWire(name, args), pid: 1, extra: 2 })).toEqual({ name, args });
      expect
        .soft(
          commands[name].fields.filter(([field]) => ['cmd', 'rid', 't', 'm'].includes(field)),
          name,
        )
        .toEqual([]);
    }
  });

  test('refuses a wrong or missing value in any field, in a frame and in a call', () => {
    const world = scene();
    const state = () => structuredClone([world.record, world.player, world.ctx.rng]);
    for (const name of commandNames) {
      const { fields, closed, wire } = commands[name];
      const calls = wrongArguments(name);
      expect.soft(calls.length, name).toBeGreaterThanOrEqual(2 * fields.length);
      const before = state();
      for (const args of calls) {
        const sent = Object.fromEntries(fields.map(([field], index) => [field, args[index]]));
        if (wire !== null)
          expect.soft(decodeCommand({ ...overTheWire(name, rightArguments(name)), ...sent }), name).toBeNull();
        world.run(world.playerId, name, args as never);
      }
      expect.soft(state(), name).toEqual(before);
      const sentences = eventsOf(world.tick(), 'error').map(({ text }) => text);
      expect.soft(sentences, name).toEqual(calls.map(() => closed ?? worldMessages.invalidRequest));
    }
  });

  test('that only a realm obeys says so', () => {
    const world = scene();
    for (const name of commandNames) if (commands[name].closed) expectRefusal(world, name, rightArguments(name));
  });
});

test('what is no command decodes to nothing', () => {
  const frames = [
    null,
    7,
    'chat',
    [],
    {},
    { cmd: 'nothing' },
    { cmd: 'constructor' },
    { cmd: '__proto__' },
    { cmd: 'kal7' },
    { cmd: 'kal7', m: 'constructor' },
    { cmd: 'target_entity', id: 1 },
  ];
  const moving = { cmd: 'set_move_input', input: emptyMoveInput(), facing: null };
  for (const frame of [...frames, moving]) expect.soft(decodeCommand(frame)).toBeNull();
});

test('the frames that other programs know by heart', () => {
  expect([
    encodeCommand('targetEntity', [null]),
    encodeCommand('sellItem', [BREAD, 2]),
    encodeCommand('changeWeaponSkin', [null, 'sword']),
    encodeCommand('unequipMechChroma', ['red']),
    encodeCommand('craftItem', ['axe', false, 1.7]),
    encodeCommand('craftItem', ['axe', true, 2.9]),
    encodeCommand('craftItem', ['axe', undefined, 0]),
    encodeCommand('kal7RedeemTicket', ['gold', 1]),
    encodeCommand('kal7CombineMounts', [2, false]),
  ]).toEqual([
    { cmd: 'target', id: null },
    { cmd: 'sell_item', item: BREAD, count: 2 },
    { cmd: 'change_weapon_skin', skin: null, wtype: 'sword' },
    { cmd: 'unequip_mech_chroma', chroma: 'red' },
    { cmd: 'craft_item', recipe: 'axe' },
    { cmd: 'craft_item', recipe: 'axe', commission: true, count: 2 },
    { cmd: 'craft_item', recipe: 'axe', count: 0 },
    { cmd: 'kal7', m: 'redeemTicket', ticketId: 'gold' },
    { cmd: 'kal7', m: 'combineMounts', grade: 2 },
  ]);
});

test('held keys are nine flags and a number, and the bars are a small record', () => {
  const world = scene();
  const call = (name: CommandName, ...args: unknown[]) => world.run(world.playerId, name, args as never);
  const held = (keys: object) => call('setMoveInput', { ...emptyMoveInput(), ...keys }, null);
  expect([held({ forward: 50 }), held({ forward: 'yes' }), held({ swimSteer: 'down' }), held({ fly: true })]).toEqual([
    false,
    false,
    false,
    true,
  ]);
  expect(world.record.moveInput).toEqual(emptyMoveInput());
  const layouts = [{ bar: 'a'.repeat(17_000) }, { bar: nested(100_000) }, { bar: [null, 'a'] }];
  expect(layouts.map((layout) => call('saveActionBarLayout', layout))).toEqual([false, false, true]);
  // @ts-expect-error an item's id is a text
  expect(world.sellItem(1)).toBe(false);
});
