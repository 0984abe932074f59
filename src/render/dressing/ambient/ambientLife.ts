import { Group } from 'three';
import { disposeTree } from '../../assets/materials';
import { inCategory } from '../../measuring/renderCategory';
import type { Frame, PictureSystem, Stage } from '../../stage';
import { buildBirds } from './birds';
import { buildMobNightGlow } from './mobNightGlow';
import { buildNightAccents } from './nightAccents';
import { buildNightMotes } from './nightMotes';

/** Birds, motes, and at night toadstools, fireflies and the glow under creatures: wherever in the open world the player is. */
export class AmbientLife implements PictureSystem {
  private readonly group = Object.assign(new Group(), { name: 'ambient-life' });
  private readonly birds;
  private readonly motes;
  private readonly accents;
  private readonly glow;

  constructor(private readonly stage: Stage) {
    const { seed, lowGfx } = stage;
    this.birds = buildBirds(seed, lowGfx ? 6 : 14);
    this.motes = buildNightMotes(seed, lowGfx ? 30 : 80, lowGfx ? 0.46 : 0.3);
    this.accents = buildNightAccents(seed, lowGfx ? 26 : 70);
    this.glow = buildMobNightGlow(seed);
    inCategory('props', this.group).add(this.birds.group, this.motes.group, this.accents.group, this.glow.group);
    stage.scene.add(this.group);
  }

  sync({ outdoors, focus, time, dt, nightAmount, lampGlow, reducedMotion }: Frame): void {
    this.group.visible = outdoors;
    if (!outdoors) return;
    this.birds.update(focus.x, focus.y, focus.z, dt);
    this.motes.update(focus.x, focus.z, reducedMotion ? 0 : dt);
    this.accents.update(nightAmount, time, reducedMotion ? 0 : dt, focus.x, focus.z);
    this.glow.emit(this.stage.views, this.stage.sim.entities, focus.x, focus.z, lampGlow);
  }

  dispose(): void {
    disposeTree(this.group.removeFromParent());
  }
}
