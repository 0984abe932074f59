// The bastion: the last street before the snow, where every window is painted yellow.
import { chapter } from './chapter';

export const eclipseBastion = chapter(
  'm20-bastilha-do-eclipse',
  ['material-eclipse-stone', 'Eclipse Stone'],
  [
    {
      title: 'Yellow Windows',
      purpose: 'Enter the town that one man has kept tidy for twelve years.',
      giver: 'capita-helena',
      stages: [
        { kind: 'discover-waypoint', target: 'bastion-crystal', text: 'Wake the last crystal' },
        { kind: 'explore-landmarks', target: 'yellow-houses', text: 'Look through three yellow windows', goal: 3 },
        {
          kind: 'selective-hunt',
          target: ['Cavaleiro das Sombras', 'Cavaleiro das Sombras', 'Cavaleiro das Sombras'],
          sources: ['shadow_knight'],
          text: 'Break the watch on the lantern street',
          goal: 3,
        },
      ],
      accept:
        "I'm Helena. Maela's my sister, she wrote: 'Someone's coming. Do what they say, and see that they eat.' We've been lying outside this town for nine days. Nobody has fired a shot. It's hard to besiege a place where the snow's been cleared and the beds are made. Go in. Tell me what we're fighting.",
      reveal:
        "The tables are laid. He's painted the panes from inside, so that it looks as if somebody's at home. Every house. By himself.",
      complete:
        "All of it ready, so that they've only got to wake up. God. I've taken eleven towns, and never one that was waiting. All right. We do it like this: nobody breaks a cup.",
    },
    {
      title: 'The Road of Lanterns',
      purpose: 'Lead the lights of twenty lands into the town.',
      giver: 'alva-aurora',
      stages: [
        { kind: 'accept-board-order', target: 'lantern-order', text: 'Sign for the lanterns that have arrived' },
        {
          kind: 'escort-supply-run',
          target: 'Carroça das Vinte Luzes',
          text: 'Bring the cart with the twenty lights up the street',
          goal: 3,
        },
        {
          kind: 'activate-sequence',
          target: 'street-lamps',
          text: "Hang up three of them: the ford's, the forest's, the fen's",
          goal: 3,
        },
        { kind: 'defend-anchor', target: 'street-ends', text: 'Hold both ends of the street', goal: 2 },
      ],
      accept:
        "I'm only the quartermaster. I'm used to biscuits. And since yesterday people have been coming up the pass, with lamps. Sara somebody, with a red bottle. A ferryman, and a woman with a weed on her hat. A very large leech, with a stove. They say you would know what it's about.",
      reveal: 'They are only small, each of them. But have you ever seen all of them at once?',
      complete:
        "It's as light as on an ordinary evening, and I could weep, an ordinary evening! So that's how it went the first time, isn't it? Everyone brought their own. Only this time nobody's been told to.",
    },
    {
      title: 'Seven Marks',
      purpose: "Find Solan's last mark, inside the walls.",
      giver: 'solan-sete-marcas',
      stages: [
        { kind: 'track-signs', target: 'solans-marks', text: 'Follow three marks that he set as a boy', goal: 3 },
        { kind: 'reconstruct-evidence', target: 'his-house', text: 'Look round the house that he grew up in', goal: 2 },
        { kind: 'guardian-resolution', target: 'Capitão da Bastilha', text: 'Defeat the captain of the bastion' },
      ],
      accept:
        "I'm from here. Nobody asked, we Seven Marks don't ask each other. I was on the road with a half lantern, and I'm alive because he broke it. My brother stayed with him. He's captain up there. The seventh mark is cut into our doorpost, under both our heights. I can't go first.",
      reveal: "He measured himself again, last year. He's written beside it: 'Solan must be taller by now.'",
      complete:
        "He asked you how tall I am? What did you say? ...Good. That's good. I'll sit with him for a while. You go on. There's a stair behind the lantern house, he'd have shown it to you, he always showed everybody everything.",
    },
    {
      title: 'The Keeper at His Door',
      purpose: 'Win over the last keeper, who has promised him to wait.',
      giver: 'auriel-da-centelha',
      stages: [
        { kind: 'lore-resolution', target: 'her-promise', text: 'Read the promise that she wrote on the door' },
        {
          kind: 'gather-resource-patches',
          target: 'material-eclipse-stone',
          text: 'Break eclipse stone out of the shadow of the lid',
          goal: 4,
        },
        {
          kind: 'refine-receipt',
          target: 'refined-regional-r6',
          text: 'Have it polished until it lets light through',
          goal: 2,
        },
        { kind: 'craft-receipt', target: 'city-infrastructure-lens-r6', text: "Have the lantern's lens made anew" },
        {
          kind: 'interrupt-ritual',
          target: 'Sacerdote do Último Minuto',
          text: 'Stop the priest who is winding up the lid',
        },
      ],
      accept:
        "I'm the keeper of his town. I was. He asked me, the day the lantern went out, to wait at this door until it's morning. I was nineteen. I said yes. I can't let you in before it's morning. But I never said that I wouldn't help anybody with it.",
      revealAt: 3,
      reveal:
        "Hold it up to the crack. There! It isn't letting the dark through, it's only letting the light through, it's sorting them. Oh, you clever stone.",
      complete:
        "The lens fits. The old lantern could burn again, if somebody... if everybody gave it something. That's what he never dared to ask a second time. Go in. Yes, I know what time it is. I'm thirty-one. I'm deciding that it's morning.",
    },
    {
      title: 'The Stair of Twelve Winters',
      purpose: 'Climb the lantern tower, one winter at a time.',
      giver: 'capita-helena',
      stages: [
        { kind: 'prepare-civilians', target: 'lamp-bearers', text: 'Line the lamp bearers up along the wall', goal: 3 },
        {
          kind: 'short-dungeon-clear',
          target: ['Espectro do Primeiro Inverno', 'Assombração do Sexto Inverno', 'Alma do Décimo Segundo Inverno'],
          text: 'Fight your way through the winters in the tower',
          goal: 3,
        },
        { kind: 'repair-public-anchor', target: 'lantern-lens', text: 'Set the new lens into the old lantern' },
      ],
      accept:
        "The tower's got twelve floors, and he has put a winter into each. So that they don't pile up on him, I suppose. Fight only those that fight. My people are standing along the wall, down to the gate, with all the lamps. When the lens is in, we pass the fire up. One to the next. Nobody carries it alone.",
      revealAt: 3,
      reveal:
        "It's in! You can see the whole road from up here. There's a light on every tenth yard, as far as the pass. As far as... is that the ford?",
      complete:
        "It's burning. Small, and it's burning. It's the first light in this tower for twelve years, and it is made of a ferryman's pipe, and a purple candle, and whatever else people had. He's seen it. He's standing on the roof, under the lid. He's got her in his arms.",
    },
    {
      title: 'Good Morning',
      purpose: 'End the eclipse, and bring Aldemar Meio-Dia home.',
      giver: 'auriel-da-centelha',
      stages: [
        {
          kind: 'survive-zone',
          target: 'tower-roof',
          guardian: 'Fogo do Sol Partido',
          text: "Stand in the light of the broken sun until Kael's ring tears",
          goal: 40,
        },
        { kind: 'activate-sequence', target: 'lid-stones', text: 'Knock three stones out of the lid', goal: 3 },
        { kind: 'guardian-resolution', target: 'Aldemar Meio-Dia, Capitão do Eclipse', text: 'Face Aldemar Meio-Dia' },
      ],
      accept:
        "He's lit it. It's shining, and everywhere else it's night. It'll last for a day, your smith said. He doesn't know about the ring. When it tears, he'll have nothing left to hold on to, and then he'll fight. Not for the world. For one more minute. I loved him, you know. Go and take it away from him.",
      revealAt: 1,
      reveal:
        "Do you hear? It's torn. It made such a clean sound. He's looking at his hands. Now, the stones, quickly, let it in, the real one, let it in!",
      complete:
        "He put her down. For the first time. And Íris opened her eyes, and looked at the sun, and said: 'That's the wrong side for my room.' He laughed. I'd forgotten what it sounds like. The twenty sparks are going home, and he's carrying them himself. That's the end, I think. Sit down beside me, and look, it's simply getting light.",
    },
    {
      title: 'Nobody Breaks a Cup',
      purpose: 'Put a town back that has never been used.',
      giver: 'capita-helena',
      stages: [
        { kind: 'inspect-service-stations', target: 'kitchens', text: 'Check three kitchens for damage', goal: 3 },
        { kind: 'repair-public-anchor', target: 'cup', text: 'Glue the one cup, before he sees it' },
      ],
      accept: 'Nine hundred soldiers and four thousand cups, and I gave my word.',
      reveal: 'One. It was me.',
      complete: "You can't see it from the left, and I've turned the cupboard.",
    },
    {
      title: 'Orders for the Bastion',
      purpose: "Three things for a town that's waking up.",
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-eclipse-stone',
          text: 'Deliver eclipse stone at the notice board',
          goal: 3,
        },
        {
          kind: 'short-dungeon-or-public-event-contribution',
          target: ['Espectro do Inverno Esquecido'],
          text: 'Air the tower, one winter is still hanging about',
        },
        {
          kind: 'activate-sequence',
          target: 'street-lamps',
          text: 'Light the three lamps of the lantern street',
          goal: 3,
        },
        {
          kind: 'selective-hunt',
          target: ['Sombra Atrasada', 'Sombra Atrasada'],
          sources: ['night_stalker'],
          text: "Tell two late shadows that it's over",
          goal: 2,
        },
        {
          kind: 'escort-supply-run',
          target: 'Carroça do Padeiro',
          text: "See the baker's cart up the street",
          goal: 2,
        },
        { kind: 'repair-public-anchor', target: 'windows', text: 'Scrape the yellow off two windows', goal: 2 },
      ],
      accept: "Good morning! This is the notice board. It has been empty for twelve years, and it's a little excited.",
      reveal: "One scratched off, and behind it there's a real sun.",
      complete: "Thank you! Come again tomorrow. There's a tomorrow!",
    },
    {
      title: 'Height Chart',
      purpose: 'Measure two brothers.',
      giver: 'solan-sete-marcas',
      stages: [
        { kind: 'lore-resolution', target: 'doorpost', text: 'Read the doorpost from bottom to top' },
        {
          kind: 'defend-anchor',
          target: 'brothers',
          text: 'Hold the ruler, first over one of them, then over the other',
          goal: 2,
        },
      ],
      accept: "He's sitting up again, and he claims to be the taller one.",
      reveal: "On tiptoe doesn't count, put that down.",
      complete: "Half an inch, in my favour, and he's carved it in himself, with his teeth clenched.",
    },
    {
      title: 'The Lid Makes a Good Table',
      purpose: 'Find a use for twenty stones that have covered up the sun.',
      giver: 'alva-aurora',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-eclipse-stone',
          text: 'Gather pieces of the lid',
          goal: 4,
        },
        { kind: 'craft-receipt', target: 'long-table', text: 'Have them made into a table' },
        { kind: 'deliver', target: 'capita-helena', text: 'Ask Helena to take the first seat' },
      ],
      accept: "They're flat, they're round, and I've got four thousand people who want breakfast.",
      reveal: "You can still see the chisel marks, I'm putting the salt there.",
      answer:
        "For nine days I've besieged that stone, and now I'm to eat soup off it; push up, I'm sitting next to the salt.",
      complete: 'Rui Passojunco has come from the reeds, seen it, and sat down at it without a word.',
    },
    {
      title: 'Room on the Other Side',
      purpose: 'Find Íris a room with the morning in it.',
      giver: 'auriel-da-centelha',
      stages: [
        { kind: 'explore-landmarks', target: 'rooms', text: 'Try three rooms at sunrise', goal: 3 },
        {
          kind: 'escort-entity',
          target: 'Íris Meio-Dia',
          text: "Move house with her, she's carrying the doll",
          goal: 2,
        },
      ],
      accept: "She's right, you know, it only gets the evening.",
      reveal: "This one. It's full to the ceiling.",
      complete: "She's slept until ten, quite normally, and complained when she was woken.",
    },
    {
      title: 'Post for Brumapedra',
      purpose: 'Send an answer down the whole long road.',
      giver: 'auriel-da-centelha',
      stages: [
        { kind: 'talk', target: 'solan-sete-marcas', text: "Ask Solan who's going south" },
        { kind: 'certify-network', target: 'relay-lamps', text: 'Check three lamps of the relay', goal: 3 },
      ],
      accept: "'Dear girl, we have stopped. When would suit you?'",
      revealAt: 1.5,
      reveal: "One lamp to the next, they're reading it aloud on the way.",
      answer: "South? Everybody, with cake; but the lamps are quicker, if you'll see that they're all lit.",
      complete: "The answer has come already: 'Sunday. Bring the doll. Papa is making soup.'",
    },
    {
      title: 'The Way Home',
      purpose: 'Put up the last mark, for whoever comes after you.',
      giver: 'solan-sete-marcas',
      stages: [
        { kind: 'travel', target: 'last-hill', text: 'Go up to the last hill' },
        { kind: 'repair-public-anchor', target: 'eighth-mark', text: 'Set the eighth mark' },
      ],
      accept: "We're called the Seven Marks, and Bram says that there were always eight.",
      reveal: 'From here you can see the road that you came by.',
      complete: "It's got your name on it, and an arrow, and beneath it: 'Ask at the ford'.",
    },
  ],
);
