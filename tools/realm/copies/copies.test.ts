// The process that makes a copy stands in `process.test.ts`, with the others.
import { existsSync, readdirSync, readFileSync, rmSync, truncateSync, writeFileSync } from 'node:fs';
import { expect, it, onTestFinished } from 'vitest';
import { filesFolder } from '../store/files';
import { databasePath } from '../store/store';
import { letFilesGo, testRealm } from '../testRealm';
import { copiesFolder, copiesOf } from './copies';
import { makeWay } from './keepCopies';
import { makeCopy } from './makeCopy';
import { restoreCopy } from './restore';

async function realmWithFile() {
  const realm = await testRealm();
  onTestFinished(() => realm.stop());
  const { characterId, accountId } = realm.addCharacter('Ann');
  const addFile = (words: string) =>
    realm.store.files.keep(Buffer.from(words), (stored) => {
      realm.store.maps.create(accountId, words, stored);
      return realm.store.files.pathOf(stored.file);
    });
  return { realm, characterId, addFile };
}

it('brings a damaged realm back from its copy, files and all, and sets the damaged one aside', async () => {
  const { realm, addFile } = await realmWithFile();
  const { data } = realm;
  const file = await addFile('A map');
  makeCopy(data, '2030-01-01');
  expect(copiesOf(data)).toEqual(['2030-01-01']);
  realm.addCharacter('Late');
  const lateFile = await addFile('A late map');
  await realm.pause();

  rmSync(file);
  const whole = readFileSync(databasePath(data));
  const scribbled = Buffer.from(whole).fill('scribble', 4096, 80_000);
  for (const damage of [scribbled, Buffer.from('Not a database, by far. '.repeat(40))]) {
    writeFileSync(databasePath(data), damage);
    await expect(realm.start()).rejects.toThrow(/damaged.*2030-01-01.*npm run realm -- restore --data/s);
  }
  await letFilesGo();
  const { aside } = restoreCopy(data);
  expect(readFileSync(databasePath(aside), 'utf8')).toContain('Not a database');
  expect(readdirSync(filesFolder(aside))).toHaveLength(1);
  await realm.start();
  expect(['Ann', 'Late'].map((name) => realm.store.characters.named(name)?.name)).toEqual(['Ann', undefined]);
  expect(readFileSync(file, 'utf8')).toBe('A map');
  expect(existsSync(lateFile)).toBe(false);
});

it('keeps no copy that is damaged, and no half of one', async () => {
  const { realm } = await realmWithFile();
  const { data } = realm;
  makeCopy(data, '2030-01-01');
  await realm.pause();
  truncateSync(databasePath(data), 40_960);
  expect(() => makeCopy(data, '2030-01-02')).toThrow();
  expect(readdirSync(copiesFolder(data))).toEqual(['2030-01-01']);
  expect(() => restoreCopy(data, '2030-01-02')).toThrow('2030-01-01');
  await letFilesGo();
  restoreCopy(data);
  await realm.start();
});

it('lets old copies go where room is short, but never the newest', async () => {
  const { realm } = await realmWithFile();
  const { data, store } = realm;
  for (const day of ['2030-01-01', '2030-01-02', '2030-01-03']) makeCopy(data, day);
  const { room } = store;
  expect(makeWay({ data, room }, 1)).toBe(0);
  expect(copiesOf(data)).toHaveLength(3);
  room.freeBytes = () => 0;
  expect(makeWay({ data, room }, 1)).toBe(1);
  expect(copiesOf(data)).toEqual(['2030-01-03']);
});
