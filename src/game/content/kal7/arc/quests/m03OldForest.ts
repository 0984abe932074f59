// The forest: its oldest tree was felled to open a road, and the wood has not forgiven it.
import { chapter } from './chapter';

export const oldForest = chapter(
  'm03-bosque-do-vale',
  ['material-heartwood', 'Heartwood'],
  [
    {
      title: 'The Forest Holds Its Breath',
      purpose: 'Learn why no bird has sung in the old forest for nine days.',
      giver: 'cacadora-lume',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'silent-glades',
          text: 'Stand in the three silent glades and listen',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Lobo Calado', 'Loba Calada'],
          sources: ['forest_wolf'],
          text: 'Face the wolves who no longer howl',
          goal: 2,
        },
        { kind: 'talk', target: 'elara-da-centelha', text: 'Tell Elara what you did not hear' },
      ],
      accept:
        'Stop there. You walk like a cart. Nine days ago a tree came down that was old when the first noon rose, and since then nothing here has made a sound except you. Go and listen. Then tell the keeper what is missing.',
      reveal:
        'Those wolves opened their mouths and nothing came. I have hunted here all my life, and I could not draw the bow.',
      answer:
        "No blackbird, no jay, and wolves who open their mouths for nothing. I held the spark to my ear last night, and it was holding its breath, too. Tell Lume that it's grief. I hope that I'm right, for the other word for it is worse.",
      complete:
        'Elara says it is grief. I say it is waiting. A forest that grieves drops its leaves, and this one has been sharpening them.',
    },
    {
      title: 'Rings of the First Tree',
      purpose: "Read the felled giant's rings before the rain washes them out.",
      giver: 'elara-da-centelha',
      stages: [
        {
          kind: 'lore-resolution',
          target: 'first-tree-rings',
          text: 'Read three rings of the fallen tree: the flood, the fire, the dark year',
          goal: 3,
        },
        {
          kind: 'gather-resource-patches',
          target: 'material-heartwood',
          text: 'Gather sound heartwood from the broken crown',
          goal: 3,
        },
        {
          kind: 'prepare-civilians',
          target: 'charcoal-huts',
          text: 'Send the charcoal burners home before the wood wakes',
          goal: 2,
        },
        { kind: 'interrupt-ritual', target: 'Feiticeira da Serragem', text: 'Stop the hexer who is salting the stump' },
      ],
      accept:
        'A tree writes down one line a year. This one remembers the first eclipse, and how it was ended, and I have until the next rain to copy it. Read to me. My eyes are not what the story needs.',
      revealAt: 1,
      reveal:
        'There: a ring as black as ink, and thin as a hair. One year without a sun. And behind it the widest ring of all.',
      complete:
        'So it was ended by sharing. Every village gave up its own fire, and from all of them they lit one. Now someone is doing the same, except that nobody is being asked.',
    },
    {
      title: 'The One Who Follows You',
      purpose: 'Find out what has been walking beside you since the bridge.',
      giver: 'selene-folhavera',
      stages: [
        {
          kind: 'track-signs',
          target: 'light-footprints',
          text: 'Follow the footprints that shine and weigh nothing',
          goal: 3,
        },
        {
          kind: 'defend-anchor',
          target: 'spirit-ring',
          text: 'Keep watch at the two stones of the mushroom ring',
          goal: 2,
        },
        {
          kind: 'activate-sequence',
          target: 'spirit-bowls',
          text: 'Fill the three wooden bowls with spring water',
          goal: 3,
        },
      ],
      unlocks: ['spirit-summon'],
      accept:
        "You have a guest. Don't turn round. It came in behind you, about knee high, and it copies how you walk. They do that when they have lost a tree and are looking for something else to belong to.",
      revealAt: 3,
      reveal: 'Water in the bowls, and nobody looks. There. It drank. That means yes.',
      complete:
        'When the first tree fell, every spirit that lived in it was suddenly homeless. They will come to you now, if you call. Call them by ones. They have had enough of crowds.',
    },
    {
      title: 'A Lantern with Opinions',
      purpose: 'Take a spirit into your service, and let it find the felling crew.',
      giver: 'selene-folhavera',
      turnIn: 'cacadora-lume',
      stages: [
        {
          kind: 'system-tutorial',
          lesson: 'Aprender a invocar, equipar e usar um Espírito',
          text: 'Summon a spirit, and take it with you',
        },
        {
          kind: 'discover-shortcut',
          target: 'deer-door',
          text: "Let the spirit show you the deer's way through the thorns",
        },
        {
          kind: 'guardian-resolution',
          target: 'Bruto do Machado Rombo',
          text: 'Defeat the axeman who felled the first tree',
        },
      ],
      accept:
        'A spirit is a lantern with opinions. Take one with you, and then do what it wants for an hour. Mine says that the ones with the axes never left the forest. They are sleeping in it, the shameless creatures.',
      reveal:
        "It went straight through the thorns and came back to laugh. The deer's door. I have looked for that since I was six.",
      complete:
        'So that was the arm that did it. He said that they had only wanted a straight road. A tree that stood for three ages, for a straight road! The carts are two days ahead, and above us is the city in the hills.',
    },
    {
      title: "Passojunco's Chisel",
      purpose: "Speak to the stonecutter before the Order makes sure that he can't.",
      giver: 'eron-sete-marcas',
      stages: [
        { kind: 'inspect-clues', target: 'stone-dust', text: 'Follow the stone dust between the roots', goal: 2 },
        {
          kind: 'survive-zone',
          target: 'cutters-hut',
          guardian: 'Caçador de Desertores',
          text: "Hold the stonecutter's hut against the man sent to silence him",
          goal: 25,
        },
        {
          kind: 'collect-quest-wallet',
          target: 'Bandido do Meio-Dia',
          text: 'Take the plan of the seals from the raider who ran off with it',
        },
      ],
      accept:
        'Bram wrote to me: look for a stonecutter with sad eyes. I have found him. So have they. He has locked himself into a charcoal hut with a chisel and a bad conscience.',
      reveal:
        'He talks through the door. They told him that the lids would be laid again, in the north, over a new seal. He believed it until he saw what was crawling out from under the first one.',
      complete:
        'Rui Passojunco, alive, and on his way to his brother. And this is the plan: twenty seals, fourteen crossed out. The next one lies under the city in the hills. Under it. The fools built on the lid.',
    },
    {
      title: 'Old Root Stands Up',
      purpose: 'Calm the forest, or stop it, before it walks into the valley.',
      giver: 'cacadora-lume',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-heartwood',
          text: 'Bring heartwood of the first tree to plant',
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'sapling-ring', text: 'Plant the cuttings in the torn earth', goal: 2 },
        { kind: 'guardian-resolution', target: 'Raiz-Velha, a Árvore que Anda', text: 'Stand in the way of Old Root' },
      ],
      accept:
        "The waiting is over. Old Root has stood up. It wants the ones with axes, and it can't tell them from the ones with ladles. My sister's house is in its way.",
      reveal:
        'It saw you planting. It stopped, for as long as one breath. That was the forest, asking. Now comes the anger, and that you must answer yourself.',
      complete:
        'Do you hear it? One blackbird. Off key. I have never heard anything so good. Go up to the city, friend. Ask for Captain Maela, and tell her that the forest is on our side, for as long as we deserve it.',
    },
    {
      title: 'Honey for the Huntress',
      purpose: 'Fetch honey without being fetched by its owner.',
      giver: 'selene-folhavera',
      stages: [
        { kind: 'gather-resource-patches', target: 'material-heartwood', text: 'Gather wood for a smoky fire' },
        { kind: 'selective-hunt', target: ['Urso Goloso'], text: 'Settle with the bear who was here first' },
      ],
      accept: 'Lume has a cough and too much pride, and honey cures one of them.',
      reveal: 'The bear has a cough, too.',
      complete: 'Half for her and half for the bear, that is only fair.',
    },
    {
      title: 'Orders for the Forest',
      purpose: 'Three favours for a wood that is getting better.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-heartwood',
          text: 'Deliver heartwood at the notice board',
          goal: 2,
        },
        {
          kind: 'gather-resource-patches',
          target: 'material-heartwood',
          text: 'Clear broken branches from the path',
          goal: 3,
        },
        { kind: 'explore-landmarks', target: 'birdsong', text: 'Count the birds in two glades', goal: 2 },
        {
          kind: 'optional-elite-resolution',
          target: 'Javali da Casca Grossa',
          text: 'Stop the boar who eats the saplings',
        },
        { kind: 'defend-random-landmark', target: 'nursery', text: 'Walk both ends of the tree nursery', goal: 2 },
        {
          kind: 'activate-sequence',
          target: 'hunters-lamps',
          text: "Light the two lamps on the hunters' path",
          goal: 2,
        },
      ],
      accept: 'The hunters ask for quiet feet and busy hands.',
      reveal: 'A squirrel is watching, with approval.',
      complete: 'Two more birds than yesterday, somebody has kept count.',
    },
    {
      title: "The Charcoal Burner's Bride",
      purpose: 'Find a ring in a forest full of rings.',
      giver: 'eron-sete-marcas',
      stages: [
        { kind: 'reconstruct-evidence', target: 'picnic', text: 'Retrace a picnic that ended in rain', goal: 2 },
        { kind: 'collect-quest-wallet', target: 'Raposa de Dedo Leve', text: 'Get the ring back from the fox' },
        { kind: 'talk', target: 'cacadora-lume', text: 'Ask Lume to keep a straight face, and to carry it over' },
      ],
      accept: 'A young man proposed in my forest yesterday, and the ring has not been seen since.',
      revealAt: 1,
      reveal: 'Crumbs, a cork, and very small teeth marks.',
      answer: "I've looked bears in the eye, so I can carry a ring past a bridegroom without laughing, probably.",
      complete: 'She said yes, and the fox was invited.',
    },
    {
      title: 'Bark and Bite',
      purpose: 'Bring medicine to the trees that the salt has reached.',
      giver: 'elara-da-centelha',
      stages: [
        {
          kind: 'repair-public-anchor',
          target: 'salted-trees',
          text: 'Wrap the three salted trunks in wet moss',
          goal: 3,
        },
      ],
      accept: 'The salt is creeping from the stump, and there are three trees that I would like to grow old with.',
      revealAt: 0.3,
      reveal: 'Press the moss on, and count to ten, they like that.',
      complete: 'One has put out a leaf already, the show-off.',
    },
    {
      title: "Eron's Long Way Round",
      purpose: 'Mark a path that avoids every sleeping thing.',
      giver: 'eron-sete-marcas',
      stages: [
        { kind: 'certify-network', target: 'blazes', text: 'Paint blazes on three trees along the new path', goal: 3 },
        {
          kind: 'selective-hunt',
          target: ['Aranha da Trilha Nova'],
          text: 'Move the spider who has already settled on it',
        },
      ],
      accept: "The short way goes through a den, a nest and somebody's bad temper.",
      reveal: 'We have had a path for ten minutes, and it has a tenant.',
      complete: 'It is longer by a mile, and shorter by a funeral.',
    },
  ],
);
