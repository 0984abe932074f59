// What is drawn of a match on the battleground or in the maze. It is fetched with the first of its kind, and the field's
// art already while one waits in its queue.

import type { Group } from 'three';
import { loadFieldGround } from '../../game/content/contests/field/loadField';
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
  private readonly asked = new Set<string>();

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
      this.fetch('field markers', async () => {
        const { BattlegroundMarkerVisuals } = await import('./fieldMarkers');
        const field = new BattlegroundMarkerVisuals(this.stage, this.effects);
        await this.stageUp(field.group);
        this.field = field;
      });
      this.fetch('field art', async () => {
        await loadFieldGround();
        await (await import('../interiors/battleground/buildBattlegroundField')).prepareField();
      });
    }
    if (this.devu) {
      this.fetch('maze markers', async () => {
        const { DevuArenaMarkers } = await import('./devuArenaMarkers');
        const maze = new DevuArenaMarkers();
        await this.stageUp(maze.group);
        this.maze = maze;
      });
    }
  }

  /** Its programs are linked before anything of it is shown. */
  private async stageUp(group: Group): Promise<void> {
    this.stage.scene.add(inCategory('vfx', group));
    await this.stage.compileGate(group);
  }

  /** What fails is asked for again at the next look. */
  private fetch(name: string, load: () => Promise<void>): void {
    if (this.asked.has(name)) return;
    this.asked.add(name);
    load().catch(() => this.asked.delete(name));
  }
}
