// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { kal7Mounts } from '../../../game/content/kal7/collections/mounts';
import { kal7Spirits } from '../../../game/content/kal7/collections/spirits';
import type { Kal7SavedState } from '../../../game/content/kal7/playerState';
import { kal7Rules } from '../../../game/sim/kal7/kal7Rules';
import { testWorld } from '../../../game/sim/world/testWorld';
import type { HudServices } from '../../hud/services';
import { makeElement } from '../../kit/elements';
import { ModalFocusStack } from '../../kit/focus';
import { kal7MountCodexView, kal7SpiritCodexView } from './sanctuaryView';
import { Kal7MountCodexWindow, Kal7SpiritCodexWindow } from './sanctuaryWindow';

const ofGrade = (grade: number) => kal7Spirits.filter((spirit) => spirit.grade === grade);
const waiting = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `p${index}`, spiritId: ofGrade(4)[0].id, grade: 4 }));

test('what may have to wait asks for free places, and only that', () => {
  const view = (pending: number, owned: Record<string, number>) =>
    kal7SpiritCodexView({
      kal7Spirits: { owned, pending: waiting(pending) },
      kal7ArcRewards: { tickets: { 'spirit-ticket-dawn': 9, 'spirit-ticket-sunset': 9, 'mount-ticket-dawn': 9 } },
    });
  const owned = { [ofGrade(2)[0].id]: 8, [ofGrade(3)[0].id]: 8, [ofGrade(1)[0].id]: 100_004 };
  expect(view(250, {}).tickets).toEqual([
    { ticketId: 'spirit-ticket-dawn', count: 9 },
    { ticketId: 'spirit-ticket-sunset', count: 9, pendingCapacity: 6 },
  ]);
  const [most, second, third] = view(255, owned).combinations;
  expect(most).toMatchObject({ attempts: 25_001, combineAllAttempts: 0, canCombine: true });
  expect(second).toMatchObject({ attempts: 2, combineAllAttempts: 2, canCombine: true });
  expect(third).toMatchObject({ attempts: 2, combineAllAttempts: 1, canCombine: true });
  const [, stillSecond, full] = view(256, owned).combinations;
  expect(stillSecond.canCombine).toBe(true);
  expect(full).toMatchObject({ combineAllAttempts: 0, canCombine: false });
});

test('each entry has one state, and an album its bonuses', () => {
  const [first, second, third, fourth, fifth] = kal7Mounts;
  const state: Kal7SavedState = {
    kal7Mounts: {
      owned: { [first.id]: 2, [second.id]: 1 },
      discovered: [first.id, second.id, third.id, 'no-such-mount'],
      equippedMountId: second.id,
      pending: [
        { id: 'a', mountId: fourth.id, grade: 4 },
        { id: 'b', mountId: 'no-such-mount', grade: 4 },
      ],
    },
  };
  const view = kal7MountCodexView(state);
  expect(view.entries.slice(0, 5).map(({ status }) => status)).toEqual([
    'owned',
    'equipped',
    'discovered',
    'pending',
    'undiscovered',
  ]);
  expect(view.selected?.id).toBe(second.id);
  expect(kal7MountCodexView(state, fifth.id).selected?.id).toBe(fifth.id);
  expect(view.confirmations).toEqual([
    { pendingId: 'a', id: fourth.id, grade: 1, gradeKey: 'common', albumAward: { stat: 'dodge', amount: 1 } },
  ]);
  expect(view.album).toMatchObject({ discovered: 3, total: 85, current: { maxHp: 1, physicalDefense: 1 } });
});

function openOver<Window extends { toggle(): void }>(
  Kind: new (hud: HudServices, root: HTMLElement) => Window,
  given: Kal7SavedState,
) {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const record = world.ctx.players.get(world.playerId);
  Object.assign(record ?? {}, given);
  const mountCreature = vi.fn();
  const hud = {
    world: () => world,
    focus: new ModalFocusStack(),
    consumePeek: () => false,
    closeOtherWindows: vi.fn(),
    hideTooltip: vi.fn(),
    bindings: { shortcutLabel: () => 'X' },
    windows: { char: { preview: { mountCreature } } },
  };
  const root = makeElement('div');
  document.body.replaceChildren(root);
  const window = new Kind(hud as unknown as HudServices, root);
  window.toggle();
  const press = (selector: string) => root.querySelector<HTMLElement>(selector)?.click();
  return { world, record, root, press, window, mountCreature };
}

test('ten are called, an epic one is taken, and steps onto the stage to be worn', () => {
  const [epic] = ofGrade(4);
  const { record, root, press, window, mountCreature } = openOver(Kal7SpiritCodexWindow, {
    kal7Spirits: { pending: waiting(1) },
    kal7ArcRewards: { systems: ['spirit-summon'], tickets: { 'spirit-ticket-dawn': 10 } },
  });
  press('[data-tab=summon]');
  expect(root.querySelector('[data-id="spirit-ticket-dawn:100"]')).toHaveProperty('disabled', true);
  press('[data-id="spirit-ticket-dawn:10"]');
  expect(Object.values(record?.kal7Spirits?.owned ?? {}).reduce((sum, count) => sum + count, 0)).toBe(10);
  expect(root.textContent).toContain('You do not have a Spirit ticket.');

  press('[data-tab=confirmations]');
  expect(root.querySelector('.sanctuary-plate h3')?.textContent).toBe(epic.name);
  press('[data-confirm-spirit-id] button');
  press('[data-spirit-action] button');
  expect(record?.kal7Spirits?.equippedSpiritId).toBe(epic.id);
  expect(root.querySelector('.sanctuary-status')?.textContent).toBe('Equipped');
  expect(mountCreature).toHaveBeenLastCalledWith(expect.anything(), epic.visualKey, epic.portraitMobId);

  // The model is on the card of a result.
  document.body.append(makeElement('div', { class: 'kal7-result-model' }));
  mountCreature.mockClear();
  window.refreshIfOpen(kal7Spirits[0].id);
  expect(root.querySelector('.sanctuary-plate h3')?.textContent).toBe(kal7Spirits[0].name);
  expect(mountCreature).not.toHaveBeenCalled();
});

test('before a quest has taught the ritual no ticket is wasted on a press', () => {
  const { root, press } = openOver(Kal7MountCodexWindow, { kal7ArcRewards: { tickets: { 'mount-ticket-dawn': 5 } } });
  press('[data-tab=summon]');
  expect(root.querySelectorAll('[data-do=summon]:not(:disabled)')).toHaveLength(0);
  expect(root.textContent).toContain('A quest of your campaign will teach you this ritual.');
});

test('who has a mount is told by which key he gets back on', () => {
  const [courser, boar] = kal7Mounts;
  const { root, press } = openOver(Kal7MountCodexWindow, {
    kal7Mounts: { owned: { [courser.id]: 1, [boar.id]: 1 }, equippedMountId: courser.id },
  });
  press(`[data-mount-id=${courser.id}]`);
  expect(root.querySelector('.sanctuary-key')?.textContent).toBe('XMount / Dismount');
  press(`[data-mount-id=${boar.id}]`);
  expect(root.querySelector('.sanctuary-key')).toBeNull();
});
