// Directions in the texts are those of the player's compass: north is +z, east is -x.

import { keyedById } from '../keyedById';
import { collect, givenBy, kill, type QuestDef } from '../quest';
import { eastbrookTradeQuests } from './tradeQuests';

const storyQuests = keyedById<QuestDef>({
  q_wolves: {
    name: 'Wolves at the Door',
    ...givenBy('marshal_redbrook'),
    text:
      'The wolves have learned our fence, $N. I would rather they learned fear. They took a ewe on market day, ' +
      'and last night one sat in the north gate and watched me bar it. Leave by that gate, between the inn and ' +
      'the smithy, and follow the road north to Wolf Run. Kill eight. Take them one at a time if they let you: ' +
      'the rest go wild when one of them falls.',
    completionText:
      'Eight. I heard some of it from here. Tonight I shall leave the gate to the lad and take my boots off.',
    objectives: [kill('forest_wolf', 8, 'Forest Wolf slain')],
    xpReward: 250,
    copperReward: 75,
    itemRewards: {},
  },
  q_greyjaw: {
    name: 'The Old Wolf',
    ...givenBy('marshal_redbrook'),
    text:
      'Wolves do not think of gates by themselves. There is an old one behind them, grey to the chest, with a ' +
      'fang I broke for him eleven winters ago. He gave me this limp in exchange. He lies up beyond Wolf Run: go ' +
      "north, past where the two roads meet. Bring me the other fang, $N. But see to Wilkes's boars first: the old " +
      'one has waited eleven winters, and can wait until you are harder to bite. He gets faster when he bleeds, so ' +
      'do not take blood for winning.',
    completionText:
      'It is smaller than I remembered. I had these leggings made from his brother and never could wear them. You ' +
      'have them. I find I shall miss him.',
    objectives: [collect('greyjaw_fang', 1, "Old Greyjaw's Fang")],
    xpReward: 450,
    copperReward: 150,
    itemRewards: { warrior: 'greyjaw_pelt_cloak', mage: 'greyjaw_pelt_cloak', rogue: 'greyjaw_pelt_cloak' },
    requiresQuest: 'q_wolves',
  },
  q_boars: {
    name: 'Bristly Boar Hides',
    ...givenBy('trader_wilkes'),
    text:
      'I have sold five boar hides to a saddler in Fenbridge. He has paid, and I have spent it, and the one flaw ' +
      'in the whole affair is that the boars are still wearing them. Go out by the west gate, between the bank ' +
      'and the armoury, and follow the road until it gives up in Boar Meadow. Five whole hides, $N. Mind the ' +
      'bristles; they hit back.',
    completionText: 'Four good ones, and one with character. I shall put that one in the middle of the bundle.',
    objectives: [collect('boar_hide', 5, 'Bristly Boar Hide')],
    xpReward: 350,
    copperReward: 120,
    itemRewards: {},
  },
  q_spiders: {
    name: 'Sableweb Menace',
    ...givenBy('apothecary_lin'),
    text:
      'Sableweb silk closes a wound better than thread, and I have used my last on the cook. Take the north-east ' +
      'gate beyond the inn, and leave the road at once for the open ground due east. You will know Sableweb by ' +
      'the quiet. Kill six lurkers and bring me four glands, unburst. If your legs stop answering, $N, that is ' +
      'only the web. If your tongue does, hurry back.',
    completionText:
      'Unburst, all four. You were bitten, I see. How interesting. Would you call it more of a burning or a ' +
      'fizzing?',
    objectives: [kill('webwood_spider', 6, 'Sableweb Lurker slain'), collect('webwood_silk', 4, 'Sableweb Silk Gland')],
    xpReward: 420,
    copperReward: 140,
    itemRewards: {},
    minLevel: 2,
  },
  q_murlocs: {
    name: 'Trouble at the Lake',
    ...givenBy('fisherman_brandt'),
    text:
      'First they took my catch. Fair enough, I took theirs. Then they took my nets, and then my hut, and ' +
      'yesterday I saw one on my dock in my hat. Go out by the north-east gate and follow the road down to Mirror ' +
      'Lake; their mud huts are on the near shore. Eight should make the point. They have a trick of turning a ' +
      'body into a sheep, $N. It wears off. The taste of grass does not.',
    completionText:
      'Eight, and no hat among them? Then he is still out there. Well. It gives a man something to get up for.',
    objectives: [kill('mudfin_murloc', 8, 'Mudfin Skulker slain')],
    xpReward: 520,
    copperReward: 180,
    itemRewards: {},
    minLevel: 3,
  },
  q_mine: {
    name: 'Rats in the Mine',
    ...givenBy('foreman_odell'),
    text:
      "We broke through into somebody else's tunnel, and the somebody came out. Diggers, they are, rats that " +
      'walk, with my candles on their heads. They have had the Copper Dig three weeks, and what galls me, $N, is ' +
      'that they are getting more out of it than we did. Take the south-east gate, past the graves, and follow ' +
      'the road to its end. Ten of them, and leave their king at the far end alone. They were digging away ' +
      'from something, if you ask me. Nobody does.',
    completionText:
      'Ten off the roll. I shall have the lads back at the face as soon as I can get them out of the inn, which ' +
      'may be the harder job.',
    objectives: [kill('tunnel_rat', 10, 'Deeprock Digger slain')],
    xpReward: 620,
    copperReward: 220,
    itemRewards: {},
    minLevel: 4,
  },
  q_bones: {
    name: 'The Restless Dead',
    ...givenBy('brother_aldric'),
    text:
      'I buried them, $N. I said the words, and I meant them, and now they are walking about at the Fallen Chapel ' +
      'as though I had mumbled. Take the north-west gate, between the smithy and the bank, and follow the road to ' +
      'the ring of broken columns. Bring me eight skulls and I shall bury them again, here, where I can keep an ' +
      'eye on them. Be quick about it, if you can. They were neighbours.',
    completionText:
      'This is Widow Pell; I would know that tooth anywhere. There is earth packed inside, and it is not chapel ' +
      'earth. They did not climb out, $N. They were called from underneath.',
    objectives: [collect('restless_skull', 8, 'Restless Skulls recovered')],
    xpReward: 700,
    copperReward: 260,
    itemRewards: {},
    rev: 1,
    minLevel: 5,
  },
  q_supplies: {
    name: 'Stolen Supplies',
    ...givenBy('trader_wilkes'),
    text:
      'Four crates left Fenbridge with my name on them. The carter arrived with the horse. Take the south-west ' +
      'gate, past the notice board, and follow the road to the tents at its end; my crates lie about both of the ' +
      "bandits' camps. You need not fight the whole lot, $N, only whoever is sitting on one. And do not look " +
      'inside. There is nothing wrong with what is inside.',
    completionText:
      'They have eaten the cheese and left the tin whistles. Nobody wants the whistles. Still, here is your ' +
      'money, and not a word.',
    objectives: [collect('supply_crate', 4, 'Stolen Supply Crate')],
    xpReward: 550,
    copperReward: 250,
    itemRewards: {},
    minLevel: 3,
  },
  q_whispers: {
    name: 'Whispers Below',
    ...givenBy('brother_aldric'),
    text:
      'I put the skulls on the altar overnight, and by morning all eight had turned to face north-west. Something ' +
      'there still has their attention. Go back to the Fallen Chapel and search the ground north of the columns, ' +
      'near the crypt door. You are looking for a mark, a seal, anything made on purpose. Come at it from the ' +
      'east, $N, and do not stay: the captain and the one in robes are more than you can bury alone. If it says ' +
      'your name, do not be polite.',
    completionText:
      'A closed eye over an open mouth: the Gravecallers. I was taught that they had all been hanged. I am ' +
      'beginning to wonder whether anyone checked that it was enough.',
    objectives: [collect('gravecaller_sigil', 1, "Gravecaller's Sigil")],
    xpReward: 400,
    copperReward: 150,
    itemRewards: {},
    requiresQuest: 'q_bones',
  },
  q_names_of_the_dead: {
    name: 'The Names of the Dead',
    ...givenBy('brother_aldric'),
    text:
      'One cannot call the dead without their names, and there was only one place to get them. Sexton Marrow kept ' +
      'the burial ledger of the old chapel in a hand so fair that people asked to see their page in advance. The ' +
      'wind has had it since. Look between the columns and the crypt door at the Fallen Chapel, $N, and bring me ' +
      'three leaves; the wind drops a new one where the last one lay, so you need not go in under the nose of ' +
      'the captain. I need to know how far down the list they have got.',
    completionText:
      "Every name has a tick beside it, in Marrow's own hand. The ink is fresh. I buried Marrow nine years ago, " +
      '$N, and he is the only one without a tick.',
    objectives: [collect('weathered_ledger_page', 3, 'Weathered Ledger Page')],
    xpReward: 600,
    copperReward: 250,
    itemRewards: {},
    requiresQuest: 'q_whispers',
  },
  q_silence_the_call: {
    name: 'Silence the Call',
    ...givenBy('brother_aldric'),
    text:
      'Each one that rises takes up the call, and so the next hears it louder. It is how a choir works. At this ' +
      'rate it will carry to our own graveyard by the new moon, and my mother is in there, and she was difficult ' +
      'enough the first time. Go north-west to the Fallen Chapel and silence twelve of them, $N. It will not end ' +
      'the song, but it will lose them the tune.',
    completionText: 'I slept for three hours together. I had forgotten that one wakes up different. Thank you.',
    objectives: [kill('restless_bones', 12, 'Restless Bones silenced')],
    xpReward: 750,
    copperReward: 300,
    itemRewards: {},
    requiresQuest: 'q_names_of_the_dead',
  },
  q_rite: {
    name: 'The Binding Rite',
    ...givenBy('brother_aldric'),
    text:
      'The crypt door is bound from within, and it takes a candle to unbind it: blessed tallow, with a wick of ' +
      'what the dead leave behind. I had the tallow. I lent it to the mine. The diggers at the end of the ' +
      'south-east road are wearing it on their heads, so take four lumps back from them. Then gather six wisps of ' +
      'essence from the bones at the Fallen Chapel, north-west. It is a long walk, $N. I am sorry.',
    completionText:
      'It burns downward. That is correct, though I do not like it. The binding will take its time to give, and I ' +
      'am glad: nobody should go through that door without four friends.',
    objectives: [collect('blessed_wax', 4, 'Blessed Tallow'), collect('ghostly_essence', 6, 'Ghostly Essence')],
    xpReward: 700,
    copperReward: 500,
    itemRewards: {},
    requiresQuest: 'q_whispers',
  },
  q_hollow: {
    name: 'Into the Hollow',
    ...givenBy('brother_aldric'),
    text:
      'His name is Morthen. He came to the old chapel as a novice and asked, I am told, very good questions. Now ' +
      'he sits at the bottom of the Hollow Crypt and calls the roll. The door is just north of the columns at the ' +
      'Fallen Chapel. Go down to the last hall, $N, and take four with you whom you would trust to carry you out.',
    completionText:
      'It has stopped. Listen: that is only the wind. The town has made a collection, and Wilkes put in twice, by ' +
      'mistake.',
    objectives: [kill('morthen', 1, 'Morthen the Gravecaller slain')],
    xpReward: 1500,
    copperReward: 10000,
    itemRewards: { warrior: 'gravecaller_blade', rogue: 'widowfang_dirk', mage: 'gravecaller_staff' },
    requiresQuest: 'q_rite',
    suggestedPlayers: 5,
  },
  q_sexton: {
    name: "The Sexton's Bell",
    ...givenBy('brother_aldric'),
    text:
      'Marrow rang the bell for forty years and was never late. He is ringing it still, down in the Hollow Crypt ' +
      'under the Fallen Chapel, and the dead get up for it because they always did. I do not think he knows that ' +
      'he is doing wrong. He stands before the last hall. Take friends, and let him stop.',
    completionText: 'I shall put the tick beside his name myself. He would have wanted the page complete.',
    objectives: [kill('sexton_marrow', 1, 'Sexton Marrow laid to rest')],
    xpReward: 1000,
    copperReward: 600,
    itemRewards: { warrior: 'marrowtread_boots', mage: 'sextons_slippers', rogue: 'gravewalker_softboots' },
    requiresQuest: 'q_rite',
    suggestedPlayers: 5,
  },
  q_gravecallers_trail: {
    name: "The Gravecaller's Trail",
    ...givenBy('brother_aldric'),
    text:
      'Morthen did not teach himself. Somebody sent him letters, and he was the kind who would keep them in a ' +
      'book. It was not on his body, so he hid it where he used to pray: up in the daylight, on the north side of ' +
      'the columns at the Fallen Chapel. Fetch it, and however much it wants you to, do not read it.',
    completionText:
      "There is marsh mud in the binding, and he signs himself 'your least servant'. That was their least, $N. I " +
      'shall have to go to Fenbridge.',
    objectives: [collect('morthen_grimoire', 1, "Morthen's Grimoire")],
    xpReward: 900,
    copperReward: 400,
    itemRewards: {},
    requiresQuest: 'q_hollow',
  },
  q_divine_tome: {
    name: 'The Dawnbound Tome',
    ...givenBy('brother_aldric'),
    text:
      'This book has been in the chapel since before the chapel. It opens for paladins only, and not for all of ' +
      'them; I have tried with a butter knife. The clasp asks that you give rest without anger. Go north-west to ' +
      'the Fallen Chapel and lay six of the dead down as you would a tired child. It will know if you enjoy it, $N.',
    completionText:
      'There, it has opened by itself. No, do not show me. I have imagined it for so long that it could only be a ' +
      'disappointment.',
    objectives: [kill('restless_bones', 6, 'Restless Bones laid to rest')],
    xpReward: 650,
    copperReward: 200,
    itemRewards: {},
    requiredClass: ['paladin'],
    requiresQuest: 'q_bones',
    minLevel: 6,
  },
  q_bandits: {
    name: 'Bandits of the Vale',
    ...givenBy('marshal_redbrook'),
    text:
      'I knew half those bandits when they were stealing plums. Now they have tents and a password, and last week ' +
      "they broke a carter's arm for the fun of the noise. That is where I stop knowing them. The south-west road " +
      'ends at their camp, and there is a second one beyond it. Put down ten, $N. When one reaches into his ' +
      'pouch, shut your eyes.',
    completionText: "I shall go round to the mothers myself. Take this from the armoury, and don't thank me just now.",
    objectives: [kill('vale_bandit', 10, 'Vale Bandit slain')],
    xpReward: 550,
    copperReward: 200,
    itemRewards: { warrior: 'redbrook_blade', mage: 'apprentice_staff', rogue: 'keen_dirk' },
    requiresQuest: 'q_wolves',
  },
  q_ringleader: {
    name: 'The Ringleader',
    ...givenBy('marshal_redbrook'),
    text:
      'Those boys never thought of the road on their own. Gorrak came up from the coast in spring with a cleaver ' +
      'and a way of making lads feel tall. While he lives there will be ten more by harvest. He keeps the big ' +
      'tent in the far camp, south-west beyond the end of the road. Clear the fire around him first, $N. He has ' +
      'never fought alone in his life.',
    completionText:
      'So he is dead, and the road is only a road again. Two of his lads came home this morning and asked if ' +
      'there was hay to get in. There is. There is a very great deal of hay.',
    objectives: [kill('gorrak', 1, 'Gorrak the Ruthless slain')],
    xpReward: 800,
    copperReward: 500,
    itemRewards: { warrior: 'militia_vest', mage: 'woven_robe', rogue: 'shadow_jerkin' },
    requiresQuest: 'q_bandits',
  },
  q_mogger: {
    name: 'Mogger Must Fall',
    ...givenBy('marshal_redbrook'),
    text:
      'With Gorrak gone and the dead lying down, I have run out of reasons not to think about Mogger. He lives ' +
      'past Boar Meadow, as far west as you can go before the dunes, and he eats boars the way you would eat ' +
      'plums. Lately he has been seen looking at the cows. Take two friends, $N. When he lifts both fists, be ' +
      'somewhere else.',
    completionText:
      'We felt him land; it rang the chapel bell. That is the last name on my list. I hardly know what I shall do ' +
      'with the paper.',
    objectives: [kill('mogger', 1, 'Mogger slain')],
    xpReward: 1200,
    copperReward: 900,
    itemRewards: { warrior: 'bristleback_maul', mage: 'sableweb_slippers', rogue: 'moggers_stomper_boots' },
    requiresQuest: 'q_gravecallers_trail',
    minLevel: 6,
    suggestedPlayers: 3,
  },
});

export const eastbrookQuests: Record<string, QuestDef> = { ...storyQuests, ...eastbrookTradeQuests };

/** In the order of the story. */
export const eastbrookQuestOrder: string[] = [
  'q_prof_intro',
  'q_wolves',
  'q_boars',
  'q_spiders',
  'q_greyjaw',
  'q_murlocs',
  'q_supplies',
  'q_bandits',
  'q_mine',
  'q_bones',
  'q_ringleader',
  'q_whispers',
  'q_names_of_the_dead',
  'q_silence_the_call',
  'q_rite',
  'q_sexton',
  'q_hollow',
  'q_gravecallers_trail',
  'q_divine_tome',
  'q_mogger',
  'q_prof_attune_smith',
  'q_prof_attune_outfitter',
  'q_prof_attune_apothecary',
  'q_prof_attune_bombardier',
  'q_prof_amends_smith',
  'q_prof_amends_outfitter',
  'q_prof_amends_apothecary',
  'q_prof_amends_bombardier',
  'q_prof_workorder_forge',
  'q_prof_workorder_kitchens',
  'q_prof_workorder_loom',
  'q_prof_workorder_toolworks',
  'q_prof_hobby_switch',
];
