// The battleground on the round map and in the map window. In the window each team has its own keep at the same place.

import '../../../game/language/en/contestWindows';
import {
  battlegroundOrigin,
  battlegroundSlotAt,
  FLAG_TEMPLATE,
  fieldTeams,
} from '../../../game/content/contests/battleground';
import { fieldGrowth } from '../../../game/content/contests/field/growth';
import {
  BG_FIELD_HALF_X,
  BG_FIELD_HALF_Z,
  bgFieldPointPair,
  bgFieldPoints,
  bgFieldRegions,
  bgFieldTeams,
  bgFieldYards,
} from '../../../game/content/contests/field/places';
import { fieldPosts, fieldWalls } from '../../../game/content/contests/field/stones';
import { spaceAt } from '../../../game/content/instances/space';
import { cssColor } from '../../../game/content/shared/colors';
import type { Id } from '../../../game/content/shared/constants';
import type { Point } from '../../../game/content/shared/geometry';
import { hash01 } from '../../../game/content/shared/noise';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { translate } from '../../../game/language/translate';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { TextSpriteCache } from '../../../icons/textSpriteCache';
import { labelStyle } from '../chart';
import type { MapMarker, MapModel } from '../markers/mapModel';
import { mapPalette } from '../palette';
import { disc, newPen, type Pen, ring, TEXT_FACE, whenEmptied } from '../pen';
import { type MapView, toMap } from '../projection';
import { renderTerrainMapRaster } from './fieldRaster';

const PIXELS_PER_YARD = 2.4;
/** Woods are drawn about the field, so that it doesn't end in nothing. */
const WOODS = '#3f4c34';
const CROWNS = ['#5d7344', '#53683e', '#6a7d4a'];
const HEADSTONE = '#e6e2d6';
/** Yards, at their common size. A headstone is drawn larger than it is, or nobody would see it. */
const RADIUS = { thorn: 1.7, deadwood: 0.5, boulder: 1, headstone: 0.75 };

const WOODS_TILE = { yards: 40, pixelsPerYard: 4, trees: 90 };

let woods: HTMLCanvasElement | undefined;

/** Crowns from above, to be laid side by side. */
function woodsTile(): HTMLCanvasElement {
  if (woods) return woods;
  const { yards, pixelsPerYard, trees } = WOODS_TILE;
  const side = yards * pixelsPerYard;
  const pen = newPen(side);
  pen.fillStyle = WOODS;
  pen.fillRect(0, 0, side, side);
  for (let k = 0; k < trees; k++) {
    const [x, y, size] = [
      side * hash01(k, 1, 7),
      side * hash01(k, 2, 7),
      (1.6 + 1.6 * hash01(k, 3, 7)) * pixelsPerYard,
    ];
    for (const [dx, dy, colour] of [
      [1.5, 2, 'rgb(20 26 16 / 0.35)'],
      [0, 0, CROWNS[k % 3]],
    ] as const)
      for (const wrapX of [-side, 0, side])
        for (const wrapY of [-side, 0, side]) disc(pen, x + dx + wrapX, y + dy + wrapY, size, colour);
  }
  woods = pen.canvas;
  return woods;
}

let ground: HTMLCanvasElement | undefined;
whenEmptied(() => {
  woods = ground = undefined;
});

/** North is up. Painted once. */
function fieldPicture(): HTMLCanvasElement {
  if (ground) return ground;
  const [width, height] = [2 * BG_FIELD_HALF_X * PIXELS_PER_YARD, 2 * BG_FIELD_HALF_Z * PIXELS_PER_YARD];
  const pen = newPen(width, height);
  const sheet = pen.createImageData(width, height);
  renderTerrainMapRaster(sheet.data, width, height, PIXELS_PER_YARD, BG_FIELD_HALF_X, BG_FIELD_HALF_Z, 1);
  pen.putImageData(sheet, 0, 0);
  pen.setTransform(-PIXELS_PER_YARD, 0, 0, -PIXELS_PER_YARD, width / 2, height / 2);
  drawYards(pen);
  drawStones(pen);
  drawObstacles(pen);
  ground = pen.canvas;
  return ground;
}

function drawYards(pen: Pen): void {
  pen.lineWidth = 0.35;
  for (const [team, { x, z, hw, hd }] of bgFieldYards.entries()) {
    pen.strokeStyle = cssColor(fieldTeams[team].color);
    pen.strokeRect(x - hw, z - hd, 2 * hw, 2 * hd);
  }
}

function drawStones(pen: Pen): void {
  const { castleTower, castleWall, halo } = mapPalette();
  const shapes = (grown: number): void => {
    for (const { x, z, rot, hw, hd } of fieldWalls) {
      pen.save();
      pen.translate(x, z);
      pen.rotate(-rot);
      pen.fillRect(-hw - grown, -hd - grown, 2 * (hw + grown), 2 * (hd + grown));
      pen.restore();
    }
    for (const { x, z, r, kind } of fieldPosts) {
      if (kind === 'pole' || kind === 'lantern' || kind === 'headstone') continue;
      pen.beginPath();
      pen.arc(x, z, r + grown, 0, FULL_TURN);
      pen.fill();
    }
  };
  pen.fillStyle = halo;
  shapes(0.3);
  pen.fillStyle = castleTower || castleWall;
  shapes(0);
}

