// Sky, air and the two great lights, set each frame from the clock and the biome under the camera.
import { Color, DirectionalLight, Fog, HemisphereLight, type Scene, Vector3, type WebGLRenderer } from 'three';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import { isInstanceSpace } from '../../game/content/instances/space';
import { createSkyState, dayPhaseAt, moonPhaseAt, type SkyState, skyAt } from '../../game/content/shared/dayCycle';
import { clamp, clamp01, followShare, lerp, smoothstep } from '../../game/content/shared/numbers';
import { biomeLooks } from '../../game/content/terrain/biomes';
import { FIXED_LIGHT } from '../../game/content/terrain/chunk';
import { placeValue } from '../../game/content/terrain/paint/places';
import { waterSurfaceHeight } from '../../game/content/terrain/water';
import type { BiomeId } from '../../game/content/zones/zoneDef';
import type { GraphicsProfile } from '../../game/settings/graphics';
import { airUniforms, daylightUniforms, sharedUniforms } from '../assets/air';
import { inCategory } from '../measuring/renderCategory';
import type { Frame } from '../stage';
import { SkyColours, skyColoursAt, tintDaylight } from './biomeSkies';
import { Daylight, daylightAt, keyDirection, snapToShadowTexels } from './daylight';
import { DAY_EXPOSURE } from './grade';
import { IndoorLight, indoorPlaceAt } from './indoorLights';
import { drain, OVERCAST } from './overcast';
import { SkyDome, skyUniforms } from './sky';
import { type BiomeBlend, biomeBlendAt, stepSkyBiomeBlend } from './skyBlend';
import { isSkyLoading, SkyResidency } from './skyResidency';
import { ZoneHaze } from './zoneHaze';

const KEY_LIGHT_DISTANCE = 160; // yards
const SHADOW_EDGE = 1.5; // texels
/** Shadows turn in steps of this many radians: turning all the time, their edges would crawl. */
const SHADOW_TURN = 0.004;
const CLOUD_SPEED = { x: 1.6, z: 0.7 }; // yards a second
const ENVIRONMENT_FADE = 1.5; // a second
const JUMP = 60; // yards; after it the sky is that of the new place at once
/** Lands where the sun is held between two heights. */
const SUN_HEIGHTS: Partial<Record<BiomeId, [lowest: number, highest: number]>> = {
  night: [-1, -0.3],
  cave: [-1, -0.3],
  dusk: [0.02, 0.1],
};
const UNDERWATER = { fog: new Color(0x2a6c84), tint: new Color(0x7fc4dc), fullDepth: 0.6, start: 2, span: 22, end: 46 };
/** From behind who comes in, and from one side. */
const INDOOR_KEY = new Vector3(0.42, 0.8, -0.43).normalize();

/** A place at its gloomiest: the share of the light that is lost, and the yards at and over which its mist closes. */
const GLOOM = { dimming: 0.62, start: 6, span: 90 };

/** After so many, an eighth of a thing's own colour is left. */
const SPANS_OF_SIGHT = 1.5;

const colours = new SkyColours();
const scratchColour = new Color();
const direction = new Vector3();

function heldSunHeight(biome: BiomeId, height: number): number {
  const limits = SUN_HEIGHTS[biome];
  return limits ? clamp(height, limits[0], limits[1]) : height;
}

export class Atmosphere {
  readonly sky: SkyState = createSkyState();
  readonly light = new Daylight();
  readonly sun = new DirectionalLight();
  readonly blend: BiomeBlend = { from: 'vale', to: 'vale', t: 0 };
  readonly residency: SkyResidency;
  /** Half the side of the shadow map's box, in yards; 0 without one. */
  readonly shadowReach: number;
  brightness = 1;
  /** How many times farther one sees: from high above the land, its usual air would hide it. */
  clearness = 1;
  /** 0 to 1. */
  underwaterBlend = 0;
  private readonly fill = new HemisphereLight();
  private readonly dome = new SkyDome();
  private readonly fog = new Fog(0xffffff, 100, 1000);
  private readonly wanted: BiomeBlend = { ...this.blend };
  private readonly probedAt = new Vector3(Infinity, 0, 0);
  readonly haze = new ZoneHaze();
  /** How much of the environment shows while another takes its place. */
  private mirrored = 1;
  private jumped = true;
  private readonly indoors = new IndoorLight();
  private readonly enteredAt = new Vector3(Infinity, 0, 0);
  private readonly lightDir = new Vector3().copy(FIXED_LIGHT).normalize();

