// What an errand's words name, and so must be there to be seen beside the spot where it is done.
import type { Thing } from './openLand';

/** By map, and by what a stage calls its target. What stands at its site or its hub anyway needs no row. */
// biome-ignore format: a table
export const kal7ErrandThings: Readonly<Record<string, Readonly<Record<string, Thing>>>> = {
  'm01-vila-do-vau': { 'ford-lamps': ['lanternPost'], 'small-stones': ['graveObelisk', 0.7] },
  'm03-bosque-do-vale': {
    'first-tree-rings': ['fallenTrunk', 1.3], 'charcoal-huts': ['mudHut'], 'spirit-ring': ['menhir', 0.8], 'cutters-hut': ['mudHut'],
    'salted-trees': ['oakTree', 0.8], blazes: ['oakTree', 0.7],
  },
  'm04-ruinas-da-encosta': {
    'captains-wall': ['ruinWall'], 'stair-lamps': ['lanternPost'], cisterns: ['well', 0.9], storehouses: ['stores', 0.8], towers: ['watchtower', 0.9],
  },
  'm05-clareira-da-fenda': {
    'open-graves': ['graveBed'], 'old-grave': ['graveBed'], 'grave-boards': ['graveCross'], 'spark-bowls': ['brazier'], 'spark-stone': ['vigilStone', 0.6],
    'moon-pools': ['moonPool', 0.8], 'lamp-ring': ['lanternPost'], 'ring-lamps': ['lanternPost'], 'new-cracks': ['riftCrack', 0.3],
  },
  'm06-criptas-de-pedra-vela': {
    'candle-rows': ['greatCandle', 0.4], 'cold-wicks': ['greatCandle', 0.35], vigil: ['greatCandle', 0.5], 'purple-candles': ['greatCandle', 0.3],
    'blessing-stone': ['graveObelisk', 1.6], 'council-tombs': ['coffins'], 'strange-grave': ['graveBed'],
  },
  'm07-galerias-do-ossario': {
    shelves: ['stores'], 'bone-rolls': ['bones'], 'mixed-bones': ['bones', 1.3], 'lamp-niches': ['lanternPost'], 'lamp-chain': ['lanternPost', 1.4],
    lamps: ['lanternPost'], coats: ['hatStand'],
  },
  'm08-fortaleza-de-brumapedra': {
    'broken-blades': ['brokenArms', 1.2], 'anvil-fires': ['leeFire'], ovens: ['leeFire', 1.4], infirmary: ['hideTent'], winch: ['headframe', 0.8],
    'boot-prints': ['stakes', 0.8], battlements: ['lowWall'], braziers: ['brazier', 1.2], barrels: ['crateBarrel'], 'barrel-rack': ['stores'],
  },
  'm09-pantano-das-lanternas': {
    'lantern-line': ['lanternYoke', 0.8], 'true-lanterns': ['lanternYoke', 0.8], 'evening-lamps': ['lanternYoke', 0.7], 'false-lantern': ['mirelightPost'],
    'false-lanterns': ['mirelightPost'], still: ['sapKettle'], 'river-chain': ['pilings'], dyke: ['pilings', 0.8],
  },
  'm10-charcos-do-rei-bog': {
    'knocking-posts': ['fishTotem', 0.9], 'four-stones': ['menhir', 1.1], 'slow-fire': ['strangersFire', 0.7], sluices: ['stockade', 0.7], 'eel-traps': ['eelTraps'],
    mooring: ['pilings'],
  },
  'm11-mangue-das-sanguessugas': {
    'adas-lamps': ['mirelightPost', 0.7], 'gift-lamps': ['mirelightPost', 0.6], stoves: ['leeFire', 1.2], 'barge-holds': ['boat', 1.3], 'barge-deck': ['lanternFerry', 0.8],
    'tide-marks': ['shoreMark', 0.6], 'water-marks': ['shoreMark', 0.6], 'oldest-root': ['mossTree', 0.9],
  },
  'm12-porto-dos-juncos': {
    bollards: ['pilings', 0.7], 'answering-lamps': ['mirelightPost'], nets: ['dryingNet'], scales: ['fishStall', 0.8], 'sand-sacks': ['stores'],
  },
  'm13-dunas-de-vidro': {
    wells: ['well', 0.9], 'well-lid': ['well', 0.9], tents: ['tent'], awnings: ['sailStall'], 'great-awning': ['sailStall', 1.5], 'smoked-glass': ['starGlass'],
    mirrors: ['starGlass', 0.7],
  },
  'm14-necropole-de-akhet': {
    'door-scarabs': ['graveObelisk', 2], statues: ['goldenHorseStatue', 2], 'lamps-out': ['brazier'], 'east-window': ['chapelWindow', 0.6], 'reading-places': ['coffins'],
  },
  'm15-caldeira-de-cinerita': {
    'kings-moulds': ['cauldron'], 'mirror-signals': ['starGlass', 0.7], 'slope-houses': ['hideTent', 1.2], vents: ['basaltColumns', 2], 'vent-gate': ['basaltColumns', 2.6],
    'kitchen-smells': ['cauldron', 0.5],
  },
  'm16-forja-do-sol-partido': {
    furnaces: ['brazier', 1.8], moulds: ['cauldron', 0.6], 'crane-chains': ['headframe', 0.9], strongroom: ['stores'], 'her-wall': ['kkWallCracked', 0.7],
  },
  'm17-tundra-dos-uivos': {
    'ring-of-fires': ['leeFire'], 'watch-fires': ['leeFire'], milestone: ['graveObelisk', 1.2], 'howling-stones': ['auroraStone', 0.7],
    'grandmothers-stone': ['auroraStone', 0.8], 'three-swords': ['brokenArms', 0.7], 'left-behind': ['sledge'], 'snow-fences': ['stockade', 0.6],
  },
  'm18-passo-do-jarl': {
    granaries: ['stores', 1.4], 'gate-braziers': ['brazier', 1.2], 'gate-fires': ['brazier', 1.2], 'storm-cairn': ['cairn', 1.3], 'day-in-the-ice': ['iceCrystals', 1.8],
  },
  'm19-veu-da-noite': {
    'hour-candles': ['greatCandle', 0.3], candles: ['greatCandle', 0.3], 'thread-posts': ['moonPillar', 0.5], thread: ['moonPillar', 0.5],
    'places-at-the-fire': ['leeFire'], 'tower-winches': ['headframe', 0.9], 'lid-towers': ['headframe', 1.1], 'signal-hills': ['brazier', 1.3],
  },
  'm20-bastilha-do-eclipse': {
    'yellow-houses': ['lanternHouse', 0.7], 'street-lamps': ['lanternPost', 1.2], 'relay-lamps': ['lanternPost', 1.2], 'lantern-lens': ['greatLantern', 0.8],
    'solans-marks': ['amberPillar', 0.5], 'eighth-mark': ['amberPillar', 0.6], kitchens: ['leeFire', 1.2],
  },
};
