// The harbour: everything is for sale here, and nobody asks where the ship is bound.
import { chapter } from './chapter';

export const reedHarbour = chapter(
  'm12-porto-dos-juncos',
  ['material-tar-hemp', 'Tarred Hemp'],
  [
    {
      title: 'No Ship by That Name',
      purpose: "Find a ship that is in nobody's book.",
      giver: 'tomas-sete-marcas',
      stages: [
        { kind: 'inspect-service-stations', target: 'piers', text: 'Ask after her at the three piers', goal: 3 },
        {
          kind: 'collect-quest-wallet',
          target: 'Bandido do Cais',
          text: 'Take the berth list from the thug who tore it out',
        },
        { kind: 'talk', target: 'mestre-caetano', text: 'Lay the list before the harbour master' },
      ],
      accept:
        "The Boa Aurora? Never heard of her, says the pilot. Never heard of her, says the customs man, and wipes gold paint from his fingers. There is a ship at pier three as big as a church, and the whole town looks past her. Let's be impolite.",
      reveal:
        "This page was torn out, and whoever did it can't read. He's kept the wrong half, the one with her name on.",
      answer:
        "The Boa Aurora. Yes, that's her name, and that's my handwriting. Put the page away, please, before somebody asks me to read it out. She sails with the spring tide, and I shall be looking at the other end of the harbour.",
      complete:
        'Caetano turned grey? He is not a bad man. He has a harbour with no trade, and somebody bought every berth for a year. She sails with the next spring tide. That gives us four days, and I have been asleep for one of them.',
    },
    {
      title: 'Cargo for the Poor',
      purpose: "Get the hospital's medicine out of a customs house that has none.",
      giver: 'inacia-do-cais',
      stages: [
        { kind: 'accept-board-order', target: 'customs-order', text: 'Take the customs order from the board' },
        {
          kind: 'escort-supply-run',
          target: 'Carroça do Hospital',
          text: 'Bring the hospital cart through the harbour lanes',
          goal: 3,
        },
        { kind: 'reconstruct-evidence', target: 'customs-seals', text: 'Compare two customs seals', goal: 2 },
      ],
      accept:
        "Forty chests of fever bark, paid for, and held up since Easter. 'Under examination.' What are they examining, whether it's bitter? I've a paper here that says I can have it. Now all I need is somebody whom the paper can hide behind.",
      revealAt: 3,
      reveal:
        "One seal shows our heron. The other shows a heron, too, but with a half sun for an eye. They've bought the customs, and they couldn't even be bothered to draw.",
      complete:
        "The fever ward is singing. Not well, they've got a fever. But tell Tomás this: under the bark lay glass sand, a hundred sacks, for the desert. What does a ship want with sand, in a desert?",
    },
    {
      title: 'Rope Enough',
      purpose: 'Make a hawser that can hold a ship as big as a church.',
      giver: 'mestre-caetano',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-tar-hemp',
          text: 'Collect tarred hemp from the rope walk',
          goal: 4,
        },
        { kind: 'refine-receipt', target: 'refined-regional-r3', text: 'Have it combed and tarred again', goal: 2 },
        { kind: 'craft-receipt', target: 'city-infrastructure-hawser-r3', text: 'Have the great hawser laid' },
        { kind: 'repair-public-anchor', target: 'bollards', text: 'Make it fast to two bollards', goal: 2 },
      ],
      accept:
        "I took the money. There. I said it to the sea this morning, and the sea didn't mind, but I did. I can't forbid her to sail. But a harbour master may tie up a ship for her own safety. With a rope as thick as my conscience ought to be.",
      reveal: "Left over right, over left, and pull. And sing while you do it, or it will not know that it's a rope.",
      complete:
        "Now she can pull. I've given the money to Inácia's hospital, and kept the papers, for the judge. Serea wants you. She hasn't slept since that ship tied up. The ship hums, she says, in six voices.",
    },
    {
      title: 'Six Voices',
      purpose: 'Let the stolen sparks know that somebody is coming.',
      giver: 'serea-da-centelha',
      stages: [
        { kind: 'explore-landmarks', target: 'listening-places', text: 'Listen to the ship from three sides', goal: 3 },
        { kind: 'activate-sequence', target: 'answering-lamps', text: 'Answer with the three harbour lamps', goal: 3 },
        {
          kind: 'interrupt-ritual',
          target: 'Sacerdotisa do Meio-Dia',
          text: 'Stop the priestess who is singing them to sleep',
        },
        {
          kind: 'guardian-resolution',
          target: 'Troll Estivador',
          text: 'Get past the docker who is loading the last crate',
        },
      ],
      accept:
        "That's Vela's, the high one. That's Iria's, a little flat, it always was. They are afraid, and they are holding the note, so that we can find them. I'm going to answer. Then everybody will know which side I'm on, so stand near me, please.",
      revealAt: 2,
      reveal: "Did you hear? They've changed the tune. That's the song we used to skip to, in the keepers' yard.",
      complete:
        "They're awake. That will make the voyage harder for him, they have my temper, all of them. But there was a seventh voice. A child's. It wasn't a spark. It said: 'Is it morning yet?'",
    },
    {
      title: 'The Hold of the Good Dawn',
      purpose: 'Board the Boa Aurora, and free whatever can be freed.',
      giver: 'tomas-sete-marcas',
      stages: [
        { kind: 'defend-anchor', target: 'gangways', text: 'Hold both gangways while Tomás cuts the nets', goal: 2 },
        { kind: 'discover-shortcut', target: 'anchor-hatch', text: 'Find the hatch beside the anchor' },
        {
          kind: 'short-dungeon-clear',
          target: ['Soldado do Porão', 'Troll Lastro', 'Capitão da Boa Aurora'],
          text: 'Fight your way through the hold',
          goal: 3,
        },
      ],
      accept:
        "Spring tide is tonight. The hawser will hold for an hour, and after that I wouldn't stand near it. There's a hatch by the anchor, just right for one of us. I'm the wrong shape. I have been saying so at every meal since I was thirty.",
      reveal: "That's it, head first. If it smells of tar, you're right. If it smells of snow, you are where he lives.",
      complete:
        "One spark! You've brought one out, Iria's, flat as ever. And the others? He cut the hawser himself, you say, with his bare hand, and it glowed. And then he said thank you, for the rope? I do not like a man who's polite while he's leaving.",
    },
    {
      title: 'After the Tide',
      purpose: 'Hold the harbour against what the ship has left behind.',
      giver: 'mestre-caetano',
      stages: [
        { kind: 'prepare-civilians', target: 'harbour-lanes', text: 'Wake two of the harbour lanes', goal: 2 },
        {
          kind: 'survive-zone',
          target: 'signal-tower',
          guardian: 'Caranguejo de Casco de Ferro',
          text: 'Hold the signal tower until the fishing fleet has answered',
          goal: 35,
        },
        { kind: 'guardian-resolution', target: 'Serpe do Lastro', text: 'Defeat the wyrm that was her ballast' },
      ],
      accept:
        "She was too light, that is why she pulled so. Do you know what she had for ballast? A wyrm. Asleep. And now it's lying in my harbour without a blanket. Wake the lanes! I'll take the tower bell. I am still the harbour master, until I'm arrested.",
      reveal:
        'Eleven boats, and each has somebody in it with a boat hook. I could kiss them. I shall fine them for the lanterns.',
      complete:
        "The judge has been. He says that I'm to go on until there is somebody better, and there is nobody. The Aurora has gone north, to the dunes. A caravan leaves at dawn. Her master is called Namar, he knows the desert like his own hand, and he's lost two fingers to it.",
    },
    {
      title: "The Customs Man's Wife",
      purpose: 'Carry a message that must not be written down.',
      giver: 'inacia-do-cais',
      stages: [
        { kind: 'talk', target: 'tomas-sete-marcas', text: "Say to Tomás: 'The herring is fresh on Thursday'" },
        { kind: 'track-signs', target: 'herring', text: 'Follow the trail of herring to the hidden ledgers', goal: 2 },
      ],
      accept: 'She knows where her husband keeps the other books, and she is tired of herring.',
      revealAt: 2,
      reveal: 'Under the herring, obviously.',
      answer: "Thursday! Then she's had enough of him; go down to the smokehouse, and follow your nose.",
      complete: 'They smell terrible, and they read wonderfully.',
    },
    {
      title: 'Orders for the Harbour',
      purpose: "Three things that can't wait for the tide.",
      stages: [
        {
          kind: 'deliver-local-materials',
          target: 'material-tar-hemp',
          text: 'Deliver tarred hemp at the notice board',
          goal: 3,
        },
        {
          kind: 'short-dungeon-or-public-event-contribution',
          target: ['Rato de Porão, o Gordo'],
          text: 'Clear the old hold that lies on the mud',
        },
        { kind: 'escort-supply-run', target: 'Carrinho de Peixe', text: 'See the fish barrow to the market', goal: 2 },
        { kind: 'repair-public-anchor', target: 'nets', text: 'Mend two nets', goal: 2 },
        {
          kind: 'selective-hunt',
          target: ['Caranguejo do Píer', 'Caranguejo do Píer'],
          text: 'Clear the pier of crabs',
          goal: 2,
        },
        { kind: 'inspect-service-stations', target: 'scales', text: 'Test two market scales', goal: 2 },
      ],
      accept: 'By order of the harbour master, pending his trial.',
      reveal: 'A gull has taken the second page.',
      complete: 'Stamped with a heron, a real one.',
    },
    {
      title: 'Flat, but Ours',
      purpose: "Send Iria's spark home to the fortress.",
      giver: 'serea-da-centelha',
      stages: [
        {
          kind: 'gather-resource-patches',
          target: 'material-tar-hemp',
          text: 'Gather hemp to pack it softly',
          goal: 4,
        },
        { kind: 'craft-receipt', target: 'spark-cradle', text: 'Have a travelling cradle made' },
        { kind: 'deliver', target: 'tomas-sete-marcas', text: 'Give it to Tomás, who leaves tonight' },
      ],
      accept: 'It has had enough of ships, and it wants its own bowl.',
      reveal: 'It hums when you rock it.',
      answer:
        "I've carried despatches, gold, and once a bishop, but nothing that hummed; I'll walk, a horse would shake it.",
      complete: 'By the weekend the girl in the fortress will have the real sun at breakfast.',
    },
    {
      title: 'Old Money',
      purpose: 'Give a bribe back to a man who does not want it.',
      giver: 'mestre-caetano',
      stages: [
        { kind: 'inspect-clues', target: 'paymaster', text: 'Find two traces of the paymaster', goal: 2 },
        { kind: 'optional-elite-resolution', target: 'Capitão Pagador', text: 'Hand him the purse, firmly' },
      ],
      accept: 'One coin was missing, I have added it, I want no interest between us.',
      reveal: 'He sits in the tavern under a new name, and an old hat.',
      complete: "Twice in the face? I'd only said firmly, but I'm not complaining.",
    },
    {
      title: 'The Lighthouse Cat',
      purpose: 'Change the watch on the smallest post of the harbour.',
      giver: 'tomas-sete-marcas',
      stages: [
        {
          kind: 'activate-sequence',
          target: 'lighthouse-stairs',
          text: "Ring at all three landings, so that she isn't startled",
          goal: 3,
        },
        { kind: 'talk', target: 'inacia-do-cais', text: 'Tell Inácia that the cat wants cream, not milk' },
      ],
      accept: "She's kept the mice from the lamp for nineteen years, and today she retires.",
      reveal: 'She has looked at me, and handed over a mouse.',
      answer: 'Nineteen years, and not one mouse in the lamp? She shall have the whole jug.',
      complete: "The new one is asleep in the lamp already, it'll take years.",
    },
    {
      title: 'A Hundred Sacks of Sand',
      purpose: 'Find out what the glass sand is good for.',
      giver: 'inacia-do-cais',
      stages: [
        { kind: 'reconstruct-evidence', target: 'sand-sacks', text: 'Take a pinch from three sacks', goal: 3 },
        { kind: 'lore-resolution', target: 'glass-recipe', text: "Look it up in the glaziers' book" },
      ],
      accept: "It sings when you let it run through your fingers, and sand shouldn't.",
      revealAt: 2,
      reveal: "'For vessels that must hold more than they can.'",
      complete: "A jar for a sun, then; I've kept a handful, for the judge.",
    },
    {
      title: 'The Drowned Bell',
      purpose: 'Bring up the bell of a chapel that went under with its hymn.',
      giver: 'serea-da-centelha',
      stages: [
        { kind: 'track-signs', target: 'ringing', text: 'Follow the ringing along the shore at low water', goal: 3 },
        { kind: 'repair-public-anchor', target: 'bell-rope', text: "Pull it out, it's only stuck in the mud a little" },
        { kind: 'defend-anchor', target: 'congregation', text: 'Give its congregation room on both sides', goal: 2 },
      ],
      accept: 'It rings at every spring tide, and always leaves off at the same place.',
      revealAt: 1,
      reveal: "There's a hand on the rope, a very old one, and it's keeping time.",
      complete: 'We sang the last verse with them, and I have never heard such a bass.',
    },
  ],
);
