// From a bare page to a walk through one's own map, by mouse and keys, in a browser that draws no 3D for the editor.
import { afterAll, expect, it } from 'vitest';
import { ScriptedPlayer } from '../player';
import { MapAuthor } from './mapAuthor';

let author: MapAuthor | undefined;
afterAll(() => author?.leave());

/** On a meadow west of the town. */
const RIDGE: [number, number][] = [
  [-150, -120],
  [-110, -120],
];
const HOUSE: [number, number] = [-130, -104];

it('a map is made, kept and walked through', async () => {
  author = await MapAuthor.visit({ flat: true });
  const { page, context } = author;
  await author.press('Eastbrook Vale');
  await author.use('r', ...RIDGE);
  await author.use('r', ...RIDGE);
  await author.use('f', ...RIDGE);
  await author.use('b', [-120, -160], [-90, -160]);
  for (let i = 0; i < 3; i++) await author.use('l', [-60, -150]);
  await page.keyboard.press('p');
  await author.press('Towns');
  await page.getByTitle('Eastbrook Inn', { exact: true }).click();
  await author.use('p', HOUSE);
  await author.use('k', [-160, -135], [-100, -135]);
  await author.use('c', [-150, -150]);
  await author.use('t', [-130, -120]);

  // The person who stands farthest from everything else, so that nobody else is grabbed.
  const { key, at } = await page.evaluate(() => {
    const { entities } = window.__editor;
    const room = (marker: (typeof entities)[number]) =>
      Math.min(
        ...entities
          .filter((other) => other !== marker)
          .map(({ point }) => Math.hypot(point.x - marker.point.x, point.z - marker.point.z)),
      );
    const inSight = entities.filter(
      ({ kind, point }) => kind === 'npc' && Math.abs(point.x) < 150 && Math.abs(point.z) < 150,
    );
    const [lonely] = inSight.sort((a, b) => room(b) - room(a));
    return { key: lonely.key, at: { x: lonely.point.x, z: lonely.point.z } };
  });
  await author.use('v', [at.x, at.z], [at.x + 15, at.z]);
  const made = await author.map();
  expect(made).toMatchObject({
    placements: [{ assetId: 'town/eastbrook_inn', collide: true }],
    blockers: [{}],
    playerStart: { x: expect.closeTo(-130, 0), z: expect.closeTo(-120, 0) },
  });
  expect(made.content.npcs[key.slice('npc:'.length)].pos.x).toBeCloseTo(at.x + 15, 0);

  await page.fill('.ed-map-name', 'Inn on the Ridge');
  await page.locator('.ed-stage').click({ position: { x: 5, y: 5 }, button: 'right' });
  await page.keyboard.press('Control+s');
  await page.waitForFunction(() => !window.__editor.dirty);
  const saved = await author.map();
  await page.reload();
  await author.ready();
  await author.press('Open');
  await page.locator('.ed-map-row', { hasText: 'Inn on the Ridge' }).getByRole('button', { name: 'Open' }).click();
  await page.waitForFunction(() => window.__editor.map.meta.name === 'Inn on the Ridge');
  expect(await author.map()).toEqual(saved);

  const height = await page.evaluate(() => {
    const { playerStart } = window.__editor.map;
    return playerStart ? window.__editor.heightAt(playerStart) : 0;
  });
  const [game] = await Promise.all([context.waitForEvent('page'), author.press('Play test')]);
  const player = ScriptedPlayer.join(game);
  await player.arrive();
  const me = await player.me();
  expect(me.y).toBeCloseTo(height, 1);
  // Toward the inn, whose walls are in the way.
  await player.face(Math.atan2(HOUSE[0] - me.x, HOUSE[1] - me.z));
  await player.hold('w', 5);
  const stopped = await player.me();
  expect(Math.hypot(stopped.x - HOUSE[0], stopped.z - HOUSE[1])).toBeGreaterThan(3);
  expect(await game.evaluate(() => sessionStorage.getItem('qel_playtest'))).toBeNull();
  expect([...author.faults, ...player.faults]).toEqual([]);
});
