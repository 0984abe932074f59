import { type Canvas, createCanvas } from '@napi-rs/canvas';
import {
  createDefaultContainer,
  KHR_DF_MODEL_RGBSDA,
  KHR_DF_PRIMARIES_BT709,
  KHR_DF_TRANSFER_LINEAR,
  KHR_DF_TRANSFER_SRGB,
  VK_FORMAT_R8G8B8A8_SRGB,
  VK_FORMAT_R8G8B8A8_UNORM,
  write,
} from 'ktx-parse';
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import type { ArtRow } from '../../pipeline/artRow';
import { fieldOf, mix, pictureOf, rgb } from '../brush';
import { type CloudBand, cloudSheet } from './clouds';

interface Sky {
  bands: CloudBand[];
  /** Zenith, horizon, lit cloud, shaded cloud, ground: only the environment picture has colours. */
  colours: number[];
}

/** Three kinds of weather; the client's sky table gives one to each biome. */
const skies: Record<string, Sky> = {
  vale: {
    bands: [
      { above: 5, clouds: 13, length: 30, height: 5 },
      { above: 13, clouds: 8, length: 42, height: 10 },
      { above: 30, clouds: 5, length: 58, height: 17 },
    ],
    colours: [0x3f78be, 0xdceaf0, 0xfff8ea, 0xb7c6dc, 0x5f7f38],
  },
  marsh: {
    bands: [
      { above: 4, clouds: 18, length: 46, height: 6 },
      { above: 11, clouds: 13, length: 60, height: 10 },
      { above: 22, clouds: 9, length: 74, height: 14 },
      { above: 38, clouds: 6, length: 80, height: 18 },
    ],
    colours: [0x6c8496, 0xc4cdbd, 0xe2e2d2, 0x8f9a98, 0x4a5c38],
  },
  peaks: {
    bands: [
      { above: 6, clouds: 10, length: 44, height: 3.5 },
      { above: 19, clouds: 5, length: 62, height: 6 },
    ],
    colours: [0x2f68b8, 0xd4e4f2, 0xffffff, 0xb4c4de, 0x70766a],
  },
};

function environment({ bands, colours }: Sky): Canvas {
  const [width, height] = [256, 128];
  const small = createCanvas(width, height);
  small.getContext('2d').drawImage(cloudSheet(bands), 0, 0, width, height);
  const [light, cover] = [fieldOf(small, 0), fieldOf(small, 1)];
  const [zenith, horizon, lit, shade, ground] = colours.map(rgb);
  return pictureOf(width, height, (pixel) => {
    const up = 1 - (2 * Math.floor(pixel / width)) / height;
    if (up < 0) return mix(horizon, ground, smoothstep(0, 0.2, -up));
    return mix(mix(horizon, zenith, up ** 0.6), mix(shade, lit, light[pixel]), cover[pixel]);
  });
}

/** Plain RGBA in one level. The loader doesn't flip, so the rows go in bottom up. */
function encodeKtx2(picture: Canvas, srgb: boolean): Uint8Array {
  const { width, height } = picture;
  const { data } = picture.getContext('2d').getImageData(0, 0, width, height);
  const levelData = new Uint8Array(data.length);
  for (let y = 0; y < height; y++) {
    levelData.set(data.subarray(y * width * 4, (y + 1) * width * 4), (height - 1 - y) * width * 4);
  }
  const container = Object.assign(createDefaultContainer(), {
    vkFormat: srgb ? VK_FORMAT_R8G8B8A8_SRGB : VK_FORMAT_R8G8B8A8_UNORM,
    typeSize: 1,
    pixelWidth: width,
    pixelHeight: height,
    levelCount: 1,
    levels: [{ levelData, uncompressedByteLength: levelData.length }],
  });
  Object.assign(container.dataFormatDescriptor[0], {
    colorModel: KHR_DF_MODEL_RGBSDA,
    colorPrimaries: KHR_DF_PRIMARIES_BT709,
    transferFunction: srgb ? KHR_DF_TRANSFER_SRGB : KHR_DF_TRANSFER_LINEAR,
    bytesPlane: [4, 0, 0, 0, 0, 0, 0, 0],
    samples: [0, 1, 2, 15].map((channelType, k) => ({
      bitOffset: 8 * k,
      bitLength: 7,
      channelType,
      samplePosition: [0, 0, 0, 0],
      sampleLower: 0,
      sampleUpper: 255,
    })),
  });
  return write(container);
}

export const rows: ArtRow[] = Object.entries(skies).flatMap(([name, sky]) => [
  { path: `/env/sky/${name}_dome.ktx2`, wave: 1, cost: 5, make: () => encodeKtx2(cloudSheet(sky.bands), false) },
  { path: `/env/sky/${name}_env.ktx2`, wave: 1, cost: 5, make: () => encodeKtx2(environment(sky), true) },
]);
