// Aids that lie on the ground: the circle where an area spell will land, and the cone of one that is being charged.
import { Color, Vector3 } from 'three';
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import { type EffectOf, findEffect } from '../../../game/content/abilities/effect';
import type { Point } from '../../../game/content/shared/geometry';
import { clamp, FULL_TURN, lerp } from '../../../game/content/shared/numbers';
import type { Entity } from '../../../game/sim/world/entity';
import { between, jitter } from '../chance';
import { Cloth, drapeSector, type Sector } from '../draw/drape';
import type { ShapeBatch } from '../draw/shapeBatch';
import type { GroundAt } from '../host';
import { lives, Slots } from '../pools/slots';
import type { Look, VfxEmitter } from '../vfxEmitter';
import { schoolLook } from '../visuals/palettes';

export interface GroundAim extends Point {
  radius: number;
  school: string;
  /** The point is held at the edge of the ability's range. */
  dimmed: boolean;
}

const PULSE_HERTZ = 0.8;
const LINE_YARDS = 0.09;

export class GroundAimReticle {
  private readonly cloth: Cloth;
  private shown = false;
  private dimmed = false;
  private colour = 0;
  private elapsed = 0;

  constructor(groundAt: GroundAt) {
    this.cloth = new Cloth(groundAt);
  }

  setAim(aim: GroundAim | null): void {
    this.shown = aim !== null && aim.radius > 0;
    if (!aim) return;
    this.cloth.lay(aim.x, aim.z, aim.radius);
    this.dimmed = aim.dimmed;
    this.colour = schoolLook(aim.school).color;
  }

  update(dt: number, ground: ShapeBatch): void {
    if (!this.shown) return;
    this.elapsed += Math.max(0, dt);
    const alpha = (0.85 + 0.15 * Math.sin(FULL_TURN * PULSE_HERTZ * this.elapsed)) * (this.dimmed ? 0.45 : 1);
    this.cloth.draw(ground.brush('reticle', this.colour, 1.8, alpha, 0, LINE_YARDS / this.cloth.radius));
  }
}

type Cone = EffectOf<'empoweredCone'>;

export function coneOf(abilityId: string | null): Cone | undefined {
  const def = abilityId === null ? undefined : abilityDefs[abilityId];
  return def && findEffect(def.effects, 'empoweredCone');
}

const RELEASE_SECONDS = 0.55;
const EASE_SECONDS = 0.1;
const SHEETS = 3;
const BREATH_PARTICLES = 70;
const mouth = new Vector3();
const tint = new Color();

export class GlacialFrontVisual {
  readonly slots = new Slots(4, () => ({ x: 0, z: 0, facing: 0, arc: 0, range: 1, level: 1, colour: 0, accent: 0 }));
  private readonly preview: Sector = { x: 0, z: 0, facing: 0, arc: 0 };
  private reach = 0;

  constructor(
    private readonly groundAt: GroundAt,
    private readonly emitter: VfxEmitter,
  ) {}

  /** Shows what letting go now would hit. */
  updateCharge(
    { castingAbility, castTotal, castRemaining }: Entity,
    at: Point,
    facing: number,
    dt: number,
    ground: ShapeBatch,
  ): void {
    const cone = coneOf(castingAbility);
    if (!cone || !castingAbility || castTotal <= 0) {
      this.reach = 0;
      return;
    }
    const { stages } = cone;
    const stage = clamp(Math.floor((1 - castRemaining / castTotal) * stages.length), 1, stages.length);
    const { range, angle = cone.angle } = stages[stage - 1];
    const { color, accent } = schoolLook(abilityDefs[castingAbility].school);
    const { preview } = this;
    preview.x = at.x;
    preview.z = at.z;
    preview.facing = facing;
    preview.arc = angle;
    this.reach = lerp(this.reach, range, 1 - Math.exp((-3 * Math.max(0, dt)) / EASE_SECONDS));
    drapeSector(ground.brush('sector', color, 1.6, 1, 0.17 + 0.035 * stage), this.groundAt, preview, 0, this.reach);
    ground.brush('sector', accent, 1.6, 0.6, 0.5);
    // A cone that also grows wider never had its last edge where that would lie now.
    for (let k = 0; k < stage - 1; k++)
      if (stages[k].angle === undefined)
        drapeSector(ground, this.groundAt, preview, stages[k].range - 0.12, stages[k].range);
  }

  /** A front that runs out over the sector; a higher level makes it denser. */
  wave(sector: Sector, range: number, level: number, { color, accent }: Look): void {
    Object.assign(this.slots.take(RELEASE_SECONDS), sector, { range, level, colour: color, accent });
  }

  spawn(at: Point, facing: number, cone: Cone, level: number, look: Look): void {
    const { range, angle: arc = cone.angle } = cone.stages[clamp(level, 1, cone.stages.length) - 1];
    this.wave({ x: at.x, z: at.z, facing, arc }, range, level, look);
    mouth.set(at.x, this.groundAt(at.x, at.z) + 1.1, at.z);
    for (let k = this.emitter.scaledCount(BREATH_PARTICLES); k > 0; k--) {
      const heading = facing + jitter((arc * Math.PI) / 360);
      const speed = (between(0.3, 1) * range) / RELEASE_SECONDS;
      tint.setHex(k % 2 ? look.color : look.accent).multiplyScalar(1.6);
      this.emitter.spawn(
        mouth,
        speed * Math.sin(heading),
        jitter(1.2),
        speed * Math.cos(heading),
        tint,
        between(0.5, 1.2),
        RELEASE_SECONDS,
        0,
        look.mote,
      );
    }
  }

  update(dt: number, ground: ShapeBatch): void {
    for (const burst of this.slots.all) {
      if (!lives(burst, Math.max(0, dt))) continue;
      const share = burst.age / burst.life;
      const reach = burst.range * (1 - (1 - share) ** 3);
      for (let sheet = 0; sheet < SHEETS; sheet++) {
        const alpha = (1 - clamp(1.2 * share - 0.1 * sheet, 0, 1)) * (0.9 - 0.13 * sheet) * (0.7 + 0.075 * burst.level);
        ground.brush('wave', sheet === 0 ? burst.accent : burst.colour, 1.7, alpha, 0, 0.3 * sheet);
        drapeSector(ground, this.groundAt, burst, 0.72 * reach, reach, 0.12 + 0.2 * sheet);
      }
    }
  }
}
