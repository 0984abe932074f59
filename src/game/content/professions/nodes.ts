/*
 * Lists the places in the world where ore, wood and herbs can be gathered, and indexes them by id.
 * Each row gives an id, a position and sometimes a tier; nodesOf adds the zone and level shared by
 * its block and reads the type from the id. The blocks are joined into one list whose order
 * matters, because it settles ties between nodes equally near. A zone may have several blocks, so
 * a search for its nodes has to go by zoneId and not by place in the list. The map is built once
 * from the finished list.
 */
import type { Point } from '../shared/geometry';

/**
 * These words are also the prefixes of the node ids. A new type has to be added here before a row
 * may use it, and it can't contain an underscore, since nodesOf takes only what stands before the
 * first one.
 */
export type ResourceNodeType = 'ore' | 'wood' | 'herb';

/** A place to gather. It never moves or goes: whether it is ready is kept for each player, by its id. */
export interface ResourceNode {
  /**
   * Has to be unique over all zones, not just within its own. Since a player's readiness is kept
   * under it, a renamed node no longer matches what was kept under the old id.
   */
  id: string;
  /**
   * Comes from the block that the row stands in, not from the id. The zone's name within an id is
   * only for the reader, and moving a row to another block moves the node to that zone whatever
   * its id says.
   */
  zoneId: string;
  type: ResourceNodeType;
  /**
   * On the ground plane only: a row gives x and z and no height.
   */
  pos: Point;
  /**
   * One level for the whole block. Where a zone has more than one block they all repeat the same
   * number, as both blocks of mirefen_marsh give 10, so a change of level has to be made in each
   * of them.
   */
  level: number;
  /** The tier of tool it asks for, 1 to 3. */
  tier: number;
  /** Of what it gives. Absent: its zone's. */
  materialTier?: number;
}

/**
 * The template type makes the compiler turn down an id that doesn't begin with a known type and an
 * underscore, which is what makes the cast in nodesOf hold. What follows the underscore is free:
 * numbers may have gaps, and endings such as t2b or m17_3 aren't read by anything here. In
 * particular, t2 in an id doesn't set the tier; the fourth value does.
 */
type NodeRow = [id: `${ResourceNodeType}_${string}`, x: number, z: number, tier?: number];

/**
 * No row can set materialTier, so the nodes made here leave it absent and go by their zone's. A
 * node that should differ from its zone needs a wider row or an entry of its own in the list.
 */
function nodesOf(zoneId: string, level: number, rows: NodeRow[]): ResourceNode[] {
  // The row ['ore_mirefen_t2', 36, 350, 2] becomes a node of type 'ore' at x 36, z 350, with level
  // 10 and tier 2. A row without a fourth value gets tier 1. The map keeps the order of the rows,
  // so their order here is the one that decides between equally near nodes.
  return rows.map(([id, x, z, tier = 1]) => ({
    id,
    zoneId,
    type: id.split('_')[0] as ResourceNodeType,
    pos: { x, z },
    level,
    tier,
  }));
}

