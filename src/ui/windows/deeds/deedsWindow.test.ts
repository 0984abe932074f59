// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { deedTable } from '../../../game/content/deeds/deedTable';
import { testWorld } from '../../../game/sim/world/testWorld';
import { find, openOver, textsOf } from '../testHud';
import { DeedsWindow } from './deedsWindow';

vi.mock('../../../icons/images', () => ({ iconImageUrl: () => '' }));

it('an open book follows what is done in dungeons, and keeps the focus on the deed that one came for', () => {
  const world = testWorld({});
  const window = openOver(DeedsWindow, world);
  const deed = Object.values(deedTable).find(({ trigger }) => trigger.kind === 'dungeonClears');
  if (deed?.trigger.kind !== 'dungeonClears') return expect.unreachable();
  window.openWithDeed(deed.id);
  const progress = () => textsOf(`[data-deed="${deed.id}"] .deed-progress`);
  const before = progress();
  (world.deedStats.dungeonClears as Map<string, number>).set(deed.trigger.dungeonId, 1);
  window.refreshIfChanged();
  expect(progress()).not.toEqual(before);
  expect(document.activeElement).toBe(find(`[data-deed="${deed.id}"]`));
});

it('a word that is still being composed keeps its field', () => {
  const window = openOver(DeedsWindow, testWorld({}));
  const field = find<HTMLInputElement>('.deed-search');
  field.focus();
  field.dispatchEvent(new CompositionEvent('compositionstart', { bubbles: true }));
  field.value = 'か';
  field.dispatchEvent(new InputEvent('input', { bubbles: true, isComposing: true }));
  window.render();
  expect(find('.deed-search')).toBe(field);
  field.dispatchEvent(new CompositionEvent('compositionend', { bubbles: true }));
  expect(find('.deed-search')).not.toBe(field);
});