  constructor(
    private readonly scene: Scene,
    private readonly webgl: WebGLRenderer,
    profile: GraphicsProfile,
    readonly seed: number,
    /** Yards at which the drawn world ends. */
    private readonly horizon: number,
  ) {
    this.residency = new SkyResidency(webgl, profile);
    const reach = profile.shadowMap
      ? profile.levels.shadowQuality > 3
        ? 70
        : profile.levels.shadowQuality > 2
          ? 60
          : 45
      : 0;
    this.shadowReach = reach;
    if (reach > 0) {
      this.sun.castShadow = true;
      Object.assign(this.sun.shadow.camera, {
        left: -reach,
        right: reach,
        top: reach,
        bottom: -reach,
        near: 10,
        far: 340,
      });
      Object.assign(this.sun.shadow, { bias: -0.00015, normalBias: 0.06 });
      this.sun.shadow.mapSize.setScalar(profile.shadowMap);
    }
    scene.fog = this.fog;
    scene.add(this.sun, inCategory('sky', this.sun.target), this.fill, inCategory('sky', this.dome.dome));
  }

  /** The environment is part of every program, so it must be there before the first one is compiled. */
  beginAt(x: number, z: number): void {
    biomeBlendAt(x, z, this.blend);
    this.residency.ensureEnvironmentBiome(this.biome);
    this.scene.environment = this.residency.environmentOf(this.biome);
  }

  get biome(): BiomeId {
    return this.blend.t < 0.5 ? this.blend.from : this.blend.to;
  }

  /** Yards beyond which the air leaves too little of a house or a tent to be worth drawing. */
  get sight(): number {
    const { x: start, y: span } = airUniforms.uAirReach.value;
    return start + SPANS_OF_SIGHT * span;
  }

  sync(frame: Frame): void {
    const { sky, light, blend } = this;
    const now = Date.now();
    this.followBiome(frame);
    skyAt(dayPhaseAt(now), sky);
    const height = lerp(heldSunHeight(blend.from, sky.sunDir.y), heldSunHeight(blend.to, sky.sunDir.y), blend.t);
    if (height !== sky.sunDir.y) {
      // The hour at which the sun stands that high, on the same side of noon.
      const fromSunrise = Math.asin(clamp(height / 0.92, -1, 1)) / (2 * Math.PI);
      skyAt(sky.phase < 0.5 ? 0.25 + fromSunrise : 0.75 - fromSunrise, sky);
    }
    const indoors = indoorPlaceAt(frame.focus);
    const wasOutdoors = frame.outdoors;
    frame.outdoors = indoors === null && !isInstanceSpace(frame.focus.x);
    if (indoors) {
      this.indoors.follow(indoors, frame.dt, wasOutdoors || this.enteredAt.distanceTo(frame.focus) > JUMP);
      this.enteredAt.copy(frame.focus);
      this.syncIndoors(frame);
      return;
    }
    frame.nightAmount = sharedUniforms.uNight.value = sky.nightAmt;
    frame.lampGlow = sharedUniforms.uLampGlow.value = sky.lampGlow;
    daylightAt(sky.sunDir.y, light);

    this.setAir(frame);
    keyDirection(sky, airUniforms.uKeyDir.value);
    this.setLights(frame, sky.nightAmt);
    // The eye opens as the light goes.
    const opening = Math.max(0.45 * smoothstep(0.3, 0.6, sky.nightAmt), 0.3 * sky.duskWarmth);
    this.webgl.toneMappingExposure = (DAY_EXPOSURE + opening) * this.brightness;
  }

  /** The sky itself, with sun, moon and stars. */
  syncDome({ outdoors, time }: Frame): void {
    this.dome.sync(this.blend, this.sky, outdoors ? moonPhaseAt(Date.now()) : 0, time);
  }

  dispose(): void {
    this.dome.dispose();
    this.haze.dispose();
    this.residency.dispose();
    this.sun.dispose();
  }

  /** Neither air nor light nor exposure knows the hour. */
  private syncIndoors(frame: Frame): void {
    const { indoors, light } = this;
    const { fog, air, strengths, tone, open, sunset } = indoors;
    frame.nightAmount = sharedUniforms.uNight.value = open ? 0 : 1;
    frame.lampGlow = sharedUniforms.uLampGlow.value = tone.z;
    light.key.copy(indoors.key);
    light.fillSky.copy(indoors.above);
    light.fillGround.copy(indoors.below);
    light.sunIntensity = strengths.x;
    light.hemiIntensity = strengths.y;
    light.envIntensity = strengths.z;
    light.rim = tone.x;
    airUniforms.uFog.value.copy(fog);
    airUniforms.uZenith.value.copy(indoors.zenith);
    airUniforms.uAirReach.value.copy(air);
    // Where the sun gets in, the air about it glows.
    airUniforms.uKey.value.copy(indoors.key).multiplyScalar(open ? 0.5 : 0);
    airUniforms.uKeyDir.value.copy(INDOOR_KEY);
    airUniforms.uSunDir.value.copy(INDOOR_KEY);
    airUniforms.uSunAmt.value = open ? 1 : 0;
    airUniforms.uDuskWarm.value = sunset ?? 0;
    airUniforms.uHazeGrade.value.setScalar(0);
    skyUniforms.uVeil.value = sunset === null ? 1 : 0;
    if (sunset !== null) for (const tint of [skyUniforms.uMiddleTint, skyUniforms.uCloudTint]) tint.value.setScalar(1);
    skyUniforms.uOvercast.value = sharedUniforms.uGale.value = this.underwaterBlend = 0;
    this.fog.color.copy(fog);
    this.fog.near = air.x;
    this.fog.far = air.x + air.y;
    this.setLights(frame, 0);
    this.webgl.toneMappingExposure = tone.y * this.brightness;
  }

