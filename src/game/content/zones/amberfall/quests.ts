// It has been the last week of harvest in Lanternmere for as long as anybody knows, and the town pays for it with a
// little amber, ferried out on the Mere each night. The payments have stopped arriving.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

export const amberfallQuests = keyedById<QuestDef>({
  q_af_goldmelt_road: {
    name: 'The Gold Road Down',
    giverNpcId: 'waywatcher_sorrel',
    turnInNpcId: 'reeve_ottoline',
    text:
      'Three nights running there has been a gap in the lanterns on the Mere; from up here they look like a necklace ' +
      'with a bead gone. And today, $N, a leaf fell. I have it in this box. Carry it north down the gold road to ' +
      "Reeve Ottoline in Lanternmere, and don't open it in front of anyone.",
    completionText:
      'Brown. I have seen pictures. Shut the lid, $N, and let us both go on smiling while I think of things for you ' +
      'to do.',
    objectives: [talkTo('reeve_ottoline', 'Report to Reeve Ottoline')],
    xpReward: 2400,
    copperReward: 900,
    itemRewards: {},
    minLevel: 17,
  },
  q_af_foxes_in_the_lamplight: {
    name: 'Foxes in the Lamplight',
    ...givenBy('reeve_ottoline'),
    text:
      'First, what people can see. Gloam foxes have taken to lapping the oil out of our street lamps, and then trot ' +
      'about the stubble glowing. It has never been allowed to get dark here and I will not have it start now. They ' +
      'earth beside the Harvest Hollow road, south-west. Ten, $N, as they come.',
    completionText:
      'Every lamp lit and nobody the wiser. One does wonder, $N, why a fox should suddenly feel the need to store up ' +
      'light.',
    objectives: [kill('gloam_fox', 10, 'Gloam Fox slain')],
    xpReward: 4200,
    copperReward: 2000,
    itemRewards: {},
    requiresQuest: 'q_af_goldmelt_road',
  },
  q_af_lanterns_on_the_water: {
    name: 'Lanterns on the Water',
    ...givenBy('ferrymaster_caddow'),
    text:
      'Each dusk I send six ferries out with a lantern and a lump of amber, and each dawn they come back with just ' +
      "the lantern. That's the arrangement; don't ask who with. Now three haven't come back at all. Walk the west " +
      'shore, $N, and bring me their lanterns. I can tell a lot from a wick.',
    completionText:
      "Not burnt down, $N. Pinched out, by something with wet fingers. And they'd gone out empty: there's been no " +
      'amber sent me in a fortnight.',
    objectives: [interact('mere_ferry_lantern', 3, 'Ferry Lantern recovered')],
    xpReward: 4200,
    copperReward: 2000,
    itemRewards: {},
    requiresQuest: 'q_af_goldmelt_road',
  },
  q_af_orchard_call: {
    name: 'A Cart for the Orchard',
    giverNpcId: 'reeve_ottoline',
    turnInNpcId: 'orchardist_pomeline',
    text:
      "The amber cart is two weeks late. Pomeline has never been late, she considers it a kind of blight. I can't go " +
      'myself without the whole town asking why. Stroll out to the Gilded Orchard, $N, by the south-east road, as ' +
      'though you were fond of trees, and find out what has become of it.',
    completionText:
      'The cart is where it has always been, $N. It is what goes in the cart that I lack. Look at my taps!',
    objectives: [talkTo('orchardist_pomeline', 'Find Orchardist Pomeline')],
    xpReward: 2600,
    copperReward: 1000,
    itemRewards: {},
    requiresQuest: 'q_af_goldmelt_road',
    minLevel: 18,
  },
  q_af_amber_from_the_herd: {
    name: 'Amber off the Herd',
    ...givenBy('orchardist_pomeline'),
    text:
      'With the buckets gone the sap runs down the trunks, and the stags come and scratch themselves on it. A ' +
      "fortnight's amber is walking about on their backs. It sets hard and they won't stand to be combed. There are " +
      'some by the orchard road and more in Harvest Hollow, to the west. Six clots, $N.',
    completionText:
      'Rather hairy, but it will pass in the dark. Wear these when you next touch a tree, $N, or you will be there ' +
      'until I bring the spirits.',
    objectives: [collect('gilded_sap_clot', 6, 'Gilded Sap Clot')],
    xpReward: 4200,
    copperReward: 2000,
    itemRewards: forEveryone('orchard_sapbinder_grips'),
    requiresQuest: 'q_af_orchard_call',
  },
  q_af_what_took_the_moorings: {
    name: 'What Took the Moorings',
    ...givenBy('ferrymaster_caddow'),
    text:
      "Came down this morning to find my mooring ropes bitten through. That's the lurkers. They fetch and carry for " +
      "what lives in the middle, and when it's not paid they come ashore to distrain. They're on the west bank and " +
      'up by the Leaning Monolith. Eight, $N, before they start on the houses.',
    completionText:
      "That'll hold the bailiffs. But I rowed out an amber of my own, $N, my wife's brooch, and it was thrown back. " +
      "It's past wanting paying.",
    objectives: [kill('mere_lurker', 8, 'Mere Lurker slain')],
    xpReward: 4600,
    copperReward: 2400,
    itemRewards: {},
    requiresQuest: 'q_af_lanterns_on_the_water',
    minLevel: 18,
  },
  q_af_sprites_and_spigots: {
    name: 'Sprites and Spigots',
    ...givenBy('orchardist_pomeline'),
    text:
      'We plait a straw doll from the last sheaf, as everyone does. But it is always the last sheaf here, so there ' +
      'are a great many, and they have begun to want the harvest over. They pull out my spigots and hide the buckets ' +
      'among the rows, north and east of me. Scatter eight of the sprites, $N, and find me four buckets.',
    completionText:
      "Drip, drip: there's music. I can't altogether blame them, $N. Some mornings I too would like to see a bare " +
      'branch and put my feet up.',
    objectives: [
      kill('harvest_sprite', 8, 'Harvest Sprite driven off'),
      interact('amberfall_sap_bucket', 4, 'Sap-Tap Bucket recovered'),
    ],
    xpReward: 4800,
    copperReward: 2600,
    itemRewards: {},
    requiresQuest: 'q_af_orchard_call',
  },
  q_af_the_meredark: {
    name: 'The Meredark',
    ...givenBy('ferrymaster_caddow'),
    text:
      'My grandfather said the Meredark swallowed our winter, and the amber was to keep it down. Now it has hauled ' +
      'out on the north shore and means to bring the whole thing up over us, two hundred years of it in one night. ' +
      'Get someone to go with you, $N, and kill it while its mouth is shut.',
    completionText:
      'Sank like a millstone, with the winter still inside. It may seep a bit. A frost now and then, $N, the odd ' +
      "leaf. The Reeve says we'll call it a festival.",
    objectives: [kill('the_meredark', 1, 'The Meredark slain')],
    xpReward: 6000,
    copperReward: 3600,
    itemRewards: forEveryone('mantle_of_the_meredark'),
    requiresQuest: 'q_af_what_took_the_moorings',
    minLevel: 19,
    suggestedPlayers: 2,
  },
});

/** The table is written in the order of the story. */
export const amberfallQuestOrder: string[] = Object.keys(amberfallQuests);
