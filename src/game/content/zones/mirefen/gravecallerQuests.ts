// The second half of the marsh: from the Drowned Chapel and the mounds to those who have been emptying them.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, kill, type QuestDef, WORK_ORDER_CADENCE_TICKS } from '../quest';

export const gravecallerQuests = keyedById<QuestDef>({
  q_drowned: {
    name: 'The Drowned Dead',
    ...givenBy('brother_aldric_fen'),
    text:
      'There was a chapel north-west of here, until the marsh took it one feast day with the congregation inside. ' +
      "They lay quiet for eighty years. Now they are up and wading about, and Hale's lost drivers are among them. " +
      'Follow the west road to its end, $N, and lay twelve to rest. Do not stand beside the swollen things there ' +
      'when they die; they take it badly.',
    completionText:
      'Their mouths were open, you say, and no water came out, only the note. In Eastbrook I thought someone was ' +
      'raising an army. I believe it is a choir.',
    objectives: [kill('drowned_dead', 12, 'Drowned Dead laid to rest')],
    xpReward: 1400,
    copperReward: 500,
    itemRewards: {},
    minLevel: 9,
  },
  q_drowned_censers: {
    name: 'Censers from the Deep',
    ...givenBy('brother_aldric_fen'),
    text:
      "The dead need something to keep time by. In the vale it was a sexton's bell. Here, the scout tells me, there " +
      'is a creaking among the columns at night, slow and regular, like chains. Those will be the old censers. Go ' +
      'back north-west to the Drowned Chapel and bring me four from the yard. They are church property, so it is ' +
      'not stealing. I have checked.',
    completionText:
      'They were swinging by themselves? Yes, this one is trying to now. Put it under the big psalter, $N. And see, ' +
      'fresh incense. Someone living fills these.',
    objectives: [collect('rusted_censer', 4, 'Rusted Censer')],
    xpReward: 1300,
    copperReward: 500,
    itemRewards: {},
    requiresQuest: 'q_drowned',
  },
  q_no_rest: {
    name: 'No Rest in the Reeds',
    ...givenBy('brother_aldric_fen'),
    text:
      'They have lost their censers and they are still in step, so they have a leader. Osric has found him in the ' +
      'Chronicle: a warlord who rode into the chapel to rob it, on the very morning that it sank. He has been stuck ' +
      'with the congregation ever since. He stands among the columns, at the end of the west road. Clear the others ' +
      'from about him first, $N. He mends himself on what he takes from you.',
    completionText:
      'Eighty years in church, and it did him no good at all. I try not to find that discouraging. The Warden has ' +
      'sent this over for you; it has been aired.',
    objectives: [kill('drowned_warlord', 1, 'The Drowned Warlord slain')],
    xpReward: 1500,
    copperReward: 550,
    itemRewards: { warrior: 'drownedguard_breastplate', mage: 'fenmist_robe', rogue: 'eelskin_tunic' },
    requiresQuest: 'q_drowned_censers',
    rev: 1,
  },
  q_rite_of_redemption: {
    name: 'The Rite of Recall',
    ...givenBy('brother_aldric_fen'),
    text:
      'Your tome has turned a page, $N. I did not look, but it was a loud page. It teaches how to call a soul back, ' +
      'and it asks first that you see what comes of doing so without leave. Follow the west road to the Drowned ' +
      'Chapel and release eight of those who were called and never asked. Mark their faces.',
    completionText:
      'You have seen it, then. The words are very nearly the same as theirs. The whole difference is that you will ' +
      'wait for an answer, $N.',
    objectives: [kill('drowned_dead', 8, 'Drowned Dead laid to rest')],
    xpReward: 1800,
    copperReward: 600,
    itemRewards: {},
    requiresQuest: 'q_divine_tome',
    minLevel: 6,
    requiredClass: ['paladin'],
  },
  q_trolls: {
    name: 'Mounds of the Mirefen',
    ...givenBy('warden_fenwick'),
    text:
      'Trolls bury their dead in mounds and then sit on them. It is the only steady habit they have. Now they are ' +
      'digging the mounds up, and what they cannot use they throw at my patrols. I have had a man laid up by ' +
      "somebody's grandmother. The east road ends among them, north-east of here. Twelve, $N. Wash any scratch, if " +
      'you can find water cleaner than the scratch.',
    completionText:
      'Digging, and weeping while they dug? I did not need to know that. Tell Maren. She has been lying in a ditch ' +
      'up there for a week and will have a theory.',
    objectives: [kill('fen_troll', 12, 'Mirefen Troll slain')],
    xpReward: 1600,
    copperReward: 600,
    itemRewards: {},
    minLevel: 10,
  },
  q_troll_fetishes: {
    name: 'Fetish and Bone',
    ...givenBy('scout_maren'),
    text:
      'Six days watching the mounds. Findings. One: trolls dig up the bones. Two: men in robes come at dusk and ' +
      'cart them north. Three: the trolls get a fetish for each load, and sit staring at it. I want to see what ' +
      "they are paid in. End of the east road, eight fetishes. They won't hand them over. I asked.",
    completionText:
      "Eye shut, mouth open. Same as the priest's idols. They sold their ancestors for a thing that hums. Take " +
      "these leggings, $N. Don't ask who they were.",
    objectives: [collect('troll_fetish', 8, 'Mirefen Troll Fetish')],
    xpReward: 1650,
    copperReward: 600,
    itemRewards: forEveryone('trollhide_leggings'),
    requiresQuest: 'q_trolls',
  },
  q_grubjaw: {
    name: 'The Glutton',
    ...givenBy('provisioner_hale'),
    text:
      'I have a customer who has never once complained! He has had two mules, a cart, nine cheeses and my ' +
      "assistant's boots, and I am told he ate a wizard's spell right off him. But he does not pay, and one must " +
      'draw a line. Grubjaw lives behind the Troll Mounds, north-east past the end of the east road. Bring me a ' +
      'tusk, and we shall call the account settled.',
    completionText:
      'That is my cheese wire round it! So nothing is ever really lost. And here, $N, have the boots. They came ' +
      'through remarkably well.',
    objectives: [collect('grubjaw_tusk', 1, "Grubjaw's Tusk")],
    xpReward: 1700,
    copperReward: 700,
    itemRewards: forEveryone('marshstrider_boots'),
    minLevel: 11,
  },
  q_cult_camp: {
    name: 'Robes in the Reeds',
    ...givenBy('scout_maren'),
    text:
      'Followed the bone carts. North road, past the last pool: tents, three fires, robes. Gravecallers, alive, ' +
      'fed, and practising scales. Too many for me, so I am making it your problem. Twelve cultists, $N. Work in ' +
      'from the south edge. They curse. Menders heal, so drop those first. The woman wailing on the west side is ' +
      'not for one person.',
    completionText:
      'Counted twelve from the ditch. Tidy. You trod on my hand at one point, which I take as a compliment.',
    objectives: [kill('gravecaller_cultist', 12, 'Gravecaller Cultist slain')],
    xpReward: 1800,
    copperReward: 700,
    itemRewards: {},
    minLevel: 11,
  },
  q_summoners: {
    name: 'Stopping the Summoning',
    ...givenBy('brother_aldric_fen'),
    text:
      'The cultists only carry. It is the summoners who give the dead their note, and they have it from a written ' +
      'part, like any other choristers. They stand at the north end of the encampment, up the north road. Stop ' +
      'eight of them and bring me four of their ciphers. They have a shriek that will take the words out of your ' +
      'mouth; it comes back, I am told, in time to swear.',
    completionText:
      'It is a score, $N. Eastbrook has the treble and the marsh the tenor, and there is a third stave left blank ' +
      "and marked 'the mountain'. It is not a dirge at all. It is what one sings to wake somebody.",
    objectives: [
      kill('gravecaller_summoner', 8, 'Gravecaller Summoner slain'),
      collect('cult_cipher', 4, 'Gravecaller Cipher'),
    ],
    xpReward: 1900,
    copperReward: 750,
    itemRewards: {},
    requiresQuest: 'q_cult_camp',
  },
  q_deacon: {
    name: 'The Deacon of the Mire',
    ...givenBy('warden_fenwick'),
    text:
      'The priest has read me the name at the foot of those papers. Deacon Voss. He blessed this palisade. He named ' +
      'my daughter, and he was counting our graves the whole time. He has the big tent at the far north end of the ' +
      'camp, by the mountain road. I would go myself, but I should want to ask him why, and he would tell me, and ' +
      'he talks very well. Do not let him talk.',
    completionText:
      'So. I shall go on calling her Anna; it was not her fault. Take your pick of the armoury, $N. The water is ' +
      "down an inch today. I don't say it is connected.",
    objectives: [kill('deacon_voss', 1, 'Deacon Voss slain')],
    xpReward: 2200,
    copperReward: 1000,
    itemRewards: {
      warrior: 'deacons_cleaver',
      mage: 'staff_of_drowned_prayers',
      rogue: 'mistbinder_kris',
      druid: 'fenshadow_maul',
    },
    requiresQuest: 'q_summoners',
  },
  q_bastion_door: {
    name: 'The Sunken Bastion',
    ...givenBy('brother_aldric_fen'),
    text:
      'Voss took his orders from the Sunken Bastion. The knights who built it set ward stones at the door to keep ' +
      'the fog out, and I have a horrid feeling that someone has turned them round. Follow the north road to its ' +
      'very end, north-west of the encampment, and bring me one. Only the stone, $N. The door will seem to be ajar ' +
      'for you especially. It does that to everyone.',
    completionText:
      'Turned inward, as I thought: they are keeping the fog in, to ripen. Its master is called Vael. But the bones ' +
      'did not stop at the Bastion. The cart tracks go on, up the mountain.',
    objectives: [collect('bastion_ward_stone', 1, 'Bastion Ward Stone')],
    xpReward: 1200,
    copperReward: 500,
    itemRewards: {},
    requiresQuest: 'q_deacon',
    minLevel: 12,
  },
  q_olen: {
    name: "The Knight-Commander's Shame",
    ...givenBy('scout_maren'),
    text:
      'Knight-Commander Olen. Held the Bastion eleven weeks. Twelfth week, a voice in the fog offered to spare his ' +
      'men if he opened the gate. He did. It did, in a manner of speaking: they are all still on duty. So is he. ' +
      'End of the north road, inside. Take four others. He trained my father, so do it properly.',
    completionText: "Did he salute? Thought he might. His greaves. I'd keep them, but they clank.",
    objectives: [kill('knight_commander_olen', 1, 'Knight-Commander Olen laid to rest')],
    xpReward: 1800,
    copperReward: 800,
    itemRewards: forEveryone('knight_commanders_greaves'),
    requiresQuest: 'q_bastion_door',
    minLevel: 12,
    suggestedPlayers: 5,
  },
  q_mistcaller: {
    name: 'The Fogbinder',
    ...givenBy('brother_aldric_fen'),
    text:
      "Vael the Fogbinder has the marsh's whole part by heart, and while he holds the note the drowned will keep " +
      'getting up, however often we tuck them in. He is in the last hall of the Sunken Bastion, at the end of the ' +
      'north road. Take four friends and keep hold of one another. In that fog he can sound like any of you.',
    completionText:
      'Look, one can see the other side of the square. So that is what the inn looks like; oh dear. Two voices of ' +
      'three are silent, $N. I wish I thought that the third needed them.',
    objectives: [kill('vael_the_mistcaller', 1, 'Vael the Fogbinder slain')],
    xpReward: 2800,
    copperReward: 2500,
    itemRewards: { warrior: 'mistcallers_edge', mage: 'vaels_mist_staff', rogue: 'riptide_dirk' },
    requiresQuest: 'q_bastion_door',
    minLevel: 12,
    suggestedPlayers: 5,
  },
  q_prof_workorder_tannery: {
    name: 'Tannery Work Order',
    ...givenBy('tanner_hesk'),
    text: 'Vats are empty. Eight rough hides. Prowlers have them, south of town. Take the prowler out first.',
    completionText: 'These will do. Here is your money. Same again when these have soaked.',
    objectives: [collect('rough_hide', 8, 'Rough Hide delivered')],
    xpReward: 100,
    copperReward: 20,
    itemRewards: {},
    repeatable: true,
    shareable: false,
    repeatCadenceTicks: WORK_ORDER_CADENCE_TICKS,
  },
});
