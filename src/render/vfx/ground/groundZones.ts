// Areas that stay. Each is renewed by the world's own signs of life, so none outlasts what it stands for.
import { Vector3 } from 'three';
import type { Id } from '../../../game/content/shared/constants';
import { distXZ, type Point } from '../../../game/content/shared/geometry';
import { onDemand } from '../../../game/files/onDemand';
import { Cloth } from '../draw/drape';
import type { ShapeBatch } from '../draw/shapeBatch';
import { decalCells } from '../draw/sharedVfxTextures';
import type { GroundAt } from '../host';
import { lives, Slots } from '../pools/slots';
import type { Spray, VfxEmitter } from '../vfxEmitter';
import { PALETTES } from '../visuals/palettes';
import type { SpellVisual } from '../visuals/spellVisual';
import type { ZoneStage } from './zoneStage';

/** Until it has come an area is a disc only. */
export const zoneBodies = onDemand('what stands in areas', () => import('./standingZones'));

export const DANGER = 0xff2410;
/** Of the dark line within a danger's edge: on sunlit grass not everybody sees the red. */
export const LINING = 0.9;
/** Half the width of an area's lines, as a share of its radius: those of a great one don't grow with it. */
const rimOf = (radius: number): number => Math.min(0.03, 0.3 / radius);
/** Of the lines that show over the spells' light, beside the others. */
const LATE_RIM = 1.5;
const FADE_SECONDS = 0.2;
/** Yards: what comes over the net may be rounded. */
const SAME_SPOT = 0.1;
/** In a great fight the others keep their disc and what falls there. */
const MOST_STANDING = 4;
/** Counts are a second and yard of radius. */
const RISING: Spray = { count: 6, radius: [0.1, 1], height: 0.1, up: [0.5, 1.6], size: [0.2, 0.4], life: [0.6, 1.1] };
const RAIN: Spray = { count: 9, radius: [0.1, 1], height: 7, up: -13, size: [0.5, 0.85], life: 0.55 };
const WIND: Spray = {
  count: 8,
  radius: [0.4, 1],
  height: [0.2, 3],
  out: -0.5,
  swirl: 7,
  up: 1,
  size: [0.25, 0.45],
  life: 0.7,
};
const WEATHER: Partial<Record<NonNullable<SpellVisual['zone']>, Spray>> = {
  rain: RAIN,
  arrows: RAIN,
  whirl: WIND,
  storm: WIND,
};
const ORB: Spray = {
  count: 70,
  sprites: ['shard', 'glowCore', 'snowflake'],
  height: 1.2,
  out: [0.3, 4],
  up: [-1.5, 1.5],
  size: [0.5, 0.9],
  life: 0.4,
};
const middle = new Vector3();

/** Filled as far as `progress`. */
export const layDanger = (ground: ShapeBatch, cloth: Cloth, progress: number): void =>
  cloth.draw(ground.brush('danger', DANGER, 1.8, 1, progress, rimOf(cloth.radius)));

/** In a batch that is drawn after grounds and bursts, so that no friendly glow hides its edge. */
export const outline = (late: ShapeBatch, cloth: Cloth): void =>
  cloth.draw(late.brush('edge', DANGER, 1.8, 1, -LINING, LATE_RIM * rimOf(cloth.radius)));

export class GroundZones {
  readonly zones;
  /** Kept apart, so that no crowd of friendly spells can push a warning out. */
  readonly dangers;
  /** Whether this one's areas hurt the player. */
  threatens: (sourceId: Id) => boolean = () => false;

  constructor(
    private readonly groundAt: GroundAt,
    private readonly emitter: VfxEmitter,
  ) {
    this.zones = new Slots(12, () => ({
      cloth: new Cloth(groundAt),
      spec: null as SpellVisual | null,
      sourceId: -1,
      hole: 0,
      vx: 0,
      vz: 0,
      speed: 0,
      travels: false,
    }));
    this.dangers = new Slots(8, () => ({ cloth: new Cloth(groundAt), sourceId: -1 }));
  }

  /** Begins the area, or lets the one that is there last `seconds` longer. True when it is new. */
  keep(spec: SpellVisual, sourceId: Id, at: Point, radius: number, seconds: number, innerRadius = 0): boolean {
    if (this.renew(spec, at, seconds)) return false;
    // Smoke hurts nobody.
    const zone = this.zones.take(seconds, 0, spec.zone !== 'smoke' && this.threatens(sourceId));
    Object.assign(zone, { spec, sourceId, hole: innerRadius / radius, travels: false }).cloth.lay(at.x, at.z, radius);
    return true;
  }

