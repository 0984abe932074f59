import { SOWFIELD } from '../../game/content/contests/sowfield';
import { spaceAt } from '../../game/content/instances/space';
import type { ValeCupInfo } from '../../game/sim/world/views';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import type { Frame, PictureSystem, Stage } from '../stage';
import type { FireworkBurst, SowfieldScene } from './sowfieldScene';

/** Yards from its middle within which the ground is fetched; for who enters the world nearer than `atOnce`, without a step. */
const NEAR = { walking: 280, atOnce: 75 };
const FIRST_STEP = 3; // yards
const LOOK_FRAMES = 8; // between two looks at the match

/** Fetches the ball game's ground, and all that is drawn there, for who comes near it. */
export class SowfieldView implements PictureSystem {
  private scene: SowfieldScene | null = null;
  private asked = false;
  private info: ValeCupInfo | null = null;
  private enteredAt: { x: number; z: number } | null = null;
  private time = 0;
  private disposed = false;

  constructor(
    private readonly stage: Stage,
    private readonly burst: FireworkBurst,
  ) {}

  sync(frame: Frame): void {
    this.time = frame.time;
    const { x, z } = frame.focus;
    const away = Math.hypot(x - SOWFIELD.centre.x, z - SOWFIELD.centre.z);
    const isNear = away < NEAR.walking || spaceAt(x) === 'practicePitch';
    if (this.scene) {
      if (frame.index % LOOK_FRAMES === 0) this.info = isNear ? this.stage.sim.cupInfo : null;
      this.scene.sync(frame, this.info);
      return;
    }
    this.enteredAt ??= { x, z };
    const hasWalked = Math.hypot(x - this.enteredAt.x, z - this.enteredAt.z) > FIRST_STEP;
    if (isNear && !this.asked && (hasWalked || away < NEAR.atOnce)) void this.fetch();
  }

  celebrate(goal: WorldEventOf<'vcupGoal'>): void {
    this.scene?.celebrate(goal, this.time);
  }

  crown(end: WorldEventOf<'vcupEnd'>): void {
    this.scene?.crown(end, this.time);
  }

  dispose(): void {
    this.disposed = true;
    this.scene?.dispose();
  }

  private async fetch(): Promise<void> {
    this.asked = true;
    try {
      const { SowfieldScene } = await import('./sowfieldScene');
      const scene = await SowfieldScene.build(this.stage, this.burst);
      if (this.disposed) scene.dispose();
      else this.scene = scene;
    } catch (error) {
      console.error('The Sowfield could not be built', error);
    }
  }
}
