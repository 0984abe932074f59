// Which lines there are, and what each recording was made from.

import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { creatures, people, type Voice } from './cast';
import { creaturesLines, type Line, peoplesLines } from './lines';
import { spokenWords } from './script';

const RECORDINGS = join(import.meta.dirname, '../../public/audio/voice');
export const LIST = join(RECORDINGS, 'lines.json');

export const pathOf = (file: string) => join(RECORDINGS, `${file}.mp3`);

export interface SpokenLine {
  /** Below the folder of all recordings, without its ending. */
  file: string;
  words: string;
  voice: Voice;
}

function spoken({ id, speaker, text }: Line, cast: Readonly<Record<string, Voice>>): SpokenLine {
  const voice = cast[speaker];
  if (!voice) throw new Error(`${speaker} has no voice: tools/voices/cast.ts`);
  return { file: `${speaker}/${id}`, words: spokenWords(id, text, voice), voice };
}

export const allLines = (): SpokenLine[] => [
  ...peoplesLines().map((line) => spoken(line, people)),
  ...creaturesLines().map((line) => spoken(line, creatures)),
];

/** What he calls people stands in the words. */
export const markOf = ({ words, voice }: SpokenLine): string =>
  createHash('sha256')
    .update(JSON.stringify([words, { ...voice, calls: undefined }]))
    .digest('hex')
    .slice(0, 8);

/** File → mark, for the game as well: the mark in an address makes a new take a new file. */
export const listed = (): Record<string, string> => (existsSync(LIST) ? JSON.parse(readFileSync(LIST, 'utf8')) : {});

/** Without those that got lost. */
export function recordings(): Record<string, string> {
  return Object.fromEntries(Object.entries(listed()).filter(([file]) => existsSync(pathOf(file))));
}
