import { keyedById } from '../keyedById';
import type { NpcDef } from '../npcDef';

export const nightbloomNpcs = keyedById<NpcDef>({
  lamplighter_sorrel: {
    name: 'Lamplighter Sorrel',
    title: 'Keeper of the Nightgate',
    pos: { x: -388, z: 1284 },
    facing: 0.4,
    color: 0xd9b066,
    greeting: 'Give your eyes a moment. It is noon, if that is any comfort.',
    questIds: ['q_nb_road_of_lanterns'],
  },
  lira_dewsong: {
    name: 'Lira Dewsong',
    title: 'Night-Gardener of Moonrest',
    pos: { x: -372, z: 1418.5 },
    facing: 2.2,
    color: 0x9fc79a,
    greeting: 'Softly, please. They have only just opened, and they sulk if they are startled.',
    questIds: ['q_nb_road_of_lanterns', 'q_nb_striders_in_the_dark', 'q_nb_night_gardens', 'q_nb_eyes_on_the_vigil'],
  },
  weaver_amelle: {
    name: 'Weaver Amelle',
    title: 'Moonfleece Weaver',
    pos: { x: -367, z: 1422.5 },
    facing: -1.4,
    color: 0xe6e9f4,
    greeting: "Don't mind the glow on my hands. It wears off in a year or two.",
    questIds: ['q_nb_wool_by_moonlight'],
  },
  astronomer_cassian: {
    name: 'Astronomer Cassian',
    title: 'Watcher at the Vigil',
    pos: { x: -278, z: 1548 },
    facing: -2,
    color: 0x9a8fd0,
    greeting: 'A sky that never closes! I have not been to bed on purpose since I came here.',
    questIds: ['q_nb_eyes_on_the_vigil', 'q_nb_charts_of_the_stones', 'q_nb_restless_mounds', 'q_nb_the_barrow_king'],
  },
});
