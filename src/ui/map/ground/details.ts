// What stands on the ground: woods, fields, walls and roofs. Drawn at the view's own scale, so they stay sharp.
import { decorModels } from '../../../game/content/models/decor';
import type { Point } from '../../../game/content/shared/geometry';
import { own } from '../../../game/content/shared/records';
import type { ScatterItem } from '../../../game/content/terrain/growth/scatter';
import { isGrandArmoury } from '../../../game/content/towns/buildings';
import type { BuildingPlot, TownProps } from '../../../game/content/zones/assembly';
import { type MapPalette, mapPalette } from '../palette';
import { disc, fillShape, newPen, type Pen, ring, strokeShape, whenEmptied } from '../pen';
import { isShown, type MapView, toMap } from '../projection';

const STAMP_PIXELS = 64;
const CULL_MARGIN = 12; // yards
const LIGHT = 'rgb(255 250 200 / 0.26)';
const SHADE = 'rgb(0 10 30 / 0.24)';

/** On a square from -16 to 16; `yards` is its side at a scale of 1. */
const STAMPS: Record<ScatterItem['kind'], { yards: number; paint(pen: Pen, palette: MapPalette): void }> = {
  tree: {
    yards: 7,
    paint(pen, { oak, shadow }) {
      const crown = 'M-9 4A6 6 0 0 1-8-6A8 8 0 0 1 6-8A6.5 6.5 0 0 1 9 4A6 6 0 0 1 0 8A6 6 0 0 1-9 4Z';
      disc(pen, 3.5, 4.5, 11, shadow);
      strokeShape(pen, crown, shadow, 3);
      fillShape(pen, crown, oak);
      fillShape(pen, 'M10-3A6.5 6.5 0 0 1 9 4A6 6 0 0 1 0 8A6 6 0 0 1-9 4Q4 6 10-3Z', SHADE);
      disc(pen, -3, -4.5, 5, LIGHT);
    },
  },
  tree2: {
    yards: 7,
    paint(pen, { tree, shadow }) {
      const fir = 'M0-15L6-5H3.5L9 3H6L11 10H-11L-6 3H-9L-3.5-5H-6Z';
      disc(pen, 4, 7, 8.5, shadow);
      strokeShape(pen, fir, shadow, 3);
      fillShape(pen, fir, tree);
      fillShape(pen, 'M0-15V10H-11L-6 3H-9L-3.5-5H-6Z', LIGHT);
    },
  },
  rock: {
    yards: 3.4,
    paint(pen, { rock, shadow }) {
      const boulder = 'M-11 7L-8-5L1-9L10-2L11 7L2 10Z';
      strokeShape(pen, boulder, shadow, 5);
      fillShape(pen, boulder, rock);
      fillShape(pen, 'M1-9L10-2L11 7L2 10L0 0Z', SHADE);
    },
  },
};
const stamps = new Map<ScatterItem['kind'], HTMLCanvasElement>();
whenEmptied(() => stamps.clear());

function stampOf(kind: ScatterItem['kind']): HTMLCanvasElement {
  const known = stamps.get(kind);
  if (known) return known;
  const pen = newPen(STAMP_PIXELS);
  pen.setTransform(STAMP_PIXELS / 32, 0, 0, STAMP_PIXELS / 32, STAMP_PIXELS / 2, STAMP_PIXELS / 2);
  pen.lineJoin = 'round';
  STAMPS[kind].paint(pen, mapPalette());
  stamps.set(kind, pen.canvas);
  return pen.canvas;
}

export function drawDecorations(pen: Pen, view: MapView, decorations: readonly ScatterItem[]): void {
  // Close up they shrink toward their true size; from afar they must still read as a wood.
  const pixelsPerYard = view.scale * Math.min(1, 1.15 / view.scale ** 0.25);
  for (const item of decorations) {
    const at = toMap(view, item);
    const side = STAMPS[item.kind].yards * (0.5 + item.scale / 2) * pixelsPerYard;
    if (isShown(view, at, side)) pen.drawImage(stampOf(item.kind), at.mx - side / 2, at.my - side / 2, side, side);
  }
}

type Colour = keyof MapPalette;
type Form = 'patch' | 'block' | 'roof' | 'round';

interface Footprint extends Point {
  form: Form;
  colour: Colour;
  w: number;
  d: number;
  rot?: number;
}

