// @vitest-environment happy-dom
// The whole HUD on the real page, without a picture. The tests go on from one another.
import { beforeAll, expect, it, vi } from 'vitest';
import { deedIds, deedTable } from '../../game/content/deeds/deedTable';
import { keybindActionList } from '../../game/input/keyActions';
import { titleName } from '../../game/language/communityText';
import { switchLanguage } from '../../game/language/page';
import { Sparring } from '../../game/sim/classes/testSparring';
import { dealDamage } from '../../game/sim/combat/damage';
import { grantHonor } from '../../game/sim/pvp/honor';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import { append, byId } from '../kit/elements';
import { element, textsOf } from '../kit/testPage';
import { focusNextPane } from './focusPanes';
import type { HudController } from './hudController';
import type { OptionsHooks } from './services';
import { anything, wholeHud } from './testWholeHud';

vi.mock('../../icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);
vi.mock('../../icons/warming', () => ({ warmIcon: () => null }));
// A language that has a text for every key: the real ones lack the newest, and would hide what isn't repainted.
const everyKey = vi.hoisted(
  () =>
    new Proxy(
      {},
      {
        getOwnPropertyDescriptor: () => ({ configurable: true }),
        get: (_, key) => (key === 'then' ? undefined : '«»'),
      },
    ),
);
vi.mock('../../game/language/locales/de_DE/game', () => ({ de_DE: everyKey }));
for (const name of ['names', 'messages', 'deeds'])
  vi.doMock(`../../game/language/locales/de_DE/${name}`, () => ({ table: everyKey }));

const bout = new Sparring('hunter', { roll: null });
const { world } = bout;
const osk = world.addPlayer('mage', 'Osk');
const applyGraphics = vi.fn<OptionsHooks['applyGraphics']>();
let hud: HudController;
let now = 0;

async function frames(count: number, ticks = false): Promise<void> {
  for (let frame = 0; frame < count; frame++) {
    if (ticks) hud.handleEvents(world.tick().filter(({ pid = world.playerId }) => pid === world.playerId));
    now += 50;
    hud.updateHud(now, 0.05);
  }
  await vi.dynamicImportSettled();
}

beforeAll(async () => {
  // Events are timed by the page's clock, frames by ours: a slow machine must not stretch the fight.
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  hud = await wholeHud(world);
  hud.optionsHooks = { applyGraphics, captureKey: anything, reports: anything } as unknown as OptionsHooks;
});

it('tells of a fight over the heads and on the meter, to which the keyboard has a way', async () => {
  hud.toggleWindow('meters');
  await frames(1);
  dealDamage(world.ctx, bout.player, bout.foe, 17, { school: 'fire' });
  grantHonor(world.ctx, bout.record, 25);
  bout.player.title = 'prog_veteran';
  await frames(6, true);
  expect(textsOf('#player-frame .uf-title')).toEqual(['Veteran']);
  expect(byId('fct-layer').textContent).toContain('17');
  expect(byId('fct-layer').textContent).toContain('+25 honor');
  expect(textsOf('.mt-label')).toEqual(['Tester']);
  const stops = [1, 2, 3, 4, 5].map(() => {
    focusNextPane();
    return document.activeElement?.closest('[id]')?.id;
  });
  expect(stops).toEqual(['target-frame', 'player-frame', 'chatlog-tabs', 'meters-window', 'game-canvas']);
});

it('leads by F6 back into an open window, and out of it to what waits for an answer', async () => {
  hud.windows.bags.open();
  await frames(2);
  byId('game-canvas').focus();
  focusNextPane();
  expect(document.activeElement?.id).toBe('bags');
  const answer = append(byId('prompt-stack'), 'button', 'btn');
  focusNextPane();
  expect(document.activeElement).toBe(answer);
  answer.remove();
  hud.windows.bags.close();
});

it('leaves a window as it is from a press to its release, or a mouse’s click would be lost', async () => {
  hud.windows.bags.open();
  await frames(1);
  const control = element('#bags .x-btn');
  const point = (type: string) => control.dispatchEvent(new MouseEvent(type, { bubbles: true }));
  point('pointerdown');
  bout.record.copper++;
  await frames(8);
  expect(control.isConnected).toBe(true);
  point('pointerup');
  await frames(1);
  expect(control.isConnected).toBe(false);
  hud.windows.bags.close();
});

it('lets the Friends button call until a request is answered', async () => {
  const calls = async (friendRequests: { name: string }[]) => {
    Object.defineProperty(world, 'socialInfo', { configurable: true, value: { friends: [], friendRequests } });
    await frames(30);
    return byId('mm-social').classList.contains('calling');
  };
  expect([await calls([{ name: 'Osk' }]), await calls([])]).toEqual([true, false]);
  Reflect.deleteProperty(world, 'socialInfo');
});

it('tells of strangers’ duels, but not of those whom the player ignores', () => {
  const value = { ignored: [{ name: 'Osk' }], blocked: [] };
  Object.defineProperty(world, 'socialInfo', { configurable: true, value });
  for (const winnerName of ['Osk', 'Bea']) hud.handleEvents([{ type: 'duelEnd', winnerName, loserName: 'Cy' }]);
  expect(byId('chatlog').textContent).toContain('Bea has defeated Cy');
  expect(byId('chatlog').textContent).not.toContain('Osk has defeated');
  Reflect.deleteProperty(world, 'socialInfo');
});

it('shows a link by its name while it is typed, and sends the link', () => {
  const said = vi.spyOn(world, 'chat').mockReturnValue(true);
  hud.chat.openInput('Who helps with ');
  hud.chat.insertLink('quest', 'q_wolves');
  const field = byId<HTMLTextAreaElement>('chat-input');
  expect(field.value).toBe('Who helps with [Wolves at the Door]');
  field.value += '?';
  field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
  expect(said).toHaveBeenCalledWith('Who helps with [[q:q_wolves]]?');

  hud.chat.openInput('/w Osk ');
  for (const id of ['tidescale_vest', 'heroic_tidescale_vest']) hud.chat.insertLink('item', id);
  field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }));
  expect(said).toHaveBeenLastCalledWith('/w Osk [[i:tidescale_vest]][[i:heroic_tidescale_vest]]');
  said.mockRestore();
});

