// The fen: its lanterns have led people home for two hundred years, and now some of them lie.
import { chapter } from './chapter';

export const lanternFen = chapter(
  'm09-pantano-das-lanternas',
  ['material-fen-oil', 'Fen Oil'],
  [
    {
      title: 'One Lantern Too Many',
      purpose: "Find the false light among Sera's lanterns.",
      giver: 'sera-lumen',
      stages: [
        { kind: 'certify-network', target: 'lantern-line', text: 'Check three lanterns along the dyke', goal: 3 },
        {
          kind: 'selective-hunt',
          target: ['Fogo-Fátuo Espectral', 'Fogo-Fátuo Espectral'],
          sources: ['fen_wisp'],
          text: 'Chase the wisps out of the lanterns',
          goal: 2,
        },
        {
          kind: 'inspect-clues',
          target: 'false-lantern',
          text: "Look at the lantern that is not on Sera's list",
          goal: 2,
        },
      ],
      accept:
        'A dance? Brum? He trod on my foot eleven years ago, and I have missed him ever since. Sit down. I light sixty-one lanterns every evening. Last night I counted sixty-two, and a ferry went down.',
      revealAt: 3,
      reveal:
        'Good glass, straight wick, better than mine. And it leans out over the deep water. That is not a lantern. That is a hook.',
      complete:
        'Northern work, then, and the oil has a half sun on the can. They are drawing the ferries off the channel so that nobody meets their barges. I have lost nine passengers to a very well made lamp. I would like to speak to its maker.',
    },
    {
      title: 'The Ferryman Counts Heads',
      purpose: 'Bring the shipwrecked home over ground that is barely ground.',
      giver: 'zeca-barqueiro',
      stages: [
        { kind: 'track-signs', target: 'wet-footprints', text: 'Follow the wet footprints from the wreck', goal: 3 },
        { kind: 'prepare-civilians', target: 'survivors', text: 'Wrap two of the shipwrecked in blankets', goal: 2 },
        {
          kind: 'escort-entity',
          target: 'Professora Iolanda',
          text: 'Lead the schoolmistress and her class along the dyke',
          goal: 3,
        },
      ],
      accept:
        "I had fourteen aboard, and five are in the kitchen. That's nine. I have been a ferryman for thirty years, and I have never yet come home with the wrong number. Please. I can't go in. I keep counting.",
      revealAt: 1,
      reveal:
        'Small feet, in pairs, very orderly. Someone made them hold hands. That was Iolanda. God bless all schoolmistresses.',
      complete:
        "Twelve, thirteen, fourteen. Fourteen! And one who wasn't there before, in a fine coat, with a barge pole. He says he has deserted. He says that the barges carry children's drawings, nailed to the bow. So that they remember why.",
    },
    {
      title: 'Bitters for the Brave',
      purpose: 'Brew something that lets a person tell true light from false.',
      giver: 'tia-luzia',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-fen-oil',
          text: 'Skim fen oil from the black pools',
          goal: 4,
        },
        { kind: 'craft-receipt', target: 'truth-bitters', text: 'Have the bitters distilled in the workshop' },
        { kind: 'deliver', target: 'zeca-barqueiro', text: 'Give Zeca the first glass' },
        {
          kind: 'survive-zone',
          target: 'still',
          guardian: 'Troll Sedento do Brejo',
          text: 'Stay by the still, the smell carries',
          goal: 30,
        },
      ],
      accept:
        "My grandmother's recipe. It tastes like a boot, and for an hour afterwards you can't be fooled. She drank it before weddings. It takes the oil off the black pools, and someone to stand by it, because everything out here likes a drink.",
      reveal:
        'Zeca says that the moon is further away than he thought, and that his own hat has never suited him. It works.',
      answer:
        "Down in one? Oh. Oh, that's a boot. Wait, though: the lamp out there, beside the alders. It isn't shining, it's looking. I've steered by that one every night this month.",
      complete:
        'There are false ones all over the fen, and one of them is the one above my own door. Above my door! I have been sitting under it, and feeling so confident. Take a bottle along. You will meet a king soon.',
    },
    {
      title: 'The Lampwright',
      purpose: 'Speak with the man who builds lanterns that drown people.',
      giver: 'sera-lumen',
      stages: [
        { kind: 'discover-shortcut', target: 'sunken-path', text: 'Find the path under the water' },
        { kind: 'reconstruct-evidence', target: 'lamp-workshop', text: "Look over the lampwright's bench", goal: 2 },
        {
          kind: 'guardian-resolution',
          target: 'Capitão dos Faróis Falsos',
          text: 'Defeat the captain who guards the lampwright',
        },
      ],
      accept:
        "I know every glass in this fen by its sound. The false ones were all blown by one pair of lungs, and old ones. He can't live far off. There is a path under the water. My teacher showed it to me, and made me promise not to use it for love.",
      reveal:
        "He blows beautifully. There, a child's night light, shaped like a fish. And over it hangs a chain, and it ends at a foot.",
      complete:
        'Mestre Anacleto, who taught me! I thought that he was dead. They told him that the lamps were for a harbour, and chained him so that he should not go and look. He has seen the wreck now. He has asked for his old job back, the lowest one.',
    },
    {
      title: 'Sixty-One Again',
      purpose: 'Put out the false lanterns, all in one night, or they will be lit again.',
      giver: 'sera-lumen',
      stages: [
        {
          kind: 'activate-sequence',
          target: 'false-lanterns',
          text: 'Put out the three false lanterns from the far end inwards',
          goal: 3,
        },
        {
          kind: 'defend-anchor',
          target: 'true-lanterns',
          text: 'Guard both true lanterns until the ferry has passed',
          goal: 2,
        },
        {
          kind: 'interrupt-ritual',
          target: 'Bruxa da Luz Mansa',
          text: 'Stop the witch who sings the ferry off its course',
        },
      ],
      accept:
        'Tonight Zeca takes the ferry out, empty, with a lamp at the bow and his heart in his boots. If all the false lights are out, and mine are burning, he comes home. If one is wrong, I will have lost him too, and I would rather not find out how much I should mind.',
      reveal:
        'There he comes. He is singing, the idiot, he only sings when he is afraid. But there is somebody singing with him, and she sings it better.',
      complete:
        "Sixty-one. I have counted three times, and each time I got to sixty-one, and then I had to sit down. He brought me a flower from the far bank. It's a weed. It's on my table.",
    },
    {
      title: 'What the Barges Pay',
      purpose: 'Stop the last barge, and learn who lets them through.',
      giver: 'zeca-barqueiro',
      stages: [
        { kind: 'repair-public-anchor', target: 'river-chain', text: 'Raise the old chain across the channel' },
        { kind: 'collect-quest-wallet', target: 'Bandido Barqueiro', text: 'Take the toll book from the bargeman' },
        {
          kind: 'guardian-resolution',
          target: 'Serpente do Canal Fundo',
          text: 'Beat the serpent that pulls the barge',
        },
      ],
      accept:
        "There's one still to come, a slow one, something big is pulling it. My grandfather laid a chain across the channel, against pirates. It is rusty, it is heavy, and it is exactly as wide as my patience. Shall we?",
      reveal:
        "A toll book, with a crown on it! 'Paid, one light.' 'Paid, one light.' So that is how they get through the king's water.",
      complete:
        "Seven barges are through, and this one was empty, a decoy. The king of the bog has let them pass, for a light each. You can't row up to him, he owns the water. You'll have to wade, and be polite. Be very polite. He's had no company for a hundred years.",
    },
    {
      title: 'The Fish Lamp',
      purpose: 'Find the child for whom a lamp was made.',
      giver: 'zeca-barqueiro',
      stages: [
        { kind: 'talk', target: 'sera-lumen', text: 'Ask Sera about the fish lamp' },
        { kind: 'inspect-clues', target: 'scratched-name', text: 'Read the name scratched into its tail' },
      ],
      accept: "Old Anacleto keeps turning it in his hands, and won't say.",
      revealAt: 2,
      reveal: "'Sera, aged five'.",
      answer: 'A fish? Mine had its name scratched into the tail, and I cried for a week when it went overboard.',
      complete: 'She has it on her table, next to a weed, and I have pretended not to see.',
    },
    {
      title: 'Orders for the Fen',
      purpose: 'Three things that keep the channel safe tonight.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-fen-oil',
          text: 'Deliver fen oil at the notice board',
          goal: 2,
        },
        { kind: 'activate-sequence', target: 'evening-lamps', text: 'Light the three evening lanterns', goal: 3 },
        {
          kind: 'selective-hunt',
          target: ['Batedor Goblin', 'Goblin Ladrão de Pavio'],
          sources: ['bog_goblin_scout'],
          text: 'Catch the goblins who steal wicks',
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'dyke', text: 'Stop two holes in the dyke', goal: 2 },
        { kind: 'gather-resource-patches', target: 'material-fen-oil', text: 'Skim oil for the ferry lamp', goal: 2 },
        { kind: 'explore-landmarks', target: 'channel-depth', text: 'Sound the channel at two places', goal: 2 },
      ],
      accept: 'The lamplighter has two hands and sixty-one lanterns. Do the sum.',
      reveal: "One burns blue. That's only the wind changing its mind.",
      complete: 'All home, says the ferryman, and he has counted.',
    },
    {
      title: "The Deserter's Coat",
      purpose: 'Exchange a fine coat for a useful one.',
      giver: 'tia-luzia',
      stages: [
        { kind: 'prepare-civilians', target: 'deserter', text: "Bring the deserter a fisherman's jacket" },
        { kind: 'repair-public-anchor', target: 'old-coat', text: 'Unpick the old coat for patches' },
        { kind: 'salvage-receipt', target: 'gilt-buttons', text: 'Salvage the gilt buttons of his old coat' },
      ],

      accept: 'He is cold and he is sorry, and only one of those I can do something about.',
      revealAt: 1,
      reveal: "It's too big for him, but so is everything this week.",
      complete: 'He peels my onions now, and says that it is the onions.',
    },
    {
      title: "Iolanda's Lost Lesson",
      purpose: "Recover the school's only map of the world.",
      giver: 'zeca-barqueiro',
      stages: [
        {
          kind: 'explore-landmarks',
          target: 'floating-things',
          text: 'Search three places where the wreck has washed up',
          goal: 3,
        },
        { kind: 'selective-hunt', target: ['Sapo Geógrafo'], text: 'Make the toad get off the map' },
      ],
      accept: 'She has the children and the chalk, but the world is somewhere in the reeds.',
      reveal: 'He sits on the southern sea, looking pleased.',
      complete: 'A little wet in the south, she says, and quite right, too.',
    },
    {
      title: 'Luzia Pays Her Debts',
      purpose: 'Return a hundred years of borrowed eggs.',
      giver: 'tia-luzia',
      stages: [
        {
          kind: 'escort-supply-run',
          target: 'Carroça de Ovos',
          text: 'See the egg cart round the village, and do not run',
          goal: 2,
        },
      ],
      accept: 'My family has borrowed an egg here and there, and I found the list.',
      reveal: 'Only one is broken, and it was the fox.',
      complete: 'We are quits with everyone but the Widow Telma, and there it was a goose.',
    },
  ],
);
