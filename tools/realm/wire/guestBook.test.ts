import { expect, it } from 'vitest';
import { GuestBook } from './guestBook';

it('tells of one at once, and of many in a line', () => {
  const lines: string[] = [];
  const book = new GuestBook('Eastbrook', (line) => void lines.push(line));
  book.comes('Ada');
  book.write(0, 1);
  for (const name of ['Bo', 'Cy', 'Di', 'Ed', 'Flo', 'Gus', 'Hal']) book.comes(name);
  book.leaves('Ada');
  for (let ms = 50; ms <= 6000; ms += 50) book.write(ms, 7);
  book.leaves('Bo');
  book.leaves('Cy');
  book.write(20_000, 5);
  expect(lines).toEqual([
    'Ada has come to Eastbrook. Players there now: 1.',
    'Bo, Cy, Di, Ed, Flo and 2 others have come to Eastbrook. Ada has left Eastbrook. Players there now: 7.',
    'Bo and Cy have left Eastbrook. Players there now: 5.',
  ]);
});
