// @vitest-environment happy-dom
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { groupScene } from '../../game/sim/groups/testGroup';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { HudServices, MenuItem } from '../hud/services';
import { createDomWriter } from '../kit/createDomWriter';
import { LootSettingsWindow } from '../windows/lootSettings/lootSettingsWindow';
import { GroupHud } from './groupHud';
import { LootRollWindow } from './lootRollWindow';
import { isOutOfRange, partyMemberOrder } from './partyRows';
import { menuSubject, playerMenuItems } from './playerMenu';
import { selfMenuItems } from './unitMenus';

vi.mock('../../game/audio/soundEffects', () => ({ soundEffects: { click() {} } }));
vi.mock('../../icons/images', () => ({ iconImageUrl: () => '' }));
const frames = vi.hoisted(() => ({ update: vi.fn() }));
vi.mock('./partyFrames', () => ({
  PartyFrames: class {
    update = frames.update;
  },
}));

const hudOf = (world: GameWorld) =>
  ({
    world: () => world,
    writer: createDomWriter(),
    isMobileLayout: () => false,
    attachTooltip() {},
    hideTooltip() {},
  }) as unknown as HudServices;

test('the order of the frames, and who is out of range', () => {
  const [ann] = groupScene(6).seats;
  const party = ann.partyInfo ?? expect.unreachable();
  Object.assign(party.members[1], { group: 2, role: 'healer', name: 'Zed' });
  Object.assign(party.members[5], { group: 1, role: 'tank' });
  const order = (sort: 'group' | 'role' | 'name', showSelf = false) =>
    partyMemberOrder(party, ann.playerId, { sort, showSelf }).map(({ name }) => name[0]);
  expect([order('group', true), order('role'), order('name')].map((row) => row.join(''))).toEqual([
    'ACDEFZ',
    'FZCDE',
    'CDEFZ',
  ]);

  const far = (x: number, dead: 0 | 1 = 0) => isOutOfRange({ ...party.members[1], x, z: 0, dead }, -1, { x: 0, z: 0 });
  expect([far(40), far(40.1), far(500, 1)]).toEqual([false, true, false]);
});

test('menus offer what the world would take', () => {
  const [ann, bob] = groupScene(6, 5).seats;
  const GROUP_ACTS = /^(invite|promote|kick|move-group|loot-settings|convert-.*|leave-party|dungeon-difficulty)$/;
  const acts = (items: { id?: string }[]) => items.flatMap(({ id = '' }) => (GROUP_ACTS.test(id) ? id : []));
  const menuOf = (seat: GameWorld, name: string) => playerMenuItems(menuSubject(hudOf(seat), name));
  expect(acts(menuOf(ann, 'Bob'))).toEqual(['promote', 'kick', 'loot-settings']);
  expect(acts(menuOf(bob, 'Ann'))).toEqual(['loot-settings']);
  expect(acts(menuOf(ann, 'Far Away'))).toEqual(['invite']);
  expect(menuOf(ann, 'ANN').map(({ id }) => id)).toEqual(['info']);
  expect(acts(selfMenuItems(hudOf(bob)))).toEqual(['loot-settings', 'leave-party']);
  expect(acts(selfMenuItems(hudOf(ann)))[0]).toBe('convert-raid');
  ann.convertPartyToRaid();
  expect(acts(selfMenuItems(hudOf(ann)))[0]).toBe('convert-party');
});

test('a conversion turns to the raid tab, and a name in a text is reported by name', () => {
  const [ann] = groupScene(6, 5).seats;
  const used: [string, string, unknown?][] = [];
  const hud = {
    ...hudOf(ann),
    optionsHooks: { reports: true },
    withWindow: (name: string, act: (window: unknown) => void) =>
      act(new Proxy({}, { get: (_, method: string) => (given: unknown) => used.push([name, method, given]) })),
  } as unknown as HudServices;
  const run = (items: MenuItem[], id: string) => items.find((item) => item.id === id)?.run?.();
  run(selfMenuItems(hud), 'convert-raid');
  for (const byName of [true, false]) run(playerMenuItems(menuSubject(hud, 'Bob', byName)), 'report');
  expect(used).toEqual([
    ['social', 'selectRaidTab', undefined],
    ['report', 'open', { name: 'Bob', pid: null }],
    ['report', 'open', { name: 'Bob', pid: ann.partyInfo?.members[1].pid }],
  ]);
});

