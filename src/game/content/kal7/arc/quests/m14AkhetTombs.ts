// The necropolis: the kings who saw the first eclipse are still arguing about whose fault it was.
import { chapter } from './chapter';

export const akhetTombs = chapter(
  'm14-necropole-de-akhet',
  ['material-tomb-linen', 'Tomb Linen'],
  [
    {
      title: 'Three Letters a Day',
      purpose: 'Find out why Khemet has stopped writing.',
      giver: 'yasmin-das-tendas',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'reading-places',
          text: 'Look at his three reading places among the tombs',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Múmia da Tumba Aberta', 'Múmia da Tumba Aberta'],
          sources: ['dust_mummy'],
          text: 'Turn back the mummies who block the processional way',
          goal: 2,
        },
        { kind: 'talk', target: 'khemet-de-akhet', text: "Give Khemet his cousin's regards, and some ink" },
      ],
      accept:
        "He buys ink from me, every morning, a jug of it. For two weeks now, nothing. He hasn't run out of things to say, that man couldn't. Somebody's stopped up the way to the upper tombs, with dead people. Politely, in a queue. But still.",
      revealAt: 1,
      reveal: "A sun shade, a half-eaten fig, and four hundred pages on the subject of a single comma. He's well.",
      answer:
        "Ink! Sit down, no, not there, that's the second dynasty. They're talking, all seven, all at once, and I've been taking it down in red wine. But listen below the quarrelling. One of them has stopped. He has had an offer, and he asked me yesterday what a morning smells like.",
      complete:
        "In WINE? He's been writing it all down in wine? He says that the kings have started talking. All at once, all night long, and he can't keep up. And that one has been offered something.",
    },
    {
      title: 'The Procession of the Unwilling',
      purpose: 'Lead a very small priest to a very large tomb.',
      giver: 'khepra-da-centelha',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-tomb-linen',
          text: 'Gather clean linen for the wrappings',
          goal: 3,
        },
        {
          kind: 'escort-entity',
          target: 'Sacerdote Menor Amon',
          text: "Walk with little Amon to the kings' door",
          goal: 3,
        },
        {
          kind: 'activate-sequence',
          target: 'door-scarabs',
          text: "Turn the three scarabs of the kings' door",
          goal: 3,
        },
      ],
      accept:
        "The kings' door opens only to a priest of the old rite. There is one left. He's eleven. He knows all the prayers, and is afraid of the dark, and he says that this has never been a problem, since the sun always came. Walk on his left, that's the side where he looks.",
      revealAt: 1,
      reveal: "He's praying. No. He's counting the steps, and putting 'amen' after each. Let's not correct him.",
      complete:
        "It's open! He did it quite alone, he says. You were there too, he says, behind him. My spark leapt like a fish when the door moved. All the kings have fallen silent. I believe that they are embarrassed.",
    },
    {
      title: 'The Court of the Dead Kings',
      purpose: 'Hear seven witnesses on the matter of the first eclipse.',
      giver: 'khemet-de-akhet',
      stages: [
        { kind: 'lore-resolution', target: 'testimonies', text: 'Take down the testimony of three kings', goal: 3 },
        {
          kind: 'certify-network',
          target: 'contradictions',
          text: 'Check two of their statements on the spot',
          goal: 2,
        },
        {
          kind: 'optional-elite-resolution',
          target: 'Rei Revenant Ofendido',
          text: 'Calm the king who feels insulted',
        },
      ],
      accept:
        "Finally, somebody with dry hands! Write. The first says that the sun was stolen. The second says it was pawned. The third says that it was his brother's idea. They're all lying, but each in another direction, and where the lies cross there lies the truth. It's the finest week of my life.",
      revealAt: 1,
      reveal:
        "'To make a sun, the other one must be covered. Two can't be seen at the same time.' Did you get that? Word for word! It's the heart of it.",
      complete:
        "So that is it. The false sun isn't meant to shine beside the true one. It needs the dark. He'll have to bring the eclipse himself, over the whole world, to light his lamp in it. I have blotted the page. Forgive me. That's never happened before.",
    },
    {
      title: 'The Offer',
      purpose: 'Find out which king has sold himself, and for what.',
      giver: 'khepra-da-centelha',
      stages: [
        {
          kind: 'inspect-clues',
          target: 'fresh-offerings',
          text: 'Look for offerings that are not a thousand years old',
          goal: 3,
        },
        {
          kind: 'collect-quest-wallet',
          target: 'Saqueador Mensageiro',
          text: 'Intercept the jackal who carries the treaty',
        },
        {
          kind: 'survive-zone',
          target: 'throne-room',
          guardian: 'Múmia do Trono, o Rei Morto',
          text: 'Hold the throne room while Khepra reads out the treaty',
          goal: 35,
        },
      ],
      accept:
        "One of the seven isn't arguing any more. He's humming. Someone's brought him fresh flowers, and flowers don't grow for three hundred miles. He's been promised something that a dead man can be promised. I've an idea what that is.",
      reveal:
        "'One morning.' That's the price. He has given the man the moulds in which the first sun was cast, for one more morning.",
      complete:
        "I can't hold it against him. I've read it out to the others, and not one laughed. They've all asked where one can sign. We have to be quicker than their longing. The moulds went to the caldera, for the heat.",
    },
    {
      title: 'Linen, Wax, and Good Manners',
      purpose: 'Wrap the kings again, before they decide to leave.',
      giver: 'yasmin-das-tendas',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-tomb-linen',
          text: 'Pick up linen that the wind has unrolled',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r4', text: 'Have it waxed and rolled', goal: 2 },
        { kind: 'deliver', target: 'khemet-de-akhet', text: 'Take it to Khemet, who knows their measurements' },
        {
          kind: 'guardian-resolution',
          target: 'Guarda de Ouro de Akhet',
          text: 'Defeat the golden guard, who lets nobody near them',
        },
      ],
      accept:
        "They're coming undone. In every sense. I sell tents, I know what happens when the seams give. Wrap them firmly, tell them that they look well, and leave the chin free, or they can't complain, and that's all they've got.",
      reveal: "'A little tighter at the waist,' says the second. He hasn't got one.",
      answer:
        "The first takes eleven yards, the second says nine and means twelve, and the third wants whatever the first is having. I'll hold the chins. But there's a golden guard before the bedchamber, and he has never yet let in a tailor.",
      complete:
        "Six are lying down, and snoring dust. The seventh, the one with the flowers, is up and gone to the valley gate. He's waiting for his morning there. In full armour.",
    },
    {
      title: 'The King Who Waited for Morning',
      purpose: 'Keep the seventh king from opening the gate to the dead.',
      giver: 'khemet-de-akhet',
      stages: [
        {
          kind: 'discover-shortcut',
          target: 'thieves-tunnel',
          text: "Take the old thieves' tunnel to the valley gate",
        },
        { kind: 'repair-public-anchor', target: 'east-window', text: 'Clear the window that looks east' },
        { kind: 'guardian-resolution', target: 'Rei Revenant Neferkar', text: 'Face King Neferkar' },
      ],
      accept:
        "If he opens the valley gate, forty thousand of his subjects follow him, out of pure habit. I've found a window. It has been walled up for a thousand years. It faces east. It's nearly six. You understand? I'm a scholar, I'm not good at saying such things.",
      revealAt: 1,
      reveal: "There. The bricks are loose. Leave the last one in until it's time.",
      complete:
        "You fought until the sun came in, and then he took off his helmet. He stood there for the whole of it. 'It's smaller than I remember,' he said, 'and much better.' And lay down. I've written it up in one sentence. My shortest. My nephew Azar will take you up the mountain.",
    },
    {
      title: 'The Comma',
      purpose: 'Settle a question that has kept Khemet awake for nine years.',
      giver: 'khemet-de-akhet',
      stages: [
        {
          kind: 'inspect-clues',
          target: 'comma',
          text: "Touch the mark, and see whether it's a comma or a fly",
          goal: 1,
        },
      ],
      accept: 'The whole dynasty hangs on it.',
      reveal: 'It has walked away.',
      complete: "A fly! Nine years! I'm free, and what do I do now?",
    },
    {
      title: 'Orders for Akhet',
      purpose: 'Three things that the living and the dead have agreed upon.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-tomb-linen',
          text: 'Deliver tomb linen at the notice board',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Lagarto Guloso', 'Lagarto Guloso'],
          sources: ['scarab_servant'],
          text: 'Shoo the lizards from the offerings',
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'statues', text: 'Put two noses back on', goal: 2 },
        {
          kind: 'defend-random-landmark',
          target: 'queue',
          text: 'Keep order at both ends of the queue of the dead',
          goal: 2,
        },
        { kind: 'lore-resolution', target: 'complaints', text: 'Take down two complaints', goal: 2 },
        {
          kind: 'gather-resource-patches',
          target: 'material-tomb-linen',
          text: 'Roll up linen before the evening wind',
          goal: 3,
        },
      ],
      accept: 'By order of six kings, who for once are of one mind.',
      reveal: 'The fourth would like it noted that he was against it.',
      complete: 'Approved, by five to one.',
    },
    {
      title: 'Amon Stays Up Late',
      purpose: "Show a small priest that the dark has nothing in it that wasn't there before.",
      giver: 'khepra-da-centelha',
      stages: [
        {
          kind: 'activate-sequence',
          target: 'lamps-out',
          text: 'Put out three lamps, with a long pause after each',
          goal: 3,
        },
        {
          kind: 'defend-anchor',
          target: 'amons-side',
          text: 'Stand on his left, and then, since he asks, on his right',
          goal: 2,
        },
      ],
      accept: 'He has decided to practise, and would like a witness.',
      reveal: "'It's exactly the same room,' he says, quite indignant.",
      complete: "He's asleep, with one lamp on, 'for the kings'.",
    },
    {
      title: "Yasmin's Tallest Tent",
      purpose: "Put a roof over forty thousand people who don't get wet.",
      giver: 'yasmin-das-tendas',
      stages: [
        { kind: 'gather-resource-patches', target: 'material-tomb-linen', text: 'Gather linen by the yard', goal: 4 },
        { kind: 'craft-receipt', target: 'great-tent', text: 'Have the great tent sewn' },
        {
          kind: 'escort-supply-run',
          target: 'Camelo das Estacas',
          text: 'Bring the camel with the poles to the gate',
          goal: 2,
        },
      ],
      accept: "They'd like to look at the stars less, they say it's draughty.",
      revealAt: 2.5,
      reveal: 'The camel has lain down, the poles are under the camel.',
      complete: "It's up, it's enormous, and they've paid in a currency that makes Khemet weep.",
    },
    {
      title: 'A Crown on Loan',
      purpose: 'Get back a crown that was lent out during a party, nine hundred years ago.',
      giver: 'khemet-de-akhet',
      stages: [
        { kind: 'reconstruct-evidence', target: 'party', text: 'Reconstruct the seating plan', goal: 2 },
        {
          kind: 'optional-elite-resolution',
          target: 'Esqueleto Festeiro',
          text: "Ask the last guest for it, he's still celebrating",
        },
      ],
      accept: 'The fifth wants it back, and the third says that it was a gift.',
      reveal: 'Somebody sat between them, and drew on both.',
      complete: "It says 'property of the fifth' inside, in the third's handwriting.",
    },
  ],
);
