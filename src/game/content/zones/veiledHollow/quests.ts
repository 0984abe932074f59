// The Hollow's evening is held in place by a seal, and the seal has a guard who was never meant to wake. He has walked
// off with it, the veil is wearing through, and all that lives here has begun to feel time pass.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, interact, kill, type QuestDef, talkTo } from '../quest';

export const veiledHollowQuests = keyedById<QuestDef>({
  q_veil_thinned: {
    name: 'The Thinned Veil',
    ...givenBy('keeper_saelwyn'),
    text:
      'The sun here has stood one finger above the ridge for nine hundred years, $N. Yesterday I needed two hands to ' +
      'be sure. Our veil is fraying, and the loose threads drift about as duskwisps, north of the Gleaming Deep and ' +
      'beyond the Sunken Court. Bring me the essence of eight. I want to see where the cloth is giving way.',
    completionText: 'Cut ends, every one. Cloth does not wear like that. Something is pulling at it from the inside.',
    objectives: [collect('duskwisp_essence', 8, 'Duskwisp Essence')],
    xpReward: 3600,
    copperReward: 1600,
    itemRewards: {},
    minLevel: 14,
  },
  q_gleaming_antlers: {
    name: 'Gleaming Antlers',
    ...givenBy('provisioner_fenna'),
    text:
      'Nothing ripens without a noon, so I raise my barley under antlers. Five good tines give as much light as a ' +
      "day in May. The stags used to drop them on my step, but this year they are keeping them, and glaring. You'll " +
      'find the herd in the meadows north-west of town.',
    completionText:
      'Feel the warmth in that! They never used to be afraid of running short. I wonder what they have heard.',
    objectives: [collect('gleaming_antler', 5, 'Gleaming Antler')],
    xpReward: 3400,
    copperReward: 1500,
    itemRewards: {},
    minLevel: 14,
  },
  q_wisp_lights: {
    name: 'Lights of the Shallows',
    ...givenBy('loremother_bryn'),
    text:
      'Each lamp in my shrine stands for somebody who chose the Hollow over the morning. Six went out last night, ' +
      'and I was not even sitting in a draught. Glimmerwisps shed motes that will take the old flame. They drift by ' +
      'Starfall Basin, to the west, and along the Crystalline Shallows.',
    completionText:
      'There is Hanne, and there are the twins. I was afraid I had mislaid their names along with the light.',
    objectives: [collect('wisp_mote', 6, 'Wisp Mote')],
    xpReward: 3400,
    copperReward: 1500,
    itemRewards: {},
    minLevel: 14,
  },
  q_calming_the_deep: {
    name: 'Calming the Deep',
    ...givenBy('keeper_saelwyn'),
    text:
      'Where the veil is thin, time gets in, and you know what time does to a mushroom. The sporelings at the north ' +
      'end of the Gleaming Deep have aged nine centuries in a week and it has driven them mad. Lay ten to rest, $N. ' +
      'Draw them off singly: the death of one enrages the others.',
    completionText:
      'They used to bring me dew. Take this from the old armoury; I had hoped never to learn where the key was.',
    objectives: [kill('corrupted_sporeling', 10, 'Corrupted Sporeling laid to rest')],
    xpReward: 4200,
    copperReward: 2000,
    itemRewards: { warrior: 'veilsteel_blade', rogue: 'duskfang_dirk', mage: 'gleamwood_stave' },
    requiresQuest: 'q_veil_thinned',
    minLevel: 15,
  },
  q_spore_hearts: {
    name: 'Hearts of the Ring',
    ...givenBy('loremother_bryn'),
    text:
      'A sporeling keeps everything its ring has ever felt in the knot at its middle. If the poor spoiled ones felt ' +
      'this trouble arrive, I can read from which side it came. Go back up the north road, $N, to the far end of the ' +
      'Deep, and cut me four hearts. Carry them gently. They will go on dreaming a while.',
    completionText:
      'All four flinch toward the west. Nothing lies that way but the Sunken Court. Go and tell Saelwyn, and let her ' +
      'sit down first.',
    objectives: [collect('spore_heart', 4, 'Spore Heart')],
    xpReward: 4400,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_calming_the_deep',
    minLevel: 16,
  },
  q_monument_tour: {
    name: 'What the Stones Remember',
    ...givenBy('archivist_tullo'),
    text:
      'Our founders wrote the terms of the seal on three stones and put them as far apart as they could, which ' +
      'suggests a quarrel. One is at the Overlook, south-east; one at the edge of the Sunken Court, west. The third ' +
      'is in the far north-west corner, beyond the Shallows. Read them for me, $N. My knees are purely theoretical.',
    completionText:
      '"A star to hold the hour. A sleeper to hold the star." And the third says only "We did not ask him"? Oh dear.',
    objectives: [
      interact('monument_overlook', 1, 'The Overlook monument read'),
      interact('monument_court', 1, 'The Court monument read'),
      interact('monument_north', 1, 'The forgotten monument read'),
    ],
    xpReward: 4200,
    copperReward: 2000,
    itemRewards: {},
    minLevel: 15,
  },
  q_grove_menace: {
    name: 'Menace in the Glade',
    ...givenBy('provisioner_fenna'),
    text:
      'My bread has gone stale, $N. Stale! I had to ask Tullo for the word. It happens wherever a duskwisp has ' +
      'drifted past, and the milk does something even worse. Break up ten of them before they find the cheese. They ' +
      'gather north of the Deep, and out west past the Court. Their touch leaves a chill, so eat first.',
    completionText:
      'The new loaf has been fresh for three hours. I kept the old one. People are queuing to knock on it.',
    objectives: [kill('duskwisp', 10, 'Duskwisp dispersed')],
    xpReward: 4000,
    copperReward: 1900,
    itemRewards: {},
    requiresQuest: 'q_veil_thinned',
    minLevel: 15,
  },
  q_shards_of_starfall: {
    name: 'Shards of Starfall',
    ...givenBy('archivist_tullo'),
    text:
      'If a star holds the hour, then the thing walled up in Starfall Basin is not ornamental, and it matters that ' +
      'it is smaller than in my drawing. Pieces are flaking off. The duskwisps north of the Deep swallow them, as ' +
      'hens do grit. Open enough wisps to bring me six shards, $N, and I shall see whether they fit together.',
    completionText: 'They make a hollow, the shape of a hand. The star was not chipped at all. It has been let go of.',
    objectives: [collect('starfall_shard', 6, 'Starfall Shard')],
    xpReward: 4000,
    copperReward: 1900,
    itemRewards: {},
    requiresQuest: 'q_monument_tour',
    minLevel: 16,
  },
  q_treant_accord: {
    name: 'The Treant Accord',
    ...givenBy('loremother_bryn'),
    text:
      'The elders of the grove to the south-west hold the ridge shut with their roots. So it was agreed, and the ' +
      'agreement is written in their bark. They have grown over the words and forgotten them. I need four pieces to ' +
      'read aloud, $N. They will not give them up, and they shield each other: take a friend if you have one.',
    completionText:
      'I have read it to the wind, and the grove has gone quiet. Bark grows back. They will be ashamed by spring, if ' +
      'we ever have one.',
    objectives: [collect('elder_bark', 4, 'Elder Bark')],
    xpReward: 4400,
    copperReward: 2400,
    itemRewards: {},
    minLevel: 17,
  },
  q_spore_tide: {
    name: 'Against the Spore Tide',
    ...givenBy('loremother_bryn'),
    text:
      'Two pixies came to the shrine with everything they own in an acorn. The blight has crossed the last clean ' +
      "ring and is a stone's throw from their village. I cannot mend the cause, $N, but I can buy them a few more " +
      'evenings. Twelve of the corrupted, at the north end of the Deep. I will say the names afterwards.',
    completionText: 'The pixies have gone home again. They left the acorn, for you. I am told it is a fortune.',
    objectives: [kill('corrupted_sporeling', 12, 'Corrupted Sporeling laid to rest')],
    xpReward: 4400,
    copperReward: 2400,
    itemRewards: {},
    requiresQuest: 'q_spore_hearts',
    minLevel: 17,
  },
  q_sunken_court: {
    name: 'The Sunken Court',
    ...givenBy('keeper_saelwyn'),
    text:
      'We set a Warden over the seal and laid him to sleep in the Court, with stone guardians to see that nobody ' +
      'disturbed him. They now let nobody near enough to see whether anybody has. Follow the west road to its end ' +
      'and still eight of them. They harden their skins as they fight; do not be too proud to bring help.',
    completionText:
      'Standing up? With his eyes open? Then it is my fault, $N. I sang him to sleep myself, and I hurried the last ' +
      'verse.',
    objectives: [kill('ancient_guardian', 8, 'Ancient Guardian stilled')],
    xpReward: 5200,
    copperReward: 2600,
    itemRewards: {},
    requiresQuest: 'q_spore_hearts',
    minLevel: 17,
  },
  q_wardens_echoes: {
    name: 'Echoes of the Warden',
    ...givenBy('archivist_tullo'),
    text:
      'Guardians have no thoughts of their own, only what spills over from the Warden. When one cracks, a word falls ' +
      'out. I have "how", so far, from the road menders. Still ten more, $N, west in the Sunken Court, and listen ' +
      'closely to each. With ten words and some patience I can usually recover the sentence.',
    completionText:
      '"How long have I been asleep, and where is everyone?" I had expected a curse. I should have preferred one.',
    objectives: [kill('ancient_guardian', 10, 'Ancient Guardian stilled')],
    xpReward: 5200,
    copperReward: 2800,
    itemRewards: {},
    requiresQuest: 'q_sunken_court',
    minLevel: 18,
  },
  q_hollow_the_huntsman: {
    name: 'The Warden of the Herds',
    giverNpcId: 'provisioner_fenna',
    turnInNpcId: 'huntsman_deral',
    text:
      'Deral has not been in for his supper, and I have put out forty of them. He minds the herds from the stag ' +
      'shrine, in the meadows north-west of town, and he will forget to eat if a doe so much as coughs. Go and see ' +
      'that he is alive, $N. If he is, tell him I am not speaking to him.',
    completionText:
      "Forty, was it? I couldn't leave them. The beasts are growing old, all at once, and they don't know what it is.",
    objectives: [talkTo('huntsman_deral', 'Find Huntsman Deral')],
    xpReward: 2400,
    copperReward: 900,
    itemRewards: {},
    minLevel: 16,
  },
  q_hollow_old_marrowshell: {
    name: 'The Old Shell of the Shallows',
    ...givenBy('huntsman_deral'),
    text:
      'When I came here Marrowshell would have fitted in my cap. The years have all caught up with him together, and ' +
      'he has a fawn a day at the watering place to feed them. He lies among the crystals at the west end of the ' +
      'Shallows. Go with a partner, $N. That shell turns steel, and what is on his claws gets into the blood.',
    completionText: 'I used to feed him crusts. Well. The does can drink now, $N, and that is what I am for.',
    objectives: [kill('old_marrowshell', 1, 'Old Marrowshell slain')],
    xpReward: 5600,
    copperReward: 3000,
    itemRewards: {},
    requiresQuest: 'q_hollow_the_huntsman',
    minLevel: 17,
    suggestedPlayers: 2,
  },
  q_waking_warden: {
    name: 'The Waking Warden',
    ...givenBy('keeper_saelwyn'),
    text:
      'He has pulled the seal from its stone and is carrying it round the Court like a lamp, looking for people who ' +
      'died eight hundred years ago. He cannot be sung to twice. Go west with someone you trust, $N, and end it. ' +
      'Stand clear when he tolls, and expect him to fight hardest at the last.',
    completionText: 'I heard it from here: a bell, and then no bell. His name was Edrin. He volunteered for one night.',
    objectives: [kill('waking_warden', 1, 'The Waking Warden defeated')],
    xpReward: 6000,
    copperReward: 3800,
    itemRewards: {},
    requiresQuest: 'q_sunken_court',
    minLevel: 18,
    suggestedPlayers: 2,
  },
  q_hollow_first_of_the_herd: {
    name: 'First of the Herd',
    ...givenBy('huntsman_deral'),
    text:
      'Aurelhorn led the first deer through the veil, and he has felt every one of those winters land on him this ' +
      'month. He is blind with pain, and tramples his own calves. I have had the arrow on the string three times. He ' +
      'is just north of me, among the stags, $N. Bring another pair of hands, and make it quick for him.',
    completionText:
      'A young stag has walked over to stand where he stood. Nobody told it to. I think I could eat something now.',
    objectives: [kill('aurelhorn', 1, 'Aurelhorn given peace')],
    xpReward: 6000,
    copperReward: 3400,
    itemRewards: {},
    requiresQuest: 'q_hollow_old_marrowshell',
    minLevel: 18,
    suggestedPlayers: 2,
  },
  q_seal_restored: {
    name: 'The Seal Restored',
    ...givenBy('keeper_saelwyn'),
    text:
      'One thing is left, and I find I cannot walk the west road. Set the seal back in the stone at the heart of the ' +
      'Sunken Court, $N. It needs no sleeper; it needs only to be watched, and we were too fond of our rest to take ' +
      'turns. There is a list on the inn door now. My name is first.',
    completionText:
      'One finger above the ridge, exactly. Wear his oathband, $N, out where there are mornings. He would have liked ' +
      'to see one.',
    objectives: [interact('hollow_sealstone', 1, 'The seal set back in the sealstone')],
    xpReward: 7400,
    copperReward: 5500,
    itemRewards: forEveryone('wardens_oathband'),
    requiresQuest: 'q_waking_warden',
    minLevel: 18,
  },
});

/** The table is written in the order of the story. */
export const veiledHollowQuestOrder: string[] = Object.keys(veiledHollowQuests);
