// The garden's, the harbour's and the Drakelands' buildings, with their boats, gear and ornaments. Most are miniatures,
// which their records draw three to ten times as large, and give a body.

import { type DecorModel, model } from './decorModel';

const FOOTING = 0x8d8a80;

function house(name: string, size: DecorModel['size']): DecorModel {
  const [width, , depth] = size;
  return {
    ...model(name, size),
    footing: FOOTING,
    piles: [{ hw: 0.49 * width, hd: 0.49 * depth }],
    lamp: { x: 0, y: 0.35, z: depth / 2 + 0.2, look: 'windows' },
  };
}

function roundel(name: string, size: DecorModel['size']): DecorModel {
  return { ...model(name, size), footing: FOOTING, piles: [{ r: 0.48 * size[0] }] };
}

export const estateDecor = {
  hexCastle: house('hexCastle', [1.86, 3.7, 1.87]),
  hexBarracks: house('hexBarracks', [1.23, 1.65, 0.93]),
  hexTower: roundel('hexTower', [0.95, 2.1, 0.96]),
  hexTowerCatapult: roundel('hexTowerCatapult', [1.06, 1.7, 1.07]),
  hexWatchtower: model('hexWatchtower', [0.74, 1.25, 0.74]),
  hexWall: { ...model('hexWall', [1.76, 1.15, 0.51]), draped: true },
  hexChurch: house('hexChurch', [0.85, 1.9, 1.2]),
  hexTavern: house('hexTavern', [1.23, 1.6, 1.04]),
  hexBlacksmith: house('hexBlacksmith', [1.38, 1.35, 0.95]),
  hexHomeA: house('hexHomeA', [1.09, 1.45, 0.88]),
  hexHomeB: house('hexHomeB', [1.18, 1.45, 0.95]),
  hexMarket: house('hexMarket', [1.26, 1.15, 0.97]),
  hexWindmill: { ...roundel('hexWindmill', [0.84, 1.45, 0.88]), spinner: { key: 'hexSails', y: 1.01, z: 0.44 } },
  hexSails: model('hexSails', [1.2, 1.2, 0.04]),

  hexbTownhall: house('hexbTownhall', [1.31, 1.9, 0.97]),
  hexbMarket: house('hexbMarket', [1.26, 1.15, 0.97]),
  hexbTavern: house('hexbTavern', [1.23, 1.45, 1.05]),
  hexbWorkshop: house('hexbWorkshop', [1.44, 1.15, 0.98]),
  hexbHomeA: house('hexbHomeA', [1.05, 1.05, 0.85]),
  hexbHomeB: house('hexbHomeB', [1.14, 1.35, 0.92]),
  hexbShipyard: house('hexbShipyard', [1.52, 1.45, 1.12]),
  hexbStables: house('hexbStables', [1.29, 1.3, 0.9]),
  hexbWindmill: { ...roundel('hexbWindmill', [0.99, 1.7, 1.03]), spinner: { key: 'hexSails', y: 1.18, z: 0.51 } },
  hexbTowerBase: roundel('hexbTowerBase', [1.05, 1.6, 1.11]),
  hexShipBlue: model('hexShipBlue', [0.63, 1.5, 1.42]),
  hexBoat: model('hexBoat', [0.26, 0.2, 0.62]),
  rowboat: { ...model('rowboat', [1.2, 0.9, 2.8]), draught: 0.2 },

  hexrCastle: house('hexrCastle', [1.96, 4.5, 1.95]),
  hexrBarracks: house('hexrBarracks', [1.3, 1.75, 0.99]),
  hexrTent: model('hexrTent', [1.31, 0.7, 1.14]),
  hexrWatchtower: model('hexrWatchtower', [0.75, 1.5, 0.75]),

  hexCannonballs: model('hexCannonballs', [0.28, 0.22, 0.28]),
  hexWeaponRack: model('hexWeaponRack', [0.26, 0.27, 0.12]),
  hexLumber: model('hexLumber', [0.35, 0.22, 0.38]),
  hexWheelbarrow: model('hexWheelbarrow', [0.19, 0.22, 0.49]),
  hexAnchor: model('hexAnchor', [0.25, 0.35, 0.12]),
  hexBoatrack: model('hexBoatrack', [0.25, 0.26, 0.55]),
  hexCrateBig: model('hexCrateBig', [0.26, 0.26, 0.26]),
  hexCrateOpen: model('hexCrateOpen', [0.2, 0.22, 0.2]),
  hexSack: model('hexSack', [0.27, 0.2, 0.16]),
  hexHaybale: model('hexHaybale', [0.28, 0.24, 0.25]),
  hexTrough: model('hexTrough', [0.45, 0.2, 0.19]),
  hexBarrel: model('hexBarrel', [0.2, 0.24, 0.2]),
  hexTarget: model('hexTarget', [0.23, 0.32, 0.25]),
  hexFlag: model('hexFlag', [0.35, 0.6, 0.04]),
  hexFlagRed: model('hexFlagRed', [0.35, 0.6, 0.04]),

  leafyFoxStatue: roundel('leafyFoxStatue', [0.64, 1, 0.63]),
  goldenHorseStatue: roundel('goldenHorseStatue', [0.77, 1.1, 0.77]),
  shipMonument: roundel('shipMonument', [0.93, 1, 0.93]),
  flowerBedSquareA: { ...model('flowerBedSquareA', [0.98, 0.12, 0.98]), draped: true },
  flowerBedSquareB: { ...model('flowerBedSquareB', [0.98, 0.12, 0.98]), draped: true },
  flowerBedRound: { ...model('flowerBedRound', [0.93, 0.12, 0.91]), draped: true },
  gardenArch: model('gardenArch', [1.62, 1.6, 0.38]),
  gardenIronFence: { ...model('gardenIronFence', [3.5, 1.5, 0.08]), draped: true },
  gardenIronPillar: model('gardenIronPillar', [0.5, 1.8, 0.51]),
  oakTree: model('oakTree', [5.94, 6.9, 5.92]),
} satisfies Record<string, DecorModel>;
