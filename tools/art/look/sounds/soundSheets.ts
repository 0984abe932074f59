// For each kind of sound a sheet of spectrograms, a table of measures, and a file with all takes in a row.

import { clips } from '../../../../src/game/audio/clips';
import { perform } from '../../music/perform';
import { tracks } from '../../music/tracks';
import { encodeOgg } from '../../sounds/kit/encode';
import { mix, SAMPLE_RATE, type Sound, silence } from '../../sounds/kit/sound';
import { record } from '../../sounds/sounds';
import type { Desk } from '../sheets';
import { bandsAboveMusic, describe, loudestFifth, seam } from './measure';
import { soundSheet } from './spectrograms';

const GAP_SECONDS = 0.35;

function inARow(sounds: Sound[]): Sound {
  const row = silence(sounds.reduce((sum, sound) => sum + sound.length / SAMPLE_RATE + GAP_SECONDS, 0));
  let at = 0;
  for (const sound of sounds) {
    mix(row, sound, at);
    at += sound.length / SAMPLE_RATE + GAP_SECONDS;
  }
  return row;
}

/** The joint of a loop comes into the middle, where an eye finds it. */
const turnedByHalf = (loop: Sound) => loop.map((_, i) => loop[(i + (loop.length >> 1)) % loop.length]);

export async function draw(desk: Desk): Promise<void> {
  const [vale] = tracks.filter(({ name }) => name === 'vale').map((track) => loudestFifth(perform(track).sides[0]));
  const shelfOf = (key: string) => (clips.get(key)?.loop ? 'loops' : clips.get(key)?.category);
  for (const shelf of new Set([...clips.keys()].map(shelfOf))) {
    const loops = shelf === 'loops';
    const made = [...clips]
      .filter(([key]) => shelfOf(key) === shelf)
      .map(([key, { variants }]) => ({ key, takes: variants.map((_, take) => record(key, take)) }));
    console.table(
      Object.fromEntries(
        made.map(({ key, takes: [first] }) => [
          key,
          {
            ...describe(first),
            ...(loops
              ? { seam: seam(first) }
              : { 'above music': bandsAboveMusic(first, clips.get(key)?.gain ?? 1, vale) }),
          },
        ]),
      ),
    );
    const shown = made.map(({ key, takes: [first] }): [string, Sound] => [key, loops ? turnedByHalf(first) : first]);
    const layout = loops
      ? { columns: 4, width: 480, height: 200, size: 2048 }
      : { columns: shelf === 'voices' ? 10 : 7, width: 250, height: 160 };
    desk.save(`sounds-${shelf}.png`, soundSheet(shown, layout).toBuffer('image/png'));
    desk.save(`sounds-${shelf}.ogg`, await encodeOgg(inARow(made.flatMap(({ takes }) => takes))));
  }
}
