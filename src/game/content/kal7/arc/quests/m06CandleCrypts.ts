// The crypts: a candle for everyone who ever died here, and somebody is blowing them out.
import { chapter } from './chapter';

export const candleCrypts = chapter(
  'm06-criptas-de-pedra-vela',
  ['material-tallow-stone', 'Tallow Stone'],
  [
    {
      title: 'Ten Thousand Candles Less One',
      purpose: 'Find the first candle that went out, and whose it was.',
      giver: 'vela-da-centelha',
      stages: [
        { kind: 'certify-network', target: 'candle-rows', text: 'Count the burning candles in three niches', goal: 3 },
        { kind: 'inspect-clues', target: 'cold-wicks', text: 'Touch the two wicks that are still warm', goal: 2 },
        {
          kind: 'selective-hunt',
          target: ['Espectro de Vela', 'Espectro sem Nome'],
          sources: ['candle_wraith'],
          text: 'Quiet the ghosts whose candles are out',
          goal: 2,
        },
      ],
      accept:
        'One for each of them, and I know them by heart, I had nothing else to do as a child. Yesterday there was a hole in the third row. Today there are holes in my sleep. Count with me, please. I keep stopping at the same place.',
      reveal:
        'This wick was pinched with two wet fingers. That is how you put out a candle which you mean to light again.',
      complete:
        "It was Isabel Pedra-Vela's, who built the first stair. She had been quiet for three hundred years. They start with those who know the way down. Oh, that is clever, and I hate it.",
    },
    {
      title: "The Chandler's Caravan",
      purpose: 'Bring wax and wick down the long stair before the next row goes dark.',
      giver: 'dona-brites',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-tallow-stone',
          text: 'Chip tallow stone from the walls',
          goal: 3,
        },
        {
          kind: 'escort-entity',
          target: 'Aprendiz Gaspar',
          text: 'Walk Gaspar and his wax down the long stair',
          goal: 3,
        },
        { kind: 'repair-public-anchor', target: 'wick-frames', text: 'Set two wick frames upright', goal: 2 },
      ],
      accept:
        'I make four hundred candles a week, and my apprentice Gaspar carries them down. Yesterday he came back up without them, and without his voice. He will go again, he says. Writes. Go with him, and carry the heavy end.',
      revealAt: 1,
      reveal: 'He has started to hum. That is more than he has said since yesterday. Do not stop him.',
      complete:
        "Four hundred burning, and Gaspar talks again, and can't be made to stop. He says that they were soldiers once. That they wear half a sun on their shields, and apologise to every candle.",
    },
    {
      title: 'A Tear of the Dawn',
      purpose: 'Receive the blessing that the crypt gives to those who stay.',
      giver: 'vela-da-centelha',
      stages: [
        { kind: 'defend-anchor', target: 'vigil', text: 'Keep vigil at the first and at the last candle', goal: 2 },
        {
          kind: 'system-tutorial',
          lesson: 'Receber a Bênção',
          text: 'Bless a worn piece with a Dawn Tear, and choose its lines',
        },
        {
          kind: 'lore-resolution',
          target: 'blessing-stone',
          text: 'Read the names of all who were blessed before you',
        },
      ],
      grants: { items: [{ itemId: 'dawnTear', quantity: 2, binding: 'character', grantId: 'm06-q03-dawn-tears' }] },
      accept:
        'The moon writes two lines, you know that from my sister. The dawn writes three, but smaller. It has never seen this place, and it cries a little when it hears of us. We catch that. It is a sad craft, but it holds.',
      revealAt: 1,
      reveal: "Don't hurry. A tear looks for the place where you are most likely to be hit.",
      complete:
        "Look at the stone. The last name before yours is Aldemar. 'Aldemar Meio-Dia, keeper of the lantern in the north. He came on foot, to ask for one spark.' And beneath it, in another hand: 'Refused.'",
    },
    {
      title: 'One Spark for the North',
      purpose: 'Find out who refused, and what it cost.',
      giver: 'nuno-coveiro',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'council-tombs',
          text: 'Visit the three tombs of the old council',
          goal: 3,
        },
        {
          kind: 'reconstruct-evidence',
          target: 'council-minutes',
          text: 'Put the torn minutes of the council together',
          goal: 2,
        },
        {
          kind: 'inspect-and-resolve-elite',
          target: 'Conselheiro Sepulcral',
          text: 'Question the councillor who would not stay buried',
        },
        { kind: 'talk', target: 'vela-da-centelha', text: 'Tell Vela, gently' },
      ],
      accept:
        "A gravedigger hears everything, only late. Twelve winters ago a man asked the council for one spark, since his city's had gone out. They voted. I have dug for five of them since, and not one lies still. Go and find out why.",
      revealAt: 2,
      reveal:
        "Seven against, none for. 'Let the north keep its own fires.' And then someone drew a flower in the margin, out of boredom.",
      answer:
        "I was six. I carried in their tea that evening, and a man stood in the doorway with snow on his shoulders, and he smiled at me. I thought that he was waiting for somebody. I've lit a candle for each of those seven since, and none for his town.",
      complete:
        'A whole city, and it froze. Twelve winters scratched into the wall of that rift. He has a reason, then. I wish he had not. It was so much simpler to hit someone without one.',
    },
    {
      title: 'Wax Runs Uphill',
      purpose: 'Stop the snuffers on the great stair.',
      giver: 'nuno-coveiro',
      stages: [
        { kind: 'track-signs', target: 'wax-trail', text: 'Follow the trail of wax up the great stair', goal: 3 },
        {
          kind: 'interrupt-ritual',
          target: 'Sacerdote Apagador',
          text: 'Stop the priest who is snuffing a whole row at once',
        },
        {
          kind: 'guardian-resolution',
          target: 'Cavaleiro da Cripta Negra',
          text: 'Defeat the knight who carries the black candle',
        },
      ],
      accept:
        'My wheelbarrow has a good nose for wax, it sticks. There is a trail on the great stair, and it goes up. No wax that I know runs uphill. So something is being carried out, and it is dripping.',
      reveal:
        'He collects the light in a black candle, and every flame that he takes has a face in it for a moment. I have seen my mother.',
      complete:
        'When it broke they all flew out, like starlings. Each found its own wick, all but the spark itself. That one is gone. Through the wall, into the galleries next door, where the bones are kept.',
    },
    {
      title: 'The Candle Nobody Lit',
      purpose: 'Face the first of the dead at the bottom of the crypt.',
      giver: 'vela-da-centelha',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-tallow-stone',
          text: 'Bring tallow stone for one new candle',
          goal: 4,
        },
        { kind: 'craft-receipt', target: 'isabels-candle', text: 'Have the candle poured in the workshop' },
        { kind: 'activate-sequence', target: 'stair-of-names', text: 'Light the way down, name by name', goal: 3 },
        { kind: 'guardian-resolution', target: 'Isabel, a Primeira Morta', text: 'Bring Isabel back to her rest' },
      ],
      accept:
        'Isabel is awake, and she has begun to dig up her own stair. If it falls in, ten thousand people are buried twice. I do not want her beaten. I want her comforted. But I fear that you will have to beat her first.',
      revealAt: 2,
      reveal: "Say the names as you light them. Loud. She taught them to my grandmother's grandmother.",
      complete:
        "She blew on her candle, you know, to try it, and it stayed. She laughed. Take the door that the thieves have made into the galleries. My sister Ossia writes that somebody is weighing bones there. She underlined 'weighing' three times.",
    },
    {
      title: 'Gaspar Has a Theory',
      purpose: "Test an apprentice's idea that ghosts dislike purple.",
      giver: 'dona-brites',
      stages: [
        { kind: 'activate-sequence', target: 'purple-candles', text: 'Light the purple candles at two doors', goal: 2 },
      ],
      accept: 'He has coloured forty candles purple, and I have told him that you would take the blame.',
      reveal: 'It stopped, it looked, and it went through the wall instead.',
      complete: 'They do dislike purple, and now he wants a rise.',
    },
    {
      title: 'Orders for the Crypts',
      purpose: 'Three things that keep ten thousand lights burning.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-tallow-stone',
          text: 'Deliver tallow stone at the notice board',
          goal: 2,
        },
        {
          kind: 'gather-resource-patches',
          target: 'material-tallow-stone',
          text: 'Chip tallow for the evening row',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Rato Come-Velas', 'Rato de Cera'],
          sources: ['crypt_rat'],
          text: 'Stop the rats who eat the candles',
          goal: 2,
        },
        { kind: 'certify-network', target: 'draughts', text: 'Hold a finger into two draughts', goal: 2 },
        {
          kind: 'defend-random-landmark',
          target: 'stair',
          text: 'Stand at the top and at the foot of the stair for a moment',
          goal: 2,
        },
        {
          kind: 'optional-elite-resolution',
          target: 'Espectro da Corrente de Ar',
          text: 'Close the door on the coldest ghost of the house',
        },
      ],
      accept: 'Sleeves up, voices down, and please no sneezing.',
      reveal: 'It flickered, but it held.',
      complete: 'All lit. The crypt thanks you in ten thousand small voices.',
    },
    {
      title: 'A Grave Too Many',
      purpose: 'Find out who lies in a grave that Nuno never dug.',
      giver: 'nuno-coveiro',
      stages: [
        { kind: 'inspect-clues', target: 'strange-grave', text: 'Examine the neat, strange grave' },
        {
          kind: 'collect-quest-wallet',
          target: 'Bandido Enterrado',
          text: 'Take his belongings from the bandit who is hiding in it',
        },
      ],
      accept: 'Forty-one I dug and forty-two there are, and this one has a breathing straw.',
      reveal: 'It coughed.',
      complete: 'A comfortable hideout, with a pillow; I shall keep the pillow.',
    },
    {
      title: 'Light for the Living',
      purpose: 'Bring a candle to the people who live above the crypts.',
      giver: 'dona-brites',
      stages: [
        { kind: 'prepare-civilians', target: 'upper-houses', text: 'Leave a candle at three doors', goal: 3 },
        { kind: 'talk', target: 'nuno-coveiro', text: 'Bring Nuno his, he would never ask' },
      ],
      accept: 'We light ten thousand for the dead, and the baker sits in the dark.',
      reveal: 'The third door opened a crack, and a hand came out with a bun.',
      answer: 'For me? I only put them to bed, nobody lights anything for the man with the shovel.',
      complete: 'Nuno blew his nose, and said that it was the smoke.',
    },
    {
      title: 'The Organ in the Rock',
      purpose: 'Make the wind in the crypt play something else.',
      giver: 'vela-da-centelha',
      stages: [
        { kind: 'discover-shortcut', target: 'bellows-shaft', text: 'Find the shaft where the wind gets in' },
        { kind: 'repair-public-anchor', target: 'wind-flaps', text: 'Mend the two wooden flaps', goal: 2 },
      ],
      accept: 'The wind has played the same funeral march since I was four.',
      reveal: 'If you close this one by a third... oh.',
      complete: 'A waltz, in a crypt; some of them are tapping.',
    },
  ],
);
