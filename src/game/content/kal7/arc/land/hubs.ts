// Where the maps of the grid begin. Mailbox, board, fire, graves and people have the same spots on all of them. So each
// has one great thing that nobody forgets, straight ahead of whoever arrives, and one stuff of which it builds the rest.
import type { DecorKey } from '../../../models/decor';
import type { GroundKind } from '../../../terrain/paint/groundKinds';
import type { OwnVillage } from '../../../zones/placing';
import type { Thing } from './openLand';

interface Kal7Hub {
  /** The zone whose street lamps it has. */
  readonly lampsOf: string;
  /** What its people build and bury with. */
  readonly village: OwnVillage;
  readonly ground?: GroundKind;
  /** From the hub, which they all look at. On every second map they lie mirrored. */
  readonly things: readonly (readonly [key: DecorKey, dx: number, dz: number, scale?: number])[];
  /** What lies and grows in groups about its square: nothing that one bumps into, or that hides what is behind it. */
  readonly underfoot: readonly Thing[];
}

// biome-ignore format: tables
export const kal7Hubs: Readonly<Record<string, Kal7Hub>> = {
  // The rift, still open.
  'm05-clareira-da-fenda': {
    lampsOf: 'veiled_hollow',
    village: { tent: 'hideTent', grave: 'vigilStone' },
    things: [
      ['crystalAmethystCluster', 2, 31, 2.6], ['riftCrack', 1, 24, 2.4], ['riftShards', 14, 30, 2.6], ['riftShards', -11, 31, 3],
      ['hollowHouse', 23, -3], ['hollowHouse', 25, 7, 0.8], ['hollowHouse', -22, 3], ['crystalAmethystCluster', -17, -6, 0.6], ['crystalAmethystCluster', 17, 3, 0.5],
    ],
    underfoot: [['silverFern']],
  },
  // Candles as high as towers, each with a name.
  'm06-criptas-de-pedra-vela': {
    lampsOf: 'wraithwood',
    village: { tent: 'hideTent', grave: 'greatCandle' },
    ground: 'oldPaving',
    things: [
      ['greatCandle', 1, 32, 2.2], ['greatCandle', 5.5, 30, 1.6], ['greatCandle', -3.5, 30, 1.8], ['greatCandle', 9, 32, 1.25],
      ['greatCandle', -7.5, 31, 1.35], ['greatCandle', 3, 27, 1], ['greatCandle', -1.5, 26.5, 0.8], ['greatCandle', 12, 29, 0.8], ['greatCandle', -11, 28, 0.9],
      ['greatCandle', 19, -1, 1.1], ['greatCandle', 21, 1, 0.8], ['greatCandle', 17, 2, 0.55], ['greatCandle', -20, 2, 1.2], ['greatCandle', -18, 4.5, 0.8], ['greatCandle', -17, 1, 0.5],
      ['coffins', -17, -8], ['coffins', 18, -9],
    ],
    underfoot: [['corpseCandles', 1.2], ['mushroomGlowCluster', 2.6]],
  },
  // One goes in between the ribs.
  'm07-galerias-do-ossario': {
    lampsOf: 'wraithwood',
    village: { tent: 'hideTent', grave: 'boneTotem' },
    ground: 'ash',
    things: [
      ['giantRibs', 2, 29, 4.2], ['whaleRib', 13, 17, 1.2], ['whaleRib', -12, 19, 1.2],
      ['whaleRib', 19, -2, 1.1], ['whaleRib', 20, 5, 1.2], ['whaleRib', -17, -7, 1], ['whaleRib', -19, -1, 1.1], ['whaleRib', -20, 5, 1.2],
      ['bones', 15, -4], ['bones', -14, 3], ['bones', 7, 21], ['coffins', 15, -9],
    ],
    underfoot: [['bones'], ['bramble', 0.8], ['bones', 1.2]],
  },
  // The wall at which the fog ends.
  'm08-fortaleza-de-brumapedra': {
    lampsOf: 'thornpeak_heights',
    village: { house: 'towerHouse', inn: 'garrisonInn', chapel: 'watchChapel', well: 'hornWell', stall: 'leeStall', grave: 'cairn' },
    ground: 'oldPaving',
    things: [
      ['gatehouse', -1, 40, 1.5], ['rampart', 12, 40, 1.6], ['rampart', 21, 40, 1.6], ['rampart', -14, 40, 1.6], ['rampart', -23, 40, 1.6],
      ['beaconTower', 27, 39, 1.2], ['beaconTower', -29, 39, 1.2], ['garrisonBanner', 6, 29, 1.5], ['garrisonBanner', -8, 29, 1.5],
    ],
    underfoot: [['rubble', 0.9], ['brokenArms', 0.7]],
  },
  // One lantern is let go for each who isn't home yet.
  'm09-pantano-das-lanternas': {
    lampsOf: 'willowfen',
    village: { tent: 'mudHut', grave: 'mirelightPost' },
    ground: 'duckweed',
    things: [
      ['skyLanterns', 3, 27, 1.35], ['skyLanterns', 21, 36, 1.2], ['skyLanterns', -18, 40, 1.3],
      ['stiltPool', 5, 25, 1.3], ['stiltPool', -12, 23, 1.1], ['fenPuddle', -15, 5, 1.6], ['fenPuddle', 14, -8, 1.4],
      ['stiltHut', 23, -1], ['stiltHut', 17, 26, 1.2], ['stiltHut', -21, 3], ['lanternYoke', 9, 20], ['lanternYoke', -7, 21], ['reedSheaves', 17, 5], ['reedSheaves', -16, -6], ['dryingNet', -16, -2],
    ],
    underfoot: [['irisClump'], ['fenMushrooms', 2.6], ['cattails', 0.7]],
  },
  // The king's hall, and those who ate with him.
  'm10-charcos-do-rei-bog': {
    lampsOf: 'mirefen_marsh',
    village: { tent: 'mudHut', grave: 'fishTotem' },
    ground: 'blackMud',
    things: [
      ['trollMound', -1, 38, 2.4], ['fishTotem', 9, 23, 3.2], ['fishTotem', -10, 23, 3.2], ['fishTotem', 16, 27, 2.4], ['fishTotem', -17, 27, 2.4],
      ['mudHut', 21, -3, 1.3], ['mudHut', 22, 5], ['mudHut', -20, 2, 1.3], ['bogshineBulbs', 16, 1, 1.6], ['bogshineBulbs', -15, -4, 1.8], ['bogshineBulbs', -5, 25, 1.8], ['bogshineBulbs', 5, 25, 2],
    ],
    underfoot: [['bogshineBulbs', 0.9], ['cattails', 0.7]],
  },
  // Trees on stilts, and what hangs in them.
  'm11-mangue-das-sanguessugas': {
    lampsOf: 'palmreach',
    village: { tent: 'stiltHut', grave: 'shoreMark' },
    things: [
      ['mossTree', 2, 31, 2.8], ['mossTree', 20, 27, 1.9], ['mossTree', -17, 32, 2.1], ['mossTree', 23, -1, 1.4], ['mossTree', -23, 2, 1.4],
      ['cocoons', 8, 24, 2], ['cocoons', -6, 24, 1.8], ['eggSacs', 3, 22, 1.2], ['stiltHut', -17, -6], ['sapKettle', 17, 3],
    ],
    underfoot: [['broadLeaves', 0.8], ['eggSacs', 0.5]],
  },
  // Its great thing is the ship, which lies behind the bell hall.
  'm12-porto-dos-juncos': {
    lampsOf: 'farshore_isle',
    village: { house: 'reedHouse', inn: 'pilotsInn', chapel: 'bellHall', well: 'tideWell', stall: 'fishStall', grave: 'hexAnchor' },
    things: [],
    underfoot: [['cattails', 0.8], ['farshoreDriftwood', 0.8], ['irisClump']],
  },
  // Sand that lightning has turned to glass.
  'm13-dunas-de-vidro': {
    lampsOf: 'galecrest',
    village: { tent: 'hideTent', grave: 'mereCrystals' },
    ground: 'whiteSand',
    things: [
      ['mereCrystals', 3, 32, 5], ['mereCrystals', 12, 30, 3], ['mereCrystals', -7, 33, 3.4], ['mereCrystals', -14, 30, 1.9], ['mereCrystals', 19, 33, 2],
      ['hexrTent', 21, -2, 4.4], ['hexrTent', 21, 5, 3.2], ['hexrTent', -19, 2, 4.4], ['hexrTent', -16, -6, 3.2], ['wagon', 12, 18],
    ],
    underfoot: [['stormShards', 0.75], ['bones']],
  },
  // A king, up to his chin in the sand, at the end of his avenue.
  'm14-necropole-de-akhet': {
    lampsOf: 'amberfall',
    village: { tent: 'hideTent', grave: 'graveObelisk' },
    ground: 'creamGravel',
    things: [
      ['sunkenIdol', -1, 35, 1.6],
      ['graveObelisk', 10, 20, 5], ['graveObelisk', -11, 20, 5], ['graveObelisk', 18, 1, 5], ['graveObelisk', -18, 1, 5],
      ['goldenHorseStatue', 15, 18, 5], ['goldenHorseStatue', -19, 11, 5], ['hexrTent', -20, -8, 4],
    ],
    underfoot: [['rubble'], ['ashThorn'], ['bones', 0.9]],
  },
  // A skull that the mountain has given back.
  'm15-caldeira-de-cinerita': {
    lampsOf: 'drakelands',
    village: { tent: 'hideTent', grave: 'basaltColumns' },
    ground: 'cinders',
    things: [
      ['wyrmAltar', 3, 30, 4.2], ['basaltColumns', 16, 33, 12], ['basaltColumns', -11, 34, 13], ['basaltColumns', 24, 28, 9], ['basaltColumns', -20, 31, 9],
      ['basaltColumns', 20, -1, 6], ['basaltColumns', -20, 1, 7], ['ogreHut', -19, -8], ['hideTent', 18, 5],
    ],
    underfoot: [['ashThorn', 1.1], ['bones', 1.2]],
  },
  // The pot in which the sun is to be mended.
  'm16-forja-do-sol-partido': {
    lampsOf: 'drakelands',
    village: { house: 'hedgehogHouse', inn: 'boltInn', well: 'bowWell', stall: 'shieldStall', grave: 'wyrmPillar' },
    ground: 'basalt',
    things: [
      ['cauldron', -1, 35, 5.6], ['brazier', 10, 23, 2.4], ['brazier', -11, 23, 2.4], ['mineCart', 12, 29, 1.6], ['mineCart', -13, 29, 1.6],
    ],
    underfoot: [['hexCannonballs', 3.6], ['ashThorn', 1.1], ['rubble', 0.9]],
  },
  // A hand that reaches out of the ice.
  'm17-tundra-dos-uivos': {
    lampsOf: 'frostveil',
    village: { tent: 'hideTent', grave: 'iceCrystals' },
    things: [
      ['winterWell', 3, 31, 1.45], ['winterHand', 3, 31, 1.45], ['iceCrystals', 15, 29, 2.6], ['iceCrystals', -9, 30, 3],
      ['ogreHut', 22, -1], ['ogreHut', 15, 20, 0.8], ['ogreHut', -20, 2], ['sledge', -15, -6], ['smokingRack', 16, 3],
    ],
    underfoot: [['frozenReeds', 0.8], ['iceCrystals', 0.6], ['bones']],
  },
  // A gate for people twice as tall.
  'm18-passo-do-jarl': {
    lampsOf: 'frostveil',
    village: { tent: 'hideTent', grave: 'auroraStone' },
    ground: 'packedSnow',
    things: [
      ['ogreGate', -1, 30, 1.9], ['frozenFall', 15.5, 32, 1.05], ['frozenFall', 25, 31, 0.9], ['frozenFall', -17.5, 32, 1.05], ['frozenFall', -26, 36, 0.9],
      ['warBanner', 8, 23, 2.2], ['warBanner', -10, 23, 2.2], ['ogreHut', 22, -1], ['weaponRack', -16, 1], ['ogreStakes', -19, -4], ['ogreStakes', 19, 4],
    ],
    underfoot: [['brokenArms', 0.7], ['iceCrystals', 0.7]],
  },
  // A moon that has stopped in its well.
  'm19-veu-da-noite': {
    lampsOf: 'nightbloom',
    village: { tent: 'hideTent', grave: 'moonPillar' },
    ground: 'moonPath',
    things: [
      ['moonwell', 2, 33, 2.2], ['moonPillar', 11, 24, 1.8], ['moonPillar', -7, 24, 1.8], ['moonPillar', 19, 28, 1.8], ['moonPillar', -15, 29, 1.8],
      ['hollowHouse', 22, -1], ['hollowHouse', -21, 3], ['starGlass', -15, -6], ['starGlass', 16, 5],
    ],
    underfoot: [['moonBells', 0.8], ['silverFern', 0.9]],
  },
  // The sun as it was when it went out.
  'm20-bastilha-do-eclipse': {
    lampsOf: 'eastbrook_vale',
    village: { grave: 'menhir' },
    ground: 'oldPaving',
    things: [
      ['blackSun', -1, 34, 1.25], ['amberPillar', 9, 23, 1.4], ['amberPillar', -11, 23, 1.4], ['amberPillar', 6, 28, 1.1], ['amberPillar', -8, 28, 1.1],
    ],
    underfoot: [['leafDrift'], ['brokenArms', 0.7]],
  },
};
