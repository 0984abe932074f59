// An image tag's half of the crests, for pages that load the drawn ones only when a file fails to come.

import { artAddress } from '../game/files/artAddress';

export const CREST_ID = 'data-crest-fallback-id';
export const CREST_SIZE = 'data-crest-fallback-size';
export const CREST_DECORATIVE = 'data-crest-fallback-decorative';

export const isCrestSize = (size: number): boolean => Number.isInteger(size) && size > 0;

/** Ids go into markup and styles unescaped. */
export function checkCrestId(id: string): void {
  if (!/^[a-z0-9_]+$/.test(id)) throw new Error(`unsafe crest fallback id: ${id}`);
}

/** For an image tag; call `applyCrestFallbacks` once the markup is in the page. */
export function crestFallbackAttributes(id: string, size: number, { decorative = false } = {}): string {
  checkCrestId(id);
  if (!isCrestSize(size)) throw new Error(`invalid crest fallback size: ${size}`);
  return `${CREST_ID}="${id}" ${CREST_SIZE}="${size}"${decorative ? ` ${CREST_DECORATIVE}="true"` : ''}`;
}

const crestFolders = new Map([
  ['class', 'classes'],
  ['family', 'crests/families'],
  ['status', 'crests/status'],
]);

/** Where the file of a crest lies that has one. */
export function crestFileUrl(crestId: string): string | null {
  const cut = crestId.indexOf('_');
  const folder = crestFolders.get(crestId.slice(0, cut));
  return folder ? artAddress(`/ui/${folder}/${crestId.slice(cut + 1)}.webp`) : null;
}
