// The bog: a king who has never seen the day lets thieves pass for one light each.
import { chapter } from './chapter';

export const bogKing = chapter(
  'm10-charcos-do-rei-bog',
  ['material-peat', 'Black Peat'],
  [
    {
      title: 'Knock on the Water',
      purpose: 'Ask for an audience with a king who lives at the bottom of it.',
      giver: 'caio-pescador',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-peat',
          text: 'Cut dry peat as a present, he likes it dry',
          goal: 2,
        },
        {
          kind: 'activate-sequence',
          target: 'knocking-posts',
          text: 'Knock on the three royal posts: one, two, and wait',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Goblin Porteiro', 'Fundibulário Goblin'],
          sources: ['bog_goblin_slinger'],
          text: 'Convince the royal doormen',
          goal: 2,
        },
      ],
      accept:
        "You don't go to the king. You knock, and then the ground goes to you. Bring him something dry. He has everything else. And if the goblins at the door laugh, hit one of them. It's considered good manners.",
      revealAt: 1,
      reveal: 'One. Two. Now wait. Waiting is the important part, most people drown between two and three.',
      complete:
        "He's heard you, there were bubbles. He'll see you when he has dressed, that can take days, he does it by hand, in the dark. Nima will tell you what to say. She is the only one who makes him laugh.",
    },
    {
      title: 'The Lamplighter of the Deep',
      purpose: "Take Nima to the king's stair, with all her breakable things.",
      giver: 'nima-lumen',
      stages: [
        {
          kind: 'inspect-service-stations',
          target: 'diving-bells',
          text: 'Check the two diving bells for cracks',
          goal: 2,
        },
        {
          kind: 'escort-entity',
          target: 'Carregador Bira',
          text: 'Walk with Bira, who carries forty glass globes',
          goal: 3,
        },
        { kind: 'explore-landmarks', target: 'royal-stair', text: 'Find the top steps of the royal stair', goal: 2 },
      ],
      accept:
        'Sera lights the top of the water, I light the bottom. That is to say, I would, if every globe did not crack on the way. Bira has steady hands. Bira is also afraid of frogs. Today we are taking forty globes through eleven thousand frogs.',
      reveal:
        'Thirty-nine. One frog looked at him. He put the globe down first, though, and then he screamed. A professional.',
      complete:
        'These steps were cut for feet, you see? Human ones. He was a man once, the king. He held this valley when the first eclipse came, and he would not give his fire to the others. And when it got light again, it got light everywhere else.',
    },
    {
      title: 'Four into One',
      purpose: 'Learn from the bog how four small things become one large thing.',
      giver: 'vo-jurema',
      stages: [
        { kind: 'gather-resource-patches', target: 'material-peat', text: 'Bring peat for a slow fire', goal: 2 },
        { kind: 'lore-resolution', target: 'four-stones', text: 'Read the four stones that have grown into one' },
        { kind: 'defend-anchor', target: 'slow-fire', text: 'Watch the fire from the east and from the west', goal: 2 },
        { kind: 'talk', target: 'nima-lumen', text: 'Borrow a globe from Nima to see it by' },
        { kind: 'system-tutorial', lesson: 'Concluir a fusão 4→1 de Espíritos', text: 'Fuse four spirits into one' },
      ],
      accept:
        "You children come with one spirit each, and feed it, and wonder. Down here everything grows together. Four frogs, one large frog, I've seen it, I won't go into that. I have four copies for you. Sit. We do it slowly.",
      reveal: "Now they look at each other. Now they look at you. Don't say anything clever.",
      answer:
        "Take the smallest, it's the clearest. It shows things as they'd like to be, a little larger, and closer together. Carry it as you'd carry a soap bubble. It very nearly is one.",
      complete:
        'There, and nobody was lost, they only moved closer. That is what they should have explained to the king, back then. He thought that giving his fire away meant having none.',
    },
    {
      title: 'One Light Each',
      purpose: 'Show the king what he has been paid with.',
      giver: 'nima-lumen',
      stages: [
        {
          kind: 'collect-quest-wallet',
          target: 'Goblin Tesoureiro',
          text: "Get one of the king's lights from his treasurer",
        },
        { kind: 'reconstruct-evidence', target: 'kings-light', text: 'Take the light apart, carefully', goal: 2 },
        {
          kind: 'optional-elite-resolution',
          target: 'Troll Cobrador do Pedágio',
          text: 'Get past the toll troll, who has his orders',
        },
      ],
      accept:
        "Seven barges, seven lights. He keeps them beside his bed. I have asked whether I might clean them, and he growled. I think that he knows. I think that he knows very well, and doesn't want to hear it from a friend.",
      reveal:
        "Oil. Plain oil, with a drop of gold paint in the glass. It'll last until the new moon, and then he's sitting in the dark again.",
      complete:
        'I told him. He was very quiet. Then he asked if it had at least been good oil. I could cry. I did. And then he got up, and the whole bog got up with him.',
    },
    {
      title: 'The King Calls in His Debts',
      purpose: 'Keep the villages above water while the bog rises.',
      giver: 'caio-pescador',
      stages: [
        { kind: 'repair-public-anchor', target: 'sluices', text: 'Crank two sluices open', goal: 2 },
        { kind: 'salvage-receipt', target: 'sluice-iron', text: 'Have the torn sluice iron salvaged' },
        {
          kind: 'interrupt-ritual',
          target: 'Bruxa das Marés de Lama',
          text: 'Stop the mud witch who is whipping up his rage',
        },
        {
          kind: 'guardian-resolution',
          target: 'Ogro da Coroa Afundada',
          text: 'Defeat the bearer of the sunken crown',
        },
      ],
      accept:
        "He is angry with the thieves, but he is angry in all directions. My house has been a boat since this morning. Open the sluices, or the whole fen goes under, and find out who's stirring. He never used to rage. He used to sulk.",
      revealAt: 2,
      reveal:
        "There's someone standing in his water with a spoon as tall as she is. Half a sun on the handle. They would rather drown the witness.",
      complete:
        "It's falling, and my house has landed next to my mother-in-law's. One can't have everything. The king's crown has washed up. It's tin. It must have been tin all along.",
    },
    {
      title: 'An Audience at Last',
      purpose: 'Stand before the Bog King, and make him listen.',
      giver: 'nima-lumen',
      stages: [
        { kind: 'discover-waypoint', target: 'throne-crystal', text: 'Wake the crystal at the drowned throne' },
        { kind: 'prepare-civilians', target: 'court', text: 'Send two of his courtiers to safety', goal: 2 },
        {
          kind: 'guardian-resolution',
          target: 'Rei Bog, o Sem Manhã',
          text: 'Withstand the Bog King until he is tired',
        },
      ],
      accept:
        "He will see you now. He will probably also hit you, he's ashamed, and he is forty feet wide. Don't hate him. Just stay on your feet until he's finished. That's how I did it, with my father.",
      reveal: "'Everyone always wanted my fire,' he's saying. 'No one ever asked whether I was cold.'",
      complete:
        "He has opened the water gate, for good. And he's given me something, look: an ember, in a clay pot. The fire that he did not share. A thousand years, and it's still warm. 'For whoever is lighting the lamps,' he said. The barges went into the mangroves. Ada is waiting for you, my little sister, and she never waits patiently.",
    },
    {
      title: 'Tin Is Also a Metal',
      purpose: "Repair a king's crown without telling him how.",
      giver: 'nima-lumen',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-peat',
          text: 'Gather peat for the soldering fire',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r2', text: 'Have it pressed into smokeless bricks' },
        { kind: 'deliver', target: 'vo-jurema', text: 'Let Jurema do the soldering' },
      ],
      accept: "It's bent, and he pretends that he doesn't care, forty feet of him.",
      revealAt: 3,
      reveal: 'She has put a frog on it, where the ruby was.',
      answer:
        "Tin, and a thousand years of sulking in it; hold it still, and I'll put something nice where the ruby was.",
      complete: 'He wears it to breakfast, and the frog is delighted.',
    },
    {
      title: 'Orders for the Bog',
      purpose: 'Three royal wishes, in damp handwriting.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-peat',
          text: 'Deliver black peat at the notice board',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Zumbi de Lama', 'Morto de Lama'],
          sources: ['mud_zombie'],
          text: 'Persuade two mud dead to stay down',
          goal: 2,
        },
        { kind: 'inspect-service-stations', target: 'eel-traps', text: 'Look into two eel traps', goal: 2 },
        { kind: 'track-signs', target: 'royal-frog', text: 'Find the royal frog', goal: 3 },
        {
          kind: 'defend-random-landmark',
          target: 'frog-choir',
          text: 'Keep order at both ends of the frog choir',
          goal: 2,
        },
        { kind: 'gather-resource-patches', target: 'material-peat', text: 'Cut peat for the throne room', goal: 3 },
      ],
      accept: 'We, Bog the First, would be much obliged.',
      reveal: 'We are watching. We mean that kindly.',
      complete: 'We are pleased. We have made a wave.',
    },
    {
      title: 'Caio Moves House',
      purpose: 'Float a house away from a mother-in-law.',
      giver: 'caio-pescador',
      stages: [
        { kind: 'inspect-clues', target: 'currents', text: 'Watch two currents', goal: 2 },
        { kind: 'repair-public-anchor', target: 'mooring', text: 'Cut one mooring and tie another' },
      ],
      accept: 'Not far, only out of earshot.',
      reveal: "Slowly, it mustn't look like an escape.",
      complete: "It has drifted back overnight, and she has made soup, and it's good soup.",
    },
    {
      title: 'Afraid of Frogs',
      purpose: 'Help a porter to make his peace with eleven thousand neighbours.',
      giver: 'vo-jurema',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'frogs',
          text: "Stand with Bira's hat before three frogs, each larger than the last",
          goal: 3,
        },
      ],
      accept: 'Take his hat first, the rest of him can follow later.',
      reveal: 'The third one has put it on.',
      complete: "He's named it Bira the Second, and carries it about on a cushion.",
    },
    {
      title: 'The Leech Who Knew the Way',
      purpose: 'Follow the slowest guide in the world to the mangroves.',
      giver: 'caio-pescador',
      stages: [
        { kind: 'track-signs', target: 'leech-trail', text: 'Follow the slimy trail without overtaking', goal: 2 },
        {
          kind: 'optional-elite-resolution',
          target: 'Lagarto Impaciente',
          text: 'Defend your guide against a faster animal',
        },
      ],
      accept: 'Every spring he swims home to his mother, and she lives where your barges went.',
      revealAt: 0.5,
      reveal: 'He has stopped to rest, it has been a yard.',
      complete: 'Now we know the channel, and he has waved, or something like it.',
    },
  ],
);
