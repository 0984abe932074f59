// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { createDomWriter } from '../kit/createDomWriter';
import { makeElement } from '../kit/elements';
import { TrackerPainter, type TrackerView } from './trackerPainter';

class Painter extends TrackerPainter {
  show(view: TrackerView): void {
    this.paint(view, (index) => ({ name: `Deed ${index}`, made: index === 0 ? { current: 1, target: 4 } : null }));
  }
}

it('shows five lines at most, folds away, and writes nothing when nothing has changed', () => {
  const root = makeElement('div');
  const onWrite = vi.fn();
  const painter = new Painter(
    { root, writers: createDomWriter(onWrite) },
    {
      listId: 'list',
      label: 'hudChrome.deeds.trackerLabel',
      progress: 'hudChrome.deeds.progressText',
      open: 'hudChrome.deeds.openBookHint',
      expand: 'hudChrome.deeds.expandHint',
      collapse: 'hudChrome.deeds.collapseHint',
    },
  );
  const view = { visible: true, collapsed: false, chip: false, count: 7 };
  painter.show(view);
  const shown = () =>
    [...root.querySelectorAll<HTMLElement>('.dt-line')].filter(({ style }) => style.display !== 'none');
  expect([shown().length, root.querySelector('.dt-tally')?.textContent]).toEqual([5, '(7)']);
  expect(shown().map((line) => line.querySelector('.dt-count')?.textContent)).toEqual(['1 / 4', '', '', '', '']);
  onWrite.mockClear();
  painter.show(view);
  expect(onWrite).not.toHaveBeenCalled();

  const roles = () =>
    ['aria-haspopup', 'aria-controls', 'aria-expanded'].map((name) => painter.header.getAttribute(name));
  painter.show({ ...view, chip: true });
  expect(roles()).toEqual(['dialog', null, null]);
  painter.show({ ...view, collapsed: true });
  expect([...roles(), painter.list.style.display]).toEqual([null, 'list', 'false', 'none']);
});
