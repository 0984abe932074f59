import { points } from '../../towns/plan';
import type { GroundObjectKind } from '../assembly';

export const thornpeakGroundObjects: GroundObjectKind[] = [
  { itemId: 'highwatch_summons', name: 'Highwatch Summons', positions: points([1, 654], [-2, 657]) },
  {
    itemId: 'ogre_war_totem',
    name: 'Ogre War Totem',
    positions: points([-116, 726], [-123.5, 732], [-129, 727], [-136, 738], [-140, 747], [-133, 753], [-124, 750]),
  },
  { itemId: 'gravewyrm_sigil', name: 'Gravewyrm Sigil', positions: points([-8, 852], [-3, 857], [3, 861], [8, 866]) },
  {
    itemId: 'sanctum_key_shard',
    name: 'Sanctum Key Shard',
    positions: points([-6, 872], [-2, 876], [2, 873], [6, 878]),
  },
  { itemId: 'grave_sir_aldren', name: 'Grave of Captain Aldren', positions: points([138, 838]) },
  { itemId: 'grave_high_priest_malric', name: 'Grave of High Priest Malric', positions: points([141, 712]) },
  { itemId: 'grave_captain_voss', name: 'Grave of Royal Assassin Voss', positions: points([-139, 787]) },
  { itemId: 'crypt_ritual_circle', name: 'Ritual Circle', positions: points([68, 800]) },
];
