import { expect, it } from 'vitest';
import { playAreaBlows } from './areaBlows';

it('whoever runs when he sees it coming gets out of every great blow but the one that fills a valley', () => {
  const blows = playAreaBlows();
  expect(blows.length).toBeGreaterThan(40);
  expect(blows.flatMap(({ name, isEscaped }) => (isEscaped ? [] : name))).toEqual(['Stormcall']);
});
