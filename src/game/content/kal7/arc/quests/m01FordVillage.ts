// The ford: beasts and masked raiders come down on a village that has never locked its doors.
import { chapter } from './chapter';

export const fordVillage = chapter(
  'm01-vila-do-vau',
  ['material-river-clay', 'River Clay'],
  [
    {
      title: 'Tracks in the Ford',
      purpose: 'Find out what drove the wolves down to the water in broad daylight.',
      giver: 'maela-do-vau',
      stages: [
        { kind: 'travel', target: 'west-bank', text: 'Go to the west bank, where the herd was scattered' },
        {
          kind: 'inspect-clues',
          target: 'ford-tracks',
          text: 'Look at the three trampled places along the bank',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Lobo Assustado', 'Loba Assustada', 'Lobo Manco'],
          sources: ['forest_wolf'],
          text: 'Drive the frightened wolves off the bank',
          goal: 3,
        },
      ],
      accept:
        'You came by the south road? Then you saw them: wolves, standing in the ford at noon with their tails between their legs. I want to know what a wolf is afraid of.',
      reveal:
        'These prints all lead one way, out of the hills and into the water. Nothing chased them here with teeth. They ran from a light.',
      complete:
        'Boots between the paws, then, and the reeds burnt without fire. Somebody is herding beasts at my village. Stay a while, stranger. I would rather have you on this bank than on that one.',
    },
    {
      title: 'The Shelf behind the Counter',
      purpose: 'Help Sara care for the wounded, and never walk out without a potion again.',
      giver: 'maela-do-vau',
      turnIn: 'sara-das-ervas',
      stages: [
        { kind: 'talk', target: 'sara-das-ervas', text: 'Visit Sara das Ervas in her shop on the village square' },
        {
          kind: 'gather-resource-patches',
          target: 'material-river-clay',
          text: "Dig cool clay for Sara's poultices",
          goal: 3,
        },
        { kind: 'system-tutorial', lesson: 'Usar poções e consumíveis', text: "Drink one of Sara's healing potions" },
        {
          kind: 'prepare-civilians',
          target: 'east-houses',
          text: 'Tell the two houses on the east lane to bar their doors',
          goal: 2,
        },
      ],
      grants: {
        items: [{ itemId: 'potion-minor-bound', quantity: 3, binding: 'character', grantId: 'm01-q02-potions' }],
      },
      accept:
        'Four of ours were bitten before you came, and Sara has two hands. Go and lend her yours. And let her give you something for the road, she will not ask twice.',
      revealAt: 0,
      revealer: 'sara-das-ervas',
      reveal:
        'So you are the one with the wet boots. Clay draws the heat out of a bite, and the red bottle puts the blood back in. Drink one now, while nothing is biting you.',
      complete:
        'All four will keep their legs. One of them swears that the wolf that bit him was crying. Take the rest of the bottles, and come back before they are empty, not after.',
    },
    {
      title: 'Iron out of the Mud',
      purpose: 'Take back the weapon that the raiders threw away, and find out why they could.',
      giver: 'tarek-duas-pontes',
      stages: [
        {
          kind: 'reconstruct-evidence',
          target: 'broken-cart',
          text: 'Piece together what happened at the overturned cart',
          goal: 2,
        },
        {
          kind: 'collect-quest-wallet',
          target: 'Saqueador do Vau',
          text: "Take the cart's strongbox key from the raider who searches the wreck",
        },
        {
          kind: 'system-tutorial',
          lesson: 'Abrir o inventário e equipar o item inicial recuperado',
          text: 'Open your equipment and take up the recovered weapon',
        },
        { kind: 'talk', target: 'orin-sete-marcas', text: "Show the weapon to Orin, who knows every smith's mark" },
      ],
      accept:
        'A cart went over on my second bridge last night. Good blades in the mud, and the men who stopped it only wanted the lamp oil. Who leaves iron and takes oil?',
      revealAt: 2,
      reveal:
        'That one is yours now; it was made for a hand like that. Put it on properly. A weapon in a bag has never saved anyone.',
      answer:
        "Turn it to the light. There, under the guard: a wall with three steps. That's the garrison of the hill city, and they count their blades every evening. So who does the counting, if nobody has missed this one?",
      complete:
        'Orin knows the mark? A garrison blade, from the city in the hills. So it is not the first cart. Keep it close, and keep it dry, and cross my bridges for nothing.',
    },
    {
      title: 'A Scroll of Sunlight',
      purpose: "Learn the keepers' oldest craft, and make your weapon the better for it.",
      giver: 'ilyra-da-centelha',
      stages: [
        { kind: 'lore-resolution', target: 'spark-stone', text: 'Read the worn lines on the stone beneath the spark' },
        {
          kind: 'system-tutorial',
          lesson: 'Fazer o primeiro craft de material',
          text: 'Make a Solar Scroll at the workshop',
        },
        { kind: 'system-tutorial', lesson: 'Como aprimorar um item até +1', text: 'Enhance a worn piece to +1' },
        {
          kind: 'activate-sequence',
          target: 'ford-lamps',
          text: 'Light the three lamps along the ford, from the village outwards',
          goal: 3,
        },
      ],
      accept:
        'This spark has burned since the first noon. It is small, I know. There are others, one for every seal, and they hear each other. Since last night I have heard one fewer.',
      revealAt: 1,
      reveal:
        'A Sun Stone, a little copper, a steady hand. The scroll remembers the light, and your blade will remember the scroll.',
      complete:
        'See how the three lamps lean towards the hills? They lean to where a spark has gone out. Someone carried it off in oil, like a fish in a bucket.',
    },
    {
      title: 'The Post That Would Not Burn',
      purpose: 'Hold the signal post on the north road, the only voice that the ford has.',
      giver: 'orin-sete-marcas',
      stages: [
        { kind: 'repair-public-anchor', target: 'north-post', text: 'Set the fallen beam of the signal post upright' },
        {
          kind: 'survive-zone',
          target: 'north-post',
          guardian: 'Javali de Presas Negras',
          text: 'Hold the signal post until the pitch has caught',
          goal: 20,
        },
        { kind: 'salvage-receipt', target: 'charred-post-iron', text: 'Salvage the charred iron of the post' },
        {
          kind: 'guardian-resolution',
          target: 'Capitão Meia-Máscara',
          text: 'Beat the masked captain who comes to put it out',
        },
      ],
      accept:
        'Seven marks, seven posts, and mine is the last one standing. If it burns tonight, the hill city will know that we are in trouble. They will try to stop it. I would.',
      reveal:
        'Do you smell that? Lamp oil. They drenched the beasts with it, so that these would fear the sparks. Here comes the one who held the brush.',
      complete:
        'Half a mask of gilt, and nothing much behind it. He said one thing before he fell: that the noon belongs to whoever can carry it. I have heard that sentence before. I had hoped not to again.',
    },
    {
      title: 'Where the Road Goes Under',
      purpose: "Break the raiders' camp beyond the old graves, and learn where the stolen oil goes.",
      giver: 'maela-do-vau',
      stages: [
        { kind: 'track-signs', target: 'oil-drops', text: 'Follow the drops of lamp oil past the old graves', goal: 3 },
        {
          kind: 'interrupt-ritual',
          target: 'Acólito do Meio-Dia',
          text: 'Stop the acolyte who is pouring light into the graves',
        },
        {
          kind: 'defend-anchor',
          target: 'grave-lantern',
          text: 'Stand by each of the two grave lanterns until it is calm',
          goal: 2,
        },
        {
          kind: 'guardian-resolution',
          target: 'Alfa da Lua Queimada',
          text: 'Put the burnt alpha of the pack out of its pain',
        },
      ],
      accept:
        "Orin's fire was answered: the hill city is in trouble of its own. So nobody comes, and we go. Their camp lies beyond the old graves. Take what you have learnt with you.",
      reveal:
        'They fill a wolf with stolen light until it can bear no more, and then they open the cage. That is what came to our ford. Not a hunter. A torch on four legs.',
      complete:
        "The pack has gone home, and the water is clear. But the carts were already away, into the reeds. Bram watches that trail, he is Orin's brother in all but blood. Tell him that the ford still stands, and who saw to it.",
    },
    {
      title: 'A Bridge Wants Three Planks',
      purpose: "Mend Tarek's first bridge before market day.",
      giver: 'tarek-duas-pontes',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-river-clay',
          text: 'Dig clay to bed the planks in',
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'first-bridge', text: 'Lay three planks on the first bridge', goal: 3 },
      ],
      accept: 'People call me Two Bridges, and at the moment that is one too many.',
      reveal: 'Clay first, plank second, then jump on it, and if you are still here it is a bridge.',
      complete: 'Solid as a promise, and you may tell people that I was the one who jumped.',
    },
    {
      title: 'Orders for the Ford',
      purpose: 'Three things that the village needs done today.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-river-clay',
          text: 'Deliver river clay at the notice board',
          goal: 2,
        },
        {
          kind: 'selective-hunt',
          target: ['Javali Enfurecido', 'Javali Velho'],
          sources: ['rabid_boar'],
          text: 'Chase the boars out of the turnips',
          goal: 2,
        },
        {
          kind: 'explore-landmarks',
          target: 'old-fords',
          text: 'See whether the two old fords can still be waded',
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'well-rope', text: 'Mend the rope of the village well' },
        {
          kind: 'defend-random-landmark',
          target: 'goose-meadow',
          text: 'Walk the two ends of the goose meadow, so that the fox sees you',
          goal: 2,
        },
        { kind: 'gather-resource-patches', target: 'material-river-clay', text: 'Dig clay for the potter', goal: 2 },
      ],
      accept: 'The village asks for a pair of willing hands. Any three of these will do.',
      reveal: 'One down, and the ink is still wet on the others.',
      complete: 'Done and thanked for. There will be more tomorrow, there always is.',
    },
    {
      title: 'The Cat on the Mill',
      purpose: "Find the miller's grey cat, who has seen more of last night than anyone.",
      giver: 'sara-das-ervas',
      stages: [
        { kind: 'track-signs', target: 'cat-prints', text: 'Follow the floury paw prints round the mill', goal: 3 },
      ],
      accept: 'The miller will not sleep before his cat is back, and I have no more valerian.',
      reveal: 'Flour on the fence, flour on the roof, and two very green eyes.',
      complete: 'Scorched whiskers, the brave fool, but purring; the miller snores already.',
    },
    {
      title: 'Names for the Small Stones',
      purpose: "Give the ford's forgotten dead their names back.",
      giver: 'ilyra-da-centelha',
      stages: [
        {
          kind: 'lore-resolution',
          target: 'small-stones',
          text: 'Brush the moss from the two small gravestones',
          goal: 2,
        },
        { kind: 'talk', target: 'maela-do-vau', text: 'Ask Maela who lies beneath them' },
      ],
      accept: 'Two stones by the water have lost their names, and the spark flickers whenever I pass them.',
      reveal: "Not letters, but a child's drawing of a sun.",
      answer:
        "Lídia and Inês, they drew suns on everything, and for thirty years I haven't been able to say their names.",
      complete: "Maela's own sisters, and she had told nobody; the spark burns quietly now.",
    },
    {
      title: 'Seven Marks, One Missing',
      purpose: 'Find the boundary mark that somebody has dug out.',
      giver: 'orin-sete-marcas',
      stages: [
        { kind: 'discover-shortcut', target: 'shepherds-gap', text: "Find the shepherds' gap through the thorn hedge" },
        {
          kind: 'optional-elite-resolution',
          target: 'Urso da Cerca',
          text: 'Make the bear let go of the boundary mark',
        },
      ],
      accept: 'A mark is missing on my seventh mile, and a scout without his marks is a man on a walk.',
      reveal: 'It smells of honey; I painted it with the wrong resin.',
      complete: 'Toothmarks and all, it goes back where it stood, and next year I will use pitch.',
    },
  ],
);
