// The ossuary: what the dead loved is weighed here, and entered in a book.
import { chapter } from './chapter';

export const boneGalleries = chapter(
  'm07-galerias-do-ossario',
  ['material-grave-salt', 'Grave Salt'],
  [
    {
      title: 'Forty Spoons and a Violin',
      purpose: 'Find the store of all that was taken from the graves.',
      giver: 'ossia-da-centelha',
      stages: [
        { kind: 'track-signs', target: 'drag-marks', text: 'Follow the drag marks into the lower gallery', goal: 2 },
        {
          kind: 'collect-quest-wallet',
          target: 'Esqueleto Carregador',
          text: 'Take the waybill from the skeleton who carries the goods',
        },
        { kind: 'explore-landmarks', target: 'shelves', text: 'Look at three shelves of the store', goal: 3 },
      ],
      accept:
        'You will have heard about the weighing. I see only the queue. They come in from the glade, they give something away at a desk, and they leave much lighter. I have lived among bones for forty years, and it is the first time that I have felt sorry for them.',
      revealAt: 2.5,
      reveal: "Spoons, buttons, a violin. Each with a tag. 'Love, eleven ounces.' Who can read such a scale?",
      complete:
        'Shelves up to the ceiling, then. And at the end of each a glass, and in the glass a glimmer. So that is it. They press the light out of the things that people were fond of. There is a spark in everything, if someone held it long enough.',
    },
    {
      title: 'The Book of Ribs',
      purpose: 'Bring the bone rolls to safety, before they are altered.',
      giver: 'frei-tome',
      stages: [
        { kind: 'reconstruct-evidence', target: 'bone-rolls', text: 'Sort the three scattered bone rolls', goal: 3 },
        { kind: 'deliver', target: 'rita-das-lanternas', text: 'Have Rita hide them among her lamp wicks' },
        {
          kind: 'selective-hunt',
          target: ['Osso Solto', 'Osso Duro', 'Osso Ofendido'],
          text: 'Teach the loose bones to lie still',
          goal: 3,
        },
      ],
      accept:
        'I keep the rolls. Who lies where, with how many ribs. A dull office, and I was very happy in it. Now someone has been writing in them, in gold. He adds the dead up. He has got a total, and he wants a larger one.',
      revealAt: 1,
      reveal:
        "Here, in the margin: 'Noon requires twenty sparks or nine hundred thousand hearts.' He has worked it out both ways. The man is thorough.",
      answer:
        'Bones, in writing, in my good wick drawer? Give them here. Whoever wants them must buy a lamp first, and I can talk about lamps until a man forgets what he came for.',
      complete:
        "Hidden among the wicks, good, nobody looks at a wick. If he has the sparks he won't need the hearts. That must be what he calls mercy. I shall lie awake over that sum.",
    },
    {
      title: 'A Thumb on the Scale',
      purpose: 'Put the great scale out of order.',
      giver: 'frei-tome',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-grave-salt',
          text: 'Scrape grave salt from the vaults',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r2', text: 'Have it ground fine in the workshop' },
        {
          kind: 'activate-sequence',
          target: 'scale-pans',
          text: 'Strew salt on the three pans of the great scale',
          goal: 3,
        },
        {
          kind: 'survive-zone',
          target: 'great-scale',
          guardian: 'Esqueleto Contador',
          text: 'Stay by the scale until it has lost its balance',
          goal: 30,
        },
      ],
      accept:
        'I cannot fight. But I can falsify a measurement. Salt weighs nothing here, and it draws the damp, and by tomorrow every pan will be a quarter ounce off. He will go mad. I know, because I would.',
      revealAt: 2,
      reveal: 'A sprinkle. Not a spoonful! Anyone can make a scale wrong, the art lies in making it doubt.',
      complete:
        'It tips to the left and sighs. The queue has broken up, they are taking their spoons and going home. One has left me hers. Fourteen ounces, said the tag. I have torn it off.',
    },
    {
      title: 'Rita Sees Something Move',
      purpose: 'Light the galleries that have been dark since the builders left.',
      giver: 'rita-das-lanternas',
      stages: [
        { kind: 'inspect-service-stations', target: 'lamp-niches', text: 'Check three old lamp niches', goal: 3 },
        { kind: 'repair-public-anchor', target: 'lamp-chain', text: 'Mend the chain of the great lamp' },
        { kind: 'salvage-receipt', target: 'lamp-chain-links', text: 'Salvage the spare links in the workshop' },
        {
          kind: 'guardian-resolution',
          target: 'Golem de Costelas',
          text: 'Break the golem of ribs that the light has woken',
        },
      ],
      accept:
        'I sell lamps to people in the dark, that is not a business, that is a duty. The old gallery has not seen a flame for ninety years. I held one in, and something at the far end got up and straightened its back. It took a long time. It has a lot of back.',
      revealAt: 2,
      reveal: 'Up she goes. My word, what a ceiling. Are those all... yes. Those are all knees.',
      complete:
        'He was part of the architecture! I have hung a lamp where he stood. And behind him there is a door with snow on the threshold. Snow, in here. It comes from the mountains, from Brumapedra.',
    },
    {
      title: 'The Polite Thief',
      purpose: 'Meet the man with the small, clean hands.',
      giver: 'ossia-da-centelha',
      stages: [
        { kind: 'inspect-clues', target: 'tea-cups', text: 'Touch the two cups that are still warm', goal: 2 },
        { kind: 'discover-shortcut', target: 'clerks-door', text: "Find the clerk's door behind the shelves" },
        {
          kind: 'selective-hunt',
          target: 'Espectro do Escrivão',
          text: "Defeat the clerk's ghost, who will not leave his desk",
        },
      ],
      accept:
        "Someone has been drinking tea among my bones. Two cups. One was for me, with a note: 'I regret the disturbance.' I have been robbed by rougher people, and it hurt less. Find his desk.",
      reveal: 'Everything at right angles. And a picture of a town under snow, with every window painted yellow.',
      complete:
        "He was dead himself! One of Aldemar's own, frozen at his desk, and he went on working. He told you that his lord is not cruel. I believe it. I only wish that somebody would tell me what to do with such a man.",
    },
    {
      title: 'A Heart, Nine Hundred Thousand Ounces',
      purpose: 'Stop the thing that was made out of all that was weighed.',
      giver: 'frei-tome',
      stages: [
        { kind: 'lore-resolution', target: 'total', text: 'Find the last line of the golden sum' },
        { kind: 'defend-anchor', target: 'exits', text: 'Keep both ways out open for the dead', goal: 2 },
        {
          kind: 'interrupt-ritual',
          target: 'Acólito da Balança',
          text: 'Stop the acolyte who is pouring the glasses together',
        },
        {
          kind: 'guardian-resolution',
          target: 'Colosso dos Ossos Amados',
          text: 'Take the colossus of beloved bones apart',
        },
      ],
      accept:
        "They have poured it together. All the glasses. It has a heart now, and it does not know whose. It is calling everybody by their pet names. I have been 'little bean' to two people in this world, and it knew.",
      revealAt: 1,
      reveal:
        'There stands the total. He was three short. Three! He could have taken them from the village, and he did not.',
      complete:
        'It thanked you, I heard it, in forty voices. The sparks are no longer here: they went up, through the snow door, to the fortress. A fortress has walls, and a commander. So how did they get in? Ask him. And look at his hands.',
    },
    {
      title: 'The Violin Plays at Eight',
      purpose: 'Find the owner of a violin that nobody dares to tag.',
      giver: 'rita-das-lanternas',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'listeners',
          text: 'Carry the violin past two groups of the dead',
          goal: 2,
        },
        { kind: 'talk', target: 'frei-tome', text: 'Ask Tomé why he is blushing' },
      ],
      accept: "It is in tune, so its owner can't have been gone long.",
      reveal: 'Every skull turned towards Frei Tomé.',
      answer: 'I had so hoped that it would stay lost, I was in the middle of a very difficult bar.',
      complete: 'He plays at eight, and he plays badly, and the galleries are full.',
    },
    {
      title: 'Orders for the Galleries',
      purpose: 'Three things to be done among the shelves.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-grave-salt',
          text: 'Deliver grave salt at the notice board',
          goal: 2,
        },
        { kind: 'inspect-service-stations', target: 'lamps', text: 'Trim two lamps', goal: 2 },
        { kind: 'reconstruct-evidence', target: 'mixed-bones', text: 'Sort two heaps of mixed bones', goal: 2 },
        {
          kind: 'selective-hunt',
          target: ['Rato Roedor de Tíbias', 'Rato Surdo'],
          sources: ['crypt_rat'],
          text: 'Chase the rats from the rolls',
          goal: 2,
        },
        { kind: 'track-signs', target: 'strays', text: 'Lead a stray skeleton back by its own prints', goal: 2 },
        { kind: 'repair-public-anchor', target: 'shelves', text: 'Prop up two shelves', goal: 2 },
      ],
      accept: 'The galleries ask for order, in the humble sense.',
      reveal: 'Left femur, right femur, umbrella.',
      complete: 'All accounted for, and the umbrella is yours.',
    },
    {
      title: 'Love, Eleven Ounces',
      purpose: 'Return a button to the coat that it came from.',
      giver: 'ossia-da-centelha',
      stages: [{ kind: 'reconstruct-evidence', target: 'coats', text: 'Try the button on three old coats', goal: 3 }],
      accept: "I found it in my pocket with a tag on, and it is not mine, and I can't throw it away.",
      reveal: "Blue thread, and a child's stitches.",
      complete: 'It fits the smallest coat in the gallery, so I sewed it on double.',
    },
    {
      title: 'Tomé Miscounts',
      purpose: 'Settle whether the third vault holds one skeleton too many.',
      giver: 'frei-tome',
      stages: [
        { kind: 'certify-network', target: 'third-vault', text: 'Count the third vault twice', goal: 2 },
        { kind: 'selective-hunt', target: ['Esqueleto Convidado'], text: 'Show the extra guest out' },
      ],
      accept: 'Three hundred and six, then seven, then six again, whenever I turn round.',
      reveal: 'That one is holding his breath, and he has no lungs.',
      complete: 'He only wanted company; he may come on Thursdays.',
    },
    {
      title: 'Salt for the Lamps',
      purpose: "Give Rita's flames their colour back.",
      giver: 'rita-das-lanternas',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-grave-salt',
          text: 'Scrape green, white and red salt',
          goal: 3,
        },
        { kind: 'deliver', target: 'ossia-da-centelha', text: 'Bring Ossia the first coloured lamp' },
      ],
      accept: 'Grey light for grey bones, I have had enough of it.',
      reveal: 'Green for the corridor, white for the desk, red for me.',
      answer: "Green, like the sweets at a fair; forty years among bones, and all at once I'm seven again.",
      complete: 'Ossia says that it looks like a fair, and she has put it by her bed.',
    },
  ],
);
