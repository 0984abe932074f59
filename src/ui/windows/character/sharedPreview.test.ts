// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import type { HudServices } from '../../hud/services';
import { makeElement } from '../../kit/elements';
import { SharedPreview } from './sharedPreview';

it('stands where it stood when the graphics are new, and asks again for what could not be had', () => {
  const stage = document.body.appendChild(makeElement('div'));
  Object.defineProperty(stage, 'clientWidth', { value: 300 });
  const figure = { isEmpty: false, setCreature: vi.fn(), setContainer: vi.fn(), destroy: vi.fn() };
  const createPreview = vi.fn((_container: HTMLElement) => figure);
  const preview = new SharedPreview({ picture: { createPreview } } as unknown as HudServices);

  preview.mountCreature(stage, 'mob_wolf');
  preview.reset();
  preview.restore();
  expect(createPreview.mock.calls.map(([container]) => container)).toEqual([stage, stage]);
  expect(figure.setCreature).toHaveBeenCalledTimes(2);

  preview.mountCreature(stage, 'mob_wolf');
  expect(figure.setCreature).toHaveBeenCalledTimes(2);
  figure.isEmpty = true;
  preview.mountCreature(stage, 'mob_wolf');
  expect(figure.setCreature).toHaveBeenCalledTimes(3);
});
