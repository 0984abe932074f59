import { makeElement } from '../../../../ui/kit/elements';

/** Hands the player a file that the page has made. */
export function saveFile(name: string, type: string, content: string): void {
  const href = URL.createObjectURL(new Blob([content], { type }));
  makeElement('a', { href, download: name }).click();
  URL.revokeObjectURL(href);
}
