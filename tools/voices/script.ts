// What is written, made ready for the ear.

import type { Voice } from './cast';

/** Spelt so that the model says them as the people here do. */
const sounds: Readonly<Record<string, string>> = {
  Cassian: 'Cassy-an',
  Hm: 'Hmm',
  Meredark: 'Mere-dark',
  Odile: 'Odeel',
  Parterre: 'Par-tair',
  Pomeline: 'Pommeleen',
  Selthe: 'Selth',
  Sethrael: 'Seth-ray-el',
  Threnos: 'Threnoss',
  Ysolei: 'Issolay',
  "Vel'Kor": 'Velkor',
};

/** Where leaving out a name would leave a hole, or break the joke. */
const retold: Readonly<Record<string, [written: string, spoken: string]>> = {
  greeting__chronicler_saul: ['Is it $N as it sounds?', 'Is your name spelt as it sounds?'],
  quest__q_gravewyrm__offer: ['I have no joke, $N.', 'I have no joke, my friend.'],
  quest__q_fs_bram_come_home__complete: ['Oh, $N, bless you.', 'Oh, you dear soul, bless you.'],
};

const named = new RegExp(`\\b(${Object.keys(sounds).join('|')})(?![a-z])`, 'g');

/** A recording can't know whom it will greet: a name falls away, and a trade becomes what he calls everybody. */
export function spokenWords(id: string, text: string, { calls = 'friend' }: Voice): string {
  const [written, spoken] = retold[id] ?? ['', ''];
  return text
    .replace(written, spoken)
    .replace(/, \$N(?=[,.;:!?])/g, '')
    .replaceAll('$C', calls)
    .replace(/\b[A-Z']{2,}\b/g, (loud) => loud.toLowerCase())
    .replace(named, (name) => sounds[name]);
}
