import { soundEffects } from '../../../game/audio/soundEffects';
import { delegate } from '../../kit/repaint';
import type { BagFilter } from './bagGridModel';

type Change = Partial<Record<keyof BagFilter, unknown>>;

interface FilteredGrid {
  setFilter(change: Change): void;
  render(): void;
  /** The grid alone: whoever types keeps his field. */
  fillGrid(): void;
}

/** The chips, the order and the search over a grid of goods. */
export function wireFilterBar(root: HTMLElement, { setFilter, render, fillGrid }: FilteredGrid): void {
  const choose = (change: Change) => {
    setFilter(change);
    soundEffects.click();
    render();
  };
  delegate(root, 'click', '.bag-chip[aria-pressed="false"]', ({ dataset }) => choose({ chip: dataset.chip }));
  delegate(root, 'change', '.bag-sort', (select) => choose({ sort: (select as HTMLSelectElement).value }));
  delegate(root, 'input', '.bag-search', (field) => {
    setFilter({ search: (field as HTMLInputElement).value });
    fillGrid();
  });
}
