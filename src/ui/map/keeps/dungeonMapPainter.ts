import { type KeepInterior, keepInteriors, type StoryId } from '../../../game/content/instances/keepInteriors';
import { artAddress } from '../../../game/files/artAddress';
import { contentText } from '../../../game/language/contentText';
import { translate, translateOptional } from '../../../game/language/translate';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { mapPalette } from '../palette';
import type { Pen } from '../pen';
import { dungeonFloorPlanSvg } from './dungeonFloorPlan';
import { type DungeonMapView, dungeonMinimapView, dungeonWorldMapView } from './dungeonMapView';

/** What sets one castle's maps apart from another's. */
export interface DungeonMapSpec {
  dungeonId: string;
  /** The first word of its pictures' names. */
  plateBase: string;
  titlePrefix: 'lastkeepMap' | 'dawnholdMap';
  planSvg(storyId: StoryId): string;
  buildMinimap(world: GameWorld, size: number, scale: number): DungeonMapView | null;
  buildWorldMap(world: GameWorld, size: number, pad: number): DungeonMapView | null;
}

const viewsOf = (keep: KeepInterior): Pick<DungeonMapSpec, 'planSvg' | 'buildMinimap' | 'buildWorldMap'> => ({
  planSvg: (storyId) => dungeonFloorPlanSvg(keep, storyId),
  buildMinimap: (world, size, scale) => dungeonMinimapView(keep, world, size, scale),
  buildWorldMap: (world, size, pad) => dungeonWorldMapView(keep, world, size, pad),
});

export const lastKeepMapSpec: DungeonMapSpec = {
  dungeonId: 'the_last_keep',
  plateBase: 'lastkeep',
  titlePrefix: 'lastkeepMap',
  ...viewsOf(keepInteriors.lastkeep),
};
export const dawnholdMapSpec: DungeonMapSpec = {
  dungeonId: 'dawnhold_castle',
  plateBase: 'dawnhold',
  titlePrefix: 'dawnholdMap',
  ...viewsOf(keepInteriors.dawnhold),
};

const PIXELS_PER_YARD = 1.5;
/** Of the map window's side; the title stands above the plan. */
const PAD = 0.085;

/** Draws a castle floor by floor. */
export class DungeonMapPainter {
  /** Of the last map: its markers are drawn over it as over every other. */
  shown: DungeonMapView | null = null;
  private readonly plates = new Map<StoryId, HTMLImageElement | 'loading'>();

  constructor(private readonly spec: DungeonMapSpec) {}

  /** Answers the title; empty while the player is elsewhere, and then nothing is drawn. */
  paintMinimap(pen: Pen, world: GameWorld, size: number, zoom: number): string {
    return this.paint(pen, this.spec.buildMinimap(world, size, PIXELS_PER_YARD * zoom));
  }

  paintWorldMap(pen: Pen, world: GameWorld, size: number): string {
    return this.paint(pen, this.spec.buildWorldMap(world, size, Math.round(size * PAD)));
  }

  title(storyId: StoryId): string {
    const { dungeonId, titlePrefix } = this.spec;
    const keep = contentText({ kind: 'dungeon', id: dungeonId, field: 'name' });
    const story = translateOptional(`hudChrome.${titlePrefix}.story.${storyId}`) ?? '';
    return translate(`hudChrome.${titlePrefix}.title`, { keep, story });
  }

  private paint(pen: Pen, view: DungeonMapView | null): string {
    this.shown = view;
    if (!view) return '';
    const { storyId, plate } = view;
    const { size } = view.view;
    pen.fillStyle = mapPalette().semanticDark;
    pen.fillRect(0, 0, size, size);
    const picture = this.plateFor(storyId);
    pen.imageSmoothingEnabled = true;
    pen.imageSmoothingQuality = 'high';
    if (picture) pen.drawImage(picture, plate.mx, plate.my, plate.w, plate.h);
    return this.title(storyId);
  }

  /** Null until it is there. Each is asked for once. */
  private plateFor(storyId: StoryId): HTMLImageElement | null {
    const plate = this.plates.get(storyId);
    if (!plate) {
      this.plates.set(storyId, 'loading');
      void this.loadPlate(storyId);
    }
    return plate && plate !== 'loading' ? plate : null;
  }

  /** The painted picture, else the plan that is drawn from the rooms. */
  private async loadPlate(storyId: StoryId): Promise<void> {
    const { plateBase, planSvg } = this.spec;
    const sources = [
      () => artAddress(`/map_bg/${plateBase}_${storyId}.webp`),
      () => `data:image/svg+xml;charset=utf-8,${encodeURIComponent(planSvg(storyId))}`,
    ];
    for (const source of sources) {
      const image = new Image();
      image.src = source();
      const isThere = await image.decode().then(
        () => true,
        () => false,
      );
      if (!isThere) continue;
      this.plates.set(storyId, image);
      return;
    }
  }
}
