// Pictures made for the card: plain pixels, deflated. A sky takes 2 MB of it; a format that the card unpacks would halve that,
// but coarsen the clouds, and what translates it is as large as a whole sky's file. Once the card has a large one the page lets
// its pixels go, and unpacks them again for a new renderer or a restored context.
import { KHR_SUPERCOMPRESSION_ZLIB, read, VK_FORMAT_R8G8_UNORM, VK_FORMAT_R8G8B8A8_SRGB } from 'ktx-parse';
import { DataTexture, RGBAFormat, RGFormat, SRGBColorSpace } from 'three';

interface Ktx2MipRecord {
  /** Whether the page holds the pixels. */
  state: 'armed' | 'released' | 'restoring';
  /** From the file, which is a sixth of them or less. */
  unpackAgain(): Promise<Uint8Array>;
}

const NO_PIXELS = new Uint8Array();

async function unpack(file: Blob) {
  const { vkFormat, supercompressionScheme, levels, pixelWidth, pixelHeight } = read(
    new Uint8Array(await file.arrayBuffer()),
  );
  const isColour = vkFormat === VK_FORMAT_R8G8B8A8_SRGB;
  if (supercompressionScheme !== KHR_SUPERCOMPRESSION_ZLIB || !(isColour || vkFormat === VK_FORMAT_R8G8_UNORM))
    throw new Error('Only deflated colours and pairs of values are read');
  const packed = new Blob([levels[0].levelData as Uint8Array<ArrayBuffer>]);
  const pixels = new Response(packed.stream().pipeThrough(new DecompressionStream('deflate')));
  return { data: new Uint8Array(await pixels.arrayBuffer()), width: pixelWidth, height: pixelHeight, isColour };
}

/** With `release`, only one renderer at a time may draw it. */
export async function readKtx2(source: Blob, release: boolean): Promise<DataTexture> {
  const { data, width, height, isColour } = await unpack(source);
  const texture = new DataTexture(data, width, height, isColour ? RGBAFormat : RGFormat);
  if (isColour) texture.colorSpace = SRGBColorSpace;
  texture.needsUpdate = true;
  // Colours go to the card in pieces, after the first of which the others would be gone.
  if (release && !isColour) releaseOnceSent(texture, async () => (await unpack(source)).data);
  return texture;
}

/** From then on only one renderer at a time may draw it, and it must go to the card whole. */
export function releaseOnceSent(texture: DataTexture, unpackAgain: Ktx2MipRecord['unpackAgain']): void {
  const record: Ktx2MipRecord = { state: 'armed', unpackAgain };
  texture.onUpdate = () => {
    // Without pixels it was only given room on the card.
    if (record.state === 'released') void restoreKtx2Mips(texture, record);
    else releaseKtx2Mips(texture, record);
  };
}

function releaseKtx2Mips(texture: DataTexture, record: Ktx2MipRecord): void {
  if (record.state !== 'armed') return;
  texture.image.data = NO_PIXELS;
  texture.source.dataReady = false;
  record.state = 'released';
}

async function restoreKtx2Mips(texture: DataTexture, record: Ktx2MipRecord): Promise<void> {
  record.state = 'restoring';
  try {
    texture.image.data = await record.unpackAgain();
    texture.source.dataReady = true;
    texture.needsUpdate = true;
    record.state = 'armed';
  } catch (error) {
    record.state = 'released';
    console.warn('[ktx2] restore transcode failed; texture left released', error);
  }
}
