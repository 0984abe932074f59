// The caldera: a smith is held to the finest work of his life, and wishes that it were worse.
import { chapter } from './chapter';

export const cinderCaldera = chapter(
  'm15-caldeira-de-cinerita',
  ['material-obsidian', 'Obsidian'],
  [
    {
      title: 'Step Where I Step',
      purpose: 'Cross the crust of the caldera behind a guide who talks a great deal.',
      giver: 'azar-de-akhet',
      stages: [
        {
          kind: 'track-signs',
          target: 'azars-steps',
          text: "Step into three of Azar's footprints, and into nothing else",
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Diabo de Lava', 'Diabo de Lava', 'Diabo de Lava'],
          sources: ['lava_imp'],
          text: 'Get rid of the imps who jump on the crust',
          goal: 3,
        },
        { kind: 'discover-waypoint', target: 'caldera-crystal', text: 'Wake the crystal on the cold rock' },
      ],
      accept:
        "My uncle writes about ground. I walk on it. Where I step, you step. Where I jump, you jump. Where I say 'oh', you turn round and run. I've only said 'oh' twice in my life, and I've got the boots to prove it. Ready?",
      revealAt: 1,
      reveal:
        "They're jumping up and down on it because it's springy. They're like children. Children who'll have us all killed.",
      complete:
        "You can open your eyes again, we're on rock. Do you hear the hammer? Three beats, one rest. That's Kael Cinerita. He's the best there is. And he's been beating slowly on purpose, for three weeks now. One can hear it if one knows him.",
    },
    {
      title: 'The Slowest Smith in the World',
      purpose: 'Get a message to Kael without his guards noticing.',
      giver: 'dita-das-cinzas',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-obsidian',
          text: 'Pick obsidian, black and without bubbles',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r4', text: 'Have it ground into a mirror' },
        { kind: 'activate-sequence', target: 'mirror-signals', text: 'Flash three times: short, short, long', goal: 3 },
        { kind: 'talk', target: 'kael-cinerita', text: 'Speak to Kael while the bellows roar' },
      ],
      accept:
        "I bring him salve for his burns, and the guards look into the pot. Every time. Once they've eaten of it. So nothing in writing. But he looks up at the rim when he's wiping his forehead. A mirror would do. Short, short, long. That means 'I'm here'. He taught it to my sister.",
      reveal: "He has hit his own thumb. That's a yes.",
      answer:
        "Don't look up, hand me the tongs. Tell Dita that I'm sorry about the wedding. And tell her to send nobody with a sword: my brother Darek is down in the forge, and he breathes for as long as I hammer. Three beats, one rest. Go, the bellows are running out.",
      complete:
        "He said that? 'Tell Dita that I'm sorry about the wedding'? It was eleven years ago! And my sister's very happy with a cheesemaker! Men. And what else? They've got his brother, Darek, in the forge below. If he stops hammering, Darek stops breathing.",
    },
    {
      title: 'A Flaw on Purpose',
      purpose: 'Help Kael to build a mistake into a sun.',
      giver: 'kael-cinerita',
      stages: [
        { kind: 'lore-resolution', target: 'kings-moulds', text: "Study the kings' old moulds for their weak side" },
        {
          kind: 'collect-quest-wallet',
          target: 'Goblin de Magma',
          text: 'Get the right grain of sand from the goblin who hoards it',
        },
        {
          kind: 'interrupt-ritual',
          target: 'Acólito da Chama Fria',
          text: 'Distract the acolyte who checks each weld',
        },
      ],
      accept:
        "Don't look at me, look at the fire, the guards do too. I'm making him the ring that holds it all together. It's the best thing that I've ever made, and I'm ashamed of how good it is. I want to put one grain of sand in it. One. It'll hold for a day, and then it won't.",
      reveal: "That one. You see how it's cracked inside? That's how I feel. In it goes.",
      complete:
        "It's in, and I've polished over it, and I could howl. Thirty years without a flaw, and my first one is the most important piece of work I've done. One day, remember. It'll shine for one day, and then the ring will tear. You have to be there by then.",
    },
    {
      title: 'Ash on the Wind',
      purpose: 'Bring the people of the lower slope out from under the mountain.',
      giver: 'azar-de-akhet',
      stages: [
        { kind: 'prepare-civilians', target: 'slope-houses', text: 'Warn three houses on the lower slope', goal: 3 },
        {
          kind: 'escort-supply-run',
          target: 'Burro Cinzento',
          text: 'Lead the donkey with the blankets over the saddle',
          goal: 3,
        },
        {
          kind: 'survive-zone',
          target: 'saddle',
          guardian: 'Lobo de Brasa',
          text: 'Hold the saddle until the last family is across',
          goal: 35,
        },
      ],
      accept:
        "Oh. You've heard me. I said it. The third time. The mountain's warm on the wrong side, they are drawing so much heat from it that it's started to breathe in. It'll want to breathe out again. There are thirty houses down there, and one of them makes the best lentils in the world.",
      revealAt: 1,
      reveal: "The donkey knows. Donkeys know everything, they simply don't like to get involved.",
      complete:
        "All over, with the pot! We've been eating lentils at the edge of a volcano, and somebody's been playing the drum. I don't know how you do it, people who know you start cooking.",
    },
    {
      title: 'The Eighth Light',
      purpose: 'Have the best smith in the world look at your blade.',
      giver: 'kael-cinerita',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-obsidian',
          text: 'Fetch obsidian for the whetstone',
          goal: 2,
        },
        { kind: 'system-tutorial', lesson: 'Como aprimorar a arma até +8', text: 'Enhance a worn piece to +8' },
        {
          kind: 'guardian-resolution',
          target: 'Ogro Carcereiro',
          text: "Defeat the gaoler who holds Kael's chain",
        },
      ],
      accept:
        "Give it here. Who made it? No, don't say, I want to be angry without a name. It's honest, though. It's been hit, and it has hit back. You'll do the eighth yourself, I'm on a chain. But I'll hum along. I've brought down whole guilds with my humming.",
      reveal:
        "Eight. Now the chain. You see the link with the scratch? That's where I've been filing it for three weeks. With a spoon.",
      complete:
        "Free. I thought that I'd run. I've gone back to the anvil, and put my tools in order, one doesn't leave it like that. My brother is down in the forge. I'm coming after you, once the mountain has settled.",
    },
    {
      title: 'The Mountain Breathes Out',
      purpose: 'Close the vent before the caldera wakes.',
      giver: 'dita-das-cinzas',
      stages: [
        { kind: 'inspect-service-stations', target: 'vents', text: 'Hold a hand over three vents', goal: 3 },
        { kind: 'repair-public-anchor', target: 'vent-gate', text: 'Let down two vent gates', goal: 2 },
        {
          kind: 'guardian-resolution',
          target: 'Colosso do Fogo Velho',
          text: 'Face the old fire of the mountain',
        },
      ],
      accept:
        "I've made salve for burns all my life, and now the mountain's got one. It's their pipe, it's drawing on him like a leech. Close it, and he'll calm down. But he's already standing up. He's old, he's in pain, and he doesn't know us.",
      revealAt: 1,
      reveal: "This one's sucking. That's the pipe! Quickly, but not in those trousers, they're smouldering.",
      complete:
        "He has lain down again, and drawn the clouds up to his chin. I've poured a pot of salve into the crater. It's not going to help, but I always ask myself what a person would like. The way to the forge is open. And take Kael's brother some lentils.",
    },
    {
      title: "The Cheesemaker's Brother-in-Law",
      purpose: 'Say sorry for a wedding, eleven years late.',
      giver: 'kael-cinerita',
      stages: [
        { kind: 'deliver', target: 'dita-das-cinzas', text: 'Hand over the ring that he never dared to deliver' },
      ],
      accept: 'I was hammering, and it got late, and then it had got very late.',
      reveal: "Inside it says: 'Tomorrow, for certain'.",
      answer:
        'Eleven years for forty paces, he really is the slowest smith in the world; my sister will laugh until the cheese turns.',
      complete: "She laughed? Then I'll go there, tomorrow, for certain.",
    },
    {
      title: 'Orders for the Caldera',
      purpose: 'Three warm tasks.',
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-obsidian',
          text: 'Deliver obsidian at the notice board',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Lobo de Cinzas', 'Lobo de Cinzas'],
          sources: ['cinder_hound'],
          text: 'Chase the cinder hounds from the goats',
          goal: 2,
        },
        { kind: 'inspect-service-stations', target: 'vents', text: 'Feel two vents', goal: 2 },
        { kind: 'explore-landmarks', target: 'rim', text: 'Look over the rim at two places, briefly', goal: 2 },
        {
          kind: 'gather-resource-patches',
          target: 'material-obsidian',
          text: 'Clear sharp stone from the path',
          goal: 3,
        },
        { kind: 'activate-sequence', target: 'warning-bells', text: 'Test the three warning bells', goal: 3 },
      ],
      accept: "Bring boots that you don't love.",
      reveal: 'Those are smoking. Still, not the feet.',
      complete: 'Well done, in both senses.',
    },
    {
      title: 'Best Lentils in the World',
      purpose: "Find the one ingredient that she won't tell.",
      giver: 'azar-de-akhet',
      stages: [
        { kind: 'inspect-clues', target: 'kitchen-smells', text: 'Sniff at two pots', goal: 2 },
        {
          kind: 'gather-resource-patches',
          target: 'material-obsidian',
          text: "Fetch a hot stone, it can't be a spice",
          goal: 1,
        },
      ],
      accept: "I've offered her my boots, and she's got taste.",
      reveal: 'She puts a stone from the crater in, a warm one.',
      complete: "It's the mountain! I've proposed, and she's said she'd think about it, if I'd stop talking.",
    },
    {
      title: 'Imps Can Learn',
      purpose: 'Find the springy imps a better place to jump.',
      giver: 'dita-das-cinzas',
      stages: [
        { kind: 'discover-shortcut', target: 'pumice-hollow', text: 'Find the hollow full of pumice' },
        { kind: 'track-signs', target: 'imp-parade', text: 'Hop ahead of them, they do as you do', goal: 3 },
      ],
      accept: "They aren't wicked, they're bored, and boredom has burnt down more than hatred.",
      revealAt: 1.5,
      reveal: 'All forty are hopping, and so are you, and it suits you.',
      complete: "They've got their hollow, and I've got my roof, it's called politics.",
    },
    {
      title: 'Salve for Everybody',
      purpose: 'Make enough for a whole forge.',
      giver: 'dita-das-cinzas',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-obsidian',
          text: 'Collect obsidian for the mortar',
          goal: 4,
        },
        { kind: 'craft-receipt', target: 'great-mortar', text: 'Have the great mortar made' },
        { kind: 'talk', target: 'azar-de-akhet', text: 'Ask Azar to carry it down, and to keep quiet about the smell' },
      ],
      accept: 'Four hundred people are working down there with their bare hands.',
      reveal: 'You could bathe in it, and I have.',
      answer: 'Not a word shall pass my lips, only, what in all the fires is that smell?',
      complete: 'He talked about the smell, of course, and they were all glad of it.',
    },
  ],
);
