import { amberfallZone } from '../../src/game/content/zones/amberfall/zone';
import { drakelandsZone } from '../../src/game/content/zones/drakelands/zone';
import { evergardenZone } from '../../src/game/content/zones/evergarden/zone';
import { farshoreZone } from '../../src/game/content/zones/farshore/zone';
import { frostveilZone } from '../../src/game/content/zones/frostveil/zone';
import { galecrestZone } from '../../src/game/content/zones/galecrest/zone';
import { nightbloomZone } from '../../src/game/content/zones/nightbloom/zone';
import { palmreachZone } from '../../src/game/content/zones/palmreach/zone';
import { veiledHollowZone } from '../../src/game/content/zones/veiledHollow/zone';
import { willowfenZone } from '../../src/game/content/zones/willowfen/zone';
import { wraithwoodZone } from '../../src/game/content/zones/wraithwood/zone';
import { type TouredZone, view } from '../view';

export const farZoneViews: TouredZone[] = [
  {
    zone: veiledHollowZone,
    square: view(-45, 1048, 2.87),
    land: view(14, 1038, -1.75),
    sights: {
      eldergleam: view(-82, 1012, 1.17),
      duskfall_cave: view(-120, 982, -2.55),
      duskfall_overlook: view(-88, 1007, -2.14),
      elder_grove: view(10, 985, 2.55),
      starfall_basin: view(88, 983, 1.48),
      the_sunken_court: view(94, 1067, 1.04),
      crystalline_shallows: view(39, 1168, 1.65),
      the_gleaming_deep: view(-65, 1119, -0.14),
    },
  },
  {
    zone: drakelandsZone,
    square: view(404, 1889, 0),
    land: view(451, 2186, -0.45),
    sights: {
      wyrmwatch: view(385, 1935, 2.64),
      the_gatewood: view(391, 1922, -1.04),
      cinder_dunes: view(331, 2064, -0.03),
      trollmoot: view(444, 2148, 2.03),
      the_last_keep: view(410, 2004, -0.14),
      bloodglass_fields: view(271, 2234, -0.03),
      bulwark: view(268, 2342, -1.8),
      lava: view(451, 2186, -0.45),
      drakemaw_caldera: view(391, 2284, -0.03),
    },
  },
  {
    zone: frostveilZone,
    square: view(-25, 1550, -0.46),
    land: view(26, 1712, 0),
    sights: {
      icemantle: view(-14, 1526, -0.44),
      the_snowline: view(-17, 1530, 2.94),
      glacier_tarn: view(33, 1616, 0.84),
      the_aurora_steps: view(39, 1705, -0.25),
      aurora: { ...view(26, 1712, 0), byNight: true },
      the_shiverfen: view(-78, 1747, -0.75),
      the_howling_terraces: view(71, 1789, 0.94),
    },
  },
  {
    zone: amberfallZone,
    square: view(-364, 2062, 0.38),
    land: view(-372, 2000, 0),
    sights: {
      lanternmere: view(-384, 2040, 0.64),
      the_goldmelt: view(-367, 1880, 2.65),
      the_gilded_orchard: view(-409, 2020, -2.45),
      harvest_hollow: view(-307, 1992, 2.65),
      the_great_mere: view(-338, 2103, -0.65),
      cindermaple_rise: view(-409, 2191, -0.84),
      the_leaning_monolith: view(-278, 2194, 0.06),
    },
  },
  {
    zone: willowfenZone,
    square: view(-360, 351, 0),
    land: view(-360, 312, 0),
    sights: {
      bridgemere: view(-360, 320, 0),
      the_amberfen_steps: view(-380, 244, 3.14),
      the_lilymoors: view(-424, 299, -1.9),
      bogshine_pools: view(-321, 302, 1.85),
      willowweep: view(-411, 435, -0.55),
      the_drowsy_flats: view(-305, 463, -0.43),
    },
  },
  {
    zone: nightbloomZone,
    square: view(-370, 1409, 0),
    land: view(-366, 1480, 0),
    sights: {
      moonrest: view(-396, 1442, 2.27),
      the_nightgate: view(-391, 1276, 0),
      the_moonwell: view(-322, 1397, 2.06),
      gloamfield: view(-420, 1469, -0.73),
      the_standing_vigil: view(-294, 1510, 0.67),
      the_sleepless_barrow: view(-362, 1634, 0),
    },
  },
  {
    zone: wraithwoodZone,
    square: view(362, 1419, -0.18),
    land: view(370, 1530, 0),
    sights: {
      gallowmere: view(333, 1448, 2.16),
      the_crowgate: view(383, 1327, 2.94),
      widows_thicket: view(307, 1460, -0.84),
      the_hanging_glade: view(418, 1502, 0.67),
      the_mournstone_chapel: view(312, 1586, -0.34),
      the_huntsmans_clearing: view(378, 1644, 0.06),
    },
  },
  {
    zone: palmreachZone,
    square: view(-310, 815, 1.11),
    land: view(-456, 870, -0.4),
    sights: {
      drifthaven: view(-328, 804, 1.05),
      the_tanglemouth: view(-397, 760, -2.45),
      the_palmstrand: view(-425, 882, -1.35),
      the_emerald_tangle: view(-345, 947, -0.43),
      the_vinefall: view(-385, 1047, -0.43),
      the_sapphire_lagoon: view(-246, 923, -0.73),
      the_sunken_idol: view(-247, 1055, -0.25),
    },
  },
  {
    zone: evergardenZone,
    square: view(331, 812, -1.75),
    land: view(360, 920, 0),
    sights: {
      hedgewick: view(346, 791, -0.94),
      the_garden_gate: view(396, 720, -0.15),
      the_statuary_walk: view(344, 843, 0.46),
      the_rose_wilds: view(318, 880, -1.4),
      the_petal_pond: view(407, 836, 1.17),
      the_great_maze: view(361, 910, -0.03),
      the_fountain_court: view(344, 1007, 1.06),
      the_old_mill: view(491, 787, 2.77),
      the_north_watch: view(389, 1096, 0.96),
      the_lily_basin: view(376, 1169, -1.54),
    },
  },
  {
    zone: galecrestZone,
    square: view(409, 360, 1.57),
    land: view(440, 500, 0.4),
    sights: {
      wickharbor: view(458, 358, 1.1),
      the_windway: view(227, 416, -0.84),
      the_howling_downs: view(315, 330, -1.85),
      the_old_beacon: view(458, 333, 2.2),
      the_shear: view(442, 501, 0.37),
      the_wreckfields: view(346, 637, -1.1),
      the_mirror_tarn: view(322, 531, -0.65),
      the_galecrest_stables: view(383, 562, -0.14),
    },
  },
  {
    zone: farshoreZone,
    square: view(303, 59, 0.18),
    land: view(256, 12, -2.5),
    sights: {
      gullhaven: view(286, 45, 0.65),
      the_landing: view(260, 24, -2.4),
      the_watch_meadow: view(352, 23, 2.45),
      the_sundered_cliffs: view(392, -37, 2.86),
      the_riftfields: view(418, 40, 0.77),
    },
  },
];
