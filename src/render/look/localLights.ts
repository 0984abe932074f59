import type { Scene } from 'three';
import type { Id } from '../../game/content/shared/constants';
import type { Point } from '../../game/content/shared/geometry';
import type { GraphicsProfile } from '../../game/settings/graphics';
import type { EntityView } from '../entityView';
import type { Frame } from '../stage';
import { FlashLightPool } from './flashLightPool';
import {
  clearLightAnchors,
  type LightSite,
  lightSite,
  type NightLightQuery,
  registeredLightSites,
  selectNightLights,
} from './nightLights';
import { PointLightBudget } from './pointLights';

/** At night everyone near stands in a little light, so that friend and foe can be told from the dark. */
const BODY_LIGHT: LightSite = {
  ...lightSite(0, 3.4, 0, { color: 0xd8dcf0, intensity: 8, radius: 10 }),
  forFigures: true,
};
const REACH = 40; // yards

/** All light that isn't the sky's: lamps and fires, torches, the flash of spells. */
export class LocalLights {
  readonly points: PointLightBudget;
  readonly flashes: FlashLightPool;
  private readonly entityLights: LightSite[] = [];
  private readonly query: NightLightQuery = {
    sites: [],
    entityLights: this.entityLights,
    entityLightCount: 0,
    x: 0,
    z: 0,
    siteStrength: 0,
    entityStrength: 0,
    time: 0,
  };

  constructor(scene: Scene, profile: GraphicsProfile) {
    this.points = new PointLightBudget(scene, profile.maxPointLights);
    this.flashes = new FlashLightPool(scene, profile.composer ? 4 : 1);
  }

  sync(frame: Frame, views: ReadonlyMap<Id, EntityView>): void {
    const { query } = this;
    this.points.sync(frame.focus, frame.levels.lighting, frame.time);
    this.flashes.update(frame.dt);
    query.sites = registeredLightSites();
    query.x = frame.focus.x;
    query.z = frame.focus.z;
    query.time = frame.time;
    query.siteStrength = frame.lampGlow;
    query.entityStrength = 0.8 * frame.lampGlow;
    query.entityLightCount = frame.lampGlow > 0 ? this.entityNightLights(views, frame) : 0;
    selectNightLights(query);
  }

  dispose(): void {
    clearLightAnchors();
  }

  private entityNightLights(views: ReadonlyMap<Id, EntityView>, { eye }: Frame): number {
    const { entityLights } = this;
    let count = 0;
    for (const view of views.values()) {
      const ownLight = view.object?.light;
      if (view.distance >= REACH || !(ownLight || (view.visual && !view.entity.dead))) continue;
      entityLights[count] ??= { ...BODY_LIGHT };
      if (ownLight) setOwnLight(entityLights[count++], view, ownLight);
      else setBodyLight(entityLights[count++], view, eye);
    }
    return count;
  }
}

/** Of a thing that shines. */
function setOwnLight(light: LightSite, { group: { position, rotation } }: EntityView, ownLight: LightSite): void {
  Object.assign(light, ownLight);
  light.x = position.x + Math.sin(rotation.y) * ownLight.z;
  light.y = position.y + ownLight.y;
  light.z = position.z + Math.cos(rotation.y) * ownLight.z;
  light.forFigures = false;
}

function setBodyLight(light: LightSite, { group, liveScale, distance }: EntityView, eye: Point): void {
  const { x, y, z } = group.position;
  Object.assign(light, BODY_LIGHT);
  // A little toward the camera, or it would light only the crown of the head.
  const lean = 1.5 / Math.max(1.5, Math.hypot(eye.x - x, eye.z - z));
  light.x = x + (eye.x - x) * lean;
  light.y = y + BODY_LIGHT.y * Math.max(1, liveScale);
  light.z = z + (eye.z - z) * lean;
  light.radius = BODY_LIGHT.radius * Math.max(0.5, liveScale);
  // Else a crowd would blaze: only the player's is at full strength.
  light.intensity = BODY_LIGHT.intensity * (distance < 0.01 ? 1 : 0.4) * (1 - (distance / REACH) ** 2) ** 2;
}
