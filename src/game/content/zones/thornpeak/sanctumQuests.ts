// The end of the song that began in the vale: the Wyrmcult, and what it is waking.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, kill, type QuestDef } from '../quest';

export const sanctumQuests = keyedById<QuestDef>({
  q_zealots: {
    name: 'Chants on the Wind',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'There it is, $N, when the wind drops: the third voice, the bass. And these are not even dead. They are ' +
      'living people with mothers, who have put on red and climbed up here to sing to a hole. They call themselves ' +
      'the Wyrmcult. Their tents are west of the north road, near its end. Stop twelve. They whisper as they fight; ' +
      'do not try to follow the argument.',
    completionText:
      'Some of them were from Eastbrook? Yes. I thought I knew the flat one. I taught him his catechism, and he ' +
      'always did want there to be more to it.',
    objectives: [kill('wyrmcult_zealot', 12, 'Wyrmcult Zealot slain')],
    xpReward: 4000,
    copperReward: 2000,
    itemRewards: {},
    minLevel: 17,
  },
  q_cult_orders: {
    name: 'Orders from Below',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'Morthen had letters from Voss, and Voss from Vael, and each thought the next man up must know what it was ' +
      'for. Somebody here has the letter at the top. Few of the zealots can be trusted with paper, so you may have ' +
      'to go through a good many, $N. Try the tents west of the north road, and the second camp beyond them.',
    completionText:
      "It is not written, it is scorched, and from underneath. 'Korzul is cold. Bring more.' There is no man at the " +
      'top, $N. There is a dead dragon at the bottom, and he has been dictating.',
    objectives: [collect('wyrmcult_orders', 1, 'Orders from Below')],
    xpReward: 3800,
    copperReward: 1800,
    itemRewards: {},
    requiresQuest: 'q_zealots',
    rev: 1,
  },
  q_necromancers: {
    name: 'The Phylactery Ring',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'Now I know where our dead went. The bones came by cart, but the voices were bottled, and the necromancers ' +
      'wear them round their necks and stand in a ring. They are in the far camp, north of the tents and west of ' +
      "the road's end. Bring me five phylacteries, $N, and do not drop them. Spells come back off those people, and " +
      'they burn the mind dry.',
    completionText:
      'I shall open them outside, facing south, so that they know the way. There. And there. Oh, that one was Widow ' +
      'Pell. She says I have got thin.',
    objectives: [collect('ritual_phylactery', 5, 'Ritual Phylactery')],
    xpReward: 4200,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_cult_orders',
    minLevel: 18,
    rev: 1,
  },
  q_revenants: {
    name: 'The Revenant Fields',
    ...givenBy('captain_thessaly'),
    text:
      'Three hundred years ago an army marched up to the sanctum, and it is still there, under the turf east of the ' +
      'north road. Last week it began to fall in. My sentries can hear the roll being called, and one of them ' +
      'answered. Go to the Revenant Fields and put twelve back down, $N. Leave their marrowlord alone unless you ' +
      'have company.',
    completionText:
      'They wore our badge? An older pattern, but ours. So that is the last garrison that was promised two hundred ' +
      'spears. Do not mention it on the wall.',
    objectives: [kill('boneclad_revenant', 12, 'Boneclad Revenant slain')],
    xpReward: 4300,
    copperReward: 2200,
    itemRewards: {},
    minLevel: 18,
  },
  q_revenant_vanguard: {
    name: 'Bones of the Vanguard',
    ...givenBy('captain_thessaly'),
    text:
      'They get up again, because they are lying where the song can reach. I cannot move an army, but I can move ' +
      'its front rank, and no soldier ever born will advance with nobody ahead of him. Bring me ten bones of the ' +
      'vanguard from the fields, north and east of the road. We shall bury them here, $N, with the flag. They have ' +
      'been on watch long enough.',
    completionText:
      "I read the relief myself. 'You are relieved', and the bugle, and I swear that the cairn settled. Take this " +
      'from the stores, $N. It was put by for an officer we were promised.',
    objectives: [collect('vanguard_bone', 10, 'Vanguard Bone recovered')],
    xpReward: 4500,
    copperReward: 2400,
    itemRewards: { warrior: 'boneplate_vest', mage: 'revenant_silk_robe', rogue: 'nightwalk_jerkin' },
    requiresQuest: 'q_revenants',
    rev: 1,
  },
  q_wyrm_sigils: {
    name: 'Sigils of the Wyrm',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'I have been reading, which I always regret. The sanctum was shut with a blessing, and the cult has been ' +
      'laying sigils before it, one over another, like a man picking a lock with wet hands. They lie where the ' +
      'north road gives out, between the two rings of columns. Bring me three, $N. I must see how far they have ' +
      'got.',
    completionText:
      'All but the last turn. And it opens from their side, in their own time, when he is quite awake and has had ' +
      'something to eat. I am going to suggest something very foolish, $N. I think that we should open it first.',
    objectives: [collect('gravewyrm_sigil', 3, 'Gravewyrm Sigil')],
    xpReward: 3600,
    copperReward: 2000,
    itemRewards: {},
    requiresQuest: 'q_necromancers',
    minLevel: 18,
  },
  q_breaking_the_seal: {
    name: 'Breaking the Seal',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'A blessing can only be undone by the fire that made it. The old priests lit theirs from lightning, on ' +
      'Stormcrag, and the rock has kept the embers ever since; they are in the elementals, about where the liver ' +
      'would be. Go north-west to the end of that road and bring me five, $N. I have never broken a seal before. I ' +
      "once opened a letter of my sister's.",
    completionText:
      'They do not burn me. I had wondered whether they would, considering what I mean to do. I shall keep them in ' +
      'the teapot until we are ready.',
    objectives: [collect('blessed_embers', 5, 'Blessed Embers')],
    xpReward: 4200,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_wyrm_sigils',
  },
  q_voice_below: {
    name: 'The Voice Below',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'Before we open that door, I want nobody behind us singing. Threnos gives the note to all the rest; they say ' +
      'he put his ear to the ground as a boy and has not said a word of his own since. He is in the far camp, west ' +
      'of where the north road ends. Silence him, $N, and six of the necromancers who would take it up. Draw them ' +
      'off first, or bring a friend.',
    completionText:
      'It has stopped. Vale, marsh and mountain, all of it. I thought that I should like it more. But now one can ' +
      'hear what they were singing to, $N, and it has noticed.',
    objectives: [
      kill('threnos_first_voice', 1, 'Threnos the First Voice silenced'),
      kill('wyrmcult_necromancer', 6, 'Wyrmcult Necromancer slain'),
    ],
    xpReward: 4400,
    copperReward: 2400,
    itemRewards: { warrior: 'zealotsbane_blade', mage: 'emberwood_staff', rogue: 'cultist_flayer' },
    requiresQuest: 'q_breaking_the_seal',
    rev: 1,
  },
  q_sanctum_gate: {
    name: 'The Sanctum Gate',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'Those who shut the sanctum broke the key on the doorstep, so that nobody should ever be tempted. They might ' +
      'have thought to sweep up. The shards are lying before the gate, north beyond the end of the road. Three will ' +
      'be enough, $N; the embers will do the rest. Walk softly. He is only a little way down.',
    completionText:
      'There, it has run together like butter. It is quite a small key. I came all this way because eight of my ' +
      'neighbours would not lie still, $N, and you came because I asked. Whatever is done in there, that was well ' +
      'done. Now go and find four friends.',
    objectives: [collect('sanctum_key_shard', 3, 'Sanctum Key Shard')],
    xpReward: 4000,
    copperReward: 2000,
    itemRewards: {},
    requiresQuest: 'q_voice_below',
  },
  q_korgath: {
    name: 'The Bound Guardian',
    ...givenBy('scout_maren_highwatch'),
    text:
      'Been inside the sanctum. Forty yards. That was plenty. First hall has an ogre in it, chained to both walls. ' +
      "Korgath. Drogmar's elder brother; went in to ask about the pay. Whatever they did to him, he is bigger now " +
      "and doesn't blink. End of the north road. Five of you. When he lifts a foot, be elsewhere.",
    completionText:
      "Said thank you, did he? They do that sometimes. Had these made from the chain. Don't like that place. Going " +
      'to go and lie in a nice ditch.',
    objectives: [kill('korgath_the_bound', 1, 'Korgath the Bound slain')],
    xpReward: 4200,
    copperReward: 2500,
    itemRewards: forEveryone('korgaths_chainwraps'),
    requiresQuest: 'q_sanctum_gate',
    minLevel: 18,
    suggestedPlayers: 5,
  },
  q_velkhar: {
    name: 'The Grand Necromancer',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'Velkhar wrote the music. Morthen, Voss, Vael, poor Threnos: he auditioned them all. He is in the middle hall ' +
      'of the sanctum, at the end of the north road, pouring what is left of our dead into that creature by the ' +
      'jugful. I have tried to pray for him and I keep losing my place. Take four with you, $N. He will raise help ' +
      'twice.',
    completionText:
      'He had a list, with the next three parishes on it. I know the priest at one of them; she keeps bees. She ' +
      'will never hear of any of this, and I find that is the best thing I have ever done.',
    objectives: [kill('grand_necromancer_velkhar', 1, 'Grand Necromancer Velkhar slain')],
    xpReward: 4500,
    copperReward: 3000,
    itemRewards: { warrior: 'boneguard_breastplate', mage: 'staff_of_velkhar', rogue: 'shadowmeld_tunic' },
    requiresQuest: 'q_sanctum_gate',
    minLevel: 18,
    suggestedPlayers: 5,
  },
  q_gravewyrm: {
    name: 'Korzul the Gravewyrm',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'Korzul is awake enough to be killed, which he has not been for three hundred years, and by the new moon he ' +
      'will be too awake. He lies in the last hall of the sanctum, under the north peak. Take the four best people ' +
      'you know. When he draws breath and the floor glows, run, for each blast is worse than the last. I have no ' +
      'joke, $N. Come back.',
    completionText:
      'The snow slid off every roof in Highwatch, and then a bird started. It is over, $N. They will all lie still ' +
      'now, and be dead, and be missed in the ordinary way. I am going home to Eastbrook to bury somebody of old ' +
      'age.',
    objectives: [kill('korzul_the_gravewyrm', 1, 'Korzul the Gravewyrm slain')],
    xpReward: 5300,
    copperReward: 25000,
    itemRewards: { warrior: 'gravewyrm_scale_hauberk', mage: 'wyrmcult_grand_robe', rogue: 'wyrmscale_jerkin' },
    requiresQuest: 'q_sanctum_gate',
    minLevel: 18,
    suggestedPlayers: 5,
  },
});
