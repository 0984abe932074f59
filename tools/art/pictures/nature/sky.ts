/*
 * Turns each entry of the weather table into two KTX2 textures: a sheet of cloud light and cover,
 * and a small coloured surrounding made from it. The sheet is drawn first; its finished bytes then
 * come back into `environmentFile`, which unpacks them, averages them down and colours them. Both
 * textures leave through `encodeKtx2`, which stores rows from the bottom up, and `environment`
 * counts on that order when it reads the sheet, so the two must change together.
 */
import { deflateSync, inflateSync } from 'node:zlib';
import type { Canvas } from '@napi-rs/canvas';
import {
  createDefaultContainer,
  KHR_DF_CHANNEL_RGBSDA_ALPHA,
  KHR_DF_MODEL_RGBSDA,
  KHR_DF_PRIMARIES_BT709,
  KHR_DF_TRANSFER_LINEAR,
  KHR_DF_TRANSFER_SRGB,
  KHR_SUPERCOMPRESSION_ZLIB,
  read,
  VK_FORMAT_R8G8_UNORM,
  VK_FORMAT_R8G8B8A8_SRGB,
  write,
} from 'ktx-parse';
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import type { ArtRow } from '../../pipeline/artRow';
import { mix, pictureOf, rgb } from '../brush';
import { type CloudBand, cloudSheet } from './clouds';

/**
 * Colours are taken by position in `environment`, so five have to stand here in this order. Bands
 * are only handed on to `cloudSheet`.
 */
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

/** Small, since it only tints what lies under the sky. */
function environment({ colours }: Sky, clouds: Uint8Array): Canvas {
  const [width, height] = [256, 128];
  const [zenith, horizon, lit, shade, ground] = colours.map(rgb);
  const { pixelWidth, levels } = read(clouds);
  const sheet = inflateSync(levels[0].levelData);
  // Has to come out whole, or the indices below fall between bytes and read undefined. A sheet
  // 2048 wide gives 8, so 64 of its pixels go into one of ours.
  const side = pixelWidth / width;
  /** Of the sheet's pixels under one of ours. Its rows begin at the horizon. */
  const mean = (column: number, row: number, channel: number) => {
    let sum = 0;
    for (let y = row * side; y < (row + 1) * side; y++)
      for (let x = column * side; x < (column + 1) * side; x++) sum += sheet[2 * (y * pixelWidth + x) + channel];
    return sum / side ** 2 / 255;
  };
  return pictureOf(width, height, (pixel) => {
    const row = height / 2 - 1 - Math.floor(pixel / width);
    const up = (2 * (row + 1)) / height;
    // Must return before `mean`, which has no rows under the horizon. The ground takes over fully
    // at 0.2 down, about 13 lines.
    if (row < 0) return mix(horizon, ground, smoothstep(0, 0.2, -up));
    const [light, cover] = [0, 1].map((channel) => mean(pixel % width, row, channel));
    // The power lets the zenith's colour in early: halfway up it already has a share of 0.66.
    return mix(mix(horizon, zenith, up ** 0.6), mix(shade, lit, light), cover);
  });
}

/** One deflated level of the picture's uppermost rows. The loader doesn't flip, so they go in bottom up. */
function encodeKtx2(picture: Canvas, height: number, channels: number[], isColour: boolean): Uint8Array {
  const { width } = picture;
  const { data } = picture.getContext('2d').getImageData(0, 0, width, height);
  const pixels = new Uint8Array(width * height * channels.length);
  // Begins at the lowest kept row: with a height of 4, the first row written is picture row 3.
  for (let y = 0, to = 0; y < height; y++)
    for (let from = (height - 1 - y) * width * 4, x = 0; x < width; x++, from += 4)
      for (const channel of channels) pixels[to++] = data[from + channel];
  const container = Object.assign(createDefaultContainer(), {
    vkFormat: isColour ? VK_FORMAT_R8G8B8A8_SRGB : VK_FORMAT_R8G8_UNORM,
    typeSize: 1,
    pixelWidth: width,
    pixelHeight: height,
    levelCount: 1,
    levels: [{ levelData: deflateSync(pixels, { level: 9 }), uncompressedByteLength: pixels.length }],
    supercompressionScheme: KHR_SUPERCOMPRESSION_ZLIB,
  });
  // Must agree with `vkFormat` and the packing above: two or four bytes to a pixel, a channel
  // every 8 bits. The format stores a length less one, hence 7 for 8 bits.
  Object.assign(container.dataFormatDescriptor[0], {
    colorModel: KHR_DF_MODEL_RGBSDA,
    colorPrimaries: KHR_DF_PRIMARIES_BT709,
    transferFunction: isColour ? KHR_DF_TRANSFER_SRGB : KHR_DF_TRANSFER_LINEAR,
    bytesPlane: [channels.length, 0, 0, 0, 0, 0, 0, 0],
    samples: channels.map((channel, k) => ({
      bitOffset: 8 * k,
      bitLength: 7,
      channelType: channel === 3 ? KHR_DF_CHANNEL_RGBSDA_ALPHA : channel,
      samplePosition: [0, 0, 0, 0],
      sampleLower: 0,
      sampleUpper: 255,
    })),
  });
  return write(container);
}

/** Light and cover, from the horizon up: under it nobody looks for clouds. */
function cloudFile({ bands }: Sky): Uint8Array {
  const sheet = cloudSheet(bands);
  return encodeKtx2(sheet, sheet.height / 2, [0, 1], false);
}

function environmentFile(sky: Sky, clouds: Uint8Array): Uint8Array {
  const picture = environment(sky, clouds);
  return encodeKtx2(picture, picture.height, [0, 1, 2, 3], true);
}

export const rows: ArtRow[] = Object.entries(skies).flatMap(([name, sky]) => {
  const clouds = `/env/sky/${name}_dome.ktx2`;
  return [
    { path: clouds, wave: 1, cost: 5, make: () => cloudFile(sky) },
    {
      path: `/env/sky/${name}_env.ktx2`,
      wave: 1,
      from: [clouds],
      // The file handed over is the sheet named in `from`, so that row has to be made before this
      // one.
      make: (_, [file] = []) => environmentFile(sky, file),
    },
  ];
});
