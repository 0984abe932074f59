// The dunes: where somebody has tried out a sun, the sand is glass.
import { chapter } from './chapter';

export const glassDunes = chapter(
  'm13-dunas-de-vidro',
  ['material-dune-glass', 'Dune Glass'],
  [
    {
      title: "Don't Look Down, You Might Look Back",
      purpose: 'Cross the first field of glass, and find out what made it.',
      giver: 'namar-de-akhet',
      stages: [
        { kind: 'travel', target: 'glass-field', text: 'Walk out to the edge of the glass field' },
        { kind: 'inspect-clues', target: 'melted-tracks', text: 'Examine three melted tracks', goal: 3 },
        {
          kind: 'selective-hunt',
          target: ['Caranguejo-Escorpião de Vidro', 'Caranguejo-Escorpião de Vidro'],
          sources: ['glass_scorpion'],
          text: 'Clear the scorpions out of the way',
          goal: 2,
        },
      ],
      accept:
        'I have led caravans through here for twenty-five years. It was sand. Sand is honest, it lets you sink at once. This is a mirror eight miles long, and my camels are frightened of the camels. Go ahead of us. See what it has to say.',
      reveal:
        'Here somebody stood, with his back to it. His shadow is still here. The sand behind him has stayed sand.',
      complete:
        "A shadow, so the light stood lower than a house. Not the sun, then. One of somebody's own. And it burned for the length of a breath, says the glass. I'd give my other three fingers never to see it burn for two.",
    },
    {
      title: 'The Well with a Lid On',
      purpose: 'Give the people of the wells their water back.',
      giver: 'hamid-do-poco',
      stages: [
        { kind: 'explore-landmarks', target: 'wells', text: 'Visit the three wells under glass', goal: 3 },
        { kind: 'repair-public-anchor', target: 'well-lid', text: 'Break two well lids open, along the edge', goal: 2 },
        {
          kind: 'collect-quest-wallet',
          target: 'Chacal Saqueador',
          text: 'Get the well rope back from the jackal raider',
        },
        { kind: 'prepare-civilians', target: 'tents', text: 'Carry water to the three thirstiest tents', goal: 3 },
      ],
      accept:
        "I am a well keeper with three wells, and I can see the water. I lie on the glass and look at it, it is four yards down. There's a frog sitting there, looking up. We've been at this for six days. One of us is going to cry first, and he has more water.",
      revealAt: 1,
      reveal:
        "Gently! If you hit the middle it flies into a thousand knives. At the edge it's only a lid. My wife is like that.",
      complete:
        'The frog has gone past me without a greeting. Everyone has drunk, the camels twice. And at the bottom of the third there lay this: a glass ball, thicker than my arm, burst from inside. What do you keep in there that wants to get out so badly?',
    },
    {
      title: 'A Jar for a Spark',
      purpose: 'Master the higher craft, and build what the Order could not.',
      giver: 'leila-vidreira',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-dune-glass',
          text: 'Choose clear glass, without a shadow in it',
          goal: 4,
        },
        { kind: 'system-tutorial', lesson: 'Realizar um craft avançado', text: 'Craft any material in the workshop' },
        { kind: 'craft-receipt', target: 'spark-jar', text: 'Have the jar blown from the dune glass' },
      ],
      accept:
        "His glassmakers are good. They are also in a hurry. They blow it thicker and thicker, and it bursts each time, since you can't hold a light by force. You hold it like an egg. First show me that you've learnt to make anything at all, and then we'll make a jar.",
      reveal: "Thin! Thinner! If you're not afraid of breaking it, it's no good.",
      complete:
        "It's so light that I've got to hold it down. Put a spark in here, and it'll stay of its own accord. Had he asked, I'd have told him. He only sends people who already know everything.",
    },
    {
      title: 'Four Seconds of Noon',
      purpose: 'Watch the next trial of the false sun, and live.',
      giver: 'leila-vidreira',
      stages: [
        { kind: 'track-signs', target: 'sand-sleds', text: 'Follow the sled tracks to the testing ground', goal: 3 },
        {
          kind: 'defend-anchor',
          target: 'smoked-glass',
          text: 'Hold the smoked glass, first from the left, then from the right',
          goal: 2,
        },
        { kind: 'interrupt-ritual', target: 'Mago do Zênite', text: 'Stop the mage who is counting the seconds' },
        { kind: 'lore-resolution', target: 'test-notes', text: 'Read his notes, before they curl up' },
      ],
      accept:
        "They are trying again tonight, I can see it by the birds, they're walking. Take the smoked glass. Never look past its edge. I want to know how long it burns, and above all I want to know how it goes out.",
      revealAt: 4,
      reveal:
        "Four. The note says: 'Four seconds. She opened her eyes.' And then nothing, only a blot. It's a drop. Salt.",
      complete:
        "She? So there's somebody for whom he's doing all this. Ada Lumen wrote to me about a hollow in the straw, too small for a spark. I've got a daughter. I have to go and blow something now, anything, a bottle.",
    },
    {
      title: 'Nobody Owns the Shade',
      purpose: 'Free the shade tents from the men who charge for standing in them.',
      giver: 'namar-de-akhet',
      stages: [
        { kind: 'accept-board-order', target: 'shade-tariff', text: 'Take down the tariff for shade' },
        {
          kind: 'survive-zone',
          target: 'great-awning',
          guardian: 'Lagarto do Sol a Pino',
          text: 'Hold the great awning until everybody has moved in',
          goal: 35,
        },
        {
          kind: 'guardian-resolution',
          target: 'Bandido-Mor das Sombras',
          text: 'Deal with the bandit king who collects the money',
        },
      ],
      accept:
        "Two coppers for an hour of shade, children half price. That's his people earning something on the side. My grandfather planted those poles. For everyone, he said, and for donkeys first. I want that in force again.",
      revealAt: 1,
      reveal: 'Donkeys first! Yes, lady, the donkey too, particularly the donkey.',
      complete:
        "He has paid it all back, and wept, and a child has given him a date. He told me who buys the glass: the dead kings of Akhet. That's my family's trade, reading graves. My cousin Khemet is there, and I haven't had a letter for two weeks. He writes three a day.",
    },
    {
      title: 'The Man of Glass',
      purpose: 'Stop the thing that the fourth second left behind.',
      giver: 'hamid-do-poco',
      stages: [
        {
          kind: 'reconstruct-evidence',
          target: 'glass-prints',
          text: 'Put together whose footprints these are',
          goal: 2,
        },
        { kind: 'activate-sequence', target: 'mirrors', text: 'Turn three mirrors, so that it sees itself', goal: 3 },
        { kind: 'guardian-resolution', target: 'Colosso de Vidro', text: 'Shatter the colossus of glass' },
      ],
      accept:
        "It gets up at sunset, and walks to the wells. It's as tall as four camels, and you can see the stars through it. It drinks. It doesn't help. It has no... it just runs down inside. I pity it so, and it's drunk two of my wells.",
      revealAt: 1,
      reveal: "Six different shoes. It's them. The six who had stood in the light.",
      complete:
        "It held still at the end, did you see? It wanted you to. Leila's picking up the pieces, she'll make six lamps of them, with names on. The road to the necropolis is open. Greet the kings from me, I supplied them with water once, they complained about the taste.",
    },
    {
      title: 'The Frog of the Third Well',
      purpose: 'Find new lodgings for a distinguished tenant.',
      giver: 'hamid-do-poco',
      stages: [{ kind: 'explore-landmarks', target: 'puddles', text: 'Show the frog three puddles', goal: 3 }],
      accept: 'We looked at each other for six days, and I feel responsible.',
      revealAt: 0.6,
      reveal: 'The second was too shallow, one could tell by his mouth.',
      complete: "He's taken the one behind my tent, and he's inviting people.",
    },
    {
      title: 'Orders for the Dunes',
      purpose: 'Three things to be done before the heat.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-dune-glass',
          text: 'Deliver dune glass at the notice board',
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'awnings', text: 'Mend two awnings', goal: 2 },
        {
          kind: 'selective-hunt',
          target: ['Chacal da Duna', 'Chacal Caçador'],
          sources: ['jackal_raider'],
          text: 'Drive the jackals from the wells',
          goal: 2,
        },
        { kind: 'explore-landmarks', target: 'dune-crests', text: 'Look out for caravans from two crests', goal: 2 },
        { kind: 'track-signs', target: 'camel', text: "Find the camel, she's offended", goal: 3 },
        {
          kind: 'gather-resource-patches',
          target: 'material-dune-glass',
          text: 'Sweep splinters off the caravan road',
          goal: 3,
        },
      ],
      accept: 'Drink first, then read on.',
      reveal: 'Have you drunk something? Good.',
      complete: "Now sit down in the shade. It's free.",
    },
    {
      title: 'Six Lamps with Names',
      purpose: 'Find out what the six were called.',
      giver: 'leila-vidreira',
      stages: [
        { kind: 'inspect-clues', target: 'name-tags', text: 'Look for tags near the six shadows', goal: 2 },
        { kind: 'talk', target: 'namar-de-akhet', text: 'Ask Namar, who forgets no traveller' },
      ],
      accept: "I won't write 'a man' on a lamp.",
      reveal: 'One tag, and a shopping list: eggs, string, a kite.',
      answer:
        "Eggs, string, a kite: that's Samir, he has a boy at home; and I can tell you the other five, not one of them ever haggled.",
      complete: "Six names, six lamps, and I've hung a kite on the last.",
    },
    {
      title: "Namar's Other Two Fingers",
      purpose: 'Recover a ring from the creature that bit off its finger.',
      giver: 'namar-de-akhet',
      stages: [
        { kind: 'track-signs', target: 'old-lizard', text: 'Follow a trail that limps on the left', goal: 2 },
        { kind: 'inspect-and-resolve-elite', target: 'Lagarto Velho Inimigo', text: 'Ask the old lizard for the ring' },
      ],
      accept: "He and I have an understanding: I hate him, and he's getting old.",
      reveal: "He's wearing it on a toe.",
      complete: "I've put a saucer of milk out for him, that'll annoy him.",
    },
    {
      title: 'A Kite for Still Air',
      purpose: "Get a kite to fly where there's no wind.",
      giver: 'hamid-do-poco',
      stages: [
        { kind: 'discover-shortcut', target: 'warm-slope', text: 'Find the slope where the hot air rises' },
        { kind: 'activate-sequence', target: 'kite-string', text: 'Give it string, more string, and let go', goal: 3 },
      ],
      accept: "My son has built it out of a bill, and it's high time.",
      reveal: "It's trembling, that's the right kind of fear.",
      complete: "It's out of sight, he's shouting with joy, and the bill's gone too.",
    },
  ],
);
