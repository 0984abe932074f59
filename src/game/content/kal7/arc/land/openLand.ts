// What one walks through between the hubs: the maps share their roads and the lie of their errands, so each has a thing
// that lines its roads, a ground and a wood of its own, something that stands at each errand, and a ring for great foes.
import type { DecorKey } from '../../../models/decor';
import type { GroundKind } from '../../../terrain/paint/groundKinds';
import type { Place, TreeSpecies } from '../../../zones/place';
import type { BiomeId } from '../../../zones/zoneDef';

export type Thing = readonly [key: DecorKey, scale?: number, turn?: number];

export interface OpenLand {
  /** Whose sky, light and plants it has, if not its own biome's. */
  readonly looks?: BiomeId;
  /** All over the map, each over those before it. */
  readonly land?: readonly Omit<Place, 'x' | 'z' | 'radius' | 'to'>[];
  /** Of the square where its people stand, if no hub of the grid names it. */
  readonly square?: GroundKind;
  /** What lies and grows about it, likewise. On paving nothing grows. */
  readonly underfoot?: readonly Thing[];
  /** On both sides of the roads, in turn. */
  readonly wayside: readonly Thing[];
  /** Yards from one pair to the next. */
  readonly every?: number;
  /** Laid on the first road, piece by piece. */
  readonly paved?: DecorKey;
  /** One for each site, behind it for who comes from the hub; `null` where the map has its own. */
  readonly sites: readonly (Thing | null)[];
  /** Where great foes stand. */
  readonly ground: GroundKind;
  readonly ring: Thing;
}

const wood = (
  spacing: number,
  scale: readonly [number, number],
  ...species: readonly TreeSpecies[]
): NonNullable<Place['trees']> => ({ spacing, scale, species });

