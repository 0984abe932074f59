// After the wyrm: the king whom his court would not let die.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, interact, kill, type QuestDef } from '../quest';

export const cryptQuests = keyedById<QuestDef>({
  q_nythraxis_restless_dead: {
    name: 'Unrest in the Bonefields',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'I had packed. But the revenants are still walking, and they never did keep time with the rest; I put it down ' +
      'to their being soldiers. The captain showed me a bone with writing on the inside, where no knife could get. ' +
      "Go to the fields east of the north road and bring me ten such shards, $N. I do hope it is only a maker's " +
      'mark.',
    completionText:
      'It is an oath, the same on each: to King Nythraxis, until he dies. They are not being called, $N. They have ' +
      'simply never been let off. I shall unpack.',
    objectives: [collect('runed_bone_shard', 10, 'Runed Bone Shard')],
    xpReward: 4200,
    copperReward: 2000,
    itemRewards: {},
    minLevel: 20,
  },
  q_nythraxis_graves: {
    name: 'Graves of the Forgotten',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'No chronicle admits to a King Nythraxis, but three of his court have graves, set as far apart as the ' +
      'mountain allows. Captain Aldren lies north-west, beyond Stormcrag; High Priest Malric to the west, south of ' +
      'the crag; the assassin Voss north-east, past the war-camp. Stand at each, $N, and let them show you. The ' +
      'dead do so like to be asked.',
    completionText:
      'So the king was dying, and the priest would not let him, and the captain held the door, and the assassin ' +
      'tried to put it right. And every one of them did it out of love. It is nearly always that. Give me plain ' +
      'wickedness; one knows where to dig.',
    objectives: [
      interact('grave_sir_aldren', 1, 'Vision at the Grave of Captain Aldren'),
      interact('grave_high_priest_malric', 1, 'Vision at the Grave of High Priest Malric'),
      interact('grave_captain_voss', 1, 'Vision at the Grave of Royal Assassin Voss'),
    ],
    xpReward: 4300,
    copperReward: 2200,
    itemRewards: {},
    requiresQuest: 'q_nythraxis_restless_dead',
    minLevel: 20,
  },
  q_nythraxis_sealed_crypt: {
    name: 'The Abandoned Crypt',
    ...givenBy('brother_aldric_highwatch'),
    text:
      'They walled him up, broke the keystone in two, and stayed inside to keep the halves apart. The crypt is ' +
      'south-east of here, in the cliff beyond Stalker Ridge; it looks like an old mine. Bring me both halves, $N, ' +
      'and the diary that Voss kept. Each of the three will get up when you touch what is his. Do not think too ' +
      'hardly of them.',
    completionText:
      "The halves fit. The diary is the same line for four hundred pages, $N: 'He is still asking what he did " +
      "wrong.' Keep the keystone. I do not want it near me when I am tired.",
    objectives: [
      collect('captains_crest', 1, 'Crypt Keystone Upper'),
      collect('priests_sigil', 1, 'Crypt Keystone Lower'),
      collect('royal_seal', 1, 'Ancient Diary'),
    ],
    xpReward: 4600,
    copperReward: 2500,
    itemRewards: forEveryone('crypt_keystone'),
    requiresQuest: 'q_nythraxis_graves',
    minLevel: 20,
  },
  q_nythraxis_bound_guardian: {
    name: 'The Bound Guardian',
    ...givenBy('brother_aldric_highwatch'),
    text:
      "The king's own door opens only to his signet, and that was given to a guardian made for the purpose out of " +
      "volunteers. Carry the keystone to the ritual circle, just south of the Wyrmcult's tents, west of the north " +
      'road. Set it down, and he will come to see who is asking. Have four friends by you, $N, and bring me the ' +
      'ring.',
    completionText:
      'It is worn quite thin on one side; he used to turn it when he was thinking. You had better keep it. It is ' +
      'the only thing left in the world that he will open the door to.',
    objectives: [
      interact('crypt_ritual_circle', 1, 'Crypt Keystone used at the ritual circle'),
      kill('bound_guardian', 1, 'The Bound Guardian defeated'),
      collect('kings_signet', 1, "King's Signet"),
    ],
    xpReward: 5200,
    copperReward: 3500,
    itemRewards: forEveryone('kings_signet'),
    requiresQuest: 'q_nythraxis_sealed_crypt',
    minLevel: 20,
    suggestedPlayers: 5,
    requiredItems: ['crypt_keystone'],
  },
  q_nythraxis_scourges_end: {
    name: "Scourge's End",
    ...givenBy('brother_aldric_highwatch'),
    text:
      'He was a good king, by all accounts, for the first sixty years. He has been in the dark for three hundred ' +
      'more, and with the wyrm gone there is nothing lying on top of him. Go down through the crypt in the cliff to ' +
      'the south-east, $N, with nine others. I shall come too. Somebody ought to tell him that he may stop, and it ' +
      'is my trade.',
    completionText:
      'I said the words, and I meant them, and this time they took. Did you see his face? He looked like a man who ' +
      'has put down the shopping. There is nobody left on my list, $N. Let us go up and see what the weather is ' +
      'doing.',
    objectives: [kill('nythraxis_scourge_of_thornpeak', 1, 'Nythraxis slain')],
    xpReward: 0,
    copperReward: 25000,
    itemRewards: {},
    requiresQuest: 'q_nythraxis_bound_guardian',
    minLevel: 20,
    suggestedPlayers: 10,
    turnInNpcIds: ['brother_aldric_highwatch', 'brother_aldric_raid'],
  },
});
