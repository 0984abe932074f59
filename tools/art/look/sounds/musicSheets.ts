import { perform } from '../../music/perform';
import { tracks } from '../../music/tracks';
import type { Desk } from '../sheets';
import { describeMusic } from './measure';
import { musicSheet } from './spectrograms';

export async function draw(desk: Desk): Promise<void> {
  for (const track of tracks) {
    const performance = perform(track);
    const measured = describeMusic(track, performance);
    desk.save(`music-${track.name}.png`, musicSheet(track, performance, measured).toBuffer('image/png'));
    console.table({ [track.name]: measured.numbers });
    for (const fault of measured.faults) console.log(`  ${fault}`);
  }
}
