import type { IconKind } from './recipe';
import type { IconWorkerReply, IconWorkerRequest } from './renderIconPng';
import { resolveIconRecipe } from './resolveIconRecipe';

const pending = new Map<number, { resolve(blob: Blob): void; reject(error: Error): void }>();
let worker: Worker | null = null;
/** A worker that failed is not started again: the page paints on demand from then on. */
let failed = false;
let nextRequestId = 1;

export function rejectAllIconRequests(error: Error): void {
  for (const { reject } of pending.values()) reject(error);
  pending.clear();
}

function onReply({ data }: MessageEvent<IconWorkerReply>): void {
  const request = pending.get(data.requestId);
  pending.delete(data.requestId);
  if (data.blob) request?.resolve(data.blob);
  else request?.reject(new Error(data.error ?? 'Icon worker returned no PNG'));
}

function onFailure(): void {
  failed = true;
  worker?.terminate();
  worker = null;
  rejectAllIconRequests(new Error('Icon prewarm worker failed'));
}

export function getIconPrewarmWorker(): Worker | null {
  if (failed || typeof Worker === 'undefined' || typeof OffscreenCanvas === 'undefined') return null;
  if (worker) return worker;
  try {
    worker = new Worker(new URL('../workers/icons.ts', import.meta.url), { type: 'module' });
    worker.onmessage = onReply;
    worker.onerror = worker.onmessageerror = onFailure;
  } catch {
    failed = true;
  }
  return worker;
}

/** The icon as a PNG; null when there is no worker to paint it. */
export function requestIcon(kind: IconKind, id: string, size: number): Promise<Blob> | null {
  const painter = getIconPrewarmWorker();
  if (!painter) return null;
  const request: IconWorkerRequest = {
    requestId: nextRequestId++,
    kind,
    id,
    size,
    recipe: resolveIconRecipe(kind, id),
  };
  return new Promise((resolve, reject) => {
    pending.set(request.requestId, { resolve, reject });
    painter.postMessage(request);
  });
}

export function readBlobAsDataUrl(blob: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () =>
      typeof reader.result === 'string'
        ? resolve(reader.result)
        : reject(new Error('Could not read procedural icon PNG'));
    reader.onerror = () => reject(reader.error ?? new Error('Icon PNG read failed'));
    reader.onabort = () => reject(new Error('Icon PNG read aborted'));
    reader.readAsDataURL(blob);
  });
}
