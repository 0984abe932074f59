import { estateDecor } from '../../../../src/game/content/models/decor/estates';
import type { ArtRow } from '../../pipeline/artRow';
import { leafyRows } from '../foliage/leafage';
import { modelRow } from '../solid/modelRow';
import * as p from '../solid/paints';
import type { SolidModel } from '../solid/solidModel';
import { openBoat, ship } from './boats';
import * as gear from './gear';
import * as houses from './houses';
import { oakTree } from './oakTree';
import * as ornaments from './ornaments';
import * as strongholds from './strongholds';
import { EMBER, GARDEN, HARBOUR, VILLAGE } from './styles';

const { oakTree: oak, ...solid } = estateDecor;

const builders: Record<keyof typeof solid, (model: SolidModel) => void> = {
  hexCastle: strongholds.castle(GARDEN, 25),
  hexBarracks: houses.barracks(GARDEN),
  hexTower: strongholds.tower(GARDEN),
  hexTowerCatapult: strongholds.catapultTower(GARDEN),
  hexWatchtower: strongholds.watchtower(GARDEN, 8.1),
  hexWall: strongholds.wall(GARDEN),
  hexChurch: houses.church(GARDEN),
  hexTavern: houses.tavern(GARDEN, 11.6),
  hexBlacksmith: houses.workshop(GARDEN, 8.8, true),
  hexHomeA: houses.cottage(GARDEN, 10),
  hexHomeB: houses.wingedHouse(GARDEN, 10),
  hexMarket: houses.market(GARDEN),
  hexWindmill: houses.windmill(GARDEN),
  hexSails: houses.sails,

  hexbTownhall: houses.townhall(HARBOUR),
  hexbMarket: houses.market(HARBOUR),
  hexbTavern: houses.tavern(HARBOUR, 10.4),
  hexbWorkshop: houses.workshop(HARBOUR, 7.2, false),
  hexbHomeA: houses.cottage(VILLAGE, 7.4),
  hexbHomeB: houses.wingedHouse(VILLAGE, 9.6),
  hexbShipyard: houses.shipyard(HARBOUR),
  hexbStables: houses.stables(HARBOUR),
  hexbWindmill: houses.windmill(HARBOUR),
  hexbTowerBase: strongholds.towerBase(HARBOUR),
  hexShipBlue: ship,
  hexBoat: openBoat({ length: 3.6, beam: 1.5, depth: 0.88 }, HARBOUR.colour),
  rowboat: openBoat({ length: 2.8, beam: 1.15, depth: 0.64 }, p.teal),

  hexrCastle: strongholds.castle(EMBER, 29),
  hexrBarracks: houses.barracks(EMBER),
  hexrTent: strongholds.pavilion(EMBER),
  hexrWatchtower: strongholds.watchtower(EMBER, 9.6),
  ...gear,
  ...ornaments,
};

export const rows: ArtRow[] = [
  ...Object.entries(solid).map(([key, { url, size }]) => ({
    ...modelRow(url, builders[key as keyof typeof builders], { size, miniature: true }),
    wave: 2,
  })),
  ...leafyRows({ oakTree: oak }, { oakTree }),
];