  /** For who asks in every frame: he puts out no other area, or in a crowd all would take turns and none be seen. */
  keepIfRoom(spec: SpellVisual, sourceId: Id, at: Point, radius: number, seconds: number): void {
    if (this.zones.peek().active) this.renew(spec, at, seconds);
    else this.keep(spec, sourceId, at, radius, seconds);
  }

  private renew(spec: SpellVisual, at: Point, seconds: number): boolean {
    for (const zone of this.zones.all) {
      if (!zone.active || zone.spec !== spec || distXZ(zone.cloth, at) > SAME_SPOT) continue;
      zone.life = Math.max(zone.life, zone.age + seconds);
      return true;
    }
    return false;
  }

  /** An area that rolls along, with a whirl of ice at its heart. */
  launch(spec: SpellVisual, sourceId: Id, at: Point, radius: number, seconds: number, heading: Point): void {
    const zone = this.zones.take(seconds);
    Object.assign(zone, { spec, sourceId, hole: 0, travels: true, vx: heading.x, vz: heading.z, speed: 1 }).cloth.lay(
      at.x,
      at.z,
      radius,
    );
  }

  setRolling(sourceId: Id, { x, z }: Point, rolling: boolean): void {
    for (const zone of this.zones.all) {
      if (!zone.active || !zone.travels || zone.sourceId !== sourceId) continue;
      zone.speed = rolling ? 1 : 0;
      zone.cloth.lay(x, z, zone.cloth.radius);
    }
  }

  /** A circle that fills until the blow falls. */
  warn(sourceId: Id, { x, z }: Point, radius: number, seconds: number): void {
    const danger = this.dangers.take(seconds);
    danger.sourceId = sourceId;
    danger.cloth.lay(x, z, radius);
  }

  /** The blows that this one was about to strike won't fall. */
  callOff(sourceId: Id): void {
    for (const danger of this.dangers.all) if (danger.sourceId === sourceId) danger.active = false;
  }

  /** The one that lies there, or that rolls for this caster. */
  end(spec: SpellVisual, sourceId: Id, at: Point): void {
    for (const zone of this.zones.all) {
      const isMeant = zone.travels ? zone.sourceId === sourceId : distXZ(zone.cloth, at) <= SAME_SPOT;
      if (zone.spec === spec && isMeant) zone.active = false;
    }
  }

  endOf(sourceId: Id): void {
    for (const area of [...this.zones.all, ...this.dangers.all]) if (area.sourceId === sourceId) area.active = false;
  }

  update(dt: number, stage: ZoneStage): void {
    const { ground } = stage;
    for (const danger of this.dangers.all) {
      if (lives(danger, dt)) layDanger(ground, danger.cloth, danger.age / danger.life);
    }
    let standing = 0;
    for (const zone of this.zones.all) {
      const { cloth, spec, hole } = zone;
      if (!lives(zone, dt) || !spec) continue;
      if (zone.travels)
        cloth.lay(cloth.x + zone.vx * zone.speed * dt, cloth.z + zone.vz * zone.speed * dt, cloth.radius);
      const alpha = Math.min(1, zone.age / FADE_SECONDS, (zone.life - zone.age) / FADE_SECONDS);
      const stand = spec.zone && zoneBodies()?.ZONE_BODIES[spec.zone];
      if (stand && !zone.travels && standing++ < MOST_STANDING) {
        stand(stage, zone, spec, alpha);
        continue;
      }
      cloth.draw(ground.brush('zone', spec.color, 1.6, alpha, hole, cloth.radius));
      if (hole === 0)
        cloth.draw(
          ground.brush(
            'decal',
            spec.color,
            1.3,
            0.5 * alpha,
            0,
            decalCells[spec.decal ?? PALETTES[spec.palette].decal],
          ),
        );
      middle.set(cloth.x, this.groundAt(cloth.x, cloth.z), cloth.z);
      if (zone.travels) this.emitter.stream(ORB, middle, spec, dt);
      else this.emitter.stream(WEATHER[spec.zone ?? 'rise'] ?? RISING, middle, spec, dt * cloth.radius, cloth.radius);
    }
  }

  outlineDangers(late: ShapeBatch): void {
    for (const { active, cloth } of this.dangers.all) if (active) outline(late, cloth);
    for (const { active, precious, cloth } of this.zones.all) if (active && precious) outline(late, cloth);
  }

  clear(): void {
    this.zones.clear();
    this.dangers.clear();
  }
}
