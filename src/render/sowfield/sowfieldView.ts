import { hasCustomTopology } from '../../game/content/activeWorld';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import { spaceAt } from '../../game/content/instances/space';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import { smoothstep } from '../../game/content/shared/numbers';
import { createKeyedRetry } from '../../game/files/keyedRetry';
import type { ValeCupInfo } from '../../game/sim/world/views';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import type { Frame, PictureSystem, Stage } from '../stage';
import type { FireworkBurst, SowfieldScene } from './sowfieldScene';

/** Yards from its middle within which the ground is fetched; for who enters the world nearer than `atOnce`, without a step. */
const NEAR = { walking: 280, atOnce: 75 };
const FIRST_STEP = 3; // yards
/** Yards from the centre within which all of the crowd is heard, and beyond which nothing. */
const CROWD = { full: 45, gone: 110 };
const LOOK_FRAMES = 8; // between two looks at the match

const isPracticePitch = (x: number): boolean => spaceAt(x) === 'practicePitch';

/** Fetches the ball game's ground, and all that is drawn there, for who comes near it. */
export class SowfieldView implements PictureSystem {
  private scene: SowfieldScene | null = null;
  private readonly attempts = createKeyedRetry();
  private info: ValeCupInfo | null = null;
  private enteredAt: Point | null = null;
  private time = 0;
  private disposed = false;

  constructor(
    private readonly stage: Stage,
    private readonly burst: FireworkBurst,
  ) {}

  /** One is carried off to a practice pitch from anywhere, and must not see the void that it lies in. */
  get ready(): Promise<void> | undefined {
    return isPracticePitch(this.stage.sim.player.pos.x) ? this.prepareForPractice() : undefined;
  }

  isReadyAt(x: number): boolean {
    return !isPracticePitch(x) || this.scene?.hasMeadow === true;
  }

  get isBuilt(): boolean {
    return this.scene?.isShown ?? false;
  }

  sync(frame: Frame): void {
    this.time = frame.time;
    const { x, z } = frame.focus;
    // A land of its own making has no such ground, and may have anything else there.
    const away = hasCustomTopology() ? Infinity : Math.hypot(x - SOWFIELD.centre.x, z - SOWFIELD.centre.z);
    const practises = isPracticePitch(x);
    if (practises && !this.isReadyAt(x)) void this.prepareForPractice();
    const isNear = away < NEAR.walking || practises;
    if (this.scene) {
      if (frame.index % LOOK_FRAMES === 0) this.info = isNear ? this.stage.sim.cupInfo : null;
      this.scene.sync(frame, this.info);
      return;
    }
    this.enteredAt ??= { x, z };
    const hasWalked = Math.hypot(x - this.enteredAt.x, z - this.enteredAt.z) > FIRST_STEP;
    if (isNear && (hasWalked || away < NEAR.atOnce)) void this.fetch();
  }

  /** Nobody cheers for an empty pitch, nor where one practises. */
  crowdAt(at: Point): number {
    if (!this.info?.live) return 0;
    return 1 - smoothstep(CROWD.full, CROWD.gone, distXZ(at, SOWFIELD.centre));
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

  private prepareForPractice(): Promise<void> {
    return this.attempts.request('the practice pitch', performance.now(), async () => {
      await this.fetch();
      this.info = this.stage.sim.cupInfo;
      await this.scene?.growMeadow();
      return this.scene !== null;
    });
  }

  private fetch(): Promise<void> {
    return this.scene
      ? Promise.resolve()
      : this.attempts.request('the Sowfield', performance.now(), () => this.build());
  }

  private async build(): Promise<boolean> {
    const { SowfieldScene } = await import('./sowfieldScene');
    const scene = await SowfieldScene.build(this.stage, this.burst);
    if (this.disposed) scene.dispose();
    else this.scene = scene;
    return true;
  }
}
