// The veil: here it has been about to grow light for eight days.
import { chapter } from './chapter';

export const nightVeil = chapter(
  'm19-veu-da-noite',
  ['material-night-silk', 'Night Silk'],
  [
    {
      title: 'The Hour Before',
      purpose: 'Learn to walk where the morning never quite arrives.',
      giver: 'sigrid-aurora',
      stages: [
        { kind: 'certify-network', target: 'hour-candles', text: 'Compare three hour candles', goal: 3 },
        {
          kind: 'selective-hunt',
          target: ['Abissal Alado', 'Abissal Alado'],
          sources: ['void_bat'],
          text: 'Chase the bats out of the camp',
          goal: 2,
        },
        { kind: 'talk', target: 'nox-sete-marcas', text: 'Ask Nox which way north is today' },
      ],
      accept:
        "Welcome to ten to six. It's been ten to six for eight days. You keep thinking 'I'll wait until it's light, and then I'll go on'. Don't. Nobody's coming to wake us. Light a candle, count it down, and eat when you're hungry, not when it's time.",
      revealAt: 1,
      reveal:
        "The left one is burning downwards, the middle one not at all, and the right one's got longer. So we are here, about.",
      answer:
        "North? There. And there. They'll have agreed by supper. Keep to the side where your shadow is thinner, and count your steps aloud. And if somebody counts along with you, stop counting.",
      complete:
        "He pointed in two directions? That's a good day, then. Yesterday it was three. Listen, you'll soon hear a child laughing. It's nice. It's the nicest sound for a hundred miles round. Don't follow it.",
    },
    {
      title: 'Thread from Nothing',
      purpose: 'Spin a line by which eight hundred people can find each other.',
      giver: 'noxa-da-centelha',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-night-silk',
          text: 'Pull night silk out of the dusk, it comes in threads',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r6', text: 'Have it twisted' },
        { kind: 'repair-public-anchor', target: 'thread-posts', text: 'Stretch it between two posts', goal: 2 },
        {
          kind: 'survive-zone',
          target: 'thread-line',
          guardian: 'Perseguidor Corrupto',
          text: "Guard the thread until the Jarl's people have got hold of it",
          goal: 40,
        },
      ],
      accept:
        "I'm the keeper of the smallest spark. It has never been any use for anything, people used to say 'how sweet'. But in here it's the only one that doesn't flicker. It's used to being overlooked. We're going to sew a path to it. Get me some of the dark, there's enough of it.",
      revealAt: 1,
      reveal:
        "Feel. It's like hair. I think that the night doesn't mind. Nobody has ever made anything out of her before.",
      complete:
        "Eight hundred hands on one thread! They're passing jokes along it. By the time they get here they're quite different jokes. And at the far end somebody has pulled back, twice, very gently. I pulled, too. A small hand, I'd say.",
    },
    {
      title: 'The Guest at the Fire',
      purpose: 'Find out who has been sitting among you for three nights.',
      giver: 'nox-sete-marcas',
      stages: [
        { kind: 'inspect-clues', target: 'places-at-the-fire', text: 'Count the places at three fires', goal: 3 },
        {
          kind: 'track-signs',
          target: 'footprints-of-light',
          text: "Follow the prints of small bare feet, they're warm",
          goal: 3,
        },
        { kind: 'interrupt-ritual', target: 'Cultista Sangrento', text: 'Stop the cultist who is calling her back' },
      ],
      accept:
        "We're forty-one. There are forty-two bowls. I've said nothing, I'm a scout, I count everything, and mostly I keep it to myself. She sits beside whoever's crying. Nobody remembers her later, only that it got better. I want to know who we are giving soup to.",
      reveal: "The snow's melted in the prints, and in each there's a flower. A small one. White.",
      complete:
        "So it's his daughter. Íris. She isn't dead, and she isn't alive, she's 'before', like everything here. He's holding her between two breaths, and when he sleeps she goes for a walk. I've asked her whether she'd like to wake up. She said: 'Only if the others may, too.'",
    },
    {
      title: 'Letters That Arrived',
      purpose: 'Bring a father his post.',
      giver: 'noxa-da-centelha',
      stages: [
        {
          kind: 'discover-shortcut',
          target: 'dream-gate',
          text: "Find the gate that's only there when you don't look",
        },
        {
          kind: 'collect-quest-wallet',
          target: 'Mensageiro das Sombras',
          text: 'Get the letter back from the shadow knight who kept it',
        },
        { kind: 'lore-resolution', target: 'letter-from-brumapedra', text: "Read it, since it's already open" },
        {
          kind: 'guardian-resolution',
          target: 'Porteiro das Trevas',
          text: 'Get past the doorman of the dark, and leave the letter',
        },
      ],
      accept:
        "There's a letter on its way, from a girl in Brumapedra. 'Lantern House, Bastion, last street before the snow.' It's been here for a week. His people keep back whatever could make him doubt. They're fond of him. That's the dreadful thing about it, they only want it to stop hurting him.",
      reveal:
        "'Dear Mister Aldemar. Thank you for the breath. I'd like to give it back, but I'm using it. Can one share it? Come and see us when you've stopped.'",
      complete:
        "You pushed it under his door. And? A light went on? And then? ...and then it stayed on. Good. One can't do more with a letter. Now come, Sigrid's calling, something's wrong with the sky.",
    },
    {
      title: 'The Lid',
      purpose: 'Slow the covering of the sun, stone by stone.',
      giver: 'sigrid-aurora',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'lid-towers',
          text: 'Find the three towers from which the lid is being drawn',
          goal: 3,
        },
        {
          kind: 'activate-sequence',
          target: 'tower-winches',
          text: 'Jam the three winches, one after the other',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: 'Cavaleiro das Sombras Sem Rosto',
          text: 'Defeat the faceless knight at the last winch',
        },
        {
          kind: 'defend-anchor',
          target: 'signal-hills',
          text: "Show a light on both hills, so that they know you're alive",
          goal: 2,
        },
      ],
      accept:
        "Look up. That isn't a cloud, a cloud has no chisel marks. Twenty lids, put together, and it's closing like an eye. There are three winches. If they jam, we've another day. I've never asked for a day as a present before. I'd like one.",
      reveal:
        'It grinds. It has stopped! There, a crack of light, as wide as a finger. The whole camp is standing in it, one behind the other.',
      complete:
        "One day. I've divided it up. Half an hour for sleeping, ten minutes for my mother, she'll get a letter, and the rest for you. You've come all the way from that ford, haven't you? With the same sword?",
    },
    {
      title: 'The Tenth Light',
      purpose: 'Finish what began with a scroll and a small spark at a ford.',
      giver: 'noxa-da-centelha',
      stages: [
        {
          kind: 'prepare-civilians',
          target: 'camp',
          text: 'Ask three people in the camp for a light from home',
          goal: 3,
        },
        { kind: 'system-tutorial', lesson: 'Como aprimorar a arma até +10', text: 'Enhance a worn piece to +10' },
        {
          kind: 'guardian-resolution',
          target: 'Mãe das Trevas Paradas',
          text: "Defeat the stillness that guards the bastion's bridge",
        },
      ],
      accept:
        "Nobody's ever seen ten lights on one blade. In the old books it always says 'and the tenth', and then the page ends. I think I know why. You can't do the tenth alone. Go through the camp. Ask. Everyone has brought something from home that's burning.",
      revealAt: 1,
      reveal:
        "A pipe. A night light. The stump of a candle from Pedra-Vela, Gaspar has sent it, it's purple. Now hold still.",
      complete:
        "Ten. And it isn't bright at all. It's like a window, when you're coming home and someone's still up. Cross the bridge. My sister Auriel guards the last spark, right before his door. He's left it to her. I believe that he wanted somebody to be there.",
    },
    {
      title: 'Ten to Six',
      purpose: 'Talk a clock into taking one step.',
      giver: 'nox-sete-marcas',
      stages: [
        { kind: 'repair-public-anchor', target: 'camp-clock', text: 'Oil two wheels of the camp clock', goal: 2 },
        { kind: 'talk', target: 'sigrid-aurora', text: "Ask Sigrid to look away, it's shy" },
      ],
      accept: "It's been standing at ten to, out of sympathy.",
      reveal: "It's trembling. Go on. Go on.",
      answer: "I've stared down a troll, and now I'm to turn my back on a clock; very well, but tell it to hurry.",
      complete: "Nine minutes to! Somebody's shaved, to celebrate.",
    },
    {
      title: 'Orders for the Veil',
      purpose: 'Three things to be done today, whatever today is.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-night-silk',
          text: 'Deliver night silk at the notice board',
          goal: 3,
        },
        { kind: 'certify-network', target: 'candles', text: 'Compare two hour candles', goal: 2 },
        {
          kind: 'selective-hunt',
          target: ['Espectro Madrugador', 'Espectro Madrugador'],
          sources: ['snow_wraith'],
          text: 'Send two early ghosts back to bed',
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'thread', text: 'Knot the thread at two places', goal: 2 },
        {
          kind: 'defend-random-landmark',
          target: 'camp-edges',
          text: 'Sing something at both ends of the camp',
          goal: 2,
        },
        { kind: 'gather-resource-patches', target: 'material-night-silk', text: 'Wind up night silk', goal: 3 },
      ],
      accept: "To be done before breakfast. It's always before breakfast.",
      reveal: "Somebody has yawned. That's catching, that's a good sign.",
      complete: 'Thank you. Good morning. Almost.',
    },
    {
      title: 'A Dress out of Night',
      purpose: 'Sew something for a girl who has outgrown her nightshirt by twelve years.',
      giver: 'noxa-da-centelha',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-night-silk',
          text: 'Choose the silk with the most stars in it',
          goal: 4,
        },
        { kind: 'craft-receipt', target: 'irises-dress', text: 'Have the dress sewn' },
        { kind: 'track-signs', target: 'dress-delivery', text: 'Lay it down where the flowers are', goal: 2 },
      ],
      accept: "I've guessed at the size, one always thinks that children stay small.",
      reveal: 'It has pockets, Sigrid insisted.',
      complete: "It's gone in the morning, or what we call so, and there's a flower in my shoe.",
    },
    {
      title: 'The Joke at the End of the Thread',
      purpose: 'Find out how the joke began.',
      giver: 'sigrid-aurora',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'joke-stations',
          text: 'Ask three people along the thread what they passed on',
          goal: 3,
        },
      ],
      accept: "It arrived here as 'the duck was the bishop', and everybody cried laughing.",
      revealAt: 0.5,
      reveal: "Further back there's no bishop in it yet, and here it's still a goose.",
      complete: "At the front somebody had only said 'watch your step'.",
    },
    {
      title: 'What Nox Counts at Night',
      purpose: 'Help a scout to find the end of his list.',
      giver: 'nox-sete-marcas',
      stages: [
        { kind: 'inspect-clues', target: 'list', text: 'Read the two ends of his list', goal: 2 },
        {
          kind: 'selective-hunt',
          target: ['Sombra Contadora'],
          text: 'Silence the shadow who always counts one more than he does',
        },
      ],
      accept: "I count everybody I've brought home, and there's someone who interrupts.",
      reveal: 'It ends with you, and a question mark.',
      complete: "I've crossed out the question mark, and slept like a stone.",
    },
  ],
);
