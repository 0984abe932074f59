// What the people of the campaign say to somebody who has no business with them just now.

export const kal7Greetings: Readonly<Record<string, string>> = {
  'maela-do-vau':
    "Wipe your boots, $N, or don't. This village has been wet for three hundred years, and it has never hurt the soup.",
  'sara-das-ervas': 'Red for the blood, blue for the head, and the green one is my lunch. Where does it hurt, $N?',
  'tarek-duas-pontes': 'Left bridge for carts, right bridge for lovers. You look like the left one, no offence.',
  'ilyra-da-centelha': "Speak softly, it's listening. It likes new voices, but it is a little shy of boots.",
  'orin-sete-marcas': 'Seven miles, seven marks, seven sandwiches. Walk with me as far as the next, if you like.',

  'darian-passojunco': 'Stay on the boards, $N. The reeds have excellent manners, they never give anything back.',
  'neris-da-centelha': 'Do you hear the bells? No? Then nothing is wrong, or somebody has stolen them.',
  'bram-sete-marcas': 'I know everybody who comes down this trail. You I know by your left foot, you drag it.',
  'dona-mira': 'Eels, rope, gossip. The first two are fresh, $N.',

  'cacadora-lume': "You're downwind. Good. Most people only ever learn that once.",
  'selene-folhavera':
    "This leaf is for the liver, that one is for the heart, and that one only thinks that it's a leaf. Don't touch it.",
  'elara-da-centelha': 'Sit down against the old trunk, $N. It will tell me more about you than you would.',
  'eron-sete-marcas': "There are two ways through this wood. I'm still looking for the third.",

  'capita-maela': 'Report, or rest. Standing about in between is how walls fall down.',
  'aurenna-da-centelha': "You may look into the bowl. It's polite to blink first.",
  'doran-sete-marcas': "From up here I can see my brothers' marks, all but one. He'll be late for supper again.",
  'benta-da-muralha': 'Count it before you pay, $N. I do, and I packed it myself.',
  'mestre-goncalo': "Every stone up here knows its neighbour. It's only the people who have to be introduced.",

  'calia-da-centelha': "If somebody behind you says your name, and it isn't me, go on looking at me.",
  'calen-sete-marcas': 'Walk to the left of my marks. To the right of them the ground is still making up its mind.',
  'frei-anselmo': 'Potions for the living, prayers for the others, and soup for both. They do come for the soup.',

  'vela-da-centelha': "Mind your sleeves. That's Dona Teresa, she was always easily put out.",
  'nuno-coveiro': "I measure people by eye. Don't worry, $N, it's only a habit.",
  'dona-brites': 'Wax, wick, and a match for every mood. For anything purple you must ask my apprentice.',

  'ossia-da-centelha': "Don't sit there, that's my great-aunt. The other chair is only a chair.",
  'frei-tome': 'Two hundred and six, $N. Should you ever find that you have more, come and see me.',
  'rita-das-lanternas': "You can't see what I have for sale? That's two coppers, and then you can.",

  'iria-da-centelha': "It rings a little flat today. So do I, it's the altitude.",
  'brum-sete-marcas': 'Halt, who goes... oh. Do go on. I only like to say it.',
  'comandante-ravel': 'You find us in good order. I would rather that you looked at the order than at me.',
  'joana-do-celeiro': 'One blanket, one bowl, one spoon. Whoever comes back with two spoons gets a medal.',

  'sera-lumen':
    'Sixty-one lanterns, and I know each of them by its cough. Keep between them, $N, and you will stay dry to the knee.',
  'zeca-barqueiro': 'Get in. No, at the other end. There, now we shall both arrive.',
  'tia-luzia': "For the joints, for the nerves, for the fish. Don't mix them up, the fish complained.",

  'nima-lumen': "Everything is further down than it looks. That's the nice thing about it.",
  'caio-pescador': "Don't stamp, please. You're standing on somebody's roof.",
  'vo-jurema': "Show me your tongue, child. Well, you'll live, but not on what you have been eating.",

  'ada-lumen': "Are you new? I'm not. I've been here since breakfast, I know everything.",
  'naia-curandeira': "Sit. Roll that up. I don't care for whom you fight, I care how you breathe.",
  'tiao-raizeiro': "The roots move when one isn't looking. So I look, mostly.",

  'serea-da-centelha': 'Everything here smells of tar, even the light. One gets to like it.',
  'mestre-caetano': 'Name, cargo, purpose? You may leave out the purpose, everybody does.',
  'inacia-do-cais': "If it floats, I sell it. If it doesn't, I sell it to the other captain.",
  'tomas-sete-marcas': 'I never sleep on duty, $N. I think with my eyes shut.',

  'namar-de-akhet':
    'Three fingers of water in the morning, and three at night. I measure with this hand, it has three left.',
  'leila-vidreira': "Don't lean on anything. You can't see most of what I own.",
  'hamid-do-poco': 'Drink first, then talk. Men have died out there of a long greeting.',

  'khepra-da-centelha': "Lower your voice, the fourth king has just dropped off. He'd never admit it.",
  'khemet-de-akhet': "One moment, I'm in the middle of a sentence. I have been since spring.",
  'yasmin-das-tendas':
    'Shade by the yard, $N, cut to measure. The dead pay in gold, but you are the better conversation.',

  'azar-de-akhet': "That stone is safe. That stone is safe. That one I'd leave to you.",
  'kael-cinerita': "Stand where the sparks don't fly. That's over there, behind the wall, in the next valley.",
  'dita-das-cinzas':
    "Put it on before it blisters, not after. Nobody ever listens, and that's how I paid for my house.",

  'rubia-da-centelha': "I lived in a cupboard for a month. You've no idea how large a room is, $N.",
  'darek-cinerita': 'SPEAK UP! Oh. Forgive me. One gets used to it in here.',
  'nadia-fundidora': 'Pour slowly, breathe out, and never hurry a liquid. It works with people, too.',
  'bento-do-fole': 'A bun? The round ones are sweet, the flat ones were, and the black one is a paperweight.',

  'yrla-da-centelha': 'Keep talking, no matter what about. Up here a silence is only the cold clearing its throat.',
  'edda-aurora': "That reindeer likes you. She doesn't like anybody, so I should look to my pockets.",
  'ferreira-yrsa': 'Potions on the left, shovels on the right. Take the shovel, it has never let anyone down.',

  'astrid-aurora': 'The shield is heavier than it looks. So is he whose name is on it.',
  'jarl-haldor': 'Sit by the fire, $N, if you can bear the company. And leave the door as it is.',
  'ferreira-svala':
    'This piece is from the winter of the long nights, and that one has swallows in it. Ice is only memory with a hard shell.',

  'noxa-da-centelha': "I'm the smallest of them, I know. You needn't whisper, nobody ever told me that I should mind.",
  'nox-sete-marcas': 'Forty-one. With you that makes... wait. Stand still, please.',
  'sigrid-aurora': "Eat something. It's always nearly breakfast here, so it can't be wrong.",

  'auriel-da-centelha': 'Twelve years before the same door. You would be surprised how well one gets to know a handle.',
  'solan-sete-marcas':
    'The third house on the left, that was ours. The apple tree still stands, it was always the stubborn one of us.',
  'alva-aurora': "Nine hundred tin mugs, and every one is somebody's favourite. What do you need?",
  'capita-helena': 'My sister writes that you are trouble, of the right sort. We shall see. Take a biscuit.',
};

