// @vitest-environment happy-dom
import { expect, it, onTestFinished, vi } from 'vitest';
import { relicPagesById } from '../../../game/content/deeds/relics';
import { dungeonDefs } from '../../../game/content/instances/dungeonDefs';
import { mobTemplates } from '../../../game/content/zones/allMobs';
import { contentText } from '../../../game/language/contentText';
import { loadAllTexts, setLanguage, speakAlso } from '../../../game/language/translate';
import { addItem } from '../../../game/sim/items/bags';
import { markVisited } from '../../../game/sim/quests/deeds';
import { testWorld } from '../../../game/sim/world/testWorld';
import {
  createReliquaryTrackerInput,
  newReliquaryTrackerView,
  updateReliquaryTrackerView,
} from '../../trackers/reliquaryTrackerView';
import { openOver, textsOf } from '../testHud';
import { PIN_CAP, togglePin } from './pins';
import { relicOwnershipIn } from './relicOwnership';
import { relicSourceText } from './relicSources';
import { pageName, relicName } from './relicWords';
import { cellTooltipHtml } from './reliquaryMarkup';
import { reliquaryPageRelics } from './reliquaryModel';
import { summarizeReliquaryUnlocks } from './reliquaryUnlocks';
import { ReliquaryWindow } from './reliquaryWindow';

vi.mock('../../../icons/images', () => ({ iconImageUrl: (_kind: string, id: string) => `icon:${id}` }));

const press = (selector: string) => document.querySelector<HTMLElement>(selector)?.click();

it('leads from a find to its page, where the missing ones name their sources', () => {
  localStorage.clear();
  const world = testWorld({});
  const { relics } = relicPagesById.rare_kills;
  const [{ id: first }, { id: second }] = relics;
  markVisited(world.ctx, world.playerId, first);
  const window = openOver(ReliquaryWindow, world);
  expect(textsOf('.reliquary-rank')).toEqual(['Finder']);
  press('.reliquary-recent-item');
  expect(textsOf('.reliquary-page-title')).toEqual([relicPagesById.rare_kills.name]);
  const labelOf = (id: string) => document.querySelector(`[data-relic^="mark|${id}"]`)?.getAttribute('aria-label');
  const named = mobTemplates[second.slice('slain:'.length)].name;
  expect([labelOf(first), labelOf(second)]).toEqual([
    expect.stringContaining('owned'),
    expect.stringMatching(`missing. From ${named} in .+`),
  ]);
  // What is found while one looks on lights up.
  markVisited(world.ctx, world.playerId, second);
  window.refreshIfChanged();
  window.flashRelics([second]);
  window.refreshIfChanged();
  expect(document.querySelector('.reliquary-cell-flash')?.getAttribute('data-relic')).toContain(second);
});

it('says of a creature that was slain how many have met it, and doesn’t colour it like a rare find', () => {
  const finds = { firstFind: {}, obtainCounts: {} };
  const [cell] = reliquaryPageRelics(relicPagesById.rare_kills, relicOwnershipIn(testWorld({})), finds);
  expect(cellTooltipHtml(cell, String, { [`mark:${cell.id}`]: 0.125 })).toMatch(/q-common.*Found by 12.5% of all/);
});

it('keeps the place of who steers by keys, on one stop of Tab, and announces nothing on opening', () => {
  localStorage.clear();
  const window = openOver(ReliquaryWindow, testWorld({}));
  const focused = () => (document.activeElement as HTMLElement).dataset.focusKey;
  press('[data-nav=conquerors]');
  press('[data-page=hollow_crypt]');
  const onPage = focused();
  press('[data-back]');
  expect([onPage, focused()]).toEqual(['page-header', 'page:hollow_crypt']);

  window.openWithPage('rare_kills');
  const stops = () => [...document.querySelectorAll('.reliquary-cell[tabindex="0"]')];
  const [first] = stops();
  (first as HTMLElement).focus();
  first.dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowRight', bubbles: true }));
  expect([stops(), document.activeElement === first]).toEqual([[document.activeElement], false]);

  press('[data-filter=owned]');
  const said = () => textsOf('[role=status]').join('');
  expect(said()).not.toBe('');
  window.close();
  window.open();
  expect(said()).toBe('');
});