// biome-ignore format: tables
export const kal7OpenLand: Readonly<Record<string, OpenLand>> = {
  // Fields and orchards.
  'm01-vila-do-vau': {
    square: 'flagstones', underfoot: [['fallenPetals']],
    wayside: [['wheat', 1.8], ['orchardTree']],
    every: 19,
    sites: [['wagon'], ['haystack', 1.3], null, ['menhir', 2.2], ['watchtower', 1.3], ['chapelGable']],
    ground: 'scorched', ring: ['menhir', 1.2],
  },
  // One keeps to the boards.
  'm02-trilha-dos-juncos': {
    looks: 'fen',
    land: [{ ground: 'lush', strength: 0.4, grassHeight: 1.25, flowers: 1.6 }, { heights: [-1, 0.8], ground: 'duckweed', reeds: 1 }],
    underfoot: [['fenPuddle', 0.8], ['irisClump', 1.2], ['cattails', 0.7]],
    wayside: [['tallReeds'], ['tallReeds', 1.2], ['tallReeds', 0.8], ['mirelightPost', 1.2]],
    every: 9, paved: 'boardwalk',
    sites: [['fenwayGate', 1.2], ['stiltHut', 1.2], null, ['stiltHut', 1.2], ['sunkenBelfry', 0.9], ['fenwayMast', 1.2]],
    ground: 'mud', ring: ['webbedStump', 1.3],
  },
  // Trees older than the vale.
  'm03-bosque-do-vale': {
    land: [{
      ground: 'moss', strength: 0.8, gloom: 0.3, flowers: 0, grassHeight: 0.8,
      undergrowth: { density: 0.3, kinds: ['fern', 'fern', 'mushroom'] },
      trees: wood(15, [1.9, 2.9], { model: 'oak', leaves: 0x4c7a3e, bark: 0.7 }, { model: 'oak', leaves: 0x3f6a44, bark: 0.7 }, { model: 'twisted', leaves: 0x5f8a48, bark: 0.7 }),
    }],
    underfoot: [['silverFern'], ['mushroomGlowCluster', 2.6], ['bramble', 0.8]],
    wayside: [['mushroomGlowCluster', 4], ['fallenTrunk'], ['mushroomGlowCluster', 5], ['silverFern', 1.6]],
    every: 12,
    sites: [['stagShrine', 1.5], null, ['mushroomGiantPurple', 7], ['watchtower', 1.1], ['mudHut', 1.4], ['den', 1.2]],
    ground: 'leafLitter', ring: ['menhir', 1.5],
  },
  // Whatever fell down the hill.
  'm04-ruinas-da-encosta': {
    square: 'flagstones', underfoot: [['rubble', 0.9], ['leafDrift']],
    wayside: [['ruinColumn', 1.5], ['fallenColumn', 1.3], ['ruinColumnBroken', 1.5], ['ruinWall']],
    every: 14,
    sites: [['rampart', 1.3], ['chapelWindow', 1.3], ['rampart', 1.5], ['chapelGable', 1.2], ['ruinWall', 1.6], ['windmill', 1.1]],
    ground: 'flagstones', ring: ['ruinColumn', 1.8],
  },
  // Rock that the rift has lifted.
  'm05-clareira-da-fenda': {
    land: [{ ground: 'violetMoss', strength: 0.25 }],
    wayside: [['riftShards', 1.5]],
    every: 27,
    sites: [['riftShards', 4], ['riftShards', 3], ['moonwell', 0.9], ['smallBarrow'], ['vigilStone', 1.5], ['riftShards', 5]],
    ground: 'lilacSand', ring: ['riftShards', 2],
  },
  'm06-criptas-de-pedra-vela': {
    // Pools of wax.
    land: [{ ground: 'creamGravel', strength: 0.42 }],
    wayside: [['greatCandle', 0.7], ['greatCandle', 0.5], ['greatCandle', 0.9]],
    sites: [['chapelWindow', 1.3], ['kkPillar', 2], ['greatCandle', 2], ['sunkenNave'], ['chapelGable'], ['callingAltar', 1.3]],
    ground: 'boneDust', ring: ['greatCandle', 1],
  },
  // Ribs that meet over the road.
  'm07-galerias-do-ossario': {
    land: [{ ground: 'boneDust', strength: 0.5, trees: wood(17, [0.9, 1.5], { model: 'dead', bark: 0.6 }) }],
    wayside: [['whaleRib', 1, -Math.PI / 2]],
    every: 13,
    sites: [['coffins', 2.2], ['boneTotem', 1.7], ['gallows', 1.7], ['giantRibs', 2], ['coffins', 3], ['callingAltar', 1.3]],
    ground: 'boneDust', ring: ['jawFoot', 0.8],
  },
  'm08-fortaleza-de-brumapedra': {
    land: [{ ground: 'snow', strength: 0.9 }],
    wayside: [['garrisonBanner', 1.3], ['stakes', 1.3], ['leeFire', 1.4], ['garrisonBanner', 1.1], ['rockTeeth', 0.7]],
    every: 14,
    sites: [['cairn', 2.4], ['beacon', 1.5], ['breachedWall', 1.3], ['hoardedWall', 1.3], ['watchWall', 1.3], ['tor', 1.1]],
    ground: 'packedSnow', ring: ['beacon', 0.9],
  },
  // It is always evening, or nobody would need them.
  'm09-pantano-das-lanternas': {
    looks: 'night',
    land: [{ ground: 'sedge', reeds: 0.35, flowers: 0 }, { ground: 'duckweed', strength: 0.4 }, { heights: [-1, 0.8], ground: 'blackMud', reeds: 1 }],
    wayside: [['lanternYoke', 1.1], ['mirelightPost', 1.3], ['tallReeds', 0.7]],
    sites: [['lanternYoke', 2.6], ['wreckedFerry', 1.8, -1], ['sapKettle', 2], ['stiltHut', 1.3], ['lanternFerry', 1.1], ['shrine']],
    ground: 'mud', ring: ['lanternYoke', 1.3],
  },
  'm10-charcos-do-rei-bog': {
    land: [{ ground: 'blackMud', strength: 0.7, trees: wood(16, [0.9, 1.7], { model: 'dead', bark: 0.45 }) }],
    wayside: [['fishTotem', 1.3], ['bogshineBulbs', 1.8], ['bogshineBulbs', 2.4]],
    sites: [['fishTotem', 3.2], ['trollMound', 0.9], ['strangersFire', 1.6], ['sunkenNave'], ['sunkenBelfry', 0.9], ['callingAltar', 1.4]],
    ground: 'peat', ring: ['fishTotem', 2],
  },
  'm11-mangue-das-sanguessugas': {
    land: [{ gloom: 0.25, undergrowth: { density: 0.4, kinds: ['fern', 'fern', 'bushFlowers', 'bush'] } }],
    wayside: [['vineTangle'], ['broadLeaves', 2], ['mossTree', 0.9], ['broadLeaves', 1.6]],
    sites: [['stiltHut', 1.2], ['lanternFerry', 1.2], ['sunkenIdol', 0.8], ['eggSacs', 2.2], ['mossTree', 2.4], ['sunkenIdol']],
    ground: 'creamGravel', ring: ['cocoonTree'],
  },
  'm12-porto-dos-juncos': {
    wayside: [['tallReeds', 1.1], ['brokenMast', 0.8], ['tallReeds', 0.9], ['crabPots', 1.6], ['dryingNet', 1.2]],
    every: 12,
    sites: [['reedBoat', 1.2], ['netLoft', 0.9], ['boatTower'], ['wreckRibs'], null, ['heronLight']],
    ground: 'shingle', ring: ['brokenMast'],
  },
  'm13-dunas-de-vidro': {
    land: [{ ground: 'whiteSand', strength: 0.75 }],
    wayside: [['mereCrystals', 1.2], ['bloodglassShards', 2.6], ['mereCrystals', 0.8]],
    sites: [['mereCrystals', 4], ['anchorWell', 0.8], ['headframe', 1.4], ['mereCrystals', 3.4], ['wyrmPavilion', 1.2], ['mereCrystals', 4.5]],
    ground: 'whiteSand', ring: ['mereCrystals', 2],
  },
  'm14-necropole-de-akhet': {
    land: [{ ground: 'redDust', strength: 0.85 }],
    wayside: [['graveObelisk', 3.4], ['ruinColumn', 1.5], ['graveObelisk', 3.4], ['ruinColumnBroken', 1.7]],
    every: 13,
    sites: [['chapelGable', 1.1], ['goldenHorseStatue', 6], ['sunkenIdol', 0.8], ['graveObelisk', 6], ['goldenHorseStatue', 6], ['sunkenIdol', 1.2]],
    ground: 'creamGravel', ring: ['graveObelisk', 3.4],
  },
  'm15-caldeira-de-cinerita': {
    wayside: [['basaltColumns', 4], ['ashThorn', 2], ['basaltColumns', 6]],
    sites: [['stormCrag'], ['drakeSkeleton'], ['wyrmAltar', 1.6], ['basaltColumns', 12], ['ogreHut'], ['wyrmAltar', 2]],
    ground: 'glowingCrust', ring: ['basaltColumns', 6],
  },
  'm16-forja-do-sol-partido': {
    land: [{ ground: 'redDust', strength: 0.7 }, { ground: 'glowingCrust', strength: 0.12 }],
    wayside: [['brazier', 1.8], ['wyrmPillar', 0.9], ['mineCart', 1.4]],
    sites: [['headframe', 1.7], ['spoilHeap', 1.6], ['spoilHeap', 2.2], ['cauldron', 3.4], ['wyrmPillar', 1.7], ['wyrmAltar', 1.6]],
    ground: 'scorched', ring: ['brazier', 2.6],
  },
  'm17-tundra-dos-uivos': {
    land: [{ ground: 'heather', strength: 0.6, trees: wood(40, [0.7, 1], { model: 'dead', bark: 0.7 }) }],
    wayside: [['auroraStone', 0.8], ['snowDrift', 1.6], ['frozenReeds', 1.6]],
    every: 16,
    sites: [['auroraStone', 2], ['iceCrystals', 4.5], ['auroraStone', 2], ['ogreHut'], ['frozenFall', 0.9], ['starHeartCrystal', 1.2]],
    ground: 'slate', ring: ['iceCrystals', 2.6],
  },
  'm18-passo-do-jarl': {
    land: [{ trees: wood(12, [1.1, 2], { model: 'pine', leaves: 0x587c80 }) }],
    wayside: [['warBanner', 1.5], ['ogreStakes', 0.8]],
    sites: [['ogreGate', 0.9], ['ogreHut', 1.2], ['frozenFall'], ['iceWall', 3], ['hearthLodge', 1.2], ['wyrmAltar', 1.5]],
    ground: 'packedSnow', ring: ['warBanner', 1.9],
  },
  'm19-veu-da-noite': {
    wayside: [['moonPillar'], ['vigilStone', 0.8], ['moonPillar', 1.4], ['starGlass', 1.2]],
    sites: [['greatCandle', 1.6], ['greatWeb', 1.1], ['moonwell'], ['nightgate', 0.8], ['headframe', 1.4], ['moonwell', 1.4]],
    ground: 'moonPath', ring: ['moonPillar', 1.7],
  },
  'm20-bastilha-do-eclipse': {
    land: [{ ground: 'ash', strength: 0.75, flowers: 0, trees: wood(14, [0.9, 1.6], { model: 'oak', leaves: 0xd8902c, bark: 0.5 }, { model: 'dead', bark: 0.4 }) }],
    wayside: [['amberPillar', 1.1], ['lanternPost', 1.2]],
    sites: [['lanternHouse'], ['amberPillar', 2.6], ['hollowHouse', 1.2], ['wyrmPillar', 1.8], ['hexTower', 4], ['callingAltar', 1.7]],
    ground: 'scorched', ring: ['amberPillar', 1.8],
  },
};
