import { Group } from 'three';
import { isInPaddock } from '../../game/content/riding/course';
import { groundHeight } from '../../game/content/terrain/height';
import { onDemand } from '../../game/files/onDemand';
import { mayRace } from '../../game/sim/riding/race';
import { disposeTree } from '../assets/materials';
import { inCategory } from '../measuring/renderCategory';
import type { Frame, PictureSystem, Stage } from '../stage';
import type { JumpCourseRibbon } from './jumpCourseRibbon';
import type { RidingLessonPad } from './ridingLessonPad';

const padCode = onDemand('the start of the race', () => import('./ridingLessonPad'));
const ribbonCode = onDemand('the course of the race', () => import('./jumpCourseRibbon'));
const IN_SIGHT = 60; // yards beyond the paddock's fence

/** What shows a rider the start and the course. Built when he first comes near the paddock. */
export class RaceMarks implements PictureSystem {
  private readonly root = new Group();
  private marks: { pad: RidingLessonPad; ribbon: JumpCourseRibbon } | null = null;
  private compiled = false;

  constructor(private readonly stage: Stage) {}

  sync({ focus, time, dt }: Frame): void {
    const { sim } = this.stage;
    const near = isInPaddock(focus, IN_SIGHT);
    this.root.visible = near && this.compiled;
    if (!near) return;
    this.marks ??= this.build();
    if (!this.marks) return;
    const race = sim.mountRaceView;
    this.marks.pad.update(!race && mayRace(sim.player, sim), time);
    this.marks.ribbon.update(race, time, dt);
  }

  dispose(): void {
    this.marks?.ribbon.dispose();
    disposeTree(this.root.removeFromParent());
  }

  private build() {
    const { root, stage } = this;
    const [pad, ribbon] = [padCode(), ribbonCode()];
    if (!pad || !ribbon) return null;
    const groundAt = (x: number, z: number) => groundHeight(x, z, stage.seed);
    const marks = { pad: new pad.RidingLessonPad(root, groundAt), ribbon: new ribbon.JumpCourseRibbon(root, groundAt) };
    stage.scene.add(inCategory('props', root));
    void stage.compileGate(root).then(() => {
      this.compiled = true;
    });
    return marks;
  }
}