/** Yards of radius and height from which a body is taken for a house. */
const LARGE_BODY = 3.8;
const ROOF_COLOURS: Partial<Record<BuildingPlot['kind'], Colour>> = { inn: 'buildingInn', chapel: 'buildingChapel' };
/** The scenery that is big enough to find one's way by. */
const DECOR: Record<string, [Form, Colour]> = {
  paving: ['round', 'paving'],
  wheat: ['patch', 'field'],
  cabbages: ['patch', 'oak'],
  pumpkins: ['patch', 'semanticBronze'],
  farmhouse: ['roof', 'semanticBronze'],
  windmill: ['round', 'tent'],
  ruinWall: ['block', 'wall'],
  chapelWindow: ['block', 'wall'],
  chapelGable: ['block', 'wall'],
  lowWall: ['block', 'wall'],
  shrine: ['round', 'wall'],
  stockade: ['patch', 'timber'],
  hookWall: ['patch', 'timber'],
  mannedWall: ['patch', 'timber'],
  crag: ['block', 'rock'],
};

function footprintsOf(props: TownProps): Footprint[] {
  const round = (colour: Colour, across: number) => (at: Point | [number, number]) => {
    const { x, z } = Array.isArray(at) ? { x: at[0], z: at[1] } : at;
    return { x, z, form: 'round' as const, colour, w: across, d: across };
  };
  const sized = (form: Form, colour: Colour, w: number, d: number) => (at: Point) => ({ form, colour, w, d, ...at });
  return [
    ...(props.decorProps ?? []).flatMap((prop) => {
      if (prop.r !== undefined && prop.r >= LARGE_BODY && (prop.h ?? 0) >= LARGE_BODY && prop.float === undefined)
        return [sized('roof', 'buildingHouse', 1.6 * prop.r, 1.6 * prop.r)(prop)];
      const [form, colour] = own(DECOR, prop.key) ?? [];
      const [w = 0, , d = 0] = own(decorModels, prop.key)?.size ?? [];
      return form && colour ? [sized(form, colour, w, d)(prop)] : [];
    }),
    ...props.fences.map(({ x1, z1, x2, z2 }) => ({
      ...sized('patch', 'timber', 0.4, Math.hypot(x2 - x1, z2 - z1))({ x: (x1 + x2) / 2, z: (z1 + z2) / 2 }),
      rot: Math.atan2(x2 - x1, z2 - z1),
    })),
    ...(props.walls ?? []).map((wall) => ({ ...sized('block', 'wall', wall.w, 0)(wall), d: Math.max(wall.d, 1.3) })),
    ...props.ruinRings.flatMap(({ x, z, ringR, columns }) =>
      Array.from({ length: columns }, (_, index) => {
        const angle = (2 * Math.PI * index) / columns;
        return round('wall', 1.4)({ x: x + ringR * Math.sin(angle), z: z + ringR * Math.cos(angle) });
      }),
    ),
    ...props.graveyards.map(sized('block', 'rock', 3, 2)),
    ...props.mines.map(round('lockDark', 5)),
    ...props.wells.map(round('semanticCyan', 2.6)),
    ...props.mudHuts.map(round('timber', 4)),
    ...props.campfires.map(round('campfire', 1.4)),
    ...props.stalls.map(sized('roof', 'tent', 3, 2.4)),
    ...props.tents.map(sized('roof', 'tent', 3.6, 3.2)),
    ...props.buildings.map((plot) => {
      const colour = isGrandArmoury(plot) ? 'buildingArmoury' : (ROOF_COLOURS[plot.kind] ?? 'buildingHouse');
      return sized('roof', colour, plot.w, plot.d)(plot);
    }),
  ];
}
const footprints = new WeakMap<TownProps, Footprint[]>();

export function drawTown(pen: Pen, view: MapView, props: TownProps): void {
  const palette = mapPalette();
  const all = footprints.get(props) ?? footprintsOf(props);
  footprints.set(props, all);
  const line = Math.min(1.4, 0.4 * view.scale + 0.2);
  for (const footprint of all) {
    const at = toMap(view, footprint);
    if (!isShown(view, at, CULL_MARGIN * view.scale)) continue;
    const { form, colour, rot = 0 } = footprint;
    const w = footprint.w * view.scale;
    const d = footprint.d * view.scale;
    if (form === 'round') {
      disc(pen, at.mx, at.my, w / 2, palette[colour]);
      ring(pen, at.mx, at.my, w / 2, colour === 'paving' ? palette.shadow : palette.buildingOutline, line);
      continue;
    }
    pen.save();
    pen.translate(at.mx, at.my);
    pen.rotate(-rot);
    pen.fillStyle = palette[colour];
    pen.fillRect(-w / 2, -d / 2, w, d);
    if (form === 'roof') {
      // The half that looks away from the light in the upper left.
      pen.fillStyle = SHADE;
      pen.fillRect(-w / 2, Math.sin(rot) + Math.cos(rot) > 0 ? 0 : -d / 2, w, d / 2);
    }
    pen.strokeStyle = form === 'patch' ? palette.shadow : palette.buildingOutline;
    pen.lineWidth = form === 'roof' ? line : line / 2;
    pen.strokeRect(-w / 2, -d / 2, w, d);
    pen.restore();
  }
}
