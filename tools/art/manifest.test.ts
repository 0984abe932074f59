import { readdirSync, readFileSync } from 'node:fs';
import { extname } from 'node:path';
import { NodeIO } from '@gltf-transform/core';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { beforeAll, expect, it } from 'vitest';
import { musicUrl, SOWFIELD_TRACKS, ZONE_TRACKS } from '../../src/game/audio/musicTracks';
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { dungeonDefs } from '../../src/game/content/instances/dungeonDefs';
import { itemDefs } from '../../src/game/content/items/itemDefs';
import { kal7Mounts } from '../../src/game/content/kal7/collections/mounts';
import { kal7Spirits } from '../../src/game/content/kal7/collections/spirits';
import { decorModels } from '../../src/game/content/models/decor';
import { heldModelOf } from '../../src/game/content/models/heldModels';
import { questPropModel } from '../../src/game/content/models/questObjects';
import { weaponModelUrl } from '../../src/game/content/models/weaponModels';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { loadingBackdropPaths } from '../../src/game/start/arrival/loadingBackdrop';
import { classCrestId, crestIconUrl, itemIconUrl } from '../../src/icons/art';
import { readKtx2 } from '../../src/render/assets/ktx2';
import { streetlampModels } from '../../src/render/dressing/town/buildStreetlamps';
import { kal7MountPortraitUrl, kal7SpiritPortraitUrl } from '../../src/ui/kal7/sanctuaries/collectibleVisuals';
import { PAINTING, SKETCH, unlikeness } from '../film/sketch';
import { Workshop } from './pipeline/workshop';

/** Path to bytes, of all art. After a build it comes from the cache. */
let files: Map<string, Buffer>;

beforeAll(async () => {
  const workshop = new Workshop();
  expect((await workshop.catalogue()).faults).toEqual([]);
  files = new Map((await workshop.makeAll()).map(([path, file]) => [path, readFileSync(file)]));
});

const isPicture = async (bytes: Buffer) => (await loadImage(bytes)).width >= 32;
const begins = (text: string) => (bytes: Buffer) => bytes.length > 500 && bytes.toString('latin1').startsWith(text);

/** The loaders merge and skin on the CPU: one plain primitive a mesh, no extension, and no number that is none. */
async function isPlainModel(bytes: Buffer): Promise<boolean> {
  const root = (await new NodeIO().readBinary(bytes)).getRoot();
  const finite = root.listAccessors().every((accessor) => accessor.getArray()?.every(Number.isFinite));
  const filled = root.listMeshes().length + root.listAnimations().length > 0;
  return (
    finite &&
    filled &&
    root.listExtensionsUsed().length === 0 &&
    root.listMeshes().every((mesh) => mesh.listPrimitives().length === 1)
  );
}

const DECODES: Record<string, (bytes: Buffer) => boolean | Promise<boolean>> = {
  '.glb': isPlainModel,
  '.png': isPicture,
  '.jpg': isPicture,
  '.webp': isPicture,
  '.ktx2': async (bytes) => (await readKtx2(new Blob([new Uint8Array(bytes)]), false)).image.width >= 256,
  '.woff2': begins('wOF2'),
  '.ogg': begins('OggS'),
  '.mp3': (bytes) => bytes.length > 500 && bytes[0] === 0xff,
  '.json': (bytes) => typeof JSON.parse(bytes.toString()) === 'object',
  '.webmanifest': (bytes) => JSON.parse(bytes.toString()).name === 'Ostravel',
  '.txt': (bytes) => bytes.includes('Copyright ©'),
};

it('makes every file as the kind that its name promises', async () => {
  const broken: string[] = [];
  for (const [path, bytes] of files) if (!(await DECODES[extname(path)]?.(bytes))) broken.push(path);
  expect(broken).toEqual([]);
});

