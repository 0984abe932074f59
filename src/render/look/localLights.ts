import { Color, type Scene } from 'three';
import type { Id } from '../../game/content/shared/constants';
import type { Point } from '../../game/content/shared/geometry';
import type { GraphicsProfile } from '../../game/settings/graphics';
import type { EntityView } from '../entityView';
import type { Frame } from '../stage';
import { FlashLightPool } from './flashLightPool';
import {
  clearLightAnchors,
  type LightSite,
  type NightLightQuery,
  registeredLightSites,
  selectNightLights,
} from './nightLights';
import { PointLightBudget } from './pointLights';

/** At night everyone near stands in a little light, so that friend and foe can be told from the dark. */
const BODY_LIGHT = { colour: new Color(0xd8dcf0), height: 3.4, radius: 10, intensity: 8, reach: 40 };

/** All light that isn't the sky's: lamps and fires, torches, the flash of spells. */
export class LocalLights {
  readonly points: PointLightBudget;
  readonly flashes: FlashLightPool;
  private readonly bodyLights: LightSite[] = [];
  private readonly query: NightLightQuery = {
    sites: [],
    entityLights: this.bodyLights,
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
    const { bodyLights } = this;
    const { r, g, b } = BODY_LIGHT.colour;
    let count = 0;
    for (const view of views.values()) {
      if (!view.visual || view.entity.dead || view.distance >= BODY_LIGHT.reach) continue;
      bodyLights[count] ??= { x: 0, y: 0, z: 0, radius: 0, r, g, b, intensity: 0, forFigures: true };
      setBodyLight(bodyLights[count++], view, eye);
    }
    return count;
  }
}

function setBodyLight(light: LightSite, { group, liveScale, distance }: EntityView, eye: Point): void {
  const { x, y, z } = group.position;
  // A little toward the camera, or it would light only the crown of the head.
  const lean = 1.5 / Math.max(1.5, Math.hypot(eye.x - x, eye.z - z));
  light.x = x + (eye.x - x) * lean;
  light.y = y + BODY_LIGHT.height * Math.max(1, liveScale);
  light.z = z + (eye.z - z) * lean;
  light.radius = BODY_LIGHT.radius * Math.max(0.5, liveScale);
  // Else a crowd would blaze: only the player's is at full strength.
  light.intensity = BODY_LIGHT.intensity * (distance < 0.01 ? 1 : 0.4) * (1 - (distance / BODY_LIGHT.reach) ** 2) ** 2;
}
