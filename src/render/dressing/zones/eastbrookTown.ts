// The town in some twenty draw calls: its houses; one batch for all small things and one for their lights; wall, gate
// posts and stalls as instances.

import { Box3, type BufferAttribute, type BufferGeometry, type Matrix4, Vector3 } from 'three';
import { GATE_POST } from '../../../game/content/models/sizes';
import type { Steps } from '../../../game/content/shared/steps';
import { eastbrookTownLayout as layout } from '../../../game/content/towns/eastbrookTownLayout';
import { bankerChestsOf, gatePostsOf, hasEastbrook } from '../../../game/content/towns/fixtures';
import type { WorldAssembly } from '../../../game/content/zones/assembly';
import { materialForInstances } from '../../assets/materials';
import { lightSite } from '../../look/nightLights';
import { occluderFadeStep } from '../../terrain/plants/occluders';
import { withConstant } from '../merging/geometry';
import { nightLooks } from '../nightLooks';
import { blocksView, type Footprint } from '../occluder';
import type { DressingFrame } from '../ownDressing';
import {
  addCivicPulse,
  CIVIC_MASK,
  createCivicBeaconState,
  createGlowMaterial,
  createTownMaterial,
} from '../town/townMaterials';
import {
  foundationGeometry,
  type GroundAt,
  segmentOnTerrain,
  standingAt,
  type TownTemplate,
  townTemplate,
} from '../town/townTemplates';
import { named, type TownKit, TownView, townDrawStats } from '../town/townView';

const GATE_POST_MODEL = '/models/props/eastbrook_gate_post.glb';
const { preservedBuildings, buildings, civic, market, fences, services, wall } = layout;
const furniture = [civic.wellBeacon, ...civic.benches, ...market.stalls, ...fences, services.bankerChest];
export const eastbrookModels = [
  ...new Set([...preservedBuildings, ...buildings, ...furniture, wall].map(({ assetId }) => assetId)),
  GATE_POST_MODEL,
];
const GATE_LANTERN_HEIGHT = 4.5;
const GATE_POST_SINK = 0.12;
const NEVER_FADES = { neverRoofHideTarget: true };

class EastbrookTown extends TownView {
  private readonly beacon = createCivicBeaconState(
    layout.civic.wellBeacon.position.x,
    layout.civic.wellBeacon.position.z,
  );

  /** The well's crystal is merged with other lights, and so fades in its material. */
  private crystal: { footprint: Footprint; topY: number } | null = null;

  *raise(world: WorldAssembly): Steps<this> {
    const { kit } = this;
    if (hasEastbrook(world)) {
      yield* this.prepareTemplates(eastbrookModels);
      this.addSmallThings(world);
      yield;
      this.addTallThings(world);
      yield;
      this.addWall((batch, segmentIds, mirrored) => {
        const kind = batch.material === materialForInstances(kit.glow) ? 'Emissive' : 'Opaque';
        named(batch, `eastbrookTownWall${kind}${mirrored ? 'Mirrored' : ''}Instances`, {
          handedness: mirrored ? 'mirrored' : 'original',
          segmentIds,
        });
      });
      yield;
      for (const armoury of layout.preservedBuildings) this.addBuilding(armoury).name = 'eastbrookGrandArmoury';
      yield;
      for (const building of layout.buildings) {
        this.addBuilding(building);
        yield;
      }
    }
    this.group.userData.drawStats = townDrawStats(this.group);
    return this;
  }

  override update(frame: DressingFrame): void {
    const { beacon, crystal } = this;
    const { eye, subject, dt, reducedMotion } = frame;
    beacon.reducedMotion.value = reducedMotion ? 1 : 0;
    const hides = crystal !== null && blocksView(crystal.footprint, crystal.topY, eye, subject);
    beacon.shown.value = occluderFadeStep(beacon.shown.value, hides, dt, reducedMotion);
    super.update(frame);
  }

