// The mangrove: everything here lives by holding on to something else.
import { chapter } from './chapter';

export const leechMangrove = chapter(
  'm11-mangue-das-sanguessugas',
  ['material-mangrove-root', 'Mangrove Root'],
  [
    {
      title: 'Ada Does Not Wait',
      purpose: 'Catch up with a lamplighter who has gone ahead alone.',
      giver: 'tiao-raizeiro',
      stages: [
        {
          kind: 'track-signs',
          target: 'adas-lamps',
          text: 'Follow the small lamps that Ada has hung in the roots',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Homem-Sanguessuga da Lama', 'Homem-Sanguessuga da Lama'],
          sources: ['marsh_leechman'],
          text: 'Drive the leech folk off her trail',
          goal: 2,
        },
        { kind: 'talk', target: 'ada-lumen', text: 'Tell Ada that her sister said: wait' },
      ],
      accept:
        "Small, loud, a lantern on a stick? Came by yesterday. I said: girl, the roots close after dark. She said that in that case she'd have to hurry. She's hung a light on every tenth tree. Quick, before they're eaten.",
      revealAt: 1,
      reveal:
        "They don't hurt the lamps, look. They sit round them in a ring. I've cut roots here for forty years, and I have never seen them sit.",
      answer:
        "I did wait! I waited for an hour, and then I'd run out of waiting. Come here, and be quiet. Do you see the black water in there, without a ripple on it? Seven barges went in, and even the frogs won't talk about it.",
      complete:
        "She said 'I did wait, I waited for an hour'? That's a Lumen. They say that the eldest was born early, too. So the barges are lying further in, in the still water. And something is lying on top of them.",
    },
    {
      title: 'Bled White',
      purpose: 'Save the barge crews, who were not asked either.',
      giver: 'naia-curandeira',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-mangrove-root',
          text: 'Cut bitter root against the bleeding',
          goal: 3,
        },
        { kind: 'prepare-civilians', target: 'bargemen', text: 'Bind up three of the bargemen', goal: 3 },
        { kind: 'collect-quest-wallet', target: 'Sanguessuga da Lama Funda', text: 'Take back the medicine chest' },
        {
          kind: 'guardian-resolution',
          target: 'Capitão das Barcaças',
          text: 'Deal with the captain who left them to the leeches',
        },
        { kind: 'talk', target: 'tiao-raizeiro', text: 'Ask Tião for a dry place to lay them' },
      ],
      accept:
        "Enemies, you say. I see eleven pale boys who want their mothers. The Order hired them for a week, and then left them to the leeches as payment. Go and get me root. And stop looking at me like that, I'd bandage him too.",
      revealAt: 1,
      reveal: "It burns, yes. That's how you can tell that you're still in there.",
      answer:
        "Dry? In a mangrove? There's my hut. It's one plank wide and smells of me, but eleven thin boys will fit in, if they take turns breathing. Tell Naia that I'll sleep on the roof. I've been meaning to look at the stars.",
      complete:
        "All eleven. One of them told me what he had carried: a sun in pieces. They take the sparks from the barges and load them on a ship, in Porto dos Juncos. She's called the Boa Aurora, the Good Dawn. They have a sense of humour, or they haven't any.",
    },
    {
      title: 'The Still Water',
      purpose: 'Reach the sunken barges, and look into their holds.',
      giver: 'ada-lumen',
      stages: [
        { kind: 'discover-shortcut', target: 'root-tunnel', text: 'Squeeze through the root tunnel' },
        { kind: 'inspect-clues', target: 'barge-holds', text: 'Look into three holds', goal: 3 },
        {
          kind: 'survive-zone',
          target: 'barge-deck',
          guardian: 'Caranguejo Come-Quilha',
          text: 'Stay on deck until Ada has drawn everything',
          goal: 30,
        },
      ],
      accept:
        "There are seven of them, side by side, very tidy. I could get in, but not out again, I have tried, I lost a shoe. You're bigger. No, that's bad. You're stronger. I'll draw, you look, and if anything comes up, say so calmly.",
      reveal:
        "Straw, and hollows in the straw. Seven round ones. And a child's drawing at each, of a yellow house. They've all got the same street.",
      complete:
        "Look at my drawings. The seventh hollow is smaller. It can't have been a spark, it was something that somebody carried in his arms. I was calm, wasn't I? You were not calm. You said 'crab' quite loudly.",
    },
    {
      title: 'The Ring of Leeches',
      purpose: 'Find out why the leech folk sit round a lamp.',
      giver: 'tiao-raizeiro',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'leech-rings',
          text: 'Watch three of their circles from a distance',
          goal: 3,
        },
        {
          kind: 'activate-sequence',
          target: 'gift-lamps',
          text: 'Set down three lamps, and step back each time',
          goal: 3,
        },
        {
          kind: 'inspect-and-resolve-elite',
          target: 'Acólito do Sangue Morno',
          text: 'Unmask the stranger who preaches to them',
        },
      ],
      accept:
        "I've fought them all my life, because my father did. And now they are sitting there, with a lamp, like children at a story. I'm sixty-three. I would like to know before I'm sixty-four.",
      reveal: "They're cold. That's all it is. That's why they bite. We're warm.",
      complete:
        'A preacher, with a hot brick under his robe! He had told them that a warm god was coming, if they only guarded the barges. Forty years, and all that it would have taken was a stove. I need to sit down.',
    },
    {
      title: 'The Seventh Light',
      purpose: 'Carry your weapon past the point where most have stopped.',
      giver: 'naia-curandeira',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-mangrove-root',
          text: 'Gather root that has grown round iron',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r3', text: 'Have the iron drawn out of it' },
        { kind: 'system-tutorial', lesson: 'Como aprimorar a arma até +7', text: 'Enhance a worn piece to +7' },
      ],
      accept:
        "I'm no smith. But I know about things that break and go on. You are going to meet the Mother, and a blade with six lights will only tickle her. Take good iron, take what I've put by for you, and don't let your hand shake. If it does, breathe out.",
      reveal:
        "The root grew round the nail and never complained. And the nail never rusted. There's a lesson in that, but I'm too tired for it.",
      complete:
        "Seven! It's warm, feel it. Take care that you don't stroke any leeches with it, they'll move in with you.",
    },
    {
      title: 'Mother of Leeches',
      purpose: 'Make the Mother let go of the barges, and of her children.',
      giver: 'ada-lumen',
      stages: [
        { kind: 'repair-public-anchor', target: 'stoves', text: 'Light two iron stoves for the leech folk', goal: 2 },
        {
          kind: 'defend-anchor',
          target: 'way-out',
          text: 'Keep both ways out open, so that they can go to the stoves',
          goal: 2,
        },
        { kind: 'guardian-resolution', target: 'Serpe-Mãe das Sanguessugas', text: 'Fight the Mother of Leeches' },
      ],
      accept:
        "Here's my plan. Stoves, here and here. The little ones go to the warm. The Mother is left alone, and then you go in. I have drawn it. That's you, with the sword. I've given you a better nose.",
      revealAt: 1,
      reveal: "They're going! One has brought its blanket. Where does a leech get a blanket?",
      complete:
        "She isn't dead, only quite flat. Tião has promised her a stove of her own, and he blushed. The water's free as far as the harbour now. I'm coming along! No? Then at least take the drawing. And tell the harbour master that he owes me a shoe.",
    },
    {
      title: "Ada's Other Shoe",
      purpose: 'Find a left shoe, size small.',
      giver: 'ada-lumen',
      stages: [
        { kind: 'discover-shortcut', target: 'shoe-mud', text: 'Feel about in the mud of the root tunnel' },
        { kind: 'selective-hunt', target: ['Caranguejo de Sapato'], text: 'Catch the crab who lives in it' },
      ],
      accept: "One shoe is not half of a pair, it's none.",
      reveal: 'It has a crab in it, with a certain air of ownership.',
      complete: "I've left it to him, he has furnished it; we're making me new ones.",
    },
    {
      title: 'Orders for the Mangrove',
      purpose: 'Three things to be done before the tide turns.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-mangrove-root',
          text: 'Deliver mangrove root at the notice board',
          goal: 2,
        },
        { kind: 'activate-sequence', target: 'stoves', text: 'Put wood into the three leech stoves', goal: 3 },
        { kind: 'repair-public-anchor', target: 'rope-bridge', text: 'Tighten two rope bridges', goal: 2 },
        {
          kind: 'selective-hunt',
          target: ['Caranguejo Beliscão', 'Caranguejo Zangado'],
          text: 'Clear the crabs from the landing',
          goal: 2,
        },
        {
          kind: 'gather-resource-patches',
          target: 'material-mangrove-root',
          text: 'Cut bitter root for Naia',
          goal: 3,
        },
        { kind: 'inspect-clues', target: 'tide-marks', text: 'Read two tide marks', goal: 2 },
      ],
      accept: 'The tide does not read notices, so we ask you instead.',
      reveal: "Up to the knee. It's only just started.",
      complete: 'High and dry, which is high praise here.',
    },
    {
      title: 'Eleven Pale Boys',
      purpose: 'See the hired bargemen to the road home.',
      giver: 'naia-curandeira',
      stages: [
        {
          kind: 'escort-entity',
          target: 'Barqueiro Pálido',
          text: "Walk with the weakest of them, he'll set the pace",
          goal: 2,
        },
      ],
      accept: "They can stand, they can walk, and they daren't.",
      reveal: 'He told a joke, a bad one, and I could have hugged him.',
      complete: 'Ten went home, and one has stayed to learn bandaging.',
    },
    {
      title: 'A Stove for Two',
      purpose: 'Build an iron stove fit for a very large lady.',
      giver: 'tiao-raizeiro',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-mangrove-root',
          text: 'Gather root that burns slowly',
          goal: 4,
        },
        { kind: 'craft-receipt', target: 'mothers-stove', text: 'Have the stove put together' },
        { kind: 'deliver', target: 'ada-lumen', text: 'Have Ada paint flowers on it' },
      ],
      accept: "I promised her one, and I'm a man of my word, and besides, she has fine eyes.",
      reveal: 'It weighs as much as I do, and has a better figure.',
      answer: "Roses, no, leeches with roses, she'll want to find herself in it.",
      complete: 'She has wound herself round it and purred, if that was a purr.',
    },
    {
      title: 'The Root That Remembers',
      purpose: 'Ask the oldest mangrove how high the sea will come.',
      giver: 'tiao-raizeiro',
      stages: [
        { kind: 'lore-resolution', target: 'oldest-root', text: 'Put your ear to the oldest root' },
        { kind: 'certify-network', target: 'water-marks', text: 'Compare its answer with two water marks', goal: 2 },
      ],
      accept: 'It has never been wrong, it has merely never been in a hurry.',
      reveal: "It says 'hm'.",
      complete: "'Hm' is good, last time it said 'oh'.",
    },
  ],
);
