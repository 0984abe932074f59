export interface UnpackedPicture {
  width: number;
  height: number;
  data: Uint8Array<ArrayBuffer>;
}

/** Some browsers answer with noise, against pages that tell visitors apart by what they draw. */
function readsTruly(): boolean {
  const context = new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true });
  if (!context) return false;
  context.fillStyle = '#123456';
  context.fillRect(0, 0, 1, 1);
  return `${context.getImageData(0, 0, 1, 1).data}` === '18,52,86,255';
}

/** Plain pixels, the lowest row first: the graphics card takes them as they are. */
async function unpack(file: Blob): Promise<UnpackedPicture> {
  if (!readsTruly()) throw new Error('This browser reads its canvases with noise');
  const picture = await createImageBitmap(file);
  const { width, height } = picture;
  const context = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('Picture worker has no 2D context');
  context.scale(1, -1);
  context.drawImage(picture, 0, -height);
  return { width, height, data: new Uint8Array(context.getImageData(0, 0, width, height).data.buffer) };
}

self.onmessage = async ({ data }: MessageEvent<Blob>) => {
  try {
    const picture = await unpack(data);
    self.postMessage(picture, { transfer: [picture.data.buffer] });
  } catch (error) {
    console.warn('A picture could not be unpacked aside', error);
    self.postMessage(null);
  }
};
