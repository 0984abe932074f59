// A crest image always shows something: the drawn crest lies behind it while its file loads, and replaces a file that fails.

import './crests.css';
import { CREST_DECORATIVE, CREST_ID, CREST_SIZE, checkCrestId, isCrestSize } from './crestMarkup';
import { iconBackdropUrl, iconImageUrl, proceduralIconImageUrl } from './images';

const BACKDROP_CLASS = 'crest-image-fallback';

function setBackdrop(image: HTMLImageElement, url: string | null): void {
  image.classList.toggle(BACKDROP_CLASS, url !== null);
  image.style.backgroundImage = url ? `url("${url}")` : '';
}

/** Reads the attributes anew: the image may show another crest by the time its error comes. */
function fallBack(image: HTMLImageElement): void {
  const id = image.getAttribute(CREST_ID);
  const size = Number(image.getAttribute(CREST_SIZE));
  if (!id || !isCrestSize(size)) return;
  const url = proceduralIconImageUrl('crest', id, size);
  if (image.getAttribute(CREST_DECORATIVE) === 'true') image.alt = '';
  if (image.src !== url) image.src = url;
}

const onLoadError = (event: Event): void => fallBack(event.currentTarget as HTMLImageElement);

function wireCrestFallback(image: HTMLImageElement): void {
  const id = image.getAttribute(CREST_ID);
  const sizeText = image.getAttribute(CREST_SIZE);
  if (!id || !sizeText) return;
  checkCrestId(id);
  if (!isCrestSize(Number(sizeText))) return;
  setBackdrop(image, iconBackdropUrl('crest', id, Number(sizeText)));
  // An element takes the same listener only once, however often it is wired.
  image.addEventListener('error', onLoadError);
  if (image.complete && image.naturalWidth === 0) fallBack(image);
}

export function applyCrestFallbacks(root: ParentNode): void {
  for (const image of root.querySelectorAll<HTMLImageElement>(`img[${CREST_ID}][${CREST_SIZE}]`))
    wireCrestFallback(image);
}

export function setCrestImage(image: HTMLImageElement, id: string, size: number): void {
  image.setAttribute(CREST_ID, id);
  image.setAttribute(CREST_SIZE, String(size));
  image.removeAttribute(CREST_DECORATIVE);
  image.src = iconImageUrl('crest', id, size);
  wireCrestFallback(image);
}

export function clearCrestFallback(image: HTMLImageElement): void {
  for (const attribute of [CREST_ID, CREST_SIZE, CREST_DECORATIVE]) image.removeAttribute(attribute);
  setBackdrop(image, null);
}