it('begins each report empty', async () => {
  const report = await hud.window('report');
  const details = () => byId<HTMLTextAreaElement>('report-details');
  report.open({ name: 'Osk', pid: osk });
  details().value = 'He stands in my way.';
  report.open({ name: 'Bea', pid: null });
  expect(details().value).toBe('');
  report.close();
});

it('has a text of its own for each end of a rescue', () => {
  const reasons = {
    completed: ['moved_to_graveyard', 'revived_at_graveyard'],
    cancelled: ['moved', 'damaged', 'combat', 'busy', 'state_changed', 'disconnected', 'unheard of'],
    blocked: 'already_active already_safe cooldown ghost combat controlled falling moving busy jailed ?'.split(' '),
  };
  const lines = Object.entries(reasons).flatMap(([phase, list]) =>
    list.map((reason) => {
      hud.handleEvents([{ type: 'unstuck', phase, reason } as WorldEventOf<'unstuck'>]);
      return textsOf('#chatlog p').at(-1);
    }),
  );
  expect(new Set(lines).size).toBe(lines.length);
});

it('names every title that a batch of deeds grants, and leads from a full page to it', async () => {
  // Not in the order of the book, which isn't there yet when they are done.
  const titled = deedIds
    .filter((id) => deedTable[id].reward?.kind === 'title')
    .slice(0, 2)
    .toReversed();
  hud.handleEvents(titled.map((deedId) => ({ type: 'deedUnlocked', deedId })));
  const lines = textsOf('#chatlog p').join();
  for (const id of titled) expect(lines).toContain(`New title: ${titleName(id)}.`);
  for (const id of titled) bout.record.deedsEarned.set(id, '');
  (await hud.window('deeds')).open();
  expect(element('.deeds-recent-item').dataset.recent).toBe(titled[1]);
  hud.handleEvents([{ type: 'deedUnlocked', deedId: titled[0] }]);
  expect(element('.deeds-recent-item').dataset.recent).toBe(titled[0]);

  const find = { markId: 'slain:old_greyjaw', illuminatedPageId: 'mounts', curatorRank: 5 };
  hud.handleEvents([{ type: 'reliquaryUnlock', ...find }]);
  expect(textsOf('#chatlog p').at(-1)).toContain('Your rank has earned you Do Not Touch the Glass');
  element('#chatlog .chat-page-link').click();
  await vi.dynamicImportSettled();
  expect(textsOf('.reliquary-page-title')).toEqual(['The Stable']);
  hud.closeOtherWindows();
});

