// The city in the hills was built on the lid of a seal, and somebody has the keys to the cellar.
import { chapter } from './chapter';

export const hillCity = chapter(
  'm04-ruinas-da-encosta',
  ['material-hill-slate', 'Hill Slate'],
  [
    {
      title: 'A Captain without Gates',
      purpose: 'Find out who opened the eastern gate from the inside.',
      giver: 'capita-maela',
      stages: [
        {
          kind: 'inspect-service-stations',
          target: 'gatehouses',
          text: 'Inspect the three gatehouses of the upper wall',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Lanceiro Verde', 'Lanceiro Verde', 'Lanceiro Verde'],
          text: 'Drive the green lancers out of the gate yard',
          goal: 3,
        },
        { kind: 'talk', target: 'mestre-goncalo', text: 'Ask Mestre Gonçalo which lock was never forced' },
      ],
      accept:
        'You are the fire from the ford? We saw it. We could not come. My eastern gate was opened in the night, with a key, by somebody who wiped his feet first. I command a wall with a hole in it, and I would like to know whose.',
      revealAt: 1,
      reveal:
        'Green lancers. They were our own honour guard, a hundred years ago. They still salute me. Then they attack.',
      answer:
        "Forced? I'd have heard that in my sleep, as a mother would. Nobody broke anything. They turned a key, and then they oiled the hinge. Count the nails on my wall for me, please. Nine. Now count the keys.",
      complete:
        'Every lock is whole. Gonçalo made nine of those keys, and eight hang on his wall. The ninth belongs to the Master of Keys. He is a quiet man. He has looked after our cellars for twenty years.',
    },
    {
      title: 'Bread for the Lower Steps',
      purpose: 'Get a supply cart up to the families who are cut off on the lower steps.',
      giver: 'benta-da-muralha',
      stages: [
        { kind: 'accept-board-order', target: 'bread-order', text: 'Sign for the bread at the lower steps' },
        {
          kind: 'escort-supply-run',
          target: 'Padeira Luzmila',
          text: 'See Luzmila and her bread up the steps',
          goal: 3,
        },
        { kind: 'prepare-civilians', target: 'lower-steps', text: 'Bring two families into the old granary', goal: 2 },
      ],
      accept:
        'Forty people below the third terrace, and nothing between them and the yard but a garden wall. I have bread. I have a baker who is afraid of nothing but flat loaves. I do not have anybody who can hold a sword.',
      reveal: 'Luzmila hit one of them with a peel. She says that it was still hot.',
      complete:
        'Everybody has eaten. The children say that there is a light under the granary floor, that hums. Children say things. But I put my hand on the boards, and they are warm.',
    },
    {
      title: 'The Fifth Light',
      purpose: 'Temper your weapon in the spark of the hill city, as its captains once did.',
      giver: 'aurenna-da-centelha',
      stages: [
        { kind: 'lore-resolution', target: 'captains-wall', text: "Read the names on the captains' wall" },
        {
          kind: 'gather-resource-patches',
          target: 'material-hill-slate',
          text: 'Split slate for the tempering bed',
          goal: 2,
        },
        {
          kind: 'interrupt-ritual',
          target: 'Acólito das Chaves',
          text: 'Stop the acolyte who is drawing light out of the spark',
        },
        { kind: 'system-tutorial', lesson: 'Como aprimorar a arma até +5', text: 'Enhance a worn piece to +5' },
      ],
      grants: {
        items: [
          { itemId: 'sunStone', quantity: 5, binding: 'character', grantId: 'm04-q03-sun-stones' },
          { itemId: 'solarScroll', quantity: 5, binding: 'character', grantId: 'm04-q03-scrolls' },
        ],
        guarantees: [
          { guaranteeId: 'tutorial-guided-plus-4', uses: 1 },
          { guaranteeId: 'tutorial-guided-plus-5', uses: 1 },
        ],
      },
      accept:
        "Five lights are cut above the armoury door. A captain's blade had to carry all five before the city followed it. Yours has carried you here, and that is a beginning. Let us give it a future.",
      reveal:
        'He was drinking the spark through a straw of glass. I have kept it for thirty years, and I never thought to put a lid on it.',
      complete:
        "Five lights. Maela has four, don't mention it to her. Take care with the sixth when you come to it: from there on a blade can break. It will be in good company, most of us have.",
    },
    {
      title: "The Executioner's Day Off",
      purpose: 'Free the masons who are held in the old court.',
      giver: 'mestre-goncalo',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-hill-slate',
          text: 'Pick good slate from the fallen roofs',
          goal: 4,
        },
        {
          kind: 'refine-receipt',
          target: 'refined-regional-r1',
          text: 'Have the slate dressed in the workshop',
          goal: 2,
        },
        { kind: 'craft-receipt', target: 'city-infrastructure-gate-r1', text: 'Have a new gate post made from it' },
        {
          kind: 'guardian-resolution',
          target: 'Carrasco da Encosta',
          text: 'Take the court back from the Executioner',
        },
      ],
      accept:
        'My masons are sitting in the old court, and an executioner of the old days is sitting on them. He was dug up with the rest. While he is busy with you, I can set a new post. But I need the post first, and it needs good slate.',
      revealAt: 2,
      reveal: 'Dressed on four sides, and true to a hair. You could have learnt a proper trade.',
      complete:
        'All eleven are out, and the gate shuts. They were made to dig, straight down, under the granary. They say that the floor there is round. And that it has been sawn through.',
    },
    {
      title: 'What the City Stands On',
      purpose: 'Go down to the broken seal, and drive out whatever has come up through it.',
      giver: 'aurenna-da-centelha',
      stages: [
        { kind: 'discover-shortcut', target: 'cellar-stair', text: 'Find the cellar stair behind the granary' },
        {
          kind: 'reconstruct-evidence',
          target: 'sawn-lid',
          text: 'Fit the two sawn edges of the lid together',
          goal: 2,
        },
        {
          kind: 'short-dungeon-clear',
          target: ['Guarda Soterrado', 'Mestre das Chaves'],
          text: 'Enter the chamber of the seal, and clear it',
          goal: 2,
        },
      ],
      accept:
        'There is a room below this city that nobody has ever entered, because there was never a door. Now there is a saw cut. Go down with me as far as my courage reaches, and from there on without me.',
      reveal:
        'Quarter by quarter, like a cake. He did it alone, in twenty years of quiet evenings. Can you imagine hating the dark so much?',
      complete:
        'He was smiling? Yes. He told me once that he had been a child in the north, in a winter when no sun came, and that somebody had promised him that there would never be another. Who makes such promises?',
    },
    {
      title: 'The Briar That Drank a Spark',
      purpose: 'Tear out what is growing from the broken seal, before it is taller than the city.',
      giver: 'capita-maela',
      stages: [
        { kind: 'defend-anchor', target: 'terraces', text: 'Hold the two terraces above the granary', goal: 2 },
        {
          kind: 'survive-zone',
          target: 'granary-yard',
          guardian: 'Alfa da Muralha',
          text: 'Keep the granary yard free while the last families leave',
          goal: 30,
        },
        { kind: 'guardian-resolution', target: 'Ancient Briar Colossus', text: 'Fell the colossus of briars' },
      ],
      accept:
        'It is coming up through the granary. Roots as thick as my gates, and a light in the middle that I know: it is our own spark. The thing has swallowed it. I am asking you as a captain, and I am asking you politely, because I have nobody else.',
      reveal: 'The last cart is through. Now we may break things.',
      complete:
        'The seal is open, and we can only guard it. But the spark is back in its bowl, a little green. Doran has followed the other carts to a glade where the ground has torn. He says that the dead there get up to look. Go with our bread and our thanks, captain. Yes. I know what I said.',
    },
    {
      title: 'The Ninth Key',
      purpose: 'Take the last stolen key out of circulation.',
      giver: 'mestre-goncalo',
      stages: [
        {
          kind: 'collect-quest-wallet',
          target: 'Saqueador das Chaves',
          text: 'Take the key ring from the looter on the terraces',
        },
        {
          kind: 'repair-public-anchor',
          target: 'ninth-lock',
          text: 'Unscrew the ninth lock, and mend the door behind it',
        },
        { kind: 'salvage-receipt', target: 'ninth-key', text: 'Have the ninth key melted in the workshop' },
      ],

      accept: 'I made it, I signed it, and I want to see it melt.',
      revealAt: 1,
      reveal: 'He had them sorted by size, I almost liked him.',
      complete: 'Eight keys on the wall, and a nail that stays empty, as a reminder.',
    },
    {
      title: 'Orders for the Terraces',
      purpose: 'Three things that a city under repair needs today.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-hill-slate',
          text: 'Deliver hill slate at the notice board',
          goal: 3,
        },
        { kind: 'repair-public-anchor', target: 'stair-lamps', text: 'Mend two stair lamps', goal: 2 },
        {
          kind: 'selective-hunt',
          target: ['Rato do Celeiro', 'Rato de Rabo Cortado'],
          text: 'Clear the granary of rats',
          goal: 2,
        },
        { kind: 'inspect-service-stations', target: 'cisterns', text: 'Check the two cisterns', goal: 2 },
        {
          kind: 'short-dungeon-or-public-event-contribution',
          target: ['Sentinela do Selo'],
          text: 'Go down to the seal and beat back what has gathered there',
        },
        { kind: 'explore-landmarks', target: 'views', text: 'Look for smoke from two of the lookouts', goal: 2 },
      ],
      accept: 'The city council thanks you in advance, as it has no other means.',
      reveal: 'Another terrace, another stair.',
      complete: 'Signed, sealed, and this time with a seal that holds.',
    },
    {
      title: 'Slates for a Widow',
      purpose: "Put a roof over the head of the captain's old teacher.",
      giver: 'capita-maela',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-hill-slate',
          text: 'Gather enough slates for a small roof',
          goal: 4,
        },
      ],
      accept: 'She taught me to read with a ladle in her other hand, and now it rains into her soup.',
      revealAt: 0.5,
      reveal: 'She says that the third one is crooked, from down there, without glasses.',
      complete: 'She has corrected your grammar, so she likes you.',
    },
    {
      title: 'The Wolf at the Council',
      purpose: 'Escort a tame wolf past people who do not believe in tame wolves.',
      giver: 'doran-sete-marcas',
      stages: [
        {
          kind: 'escort-entity',
          target: 'Menina Rosa',
          text: 'Walk Rosa and her wolf home across the terraces',
          goal: 2,
        },
        { kind: 'talk', target: 'capita-maela', text: 'Tell the captain that the wolf is on the payroll' },
      ],
      accept: 'The girl found him under the rubble and will not leave without him, and the street is full of archers.',
      reveal: 'He growled at exactly the right people.',
      answer: "A wolf on my payroll, under 'Sundries'; well, he's the only recruit this week who has come on time.",
      complete: 'He guards the bakery now, and Luzmila pays him in crusts.',
    },
    {
      title: 'Nobody Salutes a Skeleton',
      purpose: 'Relieve the old honour guard of its last order.',
      giver: 'doran-sete-marcas',
      stages: [
        { kind: 'lore-resolution', target: 'old-orders', text: 'Find the order that the lancers still obey' },
        {
          kind: 'optional-elite-resolution',
          target: 'Lanceiro Verde, o Porta-Estandarte',
          text: 'Take down the standard that they follow',
        },
      ],
      accept: 'They have defended that yard for a hundred years because nobody told them to stop.',
      reveal: "'Until relieved', it says, and the captain who signed it died at lunch.",
      complete: 'They laid down their spears one by one, and the last of them thanked me.',
    },
    {
      title: "Benta's Inventory",
      purpose: 'Find out which of two storehouses is lying.',
      giver: 'benta-da-muralha',
      stages: [
        { kind: 'inspect-clues', target: 'storehouses', text: 'Count the barrels in both storehouses', goal: 2 },
      ],
      accept: 'On paper I own sixty barrels of oil, and in the dark I fall over none of them.',
      reveal: 'They are all here, and all of them are full of water.',
      complete: 'So that is how he paid for his evenings; I shall sell the water as a tonic.',
    },
    {
      title: 'A Song without a Tower',
      purpose: "Hang the city's bell somewhere that still stands.",
      giver: 'aurenna-da-centelha',
      stages: [
        { kind: 'explore-landmarks', target: 'towers', text: 'Try three towers for a beam that will bear it', goal: 3 },
        { kind: 'repair-public-anchor', target: 'bell-beam', text: 'Set the bell beam in the third' },
        { kind: 'activate-sequence', target: 'bell', text: 'Ring it once for the dead and once for supper', goal: 2 },
      ],
      accept: 'We have a bell, and a great deal of sky where its tower used to be.',
      revealAt: 1,
      reveal: 'This one leans, but towards the bell, and I call that willing.',
      complete: "They heard it down at the ford, Orin's fire has just winked at us.",
    },
  ],
);
