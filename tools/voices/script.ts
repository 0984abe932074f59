// What is written, made ready for the ear.

import type { Voice } from './cast';

/** Spelt so that the model says them as the people here do. */
const sounds: Readonly<Record<string, string>> = {
  Bloodglass: 'Blood-glass',
  boathook: 'boat-hook',
  Cassian: 'Cassy-an',
  catechism: 'catekism',
  Drifthaven: 'Drift-haven',
  Hanne: 'Hanna',
  Hm: 'Hmm',
  Meredark: 'Mere-dark',
  Odile: 'Odeel',
  Parterre: 'Par-tair',
  phylacteries: 'philacteries',
  Pomeline: 'Pommeleen',
  Selthe: 'Selth',
  Sethrael: 'Seth-ray-el',
  Threnos: 'Threnoss',
  Ysolei: 'Issolay',
  'used to': 'yoost to',
  "Vel'Kor": 'Velkor',
};

/** Where leaving out a name would leave a hole, or break the joke, and where the model takes a word for its namesake. */
const retold: Readonly<Record<string, [written: string, spoken: string]>> = {
  greeting__chronicler_saul: ['Is it $N as it sounds?', 'Is your name spelt as it sounds?'],
  quest__q_gravewyrm__offer: ['I have no joke, $N.', 'I have no joke, my friend.'],
  quest__q_fs_bram_come_home__complete: ['Oh, $N, bless you.', 'Oh, you dear soul, bless you.'],
  quest__q_mine__offer: ['what galls me, $N, is', 'what galls me is'],
  quest__q_af_foxes_in_the_lamplight__complete: ['One does wonder, $N, why', 'One does wonder why'],
  quest__q_hollow_old_marrowshell__complete: ['The does can', 'The doze can'],
  quest__q_pr_the_lost_navigator__offer: ['inside the bow', 'inside the bough'],
  quest__q_highwatch_summons__complete: ['Somebody read', 'Somebody red'],
  quest__q_revenant_vanguard__complete: ['I read the relief', 'I red the relief'],
  quest__q_nb_restless_mounds__offer: ['content with', 'contentt with'],
  quest__q_dk_scorched_stores__offer: ['Use your', 'Yooz your'],
  quest__q_ww_walking_mosley_home__complete: ['to use the', 'to yooz the'],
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
