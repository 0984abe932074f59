// Which files travel together. It is bundled and run by a build, since it asks the game's own code what it will want.
import { clips } from '../../src/game/audio/clips';
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { DEFAULT_SEED } from '../../src/game/content/shared/constants';
import { distXZ } from '../../src/game/content/shared/geometry';
import { runAtOnce } from '../../src/game/content/shared/steps';
import { npcDefs } from '../../src/game/content/zones/allZones';
import { visualDefinitions } from '../../src/render/characters/definitionTable';
import { zoneDressings } from '../../src/render/dressing/ownDressing';
import { modelsOf, zoneShare } from '../../src/render/dressing/zoneShare';
import { FOLIAGE_PATHS } from '../../src/render/terrain/plants/foliageModels';
import { SPRITE_PATHS } from '../../src/render/vfx/draw/spriteAtlas';
import { FIRST_SIGHT } from '../../src/render/views';

/** Where everybody begins. Later lands are fetched while one plays, a file at a time and by what is nearest. */
const FIRST_LAND = 'eastbrook_vale';

async function landModels(zoneId: string): Promise<string[]> {
  const zone = builtinWorld.zones.find(({ id }) => id === zoneId);
  if (!zone) throw new Error(`There is no land named ${zoneId}`);
  const share = runAtOnce(zoneShare(builtinWorld, zone, DEFAULT_SEED));
  const own = await Promise.all((zoneDressings[zoneId] ?? []).map((fetchCode) => fetchCode()));
  return [...modelsOf(share), ...own.flatMap((dressing) => dressing.models(builtinWorld))];
}

const peopleAtStart = (): string[] =>
  Object.values(npcDefs)
    .filter(({ pos }) => distXZ(pos, builtinWorld.playerStart) < FIRST_SIGHT)
    .flatMap(({ id }) => visualDefinitions[`npc_${id}`]?.url ?? []);

export async function parcelLists(): Promise<Record<string, string[]>> {
  const firstSounds = [...clips.values()].filter(({ preload }) => preload === 'startup');
  return {
    sounds: firstSounds.flatMap(({ variants }) => variants.map(({ url }) => url)),
    sprites: SPRITE_PATHS,
    plants: FOLIAGE_PATHS,
    [FIRST_LAND]: await landModels(FIRST_LAND),
    [`${FIRST_LAND}_people`]: peopleAtStart(),
  };
}
