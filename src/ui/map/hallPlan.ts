// The plan of a hall: of a dungeon's, an arena's, or one room of a delve.

import type { InteriorKind, InteriorSite } from '../../game/content/instances/interiors';
import type { HallLayout } from '../../game/content/instances/rooms';
import { TOMB } from '../../game/content/models/sizes';
import { mapPalette } from './palette';
import type { Pen } from './pen';
import {
  disc,
  fillBox,
  type Inks,
  inksOf,
  layPlan,
  paintBlock,
  paintDais,
  paintFlags,
  paintGround,
  shellOf,
  strokeWalls,
} from './planSheet';
import type { MapView } from './projection';
import { riftRoomBounds } from './riftRooms';

type Light = Parameters<typeof inksOf>[0];

const AMBER: Light = { emissive: 0xff6a1c, light: 0xff9c48 };
/** As its fires burn. */
const LIGHTS: Partial<Record<InteriorKind, Light>> = {
  temple: { emissive: 0x18b8a8, light: 0x37e6cf },
  sanctum: { emissive: 0x4fc820, light: 0x8cf04a },
  nythraxis: { emissive: 0x3c8cf0, light: 0x78b8ff },
};
const TINT = 0.14;
const MARSH: Light = { emissive: 0x3fae5a, light: 0x8fe070 };

export function drawHallPlan(pen: Pen, view: MapView, { origin, interior }: InteriorSite, layout: HallLayout): void {
  // Of the delves only the drowned one has water.
  const light = layout.hazards?.length && interior.kind === 'delve' ? MARSH : (LIGHTS[interior.kind] ?? AMBER);
  layPlan(pen, view, origin, layout, riftRoomBounds(layout), (plan) => paintHall(plan, layout, inksOf(light, TINT)));
}

function paintHall(pen: Pen, layout: HallLayout, inks: Inks): void {
  const { stubs, pillars, tombs, dais, hazards = [], islands = [] } = layout;
  const shell = shellOf(layout);
  paintGround(pen, shell, inks);
  pen.save();
  pen.clip(shell);
  paintFlags(pen, riftRoomBounds(layout));
  paintWater(pen, hazards, inks);
  pen.fillStyle = inks.shade;
  for (const { x, z, hw, hd } of islands) fillBox(pen, { x, z, hw: hw + 0.4, hd: hd + 0.4 });
  pen.fillStyle = inks.raised;
  for (const island of islands) fillBox(pen, island);
  paintDais(pen, dais, inks);
  pen.fillStyle = inks.shade;
  for (const { x, z } of tombs) fillBox(pen, { x, z, hw: TOMB.halfWidth, hd: TOMB.halfDepth });
  for (const stub of stubs) paintBlock(pen, stub, inks.wall, inks.wallEdge);
  for (const { x, z } of pillars) {
    pen.fillStyle = inks.wall;
    disc(pen, x, z, 1.3);
    pen.fillStyle = inks.wallEdge;
    disc(pen, x, z, 0.7);
  }
  pen.restore();
  strokeWalls(pen, inks, () => pen.stroke(shell));
}

/** The shallow first, then what is deep in it; pools that touch have one shore. */
function paintWater(pen: Pen, pools: NonNullable<HallLayout['hazards']>, inks: Inks): void {
  const { shallows, blackwater } = mapPalette();
  const paint = (colour: string, isDeep: boolean, rim: number) => {
    pen.fillStyle = colour;
    for (const { x, z, r, rx = r, rz = r, tier } of pools) {
      if ((tier !== 'shallow') === isDeep) disc(pen, x, z, rx + rim, rz + rim);
    }
  };
  for (const isDeep of [false, true]) {
    paint(isDeep ? inks.glow : inks.shade, isDeep, isDeep ? 0.4 : 0.6);
    paint(isDeep ? blackwater : shallows, isDeep, 0);
  }
}
