// Speaks one line after the other, for `make.ts`. The model holds up whatever else its process does, so each booth is one.

import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { pathOf, type SpokenLine } from './recordings';
import { Speaker } from './speech';
import { encode, finish } from './studio';

const speaker = await Speaker.open(process.env.VOICE_MODEL ?? '');

process.on('message', async ({ file, words, voice }: SpokenLine) => {
  const { size = 1, pace = 1, blend } = voice;
  const recording = await encode(finish(await speaker.say(words, blend, pace * size), voice));
  mkdirSync(dirname(pathOf(file)), { recursive: true });
  writeFileSync(pathOf(file), recording);
  process.send?.('done');
});
process.send?.('ready');
