// The first half of the marsh: whatever lives near Fenbridge has been stirred up, and all of it hums the same tune.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, interact, kill, type QuestDef } from '../quest';

export const causewayQuests = keyedById<QuestDef>({
  q_fenbridge_muster: {
    name: 'Muster at Fenbridge',
    giverNpcId: 'brother_aldric',
    turnInNpcId: 'warden_fenwick',
    text:
      'The call in our chapel yard is only an echo, $N. I have stood out at night with a wet finger, and it comes ' +
      'from the north. Now the Warden of Fenbridge is mustering anyone who can hold a stick. Take the north road ' +
      'past Wolf Run and keep on along the causeway. The muster orders lie just inside his south gate: take one to ' +
      'him at the gatehouse. I shall follow, when I have found my other boot.',
    completionText: 'Signed, sealed and only slightly damp. That makes you the muster, $N. I sent out sixty of these.',
    objectives: [collect('fen_muster_order', 1, 'Fenbridge Muster Order')],
    xpReward: 300,
    copperReward: 200,
    itemRewards: {},
    minLevel: 6,
  },
  q_prowlers: {
    name: 'Teeth of the Fen',
    ...givenBy('warden_fenwick'),
    text:
      'That causeway is the one dry thing we own, and the prowlers know it. They lie in the reeds with their ' +
      'nostrils out and take whatever walks last in line. My patrols have begun to run, so as not to be last. Go ' +
      'out by the south gate; they are on both sides of the road. Twelve, $N. If one knocks you into the mud your ' +
      'arm will be slow after, so strike first.',
    completionText:
      'Twelve. The evening patrol came in at a walk, and in the right order. I had forgotten what that looked like.',
    objectives: [kill('mire_prowler', 12, 'Mire Prowler slain')],
    xpReward: 800,
    copperReward: 300,
    itemRewards: {},
  },
  q_prowler_pelts: {
    name: 'Pelts for the Causeway',
    ...givenBy('provisioner_hale'),
    text:
      'Good news! The causeway is sinking only half as fast as we feared. We wrap the piles in prowler pelt, you ' +
      'see: it is the one thing that has never let water in. I need eight more before the next rain, which is now. ' +
      'The prowlers keep to the reeds south of town, either side of the road. Try to make the holes near the edge.',
    completionText:
      'Lovely. Look how the wet runs off! That is eight more yards of road, $N, and I shall think of you whenever I ' +
      "don't drown on them.",
    objectives: [collect('mire_prowler_pelt', 8, 'Mire Prowler Pelt')],
    xpReward: 850,
    copperReward: 350,
    itemRewards: {},
  },
  q_fen_supplies: {
    name: 'The Lost Caravan',
    ...givenBy('provisioner_hale'),
    text:
      'My caravan from Eastbrook has arrived! Not all in one place, but it has arrived. The drivers heard singing ' +
      'in the fog and walked off to see, and the mules shed the load from the border to our doorstep. Follow the ' +
      'causeway south, $N, and bring me five bundles. If one of them is tin whistles, I never ordered those.',
    completionText:
      'Flour, lamp oil, nails, more flour. And whistles. No sign of the drivers? No. Well, they may have found ' +
      'somewhere nice.',
    objectives: [collect('lost_caravan_goods', 5, 'Lost Caravan Goods')],
    xpReward: 900,
    copperReward: 350,
    itemRewards: {},
    minLevel: 7,
  },
  q_the_codfather: {
    name: 'The Codfather',
    ...givenBy('provisioner_hale'),
    text:
      'There is a cod in the Deepfen Shallows, east of town. Nobody knows how; it is forty miles to the sea. The ' +
      "other fish bring him things. Three men have hooked him, and each woke next day with an eel's head on his " +
      'pillow. You will want an Ironreel Fishing Rod, $N, which by great good luck I sell.',
    completionText:
      'Oh, he is magnificent. He looks as though he is about to ask me a favour. I shall smoke him with the door ' +
      'locked.',
    objectives: [collect('the_codfather', 1, 'The Codfather')],
    xpReward: 950,
    copperReward: 450,
    itemRewards: {},
    minLevel: 6,
  },
  q_deepfen: {
    name: 'The Deepfen Stirs',
    ...givenBy('warden_fenwick'),
    text:
      'The mudfins and Fenbridge had an understanding. They had the water and we had the damp. This spring they ' +
      'came up out of the Deepfen in ranks, drumming, and took our dock. Leave by the east gate and strike east off ' +
      'the road; they are camped on the south and north shores. Kill twelve. Their spit eats armour, and they hit ' +
      'faster in company. Stay clear of the big one in the north shallows.',
    completionText:
      'In ranks, you saw? Mudfins cannot count to two. Somebody is beating time for them. Go and tell the priest; ' +
      'he enjoys bad news.',
    objectives: [kill('deepfen_murloc', 12, 'Deepfen Snapper slain')],
    xpReward: 1000,
    copperReward: 400,
    itemRewards: {},
    minLevel: 7,
  },
  q_idols: {
    name: 'Idols of the Deep',
    ...givenBy('brother_aldric_fen'),
    text:
      'The Warden says that the snappers have taken to religion, and I should like to know whose. They wear little ' +
      'idols on strings, and hold them to their heads as a child does a shell. Go east to the shores of the Deepfen ' +
      'and bring me five, $N. You need not listen to one. I should think you will, but you need not.',
    completionText:
      'A closed eye over an open mouth, on every one. And they hum. It is the tune from our chapel yard, $N, but ' +
      'lower. Eastbrook was only singing the top line.',
    objectives: [collect('waterlogged_idol', 5, 'Waterlogged Idol')],
    xpReward: 1050,
    copperReward: 400,
    itemRewards: {},
    requiresQuest: 'q_deepfen',
  },
  q_aldrics_fallen_star: {
    name: "Aldric's Fallen Star",
    ...givenBy('brother_aldric_fen'),
    text:
      'I was looking up last night, to rest my eyes from looking down, and a star came loose. It fell west of the ' +
      'Widow Thicket, almost against the hills, and it slowed before it landed. I have no office for that. Would ' +
      'you go and bring me whatever is cool enough to carry, $N?',
    completionText:
      'It has a handle. I could have borne anything but its having a handle. Take this plate that came off it, and ' +
      'let us never tell the bishop.',
    objectives: [collect('unknown_alien_weaponry', 1, 'Unknown Alien Weaponry')],
    xpReward: 900,
    copperReward: 300,
    itemRewards: forEveryone('alien_armor_plate'),
    minLevel: 5,
    retired: true,
  },
  q_deepfen_purge: {
    name: 'Back to the Shallows',
    ...givenBy('warden_fenwick'),
    text:
      'The priest says the idols are made in the huts, so I have thought of a remedy that even I can follow. Here ' +
      "is a bottle of Hale's lamp oil with a rag in it. Go east to the Deepfen: three huts stand on the south shore " +
      'and two on the north. Get close and throw. It is the first time in my service that I have asked anything ' +
      'here to burn, $N, so be patient with it.',
    completionText:
      'Five smokes. The whole town went up on the palisade to look; some of the children had never seen anything ' +
      'dry. The drumming has stopped.',
    objectives: [interact('murloc_hut', 5, 'Mudfin huts burned')],
    xpReward: 1100,
    copperReward: 450,
    itemRewards: {},
    requiresQuest: 'q_idols',
    rev: 1,
    requiredItems: ['firebottle'],
  },
  q_widows: {
    name: 'Silk and Venom',
    ...givenBy('herbalist_yara'),
    text:
      'I have always got on with the widows. I took a little venom, they took a little goat. But something has ' +
      'frightened them into breeding, and now there are webs across the west road with hats in them. They are in ' +
      'the thicket just south of that road. Kill ten, $N, as kindly as you can, and bring me six sacs. Half the ' +
      'guard is bitten, and the cure begins with the cause.',
    completionText:
      'Still warm, poor dears. One drop of this in a pint of tea, and the sergeant will be able to bend again. ' +
      'Thank you, $N.',
    objectives: [kill('mire_widow', 10, 'Mirefen Widow slain'), collect('widow_venom_sac', 6, 'Widow Venom Sac')],
    xpReward: 1200,
    copperReward: 450,
    itemRewards: {},
    minLevel: 8,
  },
  q_broodmother: {
    name: 'The Broodmother',
    ...givenBy('herbalist_yara'),
    text:
      'It is their mother who is frightened. She feels the singing through her feet, and she lays and lays. I knew ' +
      'her when she would have fitted in a teacup. Break eight of her eggs in the Widow Thicket, west of town, and ' +
      'be ready, for some will not go quietly. She keeps to the north end, where the road bends. Be quick, $N: ' +
      'every bite makes the last one worse.',
    completionText: 'Did she say anything? No, of course. I shall keep the teacup empty for a while, I think.',
    objectives: [
      kill('spider_egg', 8, 'Broodmother eggs destroyed'),
      kill('mirefen_broodmother', 1, 'The Broodmother slain'),
    ],
    xpReward: 1250,
    copperReward: 500,
    itemRewards: {},
    requiresQuest: 'q_widows',
    rev: 1,
  },
});
