// Specks that hang in the air round the player: pollen, spores, dust in the light.
import { AdditiveBlending, BufferAttribute, BufferGeometry, Color, Points, PointsMaterial } from 'three';
import { SeededRandom } from '../../../game/content/shared/random';
import { biomeAt } from '../../../game/content/terrain/biomes';
import { length } from '../../../game/content/terrain/cellIndex';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { inDressingExclusion } from '../../../game/content/terrain/spots';
import { currentWaterLevel } from '../../../game/content/terrain/water';
import type { BiomeId } from '../../../game/content/zones/zoneDef';
import { canvasTexture, fillRadial, paintCanvas, rgba } from '../../assets/painted';

const SPAWN_RADIUS = 26; // yards
const HEIGHT = { min: 0.5, max: 3.2 };
const PARKED = -1_000_000;
/** Nothing hangs in the air of lands that aren't here: it is too cold, too hot or too windy, or their weather fills it. */
const MOTE_COLOURS: Partial<Record<BiomeId, number>> = {
  vale: 0xffe9a0,
  marsh: 0xb9f08a,
  amber: 0xffc060,
  fen: 0xe4ff9a,
  haunt: 0x9cf2c0,
  jungle: 0xc8ff8a,
};

export function moteSpriteTexture() {
  const white = (alpha: number) => rgba(255, 255, 255, alpha);
  return canvasTexture(
    paintCanvas(32, 32, (pen) =>
      fillRadial(pen, 16, 16, 16, [
        [0, white(1)],
        [0.4, white(0.5)],
        [1, white(0)],
      ]),
    ),
  );
}

export function buildNightMotes(seed: number, count: number, size: number) {
  const random = new SeededRandom(seed ^ 22499);
  const motes = Array.from({ length: count }, () => ({ x: Infinity, y: PARKED, z: Infinity, phase: 0 }));
  const position = new BufferAttribute(new Float32Array(3 * count), 3);
  const color = new BufferAttribute(new Float32Array(3 * count), 3);
  const material = new PointsMaterial({
    size,
    map: moteSpriteTexture(),
    vertexColors: true,
    transparent: true,
    opacity: 0.45,
    blending: AdditiveBlending,
    depthWrite: false,
    fog: false,
  });
  const group = new Points(
    new BufferGeometry().setAttribute('position', position).setAttribute('color', color),
    material,
  );
  Object.assign(group, { name: 'motes', frustumCulled: false });
  const tint = new Color();
  let time = 0;

  function spawn(index: number, centreX: number, centreZ: number): void {
    const mote = motes[index];
    const angle = 2 * Math.PI * random.next();
    const reach = Math.sqrt(random.next()) * SPAWN_RADIUS;
    mote.x = centreX + reach * Math.sin(angle);
    mote.z = centreZ + reach * Math.cos(angle);
    mote.phase = 2 * Math.PI * random.next();
    const ground = terrainHeight(mote.x, mote.z, seed);
    const colour = MOTE_COLOURS[biomeAt(mote.x, mote.z)];
    const lives = colour && ground > currentWaterLevel() && !inDressingExclusion(mote.x, mote.z);
    mote.y = lives ? ground + random.range(HEIGHT.min, HEIGHT.max) : PARKED;
    tint.set(colour ?? 0).toArray(color.array, 3 * index);
    color.needsUpdate = true;
  }

  function update(x: number, z: number, dt: number): void {
    time += dt;
    for (let index = 0; index < count; index++) {
      const mote = motes[index];
      if (length(mote.x - x, mote.z - z) > SPAWN_RADIUS) spawn(index, x, z);
      const drift = mote.phase + 0.6 * time;
      const y = mote.y + 0.35 * Math.sin(1.3 * drift);
      position.setXYZ(index, mote.x + 0.5 * Math.sin(drift), y, mote.z + 0.5 * Math.cos(0.8 * drift));
    }
    position.needsUpdate = true;
  }

  return { group, update };
}
