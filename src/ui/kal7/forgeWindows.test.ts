// @vitest-environment happy-dom
// A character grows by the very buttons of his windows, in a real world.
import { expect, it, vi } from 'vitest';
import { kal7Mounts } from '../../game/content/kal7/collections/mounts';
import { kal7Spirits } from '../../game/content/kal7/collections/spirits';
import {
  kal7Equipment,
  kal7EquipmentById,
  kal7RankItems,
  kal7StarterItem,
} from '../../game/content/kal7/gear/equipment';
import { kal7MaterialKeys } from '../../game/content/kal7/materials';
import { escapeHtml } from '../../game/language/format';
import { kal7Rules } from '../../game/sim/kal7/kal7Rules';
import { markKal7StateChanged } from '../../game/sim/kal7/playerFields';
import { testWorld } from '../../game/sim/world/testWorld';
import { dropStrayClicks } from '../hud/doubleClicks';
import type { HudServices } from '../hud/services';
import { ModalFocusStack } from '../kit/focus';
import { element, testHud, textsOf } from '../kit/testPage';
import { SharedPreview } from '../windows/character/sharedPreview';
import { Kal7AchievementsWindow } from './achievements/achievementsWindow';
import { Kal7BagsWindow } from './bags/bagsWindow';
import { kal7StatsOf } from './character/characterView';
import { Kal7CharacterWindow } from './character/characterWindow';
import { kal7WornPiece, kal7WornPieceHtml } from './character/equipmentView';
import { kal7InventoryView } from './character/inventoryView';
import { kal7GoodsIconUrl, kal7PieceIconUrl } from './goodsIcons';
import { Kal7GrowthWindow } from './training/growthWindow';
import { Kal7WorkshopWindow } from './workshop/workshopWindow';

vi.mock('../../game/audio/soundEffects', () => ({ soundEffects: { click() {}, bagOpen() {} } }));
vi.mock('../../icons/images', async (real) => ({
  ...Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
  paintIconCanvas: () => ({ toDataURL: () => '' }),
}));

// The figure on the character's sheet would come with the next frame, and there is nothing to draw it with.
vi.stubGlobal('requestAnimationFrame', () => 0);

const WEAPON = kal7RankItems(1, 1)[0].itemId;
const errors: string[] = [];
const asked: string[] = [];

