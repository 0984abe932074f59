// What is drawn of a match on the battleground or in the maze. It is fetched with the first of its kind, and the field's
// art already while one waits in its queue.

import type { Group } from 'three';
import { loadFieldGround } from '../../game/content/contests/field/loadField';
import { onDemand } from '../../game/files/onDemand';
import type { BattlegroundMatchView, DevuMatchView } from '../../game/sim/world/views';
import { inCategory } from '../measuring/renderCategory';
import type { Frame, PictureSystem, Stage } from '../stage';
import type { DevuArenaMarkers } from './devuArenaMarkers';
import type { BattlegroundMarkerVisuals, MarkerEffects } from './fieldMarkers';

/** Frames between two looks at what is being played. */
const LOOK_FRAMES = { playing: 4, idle: 20 };

export class ContestSigns implements PictureSystem {
  private battle: BattlegroundMatchView | null = null;
  private devu: DevuMatchView | null = null;
  private field: BattlegroundMarkerVisuals | null = null;
  private maze: DevuArenaMarkers | null = null;
  private readonly fetchField = onDemand('the markers of the battleground', async () => {
    const { BattlegroundMarkerVisuals } = await import('./fieldMarkers');
    return this.stageUp(new BattlegroundMarkerVisuals(this.stage, this.effects));
  });
  private readonly fetchFieldArt = onDemand('the art of the battleground', async () => {
    await loadFieldGround();
    await (await import('../interiors/battleground/buildBattlegroundField')).prepareField();
    return true;
  });
  private readonly fetchMaze = onDemand('the markers of the maze', async () => {
    const { DevuArenaMarkers } = await import('./devuArenaMarkers');
    return this.stageUp(new DevuArenaMarkers());
  });

  constructor(
    private readonly stage: Stage,
    private readonly effects: MarkerEffects,
  ) {}

  sync({ index, time }: Frame): void {
    if (index % (this.battle || this.devu ? LOOK_FRAMES.playing : LOOK_FRAMES.idle) === 0) {
      this.look();
      this.field?.show(this.battle, time);
    }
    this.field?.update();
    this.maze?.update(this.devu, this.stage.views, time);
  }

  dispose(): void {
    this.field?.dispose();
    this.maze?.dispose();
  }

  private look(): void {
    const { bgInfo, arenaInfo } = this.stage.sim;
    this.battle = bgInfo?.match ?? null;
    this.devu = arenaInfo?.match?.devu ?? null;
    if (bgInfo?.queued || bgInfo?.proposal || this.battle) {
      this.field ??= this.fetchField();
      this.fetchFieldArt();
    }
    if (this.devu) this.maze ??= this.fetchMaze();
  }

  /** Its programs are linked before anything of it is shown. What fails there costs a hitch, and no more. */
  private async stageUp<Signs extends { group: Group }>(signs: Signs): Promise<Signs> {
    this.stage.scene.add(inCategory('vfx', signs.group));
    await this.stage.compileGate(signs.group).catch(() => {});
    return signs;
  }
}
