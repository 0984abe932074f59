// What the Glimmermere gives back, on its shore and in the Drowned Temple under it.

import { classGroups } from '../classGroups';
import { armor, dagger, items, material, questItem, reins, weapon } from './rows';

/**
 * Builds the temple's lookup of quest items, gear, a mount and sellable materials, each row's key
 * becoming its id through items(). Much of the gear comes in threes, one piece each for the mail,
 * cloth and leather groups, with the same sell value across a trio and stats that suit the group.
 * The class lists taken here supply those limits. Stats are final points, because the rows use the
 * plain builders and not the graded ones.
 */
const { mailClasses, clothClasses, leatherClasses } = classGroups;

// biome-ignore format: a table
export const templeItems = items({
  moongate_rubbing: questItem('Warding Rubbing', 'q_glimmermere_light'),
  drowned_offering: questItem('Drowned Offering', 'q_drowned_choir'),
  palecoil_heartscale: questItem("Sethrael's Heartscale", 'q_palecoil'),
  tidewatchers_wraps: armor("Tidewatcher's Wraps", 'uncommon', 'legs', 'cloth', { armor: 65, sta: 3, spi: 2 }, 600),
  moonscale_saber: weapon('Moonscale Saber', 'uncommon', [17, 28, 2.4], 700, { stats: { str: 5, sta: 2 }, requiredClass: mailClasses }),
  palecoil_rod: weapon('Palecoil Rod', 'uncommon', [18, 31, 3], 700, { stats: { int: 6, spi: 2 }, requiredClass: clothClasses }),
  tideglass_dirk: dagger('Tideglass Dirk', 'uncommon', [11, 18, 1.7], 700, { stats: { agi: 6 }, requiredClass: leatherClasses }),
  drownstep_sabatons: armor('Drownstep Sabatons', 'rare', 'feet', 'mail', { armor: 90, sta: 4, str: 2 }, 1400, { requiredClass: mailClasses }),
  drownstep_slippers: armor('Drownstep Slippers', 'rare', 'feet', 'cloth', { armor: 35, int: 5, spi: 3 }, 1400, { requiredClass: clothClasses }),
  drownstep_treads: armor('Drownstep Treads', 'rare', 'feet', 'leather', { armor: 60, agi: 6, sta: 2 }, 1400, { requiredClass: leatherClasses }),
  drownedmoon_maul: weapon('Drowned Moon Maul', 'rare', [24, 38, 2.6], 2200, { stats: { str: 8, sta: 4 }, requiredClass: mailClasses }),
  drownedmoon_scepter: weapon('Drowned Moon Scepter', 'rare', [26, 42, 3], 2200, { stats: { int: 10, spi: 4 }, requiredClass: clothClasses }),
  drownedmoon_kris: dagger('Drowned Moon Kris', 'rare', [16, 25, 1.7], 2200, { stats: { agi: 9, sta: 3 }, requiredClass: leatherClasses }),
  moonshroud_breastplate: armor('Moonwrack Breastplate', 'rare', 'chest', 'mail', { armor: 200, sta: 7, str: 4 }, 2400, { requiredClass: mailClasses }),
  reins_aether_hover_cycle: reins('Ignition Key: Aether-Jouster Hover-Cycle', 'epic', 'aether_hover_cycle'),
  moonshroud_robe: armor('Moonwrack Robe', 'rare', 'chest', 'cloth', { armor: 70, int: 10, spi: 5 }, 2400, { requiredClass: clothClasses }),
  moonshroud_tunic: armor('Moonwrack Tunic', 'rare', 'chest', 'leather', { armor: 125, agi: 9, sta: 4 }, 2400, { requiredClass: leatherClasses }),
  ysols_pearl_greaves: armor("Ysolei's Pearl Greaves", 'rare', 'legs', 'mail', { armor: 130, sta: 6, spi: 3 }, 2000),
  selthes_seastriders: armor("Selthe's Sea-Striders", 'rare', 'feet', 'leather', { armor: 75, agi: 4, sta: 3 }, 1200),
  tidehymn_slippers: armor('Tidehymn Slippers', 'uncommon', 'feet', 'cloth', { armor: 40, int: 2, spi: 2 }, 430),
  pearlward_aegis: armor('Pearlward Aegis', 'rare', 'offhand', 'mail', { armor: 240, int: 5, spi: 3 }, 1700, { shield: true, blockValue: 12, requiredClass: ['paladin', 'shaman'] }),
  pale_pearl: material('Pale Pearl', 'poor', 30),
  moonpale_scale: material('Moonpale Scale', 'poor', 26),
  briny_idol: material('Briny Idol', 'poor', 32),
});
