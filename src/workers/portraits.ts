import type { PortraitEncodeReply, PortraitEncodeRequest } from '../ui/frames/portraitEncoder';

/** One for each size, for the worker's life. */
const canvases = new Map<number, OffscreenCanvas>();

function readAsDataUrl(blob: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () =>
      typeof reader.result === 'string'
        ? resolve(reader.result)
        : reject(new Error('Portrait PNG did not read back as a data URL'));
    reader.onerror = () => reject(reader.error ?? new Error('Portrait PNG read failed'));
    reader.readAsDataURL(blob);
  });
}

async function encodePortrait({ bitmap, size }: PortraitEncodeRequest): Promise<string> {
  try {
    const edge = size > 0 ? size : Math.max(bitmap.width, bitmap.height);
    const canvas = canvases.get(edge) ?? new OffscreenCanvas(edge, edge);
    canvases.set(edge, canvas);
    const context = canvas.getContext('2d');
    if (!context) throw new Error('Portrait encode worker has no 2D context');
    context.clearRect(0, 0, edge, edge);
    context.drawImage(bitmap, 0, 0, edge, edge);
    // The picture is taken as it is now, so that the next may be drawn over it while this one is packed.
    return await readAsDataUrl(await canvas.convertToBlob({ type: 'image/png' }));
  } finally {
    bitmap.close();
  }
}

self.onmessage = async ({ data }: MessageEvent<PortraitEncodeRequest>) => {
  const reply: PortraitEncodeReply = { requestId: data.requestId };
  try {
    reply.url = await encodePortrait(data);
  } catch (error) {
    reply.error = error instanceof Error ? error.message : String(error);
  }
  self.postMessage(reply);
};
