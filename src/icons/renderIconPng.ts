import { paintIconFrame } from './paintIconFrame';
import { DEFAULT_ICON_SIZE, type IconRecipe, iconSeedText } from './recipe';

export interface IconWorkerRequest {
  requestId: number;
  kind: string;
  id: string;
  size?: number;
  /** Sent along, as the tables that it comes from would double what the page has to fetch. */
  recipe: IconRecipe;
}

/** Holds either the image or what went wrong. */
export interface IconWorkerReply {
  requestId: number;
  blob?: Blob;
  error?: string;
}

export async function renderIconPng(
  recipe: IconRecipe,
  kind: string,
  id: string,
  size = DEFAULT_ICON_SIZE,
): Promise<Blob> {
  if (typeof OffscreenCanvas === 'undefined') throw new Error('OffscreenCanvas is unavailable');
  const canvas = new OffscreenCanvas(size, size);
  paintIconFrame(canvas, recipe, iconSeedText(kind, id, size), size);
  return canvas.convertToBlob({ type: 'image/png' });
}

export async function answerIconRequest(request: IconWorkerRequest): Promise<IconWorkerReply> {
  const { requestId, recipe, kind, id, size } = request;
  try {
    return { requestId, blob: await renderIconPng(recipe, kind, id, size) };
  } catch (error) {
    return { requestId, error: (error instanceof Error && error.message) || String(error) };
  }
}