it('offers a retry after graphics that failed, and only a reload after those that are lost', async () => {
  const button = (focusKey: string) => element(`#options-menu [data-focus-key="${focusKey}"]`) as HTMLButtonElement;
  const apply = async (outcome: 'failed' | 'fatal') => {
    applyGraphics.mockResolvedValueOnce(outcome);
    button('apply').click();
    await frames(1);
    return [document.activeElement?.textContent, button('reset').disabled];
  };
  const options = await hud.window('options');
  hud.settings.set('graphicsPreset', 1);
  options.open();
  button('hud.options.graphics').click();
  button('reset').click();
  await frames(1);
  expect(await apply('failed')).toEqual(['Retry Graphics', false]);
  expect(await apply('fatal')).toEqual(['Reload Game', true]);
  options.close();
});

it('has one figure to show: of the sheet, of who is inspected, or in a skin from a cache', async () => {
  const inspect = await hud.window('inspect');
  const open = () => [hud.isOpen('char'), inspect.isOpen, hud.isOpen('bags')];
  hud.toggleWindow('char');
  hud.toggleWindow('bags');
  await inspect.openFor('Osk', world.entities.get(osk));
  expect(open()).toEqual([false, true, true]);
  hud.toggleWindow('char');
  expect(open()).toEqual([true, false, true]);
  hud.handleEvents([{ type: 'skinEvent', rank: 'rare' }]);
  await vi.dynamicImportSettled();
  const wheel = hud.loadedWindow('skinEvent');
  expect([open(), wheel?.isOpen]).toEqual([[false, false, false], true]);
  wheel?.close();
});

it('tells on the open sheet how well rested he is', async () => {
  bout.player.level = 10;
  hud.toggleWindow('char');
  await frames(6);
  bout.record.restedXp = 342;
  await frames(6);
  expect(textsOf('.char-xp')[0]).toContain('Rested +342');
  hud.toggleWindow('char');
});

it('gives the focus back when a window closes, unless the player has gone on elsewhere', async () => {
  const [opener, chat] = ['button', 'input'].map((tag) => document.body.appendChild(document.createElement(tag)));
  for (const name of ['spellbook', 'social', 'dailyRewards'] as const) {
    const window = await hud.window(name);
    const focusAfter = async (meanwhile: HTMLElement) => {
      opener.focus();
      window.toggle();
      meanwhile.focus();
      window.close();
      await new Promise((resolve) => setTimeout(resolve));
      return document.activeElement;
    };
    expect(await focusAfter(window.root)).toBe(opener);
    expect(await focusAfter(chat)).toBe(chat);
  }
  for (const each of [opener, chat]) each.remove();
});

it('makes room for a counter, but not for what the player has moved aside', async () => {
  for (const name of ['deeds', 'spellbook'] as const) (await hud.window(name)).toggle();
  await frames(1);
  element('#deeds-window').dataset.windowMoved = '1';
  hud.toggleWindow('char');
  await frames(1);
  // Where it had stepped aside to. Now its place is between the counter and the bags.
  element('#char-window').style.left = '318px';
  (await hud.window('bank')).open();
  await frames(1);
  expect(element('#char-window').style.left).toBe('');
  expect(['deeds', 'spellbook', 'char', 'bank', 'bags'].map((name) => hud.isOpen(name))).toEqual([
    true,
    false,
    true,
    true,
    true,
  ]);
  delete element('#deeds-window').dataset.windowMoved;
  for (const window of hud.openWindows()) hud.closeManagedWindow(window);
});

