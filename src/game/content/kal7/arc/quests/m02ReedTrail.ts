// The reeds: stolen light travels on a causeway that is on no map.
import { chapter } from './chapter';

export const reedTrail = chapter(
  'm02-trilha-dos-juncos',
  ['material-reed-fibre', 'Reed Fibre'],
  [
    {
      title: 'Both Sides of the Gate',
      purpose: 'Carry word between the ford and the reeds, through the old gate and back.',
      giver: 'bram-sete-marcas',
      stages: [
        { kind: 'travel', target: 'ford-gate', text: 'Walk to the gate at the eastern end of the boardwalk' },
        {
          kind: 'system-tutorial',
          lesson: 'Usar o teleporte entre mapas',
          text: 'Step through the gate to the ford, and come back',
        },
        { kind: 'discover-waypoint', target: 'reed-crystal', text: 'Wake the crystal beside the boardwalk' },
      ],
      accept:
        'So Orin sends me a stranger and good news, and I believe in neither until I have seen them twice. The gate by the boardwalk goes to your ford. Prove it: go through, breathe some dry air, come back.',
      reveal: 'Wet boots, dry boots, wet boots. You are real, then. The crystal there will know you from now on.',
      complete:
        'The gates are as old as the seals, and the same hands made both. Whoever steals sparks knows that too. He does not use them, though. He goes round. Ask yourself what he is carrying that a gate would refuse.',
    },
    {
      title: "Ivo's Third Wheel",
      purpose: 'Bring the only honest carter in the reeds safely down the causeway.',
      giver: 'darian-passojunco',
      stages: [
        { kind: 'inspect-clues', target: 'wheel-ruts', text: 'Compare the two sets of wheel ruts in the mud', goal: 2 },
        {
          kind: 'gather-resource-patches',
          target: 'material-reed-fibre',
          text: "Cut reeds to bind Ivo's broken wheel",
          goal: 2,
        },
        {
          kind: 'escort-entity',
          target: 'Ivo Juncofirme',
          text: 'Walk with Ivo and his turnips along the causeway',
          goal: 3,
        },
      ],
      accept:
        'Ivo Juncofirme has driven these boards for thirty years, and last night somebody overtook him. Nobody overtakes here. There is no room. Find out how, and then get the poor man home.',
      revealAt: 1,
      reveal: "One rut is Ivo's. The other one is twice as deep, and runs where there should be nothing but water.",
      complete:
        'Three ambushes on one short mile, for a load of turnips! They took him for one of their own, come late. There is a second causeway under the reeds, and it is busier than mine.',
    },
    {
      title: 'A Horse for Bad Ground',
      purpose: 'Win the right to call a mount where no stable would lend you one.',
      giver: 'neris-da-centelha',
      stages: [
        { kind: 'lore-resolution', target: 'hoof-stone', text: 'Read the stone with the hoofprint in it' },
        {
          kind: 'activate-sequence',
          target: 'reed-bells',
          text: 'Ring the three reed bells, low, middle and high',
          goal: 3,
        },
        {
          kind: 'optional-elite-resolution',
          target: 'Lagarto Engole-Sinos',
          text: 'Get the high bell back from the lizard who swallowed it',
        },
      ],
      unlocks: ['mount-summon'],
      accept:
        'You cannot follow a cart on foot, and no horse will walk where the ground breathes. But something will come, if it is called politely. There are three bells in the reeds for that. There were three, I should say.',
      revealAt: 1,
      reveal: 'Low for the ones who dig, middle for the ones who run. The high one is for the ones who choose.',
      complete:
        'Listen. Something answered, and more than one. The summoning is open to you now. Be patient with whoever comes first, they are often as surprised as you are.',
    },
    {
      title: 'In the Saddle by Nightfall',
      purpose: 'Ride down the hidden causeway before the tide covers its marks.',
      giver: 'neris-da-centelha',
      turnIn: 'bram-sete-marcas',
      stages: [
        {
          kind: 'system-tutorial',
          lesson: 'Aprender a invocar, equipar e conduzir uma Montaria',
          text: 'Summon a mount, and take one as yours',
        },
        {
          kind: 'track-signs',
          target: 'hidden-causeway',
          text: 'Follow the white pegs of the hidden causeway',
          goal: 3,
        },
        {
          kind: 'guardian-resolution',
          target: 'Capataz da Trilha Funda',
          text: 'Stop the foreman who pulls the pegs out behind the carts',
        },
      ],
      accept:
        'The tide will be over their causeway in an hour, and the pegs that mark it go with the foreman. On foot you would be late. So do not be on foot.',
      revealAt: 1,
      reveal:
        'White pegs, every ten yards, whittled from seal wood. They light up a little when you ride by. They are ashamed, I think.',
      complete:
        'A foreman, with wages in his pocket and a list. Forty carts to the old forest, none back. It says what is in them, too. Lids. Round ones, of stone. Neris has gone very white.',
    },
    {
      title: 'The Weight of a Lid',
      purpose: 'Raise the sunken cart, and see with your own eyes what they are stealing.',
      giver: 'darian-passojunco',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-reed-fibre',
          text: 'Cut long reeds for a hauling rope',
          goal: 4,
        },
        { kind: 'craft-receipt', target: 'reed-hawser', text: 'Have the rope laid in the workshop' },
        { kind: 'deliver', target: 'dona-mira', text: "Bring the rope to Dona Mira's punt" },
        {
          kind: 'survive-zone',
          target: 'sunken-cart',
          guardian: 'Sapo Guarda-Fundo',
          text: 'Hold the bank while the punt pulls the cart up',
          goal: 25,
        },
      ],
      accept:
        'One of the forty went through the boards. It lies in four yards of brown water, and I want it up before its owners do. All we need is a rope longer than any that I have ever seen.',
      reveal:
        'Mira says that she can pull anything with a good rope and bad language. Let her pull. You look after the bank.',
      answer:
        "You call that a rope? I call it a marriage: it'll hold, whether it likes to or not. Stand on the bank, keep the toads off my back, and don't listen. One can't pull a cart out of the mud in polite language.",
      complete:
        'It is a piece of a seal. You can see where the chisel went in, and there, that dark stain, that is not water. Something has been leaking out from under it. My brother used to be a stonecutter. I had hoped that he was only dead.',
    },
    {
      title: 'Mother of the Hanging Bridge',
      purpose: 'Clear the web that closes the way to the forest, before the carts are out of reach.',
      giver: 'bram-sete-marcas',
      stages: [
        {
          kind: 'reconstruct-evidence',
          target: 'stonecutters-tools',
          text: 'Look through the tools that were left below the bridge',
          goal: 2,
        },
        {
          kind: 'defend-anchor',
          target: 'bridge-ropes',
          text: 'Guard both ropes of the hanging bridge while they are tarred',
          goal: 2,
        },
        {
          kind: 'guardian-resolution',
          target: 'Aranha-Mãe dos Juncos',
          text: 'Kill the spider who was fed to guard the bridge',
        },
      ],
      accept:
        'They have fed something at the hanging bridge. Lamb, by the bones, and a lamp a day. Now it is as large as the bridge, and it glows, and it thinks that the forest road is its own.',
      revealAt: 1,
      reveal:
        'Look at the handles of those tools. Every one has the same name burnt into it. Passojunco. Do not tell Darian. I will.',
      complete:
        "The bridge is free, and swaying, as it should be. The forest is on the other side. Hunters live there, and they trust nobody who arrives by road. Ask for the one they call Lume. And if you meet a stonecutter with Darian's eyes, bring him home.",
    },
    {
      title: 'Eels Do Not Wait',
      purpose: "Save Dona Mira's evening catch.",
      giver: 'dona-mira',
      stages: [
        {
          kind: 'selective-hunt',
          target: ['Sapo Ladrão', 'Sapo Gordo', 'Sapo Rei'],
          text: 'Chase the toads away from the eel baskets',
          goal: 3,
        },
      ],
      accept: 'Three baskets of eels, thirty toads, and only one of me.',
      revealAt: 0.5,
      reveal: 'That one is wearing my hat.',
      complete: 'Supper is saved, and the hat has been boiled.',
    },
    {
      title: 'Orders for the Reeds',
      purpose: 'Three things that keep the boardwalk above water today.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-reed-fibre',
          text: 'Deliver reed fibre at the notice board',
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'boardwalk', text: 'Nail down two loose boards', goal: 2 },
        {
          kind: 'selective-hunt',
          target: ['Aranha do Junco', 'Aranha Saltadora'],
          text: 'Clear the spiders from under the boardwalk',
          goal: 2,
        },
        { kind: 'track-signs', target: 'strayed-ox', text: 'Look for the strayed ox', goal: 2 },
        { kind: 'gather-resource-patches', target: 'material-reed-fibre', text: 'Cut reeds for the thatcher', goal: 3 },
        { kind: 'discover-shortcut', target: 'dry-path', text: "Find today's dry path, the mud has moved it" },
      ],
      accept: 'The boardwalk keeps you dry, so keep it up. Choose as the day has chosen.',
      reveal: 'The mud thanks nobody, but the carters do.',
      complete: 'Everything stands where it stood yesterday, and here that is an achievement.',
    },
    {
      title: "The Heron's Letter",
      purpose: 'Take back a letter from a bird that cannot read.',
      giver: 'darian-passojunco',
      stages: [
        { kind: 'explore-landmarks', target: 'heron-nests', text: 'Look into the three heron nests', goal: 3 },
        { kind: 'deliver', target: 'dona-mira', text: 'Take the letter to Dona Mira, whose name is on it' },
      ],
      accept: 'A letter came for Mira after eleven years, and a heron has built it into her nest.',
      reveal: 'It smells of salt, and the stamp shows a harbour.',
      answer: "Eleven years, and he still can't spell 'sorry'; give Darian an eel, and not one word.",
      complete: 'She read it twice, laughed once, and gave me a free eel; I will never know.',
    },
    {
      title: 'A Post for Every Flood',
      purpose: 'Measure how far the water has risen since the seal was cut.',
      giver: 'neris-da-centelha',
      stages: [
        {
          kind: 'certify-network',
          target: 'flood-posts',
          text: "Read the three flood posts and chalk today's mark",
          goal: 3,
        },
      ],
      accept: 'The water rises without rain, and I would like to know how long we have.',
      reveal: "A hand's breadth since the new moon, and it is warm.",
      complete: 'Two summers, perhaps three; thank you for not rounding it up.',
    },
    {
      title: 'What Bram Buried',
      purpose: 'Dig up the eighth mark of a man who swore on seven.',
      giver: 'bram-sete-marcas',
      stages: [
        { kind: 'repair-public-anchor', target: 'leaning-willow', text: 'Prop up the willow that leans over the spot' },
        {
          kind: 'inspect-and-resolve-elite',
          target: 'Esqueleto do Salgueiro',
          text: 'Lay to rest whoever sits below the willow',
        },
      ],
      accept: 'There is a willow that I walk round, and I am too old to go on walking round it.',
      reveal: 'He still has my scarf on.',
      complete: 'We were eight once, and now at last I can say so aloud.',
    },
  ],
);