function hero(level = 40) {
  const world = testWorld({ level, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const { record } = world;
  record.copper = 1_000_000;
  record.kal7EquipmentInstances = { [WEAPON]: { itemId: WEAPON, enhancement: 4 } };
  record.kal7Equipment = { 1: WEAPON };
  record.kal7Currencies = { energy: 500, darksteel: 1_000_000 };
  record.kal7Materials = { solarScroll: 9, lunarSeal: 2, metalUncommon: 60, herbLeaf: 2, herbRoot: 1 };
  kal7Rules.recalculate(world.ctx, world.player);
  return { world, record };
}

type Shown = { toggle(): void; refreshIfChanged(): void };

function show<Window extends Shown>(
  Kind: new (hud: HudServices, root: HTMLElement) => Window,
  world: ReturnType<typeof hero>['world'],
): Window {
  const idle = { refreshIfChanged() {} };
  const { hud } = testHud(world, {
    focus: new ModalFocusStack(),
    windows: { bags: idle, char: idle, vendor: idle },
    loadedWindow: () => undefined,
    closeOtherWindows() {},
    hideTooltip() {},
    consumePeek: () => false,
    confirmDialog(_title: string, body: string, _ok: string, _cancel: string, onOk: () => void) {
      asked.push(body);
      onOk();
    },
    showError: (text: string) => errors.push(text),
    portraitUrl: () => null,
  } as unknown as HudServices);
  document.body.insertAdjacentHTML('beforeend', '<div id="crafting-live"></div><canvas id="game-canvas"></canvas>');
  const window = new Kind(hud, element('#ui'));
  window.toggle();
  return window;
}

const press = (selector: string) => element(selector).click();
/** With the pointer. */
function click(selector: string, clientX = 0): void {
  for (const type of ['pointerdown', 'click'])
    element(selector).dispatchEvent(new MouseEvent(type, { bubbles: true, clientX, detail: 1 }));
}
const button = (key: string) => element(`[data-focus-key="${key}"]`) as HTMLButtonElement;

it('enhances, breaks and wards a piece, and shows the odds that the forge draws', () => {
  const { world, record } = hero();
  show(Kal7WorkshopWindow, world);
  const draw = vi.spyOn(world.ctx.rng, 'next').mockReturnValue(0);
  expect(textsOf('.kal7-odds p, .kal7-safety')).toEqual(['Success chance: 80%', 'Failure keeps the equipment.']);
  const attack = world.player.attackPower;
  button(`enhance:${WEAPON}`).click();
  expect(world.player.attackPower).toBeGreaterThan(attack);
  expect(textsOf('.kal7-odds p, .kal7-safety')).toEqual([
    'Success chance: 60%',
    'Failure destroys the equipment above +5. No Solar Ward is available.',
  ]);

  draw.mockReturnValue(0.99);
  record.kal7Materials = { ...record.kal7Materials, solarWard: 1 };
  button(`enhance:${WEAPON}`).click();
  expect(record.kal7EquipmentInstances?.[WEAPON]).toMatchObject({ enhancement: 5 });
  expect(asked).toEqual([]);
  button(`enhance:${WEAPON}`).click();
  expect(asked.splice(0)).toEqual([
    'Failure destroys the equipment above +5. No Solar Ward is available. Success chance: 60%',
  ]);
  expect(record.kal7Equipment).toEqual({});
  expect(textsOf('.kal7-workshop .goods-empty')).toEqual(['No equipment is available for this operation.']);
});

it('rolls a layer, keeps the old one or takes the new, and lets no second roll begin meanwhile', () => {
  const { world, record } = hero();
  show(Kal7WorkshopWindow, world);
  press('[data-tab=enchantment]');
  button(`roll:enchantment:${WEAPON}`).click();
  press('[data-tab=blessing]');
  expect(textsOf('footer .kal7-need')).toEqual(['Resolve the pending Enchantment preview first.']);
  expect(button(`roll:blessing:${WEAPON}`).disabled).toBe(true);
  press('[data-tab=enchantment]');
  button(`resolve:enchantment:${WEAPON}:keep`).click();
  expect(record.kal7EquipmentInstances?.[WEAPON].affixes).toBeUndefined();
  button(`roll:enchantment:${WEAPON}`).click();
  button(`resolve:enchantment:${WEAPON}:accept`).click();
  expect(record.kal7EquipmentInstances?.[WEAPON].affixes?.enchantment).toHaveLength(2);
  expect(textsOf('.kal7-effects li')).toHaveLength(2);
  expect(button(`roll:enchantment:${WEAPON}`).disabled).toBe(true);
});

it('heeds the first click on another page, however soon it comes', () => {
  const { world, record } = hero();
  show(Kal7WorkshopWindow, world);
  const click = (key: string) => button(key).dispatchEvent(new MouseEvent('click', { bubbles: true, detail: 1 }));
  click(`enhance:${WEAPON}`);
  press('[data-tab=enchantment]');
  click(`roll:enchantment:${WEAPON}`);
  expect(record.kal7EquipmentInstances?.[WEAPON].pendingRoll?.layer).toBe('enchantment');
  button(`resolve:enchantment:${WEAPON}:keep`).click();
  press('[data-tab=refinement]');
  click(`enhance:${WEAPON}`);
  expect(asked.splice(0)).toHaveLength(1);
});

it('forges the next rank of what one has, and only that', () => {
  const { world, record } = hero();
  show(Kal7WorkshopWindow, world);
  press('[data-tab=crafting]');
  expect(textsOf('.kal7-recipe h4').map((text) => text.replace(/\s+/g, ' '))).toEqual([
    'Forge Riftwarden Greatsword +4 Requires level 30',
  ]);
  press('[data-forge=make]');
  const next = kal7RankItems(1, 2)[0].itemId;
  expect(record.kal7Equipment).toEqual({ 1: next });
  expect(record.kal7EquipmentInstances?.[next]).toMatchObject({ enhancement: 4 });
  expect(asked).toEqual([]);
  press('[data-tab=consumables]');
  expect(textsOf('.kal7-recipe h4').every((text) => text.includes('Pill'))).toBe(true);
});

it('holds the first weapon he may forge against the one he began with', () => {
  const { world, record } = hero();
  const starter = kal7StarterItem(1, 1)?.itemId ?? 0;
  record.kal7EquipmentInstances = { [starter]: { itemId: starter, enhancement: 3 } };
  record.kal7Equipment = { 1: starter };
  record.kal7Materials = { metalCommon: 60 };
  kal7Rules.recalculate(world.ctx, world.player);
  const attack = world.player.attackPower;
  show(Kal7WorkshopWindow, world);
  press('[data-tab=crafting]');
  const gain = Number(textsOf('.kal7-recipe .kal7-rising i')[0].slice(1));
  press('[data-forge=make]');
  world.kal7EquipItem(WEAPON);
  expect(world.player.attackPower - attack).toBe(gain);
});

it('asks before he forges himself bare', () => {
  const { world, record } = hero(20);
  show(Kal7WorkshopWindow, world);
  press('[data-tab=crafting]');
  press('[data-forge=make]');
  expect(asked.splice(0)).toEqual([expect.stringContaining('from level 30 on')]);
  expect(record.kal7Equipment).toEqual({});
});

it('trains what can be paid for, and says of the rest what it lacks', () => {
  const { world, record } = hero(25);
  const window = show(Kal7GrowthWindow, world);
  expect([1, 2].map((id) => button(`branch:${id}`).disabled)).toEqual([false, true]);
  button('branch:1').click();
  expect(record.kal7Training?.constitution[0]).toBe(1);
  expect(textsOf('.kal7-branch:first-child .kal7-bonus b')).toEqual(['+6', '+12']);
  record.kal7Training = { version: 1, constitution: [5, 0, 0, 0, 0, 0, 0], innerForce: [0, 0, 0, 0] };
  window.refreshIfChanged();
  expect(button('branch:1').textContent).toBe('Promotion Required');

  press('[data-tab=solitude]');
  expect(button('branch:2').textContent).toBe('Unlocks at level 30');
  record.kal7Materials = { noirsoulHerbRare: 1, unihornRare: 5 };
  window.refreshIfChanged();
  vi.spyOn(world.ctx.rng, 'next').mockReturnValue(0);
  button('branch:1').click();
  expect(record.kal7Training?.solitude?.conceptionVessel[0]).toBe(1);
});

it('pays a level’s reward once, grade by grade', async () => {
  const { world, record } = hero(20);
  show(Kal7AchievementsWindow, world);
  expect(textsOf('.deed-chip')).toEqual(['Claim the previous grade first']);
  const { copper } = record;
  const claim = button('claim-20101');
  claim.click();
  claim.click();
  expect(record.copper).toBe(copper + 5000);
  await vi.waitFor(() => expect(textsOf('.deed-chip')).toEqual(['Claimed']));
  expect(textsOf('.deeds-summary b')).toEqual(['1/2 rewards claimed']);
});

it('shows the numbers that the unit fights with, and takes a piece off', () => {
  const { world, record } = hero();
  vi.spyOn(SharedPreview.prototype, 'mount').mockReturnValue();
  const window = show(Kal7CharacterWindow, world);
  press('[data-act=toggle-helm]');
  window.refreshIfChanged();
  expect([world.player.helmHidden, element('[data-act=toggle-helm]').getAttribute('aria-pressed')]).toEqual([
    true,
    'true',
  ]);
  const shown = (name: string) => element(`[data-kal7-stat=${name}] b`).textContent.replace(/\D/g, '');
  expect(shown('physicalAttack')).toBe(String(world.player.attackPower));
  expect(shown('maxHp')).toBe(String(world.player.maxHp));
  element('#kal7-equip-slot-2').dispatchEvent(new Event('contextmenu', { bubbles: true }));
  expect(record.kal7Equipment).toEqual({ 1: WEAPON });
  press('[data-act=kal7-unequip-1]');
  expect(record.kal7Equipment).toEqual({});
  window.refreshIfChanged();
  expect(shown('physicalAttack')).toBe(String(world.player.attackPower));

  world.player.pkMarked = true;
  kal7Rules.recalculate(world.ctx, world.player);
  const state = world.kal7PlayerState();
  expect(state && kal7StatsOf(state, 40, true).maxHp).toBe(world.player.maxHp);
});

it('has a picture of every piece and material', () => {
  for (const key of kal7MaterialKeys) kal7GoodsIconUrl(key);
  for (const item of kal7Equipment) kal7PieceIconUrl(item);
});

it('lists what he owns and doesn’t wear, without what is broken or used up', () => {
  const { world, record } = hero();
  const [, necklace, ring, talisman] = kal7RankItems(1, 1).map(({ itemId }) => itemId);
  record.kal7EquipmentInstances = {
    ...record.kal7EquipmentInstances,
    [ring]: { itemId: ring, enhancement: 2, destroyed: true },
  };
  record.kal7ArcRewards = {
    items: { [necklace]: 1, [talisman]: 0, [ring]: 1, 'material-reed': 4 },
    tickets: { 'mount-ticket-dawn': 2 },
  };
  record.kal7Mounts = { owned: { 'moss-boar': 3, 'brook-stag': 1, 'mist-moose': 3 } };
  const state = world.kal7PlayerState();
  if (!state) throw new Error('He has no state');
  const view = kal7InventoryView(state, record.inventory);
  expect(view.equipment.map(({ itemId }) => kal7EquipmentById(itemId)?.name)).toEqual(['Fordwatch Necklace']);
  expect(view.mountTickets).toEqual([{ ticketId: 'mount-ticket-dawn', count: 2 }]);
  expect(view.mountCombinations).toEqual([{ grade: 1, owned: 4, attempts: 1 }]);
});

it('holds a piece in the bags against the one that he wears', () => {
  const { world, record } = hero();
  const better = kal7RankItems(1, 2)[0].itemId;
  record.kal7EquipmentInstances = { ...record.kal7EquipmentInstances, [better]: { itemId: better, enhancement: 0 } };
  record.kal7EquipmentInstances[WEAPON] = { itemId: WEAPON, enhancement: 0 };
  const state = world.kal7PlayerState() ?? expect.unreachable();
  const [piece] = kal7InventoryView(state, []).equipment;
  const worn = kal7WornPiece(state, piece.slotId) ?? expect.unreachable();
  const [mine, its] = [worn, piece].map(({ runtimeAttributes }) => runtimeAttributes[0].value);
  const html = kal7WornPieceHtml(piece, worn);
  expect(html).toContain('Currently equipped');
  expect(html).toContain(escapeHtml(worn.item.name));
  expect(html).toMatch(new RegExp(`tt-green[^<]*: \\+${its - mine}<`));
  expect(kal7WornPieceHtml(worn, piece)).toMatch(new RegExp(`tt-red[^<]*: −${its - mine}<`));
});

it('asks for no second blow before the first is answered: it might need a question', () => {
  const { world } = hero();
  show(Kal7WorkshopWindow, world);
  const enhance = vi.spyOn(world, 'kal7EnhanceItem').mockReturnValue(undefined as never);
  for (let presses = 0; presses < 2; presses++) button(`enhance:${WEAPON}`).click();
  expect(enhance).toHaveBeenCalledOnce();
});

it('fuses four of a kind by a press in the bags, and nothing by one press too many', () => {
  const { world, record } = hero();
  const [common, rare] = [1, 2].map((grade) => kal7Mounts.find((mount) => mount.grade === grade)?.id ?? '');
  record.kal7Mounts = { owned: { [common]: 9, [rare]: 4 } };
  record.kal7ArcRewards = { systems: ['mount-summon'] };
  markKal7StateChanged(record);
  show(Kal7BagsWindow, world);
  dropStrayClicks();
  for (const grade of [1, 1, 2]) click(`[data-kal7-cell="fuse:mount:${grade}"]`);
  expect(Object.values(record.kal7Mounts?.owned ?? {}).reduce((sum, count) => sum + count, 0)).toBe(10);
});

it('puts on by a double click in the bags what a click puts on', () => {
  const { world, record } = hero();
  const [fresh, spirit] = [kal7RankItems(1, 2)[0].itemId, kal7Spirits[0].id];
  record.kal7EquipmentInstances = { ...record.kal7EquipmentInstances, [fresh]: { itemId: fresh, enhancement: 0 } };
  record.kal7Spirits = { owned: { [spirit]: 1 } };
  markKal7StateChanged(record);
  const window = show(Kal7BagsWindow, world);
  for (const [index, kind] of ['gear', 'gear', 'spirit', 'spirit'].entries()) {
    click(`[data-kal7-cell^="${kind}:"]`, index < 2 ? 100 : 200);
    window.refreshIfChanged();
  }
  expect([record.kal7Equipment?.[1], record.kal7Spirits?.equippedSpiritId]).toEqual([fresh, spirit]);
});

it('says why a ticket can’t be used before its ritual has been taught', () => {
  const { world, record } = hero();
  const ticket = 'mount-ticket-dawn';
  record.kal7ArcRewards = { tickets: { [ticket]: 2 } };
  markKal7StateChanged(record);
  const window = show(Kal7BagsWindow, world);
  press(`[data-kal7-cell="ticket:${ticket}"]`);
  expect(errors).toEqual(['A quest of your campaign will teach you this ritual.']);
  expect(record.kal7ArcRewards.tickets).toEqual({ [ticket]: 2 });
  record.kal7ArcRewards = { ...record.kal7ArcRewards, systems: ['mount-summon'] };
  markKal7StateChanged(record);
  window.refreshIfChanged();
  // While a phone's bags wait to be told what to lock or split, a tap on it uses nothing.
  for (const asksNext of [true, false]) {
    Object.assign(window, { asksNext });
    press(`[data-kal7-cell="ticket:${ticket}"]`);
    expect(record.kal7ArcRewards.tickets).toEqual({ [ticket]: asksNext ? 2 : 1 });
  }
});