  private addSmallThings(world: WorldAssembly): void {
    const { groundAt } = this;
    const opaque: BufferGeometry[] = [];
    const emissive: BufferGeometry[] = [];
    const put = (url: string, placeOf: (template: TownTemplate) => Matrix4, civic = 0) => {
      const template = this.kit.templateOf(url);
      const place = placeOf(template);
      if (template.opaque && !civic) opaque.push(template.opaque.clone().applyMatrix4(place));
      if (template.emissive)
        emissive.push(withConstant(template.emissive.clone().applyMatrix4(place), CIVIC_MASK, civic));
    };

    // Of the well only the crystal: the rest is tall.
    const { wellBeacon: well, benches } = layout.civic;
    put(well.assetId, (template) => standingAt(template, well.position, 0, well.nativeDimensions, groundAt), 1);
    for (const crystal of emissive) {
      const box = new Box3().setFromBufferAttribute(crystal.getAttribute('position') as BufferAttribute);
      const { x: hw, z: hd } = box.getSize(new Vector3()).multiplyScalar(0.5);
      this.crystal = { footprint: { ...well.position, rot: 0, hw, hd }, topY: box.max.y };
    }
    this.lights.push(
      lightSite(well.position.x, groundAt(well.position.x, well.position.z) + 1.7, well.position.z, nightLooks.crystal),
    );
    for (const { assetId, position, rotation, nativeDimensions: size } of benches) {
      put(assetId, (template) =>
        standingAt(template, position, rotation, { ...size, height: template.size.y }, groundAt),
      );
    }
    for (const { assetId, start, end, height, width } of layout.fences) {
      put(assetId, (template) => segmentOnTerrain(template, start, end, height, width, groundAt));
    }
    for (const chest of bankerChestsOf(world)) {
      const size = { width: chest.w, height: chest.height, depth: chest.d };
      put(layout.services.bankerChest.assetId, (template) => standingAt(template, chest, chest.rot, size, groundAt));
    }

    this.addBatch('eastbrookTownMicroOpaqueBatch', opaque, this.kit.opaque, NEVER_FADES);
    this.addBatch(
      'eastbrookTownMicroEmissiveBatch',
      emissive,
      addCivicPulse(createGlowMaterial('eastbrookCivicGlow'), this.beacon),
      NEVER_FADES,
    );
  }

  private addTallThings(world: WorldAssembly): void {
    const { groundAt } = this;
    const { wellBeacon } = layout.civic;
    const well = this.kit.templateOf(wellBeacon.assetId);
    this.addFading(this.partsOf({ ...well, emissive: null }), [
      standingAt(well, wellBeacon.position, 0, wellBeacon.nativeDimensions, groundAt),
    ]);

    const { stalls } = layout.market;
    const stall = this.kit.templateOf(stalls[0].assetId);
    this.addFading(
      this.partsOf(stall),
      stalls.map((own) => standingAt(stall, own.position, own.rotation, own.nativeDimensions, groundAt)),
    );

    const posts = gatePostsOf(world);
    const post = this.kit.templateOf(GATE_POST_MODEL);
    const sunken: GroundAt = (x, z) => groundAt(x, z) - GATE_POST_SINK;
    this.addFading(
      this.partsOf(post),
      posts.map((own) => standingAt(post, own, own.rot, GATE_POST, sunken)),
    );
    for (const { x, z } of posts)
      this.lights.push(lightSite(x, groundAt(x, z) + GATE_LANTERN_HEIGHT, z, nightLooks.gateLantern));
  }
}

/** Empty in a world without the town. */
export function* buildEastbrookTown(
  world: WorldAssembly,
  groundAt: GroundAt,
  templateOf = townTemplate,
): Steps<TownView> {
  const kit: TownKit = {
    prefix: 'eastbrook',
    layout,
    opaque: createTownMaterial('eastbrookTownOpaque'),
    glow: createGlowMaterial('eastbrookTownGlow'),
    templateOf,
    foundationOf: foundationGeometry,
    faults: {
      noOpaqueMesh: 'Eastbrook service building has no opaque mesh:',
      lostGeometry: 'Eastbrook service building lost opaque geometry:',
    },
  };
  return yield* new EastbrookTown(kit, groundAt).raise(world);
}