it('shows all of a page that was found by its own name, and else what the search names', () => {
  openOver(ReliquaryWindow, testWorld({}));
  const cellsFor = (text: string) => {
    const field = document.querySelector('.reliquary-search') as HTMLInputElement;
    field.value = text;
    field.dispatchEvent(new InputEvent('input', { bubbles: true }));
    press('[data-page=hollow_crypt]');
    return document.querySelectorAll('.reliquary-cell').length;
  };
  press('[data-nav=conquerors]');
  expect([cellsFor('hollow crypt'), cellsFor('no such thing')]).toEqual([relicPagesById.hollow_crypt.relics.length, 0]);
});

it('calls a page after its dungeon, and a masterwork after its craft, in the player’s language', async () => {
  await Promise.all([speakAlso('names'), loadAllTexts('de_DE')]);
  setLanguage('de_DE');
  onTestFinished(() => setLanguage('en'));
  const { hollow_crypt: page, hollow_crypt_heroic: heroic } = relicPagesById;
  const german = contentText({ kind: 'dungeon', id: 'hollow_crypt', field: 'name' });
  expect(german).not.toBe(dungeonDefs.hollow_crypt.name);
  expect([pageName(page), pageName(heroic)]).toEqual([german, expect.stringContaining(german)]);
  expect(relicName({ kind: 'mark', id: 'masterwork:tailoring' })).toContain('Schneiderei');
  expect(relicSourceText({ kind: 'profession', professionId: 'mining' })).toContain('Bergbau');
});

it('pins five pages that aren’t full, and says why not a sixth', () => {
  localStorage.clear();
  const world = testWorld({});
  const full = Object.keys(relicPagesById).slice(-PIN_CAP);
  for (const id of full) togglePin(world, id);
  const seat = Object.create(world, {
    reliquaryPageCompletion: { value: (id: string) => ({ complete: full.includes(id) }) },
  });
  openOver(ReliquaryWindow, seat);
  press('[data-nav=conquerors]');
  const pins = [...document.querySelectorAll('[data-pin]')].map((pin) => pin.getAttribute('data-pin'));
  for (const id of pins.slice(0, PIN_CAP + 1)) press(`[data-pin="${id}"]`);
  expect(document.querySelectorAll('.reliquary-pin.pinned')).toHaveLength(PIN_CAP);
  expect(textsOf('[role=status]')).toEqual([`You can pin ${PIN_CAP} pages at a time.`]);
});

it('the tracker follows the pins, else what is nearly full, and lights up twice for a find', () => {
  const world = testWorld({});
  const { ctx, playerId } = world;
  const page = relicPagesById.hollow_crypt_heroic;
  const [last, ...others] = page.relics;
  for (const { id } of others) addItem(ctx, playerId, id);
  const [view, input] = [newReliquaryTrackerView(), createReliquaryTrackerInput(() => world)];
  const lines = () => updateReliquaryTrackerView(view, input).lines.map(({ pageId, flash }) => [pageId, flash]);
  expect(lines()).toEqual([[page.id, false]]);
  input.pinned = new Set(['rare_kills']);
  expect(lines()).toEqual([['rare_kills', false]]);
  markVisited(ctx, playerId, relicPagesById.rare_kills.relics[0].id);
  expect([lines(), lines(), lines()].map(([[, flash]]) => flash)).toEqual([true, true, false]);
  input.pinned = new Set([page.id]);
  addItem(ctx, playerId, last.id);
  expect([lines(), view.visible]).toEqual([[], false]);
});

it('of a batch the rank is told first, then a full page, and old finds only as a number', () => {
  const events = [{ itemId: 'a', illuminatedPageId: 'p' }, { markId: 'b', curatorRank: 2 }, { itemId: 'c' }];
  expect(summarizeReliquaryUnlocks(events)).toMatchObject({
    logs: ['a', 'b', 'c'],
    banner: { kind: 'rankUp', rank: 2 },
    illuminatedPageId: 'p',
  });
  expect(summarizeReliquaryUnlocks([{ itemId: 'a', retro: true }])).toMatchObject({
    logs: [],
    banner: null,
    playSound: false,
    retroCount: 1,
  });
});
