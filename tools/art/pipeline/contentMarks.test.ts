import { expect, it, vi } from 'vitest';
import { artAddress } from '../../../src/game/files/artAddress';
import { withMarks } from './contentMarks';

const marks = vi.hoisted(
  () =>
    new Map([
      ['/loading-screen.jpg', 'aa112'],
      ['/ui/brand/title.webp', 'bb223'],
    ]),
);

vi.mock('../../../src/game/files/artMarks', async () => {
  const { marksModule } = await import('./contentMarks');
  return import(`data:text/javascript,${encodeURIComponent(marksModule(marks))}`);
});

it('gives a file the same address wherever it is named', () => {
  expect(withMarks('a{src:url(/ui/brand/title.webp)} <img src="/loading-screen.jpg"> "/ui/other.webp"', marks)).toBe(
    'a{src:url(/ui/brand/title.webp?v=bb223)} <img src="/loading-screen.jpg?v=aa112"> "/ui/other.webp"',
  );
  expect(['/loading-screen.jpg', '/ui/brand/title.webp', '/ui/brand/none.webp'].map(artAddress)).toEqual([
    '/loading-screen.jpg?v=aa112',
    '/ui/brand/title.webp?v=bb223',
    '/ui/brand/none.webp',
  ]);
});
