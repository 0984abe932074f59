// The tundra: even the wolves are moving south, and they walk beside the reindeer.
import { chapter } from './chapter';

export const howlingTundra = chapter(
  'm17-tundra-dos-uivos',
  ['material-frost-wool', 'Frost Wool'],
  [
    {
      title: 'Wolves and Reindeer',
      purpose: 'Stand aside for those who are fleeing, and find out from what.',
      giver: 'edda-aurora',
      stages: [
        { kind: 'explore-landmarks', target: 'migration', text: 'Watch the great herd from three hills', goal: 3 },
        {
          kind: 'selective-hunt',
          target: ['Lobo do Inverno', 'Loba do Inverno'],
          sources: ['winter_wolf'],
          text: 'Drive off the two wolves who have not understood',
          goal: 2,
        },
        { kind: 'discover-waypoint', target: 'tundra-crystal', text: 'Dig the crystal out of the snow, and wake it' },
      ],
      accept:
        "Don't shoot. I've been herding since I could walk, and today I had wolves walking between my reindeer, shoulder to shoulder, with their ears back. None ate, and none was eaten. They all come from the north, and none of them looks round. I'd like to know what we ought to be more afraid of than of each other.",
      revealAt: 1,
      reveal: "It's not the cold. The cold they know. The light's wrong. Look at your shadow, it's got two edges.",
      complete:
        "Two edges, yes. One from the sun, and one from something that isn't up yet. He came through here eight days ago, on foot, and wouldn't take a sledge. He had something under his coat, and he kept talking to it. I gave him soup. I didn't know.",
    },
    {
      title: 'Wool for the Sleepers',
      purpose: 'Keep those alive whom the double light has sent to sleep.',
      giver: 'yrla-da-centelha',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-frost-wool',
          text: 'Pluck frost wool from the thorn bushes',
          goal: 3,
        },
        { kind: 'prepare-civilians', target: 'sleepers', text: 'Cover three of the sleepers', goal: 3 },
        {
          kind: 'activate-sequence',
          target: 'ring-of-fires',
          text: 'Light three fires round them, against the wind',
          goal: 3,
        },
        {
          kind: 'survive-zone',
          target: 'sleepers-camp',
          guardian: 'Yeti Insone',
          text: 'Keep watch until the first one yawns',
          goal: 35,
        },
      ],
      accept:
        "They sit down, say 'only for a moment', and smile. That's the worst thing, the smile. It's warm, they say, there's a light. My spark has been burning against it for a week, and it's as thin as a hair. Help me to be louder than a beautiful dream.",
      reveal: 'Talk to them. Of anything. Debts, in-laws, something real.',
      complete:
        "He yawned! And then he complained about the food. I've never heard anything more beautiful. In the dream there was a girl, he says. She was showing everyone round a yellow house. She had asked him whether he'd brought the morning.",
    },
    {
      title: 'The Street before the Snow',
      purpose: 'Follow the frozen road to the house with the yellow windows.',
      giver: 'edda-aurora',
      stages: [
        { kind: 'track-signs', target: 'frozen-road', text: 'Follow the wheel tracks of twelve winters ago', goal: 3 },
        {
          kind: 'reconstruct-evidence',
          target: 'left-behind',
          text: 'Look at what the fugitives dropped, in the order in which it was dear to them',
          goal: 3,
        },
        { kind: 'lore-resolution', target: 'milestone', text: 'Read what is carved into the last milestone' },
      ],
      accept:
        "There's a road under the snow, and I have never let my herd walk on it. When the lantern of the bastion went out, they came down here. Three thousand. I was a girl, I can still see the lights, one behind the other, and then fewer. Go and look for me. I'm still too small.",
      reveal:
        'First the mirrors. Then the chairs. Then the books. Then, here, a doll, sat upright, with a handkerchief round her.',
      complete:
        "'Íris was tired here. We rested. A. M.' So his child's called Íris. He carried her, and somewhere between the doll and this stone she stopped answering. And he's never put her down. Twelve years. I don't want to understand it, and I do.",
    },
    {
      title: 'Yrsa Sells No Swords',
      purpose: 'Talk a smith into lighting her fire again.',
      giver: 'ferreira-yrsa',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-frost-wool',
          text: 'Gather wool to lag the forge',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r5', text: 'Have it felted in the workshop' },
        { kind: 'repair-public-anchor', target: 'forge-roof', text: 'Patch two holes in the forge roof', goal: 2 },
        {
          kind: 'guardian-resolution',
          target: 'Gigante da Geada Surda',
          text: 'Defeat the frost giant who is sitting on her woodpile',
        },
      ],
      accept:
        "No, no swords. I've made swords for the last three who went up there. You can buy potions, and a shovel, which is more honest. Besides, I've got no fire. I've got a roof with a hole in it, wet wood, and something large sitting on the wood.",
      reveal:
        "Felt in the cracks, and now it's humming in here instead of howling. That's the whole difference between a house and a hole.",
      complete:
        "He has sat there for four days, and I thought that it was the weather. Well. The fire's burning. You've brought felt, and a roof, and a dead giant, and you've not once said 'sword'. Show me yours, then. Only look. I'm only going to look.",
    },
    {
      title: 'The Choir of Howls',
      purpose: 'Call together what is left of the seven marks of the north.',
      giver: 'yrla-da-centelha',
      stages: [
        { kind: 'certify-network', target: 'howling-stones', text: 'Blow into three howling stones', goal: 3 },
        { kind: 'defend-anchor', target: 'two-hills', text: 'Hold both hills until somebody answers', goal: 2 },
        {
          kind: 'optional-elite-resolution',
          target: 'Espectro da Neve Muda',
          text: 'Drive off the wraith that swallows each sound',
        },
      ],
      accept:
        "Long before there were sparks people talked through these stones. They howl, and whoever hears it howls back. My grandmother knew twenty kinds. I know 'come', 'danger', and something that means either 'wedding' or 'bear'. We need 'come'. As far as the pass, if it'll carry.",
      reveal:
        "Nothing. Nothing... something's eating it. Halfway up the hill, in the white, there's a place where there isn't any sound at all.",
      complete:
        "They've answered! From the pass, from the coast, from the ford even, a very long way off, and quite out of tune. I think that it was 'wedding'. They're coming anyway.",
    },
    {
      title: 'The Ninth Light',
      purpose: 'Let Yrsa look properly, and open the road to the pass.',
      giver: 'ferreira-yrsa',
      stages: [
        { kind: 'inspect-clues', target: 'three-swords', text: 'Find out how the last three blades broke', goal: 3 },
        { kind: 'system-tutorial', lesson: 'Como aprimorar a arma até +9', text: 'Enhance a worn piece to +9' },
        {
          kind: 'guardian-resolution',
          target: 'Alfa Branca dos Uivos',
          text: 'Face the white alpha, who lets nobody north',
        },
      ],
      accept:
        "I've looked. It's good. It's so good that I'm angry again. My three broke at the ninth light, all three, and I've never been up to see where. Go and see. Bring me the pieces. And then we'll do yours here, with the door open, so the cold can watch.",
      revealAt: 1,
      reveal:
        "They didn't break. They were laid down. All three beside the road, with the points to the south. The men turned round, or wanted to.",
      complete:
        "So they live, perhaps. So I wasn't to blame. I have to go out for a bit. The white one let you pass in the end? She's been standing there for days, to turn people back. A wolf. She's got more sense than the jarl. He's sitting up there on his pass, he'll tell you a great deal about guilt.",
    },
    {
      title: 'The Doll Needs a Shawl',
      purpose: 'Bring something back that has been waiting for twelve winters.',
      giver: 'edda-aurora',
      stages: [
        { kind: 'gather-resource-patches', target: 'material-frost-wool', text: 'Gather fine wool', goal: 4 },
        { kind: 'craft-receipt', target: 'dolls-shawl', text: 'Have a very small shawl knitted' },
        { kind: 'deliver', target: 'yrla-da-centelha', text: 'Sit the doll beside the spark' },
      ],
      accept: "I couldn't leave her out there, she's got such a patient face.",
      reveal: 'Blue, said Yrsa, and knitted it herself, and denies it.',
      answer: "Here, where it's warmest, and with her face to the door, she'll want to see who comes in.",
      complete: "She's sitting in the warm, and I've told her that somebody's on their way.",
    },
    {
      title: 'Orders for the Tundra',
      purpose: 'Three things to keep you warm.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-frost-wool',
          text: 'Deliver frost wool at the notice board',
          goal: 3,
        },
        { kind: 'track-signs', target: 'lost-calf', text: 'Find the calf that went its own way', goal: 3 },
        { kind: 'activate-sequence', target: 'watch-fires', text: 'Feed the three watch fires', goal: 3 },
        {
          kind: 'selective-hunt',
          target: ['Goblin do Gelo', 'Goblin do Gelo'],
          sources: ['frost_goblin'],
          text: 'Chase the goblins from the smokehouse',
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'snow-fences', text: 'Put up two snow fences', goal: 2 },
        { kind: 'gather-resource-patches', target: 'material-frost-wool', text: 'Pluck wool from the thorns', goal: 3 },
      ],
      accept: 'Gloves on. Can you read this? Then gloves on.',
      reveal: "Keep moving. Nobody here sits down 'only for a moment'.",
      complete: "Soup's in the pot. It's always in the pot.",
    },
    {
      title: 'Twenty Kinds of Howling',
      purpose: 'Find out what Yrla said to half the continent.',
      giver: 'yrla-da-centelha',
      stages: [{ kind: 'lore-resolution', target: 'grandmothers-stone', text: "Look it up on grandmother's stone" }],
      accept: 'It was one of two, and people are already arriving with presents.',
      reveal: "'Wedding' rises at the end, 'come' falls, and 'bear' has a hiccup in it.",
      complete: "Wedding, then; now somebody has got to marry, we've eleven cakes.",
    },
    {
      title: 'A Bed for a Wolf',
      purpose: 'Find winter quarters for guests who used to eat one another.',
      giver: 'edda-aurora',
      stages: [
        { kind: 'explore-landmarks', target: 'hollows', text: 'Look at three sheltered hollows', goal: 3 },
        { kind: 'talk', target: 'ferreira-yrsa', text: 'Ask Yrsa for her old shed' },
      ],
      accept: "They've been lying together outside for nights, and one can't look at it any longer.",
      reveal: "In the third there's already a hare, he's moving over.",
      answer: "Wolves and reindeer in my shed, and I suppose that I'm to muck it out; here's the key, it sticks.",
      complete: 'Wolf on the left, reindeer on the right, and my dog in the middle, with a very important face.',
    },
    {
      title: "The Third One's Son",
      purpose: 'Tell a boy that his father laid his sword down.',
      giver: 'ferreira-yrsa',
      stages: [
        { kind: 'track-signs', target: 'fathers-way', text: 'See where the third one went', goal: 2 },
        { kind: 'escort-entity', target: 'Garoto Einar', text: 'Go with Einar, he wants to see for himself', goal: 2 },
      ],
      accept: "He's been sharpening a shovel for days, and I know what for.",
      reveal: 'Here he turned round, ran, fell, and ran on, homewards.',
      complete: "They met halfway, the father had been too ashamed to knock; the shovel's blunt again.",
    },
  ],
);
