// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import '../../game/language/en/editor';
import { QuestAnchorsEditor } from './questAnchorsEditor';

const nothing = () => {};
const openEditor = (storage: Storage | null): QuestAnchorsEditor =>
  new QuestAnchorsEditor(document.body, {
    projections: [],
    storage,
    onOverlay: nothing,
    onPositionMode: nothing,
    onFocus: nothing,
    onVisibilityChange: nothing,
    toast: nothing,
    error: nothing,
  });

it('has all plans again the next time, however far out a point was typed', () => {
  openEditor(localStorage).updateCoordinate(0, 'x', '1000000');
  expect(openEditor(localStorage).currentPlan()?.points[0].x).toBe(100_000);
});

it('loses no plan that was made in another tab', () => {
  const [one, other] = [openEditor(localStorage), openEditor(localStorage)];
  one.updateCoordinate(0, 'x', '7');
  window.dispatchEvent(new StorageEvent('storage', { key: 'qel_editor_anchors' }));
  other.updateCoordinate(0, 'z', '8');
  expect(openEditor(localStorage).currentPlan()?.points[0]).toEqual({ x: 7, z: 8 });
});

it('begins a plan with the game’s own points, and moves apart what lies on top of each other', () => {
  const editor = openEditor(null);
  const choose = (control: string, index: number): void => {
    const select = editor.root.querySelector<HTMLSelectElement>(`[data-quest-focus="${control}"]`);
    if (!select) throw new Error(control);
    select.selectedIndex = index;
    select.dispatchEvent(new Event('change'));
  };
  const warnings = () => editor.root.querySelectorAll('.ed-warning').length;
  editor.open();
  choose('map', 1);
  choose('quest', 6);
  const [first, second] = editor.currentPlan()?.points ?? [];
  expect(warnings()).toBe(1);
  editor.updateCoordinate(0, 'x', String(first.x - 1));
  expect([warnings(), editor.currentPlan()?.points[1]]).toEqual([0, second]);

  // A press on the button makes the field tell of its change before the click.
  const add = editor.root.querySelector<HTMLElement>('[data-quest-focus="add"]');
  const field = editor.root.querySelector<HTMLInputElement>('[data-coordinate="x-0"] input');
  if (!add || !field) throw new Error('no such control');
  const count = editor.currentPlan()?.points.length ?? 0;
  field.value = '12.345';
  field.dispatchEvent(new Event('change'));
  expect([add.isConnected, field.value]).toEqual([true, '12.35']);
  add.click();
  expect(editor.currentPlan()?.points).toHaveLength(count + 1);
});
