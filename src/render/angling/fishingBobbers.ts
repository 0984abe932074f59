import {
  BufferAttribute,
  BufferGeometry,
  ConeGeometry,
  Group,
  InstancedMesh,
  LineBasicMaterial,
  LineSegments,
  Matrix4,
  SphereGeometry,
  Vector3,
} from 'three';
import { CAST_FISHING, type Id } from '../../game/content/shared/constants';
import { findWaterPoint } from '../../game/sim/professions/waterPoint';
import { createWorldMaterial } from '../assets/materials';
import type { EntityView } from '../entityView';
import type { Stage } from '../stage';
import type { Splash } from './ripples';

const MOST = 24; // bobbers drawn at once
const SINK = { seconds: 0.45, speed: 1.2, leastScale: 0.2 };
const IDLE = { rest: 0.02, rate: 2.2, swing: 0.03, splashEvery: 2.4, strength: 0.2 };
const BITING = { rest: -0.16, rate: 15, swing: 0.11, splashEvery: 0.38, strength: 0.38 };
const CAP_HEIGHT = 0.1; // yards above the float
const LINE_STEPS = 10;
/** Of its length; a fish pulls it straight. */
const LINE_SAG = 0.09;

interface Bobber {
  readonly at: Vector3;
  readonly phase: number;
  biting: boolean;
  splashTimer: number;
  /** Seconds left; 0 while the line is out. */
  sinkTimer: number;
  afloat: boolean;
}

const matrix = new Matrix4();
const tip = new Vector3();
const point = new Vector3();

/** A bobber on the water before everybody who fishes, where the rules put his hook, and the line to his rod. */
export class FishingBobbers {
  readonly group = new Group();
  private readonly bobbers = new Map<Id, Bobber>();
  private readonly parts = [
    new InstancedMesh(new SphereGeometry(0.13, 10, 7), createWorldMaterial({ color: 0xf5f0e6, roughness: 0.5 }), MOST),
    new InstancedMesh(
      new ConeGeometry(0.115, 0.26, 10).translate(0, CAP_HEIGHT + 0.08, 0),
      createWorldMaterial({ color: 0xc93a2e, roughness: 0.5 }),
      MOST,
    ),
  ];
  private readonly linePoints = new BufferAttribute(new Float32Array(MOST * LINE_STEPS * 2 * 3), 3);
  private readonly lines = new LineSegments(
    new BufferGeometry().setAttribute('position', this.linePoints),
    new LineBasicMaterial({ color: 0xe8e2cf }),
  );
  private clock = 0;
  private drawn = 0;
  private linePointCount = 0;

  constructor(
    private readonly stage: Pick<Stage, 'seed' | 'views'>,
    private readonly splash: Splash,
  ) {
    this.group.name = 'bobbers';
    this.group.add(...this.parts, this.lines);
    for (const part of this.group.children) part.frustumCulled = false;
  }

  bite(fisherId: Id): void {
    const bobber = this.bobbers.get(fisherId);
    if (!bobber || bobber.sinkTimer > 0) return;
    bobber.biting = true;
    bobber.splashTimer = 0;
    this.splash(bobber.at.x, bobber.at.z, 0.34, 0.65);
  }

  update(dt: number): void {
    const { views } = this.stage;
    this.clock += dt;
    this.drawn = this.linePointCount = 0;
    for (const view of views.values()) if (isFishing(view)) this.float(view, dt);
    if (this.bobbers.size > 0)
      for (const [id, bobber] of this.bobbers) if (!isFishing(views.get(id))) this.sink(id, bobber, dt);

    this.group.visible = this.drawn > 0;
    if (!this.group.visible) return;
    for (const part of this.parts) {
      part.count = this.drawn;
      part.instanceMatrix.needsUpdate = true;
    }
    this.lines.geometry.setDrawRange(0, this.linePointCount);
    this.linePoints.needsUpdate = true;
  }

  private spawn(id: Id): Bobber {
    const bobber = {
      at: new Vector3(),
      phase: (id % 17) * 0.37,
      biting: false,
      splashTimer: 0,
      sinkTimer: 0,
      afloat: false,
    };
    this.bobbers.set(id, bobber);
    return bobber;
  }

  private float({ entity, visual }: EntityView, dt: number): void {
    const bobber = this.bobbers.get(entity.id) ?? this.spawn(entity.id);
    const { at } = bobber;
    const lands = !bobber.afloat || bobber.sinkTimer > 0;
    bobber.sinkTimer = 0;
    bobber.afloat = findWaterPoint(at, entity.pos, entity.facing, this.stage.seed);
    if (!bobber.afloat || this.drawn === MOST) return;
    if (lands) this.splash(at.x, at.z, 0.3, 0.5);

    const motion = bobber.biting ? BITING : IDLE;
    at.y += motion.rest + Math.sin(this.clock * motion.rate + bobber.phase) * motion.swing;
    bobber.splashTimer += dt;
    if (bobber.splashTimer >= motion.splashEvery) {
      bobber.splashTimer %= motion.splashEvery;
      this.splash(at.x, at.z, 0.3, motion.strength);
    }
    this.draw(at, 1);
    if (visual?.toolTip(tip)) this.drawLine(at, bobber.biting ? 0 : LINE_SAG);
  }

  private sink(id: Id, bobber: Bobber, dt: number): void {
    const { at } = bobber;
    if (bobber.sinkTimer === 0) {
      bobber.sinkTimer = SINK.seconds;
      bobber.biting = false;
      if (bobber.afloat) this.splash(at.x, at.z, 0.3, 0.35);
    }
    bobber.sinkTimer -= dt;
    at.y -= SINK.speed * dt;
    if (bobber.sinkTimer <= 0 || !bobber.afloat) this.bobbers.delete(id);
    else if (this.drawn < MOST) this.draw(at, Math.max(SINK.leastScale, bobber.sinkTimer / SINK.seconds));
  }

  private draw(at: Vector3, scale: number): void {
    matrix.makeScale(scale, scale, scale).setPosition(at);
    for (const part of this.parts) part.setMatrixAt(this.drawn, matrix);
    this.drawn++;
  }

  /** From `tip` down to the bobber, as pairs of points. */
  private drawLine(to: Vector3, sag: number): void {
    const droop = 4 * sag * tip.distanceTo(to);
    for (let end = 1; end <= 2 * LINE_STEPS; end++) {
      const share = Math.floor(end / 2) / LINE_STEPS;
      point.lerpVectors(tip, to, share);
      const y = Math.max(to.y + 2 * CAP_HEIGHT, point.y - droop * share * (1 - share));
      this.linePoints.setXYZ(this.linePointCount++, point.x, y, point.z);
    }
  }
}

function isFishing(view: EntityView | undefined): boolean {
  return view?.entity.castingAbility === CAST_FISHING && !view.entity.dead;
}
