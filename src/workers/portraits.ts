import type { PortraitEncodeReply, PortraitEncodeRequest } from '../ui/frames/portraitEncoder';

async function encode({ bitmap, size }: PortraitEncodeRequest): Promise<string> {
  const edge = size > 0 ? size : Math.max(bitmap.width, bitmap.height);
  const canvas = new OffscreenCanvas(edge, edge);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No 2D context for a portrait');
  context.drawImage(bitmap, 0, 0, edge, edge);
  const bytes = new Uint8Array(await (await canvas.convertToBlob({ type: 'image/png' })).arrayBuffer());
  return `data:image/png;base64,${btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))}`;
}

self.onmessage = async ({ data }: MessageEvent<PortraitEncodeRequest>) => {
  const reply: PortraitEncodeReply = { requestId: data.requestId };
  try {
    reply.url = await encode(data);
  } catch (error) {
    reply.error = String(error);
  }
  data.bitmap.close();
  self.postMessage(reply);
};
