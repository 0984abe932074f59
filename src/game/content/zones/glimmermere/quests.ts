// Ondrel Vane was sent to a mountain lake to write down that it has no tide. Directions are those of the player's
// compass: north is +z, east is -x.

import { keyedById } from '../keyedById';
import { collect, forEveryone, givenBy, kill, type QuestDef } from '../quest';

const ofOndrel = givenBy('tidewatcher_ondrel');

export const glimmermereQuests = keyedById<QuestDef>({
  q_glimmermere_light: {
    name: 'Light on the Water',
    ...ofOndrel,
    text:
      'The moon set at four this morning, $N, and the one in the water did not. I have the times written down. It has ' +
      'been shining out of this gate ever since, and the old warding stones have begun to sweat. There are four of ' +
      'them round the gate; the nearest is just south of it. Lay a sheet on any one and bring me the rubbing. One ' +
      'will do. They all say the same thing, very loudly.',
    completionText:
      "'Keep the lid on', more or less, $N. It is signed with a palm, and under that another, and another, down to " +
      'the waterline. I make it sixty hands. I wonder who is holding it now.',
    objectives: [collect('moongate_rubbing', 1, 'Warding Rubbing taken')],
    xpReward: 3200,
    copperReward: 1500,
    itemRewards: {},
    minLevel: 15,
  },
  q_tarn_waders: {
    name: 'What the Tarn Gives Up',
    ...ofOndrel,
    text:
      'A lake in the mountains has no tide. I was sent up here to prove it, nineteen years ago, with a stick. Now the ' +
      'stick is under twice a day, and when the water goes out it leaves things standing. Waders, the garrison calls ' +
      'them. They are south-east of here along the shore, and behind the gate to the north-west. Put ten back, and do ' +
      'not let them tell you the time.',
    completionText:
      'Ten. I have put them in the column for driftwood, there being no other. You are dripping on the book, $N. No, ' +
      'leave it; it is the first proof that I have had.',
    objectives: [kill('glimmermere_wader', 10, 'Glimmermere Wader slain')],
    xpReward: 3400,
    copperReward: 1600,
    itemRewards: {},
    requiresQuest: 'q_glimmermere_light',
  },
  q_drowned_choir: {
    name: 'The Drowned Choir',
    ...ofOndrel,
    text:
      'They come up after dark and sing to the gate, and every one of them has brought it a present. A spoon. A ' +
      "wedding ring. Somebody's teeth. Whatever is down there is being fed, and I would like it to go without for one " +
      'night. They kneel in the snow north of the gate, and north-east of it. Quiet eight, and bring me six of the ' +
      'offerings, so that I can see whose they were.',
    completionText:
      "This is the garrison's own soup ladle, $N. So it is not only the old dead who come here to sing. I shall ask " +
      'the captain to count her cooks. Take these. They are dry, which up here is a medal.',
    objectives: [
      kill('drowned_votary', 8, 'Drowned Votary silenced'),
      collect('drowned_offering', 6, 'Drowned Offering'),
    ],
    xpReward: 3800,
    copperReward: 1800,
    itemRewards: forEveryone('tidewatchers_wraps'),
    requiresQuest: 'q_tarn_waders',
  },
  q_palecoil: {
    name: 'Sethrael the Palecoil',
    ...ofOndrel,
    text:
      "There is a serpent in my lake, $N. Sethrael was here before the tide, and we had an understanding: I wrote 'log' " +
      'in the book, and she was a log. But she has swallowed something of the moon, and now she shines, and she has ' +
      'hauled out on the shelf beyond the votaries, north-east of the gate, where anybody might see. Bring me the scale ' +
      'from over her heart. I would go myself, but I was fond of the log.',
    completionText:
      'Still warm. Nineteen years, $N, and I never once looked straight at her; it seemed rude. There, I have crossed ' +
      "out 'log'. Have one of these. They washed in, and I kept them for somebody with a grievance.",
    objectives: [collect('palecoil_heartscale', 1, "Sethrael's Heartscale")],
    xpReward: 4000,
    copperReward: 2000,
    itemRewards: { warrior: 'moonscale_saber', mage: 'palecoil_rod', rogue: 'tideglass_dirk' },
    requiresQuest: 'q_tarn_waders',
    minLevel: 16,
  },
  q_silence_the_choir: {
    name: 'Silence the Choir',
    ...ofOndrel,
    text:
      'There are names scratched on the offerings, $N, all in one hand. Choirmother Selthe keeps the register of the ' +
      'temple under this lake, and whoever is written down gets up in the night and goes to sing. Mine is on the last ' +
      'spoon. The gate is north-east of my fire, and it lets in anybody who does not mind the cold. Take four others. ' +
      'She stands past the middle of the hall. She will tell you when to breathe.',
    completionText:
      'I felt it. About a quarter past, as though somebody had put down a very long note. And this is her register? ' +
      'Blank, every page. Well, I expect that is all they wanted.',
    objectives: [kill('choirmother_selthe', 1, 'Choirmother Selthe slain')],
    xpReward: 4400,
    copperReward: 2400,
    itemRewards: { warrior: 'drownstep_sabatons', mage: 'drownstep_slippers', rogue: 'drownstep_treads' },
    requiresQuest: 'q_drowned_choir',
    minLevel: 16,
    suggestedPlayers: 5,
  },
  q_drowned_moon: {
    name: 'The Drowned Moon',
    ...ofOndrel,
    text:
      'They tell it to children here, $N: the moon fell in love with its own face in the lake, and left a piece of itself ' +
      'behind to look after it. The piece is called Ysolei, and it is my tide. It sits on the altar at the north end of ' +
      'the temple and draws the water up a hand a night. Take four others through the gate. When the light runs out of ' +
      'it like a wave, stand further off.',
    completionText:
      "The water is down, $N, and the moon came up over the ridge tonight like anybody else's. I have written 'no tide'. " +
      'That is what I was sent here to write. I suppose that I can go home.',
    objectives: [kill('ysolei', 1, 'Ysolei, Avatar of the Drowned Moon, slain')],
    xpReward: 5000,
    copperReward: 12_000,
    itemRewards: { warrior: 'drownedmoon_maul', mage: 'drownedmoon_scepter', rogue: 'drownedmoon_kris' },
    requiresQuest: 'q_silence_the_choir',
    minLevel: 16,
    suggestedPlayers: 5,
  },
});

export const glimmermereQuestOrder: string[] = Object.keys(glimmermereQuests);