/** What stands on the field and is no wall. */
interface MapObstacle extends Point {
  r: number;
  kind: 'crown' | 'boulder' | 'headstone';
}
let obstacles: readonly MapObstacle[] | undefined;

export function battlegroundMapObstacles(): readonly MapObstacle[] {
  obstacles ??= [
    ...fieldGrowth().map(({ kind, x, z, scale }): MapObstacle => {
      const isBoulder = kind === 'boulder';
      return { x, z, r: RADIUS[kind] * scale, kind: isBoulder ? 'boulder' : 'crown' };
    }),
    ...fieldPosts
      .filter(({ kind }) => kind === 'headstone')
      .map(({ x, z }): MapObstacle => ({ x, z, r: RADIUS.headstone, kind: 'headstone' })),
  ];
  return obstacles;
}

function drawObstacles(pen: Pen): void {
  for (const [k, { x, z, r, kind }] of battlegroundMapObstacles().entries()) {
    pen.fillStyle = 'rgb(24 30 20 / 0.35)';
    pen.beginPath();
    pen.arc(x - 0.3, z - 0.35, r, 0, FULL_TURN);
    pen.fill();
    pen.fillStyle = kind === 'crown' ? CROWNS[k % 3] : kind === 'boulder' ? mapPalette().rock : HEADSTONE;
    pen.beginPath();
    pen.arc(x, z, r, 0, FULL_TURN);
    pen.fill();
  }
}

/** Into a sheet whose unit is a pixel of `view`; `turned` by half for the northern team. */
export function drawFieldGround(pen: Pen, view: MapView, origin: Point, turned = false): void {
  const { mx, my } = toMap(view, origin);
  pen.save();
  pen.translate(mx, my);
  if (turned) pen.rotate(Math.PI);
  const grain = view.scale / WOODS_TILE.pixelsPerYard;
  const reach = (Math.abs(mx) + Math.abs(my) + 2 * view.size) / grain;
  pen.save();
  pen.scale(grain, grain);
  pen.fillStyle = pen.createPattern(woodsTile(), 'repeat') ?? WOODS;
  pen.fillRect(-reach, -reach, 2 * reach, 2 * reach);
  pen.restore();
  pen.imageSmoothingQuality = 'high';
  const [halfX, halfZ] = [BG_FIELD_HALF_X * view.scale, BG_FIELD_HALF_Z * view.scale];
  pen.drawImage(fieldPicture(), -halfX, -halfZ, 2 * halfX, 2 * halfZ);
  pen.restore();
}

interface TeamPlace extends Point {
  pid: Id;
  name: string;
  dead: boolean;
  carrying: boolean;
}

/** In team coordinates: south is home. */
export interface BattlegroundMapView {
  active: boolean;
  myTeam: 0 | 1;
  self: (Point & { facing: number }) | null;
  mates: TeamPlace[];
  /** Of each team: its stand, and where its flag is seen that isn't there. */
  flags: { stand: Point; isHome: boolean; away: Point | null }[];
  halfX: number;
  halfZ: number;
}

const isFlagOf = ({ templateId, color }: Entity, team: number): boolean =>
  templateId === FLAG_TEMPLATE && color === fieldTeams[team].color;

export function battlegroundMapView({ bgInfo, player, playerId, entities }: GameWorld): BattlegroundMapView {
  const match = bgInfo?.match;
  const view = { halfX: BG_FIELD_HALF_X, halfZ: BG_FIELD_HALF_Z };
  if (!match || spaceAt(player.pos.x) !== 'battleground')
    return { ...view, active: false, myTeam: 0, self: null, mates: [], flags: [] };
  const { myTeam } = match;
  const origin = battlegroundOrigin(battlegroundSlotAt(player.pos.z));
  const sign = myTeam === 0 ? 1 : -1;
  const fromHome = ({ x, z }: Point): Point => ({ x: sign * (x - origin.x) || 0, z: sign * (z - origin.z) || 0 });
  return {
    ...view,
    active: true,
    myTeam,
    self: { ...fromHome(player.pos), facing: player.facing + (myTeam === 0 ? 0 : Math.PI) },
    flags: bgFieldTeams.map(({ flag }, team) => {
      const isHome = match.flags[team].state === 'home';
      const seen = isHome ? undefined : [...entities.values()].find((thing) => isFlagOf(thing, team));
      const stand = fromHome({ x: origin.x + flag.x, z: origin.z + flag.z });
      return { stand, isHome, away: seen ? fromHome(seen.pos) : null };
    }),
    mates: match.players.flatMap(({ pid, name, team, dead, carrying }) => {
      const pos = entities.get(pid)?.pos;
      return pos && team === myTeam && pid !== playerId ? { ...fromHome(pos), pid, name, dead, carrying } : [];
    }),
  };
}

