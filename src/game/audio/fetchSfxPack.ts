import type { ClipCatalogue } from './clips';
import { parseSfxPackManifest } from './sfxPackManifest';

export const MOST_MANIFEST_BYTES = 512 * 1024;
/** Every clip waits for the pack, so a slow one is given up. */
const PATIENCE_MS = 2000;

export async function readTextWithinBudget(response: Response, budget: number): Promise<string> {
  if (!response.body) return '';
  const reader = response.body.getReader();
  const decoder = new TextDecoder('utf-8', { fatal: true });
  let text = '';
  let bytes = 0;
  try {
    for (let chunk = await reader.read(); !chunk.done; chunk = await reader.read()) {
      bytes += chunk.value.byteLength;
      if (bytes > budget) {
        await reader.cancel();
        throw new Error('SFX runtime pack exceeds its byte budget');
      }
      text += decoder.decode(chunk.value, { stream: true });
    }
    return text + decoder.decode();
  } finally {
    reader.releaseLock();
  }
}

/** A site may replace the clips without a new client. Whatever goes wrong, the answer is the built-in catalogue. */
export async function fetchSfxPack(url: string, catalogHash: string, builtIn: ClipCatalogue): Promise<ClipCatalogue> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), PATIENCE_MS);
  try {
    const response = await fetch(url, { cache: 'no-store', credentials: 'same-origin', signal: abort.signal });
    if (!response.ok || Number(response.headers.get('content-length')) > MOST_MANIFEST_BYTES) return builtIn;
    const manifest: unknown = JSON.parse(await readTextWithinBudget(response, MOST_MANIFEST_BYTES));
    return (await parseSfxPackManifest(manifest, catalogHash, builtIn)) ?? builtIn;
  } catch {
    return builtIn;
  } finally {
    clearTimeout(timer);
  }
}
