// Long work on maps: the picture after it, and what others see of it.
import { Document, NodeIO } from '@gltf-transform/core';
import { afterEach, expect, it } from 'vitest';
import type { TestRealm } from '../../tools/realm/testRealm';
import { ScriptedPlayer } from '../player';
import { ownRealm } from '../realm';
import { differences, digestLand } from './landDigest';
import { MapAuthor } from './mapAuthor';

const MINE = 'My maps on the server';
const authors: MapAuthor[] = [];
let realm: TestRealm | undefined;
afterEach(async () => {
  for (const author of authors.splice(0)) await author.leave();
  await realm?.stop();
  realm = undefined;
});

async function author(visit: Parameters<typeof MapAuthor.visit>[0]): Promise<MapAuthor> {
  const visitor = await MapAuthor.visit(visit);
  authors.push(visitor);
  return visitor;
}

async function saveAs({ page }: MapAuthor, name: string): Promise<void> {
  await page.fill('.ed-map-name', name);
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await page.waitForFunction(() => !window.__editor.dirty);
}

const openFromDrawer = async ({ page }: MapAuthor, name: string, tab?: string): Promise<void> => {
  await page.getByRole('button', { name: 'Open', exact: true }).first().click();
  if (tab) await page.getByRole('tab', { name: tab }).click();
  await page.locator('.ed-map-row', { hasText: name }).getByRole('button', { name: 'Open' }).click();
  await page.waitForFunction((wanted) => window.__editor.map.meta.name === wanted, name);
};

it('shows the same land after many edits as when it is opened anew', async () => {
  const ada = await author({ unseen: true, query: 'gfx=low' });
  const { page } = ada;
  const hub = await page.evaluate(() => window.__editor.content.zones[0].hub);
  const at = (dx: number, dz: number): [number, number] => [hub.x + dx, hub.z + dz];
  // Under houses and lamps, and out of a pond.
  await ada.use('r', at(-20, 0), at(0, 5), at(16, 0));
  await ada.use('l', at(10, 12), at(14, 16));
  await ada.use('f', at(-14, 14), at(4, 20));
  await ada.use('b', at(-10, -8), at(10, -8));
  await ada.use('c', at(-24, 18));
  for (let i = 0; i < 2; i++) await page.keyboard.press('Control+z');
  await page.keyboard.press('Control+y');
  await ada.press('2D');
  await ada.press('Eastbrook Vale');
  await ada.use('r', [-150, -120], [-100, -120]);
  for (let i = 0; i < 3; i++) await ada.use('l', [-60, -150]);
  await ada.press('3D');
  const edited = await digestLand(ada);

  await saveAs(ada, 'Bumpy Town');
  await page.reload();
  await ada.ready();
  await openFromDrawer(ada, 'Bumpy Town');
  await ada.ready();
  expect(differences(edited, await digestLand(ada))).toEqual([]);
  expect(ada.faults).toEqual([]);
});

it('builds every land that one flies to, also where programs link in the background', async () => {
  const ada = await author({ unseen: true, query: 'gfx=low', framesToLink: 3 });
  await ada.press('2D');
  await ada.press('Mirefen Marsh');
  await ada.press('3D');
  await ada.page.waitForFunction(() => window.__editor.viewport3d?.renderer?.zones.preparedZones.has('mirefen_marsh'));
  expect(ada.faults).toEqual([]);
});

/** A tent of two triangles. */
async function tentFile(): Promise<Buffer> {
  const model = new Document();
  const buffer = model.createBuffer();
  const corners = Float32Array.of(-1, 0, 0, 1, 0, 0, 0, 1, 0.5, 1, 0, 1, -1, 0, 1, 0, 1, 0.5);
  const position = model.createAccessor().setType('VEC3').setArray(corners).setBuffer(buffer);
  const mesh = model.createMesh().addPrimitive(model.createPrimitive().setAttribute('POSITION', position));
  model.createScene().addChild(model.createNode().setMesh(mesh));
  return Buffer.from(await new NodeIO().writeBinary(model));
}

it('one author makes a map with a model of his own, and another plays and forks it', async () => {
  realm = await ownRealm();
  const url = `${realm.url}/`;
  const { token: adasToken } = realm.addCharacter('Ada');
  const { token: bosToken } = realm.addCharacter('Bo');
  const ada = await author({ flat: true, url, token: adasToken });
  await ada.press('Eastbrook Vale');
  const [chooser] = await Promise.all([ada.page.waitForEvent('filechooser'), ada.press('Upload model')]);
  await chooser.setFiles({ name: 'Tent.glb', mimeType: 'model/gltf-binary', buffer: await tentFile() });
  await ada.page.waitForFunction(() => window.__editor.placeAssetLabel === 'Tent');
  await ada.use('p', [-130, -104]);
  await ada.use('t', [-130, -112]);
  await saveAs(ada, 'Camping');

  const bo = await author({ flat: true, url, token: bosToken });
  await bo.press('Open');
  await bo.page.getByRole('tab', { name: 'Published maps' }).click();
  await bo.page.getByText('Nobody has published a map yet.').waitFor();
  await ada.press('Open');
  await ada.page.getByRole('tab', { name: MINE }).click();
  await ada.press('Publish');
  await ada.page.locator('.ed-map-status.is-public').waitFor();
  await ada.page.keyboard.press('Escape');
  await bo.page.keyboard.press('Escape');
  await openFromDrawer(bo, 'Camping', 'Published maps');

  const [game] = await Promise.all([bo.context.waitForEvent('page'), bo.press('Play test')]);
  const player = ScriptedPlayer.join(game);
  await player.arrive();
  const triangles = await game.evaluate(async () => {
    const layer = window.__game.renderer.placedAssets;
    await layer?.ready;
    await new Promise(requestAnimationFrame);
    let count = 0;
    layer?.group.traverse((mesh) => {
      if ('isInstancedMesh' in mesh && 'count' in mesh) count += Number(mesh.count);
    });
    return count;
  });
  expect(triangles).toBeGreaterThan(0);
  await game.close();

  await bo.press('Open');
  await bo.page.locator('.ed-map-row', { hasText: 'Camping' }).getByRole('button', { name: 'Copy' }).click();
  await bo.page.waitForFunction(() => window.__editor.io.linkFor(window.__editor.map.meta.id) !== null);
  await saveAs(bo, 'My Camping');

  // Ada has the same map open in a second tab.
  const other = await ada.inSecondTab();
  await openFromDrawer(other, 'Camping', MINE);
  await saveAs(ada, 'Camping by the Road');
  await other.page.fill('.ed-map-name', 'Camping by the River');
  await other.press('Save');
  await other.press('Save as a copy');
  await other.page.waitForFunction(() => !window.__editor.dirty);
  await realm.restart();
  const names = (token: string) =>
    fetch(`${url}api/maps`, { headers: { Authorization: `Bearer ${token}` } })
      .then((answer) => answer.json())
      .then(({ maps }: { maps: { name: string }[] }) => maps.map(({ name }) => name).sort());
  expect(await names(adasToken)).toEqual(['Camping by the River', 'Camping by the Road']);
  expect(await names(bosToken)).toEqual(['My Camping']);
  expect([...ada.faults, ...bo.faults, ...player.faults].filter((fault) => !fault.includes('409'))).toEqual([]);
});
