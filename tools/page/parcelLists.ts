// Which files travel together. It is bundled and run by a build, since it asks the game's own code what it will want.

import { clips } from '../../src/game/audio/clips';
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { modularVisualKey } from '../../src/game/content/models/visualKeys';
import { DEFAULT_SEED } from '../../src/game/content/shared/constants';
import { runAtOnce } from '../../src/game/content/shared/steps';
import { World } from '../../src/game/sim/world/world';
import { localWorldConfig } from '../../src/game/start/localWorld';
import { entityFiles, filesOf } from '../../src/render/characters/definitions';
import { zoneDressings } from '../../src/render/dressing/ownDressing';
import { modelsOf, zoneShare } from '../../src/render/dressing/zoneShare';
import { FOLIAGE_PATHS } from '../../src/render/terrain/plants/foliageModels';
import { SPRITE_PATHS } from '../../src/render/vfx/draw/spriteAtlas';
import { awaitedAtArrival } from '../../src/render/viewPlanning';

/** Where everybody begins. Later lands are fetched while one plays, a file at a time and by what is nearest. */
const FIRST_LAND = 'eastbrook_vale';

async function landModels(zoneId: string): Promise<string[]> {
  const zone = builtinWorld.zones.find(({ id }) => id === zoneId);
  if (!zone) throw new Error(`There is no land named ${zoneId}`);
  const share = runAtOnce(zoneShare(builtinWorld, zone, DEFAULT_SEED));
  const own = await Promise.all((zoneDressings[zoneId] ?? []).map((fetchCode) => fetchCode()));
  return [...modelsOf(share), ...own.flatMap((dressing) => dressing.models(builtinWorld))];
}

/** Whoever stands about a new player, as the game itself will tell. */
function bodiesAtStart(): string[] {
  const world = new World(localWorldConfig({ playerClass: 'warrior', playerName: '' }));
  return awaitedAtArrival(world).flatMap((entity) => (entity === world.player ? [] : entityFiles(entity)));
}

export async function parcelLists(): Promise<Record<string, string[]>> {
  const firstSounds = [...clips.values()].filter(({ preload }) => preload === 'startup');
  const body = filesOf(modularVisualKey('warrior'));
  return {
    sounds: firstSounds.flatMap(({ variants }) => variants.map(({ url }) => url)),
    sprites: SPRITE_PATHS,
    plants: FOLIAGE_PATHS,
    body,
    [FIRST_LAND]: await landModels(FIRST_LAND),
    [`${FIRST_LAND}_people`]: bodiesAtStart().filter((path) => !body.includes(path)),
  };
}