/** Of two nodes equally near, a tool takes the earlier one. */
// biome-ignore format: a table
export const resourceNodes: readonly ResourceNode[] = [
  ...nodesOf('eastbrook_vale', 4, [
    ['ore_eastbrook_1', -70, -53], ['ore_eastbrook_2', -73, -49], ['ore_eastbrook_3', -67, -57],
    ['ore_eastbrook_4', -92, -48], ['ore_eastbrook_5', -87, -45], ['ore_eastbrook_6', -65, -69],
    ['wood_eastbrook_1', -62, 8], ['wood_eastbrook_2', -57, -6], ['wood_eastbrook_3', -68, 18],
    ['wood_eastbrook_4', 25, 101], ['wood_eastbrook_5', 7, 140], ['wood_eastbrook_6', 85, 140],
    ['herb_eastbrook_1', -59, 91], ['herb_eastbrook_2', -57, 82], ['herb_eastbrook_3', -58, 99],
    ['herb_eastbrook_4', 6, -69], ['herb_eastbrook_5', 89, -27], ['herb_eastbrook_6', 99, 57],
  ]),
  ...nodesOf('mirefen_marsh', 10, [
    ['ore_mirefen_1', 40, 340], ['ore_mirefen_2', -30, 360], ['ore_mirefen_3', 35, 345],
    ['ore_mirefen_4', 111, 431], ['wood_mirefen_1', 20, 375], ['wood_mirefen_2', -15, 355],
    ['wood_mirefen_3', -42, 355], ['wood_mirefen_4', -15, 237], ['herb_mirefen_1', 26, 395],
    ['herb_mirefen_2', -68, 459], ['herb_mirefen_3', 30, 355], ['herb_mirefen_4', -88, 272],
  ]),
  ...nodesOf('thornpeak_heights', 17, [
    ['ore_thornpeak_1', 90, 608], ['ore_thornpeak_2', 78, 630], ['wood_thornpeak_1', -50, 783],
    ['wood_thornpeak_2', -82, 782], ['herb_thornpeak_1', 18, 648], ['herb_thornpeak_2', -18, 678],
  ]),
  ...nodesOf('mirefen_marsh', 10, [
    ['ore_mirefen_t2', 36, 350, 2], ['ore_mirefen_t2b', 45, 491, 2], ['wood_mirefen_t2', -10, 340, 2],
    ['wood_mirefen_t2b', 102, 292, 2], ['herb_mirefen_t2', 23, 416, 2], ['herb_mirefen_t2b', -114, 412, 2],
  ]),
  ...nodesOf('thornpeak_heights', 17, [
    ['ore_thornpeak_t2', 102, 615, 2], ['ore_thornpeak_t2b', -54, 602, 2], ['ore_thornpeak_t3', 70, 640, 3],
    ['ore_thornpeak_t3b', 110, 780, 3], ['wood_thornpeak_t2', -45, 776, 2], ['wood_thornpeak_t2b', -130, 716, 2],
    ['wood_thornpeak_t3', -92, 793, 3], ['wood_thornpeak_t3b', -34, 850, 3], ['herb_thornpeak_t2', 28, 658, 2],
    ['herb_thornpeak_t2b', -106, 694, 2], ['herb_thornpeak_t3', -28, 690, 3], ['herb_thornpeak_t3b', 51, 834, 3],
  ]),
  ...nodesOf('veiled_hollow', 18, [
    ['ore_veiled_hollow_1', -2, 1004], ['ore_veiled_hollow_2', 6, 1044], ['wood_veiled_hollow_1', -82, 1052],
    ['wood_veiled_hollow_2', -70, 992], ['herb_veiled_hollow_1', -22, 1074], ['herb_veiled_hollow_2', -54, 1082],
  ]),
  ...nodesOf('drakelands', 18, [
    ['ore_drakelands_1', 442, 1874], ['ore_drakelands_2', 450, 1914], ['wood_drakelands_1', 362, 1922],
    ['wood_drakelands_2', 374, 1862], ['herb_drakelands_1', 422, 1944], ['herb_drakelands_2', 390, 1952],
  ]),
  ...nodesOf('frostveil', 19, [
    ['ore_frostveil_1', 8, 1534], ['ore_frostveil_2', 22, 1564], ['wood_frostveil_1', -72, 1582],
    ['wood_frostveil_2', -54, 1518], ['herb_frostveil_1', -12, 1604], ['herb_frostveil_2', -44, 1612],
  ]),
  ...nodesOf('amberfall', 19, [
    ['ore_amberfall_1', -322, 2046], ['ore_amberfall_2', -314, 2086], ['wood_amberfall_1', -402, 2094],
    ['wood_amberfall_2', -390, 2034], ['herb_amberfall_1', -339, 2105], ['herb_amberfall_2', -388, 2110],
  ]),
  ...nodesOf('willowfen', 20, [
    ['ore_willowfen_1', -304, 324], ['ore_willowfen_2', -314, 376], ['wood_willowfen_1', -402, 384],
    ['wood_willowfen_2', -398, 319], ['herb_willowfen_1', -342, 406], ['herb_willowfen_2', -374, 414],
    ['ore_willowfen_3', -470, 330], ['ore_willowfen_4', -251, 268], ['ore_willowfen_5', -384, 512],
    ['ore_willowfen_6', -358, 604], ['wood_willowfen_3', -458, 264], ['wood_willowfen_4', -232, 420],
    ['wood_willowfen_5', -251, 504], ['wood_willowfen_6', -411, 582], ['herb_willowfen_3', -296, 332],
    ['herb_willowfen_4', -452, 438], ['herb_willowfen_5', -322, 588], ['herb_willowfen_6', -330, 240],
  ]),
  ...nodesOf('nightbloom', 20, [
    ['ore_nightbloom_1', -332, 1394], ['ore_nightbloom_2', -324, 1434], ['wood_nightbloom_1', -412, 1442],
    ['wood_nightbloom_2', -400, 1382], ['herb_nightbloom_1', -352, 1464], ['herb_nightbloom_2', -384, 1472],
  ]),
  ...nodesOf('wraithwood', 20, [
    ['ore_wraithwood_1', 398, 1404], ['ore_wraithwood_2', 406, 1444], ['wood_wraithwood_1', 318, 1452],
    ['wood_wraithwood_2', 330, 1392], ['herb_wraithwood_1', 378, 1474], ['herb_wraithwood_2', 346, 1482],
  ]),
  ...nodesOf('galecrest', 20, [
    ['ore_galecrest_1', 458, 334], ['ore_galecrest_2', 430, 379], ['wood_galecrest_1', 378, 382],
    ['wood_galecrest_2', 390, 322], ['herb_galecrest_1', 436, 394], ['herb_galecrest_2', 405, 407],
    ['ore_galecrest_3', 474, 298], ['ore_galecrest_4', 420, 470], ['ore_galecrest_5', 330, 600],
    ['ore_galecrest_6', 232, 300], ['wood_galecrest_3', 250, 432], ['wood_galecrest_4', 350, 480],
    ['wood_galecrest_5', 250, 648], ['wood_galecrest_6', 452, 600], ['herb_galecrest_3', 326, 566],
    ['herb_galecrest_4', 240, 352], ['herb_galecrest_5', 420, 650], ['herb_galecrest_6', 484, 330],
  ]),
  ...nodesOf('palmreach', 20, [
    ['ore_palmreach_1', -263, 795], ['ore_palmreach_2', -254, 834], ['wood_palmreach_1', -342, 842],
    ['wood_palmreach_2', -330, 782], ['herb_palmreach_1', -282, 864], ['herb_palmreach_2', -314, 872],
  ]),
  ...nodesOf('evergarden', 20, [
    ['ore_evergarden_1', 354, 780], ['ore_evergarden_2', 366, 824], ['wood_evergarden_1', 278, 832],
    ['wood_evergarden_2', 290, 780], ['herb_evergarden_1', 338, 854], ['herb_evergarden_2', 302, 866],
  ]),
  ...nodesOf('farshore_isle', 5, [
    ['ore_farshore_isle_1', 343, 44], ['ore_farshore_isle_2', 351, 84], ['wood_farshore_isle_1', 269, 83],
    ['wood_farshore_isle_2', 275, 32], ['herb_farshore_isle_1', 323, 114], ['herb_farshore_isle_2', 291, 104],
    ['ore_farshore_isle_3', 232, 30], ['ore_farshore_isle_4', 352, -48], ['ore_farshore_isle_5', 430, -90],
    ['ore_farshore_isle_6', 450, 93], ['wood_farshore_isle_3', 279, -44], ['wood_farshore_isle_4', 330, -70],
    ['wood_farshore_isle_5', 386, 120], ['wood_farshore_isle_6', 207, -18], ['herb_farshore_isle_3', 245, 55],
    ['herb_farshore_isle_4', 366, 128], ['herb_farshore_isle_5', 295, -55], ['herb_farshore_isle_6', 430, 8],
  ]),
  ...nodesOf('nightbloom', 20, [
    ['ore_nightbloom_m07_1', -383, 1697], ['ore_nightbloom_m07_2', -323, 1723], ['ore_nightbloom_m07_3', -365, 1649],
  ]),
  ...nodesOf('wraithwood', 20, [
    ['ore_wraithwood_m14_1', 299, 1619], ['ore_wraithwood_m14_2', 457, 1697], ['ore_wraithwood_m14_3', 379, 1681],
  ]),
  ...nodesOf('drakelands', 18, [
    ['ore_drakelands_m16_1', 389, 2319], ['ore_drakelands_m16_2', 479, 2259], ['ore_drakelands_m16_3', 299, 2349],
  ]),
  ...nodesOf('frostveil', 19, [
    ['ore_frostveil_m17_3', -11, 1494], ['ore_frostveil_m18_1', -121, 1851], ['ore_frostveil_m18_2', 119, 1919],
    ['ore_frostveil_m18_3', -3, 1903],
  ]),
  ...nodesOf('nightbloom', 20, [
    ['ore_nightbloom_m19_3', -391, 1291],
  ]),
  ...nodesOf('veiled_hollow', 18, [
    ['ore_veiled_hollow_m20_1', -72, 1154], ['ore_veiled_hollow_m20_2', 41, 1175], ['ore_veiled_hollow_m20_3', -11, 1167],
  ]),
];

/**
 * Holds the same objects as the list, not copies. If two rows shared an id the later would replace
 * the earlier here while both stayed in the list, so a lookup by id could return a node in another
 * place than the one found by distance.
 */
export const resourceNodesById: ReadonlyMap<string, ResourceNode> = new Map(
  resourceNodes.map((node) => [node.id, node]),
);
