// Contact sheets of all that stands in towns and about them. Ask of each: is its outline its own, does anything float?
import { rows as bridgemereRows } from '../../models/bridgemere/bridgemere';
import { rows as drifthavenRows } from '../../models/drifthaven/drifthaven';
import { rows as fenbridgeRows } from '../../models/fenbridge/fenbridge';
import { rows as gallowmereRows } from '../../models/gallowmere/gallowmere';
import { rows as gullhavenRows } from '../../models/gullhaven/gullhaven';
import { rows as hedgewickRows } from '../../models/hedgewick/hedgewick';
import { rows as highwatchRows } from '../../models/highwatch/highwatch';
import { rows as icemantleRows } from '../../models/icemantle/icemantle';
import { rows as kal7HubRows } from '../../models/kal7/places/hubs';
import { rows as lanternmereRows } from '../../models/lanternmere/lanternmere';
import { rows as marshRows } from '../../models/marsh/marsh';
import { rows as moonrestRows } from '../../models/moonrest/moonrest';
import { rows as peaksRows } from '../../models/peaks/peaks';
import { rows as propRows } from '../../models/props/props';
import { rows as findRows } from '../../models/quest/northernFinds';
import { rows as reedHarbourRows } from '../../models/reedHarbour/reedHarbour';
import { rows as townRows } from '../../models/town/town';
import { rows as garrisonRows } from '../../models/village/garrison';
import { rows as villageRows } from '../../models/village/village';
import { rows as wickharborRows } from '../../models/wickharbor/wickharbor';
import { rows as wyrmwatchRows } from '../../models/wyrmwatch/wyrmwatch';
import type { Desk } from '../sheets';
import { photograph } from '../studio';

export interface ModelSheet {
  paths: string[];
  columns: number;
  /** Pixels. */
  cell: number;
}

const HOUSES = 7;

export function draw(desk: Desk): Promise<void> {
  const town = townRows.map((row) => row.path);
  const sheets: Record<string, ModelSheet> = {
    houses: { paths: town.slice(0, HOUSES), columns: 4, cell: 420 },
    'town-furniture': { paths: town.slice(HOUSES), columns: 8, cell: 220 },
    bridgemere: { paths: bridgemereRows.map((row) => row.path), columns: 6, cell: 300 },
    drifthaven: { paths: drifthavenRows.map((row) => row.path), columns: 6, cell: 300 },
    fenbridge: { paths: fenbridgeRows.map((row) => row.path), columns: 6, cell: 300 },
    village: { paths: [...villageRows, ...garrisonRows].map((row) => row.path), columns: 8, cell: 230 },
    wickharbor: { paths: wickharborRows.map((row) => row.path), columns: 6, cell: 300 },
    gallowmere: { paths: gallowmereRows.map((row) => row.path), columns: 6, cell: 300 },
    gullhaven: { paths: gullhavenRows.map((row) => row.path), columns: 6, cell: 300 },
    hedgewick: { paths: hedgewickRows.map((row) => row.path), columns: 6, cell: 300 },
    highwatch: { paths: highwatchRows.map((row) => row.path), columns: 6, cell: 300 },
    icemantle: { paths: icemantleRows.map((row) => row.path), columns: 6, cell: 300 },
    lanternmere: { paths: lanternmereRows.map((row) => row.path), columns: 6, cell: 300 },
    moonrest: { paths: moonrestRows.map((row) => row.path), columns: 6, cell: 300 },
    wyrmwatch: { paths: wyrmwatchRows.map((row) => row.path), columns: 6, cell: 300 },
    'reed-harbour': { paths: reedHarbourRows.map((row) => row.path), columns: 6, cell: 300 },
    'kal7-hubs': { paths: kal7HubRows.map((row) => row.path), columns: 3, cell: 300 },
    wilds: { paths: [...marshRows, ...peaksRows].map((row) => row.path), columns: 9, cell: 210 },
    props: { paths: [...propRows, ...findRows].map((row) => row.path), columns: 10, cell: 180 },
  };
  return photograph(desk, sheets, {
    stage: new URL('stage.ts', import.meta.url),
    files: /^\/models\/(props|quest|nature|dungeon)\//,
  });
}
