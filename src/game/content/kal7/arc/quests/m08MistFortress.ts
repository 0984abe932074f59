// The fortress: besieged by the dead outside, and by one man's conscience inside.
import { chapter } from './chapter';

export const mistFortress = chapter(
  'm08-fortaleza-de-brumapedra',
  ['material-mist-granite', 'Mist Granite'],
  [
    {
      title: 'Who Goes There, and Why',
      purpose: 'Reach the fortress through the ring of the dead, and report to its commander.',
      giver: 'brum-sete-marcas',
      stages: [
        { kind: 'discover-waypoint', target: 'mountain-crystal', text: 'Wake the crystal below the walls' },
        {
          kind: 'selective-hunt',
          target: ['Esqueleto Sitiante', 'Esqueleto Tamborileiro', 'Esqueleto Sapador'],
          text: 'Cut a gap into the ring of the besiegers',
          goal: 3,
        },
        { kind: 'talk', target: 'comandante-ravel', text: 'Report to Comandante Ravel' },
      ],
      accept:
        'You came out of a wardrobe full of bones, through my back wall. I have guarded the front for six weeks! Well. There are nine hundred dead down there who drum all night. Bring me one reason why they do not simply use your door.',
      reveal: 'They let you pass. They drum, they fall, they stand up again. That is not a siege. That is a noise.',
      answer:
        "Through the back wall, and on foot. Then you've seen more of this siege than I have. We hold, we have bread for a week, and there have been no carts, if anyone should ask you. My hand on it. Forgive the glove.",
      complete:
        'Ravel gave you his hand? With the glove on? He has worn those gloves since the carts came through. There were no carts, says he. I am a scout. I know what a wheel looks like in snow.',
    },
    {
      title: 'Flour through the Fog',
      purpose: 'Bring the last flour of the valley up to the fortress.',
      giver: 'joana-do-celeiro',
      stages: [
        { kind: 'accept-board-order', target: 'flour-order', text: 'Take the flour order from its nail' },
        { kind: 'escort-entity', target: 'Carreteiro Amaro', text: "Lead Amaro's sledge up through the fog", goal: 3 },
        {
          kind: 'guardian-resolution',
          target: 'Troll da Neblina',
          text: 'Defeat the troll who takes his toll from the fog road',
        },
        { kind: 'inspect-service-stations', target: 'ovens', text: 'See whether the two ovens still draw', goal: 2 },
      ],
      accept:
        "Six hundred mouths and two sacks. Amaro is waiting below with forty, but he can't see the road. He can't see his horse. Nobody can see anything here before noon, and noon has been late this week.",
      revealAt: 2,
      reveal: 'Late by a quarter of an hour, said Amaro, by his stomach. And his stomach is never wrong.',
      complete:
        'Bread by evening! You know, I counted the flour and the lamp oil together. The flour we have eaten. The oil has gone out of the gate in barrels, signed for by the commander. Six weeks ago. The day before the drums began.',
    },
    {
      title: 'The Sixth Light',
      purpose: 'Dare the step at which blades break.',
      giver: 'iria-da-centelha',
      stages: [
        { kind: 'lore-resolution', target: 'broken-blades', text: 'Read the wall of broken blades' },
        { kind: 'activate-sequence', target: 'anvil-fires', text: 'Blow up the three fires round the anvil', goal: 3 },
        { kind: 'system-tutorial', lesson: 'Como aprimorar a arma até +6', text: 'Enhance a worn piece to +6' },
      ],
      grants: {
        items: [{ itemId: 'sunStone', quantity: 1, binding: 'character', grantId: 'm08-q03-sun-stone' }],
        currencies: [{ moneyId: 2, quantity: 5000, grantId: 'm08-q03-copper' }],
        guarantees: [{ guaranteeId: 'tutorial-guided-plus-6', uses: 1 }],
      },
      accept:
        'Below five lights steel forgives. From six on it does not. On that wall hangs everything that people loved and overdid. I will hold your hand for this one. For the seventh you will have to ask the swamp.',
      reveal:
        'Three fires, all from one coal. The coal is older than the fortress, and it has never seen any point in hurrying.',
      complete:
        'Six. It rings higher now, listen. My own spark used to ring like that. What stands in the bowl up there is a lamp with good oil. I have known it for six weeks, and I have told nobody. Ravel has a daughter in the infirmary. She had stopped breathing. And then she had not.',
    },
    {
      title: 'The Price of a Girl',
      purpose: 'Learn what the commander sold, without shaming him before his men.',
      giver: 'iria-da-centelha',
      turnIn: 'comandante-ravel',
      stages: [
        { kind: 'inspect-clues', target: 'infirmary', text: 'Look round the infirmary, quietly', goal: 2 },
        {
          kind: 'collect-quest-wallet',
          target: 'Soldado do Meio-Dia',
          text: "Take the contract from the Order's messenger",
        },
        {
          kind: 'optional-elite-resolution',
          target: 'Assombração da Enfermaria',
          text: "Drive off the shade that sits on the girl's bed",
        },
      ],
      accept:
        "He opened the gate for them, and they breathed a little noon into the child. That was the price. I can't even be angry. But something sits with her at night now, and counts. Find the contract. There is always a contract.",
      reveal:
        "'One breath, lent. To be repaid in kind.' Lent. That is what sits on the bed. It is waiting for the date.",
      complete:
        'Yes. It was I. You may call the guard, they are standing behind you, they have known me for twenty years. No? Then tell me what I can do. She asked me this morning why the sun comes so late.',
    },
    {
      title: 'Below the Drums',
      purpose: "Silence the drummers' vault, and break the loan.",
      giver: 'comandante-ravel',
      stages: [
        { kind: 'repair-public-anchor', target: 'winch', text: 'Mend the winch of the deep gate' },
        { kind: 'defend-anchor', target: 'deep-gate', text: 'Stand guard on both sides of the deep gate', goal: 2 },
        {
          kind: 'short-dungeon-clear',
          target: ['Esqueleto Mestre-Tambor', 'Espectro Credor'],
          text: 'Go down into the vault of the drums, and clear it',
          goal: 2,
        },
      ],
      accept:
        'They drum so that nobody hears what happens under the keep. I have the key, and I have the shame, and I would go myself, but if I fall the men will open the gate. They would do it for me, the fools. Go down. Find the one who lends breath.',
      revealAt: 1,
      reveal: 'The gate goes up. That is the first thing in six weeks that I am proud of.',
      complete:
        'It is quiet. Do you hear how quiet it is? And upstairs someone is shouting for breakfast. She has never shouted in her life. I have written to the king, and resigned, and Joana has burnt the letter. Twice.',
    },
    {
      title: 'The Last Sledge',
      purpose: 'Break the siege, and find out where the sparks have gone.',
      giver: 'brum-sete-marcas',
      stages: [
        {
          kind: 'track-signs',
          target: 'sledge-tracks',
          text: 'Find the sledge tracks under six weeks of snow',
          goal: 3,
        },
        {
          kind: 'survive-zone',
          target: 'river-landing',
          guardian: 'Esqueleto de Gelo, o Vigia',
          text: 'Hold the river landing',
          goal: 30,
        },
        {
          kind: 'guardian-resolution',
          target: 'General dos Ossos Congelados',
          text: 'Defeat the general of the besiegers',
        },
      ],
      accept:
        "With the drums gone, the dead are standing about like people after a concert. Their general is not. He has drawn them up along the river. He's guarding a landing stage, and there is no ship. That means there has been one.",
      revealAt: 1,
      reveal:
        'Sledges down to the water, barges from there. Seven sparks on seven barges. All of them downstream, into the great marsh.',
      complete:
        'He saluted when he fell, and then all nine hundred lay down, in rank and file. Now you know it all: they go by water, and whoever goes by water has to pay the marsh. Sera Lumen lights the lamps there. Tell her that I still owe her a dance.',
    },
    {
      title: "Brum's Dancing Shoes",
      purpose: "Find a scout's better pair of boots.",
      giver: 'brum-sete-marcas',
      stages: [
        { kind: 'inspect-clues', target: 'boot-prints', text: 'Look for his boots at three guard posts', goal: 3 },
      ],
      accept: 'I lent them to a man who lent them to a man, and I have a dance to think of.',
      reveal: 'They stand by the stove, with a cat in the left one.',
      complete: 'I shall wait until she has finished sleeping, I am no barbarian.',
    },
    {
      title: 'Orders for Brumapedra',
      purpose: 'Three things that a fortress wants on a cold day.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-mist-granite',
          text: 'Deliver mist granite at the notice board',
          goal: 3,
        },
        { kind: 'escort-supply-run', target: 'Trenó do Pão', text: 'Bring the bread sledge round the walls', goal: 2 },
        {
          kind: 'short-dungeon-or-public-event-contribution',
          target: ['Esqueleto sem Tambor'],
          text: 'Make sure that the vault of the drums stays silent',
        },
        { kind: 'repair-public-anchor', target: 'battlements', text: 'Reset two stones of the battlements', goal: 2 },
        { kind: 'activate-sequence', target: 'braziers', text: 'Light the three braziers on the wall', goal: 3 },
        {
          kind: 'selective-hunt',
          target: ['Lobo das Muralhas', 'Loba das Muralhas'],
          text: 'Keep the wolves from the slaughter yard',
          goal: 2,
        },
      ],
      accept: 'By order of the commander, and with the kind permission of his daughter.',
      reveal: 'Stamp your feet, it helps.',
      complete: 'The watch is relieved. So is everyone else.',
    },
    {
      title: 'Granite Has a Grain',
      purpose: 'Close the hole that you came in by.',
      giver: 'joana-do-celeiro',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-mist-granite',
          text: 'Break granite along its grain',
          goal: 4,
        },
        { kind: 'craft-receipt', target: 'back-wall-door', text: 'Have a proper door frame made' },
      ],
      accept: 'There is a draught from your ossuary, and it smells of Tuesday.',
      revealAt: 0.3,
      reveal: 'Knock first, then listen, then hit.',
      complete: 'It has a door now, with a knocker, and somebody has already knocked.',
    },
    {
      title: 'The Drummer Girl',
      purpose: 'Find a new tune for a very old drum.',
      giver: 'comandante-ravel',
      stages: [
        { kind: 'explore-landmarks', target: 'echoes', text: 'Try the drum at two places on the wall', goal: 2 },
        { kind: 'deliver', target: 'iria-da-centelha', text: 'Take the drum to Iria, who knows a lullaby' },
      ],
      accept: 'My daughter has asked for the drum, of all things.',
      reveal: 'From here it sounds like a heart.',
      answer: 'Not so hard, it has been shouted at for six weeks; begin with your fingertips, like rain.',
      complete: 'She drums, the men march to it, and they smile like idiots.',
    },
    {
      title: 'An Honest Barrel',
      purpose: 'Find out which oil in the stores is oil.',
      giver: 'joana-do-celeiro',
      stages: [
        { kind: 'inspect-service-stations', target: 'barrels', text: 'Taste three barrels', goal: 3 },
        {
          kind: 'repair-public-anchor',
          target: 'barrel-rack',
          text: 'Take the leaking barrel apart, and prop up its rack',
        },
        { kind: 'salvage-receipt', target: 'barrel-hoops', text: 'Have the hoops of the empty one salvaged' },
      ],

      accept: 'I used to trust barrels.',
      revealAt: 1,
      reveal: 'Oil, oil, and that was plum brandy.',
      complete: 'We shall light the lamps with the first two, and ourselves with the third.',
    },
    {
      title: 'What the Fog Took',
      purpose: 'Bring home the patrol that walked in a circle.',
      giver: 'brum-sete-marcas',
      stages: [
        { kind: 'track-signs', target: 'circling-patrol', text: 'Walk in their circle until you meet them', goal: 3 },
        {
          kind: 'escort-entity',
          target: 'Sargento Tibério',
          text: 'Lead the sergeant home, he insists on walking in front',
          goal: 2,
        },
      ],
      accept: 'Five men went out on Monday, and I can hear them singing, always from the left.',
      reveal: 'They have built a hut, and elected a mayor.',
      complete: 'All five are back, and the mayor has stepped down with dignity.',
    },
    {
      title: 'A Letter to the North',
      purpose: 'Help a girl to write to the man who lent her breath.',
      giver: 'iria-da-centelha',
      stages: [
        { kind: 'talk', target: 'comandante-ravel', text: 'Ask her father for permission' },
        { kind: 'lore-resolution', target: 'letter', text: 'Find the address in the old army lists' },
      ],
      accept: "She wants to thank him, and she wants to tell him off, and she can't spell either.",
      revealAt: 2,
      reveal: "'Lantern House, Bastion, last street before the snow'.",
      answer: "She wants to write to him, and it's my hand that shakes; say yes, and that 'breath' has an 'a' in it.",
      complete: "It ends with 'come and see us when you have stopped', and I have added nothing.",
    },
  ],
);
