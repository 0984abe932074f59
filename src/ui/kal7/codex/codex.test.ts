// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { kal7RankItems } from '../../../game/content/kal7/gear/equipment';
import { kal7Rules } from '../../../game/sim/kal7/kal7Rules';
import { testWorld } from '../../../game/sim/world/testWorld';
import type { HudServices } from '../../hud/services';
import { makeElement } from '../../kit/elements';
import { ModalFocusStack } from '../../kit/focus';
import { kal7CodexRequirementLabel, kal7CodexView } from './codexView';
import { Kal7CodexWindow } from './codexWindow';

vi.mock('../../../icons/images', () => ({
  iconImageUrl: (_kind: string, id: string) => `icon:${id}`,
  paintIconCanvas: () => ({ toDataURL: () => 'icon:painted' }),
}));

const notesOf = (registered: number, knowledgeFragment: number, playerLevel = 12) => {
  const kal7Codex = { version: 1, registered: { 'field-notes': { 'knowledge-fragment': registered } } } as const;
  const view = kal7CodexView({ classId: 1, playerLevel, kal7Codex, kal7Materials: { knowledgeFragment } });
  const notes = view.collections.find(({ id }) => id === 'field-notes');
  return { all: notes?.canRegisterAll, one: notes?.requirements[0].canRegister, completed: notes?.completed };
};

test('a collection takes what is still missing, and no more', () => {
  expect(notesOf(10, 15)).toEqual({ all: true, one: true, completed: false });
  expect(notesOf(10, 14)).toEqual({ all: false, one: true, completed: false });
  expect(notesOf(25, 14)).toEqual({ all: false, one: false, completed: true });
  expect(notesOf(10, 15, 11)).toEqual({ all: false, one: false, completed: false });
});

test('what one owns fills the others by itself', () => {
  const [piece] = kal7RankItems(1, 2);
  const instances = { [piece.itemId]: { itemId: piece.itemId, enhancement: 0 } };
  const view = kal7CodexView({ classId: 1, playerLevel: 30, kal7EquipmentInstances: instances });
  const armory = view.collections.find(({ id }) => id === 'rank-two-armory');
  expect(armory).toMatchObject({ current: 1, required: 8, canRegisterAll: false });
  expect(armory?.requirements.map(kal7CodexRequirementLabel)).toContain('Warrior equipment: Weapon');
});

test('a page is filled only once its owner has agreed to what it costs', () => {
  const world = testWorld({ config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
  const record = world.ctx.players.get(world.playerId);
  if (!record) throw new Error('nobody there');
  record.kal7Materials = { knowledgeFragment: 30 };
  const asked: { body: string; agree(): void }[] = [];
  const hud = {
    world: () => world,
    focus: new ModalFocusStack(),
    closeOtherWindows: vi.fn(),
    hideTooltip: vi.fn(),
    confirmDialog: (_title: string, body: string, _ok: string, _no: string, agree: () => void) =>
      asked.push({ body, agree }),
  };
  const root = makeElement('div');
  document.body.replaceChildren(root);
  const window = new Kal7CodexWindow(hud as unknown as HudServices, root);
  window.open();
  expect(root.textContent).toContain('Reach level 12');

  world.setPlayerLevel(12);
  window.refreshIfChanged();
  root.querySelector<HTMLElement>('[data-requirement=knowledge-fragment]')?.click();
  expect(record.kal7Codex).toBeUndefined();
  asked[0].agree();
  expect(record.kal7Materials?.knowledgeFragment).toBe(29);
  root.querySelector<HTMLElement>('[data-register=field-notes]:not([data-requirement])')?.click();
  expect(asked[1].body).toContain('consumes 24 item(s)');
  asked[1].agree();
  expect(record.kal7Materials?.knowledgeFragment).toBe(5);
  expect(root.querySelector('.codex-entry.is-complete h3')?.textContent).toBe('Field Notes');
  expect(root.textContent).toContain('1/6 collections complete');
  // Some stats count in basis points.
  expect(root.textContent).toContain('+0.2% Skill Damage');
});