  /** Whoever is far out, but under the open sky, has that of the vale. */
  private followBiome({ eye, dt }: Frame): void {
    const moved = this.probedAt.distanceTo(eye);
    if (moved > 2) {
      const { x, z } = isInstanceSpace(eye.x) ? SOWFIELD.centre : eye;
      biomeBlendAt(x, z, this.wanted);
      this.probedAt.copy(eye);
    }
    this.jumped = moved > JUMP;
    if (this.jumped) Object.assign(this.blend, this.wanted);
    // On a slow line the old sky stays for so long, or the new one's clouds would pop up in it.
    else if (isSkyLoading(this.wanted.from) || isSkyLoading(this.wanted.to)) return;
    stepSkyBiomeBlend(this.blend, this.wanted, dt);
  }

  private setAir({ eye, focus, dt, time }: Frame): void {
    const { sky, light, blend } = this;
    const from = biomeLooks[blend.from];
    const to = biomeLooks[blend.to];
    const { uFog, uZenith, uAirReach } = airUniforms;
    // The night is dark enough as it is.
    const gloom = placeValue('gloom', focus.x, focus.z, focus.y, 0) * (1 - sky.nightAmt);
    const brightness = lerp(from.light, to.light, blend.t) * (1 - GLOOM.dimming * gloom);
    const visibility = lerp(from.far, to.far, blend.t);
    skyColoursAt(blend, light, sky.nightAmt, colours);
    tintDaylight(blend, light, sky.nightAmt, sky.duskWarmth);
    uFog.value.copy(colours.fog).multiplyScalar(brightness);
    // Thick air takes the blue out of the sky.
    uZenith.value
      .copy(colours.zenith)
      .multiplyScalar(brightness)
      .lerp(uFog.value, 0.6 * smoothstep(500, 250, visibility));
    skyUniforms.uMiddleTint.value.copy(colours.middle);
    skyUniforms.uCloudTint.value.copy(colours.clouds);
    sharedUniforms.uGale.value = lerp(from.gale ?? 0, to.gale ?? 0, blend.t);
    const overcast = lerp(from.overcast ?? 0, to.overcast ?? 0, blend.t);
    if (overcast > 0) this.cloudOver(overcast);
    skyUniforms.uOvercast.value = overcast;
    uAirReach.value.set(
      lerp(40 + 40 * sky.duskWarmth, OVERCAST.start, overcast),
      0.71 * visibility * (1 + 0.5 * sky.duskWarmth),
      this.horizon,
    );
    this.haze.sync(eye, light, (1 - this.underwaterBlend) * (1 - 0.9 * sky.nightAmt));
    uAirReach.value.x = lerp(uAirReach.value.x, GLOOM.start, gloom);
    uAirReach.value.y *= (GLOOM.span / uAirReach.value.y) ** gloom;
    uAirReach.value.x *= this.clearness;
    uAirReach.value.y *= this.clearness;
    light.sunIntensity *= brightness;
    const sunAmount = smoothstep(-0.12, 0.02, sky.sunDir.y);
    airUniforms.uKey.value.copy(light.key);
    airUniforms.uSunDir.value.copy(sunAmount > 0 ? sky.sunDir : sky.moonDir);
    airUniforms.uSunAmt.value = sunAmount;
    airUniforms.uDuskWarm.value = sky.duskWarmth;
    airUniforms.uCloudDrift.value.set(300 + CLOUD_SPEED.x * time, 300 + CLOUD_SPEED.z * time);

    this.updateUnderwater(eye, dt);
    // For materials without our air.
    this.fog.color.copy(uFog.value);
    this.fog.near = uAirReach.value.x;
    this.fog.far = Math.min(uAirReach.value.z, 1.2 * uAirReach.value.y);
  }