it('plays the two pieces of the Sowfield side by side: they are equally long', () => {
  const [waiting, match] = Object.values(SOWFIELD_TRACKS).map((track) => files.get(musicUrl(track))?.length);
  expect(waiting).toBe(match);
});

it('shows the start page’s painting as its film does, which `npm run film` makes anew', async () => {
  const painting = files.get(PAINTING) as Buffer;
  expect(await unlikeness(painting, readFileSync(SKETCH))).toBeLessThan(5);
});

it('closes every tile: the step across its seam is like those inside', async () => {
  const tiles = [...files].filter(([path]) => /^\/textures\/(terrain|detail|water)\/.*\.jpg$/.test(path));
  expect(tiles.length).toBeGreaterThan(20);
  for (const [path, bytes] of tiles) {
    const image = await loadImage(bytes);
    const side = image.width;
    const context = createCanvas(side, side).getContext('2d');
    context.drawImage(image, 0, 0);
    const { data } = context.getImageData(0, 0, side, side);
    // The colour of a JPEG is kept at half size and smoothed on reading, but not across the edge.
    const lumaAt = (pixel: number) =>
      0.299 * data[pixel * 4] + 0.587 * data[pixel * 4 + 1] + 0.114 * data[pixel * 4 + 2];
    for (const luma of [
      (line: number, at: number) => lumaAt(line * side + at),
      (line: number, at: number) => lumaAt(at * side + line),
    ]) {
      const stepAfter = (line: number) => {
        let sum = 0;
        for (let at = 0; at < side; at++) sum += Math.abs(luma((line + 1) % side, at) - luma(line, at));
        return sum / side;
      };
      // Against the roughest inner line: a plank's joint may lie on the seam.
      const inner = Array.from({ length: side - 1 }, (_, line) => stepAfter(line));
      expect(stepAfter(side - 1), path).toBeLessThanOrEqual(1.3 * Math.max(...inner));
    }
  }
});

/** These are built in the page. */
const WITHOUT_FILE = ['', 'murloc_hut', 'crypt_ritual_circle', 'royal_seal'];

it('has every address that the pages and their tables ask for', () => {
  const sources = [
    ...readdirSync('.'),
    ...readdirSync('src', { recursive: true, encoding: 'utf8' }).map((file) => `src/${file}`),
  ];
  const written = sources
    .filter((file) => /^[\w-]+\.html$|^src\/(ui|game|render)\/.*\.(ts|css)$/.test(file))
    .filter((file) => !/^src\/(render\/characters|game\/content)\/|\.test\.ts$/.test(file))
    .map((file) => readFileSync(file, 'utf8'))
    .flatMap((text) => text.match(/(?<=["'(])\/[\w/-]+\.(glb|png|jpg|webp|ktx2|woff2|webmanifest)\b/g) ?? []);
  const asked = [
    ...written,
    ...loadingBackdropPaths,
    ...PLAYER_CLASSES.map((id) => crestIconUrl(classCrestId(id))),
    ...Object.keys(itemDefs).map(itemIconUrl),
    ...Object.values(decorModels).map(({ url }) => url),
    ...[...builtinWorld.groundObjects, ...Object.values(dungeonDefs).flatMap(({ objects = [] }) => objects)]
      .filter(({ itemId }) => !WITHOUT_FILE.includes(itemId))
      .map(({ itemId }) => questPropModel(itemId)),
    ...builtinWorld.zones.flatMap(streetlampModels),
    ...[...ZONE_TRACKS].map(musicUrl),
    ...Object.keys(itemDefs)
      .flatMap((id) => heldModelOf(id) ?? [])
      .map(({ model, rank }) => weaponModelUrl(model, rank)),
    ...kal7Spirits.map(({ id }) => kal7SpiritPortraitUrl(id)),
    ...kal7Mounts.map(({ id }) => kal7MountPortraitUrl(id)),
  ];
  expect(written.length).toBeGreaterThan(10);
  expect(asked.filter((url) => url && !files.has(url))).toEqual([]);
});