type PlaceId = 'crimsonKeep' | 'azureKeep' | 'ruinCourtyard' | 'crimsonField' | 'azureField' | 'graveyard';
interface MapLabel extends Point {
  id: PlaceId;
  tier: 'region' | 'place';
}

/** Each region's name stands between its outer edge and this. */
const regionAnchors: readonly [region: string, anchor: Point, id: PlaceId][] = [
  ['Crimson Keep', bgFieldTeams[0].flag, 'crimsonKeep'],
  ['Azure Keep', bgFieldTeams[1].flag, 'azureKeep'],
  ['The Ruin Courtyard', { x: 0, z: 0 }, 'ruinCourtyard'],
  ['Crimson Field', bgFieldPointPair[0], 'crimsonField'],
  ['Azure Field', bgFieldPointPair[1], 'azureField'],
];
/** Yards. */
const LABEL_INSET = 4;
const LABEL_GAP = 4;
let labels: readonly MapLabel[] | undefined;

export function battlegroundMapLabels(): readonly MapLabel[] {
  labels ??= [
    ...regionAnchors.flatMap(([name, anchor, id]): MapLabel[] => {
      const region = bgFieldRegions.find((each) => each.name === name);
      if (!region) return [];
      const { minX, maxX, minZ, maxZ } = region;
      const side = Math.sign(minZ + maxZ);
      const edge = (side < 0 ? minZ : maxZ) - side * LABEL_INSET;
      return [{ id, x: (minX + maxX) / 2, z: (edge + anchor.z) / 2, tier: 'region' }];
    }),
    ...bgFieldYards.map(
      ({ x, z, hd }): MapLabel => ({ id: 'graveyard', x, z: z - Math.sign(z) * (hd + LABEL_GAP), tier: 'place' }),
    ),
  ];
  return labels;
}

/** What the window shows above the ground, and what it says of it. */
function chartModel(field: BattlegroundMapView, view: MapView): MapModel {
  const { self, mates, myTeam } = field;
  const markers: MapMarker[] = [];
  const add = (pos: Point, marker: Omit<MapMarker, 'pos' | 'mx' | 'my' | 'group'>) =>
    markers.push({ ...marker, group: 'live', pos, ...toMap(view, pos) });
  for (const [team, { stand, isHome, away }] of field.flags.entries()) {
    const side = team === myTeam ? 'own' : 'enemy';
    const tint = cssColor(fieldTeams[team].color);
    // A flag is brought to the stand, even while that is empty.
    add(stand, { label: `${side}FlagStand`, art: { id: 'team-flag', state: isHome ? undefined : 'cooldown' }, tint });
    if (away) add(away, { label: `${side}Flag`, art: { id: 'team-flag' }, tint });
  }
  for (const { x, z, name, dead, carrying } of mates) {
    const label = carrying ? 'flagCarrier' : dead ? 'deadTeammate' : 'teammate';
    const art = { id: carrying ? 'team-flag' : 'party-member', state: dead ? 'jammed' : undefined } as const;
    const tint = carrying ? cssColor(fieldTeams[myTeam === 0 ? 1 : 0].color) : undefined;
    add({ x, z }, { label, name, art, tint });
  }
  if (self) add(self, { label: 'you', art: { id: 'own-arrow' }, turn: -self.facing });
  return { view, turned: myTeam === 1, questAreas: [], markers, places: [] };
}

/** Along the short side there is room to spare; the field stands upright in the middle. */
export function paintFieldChart(pen: Pen, texts: TextSpriteCache, world: GameWorld, size: number): MapModel {
  const field = battlegroundMapView(world);
  const view: MapView = { center: { x: 0, z: 0 }, scale: size / (2 * BG_FIELD_HALF_Z + 12), size };
  const turned = field.active && field.myTeam === 1;
  drawFieldGround(pen, view, view.center, turned);
  const sign = turned ? -1 : 1;
  const place = ({ x, z }: Point) => toMap(view, { x: sign * x, z: sign * z });
  for (const [points, colour] of [
    [bgFieldPoints, '#ffb05a'],
    [bgFieldPointPair, '#ff7a6a'],
  ] as const)
    for (const point of points) {
      const { mx, my } = place(point);
      ring(pen, mx, my, 4.2, mapPalette().halo, 3.4);
      ring(pen, mx, my, 4.2, colour, 1.8);
    }
  const styles = { region: labelStyle(`600 14px ${TEXT_FACE}`), place: labelStyle(`400 12px ${TEXT_FACE}`) };
  for (const label of battlegroundMapLabels()) {
    const { mx, my } = place(label);
    texts.draw(pen, translate(`hudChrome.bg.place.${label.id}`), mx, my + 4, styles[label.tier]);
  }
  return chartModel(field, view);
}
