/*
 * Builds features with the default seed, then checks where their parts stand and whether they
 * move. The step generators are driven to their end by runAtOnce, while placeNightAccents is
 * called directly with a made-up context. Tests of movement also put the feature into a scene
 * through attached. The function they get back must be called before a position is read, since it
 * brings the feature and its world matrices to the time asked for.
 */
import { type Mesh, Scene, Texture, Vector3 } from 'three';
import { expect, it, vi } from 'vitest';
import { DEFAULT_SEED as seed } from '../../../game/content/shared/constants';
import { distXZ } from '../../../game/content/shared/geometry';
import { runAtOnce } from '../../../game/content/shared/steps';
import { roadDistance } from '../../../game/content/terrain/roads';
import { isBlocked } from '../../../game/sim/movement/colliders';
import { registeredLightSites } from '../../look/nightLights';
import type { PointLightBudget } from '../../look/pointLights';
import type { Frame } from '../../stage';
import { ZoneFeatures } from '../../zoneFeatures';
import { type NightAccentContext, type NightAccentPlacement, placeNightAccents } from '../ambient/nightAccents';
import type { ZoneFeature } from '../zoneFeature';
import { mushroomClusters } from './fen';
import { buildHauntFeatures } from './haunt';
import { buildRealmFlora } from './realmFlora';
import { realmFloraLayout } from './realmFloraLayout';

// Vitest lifts this call above the imports, so the builders find blank textures in place of
// painted ones and nothing has to be drawn.
vi.mock('../../assets/painted', () => {
  const blank = () => new Texture();
  return { makeSoftGlowTexture: blank, canvasTexture: blank, paintCanvas: blank, flatTexture: blank };
});

/** As the renderer does it, with frozen transforms. Answers a way to show it at some time. */
async function attached(feature: ZoneFeature): Promise<(time: number) => void> {
  const scene = new Scene();
  const features = new ZoneFeatures(scene, { adoptAllIn() {} } as unknown as PointLightBudget);
  await features.attach(feature, null, true);
  const eye = new Vector3(0, 0, 1200);
  return (time) => {
    // The cast lets a frame carry just these fields; a feature that reads another one needs it
    // added here.
    features.sync({ time, eye, subject: eye, cullFar: 1000, nightAmount: 1 } as Frame);
    scene.updateMatrixWorld();
  };
}

it("fills all of the Hollow's lists off its roads, and gives its trees bodies", () => {
  const layout = runAtOnce(realmFloraLayout(seed));
  for (const [kind, spots] of Object.entries(layout)) {
    // The count comes first for a reason: the minimum of an empty list is Infinity, which would
    // pass the check on the roads below.
    expect(spots.length, kind).toBeGreaterThan(3);
    expect(Math.min(...spots.map(({ x, z }) => roadDistance(x, z))), kind).toBeGreaterThan(2.5);
  }
  // Comparing the list of trees without a body to an empty one makes a failure print the places at
  // fault.
  expect([...layout.willows, ...layout.blossoms].filter(({ x, z }) => !isBlocked(seed, x, z, 0.1))).toEqual([]);
});

it("moves the Hollow's mists and halos, though the rest of it is frozen", async () => {
  const feature = runAtOnce(buildRealmFlora(seed));
  const showAt = await attached(feature);
  const placesAt = (time: number) => {
    showAt(time);
    return feature.animated?.map(({ matrixWorld }) => matrixWorld.elements.join()) ?? [];
  };
  // Six parts that all move give twelve different matrices over two times; if one of the six stood
  // still there would be eleven. A feature with no animated parts gives zero and fails too.
  expect(new Set([...placesAt(1), ...placesAt(4)]).size).toBe(12);
});

it("lets the Wraithwood's wisps wander, each with its light", async () => {
  const feature = runAtOnce(buildHauntFeatures(seed));
  const [wisps] = feature.group.getObjectsByProperty('isPoints', true) as Mesh[];
  // Set before attaching, so that the distance from the eye does not decide whether the wisps are
  // updated.
  feature.drawDistance = Infinity;
  const showAt = await attached(feature);
  const [first, later] = [1, 9].map((time) => {
    showAt(time);
    // Read into a new vector each time, because the same buffer is looked at again at the later
    // time.
    return new Vector3().fromBufferAttribute(wisps.geometry.attributes.position, 0);
  });
  expect(distXZ(first, later)).toBeGreaterThan(1);
  // The lights are compared with the later place, since time 9 was the last one shown.
  expect(registeredLightSites().some((light) => distXZ(light, later) < 0.01)).toBe(true);
});

it("keeps the fen's mushrooms and logs apart", () => {
  const placed = runAtOnce(mushroomClusters(seed));
  expect(new Set(placed.map(({ key }) => key))).toEqual(new Set(['fenMushrooms', 'fenLog']));
  // Each thing is compared with all others but itself, as its distance to itself is zero. The 3.2
  // matches MUSHROOMS_APART in the fen and has to change with it.
  expect(placed.filter((one) => placed.some((other) => one !== other && distXZ(one, other) < 3.2))).toEqual([]);
});

it('places night accents up to the cap, in the same records again, and none where none grow', () => {
  const lush: NightAccentContext = { hash: () => 0.6, groundAt: () => 0, biomeAt: () => 'dusk', excluded: () => false };
  const out: NightAccentPlacement[] = [];
  expect(placeNightAccents(0, 0, lush, out)).toBe(420);
  const [record] = out;
  // The second call fills the same array with a limit of 10. That the first record is the same
  // object, now with an x near 500, shows that it was overwritten and not replaced.
  expect(placeNightAccents(500, 0, lush, out, 10)).toBe(10);
  expect(out[0]).toBe(record);
  expect(record.x).toBeGreaterThan(400);
  expect(placeNightAccents(0, 0, { ...lush, biomeAt: () => 'frost' }, out)).toBe(0);
  expect(placeNightAccents(0, 0, { ...lush, excluded: () => true }, out)).toBe(0);
});