it('has a window for every key of one', () => {
  const keys = keybindActionList.filter(({ category }) => category === 'Windows');
  expect(keys.filter(({ id }) => !hud.answersTo(id))).toEqual([]);
});

it('writes nothing while nothing changes, with every window open', async () => {
  vi.spyOn(hud, 'closeOtherWindows').mockReturnValue();
  for (const { id } of keybindActionList) if (hud.answersTo(id) && !hud.isOpen(id)) hud.toggleWindow(id);
  hud.withWindow('report', (report) => report.open({ name: 'Osk', pid: osk }));
  hud.withWindow('emoteEditor', (editor) => editor.open());
  hud.actionBars.beginBinding(() => '');
  world.partyInvite(world.playerId, osk);
  await frames(10, true);
  // Its meter would count on as long as the fight lasts.
  bout.foe.aggroTargetId = null;
  await frames(110);
  await frames(20);

  const watch = new MutationObserver(() => {});
  watch.observe(byId('ui'), { subtree: true, childList: true, attributes: true, characterData: true });
  for (const end = now + 2000; now < end; now += 50) hud.updateHud(now, 0.05);
  expect(watch.takeRecords().map(({ target }) => target.textContent)).toEqual([]);
});

it('lets a hand close each window', () => {
  const withoutWay = hud.openWindows().filter((window) => !window.querySelector('[data-close]'));
  expect(withoutWay.map(({ id }) => id)).toEqual([]);
});

it('leaves no word in the old language', async () => {
  Object.assign(bout.player, { mountCastKey: 'valorsteed', mountCastRemaining: 9 });
  await frames(1);
  expect(textsOf('#prompt-stack .prompt')).toHaveLength(1);
  await switchLanguage('de_DE');
  await frames(25);
  const said = '.chat-lines, #fct-layer, #banner, #error-line, #chat-live, #combat-live';
  const keysAndDates = 'kbd, .keybind, .cal-month-title, .cal-day-title';
  const texts = [...byId('ui').querySelectorAll('*')]
    .filter((shown) => !shown.closest(`[hidden], [style*="display: none"], ${said}, ${keysAndDates}`))
    .flatMap((shown) =>
      [
        ...[...shown.childNodes].map((node) => (node instanceof Text ? node.data : '')),
        ...['aria-label', 'title', 'placeholder'].map((name) => shown.getAttribute(name) ?? ''),
      ].map((text) => ({ text, where: shown.closest('[id]')?.id })),
    );
  const names = new RegExp(`Tester|Osk|Shift|${world.realm}`, 'g');
  const english = texts.filter(({ text }) => /[a-z]{3}/.test(text.replace(names, '')));
  expect(english).toEqual([]);

  // The sheet makes way for another's profile.
  const inspect = await hud.window('inspect');
  await inspect.openFor('Osk', world.entities.get(osk));
  await switchLanguage('en');
  await frames(1);
  expect(textsOf('#inspect-window-title')).toEqual(['Profile']);
});

it('closes a chest of a delve before the bags that were opened over it', async () => {
  while (hud.closeAll());
  const chest = await hud.window('delveLoot');
  const loot = { type: 'delveChestLoot', chestId: osk, delveId: '', items: [], lootTier: '' };
  hud.handleEvents([loot as unknown as WorldEventOf<'delveChestLoot'>]);
  hud.toggleWindow('bags');
  await vi.dynamicImportSettled();
  hud.closeAll();
  expect([chest.isOpen, hud.isOpen('bags')]).toEqual([false, true]);
});

it('opens a friend’s menu where thumbs tap his frame, and no foe’s', async () => {
  while (hud.closeAll());
  const tapped = async (id: number) => {
    world.targetEntity(id);
    await frames(1);
    byId('target-frame').click();
    await frames(1);
    const named = textsOf('.ctx-title-name');
    hud.closeContextMenu();
    return named;
  };
  expect(await tapped(osk)).toEqual([]);
  document.body.classList.add('mobile-touch');
  expect([await tapped(osk), await tapped(bout.foe.id)]).toEqual([['Osk'], []]);
  document.body.classList.remove('mobile-touch');
});
