// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { editorSlider, editorToggle } from './elements';

it.each([
  ['slider', () => editorSlider('Size', { min: 0, max: 9, step: 1, value: 4, onInput() {} }).root],
  ['check box', () => editorToggle('Turn', false, () => {}).root],
])('leaves the letters to the tools after a %s was used by pointer, but not by keys', (_, make) => {
  const root = make();
  document.body.append(root);
  const input = root.querySelector('input') as HTMLInputElement;
  root.dispatchEvent(new Event('pointerdown'));
  input.focus();
  input.click();
  expect(document.activeElement).not.toBe(input);
  input.focus();
  input.dispatchEvent(new Event('keydown'));
  input.click();
  expect(document.activeElement).toBe(input);
});
