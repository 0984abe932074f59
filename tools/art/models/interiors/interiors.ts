import type { ArtRow } from '../../pipeline/artRow';
import { modelRow, type PackedModel, packRow } from '../solid/modelRow';
import type { SolidModel } from '../solid/solidModel';
import * as castle from './castleRooms';
import * as floors from './floors';
import * as gates from './gates';
import * as graves from './graves';
import * as keep from './keepPieces';
import * as marsh from './marsh';
import * as walls from './walls';
import * as wares from './wares';
import * as wild from './wildheart';

type Builders = Record<string, (model: SolidModel) => void>;

const packed = (builders: Builders, more: Omit<PackedModel, 'build'> = {}) =>
  Object.fromEntries(Object.entries(builders).map(([name, build]) => [name, { build, ...more }]));

const { hanging } = walls;

/** Flat on the ground: their upper side is the floor. */
const floorPieces: Builders = {
  floor_tile_large: floors.tileLarge,
  floor_tile_large_rocks: floors.tileLargeRocks,
  floor_dirt_large: floors.dirtLarge,
  floor_dirt_large_rocky: floors.dirtLargeRocky,
  floor_tile_grate: floors.tileGrate,
  floor_tile_small: floors.tileSmall,
  floor_tile_small_broken_A: floors.tileSmallBrokenA,
  floor_tile_small_broken_B: floors.tileSmallBrokenB,
  floor_tile_small_weeds_A: floors.tileSmallWeedsA,
  floor_tile_small_weeds_B: floors.tileSmallWeedsB,
  floor_tile_small_decorated: floors.tileSmallDecorated,
};

const kit: Builders = {
  floor_foundation_allsides: floors.foundation,
  wall: walls.wall,
  wall_upper: walls.wallUpper,
  wall_pillar: walls.wallPillar,
  wall_cracked: walls.wallCracked,
  wall_arched: walls.wallArched,
  wall_archedwindow_gated: walls.wallArchedwindowGated,
  wall_window_lit: walls.wallWindowLit,
  wall_gated: walls.wallGated,
  arch: walls.arch,
  pillar: walls.pillar,
  banner_blue: hanging('blue'),
  banner_green: hanging('green'),
  banner_white: hanging('white'),
  banner_red: hanging('red'),
  banner_thin_white: hanging('white', 'thin'),
  banner_shield_blue: hanging('blue', 'shield'),
  banner_patternC_green: hanging('green', 'pattern'),
  banner_triple_blue: hanging('blue', 'triple'),
  banner_triple_green: hanging('green', 'triple'),
  banner_triple_red: hanging('red', 'triple'),
  infernal_brazier: keep.infernalBrazier,
  torch_mounted: wares.torchMounted,
  crates_stacked: wares.cratesStacked,
  box_stacked: wares.boxStacked,
  box_small: wares.boxSmall,
  barrel_large: wares.barrelLarge,
  barrel_small_stack: wares.barrelSmallStack,
  keg: wares.keg,
  chest: wares.chest,
  chest_gold: wares.chestGold,
  trunk_large_A: wares.trunkLargeA,
  coin_stack_medium: wares.coinStackMedium,
  sword_shield: wares.swordShield,
  sword_shield_broken: wares.swordShieldBroken,
  table_long_broken: wares.tableLongBroken,
  table_medium_decorated_a: wares.tableMediumDecoratedA,
  stool: wares.stool,
  post_lantern: wares.postLantern,
  prison_bed: wares.prisonBed,
  coffin: graves.coffin,
  coffin_decorated: graves.coffinDecorated,
  gravestone: graves.gravestone,
  gravemarker_A: graves.gravemarkerA,
  grave_B: graves.graveB,
  candle_lit: graves.candleLit,
  candle_triple: graves.candleTriple,
  skull: graves.skull,
  skull_candle: graves.skullCandle,
  shrine: graves.shrine,
  shrine_candles: graves.shrineCandles,
  plaque_candles: graves.plaqueCandles,
  bone_A: graves.boneA,
  bone_B: graves.boneB,
  rubble_half: graves.rubbleHalf,
};

const keepPieces: Builders = {
  infernal_statue: keep.infernalStatue,
  bone_throne: keep.boneThrone,
  hell_forge: keep.hellForge,
  slag_cauldron: keep.slagCauldron,
  hanging_cage: keep.hangingCage,
  infernal_altar: keep.infernalAltar,
  obsidian_fang: keep.obsidianFang,
  bone_pile: graves.bonePile,
  rug: keep.rug,
  bookcase: keep.bookcase,
  great_bed: keep.greatBed,
  planter: castle.planter,
  dining_table: keep.diningTable,
  tall_shelves_A: castle.tallShelves,
  tall_shelves_B: castle.tallShelves,
  tall_shelves_C: castle.tallShelves,
  book_ladder: castle.bookLadder,
  book_stack: castle.bookStack,
  reading_lamp: castle.readingLamp,
  garden_bed: castle.gardenBed,
  garden_tree: castle.gardenTree,
  wall_ivy: castle.wallIvy,
};

const marshPieces: Builders = {
  reed_cluster: marsh.reedCluster,
  plank_bridge: marsh.plankBridge,
  shrine_fragment: marsh.shrineFragment,
  corpse_candle: marsh.corpseCandle,
  bell_fragment: marsh.bellFragment,
  broken_bell_frame: marsh.brokenBellFrame,
  dead_tree: marsh.deadTree,
  sluice_post: marsh.sluicePost,
  root_wall: marsh.rootWall,
};

const wildheart: Builders = {
  wildheart_jaguar_gate: wild.jaguarGate,
  wildheart_ritual_pyramid: wild.ritualPyramid,
  wildheart_canopy_platform: wild.canopyPlatform,
  wildheart_rope_bridge: wild.ropeBridge,
  wildheart_beast_den: wild.beastDen,
  wildheart_mask_totem: wild.maskTotem,
  wildheart_ancestor_ruin: wild.ancestorRuin,
  wildheart_limestone_cliff: wild.limestoneCliff,
  rim_rib: wild.rimRib,
  canopy_mass: wild.canopyMass,
  ring_slab: wild.ringSlab,
  runnel_kerb: wild.runnelKerb,
  great_pyramid: wild.greatPyramid,
  jaguar_spout: wild.jaguarSpout,
  bone_brazier: wild.boneBrazier,
};

const packs: Record<string, Record<string, PackedModel>> = {
  kit: {
    ...packed(floorPieces, { sunk: 0.1 }),
    ...packed(kit),
    ribcage: { build: graves.ribcage, sunk: 0.25 },
    keyring_hanging: { build: wares.keyringHanging, sunk: 1 },
  },
  keep_pieces: packed(keepPieces),
  marsh: packed(marshPieces),
  wildheart: packed(wildheart),
};

export const pieces: Readonly<Record<string, PackedModel>> = Object.assign({}, ...Object.values(packs));
export const pieceKinds: ReadonlySet<string> = new Set(Object.keys(pieces));

export const rows: ArtRow[] = [
  modelRow('/models/dungeon/gate_basin.glb', gates.gateBasin),
  modelRow('/models/dungeon/royal_door.glb', gates.royalDoor),
  ...Object.entries(packs).map(([name, pack]) => packRow(`/models/dungeon/${name}.glb`, 3, pack)),
];
