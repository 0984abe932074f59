// What a press, a drag and a release do, by tool, whichever view they come from.

import type { Point } from '../../game/content/shared/geometry';
import { editorBiomePalette } from '../panels/biomePalette';
import { isDragTool, type ToolId, toolDefs } from '../tools';
import { campClick, selectedCampDef } from './camps';
import type { EditorApp } from './editorApp';
import { eraseAt } from './erasing';
import { placeAt } from './placements';
import { dragRegion, endRegion, startRegion } from './regions';
import { setSpawn } from './spawn';
import { paintBegin, paintCommit, paintStep, strokeBegin, strokeCommit, strokeStep } from './terrainTools';
import { commitBlocker, dragBlocker, startBlocker } from './walls';

interface PointerTool {
  start?(app: EditorApp, point: Point): void;
  move?(app: EditorApp, point: Point): void;
  end?(app: EditorApp): void;
}

const sculpting: PointerTool = { start: strokeBegin, move: strokeStep, end: strokeCommit };

const pointerTools: Record<ToolId, PointerTool> = {
  select: {},
  water: {},
  raise: sculpting,
  lower: sculpting,
  smooth: sculpting,
  flatten: sculpting,
  paint: { start: paintBegin, move: paintStep, end: paintCommit },
  erase: {
    start(app, point) {
      app.eraseLast = null;
      eraseAt(app, point);
    },
    move: eraseAt,
    end: (app) => app.inspector.refresh(),
  },
  place: { start: placeAt },
  quest: { start: (app, point) => void app.quests.placeSelectedPoint(point) },
  blocker: { start: startBlocker, move: dragBlocker, end: commitBlocker },
  camp: { start: campClick },
  spawn: { start: setSpawn },
  region: { start: startRegion, move: dragRegion, end: endRegion },
};

/** Whether a press works on the map instead of turning it. */
export function toolWantsPointer(app: EditorApp): boolean {
  if (app.tool === 'quest') return app.quests.isPositioning;
  return pointerTools[app.tool].start !== undefined;
}

/** Whether a press begins something that lasts until the release. */
export const toolFollowsPointer = (app: EditorApp): boolean => pointerTools[app.tool].move !== undefined;

export function editStart(app: EditorApp, point: Point): void {
  app.pointerEditActive = true;
  pointerTools[app.tool].start?.(app, point);
  brushRing(app, point);
}

export function editMove(app: EditorApp, point: Point): void {
  pointerTools[app.tool].move?.(app, point);
  if (isDragTool(app.tool)) brushRing(app, point);
}

export function editEnd(app: EditorApp): void {
  app.pointerEditActive = false;
  pointerTools[app.tool].end?.(app);
}

export function hover3d(app: EditorApp, point: Point | null): void {
  app.cursorWorld = point;
  if (point) brushRing(app, point);
  else app.viewport3d?.clearBrush();
}

const DEFAULT_PAINT_RING = 0xffd100;

function ringOf(app: EditorApp): { radius: number; colour: number } | null {
  const { colour, brush } = toolDefs[app.tool];
  switch (app.tool) {
    case 'paint': {
      const swatch = editorBiomePalette.find(({ id }) => id === app.paintBiome)?.swatch ?? '';
      const isColour = /^#[\da-f]{6}$/i.test(swatch);
      return { radius: app.brushRadius, colour: isColour ? Number.parseInt(swatch.slice(1), 16) : DEFAULT_PAINT_RING };
    }
    case 'place':
      return { radius: Math.max(0.8, 0.9 * app.placeScale), colour };
    case 'quest':
      return app.quests.isPositioning ? { radius: 1.4, colour } : null;
    case 'camp':
      return { radius: selectedCampDef(app)?.radius ?? 10, colour };
    case 'spawn':
      return { radius: 1.6, colour };
    default:
      return brush ? { radius: app.brushRadius, colour } : null;
  }
}

export function brushRing(app: EditorApp, { x, z }: Point): void {
  const ring = ringOf(app);
  if (ring) app.viewport3d?.setBrush(x, z, ring.radius, ring.colour);
  else app.viewport3d?.clearBrush();
}
