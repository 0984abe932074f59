// The pass: twelve winters ago its gate stayed shut, and the man who shut it has not slept since.
import { chapter } from './chapter';

export const jarlsPass = chapter(
  'm18-passo-do-jarl',
  ['material-blue-ice', 'Blue Ice'],
  [
    {
      title: 'The Gate That Stayed Shut',
      purpose: 'Get an answer out of a gate, and then out of a jarl.',
      giver: 'astrid-aurora',
      stages: [
        { kind: 'travel', target: 'jarls-gate', text: "Go up to the Jarl's gate" },
        { kind: 'lore-resolution', target: 'scratched-gate', text: 'Read the outside of the gate' },
        {
          kind: 'selective-hunt',
          target: ['Morto de Geada', 'Morto de Geada', 'Morto de Geada'],
          sources: ['frostbite_ghoul'],
          text: 'Free the gate from those who are still waiting in front of it',
          goal: 3,
        },
        { kind: 'talk', target: 'jarl-haldor', text: "Go in to the Jarl, he's awake, he's always awake" },
      ],
      accept:
        "I carry his shield. I don't carry his guilt, he won't let anyone. You want to go north, so you must pass through the gate, and you'll see the outside of it. Nobody here ever goes and looks. I went once. Read it properly, please, don't skip any.",
      revealAt: 2,
      reveal:
        "Names. From the ground up to as high as a child's hand reaches. Then the snow was higher, and so the names are, too.",
      answer:
        "You came in by the gate. Then you've read it. I know the step of somebody who has read it, they put their feet down more softly. How many are there? No, don't you tell me. Send Astrid in, and leave the door open.",
      complete:
        "He asked how many names there were? He has never asked that before. Two thousand eight hundred and eleven. I've been carrying the number round for years. Now he's got it, and I've got a hand free.",
    },
    {
      title: 'What the Jarl Was Afraid Of',
      purpose: 'Hear Haldor out, and bring his people the bread that he owes them.',
      giver: 'jarl-haldor',
      stages: [
        {
          kind: 'inspect-service-stations',
          target: 'granaries',
          text: 'Check the three granaries that have been full for twelve years',
          goal: 3,
        },
        {
          kind: 'escort-supply-run',
          target: 'Trenó dos Celeiros',
          text: 'Lead the first sledge out of the gate',
          goal: 3,
        },
        {
          kind: 'activate-sequence',
          target: 'gate-braziers',
          text: 'Light the three braziers outside the gate',
          goal: 3,
        },
      ],
      accept:
        "I had bread for eight hundred, and there were three thousand outside. I did the sum. It was right. I've done it every night since, and it's always right, and it's never helped. Open the granaries. I don't know for whom. Out. Simply out.",
      revealAt: 1,
      reveal:
        "Twelve harvests! It'd have been enough for everybody. I didn't know that the next year would be a good one. Nobody ever knows that.",
      complete:
        "There are people coming. Did you see? From the tundra, with sledges, and wolves, and eleven wedding cakes. There's room. There is room! I must go down. I've got to hold the door open. With my hand.",
    },
    {
      title: 'Ice That Keeps',
      purpose: 'Cut the ice in which a whole day has been preserved.',
      giver: 'ferreira-svala',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-blue-ice',
          text: 'Cut blue ice out of the old glacier',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r6', text: 'Have it ground to a lens' },
        {
          kind: 'interrupt-ritual',
          target: 'Cultista da Aurora Falsa',
          text: 'Stop the cultist who is letting the day out of the ice',
        },
        {
          kind: 'reconstruct-evidence',
          target: 'day-in-the-ice',
          text: 'Look at that day, from its morning to its evening',
          goal: 3,
        },
      ],
      accept:
        "My sister Yrsa sells shovels, I sell ice. It isn't as stupid as it sounds. The glacier keeps everything. Down there lies the day on which the lantern in the bastion went out. I've seen a corner of it. I think that we're hating the right man for the wrong thing.",
      revealAt: 4,
      reveal:
        "There, his hands! He isn't putting it out. He's breaking it in two, and giving half of it to the people on the road. So that they've got something to see by. And that's why it died.",
      complete:
        "He shared it. He was the only one in the whole story who shared, and it killed his town, and everyone else kept theirs, and lived. That's what he learnt. I can't melt that for him. Nobody can. But somebody should tell him that we know.",
    },
    {
      title: "The Shield-Bearer's Cousin",
      purpose: "Bring Astrid's cousin across the ice bridge before it thinks better of it.",
      giver: 'astrid-aurora',
      stages: [
        { kind: 'certify-network', target: 'bridge-ropes', text: 'Test three ropes of the ice bridge', goal: 3 },
        {
          kind: 'escort-entity',
          target: 'Escudeira Runa',
          text: "Cross the bridge with Runa, and don't look down at the same time",
          goal: 3,
        },
        {
          kind: 'collect-quest-wallet',
          target: 'Saqueador do Gelo Fino',
          text: "Get Runa's despatch back from the raider on the far side",
        },
        { kind: 'deliver', target: 'jarl-haldor', text: 'Take the despatch to the Jarl' },
      ],
      accept:
        "Runa was beyond the veil, as a scout. She's the first one to come back. She's standing on the other side of the bridge, and she's waving, with only one arm, as the other one's asleep, she says. It has been asleep since the day before yesterday. Hurry.",
      revealAt: 2,
      reveal:
        "She says that it isn't dark over there. She says it's 'before'. As if it were always just about to get light.",
      answer:
        "From beyond the veil, and the ink's still wet. It's always still wet, over there. The last time that a messenger came to me I read it alone, and then I shut a gate. This one I'll read aloud. Call them all into the hall, the cooks, too.",
      complete:
        "The Jarl has read it out in the hall. The sun will be covered in five days. Not by the moon. By a lid. A lid made out of twenty lids. That's what he wanted the seals for! He kept everything, he threw nothing away, that man, not one stone.",
    },
    {
      title: 'Two Thousand Eight Hundred and Eleven',
      purpose: 'Help the waiting to come in at last.',
      giver: 'jarl-haldor',
      stages: [
        { kind: 'repair-public-anchor', target: 'gate-hinges', text: 'Free both hinges from the ice', goal: 2 },
        { kind: 'prepare-civilians', target: 'hall', text: 'Lay three tables in the hall', goal: 3 },
        {
          kind: 'defend-anchor',
          target: 'gate-wings',
          text: 'Hold both wings of the gate, they want to fall shut',
          goal: 2,
        },
        {
          kind: 'guardian-resolution',
          target: 'Guarda do Portão de Gelo',
          text: 'Defeat the frozen warden who still obeys the old order',
        },
      ],
      accept:
        "They've been standing out there for twelve years. We always said 'the dead'. Today I went out and said good evening, and a woman answered. Open both wings. The order not to is still standing there, in armour, I gave it to him myself, and he won't take it back from me. I've tried.",
      reveal: "They're coming in. They wipe their feet. Oh heavens, they're wiping their feet.",
      complete:
        "They sat down, and ate, and nothing got less on the plates. And towards morning the benches were empty, and warm. I slept. Three hours. I'd forgotten what that's like. What do you need? Men? Ask me for something. Please, ask me for something.",
    },
    {
      title: 'The Wind Has a Door',
      purpose: 'Break through the storm that locks the way into the veil.',
      giver: 'astrid-aurora',
      stages: [
        { kind: 'discover-shortcut', target: 'lee-path', text: 'Find the path in the lee of the cliff' },
        {
          kind: 'survive-zone',
          target: 'storm-cairn',
          guardian: 'Yeti Tempestade',
          text: "Hold the cairn until the Jarl's horns have sounded",
          goal: 40,
        },
        { kind: 'guardian-resolution', target: 'Dragão da Neve Eterna', text: 'Defeat the dragon who is the storm' },
      ],
      accept:
        "It's not weather. Weather goes home at some point. There's something lying in the pass, breathing in and out, and he's laid it there. The Jarl's coming with us, and eight hundred others, and some wolves. But first somebody has to get to the cairn, so that they know where up is.",
      reveal: "The horns! They're playing 'come'. No. They're playing 'wedding'. Never mind. They're HERE.",
      complete:
        "It's calm. You can hear eight hundred people not knowing what to say. Over there begins the veil. My cousin Sigrid is holding a camp in it, with Nox, one of your seven marks, and the keeper Noxa. They're quite alike, those two, don't mention it. Take my shield. No, I've got two hands, I'll come after.",
    },
    {
      title: 'Ice Cream',
      purpose: "Use the glacier for what it's best at.",
      giver: 'ferreira-svala',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-blue-ice',
          text: 'Cut ice from the year of the good strawberries',
          goal: 4,
        },
        { kind: 'craft-receipt', target: 'strawberry-ice', text: 'Have it churned' },
      ],
      accept: "There's a summer down there that nobody's eaten.",
      revealAt: 2,
      reveal: "It's pink, and it smells of a Sunday.",
      complete: "The Jarl had four helpings, and asked whether there was any of 'that autumn with the plums'.",
    },
    {
      title: 'Orders for the Pass',
      purpose: 'Three things, signed by a jarl who has slept.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-blue-ice',
          text: 'Deliver blue ice at the notice board',
          goal: 3,
        },
        {
          kind: 'short-dungeon-or-public-event-contribution',
          target: ['Esqueleto do Poço Gelado'],
          text: 'Clear the old ice cellar',
        },
        { kind: 'escort-supply-run', target: 'Trenó da Sopa', text: 'See the soup sledge along the road', goal: 2 },
        {
          kind: 'selective-hunt',
          target: ['Lobo do Desfiladeiro', 'Loba do Desfiladeiro'],
          sources: ['winter_wolf'],
          text: 'Keep the wolves off the sledge road',
          goal: 2,
        },
        { kind: 'activate-sequence', target: 'gate-fires', text: 'Feed the three fires at the gate', goal: 3 },
        { kind: 'repair-public-anchor', target: 'steps', text: 'Hack two steps free', goal: 2 },
      ],
      accept: 'The gate stands open. See to it that it stays so.',
      reveal: "Somebody's come in. Somebody's given them soup.",
      complete: "The Jarl thanks you in person, if you can catch him, he's carrying plates.",
    },
    {
      title: 'The Jarl Learns to Whistle',
      purpose: 'Find a song that he knew before.',
      giver: 'jarl-haldor',
      stages: [
        { kind: 'talk', target: 'ferreira-svala', text: 'Ask Svala, she was young at the time' },
        { kind: 'explore-landmarks', target: 'echo-cliffs', text: 'Whistle it against two cliffs', goal: 2 },
      ],
      accept: 'It went up at one point, and there was a girl in it.',
      revealAt: 2,
      reveal: 'The echo knows the second verse.',
      answer:
        "He used to whistle it under a certain window, and it went up at the end, like this; no, I couldn't say whose window.",
      complete: "There was a girl in it indeed, she runs the smithy, and she's got very red ears.",
    },
    {
      title: 'Eleven Cakes',
      purpose: 'Find somebody to marry, before the cream turns.',
      giver: 'astrid-aurora',
      stages: [
        { kind: 'inspect-clues', target: 'couples', text: 'Observe two likely couples', goal: 2 },
        { kind: 'deliver', target: 'ferreira-svala', text: 'Slip Svala a note from the Jarl' },
      ],
      accept: "Half a continent has come, all dressed up, and nobody's engaged.",
      reveal: "These two only ever quarrel, that's a good sign.",
      answer:
        "'Dear Svala', crossed out, 'Svala', crossed out, and then a drawing of a cake; tell him that I'm on my way.",
      complete: "She said 'at last', and hit him, and the cakes are cut.",
    },
    {
      title: "Runa's Other Arm",
      purpose: 'Wake an arm that is asleep beyond the veil.',
      giver: 'astrid-aurora',
      stages: [
        {
          kind: 'activate-sequence',
          target: 'warm-stones',
          text: 'Lay three warm stones along it, from the fingers up',
          goal: 3,
        },
        {
          kind: 'optional-elite-resolution',
          target: 'Assombração Adormecida',
          text: 'Chase away the dream that is lying on it',
        },
      ],
      accept: "It isn't cold, and it isn't ill, it's dreaming, and she's jealous.",
      reveal: 'The fingers are playing the piano.',
      complete: "It's awake, and in a bad temper, and it can play the piano now.",
    },
  ],
);
