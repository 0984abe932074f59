// The glade: the ground has torn open, and the dead come up to see what the noise is.
import { chapter } from './chapter';

export const riftGlade = chapter(
  'm05-clareira-da-fenda',
  ['material-dusk-resin', 'Dusk Resin'],
  [
    {
      title: 'They Only Want to Look',
      purpose: 'Lead the curious dead away from the living, and find the edge of the rift.',
      giver: 'calen-sete-marcas',
      stages: [
        { kind: 'travel', target: 'rift-edge', text: 'Go up to the edge of the rift' },
        {
          kind: 'reconstruct-evidence',
          target: 'open-graves',
          text: 'Look into the two graves that opened from below',
          goal: 2,
        },
        {
          kind: 'selective-hunt',
          target: ['Esqueleto Curioso', 'Esqueleto Perdido', 'Esqueleto Furioso'],
          text: 'Lay three of the dead down again',
          goal: 3,
        },
      ],
      accept:
        'Keep your voice down. They are not angry, most of them. They come up, they look at the sky, they look at us, and they stay. But there are more of them each evening, and some have begun to ask for their things back.',
      reveal:
        "This one was buried with a spoon, and it has gone. So has the coin from under that one's tongue. Someone has been here before us, with small, clean hands.",
      complete:
        'So it tore in one night, from the hill city to here, like cloth. Calia says that it follows the seals, as a crack follows the holes in a stamp sheet. Then I know which way it will run. I have marked it. I am sorry that I could draw it so straight.',
    },
    {
      title: 'A Spark with a Cough',
      purpose: "Bring the glade's spark through the night.",
      giver: 'calia-da-centelha',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-dusk-resin',
          text: 'Tap the black pines for resin',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r1', text: 'Have the resin boiled down in the workshop' },
        { kind: 'activate-sequence', target: 'spark-bowls', text: 'Feed the three bowls round the spark', goal: 3 },
        {
          kind: 'survive-zone',
          target: 'spark-stone',
          guardian: 'Espectro Apaga-Velas',
          text: 'Sit up with the spark, whoever comes to blow it out',
          goal: 30,
        },
      ],
      accept:
        'Hear that? It splutters. It has breathed grave air for a week. My sisters have sent good advice from five maps away, and what I need is resin, and someone who does not fall asleep.',
      reveal:
        'Slowly, and clockwise. It is eating. Now watch the trees. Whatever blew on it last night used to be a person, and will try again.',
      complete:
        'Morning, and we both have eyebrows, more or less. That ghost had a snuffer in its hand. A silver one, with a half sun on it. Who gives a ghost a tool?',
    },
    {
      title: 'Moonwork',
      purpose: 'Let the moon write on your armour what the dead can read.',
      giver: 'calia-da-centelha',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'moon-pools',
          text: 'Find the two pools that keep the moon by day',
          goal: 2,
        },
        {
          kind: 'system-tutorial',
          lesson: 'Usar Selo Lunar e encantamento',
          text: 'Enchant a worn piece with a Lunar Seal, and choose its lines',
        },
        { kind: 'talk', target: 'frei-anselmo', text: 'Let Frei Anselmo read to you what you are wearing' },
      ],
      grants: { items: [{ itemId: 'lunarSeal', quantity: 2, binding: 'character', grantId: 'm05-q03-lunar-seals' }] },
      accept:
        'The dead do not see steel. They see what is written on it. A Lunar Seal gives a piece two lines, and you may keep the old ones if the new ones disappoint you. The moon is patient. More patient than I am.',
      revealAt: 1,
      reveal: 'Hold the piece over the water and breathe out. There. Now it has something to say for itself.',
      answer:
        "Hold still, it's small writing, and the moon is always in a hurry. 'Steadfast.' Yes, that will do. The last man who came to me in that line walked through forty of them, and two took off their hats.",
      complete:
        "'Steadfast', said Anselmo? He told my sister 'stubborn', and it was the same line. Well. Tonight they will step out of your way, at least the polite ones.",
    },
    {
      title: "The Sexton's Apprentice",
      purpose: 'Catch whoever is robbing the open graves.',
      giver: 'frei-anselmo',
      stages: [
        {
          kind: 'inspect-clues',
          target: 'small-footprints',
          text: 'Follow the small bare footprints between the graves',
          goal: 3,
        },
        {
          kind: 'collect-quest-wallet',
          target: 'Rato Colecionador',
          text: 'Take the bag of grave goods from the rat who carries it',
        },
        { kind: 'deliver', target: 'calen-sete-marcas', text: 'Show Calen what the bag was packed for' },
        {
          kind: 'guardian-resolution',
          target: 'Coveiro dos Ossos Alheios',
          text: 'Stop the bone digger who sends children and rats to do his work',
        },
      ],
      accept:
        'I have buried these people, and I wrote down what they took with them. Now I sit here at night with my list, and cross things out. A spoon. A button. A love letter. Find me the scoundrel who steals love letters.',
      revealAt: 2,
      reveal:
        "It is addressed. 'To the galleries, for weighing.' So someone is weighing what the dead hold dear. Holy patience, what for?",
      answer:
        "Thimbles, letters, a child's shoe, all tied up for the road. Now look at my map: the dead don't wander, they walk after their own things, and all in one direction. Somebody is digging for the next load, down by the yews. I can hear the spade.",
      complete:
        'It is a lure, then. What they loved lies in the galleries, and so they walk there, whole villages of them, straight past the sparks, and every step on the way wears the seals thinner. That is not wickedness, that is bookkeeping.',
    },
    {
      title: 'Short Supplies, Long Shadows',
      purpose: 'Close the ring of lamps round the glade.',
      giver: 'calen-sete-marcas',
      stages: [
        {
          kind: 'escort-supply-run',
          target: 'Mula Teimosa',
          text: 'Lead the mule with the lamp oil round the glade',
          goal: 3,
        },
        {
          kind: 'certify-network',
          target: 'lamp-ring',
          text: 'Light the three lamps, and see whether each can see the next',
          goal: 3,
        },
        {
          kind: 'inspect-and-resolve-elite',
          target: 'Assombração do Poço Seco',
          text: 'Look into the dry well, and get rid of what looks back',
        },
      ],
      accept:
        'As long as lamp can see lamp, they stay inside the ring, I do not know why. Good manners. The mule has the oil, the mule has principles, and the mule will not go past the dry well.',
      reveal: 'She has stopped. Look at her ears. I believe her more than any scout.',
      complete:
        'The ring is closed, and they are sitting down along it, in rows, like at a play. They are waiting for something. Down in the rift a light has come on.',
    },
    {
      title: 'The Mouth of the Rift',
      purpose: 'Go down to the light in the rift, and put an end to it.',
      giver: 'calia-da-centelha',
      stages: [
        { kind: 'discover-shortcut', target: 'root-ladder', text: 'Find a way down along the roots' },
        {
          kind: 'lore-resolution',
          target: 'rift-wall',
          text: 'Read what is scratched into the wall of the rift',
          goal: 2,
        },
        { kind: 'guardian-resolution', target: 'Abissal da Fenda', text: 'Defeat what holds the rift open' },
      ],
      accept:
        'It is a beautiful light, and I want to go to it, and that is how I know that it is a bad one. You still have the moon on your sleeves. Go down, and do not answer if it knows your name.',
      reveal:
        "'Twelve winters', it says, again and again, all the way down. 'Twelve winters, and nobody came.' Someone scratched that with his nails.",
      complete:
        'The rift has closed to a crack, and the play is over. They are going home. Only some turned north, towards the candle crypts, with empty hands held out in front of them. My sister Vela is down there. She is the youngest of us. Hurry a little.',
    },
    {
      title: 'A Spoon Comes Home',
      purpose: 'Give an old man back what he was buried with.',
      giver: 'frei-anselmo',
      stages: [
        { kind: 'track-signs', target: 'spoon-trail', text: 'Follow the trail of dropped cutlery', goal: 2 },
        { kind: 'repair-public-anchor', target: 'old-grave', text: 'Put the spoon back, and level the grave' },
      ],
      accept: 'He was a cook, and he is standing by the soup, and it is upsetting everyone.',
      reveal: 'Two forks, a ladle, and there it lies.',
      complete: "He nodded, said 'more salt', and lay down.",
    },
    {
      title: 'Orders for the Glade',
      purpose: 'Three things that help the living and the dead to keep apart.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-dusk-resin',
          text: 'Deliver dusk resin at the notice board',
          goal: 2,
        },
        { kind: 'activate-sequence', target: 'ring-lamps', text: 'Fill the three lamps of the ring', goal: 3 },
        {
          kind: 'defend-random-landmark',
          target: 'soup-kitchen',
          text: 'Show yourself at both ends of the camp',
          goal: 2,
        },
        {
          kind: 'selective-hunt',
          target: ['Rato da Cripta', 'Esqueleto Sonâmbulo'],
          text: 'Turn back whoever has crossed the ring',
          goal: 2,
        },
        {
          kind: 'gather-resource-patches',
          target: 'material-dusk-resin',
          text: "Tap resin for tonight's lamps",
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'grave-boards', text: 'Straighten two grave boards', goal: 2 },
      ],
      accept: 'Whoever can hold a lamp or a grudge is asked to help.',
      reveal: 'A skeleton waved. One waves back.',
      complete: 'A quiet night is expected, and for once by both sides.',
    },
    {
      title: "Calen's Straight Line",
      purpose: 'Prove a scout wrong, at his own request.',
      giver: 'calen-sete-marcas',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'new-cracks',
          text: 'Look for cracks at three places off his line',
          goal: 3,
        },
      ],
      accept: 'I have drawn where the land will tear, and I would pay to be mistaken.',
      reveal: 'A hairline, here, where none should be.',
      complete: 'It bends! It bends round the village; have a drink, have two.',
    },
    {
      title: 'Resin and Feathers',
      purpose: 'Build a scarecrow that works on the dead.',
      giver: 'calia-da-centelha',
      stages: [
        { kind: 'gather-resource-patches', target: 'material-dusk-resin', text: 'Collect resin as glue', goal: 4 },
        { kind: 'craft-receipt', target: 'grave-scarecrow', text: 'Have the scarecrow made in the workshop' },
      ],
      accept: 'Crows respect straw, so what do skeletons respect?',
      reveal: 'A schoolmistress, obviously, with a pointer.',
      complete: 'They are standing in front of it in a line, by height.',
    },
    {
      title: 'The Last Dance of Ana and Rui',
      purpose: 'Let two people finish a dance that began sixty years ago.',
      giver: 'frei-anselmo',
      stages: [
        { kind: 'talk', target: 'calia-da-centelha', text: 'Ask Calia for a little light on the clearing' },
        {
          kind: 'defend-anchor',
          target: 'dance-floor',
          text: 'Keep the clearing free, first on one side, then on the other',
          goal: 2,
        },
      ],
      accept: 'She died at the harvest ball, he last week, and both are up.',
      reveal: "No music, and they don't miss a step.",
      answer:
        "Sixty years late, and all that they ask for is a little light; they shall have it, and I'll look the other way.",
      complete: 'They bowed to you, lay down, and I have put the two boards together.',
    },
  ],
);
