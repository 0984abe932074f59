import { awaitAssetPreloads } from '../../../render/assets/preloads';
import { loadSurfaceDetailTextures } from '../../../render/assets/surfaceDetail';
import { classCompanionKeys } from '../../../render/characters/bodies/classCompanions';
import {
  entityAssetCheck,
  entityBody,
  preloadPreviewAssets,
  visualAssetCheck,
} from '../../../render/characters/definitions';
import { fetchModels } from '../../../render/characters/modelStore';
import { fetchShare, zoneShare } from '../../../render/dressing/zoneShare';
import { loadRichPasses } from '../../../render/look/richPasses';
import { ensureSkyAt } from '../../../render/look/skyResidency';
import { runInSlices } from '../../../render/pacing/gpuWorkQueue';
import { loadTerrainTextureSet } from '../../../render/terrain/groundMaterial';
import { beginLand } from '../../../render/terrain/landscape';
import { loadFoliageModels } from '../../../render/terrain/plants/foliageModels';
import { ensureWaterNormals } from '../../../render/terrain/water/waterMaterial';
import { awaitedAtArrival, VIEW_CREATE_RANGE } from '../../../render/viewPlanning';
import { activeWorld, installWorld, zoneAt } from '../../content/activeWorld';
import { builtinWorld } from '../../content/builtinWorld';
import { DEFAULT_SEED } from '../../content/shared/constants';
import { distXZ, type Point } from '../../content/shared/geometry';
import { own } from '../../content/shared/records';
import { parcelContents } from '../../files/artMarks';
import { openParcel } from '../../files/parcels';
import { type GraphicsProfile, graphicsProfile } from '../../settings/graphics';
import type { GameWorld } from '../../sim/world/gameWorld';
import { surveyCamps } from '../../sim/world/population/camps';
import { spawnWishIn, wishedSpawn } from '../localWorld';

type Progress = (done: number, total: number) => void;
type Warmer = (profile: GraphicsProfile, world: GameWorld, progress: Progress) => Promise<unknown>;

async function loadBodiesNear(world: GameWorld, progress: Progress): Promise<void> {
  const near = awaitedAtArrival(world);
  openParcel('body');
  openParcel(`${zoneAt(world.player.pos.x, world.player.pos.z).id}_people`);
  let done = 0;
  await Promise.all(
    near.map((entity) => Promise.resolve(entityAssetCheck(entity)).finally(() => progress(++done, near.length))),
  );
}

const fetchDressingAt = async ({ x, z }: Point, seed: number) =>
  fetchShare(await runInSlices(zoneShare(activeWorld(), zoneAt(x, z), seed)));

const assetGroupWarmers: Warmer[] = [
  async (profile, { player, cfg }) => beginLand(player.pos, cfg.seed, profile),
  (profile) => loadTerrainTextureSet(profile),
  (profile) => loadSurfaceDetailTextures(profile),
  (profile) => loadRichPasses(profile),
  () => loadFoliageModels(),
  (profile) => ensureWaterNormals(profile),
  (profile, { player }) => ensureSkyAt(player.pos.x, player.pos.z, profile),
  (_, { player, cfg }) => fetchDressingAt(player.pos, cfg.seed),
  (_, world, progress) => loadBodiesNear(world, progress),
];

function fetchPeopleAt({ x, z }: Point): Promise<void> | null {
  const parcel = `${zoneAt(x, z).id}_people`;
  openParcel(parcel);
  return fetchModels(own(parcelContents, parcel) ?? []);
}

/** What a land's start shows, whoever enters there: begun while the player makes his character. Entering reports failures. */
export async function preloadScenery(world = builtinWorld): Promise<void> {
  // Workers, ground and obstacles are those of the installed land.
  installWorld(world);
  const start = wishedSpawn(world, spawnWishIn(new URLSearchParams(location.search))) ?? world.playerStart;
  const profile = graphicsProfile();
  beginLand(start, DEFAULT_SEED, profile);
  const scenery = Promise.allSettled([loadFoliageModels(), fetchDressingAt(start, DEFAULT_SEED), awaitAssetPreloads()]);
  // The figure that he dresses comes first.
  await preloadPreviewAssets().catch(() => {});
  await Promise.allSettled([
    scenery,
    fetchPeopleAt(start),
    ensureSkyAt(start.x, start.z, profile),
    loadTerrainTextureSet(profile),
    loadSurfaceDetailTextures(profile),
    loadRichPasses(profile),
  ]);
}

/** For the world that the page makes for who plays offline. */
export const surveyLand = (): Promise<void> => runInSlices(surveyCamps(DEFAULT_SEED));

/**
 * Loads all that the first picture shows, side by side. A missing file never bars the way into the world:
 * its group is logged and the others are still waited for.
 */
export async function runAssetGroupWarmers(
  profile: GraphicsProfile,
  world: GameWorld,
  progress: Progress,
): Promise<void> {
  const shares = assetGroupWarmers.map(() => 0);
  await Promise.all(
    assetGroupWarmers.map(async (warm, group) => {
      const report: Progress = (done, total) => {
        shares[group] = done / Math.max(1, total);
        progress(
          shares.reduce((sum, share) => sum + share),
          shares.length,
        );
      };
      try {
        await warm(profile, world, report);
      } catch (error) {
        console.warn('[assets] a group failed to load', error);
      }
      report(1, 1);
    }),
  );
}

/**
 * Forms and pets of the player's class, and whoever stands too far off for the curtain to wait for him. Answers how many
 * bodies are on their way.
 */
export function streamDeferredCharacters({ entities, player }: GameWorld): number {
  const keys = new Set(own(classCompanionKeys, player.templateId));
  for (const entity of entities.values())
    if (entity.kind !== 'object' && distXZ(entity.pos, player.pos) < VIEW_CREATE_RANGE)
      keys.add(entityBody(entity).key);
  const loads = [...keys].flatMap((key) => visualAssetCheck(key) ?? []);
  // Whoever needs a body that failed asks again.
  void Promise.allSettled(loads);
  return loads.length;
}
