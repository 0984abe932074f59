// A crest image always shows something: the drawn crest lies behind it while its file loads, and replaces a file that fails.

import './crests.css';
import { iconBackdropUrl, iconImageUrl, proceduralIconImageUrl } from './images';

const ID = 'data-crest-fallback-id';
const SIZE = 'data-crest-fallback-size';
const DECORATIVE = 'data-crest-fallback-decorative';
const BACKDROP_CLASS = 'crest-image-fallback';

const isSize = (size: number): boolean => Number.isInteger(size) && size > 0;

/** Ids go into markup and styles unescaped. */
function checkId(id: string): void {
  if (!/^[a-z0-9_]+$/.test(id)) throw new Error(`unsafe crest fallback id: ${id}`);
}

/** For an image tag; call `applyCrestFallbacks` once the markup is in the page. */
export function crestFallbackAttributes(id: string, size: number, { decorative = false } = {}): string {
  checkId(id);
  if (!isSize(size)) throw new Error(`invalid crest fallback size: ${size}`);
  return `${ID}="${id}" ${SIZE}="${size}"${decorative ? ` ${DECORATIVE}="true"` : ''}`;
}

function setBackdrop(image: HTMLImageElement, url: string | null): void {
  image.classList.toggle(BACKDROP_CLASS, url !== null);
  image.style.backgroundImage = url ? `url("${url}")` : '';
}

/** Reads the attributes anew: the image may show another crest by the time its error comes. */
function fallBack(image: HTMLImageElement): void {
  const id = image.getAttribute(ID);
  const size = Number(image.getAttribute(SIZE));
  if (!id || !isSize(size)) return;
  const url = proceduralIconImageUrl('crest', id, size);
  if (image.getAttribute(DECORATIVE) === 'true') image.alt = '';
  if (image.src !== url) image.src = url;
}

const onLoadError = (event: Event): void => fallBack(event.currentTarget as HTMLImageElement);

function wireCrestFallback(image: HTMLImageElement): void {
  const id = image.getAttribute(ID);
  const sizeText = image.getAttribute(SIZE);
  if (!id || !sizeText) return;
  checkId(id);
  if (!isSize(Number(sizeText))) return;
  setBackdrop(image, iconBackdropUrl('crest', id, Number(sizeText)));
  // An element takes the same listener only once, however often it is wired.
  image.addEventListener('error', onLoadError);
  if (image.complete && image.naturalWidth === 0) fallBack(image);
}

export function applyCrestFallbacks(root: ParentNode): void {
  for (const image of root.querySelectorAll<HTMLImageElement>(`img[${ID}][${SIZE}]`)) wireCrestFallback(image);
}

export function setCrestImage(image: HTMLImageElement, id: string, size: number): void {
  image.setAttribute(ID, id);
  image.setAttribute(SIZE, String(size));
  image.removeAttribute(DECORATIVE);
  image.src = iconImageUrl('crest', id, size);
  wireCrestFallback(image);
}

export function clearCrestFallback(image: HTMLImageElement): void {
  for (const attribute of [ID, SIZE, DECORATIVE]) image.removeAttribute(attribute);
  setBackdrop(image, null);
}
