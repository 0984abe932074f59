import type { AudioEngine } from '../game/audio/audioEngine';
import { FootingMap } from '../game/content/terrain/footing';
import type { EntityView } from './entityView';
import type { Frame, PictureSystem, Stage } from './stage';

const EARSHOT = 22; // yards from the player
const OTHERS_GAIN = 0.45;
const WALKING_GAIN = 0.7;
/** Yards of two steps, for a body out of sight, whose legs aren't posed. */
const STRIDE = 4.4;
// Seconds.
const STROKE_EVERY = 0.9;
const SHORTEST_FALL = 0.25;
const LONGEST_FALL = 1;
const SHORTEST_STEP = 0.16;

/** What was last heard of one body. */
interface Walker {
  /** Of the gait, 0 to 1; a foot comes down at 0 and at a half. */
  phase: number;
  airSeconds: number;
  sinceStep: number;
  inWater: boolean;
  frameIndex: number;
}

/** Steps in time with the legs, jumps, landings and swimming. */
export class Footsteps implements PictureSystem {
  private readonly walkers = new WeakMap<EntityView, Walker>();
  readonly footing: FootingMap;

  constructor(
    private readonly stage: Stage,
    private readonly engine: Pick<AudioEngine, 'playAt' | 'footstepsEnabled'>,
  ) {
    this.footing = new FootingMap(stage.seed);
  }

  sync({ dt, index }: Frame): void {
    for (const view of this.stage.views.values()) {
      const { motion, entity } = view;
      if (!view.visual || view.distance > EARSHOT || entity.dead) continue;
      const walker = this.walkers.get(view);
      const inWater = motion.swimming || motion.wading;
      // Who comes into earshot, or back to life, is first heard with his next move.
      if (!walker || ((index - walker.frameIndex) & 0xffff) > 1) {
        this.walkers.set(view, {
          phase: 0,
          airSeconds: motion.airborne ? dt : 0,
          sinceStep: 0,
          inWater,
          frameIndex: index,
        });
        continue;
      }
      walker.sinceStep += dt;
      this.hear(view, walker, inWater, dt);
      walker.airSeconds = motion.airborne ? walker.airSeconds + dt : 0;
      walker.inWater = motion.swimming || (inWater && !motion.airborne);
      walker.frameIndex = index;
    }
  }

  dispose(): void {}

  private hear(view: EntityView, walker: Walker, inWater: boolean, dt: number): void {
    const { motion, entity, group } = view;
    if (motion.airborne) {
      if (walker.airSeconds === 0 && entity.pos.y > entity.prevPos.y) this.play(view, walker, 'move_jump', 1);
    } else if (walker.airSeconds > SHORTEST_FALL) {
      this.play(
        view,
        walker,
        inWater ? 'move_splash' : 'move_land',
        0.6 + 0.6 * Math.min(1, walker.airSeconds / LONGEST_FALL),
      );
    } else if (motion.swimming) {
      if (!walker.inWater) this.play(view, walker, 'move_splash', 0.7);
      else if (motion.moving && walker.sinceStep > STROKE_EVERY)
        this.play(view, walker, 'move_swim', motion.submerged ? 0.5 : 1);
    } else if (motion.moving && !motion.mounted) {
      const posed = view.onScreen ? view.visual?.animator.gaitPhase : null;
      const phase = posed ?? (walker.phase + (motion.speed * dt) / STRIDE) % 1;
      const footfall = phase < 0.5 !== walker.phase < 0.5;
      walker.phase = phase;
      if (!footfall || walker.sinceStep < SHORTEST_STEP || !this.engine.footstepsEnabled) return;
      this.play(view, walker, `foot_${this.footing.at(group.position)}`, motion.running ? 1 : WALKING_GAIN);
    }
  }

  private play({ entity, group }: EntityView, walker: Walker, key: string, gain: number): void {
    const { x, y, z } = group.position;
    walker.sinceStep = 0;
    // A crowd shares one cooldown, and never swallows a step of the player's own.
    if (entity.id === this.stage.sim.playerId) this.engine.playAt(key, x, y, z, { gain, cooldownKey: 'move:own' });
    else this.engine.playAt(key, x, y, z, { gain: gain * OTHERS_GAIN, cooldown: 0.09, cooldownKey: 'move:others' });
  }
}
