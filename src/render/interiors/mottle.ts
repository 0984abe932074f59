// Blotches and grain for floors that are painted by their own shader.

import { DataTexture, LinearFilter, LinearMipmapLinearFilter, RepeatWrapping, type Texture } from 'three';
import { hash01 } from '../../game/content/shared/noise';
import { smoothstep } from '../../game/content/shared/numbers';
import { graphicsProfile } from '../../game/settings/graphics';
import { cachedForProfile } from '../dressing/propAssets';

const SIDE = 256;

/** Repeats: broad blotches, finer ones, the net that light draws under ripples, and grain. */
export const mottleTexture = (): Texture => cachedForProfile('interior:mottle', paintMottle);

/** Adds blotches, `size` of them along the tile's side. */
function blot(sum: Float32Array, size: number, share: number, salt: number): void {
  const values = Float32Array.from({ length: size * size }, (_, k) => hash01(k % size, Math.floor(k / size), salt));
  const step = size / SIDE;
  for (let row = 0; row < SIDE; row++) {
    const j = Math.floor(row * step);
    const down = smoothstep(0, 1, row * step - j);
    const [upper, lower] = [j * size, ((j + 1) % size) * size];
    for (let column = 0; column < SIDE; column++) {
      const i = Math.floor(column * step);
      const next = (i + 1) % size;
      const t = column * step - i;
      const along = t * t * (3 - 2 * t);
      const above = values[upper + i] + (values[upper + next] - values[upper + i]) * along;
      const below = values[lower + i] + (values[lower + next] - values[lower + i]) * along;
      sum[row * SIDE + column] += share * (above + (below - above) * down);
    }
  }
}

/** Light gathers along the edges between cells. */
function netOfLight(): Float32Array {
  const cells = 9;
  const seeds = Float32Array.from({ length: 2 * cells * cells }, (_, k) => hash01(k >> 1, 1 + (k & 1), 31));
  const net = new Float32Array(SIDE * SIDE);
  // Plain statements: this runs while a player waits at the door.
  for (let k = 0; k < SIDE * SIDE; k++) {
    const x = ((k % SIDE) / SIDE) * cells;
    const y = (Math.floor(k / SIDE) / SIDE) * cells;
    const i0 = Math.floor(x);
    const j0 = Math.floor(y);
    let nearest = 81;
    let second = 81;
    for (let j = j0 - 1; j <= j0 + 1; j++)
      for (let i = i0 - 1; i <= i0 + 1; i++) {
        const seed = 2 * (((j + cells) % cells) * cells + ((i + cells) % cells));
        const dx = i + seeds[seed] - x;
        const dy = j + seeds[seed + 1] - y;
        const away = dx * dx + dy * dy;
        if (away < nearest) {
          second = nearest;
          nearest = away;
        } else if (away < second) second = away;
      }
    net[k] = Math.exp(-6.5 * (Math.sqrt(second) - Math.sqrt(nearest)));
  }
  return net;
}

function paintMottle(): Texture {
  const texels = new Uint8Array(4 * SIDE * SIDE);
  const [broad, fine] = [0, 1].map((layer) => {
    const sum = new Float32Array(SIDE * SIDE);
    for (const [k, size] of [4, 8, 16, 32].entries()) blot(sum, size, 0.516 / 2 ** k, 7 * layer + size);
    return sum;
  });
  const net = netOfLight();
  for (let k = 0; k < SIDE * SIDE; k++) {
    texels[4 * k] = 255 * broad[k];
    texels[4 * k + 1] = 255 * fine[k];
    texels[4 * k + 2] = 255 * net[k];
    texels[4 * k + 3] = 255 * hash01(k, 3, 31);
  }
  const texture = new DataTexture(texels, SIDE, SIDE);
  return Object.assign(texture, {
    wrapS: RepeatWrapping,
    wrapT: RepeatWrapping,
    magFilter: LinearFilter,
    minFilter: LinearMipmapLinearFilter,
    generateMipmaps: true,
    // A floor reads it a dozen times for each point of the picture.
    anisotropy: graphicsProfile().standardMaterials ? 4 : 1,
    needsUpdate: true,
  });
}
