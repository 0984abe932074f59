// Every dungeon and keep from its entry and at its landmark, on the cheapest graphics and on those of most players; and
// how light the lower half of each picture is, at noon as at midnight.
import { readFileSync } from 'node:fs';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { dungeonDefs } from '../../src/game/content/instances/dungeonDefs';
import { jailOrigin } from '../../src/game/content/instances/jail';
import { dungeonInstanceOrigin } from '../../src/game/content/instances/space';
import type { Point } from '../../src/game/content/shared/geometry';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import { type View, view } from '../view';

/** In the frame of the dungeon's origin. */
const LANDMARKS: Record<string, Record<string, View>> = {
  hollow_crypt: { dais: view(0, 76, 0) },
  sunken_bastion: { treasure: view(0, 78, 0) },
  drowned_temple: { arch: view(0, 46, 0) },
  gravewyrm_sanctum: { arch: view(0, 40, 0), dais: view(0, 124, 0) },
  nythraxis_crypt: { door: view(0, 94, 0) },
  nythraxis_boss_arena: { dais: view(0, 66, 0) },
  wildheart_basin: { pool: view(-26, 66, 0.7), spring: view(-44, 97, -1.85), pyramid: view(0, 192, 0) },
  the_last_keep: { throne: view(0, 44, 0), gaol: view(26, -4, 0), library: view(33, 68, 0), tower: view(33, 92, 0) },
  dawnhold_castle: { garden: view(23, 4, 0), orangery: view(39, 5, 0) },
};
/**
 * Shifts without turning: the facing is kept as given. For an origin at x 500, z 200, the view
 * (26, -4) lands at x 526, z 196.
 */
const from = (origin: Point, { at, facing }: View): View => view(origin.x + at.x, origin.z + at.z, facing);

/** Where one arrives in each, and what one comes to see. */
export const interiorViews: { id: string; name: string; place: View }[] = [
  ...Object.entries(LANDMARKS).flatMap(([id, landmarks]) => {
    const { index, entry } = dungeonDefs[id];
    const origin = dungeonInstanceOrigin(index, 0);
    // The entry comes first, looking along +z. A landmark that was also named "entry" would
    // replace it, and the names go into the picture files, so they must differ within one id.
    return Object.entries({ entry: view(entry.x, entry.z, 0), ...landmarks }).map(([name, place]) => ({
      id,
      name,
      place: from(origin, place),
    }));
  }),
  // One is brought there, into the cell or to its warden.
  { id: 'jail', name: 'cell', place: from(jailOrigin, view(0, 4, 0)) },
  { id: 'jail', name: 'yard', place: from(jailOrigin, view(24, -26, 0)) },
];

/** And waits until it is built. */
export async function lookInside(player: ScriptedPlayer, { at, facing }: View): Promise<void> {
  // He has to stand there before the wait begins, for it is his arrival that calls for the
  // interior. `evaluate` waits for a promise that the page's function returns.
  await player.placeAt(at, facing);
  await player.page.evaluate(() => window.__game.renderer.scenery.interiors.ready);
  await player.wait(1);
}

/** Of 255. */
const READABLE = { from: 60, to: 130 };

async function lowerHalf(file: string): Promise<number> {
  const picture = await loadImage(readFileSync(file));
  const { width, height } = picture;
  const pen = createCanvas(width, height).getContext('2d');
  pen.drawImage(picture, 0, 0);
  // Starts at the middle row: of a picture 540 high, the rows 270 to 539.
  const { data } = pen.getImageData(0, height / 2, width, height / 2);
  let sum = 0;
  // Four bytes make a pixel, and the fourth, its opacity, is left out. The weights add up to 1, so
  // the sum for a pixel stays within 0 to 255.
  for (let i = 0; i < data.length; i += 4) sum += 0.2126 * data[i] + 0.7152 * data[i + 1] + 0.0722 * data[i + 2];
  // There are length / 4 pixels, hence the 4. Two pixels of 100 and 50 give 4 * 150 / 8 = 75.
  return Math.round((4 * sum) / data.length);
}

export const interiorStation: Station = async (fileFor) => {
  for (const [gfx, hour] of [
    ['low', 0.94],
    ['medium', 0.5],
  ] as const) {
    // The graphics are chosen by the query, so each setting gets a page of its own.
    const player = await ScriptedPlayer.visit({ width: 960, height: 540, query: `gfx=${gfx}` });
    try {
      await player.enter();
      await player.page.evaluate((phase) => window.__game.fixDayPhase(phase), hour);
      // An element may be visible inside hidden ancestors, which `display: none` would not allow.
      // The canvas wins over the first rule because an id outweighs a type and a star.
      await player.page.addStyleTag({
        content: 'body * { visibility: hidden !important } #game-canvas { visibility: visible !important }',
      });
      for (const { id, name, place } of interiorViews) {
        await lookInside(player, place);
        const file = fileFor(`interior-${id}-${name}-${gfx}`);
        await player.picture(file);
        const light = await lowerHalf(file);
        // Both bounds still pass, so 60 and 130 are quiet. A picture outside them gets a warning
        // and the round goes on.
        if (light < READABLE.from || light > READABLE.to) console.warn(`${file}: its lower half has ${light} of 255`);
      }
      for (const fault of new Set(player.faults)) console.warn(fault);
    } finally {
      await player.leave();
    }
  }
};
