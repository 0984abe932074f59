import { Group } from 'three';
import type { Pos } from '../../game/content/shared/geometry';
import { currentWaterLevel } from '../../game/content/terrain/water';
import { disposeTree } from '../assets/materials';
import { inCategory } from '../measuring/renderCategory';
import type { Frame, Stage } from '../stage';
import { FishingBobbers } from './fishingBobbers';
import { FishSchool } from './fishSchool';
import { Ripples, type Splash } from './ripples';

/** Below this strength a splash only rings the water. */
const SPRAYS_FROM = 0.36;

/** Fish and bobbers, and the rings that both leave on the water. */
export class Waterside {
  readonly bobbers: FishingBobbers;
  private readonly root = new Group();
  private readonly ripples = new Ripples();
  private readonly school: FishSchool;
  private compiled = false;

  constructor(stage: Stage, spray: (at: Pos, strength: number) => void) {
    const at = { x: 0, y: 0, z: 0 };
    const splash: Splash = (x, z, size, strength) => {
      at.x = x;
      at.y = currentWaterLevel();
      at.z = z;
      this.ripples.add(at, size, strength);
      if (strength >= SPRAYS_FROM) spray(at, strength);
    };
    this.school = new FishSchool(stage, splash);
    this.bobbers = new FishingBobbers(stage, splash);
    this.root.name = 'waterside';
    this.root.visible = false;
    inCategory('water', this.root).add(this.school.group, this.bobbers.group, this.ripples.mesh);
    stage.scene.add(this.root);
    void stage.compileGate(this.root).then(() => {
      this.compiled = true;
    });
  }

  sync({ focus, dt, outdoors, nightAmount }: Frame): void {
    this.root.visible = this.compiled && outdoors;
    if (!this.root.visible) return;
    this.school.update(focus, dt);
    this.bobbers.update(dt);
    this.ripples.update(dt, nightAmount);
  }

  dispose(): void {
    this.school.dispose();
    disposeTree(this.root.removeFromParent());
  }
}
