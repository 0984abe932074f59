// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import { encodeTalentBuildString } from '../../../game/content/classes/buildString';
import { emptyTalentMods, type Loadout, type TalentAllocation } from '../../../game/content/classes/talents';
import { BuildSwitch } from '../../bars/buildSwitch';
import type { HudServices, InputDialogOptions } from '../../hud/services';
import { ModalFocusStack } from '../../kit/focus';
import { textsOf } from '../../kit/testPage';
import { TalentsWindow } from './talentsWindow';

vi.mock('../../../icons/images', () => ({ iconImageUrl: () => '' }));

const loadout = (name: string, spec: string): Loadout => ({ name, alloc: { spec, rows: {} }, bar: [spec] });
const find = (selector: string) => document.querySelector(selector) as HTMLElement;

function openWindow() {
  const world = {
    cfg: { playerClass: 'mage' },
    player: { level: 8, spellPower: 0, attackPower: 0, rangedPower: 0 },
    known: [],
    talentMods: emptyTalentMods(),
    talents: { spec: null, rows: {} } as TalentAllocation,
    loadouts: [loadout('<b>Hot</b>', 'fire'), loadout('Cold', 'frost')],
    activeLoadout: -1,
    applyTalents: vi.fn((allocation: TalentAllocation) => Object.assign(world, { talents: allocation })),
    switchLoadout: vi.fn(),
    deleteLoadout: vi.fn(),
  };
  const laidOut = vi.fn();
  const bars = new BuildSwitch(() => world, laidOut);
  const hud = {
    world: () => world,
    focus: new ModalFocusStack(),
    actionBars: { followLoadout: (loadout: Loadout) => bars.follow(loadout) },
    closeOtherWindows() {},
    attachTooltip() {},
    hideTooltip() {},
    consumePeek: () => false,
    showError: vi.fn(),
    inputDialog: vi.fn<(options: InputDialogOptions) => void>(),
    confirmDialog: vi.fn<HudServices['confirmDialog']>(),
  };
  const talents = new TalentsWindow(hud as unknown as HudServices, find('#talents-window'));
  talents.open();
  const choose = (item: string) => {
    find('.tal-loadout-btn').click();
    find(item).click();
  };
  return { world, hud, talents, bars, laidOut, choose };
}

beforeEach(() => {
  document.body.innerHTML = '<div id="talents-window"></div>';
});

it('chooses a specialisation and a talent, ignores a locked one, and keeps the focus', () => {
  const { world } = openWindow();
  expect(new Set(textsOf('.ts-view-talents'))).toEqual(new Set(['Choose and View Talents']));
  find('[data-spec=frost] .ts-view-talents').click();
  find('[data-option-id=mag_r11_rime_ambush]').click();
  find('[data-option-id=mag_r8_warded]').focus();
  find('[data-option-id=mag_r8_warded]').click();
  expect(world.talents).toEqual({ spec: 'frost', rows: { 8: 'mag_r8_warded' } });
  expect(document.activeElement).toBe(find('.tal-row-opt.picked'));
  expect(find('.tt-pts').textContent).toBe('1/6');
});

it('lays out the bar of a saved build only once the world has switched to it', () => {
  const { world, talents, bars, laidOut, choose } = openWindow();
  choose('.tal-lo-pick');
  talents.close();
  bars.settle();
  expect(laidOut).not.toHaveBeenCalled();
  Object.assign(world, { activeLoadout: 0, talents: world.loadouts[0].alloc });
  bars.settle();
  expect(laidOut).toHaveBeenCalledExactlyOnceWith(['fire']);
  talents.open();
  expect(find('.tal-loadout-btn').textContent).toBe('<b>Hot</b>');
});

it('deletes the build that was asked about, wherever it stands by then', () => {
  const { world, hud, choose } = openWindow();
  choose('.tal-lo-del');
  world.loadouts.reverse();
  hud.confirmDialog.mock.calls[0][4]();
  expect(world.deleteLoadout).toHaveBeenCalledExactlyOnceWith(1);
});

it('lays out the bar of the build that takes the place of a deleted one', () => {
  const { world, hud, bars, laidOut, choose } = openWindow();
  world.activeLoadout = 0;
  const [, successor] = world.loadouts;
  choose('.tal-lo-del');
  hud.confirmDialog.mock.calls[0][4]();
  expect(laidOut).not.toHaveBeenCalled();
  Object.assign(world, { loadouts: [successor], talents: successor.alloc });
  bars.settle();
  expect(laidOut).toHaveBeenCalledExactlyOnceWith(successor.bar);
});

it("refuses another class's build code", () => {
  const { world, hud, choose } = openWindow();
  choose('.tal-lo-import');
  hud.inputDialog.mock.calls[0][0].onOk?.(encodeTalentBuildString('rogue', { spec: null, rows: {} }));
  expect(hud.showError).toHaveBeenCalledOnce();
  expect(world.applyTalents).not.toHaveBeenCalled();
});
