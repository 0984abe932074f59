import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { refusals } from '../../../src/game/session/api/refusals';
import { emptyRecords } from '../maps/testBodies';
import { openStore } from '../store/store';
import { BodyDesk } from './bodyDesk';

function openDesk(): BodyDesk {
  const data = mkdtempSync(join(tmpdir(), 'bodies-'));
  const { db, files } = openStore(data, Date.now);
  const desk = new BodyDesk(files);
  onTestFinished(() => {
    desk.close();
    db.close();
    rmSync(data, { recursive: true });
  });
  return desk;
}

it('reads what is sound after the worst that there is, and while it does the thread is free', async () => {
  const desk = openDesk();
  let turns = 0;
  const timer = setInterval(() => turns++, 1);
  const worst = desk.read('bugReport', Buffer.from(emptyRecords(8e6)), '10.0.0.1');
  const sound = desk.read('bugReport', Buffer.from('{"description":" A wolf ","meta":{"a":1}}'), '10.0.0.1');
  await expect(worst).rejects.toThrow(refusals.invalidRequest);
  expect(await sound).toEqual({ description: 'A wolf', screenshot: null, meta: '{"a":1}' });
  clearInterval(timer);
  expect(turns).toBeGreaterThan(20);
});

it('lets a household hold so much at once, and others as well', () => {
  const desk = openDesk();
  const [first, second, other] = ['a', 'a', 'b'].map((household) => desk.holdFor(household));
  first.add(20e6);
  expect(() => second.add(20e6)).toThrow(refusals.tooManyAttempts);
  other.add(20e6);
  first.release();
  second.add(20e6);
});
