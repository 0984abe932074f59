// The forge: four hundred people are casting a sun, and nobody has told them what for.
import { chapter } from './chapter';

export const sunForge = chapter(
  'm16-forja-do-sol-partido',
  ['material-sun-slag', 'Sun Slag'],
  [
    {
      title: 'Shift Begins at Six',
      purpose: 'Get into the forge as one of four hundred.',
      giver: 'bento-do-fole',
      stages: [
        { kind: 'accept-board-order', target: 'work-card', text: 'Take a work card from the board' },
        {
          kind: 'inspect-service-stations',
          target: 'bellows',
          text: 'Pump at three bellows, and keep your ears open',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Goblin Capataz', 'Goblin Capataz'],
          sources: ['magma_goblin'],
          text: 'Give the goblin overseers a break',
          goal: 2,
        },
      ],
      accept:
        "New? You're new. You're standing upright. Here, a card, a bun, and keep left. I've been selling buns in here for a year. I've seen them carry in glass, and sand, and five humming boxes, and I've never seen a pay day. Pump a little. Listen a great deal.",
      reveal:
        "'It's going to be a lighthouse,' says the first. 'For the poor,' says the second. The third says nothing. She's pumping with her eyes shut.",
      complete:
        "A lighthouse, yes, that's what I heard too. And for whom? For a town in the north. Everyone here has somebody who froze, did you know? He's sought them out. They aren't prisoners. They're hoping. That makes it a great deal harder, doesn't it?",
    },
    {
      title: 'Buns for the Night Shift',
      purpose: 'Smuggle the founder out among the bread.',
      giver: 'rubia-da-centelha',
      stages: [
        { kind: 'track-signs', target: 'chalk-marks', text: "Follow Nádia's chalk marks", goal: 3 },
        {
          kind: 'escort-entity',
          target: 'Carrinho de Pães de Bento',
          text: "Push Bento's bun cart past the guards",
          goal: 3,
        },
        { kind: 'talk', target: 'nadia-fundidora', text: 'Help Nádia out from under the buns' },
      ],
      accept:
        "I'm the keeper of the forge's spark. I sat in a cupboard for a month. There's a woman here who can pour metal so that it doesn't know it's been poured. He needs her for tomorrow. She doesn't want to any more. She fits under a tray of buns, we've measured.",
      revealAt: 1,
      reveal: "The guard wants one. Give him the one in the corner. NOT that one, that's her elbow.",
      answer:
        "Is it over? May I put my knees down? I've lain under poppy seed for an hour, and nobody has ever treated me so gently in this building. Give me your arm. Oh, and the buns are good, I only sat on the plain ones.",
      complete:
        "She has flour in her ears, and she's laughing, and then she isn't. 'They'll pour without me,' she says. 'Badly. And a badly poured sun isn't weaker. It's only angrier.'",
    },
    {
      title: 'Slag Knows Everything',
      purpose: 'Read in the waste how far the work has got.',
      giver: 'nadia-fundidora',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-sun-slag',
          text: 'Rake out slag that is still glowing',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r5', text: 'Have it melted down once more', goal: 2 },
        {
          kind: 'reconstruct-evidence',
          target: 'casting-plan',
          text: 'Lay the three pieces of the casting plan side by side',
          goal: 3,
        },
        {
          kind: 'interrupt-ritual',
          target: 'Sacerdote do Cadinho',
          text: 'Stop the priest who is feeding the sparks to the crucible',
        },
      ],
      accept:
        "Don't ask the foremen. Ask the slag. If it's black, they're testing. If it's red, they're practising. If it's gold, we're too late. Bring me four handfuls, and don't use your good hand.",
      reveal:
        'Gold at the edge. Tonight! And the plan has a seat in it, look, in the middle. A little one. With a cushion drawn on it.',
      complete:
        "He wants to put somebody in it. Not burn her. Warm her. The whole thing's a cradle. I have poured bells for thirty years, and cannon, and I've never been asked for anything so sad.",
    },
    {
      title: 'The Crucible',
      purpose: 'Fight your way down to the casting floor.',
      giver: 'darek-cinerita',
      stages: [
        { kind: 'discover-shortcut', target: 'slag-chute', text: 'Slide down the slag chute' },
        { kind: 'defend-anchor', target: 'crane-chains', text: 'Secure both crane chains', goal: 2 },
        {
          kind: 'short-dungeon-clear',
          target: ['Guarda de Obsidiana', 'Bruto de Basalto', 'Mago do Cadinho'],
          text: 'Clear the casting floor',
          goal: 3,
        },
      ],
      accept:
        "Kael is free? Say that again. Once more. So I can stop being careful! I'm the foreman, I've four hundred people behind me, and they've hammers. But first somebody has to get down to the crucible, and switch off those who have got hold of the valve. I'd go, but I'm needed here for shouting.",
      reveal:
        "Hold on to the chain, let go at the yellow mark. Everybody's always afraid to let go. You land in flour sacks. Mostly.",
      complete:
        "The valve's ours, and it's too late. It was already poured. It's hanging there. Look at it. It's so beautiful that the hammers have stopped. And it has a crack, right across. That's my brother's. I'd know his mistakes anywhere, he's never made one.",
    },
    {
      title: 'Four Hundred Hammers',
      purpose: 'Tell the people of the forge the truth.',
      giver: 'rubia-da-centelha',
      stages: [
        { kind: 'certify-network', target: 'speaking-tubes', text: 'Open three speaking tubes', goal: 3 },
        { kind: 'lore-resolution', target: 'kings-sentence', text: 'Read out the sentence of the dead kings' },
        {
          kind: 'guardian-resolution',
          target: 'Golem Colosso da Forja',
          text: 'Stop the golem that is to silence you',
        },
        { kind: 'prepare-civilians', target: 'workers', text: 'Lead three work gangs to the exits', goal: 3 },
      ],
      accept:
        "They've got a right to it. They've hammered for a year, for a light for their dead. Somebody has to tell them that it'll put out everyone else's. I wanted to do it. I stood at the tube, and no sound came. You've got the kings' sentence. Just read it. Don't add anything.",
      revealAt: 2,
      reveal:
        "'...two cannot be seen at the same time.' It's gone so quiet. Only the fires. Oh, and now comes the golem, of course.",
      complete:
        'The woman with the closed eyes put her hammer down first. Then I heard it all the way to the top, like hail. Nobody ran. They went out, and held the doors open for each other.',
    },
    {
      title: 'The Broken Sun',
      purpose: 'Face the bearer of the noon for the first time.',
      giver: 'nadia-fundidora',
      stages: [
        { kind: 'repair-public-anchor', target: 'cooling-gates', text: 'Open two cooling gates', goal: 2 },
        {
          kind: 'survive-zone',
          target: 'casting-floor',
          guardian: 'Fogo Novo do Sol Partido',
          text: 'Hold the casting floor while the crack grows',
          goal: 35,
        },
        {
          kind: 'guardian-resolution',
          target: 'Capitão do Meio-Dia',
          text: "Defeat the champion who covers his lord's retreat",
        },
      ],
      accept:
        "He's here. He's standing under it with a lantern in his arm, like others hold a child. If we cool it fast enough, the crack will run through. Open the gates! And don't talk to him. Everyone who's talked to him has ended up here.",
      reveal:
        "It's singing. That's the crack. A bit more, just a bit... oh, he has looked at me. He's got such tired eyes.",
      complete:
        "He took the smaller half. Wrapped it in his coat, and went, with the champion's body between us and him. To the north. He wants to light it at home, crack or no crack. Five sparks we've saved! Go, before winter closes behind him. And dress warmly, I mean that as a founder.",
    },
    {
      title: 'Pay Day',
      purpose: 'Find the wages of four hundred people.',
      giver: 'bento-do-fole',
      stages: [
        { kind: 'inspect-clues', target: 'strongroom', text: "Search the paymaster's two desks", goal: 2 },
        {
          kind: 'collect-quest-wallet',
          target: 'Bandido Tesoureiro',
          text: "Catch the paymaster, he's taken early leave",
        },
      ],
      accept: "A year's wages, times four hundred, and I've given them all credit for buns.",
      reveal: "One desk's empty, the other is full of excuses, alphabetically.",
      complete: "Everyone's been paid, and everyone's paid me, I'm a rich man, have a bun.",
    },
    {
      title: 'Orders for the Forge',
      purpose: 'Three things that a forge needs which now makes pots.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-sun-slag',
          text: 'Deliver sun slag at the notice board',
          goal: 3,
        },
        {
          kind: 'short-dungeon-or-public-event-contribution',
          target: ['Golem Esquecido'],
          text: "Switch off what's still moving on the casting floor",
        },
        { kind: 'activate-sequence', target: 'furnaces', text: 'Fire up the three small furnaces', goal: 3 },
        {
          kind: 'selective-hunt',
          target: ['Demonete de Fuligem', 'Demonete de Fuligem'],
          text: 'Sweep two imps out of the chimneys',
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'moulds', text: 'Patch two pot moulds', goal: 2 },
        { kind: 'gather-resource-patches', target: 'material-sun-slag', text: 'Rake out slag', goal: 3 },
      ],
      accept: 'Pots, pans, and one very large bell.',
      reveal: "Mind the handle, it's hot. They're all hot.",
      complete: 'The pan has a sun on its bottom. The people wanted it so.',
    },
    {
      title: 'Brothers',
      purpose: 'Deliver lentils, and a hug that neither will start.',
      giver: 'darek-cinerita',
      stages: [
        {
          kind: 'discover-waypoint',
          target: 'forge-crystal',
          text: 'Wake the crystal at the forge gate, so that Kael can find it',
        },
        { kind: 'talk', target: 'rubia-da-centelha', text: 'Ask Rúbia to push, if need be' },
      ],
      accept: "He's on his way here, and I don't know what one does with one's hands.",
      reveal: "We're standing three yards apart, talking about the draught.",
      answer: "I've kept a spark alive in a cupboard for a month, I can manage two smiths and one shove.",
      complete: "Rúbia pushed, and now we're both crying, and criticising each other's welds.",
    },
    {
      title: 'The Largest Bell',
      purpose: 'Cast the other half of a sun into something that wakes people gently.',
      giver: 'nadia-fundidora',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-sun-slag',
          text: 'Gather sun slag for the alloy',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r5', text: 'Have it cleaned', goal: 2 },
        { kind: 'craft-receipt', target: 'city-infrastructure-bell-r5', text: 'Have the bell cast' },
      ],
      accept: "I can't leave it hanging there, and I can't throw it away.",
      revealAt: 3,
      reveal: "It's turned out with a crack, too, and with it comes the sound.",
      complete: 'You can hear it as far as the caldera, and nobody has started up in fright.',
    },
    {
      title: 'The Woman with the Closed Eyes',
      purpose: 'Find out whom she was hammering for.',
      giver: 'rubia-da-centelha',
      stages: [
        { kind: 'track-signs', target: 'her-way-home', text: 'Go the way that she goes each evening', goal: 2 },
        { kind: 'lore-resolution', target: 'her-wall', text: "Read what she's written on the wall" },
      ],
      accept: "She's still here, and she's got nobody to go home to.",
      revealAt: 2,
      reveal: 'Four names, and a height chart that ends too early.',
      complete: "I've asked her if she'd like to keep the spark with me, and she opened her eyes.",
    },
    {
      title: 'A Fire Drill',
      purpose: 'Teach four hundred smiths to leave a building.',
      giver: 'darek-cinerita',
      stages: [
        { kind: 'activate-sequence', target: 'alarm-gongs', text: 'Strike the three gongs', goal: 3 },
        { kind: 'defend-anchor', target: 'exits', text: 'Wave at both exits', goal: 2 },
      ],
      accept: "We've got eleven fires in here, and not one rule.",
      reveal: "They've all stopped to finish what they were doing.",
      complete: "Twenty minutes, and they brought the anvil; we'll practise.",
    },
    {
      title: 'Bento Closes Early',
      purpose: 'Guard a bun shop for one evening.',
      giver: 'bento-do-fole',
      stages: [
        {
          kind: 'selective-hunt',
          target: ['Rato Padeiro', 'Rato Freguês'],
          text: 'Serve the rats what they deserve',
          goal: 2,
        },
        { kind: 'escort-supply-run', target: 'Cesto de Pães', text: 'Bring the evening basket round', goal: 2 },
      ],
      accept: "I've got a ticket for the bell concert, my first evening off since I was nine.",
      reveal: 'One rat has paid.',
      complete: 'It was lovely, I slept through the whole of it.',
    },
  ],
);