test.each([
  ['begins to lead', 1],
  ['led already when he opened the page', 0],
])('who %s is shown the loot settings so many times: %i', async (_, times) => {
  document.body.innerHTML = '<div id="ui"></div>';
  const [ann] = groupScene(2).seats;
  const withWindow = vi.fn();
  const party = ann.partyInfo;
  let seen = times > 0 ? null : party;
  const seat = Object.create(ann, { partyInfo: { get: () => seen } });
  const groups = new GroupHud({ ...hudOf(seat), withWindow });
  groups.everyTenth(0);
  seen = party;
  for (let beat = 1; beat < 4; beat++) {
    groups.everyTenth(100 * beat);
    await vi.dynamicImportSettled();
  }
  expect(frames.update).toHaveBeenCalled();
  expect(withWindow).toHaveBeenCalledTimes(times);
  frames.update.mockClear();
});

test('loot settings that a new leader has not asked for stand until the party ends', () => {
  const { seats, hear } = groupScene(2);
  const root = document.body.appendChild(document.createElement('div'));
  const settings = new LootSettingsWindow(hudOf(seats[0]), root);
  const isOpenAfter = (seconds: number) => {
    hear(seconds);
    settings.refreshIfChanged();
    return settings.isOpen;
  };
  settings.openAside();
  expect(isOpenAfter(60)).toBe(true);
  seats[0].partyLeave();
  expect(isOpenAfter(1)).toBe(false);
});

describe('roll panels', () => {
  beforeEach(() => {
    document.body.innerHTML = '<div id="ui"></div>';
  });

  function rolling(master: boolean) {
    const { world, seats, slay } = groupScene(3);
    const [ann, bob, cai] = seats;
    Object.assign(world.ctx.players.get(bob.playerId) ?? {}, { name: '<img src=x>' });
    ann.setLootMethod(master, 0, 'uncommon');
    ann.lootCorpse(slay(ann.playerId, ['redbrook_blade', 'redbrook_blade']).id);
    const rolls = new LootRollWindow(hudOf(ann));
    const kindsAt = (now: number) => {
      rolls.update(now);
      return [...rolls.root.children].map(({ classList }) => classList[2]);
    };
    const press = (selector: string) => rolls.root.querySelector<HTMLElement>(selector)?.click();
    return { ann, bob, cai, rolls, kindsAt, press };
  }

  test('an answered one never returns, a lost answer is asked for again, and one ending leaves its twin', () => {
    const { ann, bob, cai, kindsAt, press, rolls } = rolling(false);
    expect(kindsAt(0)).toEqual(['choose', 'choose']);
    expect(rolls.root.textContent).toContain('<img src=x>');
    press('.btn.need');
    vi.spyOn(ann, 'submitLootRoll').mockReturnValueOnce(true);
    press('.btn.need');
    expect([kindsAt(2900), kindsAt(3000)]).toEqual([
      ['watch', 'watch'],
      ['choose', 'watch'],
    ]);
    for (const seat of [bob, cai]) seat.submitLootRoll(1, 'pass');
    expect(kindsAt(3100)).toEqual(['choose']);
  });

  test('the master’s ticks outlast a candidate, and his own roll is put to him at once', () => {
    const { ann, cai, kindsAt, press, rolls } = rolling(true);
    kindsAt(0);
    expect(rolls.root.querySelector<HTMLButtonElement>('.ml-roll')?.disabled).toBe(true);
    press('.ml-all');
    cai.partyLeave();
    kindsAt(100);
    press('.ml-roll');
    expect([kindsAt(200), ann.activeLootRolls()[0].entries.length]).toEqual([['master', 'choose'], 2]);
  });
});
