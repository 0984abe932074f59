// Cries out for all people, as raw material of `tools/art/sounds/cries`:  VOICE_MODEL=<folder> npx tsx tools/voices/cries.ts
// The model is given sounds and no words, or it would read them.

import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pack } from '../art/sounds/cries/recorded';
import { peakOf, type Sound } from '../art/sounds/kit/sound';
import { MODEL_RATE, Speaker } from './speech';

type Cry = [voice: string, sounds: string];

const man = (...cries: string[]): Cry[] => cries.map((sounds) => ['am_fenrir', sounds]);
const woman = (...cries: string[]): Cry[] => cries.map((sounds) => ['bf_emma', sounds]);

/** A take each. A player always has the same voice; of bandits and soldiers each has his own. */
const cries: Readonly<Record<string, readonly Cry[]>> = {
  player_hurt: man('ˈʌɡ!', 'hˈʌh!', 'ˈɜːɡ!', 'ˈɔːf!', 'ˈaʊ!'),
  player_death: man('nˈəʊːːː!', 'ˈaːːːh…', 'ˈɑːːːː!'),
  player_female_hurt: woman('ˈɜːɡ!', 'ˈʌɡ!', 'ˈɔːf!', 'jˈaː!', 'ˈaʊ!'),
  player_female_death: woman('ˈaːːːh…', 'ˈaːːʌːː…', 'ˈɑːːːː!'),
  humanoid_aggro: [
    ['bm_daniel', 'hˈʊːɹˈɑː!'],
    ['am_adam', 'ɹˈɑːːː!'],
  ],
  humanoid_attack: [
    ['bm_george', 'jˈaːː!'],
    ['am_puck', 'hˈʊːɹˈɑː!'],
    ['am_onyx', 'ɹˈɑːːː!'],
  ],
  humanoid_hurt: [
    ['am_onyx', 'ˈʌɡ!'],
    ['am_puck', 'ˈɜːɡ!'],
    ['bm_george', 'ˈɔːf!'],
  ],
  humanoid_death: [
    ['bm_fable', 'ˈɜːːːɹ…'],
    ['bm_george', 'ˈɑːːː!'],
  ],
  humanoid_idle: [
    ['am_onyx', 'mhˈm.'],
    ['bm_daniel', 'hˈʌmf.'],
  ],
};

const EDGE = 0.02; // of the loudest moment
const MARGIN = MODEL_RATE / 100;

function trimmed(spoken: Sound): Sound {
  const peak = peakOf(spoken);
  const isHeard = (value: number) => Math.abs(value) > peak * EDGE;
  const from = Math.max(0, spoken.findIndex(isHeard) - MARGIN);
  return spoken.slice(from, spoken.findLastIndex(isHeard) + 2 * MARGIN).map((value) => value / peak);
}

const speaker = await Speaker.open(process.env.VOICE_MODEL ?? '');
const recorded: Record<string, string[]> = {};
for (const [key, takes] of Object.entries(cries)) {
  recorded[key] = [];
  for (const [voice, sounds] of takes) recorded[key].push(pack(trimmed(await speaker.speak(sounds, [[voice, '1']]))));
}
const file = join(import.meta.dirname, '../art/sounds/cries/recorded.json');
writeFileSync(file, `${JSON.stringify(recorded, null, 2)}\n`);
