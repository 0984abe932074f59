import { clips, SFX_PACK_URL } from '../../../src/game/audio/clips';
import { mp3LoopPath } from '../../../src/game/audio/mp3Loops';
import type { ArtRow } from '../pipeline/artRow';
import { combatSounds } from './combat';
import { contestSounds } from './contests';
import { voiceSounds } from './creatures';
import { cupSounds } from './cup';
import { depthSounds } from './depths';
import { interfaceSounds } from './interface';
import { encodeMp3, encodeMp3Loop, encodeOgg } from './kit/encode';
import { finishLoop, finishOnce } from './kit/finish';
import { Rng } from './kit/rng';
import { type Recipe, type Sound, shape } from './kit/sound';
import { loopSounds } from './loops';
import { mountSounds } from './mounts';
import { movementSounds } from './movement';
import { spellSounds } from './spells';

export const recipes: Record<string, Recipe> = {
  ...movementSounds,
  ...combatSounds,
  ...spellSounds,
  ...voiceSounds,
  ...interfaceSounds,
  ...loopSounds,
  ...mountSounds,
  ...depthSounds,
  ...cupSounds,
  ...contestSounds,
};

/** dB under the rest: mutterings, and hard blows that a player hears all day long. */
const SOFTER: Record<string, number> = {
  foot_dirt: 0.3,
  foot_grass: 0.6,
  foot_snow: 0.3,
  foot_stone: 2.3,
  foot_water: 0.4,
  foot_wood: 1.4,
  impact_flesh: 1.2,
  impact_leather: 1.4,
  move_land: 0.6,
  ui_duel_countdown: 1.5,
  ui_gather_cast_wood: 1.9,
  ui_gather_wood: 1.1,
};
const softerBy = (key: string) => (key.endsWith('_idle') ? 8 : (SOFTER[key] ?? 0));

/** One take as it goes into its file. */
export function record(key: string, take: number): Sound {
  const raw = recipes[key](new Rng(`${key}${take + 1}`), take);
  if (clips.get(key)?.loop) return finishLoop(raw);
  return shape(finishOnce(raw), 10 ** (-softerBy(key) / 20));
}

export const rows: ArtRow[] = [
  ...[...clips].flatMap(([key, { variants, loop }]) =>
    variants.map(({ url }, take) => ({
      path: url,
      wave: 1,
      make: () => (loop ? encodeOgg(record(key, take)) : encodeMp3([record(key, take)])),
    })),
  ),
  ...[...clips].flatMap(([key, { loop }]) =>
    loop ? [{ path: mp3LoopPath(key), wave: 1, make: () => encodeMp3Loop(record(key, 0)) }] : [],
  ),
  // Holds the place where a site may put a sound pack. The client refuses it and keeps its own clips.
  { path: SFX_PACK_URL, wave: 1, make: () => Buffer.from('{}\n') },
];