  /** On top of the air that the frame has otherwise. */
  private updateUnderwater(eye: Vector3, dt: number): void {
    const { fog, tint, fullDepth, start, span, end } = UNDERWATER;
    const depth = waterSurfaceHeight(eye.x, eye.z, this.seed) - eye.y;
    this.underwaterBlend += (clamp01(depth / fullDepth) - this.underwaterBlend) * followShare(7, dt);
    const blend = this.underwaterBlend;
    skyUniforms.uVeil.value = blend;
    if (blend <= 0.002) return;
    const { uFog, uZenith, uKey, uAirReach } = airUniforms;
    scratchColour.copy(fog).multiplyScalar(1 - 0.8 * this.sky.nightAmt);
    uFog.value.lerp(scratchColour, blend);
    uZenith.value.lerp(scratchColour, blend);
    uKey.value.multiplyScalar(1 - 0.9 * blend);
    uAirReach.value.lerp(direction.set(start, span, end), blend ** 0.2);
    this.light.key.lerp(tint, 0.8 * blend);
  }

  /** Air and sky lose their blue; the light comes from all sides more than from the sun. */
  private cloudOver(share: number): void {
    const { light } = this;
    const { uFog, uZenith } = airUniforms;
    // The night needs what light it has.
    const byDay = share * (1 - this.sky.nightAmt);
    drain(uFog.value, OVERCAST.horizon, byDay);
    drain(uZenith.value, OVERCAST.zenith, byDay);
    drain(light.fillSky, OVERCAST.fill, 0.7 * share);
    drain(light.key, OVERCAST.fill, 0.6 * byDay);
    light.sunIntensity *= 1 - OVERCAST.dimming * byDay;
    light.hemiIntensity *= 1 + OVERCAST.scatter * byDay;
  }

  /** What shiny things mirror fades out and, changed, in again; after a jump it is there at once. */
  private updateEnvBiome(strength: number, dt: number): void {
    const { scene } = this;
    // Once there is an environment it is only ever swapped: gaining or losing one would change every program.
    const wanted = this.residency.environmentOf(this.biome) ?? scene.environment;
    const step = ENVIRONMENT_FADE * dt;
    this.mirrored = clamp01(this.mirrored + (wanted === scene.environment ? step : -step));
    if (this.jumped || this.mirrored === 0 || !scene.environment) scene.environment = wanted;
    if (this.jumped) this.mirrored = 1;
    scene.environmentIntensity = strength * this.mirrored;
  }

  private setLights(frame: Frame, night: number): void {
    const { sun, fill, light } = this;
    sun.color.copy(light.key);
    sun.intensity = light.sunIntensity;
    const overcast = skyUniforms.uOvercast.value;
    sun.shadow.intensity = lerp(1, OVERCAST.shadow.darkness, overcast);
    sun.shadow.radius = SHADOW_EDGE * lerp(1, OVERCAST.shadow.edge, overcast);
    fill.color.copy(light.fillSky);
    fill.groundColor.copy(light.fillGround);
    fill.intensity = light.hemiIntensity;
    sharedUniforms.uRimBoost.value = light.rim * (1 - 0.6 * night);
    this.updateEnvBiome(light.envIntensity, frame.dt);
    this.updateKeyLight(frame);
    daylightUniforms.uSunlight.value.copy(sun.color).multiplyScalar(sun.intensity);
    daylightUniforms.uFillSky.value.copy(fill.color).multiplyScalar(fill.intensity);
    daylightUniforms.uFillGround.value.copy(fill.groundColor).multiplyScalar(fill.intensity);
  }

  /** Where the great light stands: with the player, so that the shadows around him are the fine ones. */
  private updateKeyLight({ focus, eye, lookAt }: Frame): void {
    const { sun, shadowReach, lightDir } = this;
    const anchor = sun.target.position.copy(focus);
    if (shadowReach > 0) {
      if (lightDir.distanceTo(airUniforms.uKeyDir.value) > SHADOW_TURN) lightDir.copy(airUniforms.uKeyDir.value);
      // Most of the box goes to what lies ahead.
      anchor.addScaledVector(direction.subVectors(lookAt, eye).setY(0).normalize(), 0.5 * shadowReach);
      snapToShadowTexels(lightDir, anchor, (2 * shadowReach) / sun.shadow.mapSize.x);
    } else {
      // The fixed light stays high while the true one sinks, and must be dimmed to match.
      sun.intensity *= lerp(0.55, 1, smoothstep(0.26, 0.7, airUniforms.uKeyDir.value.y));
    }
    sun.position.copy(anchor).addScaledVector(lightDir, KEY_LIGHT_DISTANCE);
    daylightUniforms.uSunward.value.copy(lightDir);
  }
}
