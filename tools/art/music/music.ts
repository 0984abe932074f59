import { musicUrl } from '../../../src/game/audio/musicTracks';
import type { ArtRow } from '../pipeline/artRow';
import { encodeMp3 } from '../sounds/kit/encode';
import { perform } from './perform';
import { readCredits } from './players';
import { tracks } from './tracks';

export const rows: ArtRow[] = [
  ...tracks.map((track) => ({
    path: musicUrl(track.name),
    wave: 1,
    cost: 12,
    make: () => encodeMp3(perform(track).sides),
  })),
  { path: '/audio/music/credits.txt', wave: 1, make: readCredits },
];
