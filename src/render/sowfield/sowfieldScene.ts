// All that is drawn for the ball game: its ground, the ball's traces, the rings of the two sides and their fireworks.

import { valeCupBallId } from '../../game/content/contests/ball';
import { valeCupCrestById } from '../../game/content/contests/crests';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import type { Id } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import { groundHeight } from '../../game/content/terrain/height';
import type { ValeCupInfo } from '../../game/sim/world/views';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import { daylightUniforms } from '../assets/air';
import { disposeTree } from '../assets/materials';
import { attachGated } from '../compiling';
import { dressingModel, loadDressingModels } from '../dressing/dressingModels';
import { nightLooks } from '../dressing/nightLooks';
import { lightSite, registerLightAnchors } from '../look/nightLights';
import { inCategory } from '../measuring/renderCategory';
import type { Frame, Stage } from '../stage';
import { ValeCupBallDust, ValeCupBallTrail } from './ballMotes';
import { BALL_RADIUS, updateValeCupBall } from './cupBall';
import { buildPracticeMeadow } from './practiceMeadow';
import { buildValeCupTeamRings, type ValeCupTeamRings } from './teamRings';
import { SOWFIELD_KIT, ValeCupStadium } from './valeCupStadium';

export type FireworkBurst = (at: Pos, colours: readonly number[], count: number, scale: number) => void;

interface Firework {
  at: number;
  x: number;
  z: number;
  colors: readonly number[];
}

const FIREWORKS = { behind: 16, goal: 6, end: 12, apart: 0.38, count: 46, scale: 1.15, height: 9, spread: 4 };
const LIGHTS = 'sowfield';
const BALL_LOOK_FRAMES = 12;

interface SeenBall {
  id: Id;
  lastX: number;
  lastZ: number;
}

export class SowfieldScene {
  private readonly stadium: ValeCupStadium;
  hasMeadow = false;
  private meadow: Promise<void> | null = null;
  private valeCupBallDust: ValeCupBallDust | null = null;
  private valeCupBallTrail: ValeCupBallTrail | null = null;
  private rings: ValeCupTeamRings | null = null;
  private readonly vcupFireworks: Firework[] = [];
  private readonly balls: SeenBall[] = [];
  private disposed = false;

  static async build(stage: Stage, burst: FireworkBurst): Promise<SowfieldScene> {
    await loadDressingModels([SOWFIELD_KIT]);
    const kit = dressingModel(SOWFIELD_KIT);
    if (!kit) throw new Error('The Sowfield has no model');
    return new SowfieldScene(stage, burst, new ValeCupStadium(kit));
  }

  private constructor(
    private readonly stage: Stage,
    private readonly burst: FireworkBurst,
    stadium: ValeCupStadium,
  ) {
    this.stadium = stadium;
    const { root, lamps } = stadium;
    registerLightAnchors(
      LIGHTS,
      lamps.map(({ x, y, z }) => lightSite(x, y, z, nightLooks.gateLantern)),
    );
    attachGated(
      stage.scene,
      inCategory('props', root),
      (group) => stage.compileGate(group),
      () => this.disposed,
    ).catch(() => {}); // it has gone again
  }

  /** Whether all that it needs has come. */
  get isShown(): boolean {
    return this.stadium.root.visible;
  }

  /** What lies round a practice pitch, for the first who practises. */
  growMeadow(): Promise<void> {
    this.meadow ??= buildPracticeMeadow().then(async (meadow) => {
      await this.stage.compileGate(meadow).catch(() => {});
      if (this.disposed) disposeTree(meadow);
      else this.stadium.addMeadow(meadow);
      this.hasMeadow = true;
    });
    return this.meadow;
  }

  sync(frame: Frame, info: ValeCupInfo | null): void {
    const { stage, stadium } = this;
    const { focus, time, dt } = frame;
    stadium.update(focus.x, focus.z, time, info);
    stadium.updateShadowVisibility(stage.camera, daylightUniforms.uSunward.value, stage.profile.shadowMap > 0);
    stadium.crowd.update(frame, Boolean(info?.live));
    this.followBalls(frame);
    const match = info?.match ?? info?.spectate ?? null;
    if (match && !this.rings) {
      this.rings = buildValeCupTeamRings();
      stage.scene.add(inCategory('vfx', this.rings.group));
    }
    this.rings?.update(match, time, dt, !stage.lowGfx, this.groundAt, stage.views);
    this.tickValeCupFx(dt, time);
  }