/** What one is told on arriving, map by map. */
export const kal7Welcomes: readonly string[] = [
  'The water is low, the doors are open, and Maela do Vau would like a word with you.',
  'Keep to the boards. Bram Sete Marcas counts everybody who comes down this trail.',
  'You are being listened to. Look for the huntress before she has to look for you.',
  'Built up, burnt down, built up again: at the top of the steps Captain Maela counts her gates.',
  'The ground is open, and some of those who lay under it are up. Be polite.',
  'Ten thousand candles burn down here, and each of them has a name.',
  'Everybody is here, in order, from the left. Ask Ossia before you touch a shelf.',
  'The fog ends at the walls. What stands before them does not.',
  'Count the lanterns. There ought to be sixty-one.',
  'All this water belongs to a king. He has been told that you are coming.',
  'Whatever you hold on to here holds on to you.',
  'Everything is for sale on these piers, except an answer.',
  'Here the sand has turned to glass. Tread softly, and don’t look down for long.',
  'The kings of Akhet are at home. One can hear them arguing from the gate.',
  'Step where others have stepped. The mountain is a light sleeper.',
  'Four hundred hammers, and nobody can tell you what for.',
  'Nobody sits down here ‘only for a moment’. Edda Aurora has soup.',
  'There is writing on the outside of the gate. Read it before you knock.',
  'It is ten to six. It has been for some time.',
  'Every window is yellow, every bed is made, and nobody is at home.',
];
