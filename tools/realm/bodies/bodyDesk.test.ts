import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished, vi } from 'vitest';
import { refusals } from '../../../src/game/session/api/refusals';
import { filesFolder } from '../store/files';
import { openStore } from '../store/store';
import { letFilesGo } from '../testRealm';
import { BodyDesk } from './bodyDesk';

function openDesk() {
  const data = mkdtempSync(join(tmpdir(), 'bodies-'));
  const { db, files } = openStore(data, Date.now);
  const desk = new BodyDesk(files);
  onTestFinished(async () => {
    desk.close();
    db.close();
    await letFilesGo();
    rmSync(data, { recursive: true });
  });
  return { desk, written: () => readdirSync(filesFolder(data)) };
}

it('reads what is sound after the worst that there is, and while it does the thread is free', async () => {
  const { desk } = openDesk();
  const holding = desk.hold();
  let turns = 0;
  const timer = setInterval(() => turns++, 1);
  const worst = desk.read('bugReport', Buffer.from(`[${'0.1,'.repeat(2e6)}0]`), '10.0.0.1', holding);
  const report = Buffer.from('{"description":" A wolf ","meta":{"a":1}}');
  const sound = desk.read('bugReport', report, '10.0.0.1', holding);
  await expect(worst).rejects.toThrow(refusals.invalidRequest);
  expect(await sound).toEqual({ description: 'A wolf', screenshot: null, meta: '{"a":1}' });
  clearInterval(timer);
  expect(turns).toBeGreaterThan(20);
});

it('leaves no file of a body that nothing was made of', async () => {
  const { desk, written } = openDesk();
  const holding = desk.hold();
  const screenshot = `data:image/png;base64,${Buffer.from('a wolf').toString('base64')}`;
  const report = Buffer.from(JSON.stringify({ description: 'A wolf', screenshot, meta: {} }));
  await desk.read('bugReport', report, '10.0.0.1', holding);
  expect(written()).toHaveLength(1);
  holding.release();
  await vi.waitFor(() => expect(written()).toEqual([]), 10_000);
});