  celebrate({ team, nationA, nationB, x, z }: WorldEventOf<'vcupGoal'>, time: number): void {
    const goal = team === 'A' ? SOWFIELD.goals.east : SOWFIELD.goals.west;
    const mouthX = x - SOWFIELD.centre.x + goal.x - goal.outward;
    const nation = team === 'A' ? nationA : nationB;
    this.stadium.crowd.cheer();
    this.light(FIREWORKS.goal, mouthX + FIREWORKS.behind * goal.outward, z, nation, time, 9);
    this.rings?.flashGoal(mouthX, z, valeCupCrestById(nation)?.primary ?? 0xffffff, this.groundAt);
  }

  /** Over the whole ground, for the winners. */
  crown({ winner, nationA, nationB, x, z }: WorldEventOf<'vcupEnd'>, time: number): void {
    if (winner) this.light(FIREWORKS.end, x, z, winner === 'A' ? nationA : nationB, time, 26);
  }

  dispose(): void {
    this.disposed = true;
    registerLightAnchors(LIGHTS, []);
    disposeTree(this.stadium.root.removeFromParent());
    this.valeCupBallDust?.dispose();
    this.valeCupBallTrail?.dispose();
    this.rings?.dispose();
  }

  private readonly groundAt = (x: number, z: number): number => groundHeight(x, z, this.stage.seed);

  private light(count: number, x: number, z: number, nation: string, time: number, spread: number): void {
    const crest = valeCupCrestById(nation);
    const colors = crest ? [crest.primary, crest.secondary] : [];
    for (let k = 0; k < count; k++) {
      const aside = spread * (Math.random() - 0.5) * 2;
      this.vcupFireworks.push({ at: time + FIREWORKS.apart * k, x: x + 0.4 * aside, z: z + aside, colors });
    }
  }

  private tickValeCupFx(dt: number, time: number): void {
    this.valeCupBallDust?.update(dt);
    this.valeCupBallTrail?.update(dt);
    const { vcupFireworks } = this;
    for (let k = vcupFireworks.length - 1; k >= 0; k--) {
      const { at, x, z, colors } = vcupFireworks[k];
      if (at > time) continue;
      vcupFireworks.splice(k, 1);
      const y = this.groundAt(x, z) + FIREWORKS.height + FIREWORKS.spread * Math.random();
      this.burst({ x, y, z }, colors, FIREWORKS.count, FIREWORKS.scale);
    }
  }

  private followBalls({ index, dt }: Frame): void {
    const { stage, balls } = this;
    if (index % BALL_LOOK_FRAMES === 0) {
      for (const { entity, group } of stage.views.values()) {
        if (entity.templateId !== valeCupBallId || balls.some(({ id }) => id === entity.id)) continue;
        balls.push({ id: entity.id, lastX: group.position.x, lastZ: group.position.z });
      }
    }
    for (let k = balls.length - 1; k >= 0; k--) {
      const view = stage.views.get(balls[k].id);
      if (view?.entity.templateId !== valeCupBallId) {
        balls.splice(k, 1);
        continue;
      }
      const { dust, trail } = this.traces();
      updateValeCupBall(view, balls[k], dt, stage.seed, dust, trail);
    }
  }

  private traces(): { dust: ValeCupBallDust; trail: ValeCupBallTrail } {
    const { scene } = this.stage;
    if (!this.valeCupBallDust || !this.valeCupBallTrail) {
      this.valeCupBallDust = new ValeCupBallDust();
      this.valeCupBallTrail = new ValeCupBallTrail(BALL_RADIUS);
      scene.add(inCategory('vfx', this.valeCupBallDust.group), inCategory('vfx', this.valeCupBallTrail.group));
    }
    return { dust: this.valeCupBallDust, trail: this.valeCupBallTrail };
  }
}
