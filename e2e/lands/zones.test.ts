import { afterEach, expect, it } from 'vitest';
import { eastbrookTownLayout as town } from '../../src/game/content/towns/eastbrookTownLayout';
import { ScriptedPlayer } from '../player';

let player: ScriptedPlayer;
afterEach(() => player.leave());

const buildings = [...town.preservedBuildings, ...town.buildings];
/** Its code, as the dev server or a build names it, and its models, which travel together or one by one. */
const OF_THE_TOWN =
  /\/dressing\/zones\/eastbrook|\/assets\/eastbrook-[\w-]+\.js|\/models\/props\/eastbrook_|\/eastbrook_vale\.parcel/;

it('fetches nothing of Eastbrook far from the vale, and brings the town whole when one gets there', async () => {
  player = await ScriptedPlayer.visit({ query: 'gfx=low&spawnZone=frostveil' });
  const fetched: string[] = [];
  player.page.on('request', (request) => OF_THE_TOWN.test(request.url()) && fetched.push(request.url()));
  await player.enter();
  await player.wait(2);
  expect(fetched).toEqual([]);

  await player.placeAt({ x: 2, z: -2 });
  await player.until(
    (ids) => ids.every((id) => window.__game.renderer.scene.getObjectByProperty('name', id)?.visible),
    buildings.map(({ id, assetId }) =>
      assetId.includes('armoury') ? 'eastbrookGrandArmoury' : `eastbrookBuilding:${id}`,
    ),
  );
  const paths = fetched.map((url) => new URL(url).pathname);
  expect(paths.filter((path) => !/\.(glb|parcel)$/.test(path))).not.toEqual([]);
  const came = (assetId: string) => paths.some((path) => path === assetId || path.endsWith('.parcel'));
  expect(buildings.filter(({ assetId }) => !came(assetId))).toEqual([]);
  expect(player.faults).toEqual([]);
});
