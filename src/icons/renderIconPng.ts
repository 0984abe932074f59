import { paintIconFrame } from './paintIconFrame';
import { DEFAULT_ICON_SIZE, iconSeedText } from './recipe';
import { resolveIconRecipe } from './resolveIconRecipe';

export interface IconWorkerRequest {
  requestId: number;
  kind: string;
  id: string;
  size?: number;
}

/** Holds either the image or what went wrong. */
export interface IconWorkerReply {
  requestId: number;
  blob?: Blob;
  error?: string;
}

export async function renderIconPng(kind: string, id: string, size = DEFAULT_ICON_SIZE): Promise<Blob> {
  if (typeof OffscreenCanvas === 'undefined') throw new Error('OffscreenCanvas is unavailable');
  const canvas = new OffscreenCanvas(size, size);
  paintIconFrame(canvas, resolveIconRecipe(kind, id), iconSeedText(kind, id, size), size);
  return canvas.convertToBlob({ type: 'image/png' });
}

export async function answerIconRequest({ requestId, kind, id, size }: IconWorkerRequest): Promise<IconWorkerReply> {
  try {
    return { requestId, blob: await renderIconPng(kind, id, size) };
  } catch (error) {
    return { requestId, error: (error instanceof Error && error.message) || String(error) };
  }
}
