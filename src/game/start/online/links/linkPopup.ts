// Accounts elsewhere are linked in a small window, so that the player stays where he is.

import type { LinkedMessage } from '../../../session/api/storeRecords';
import { apiUrl } from '../../../session/origin';
import { safeAddress } from '../../../settings/outsideAddress';
import { api } from '../api';

const LOOK_EVERY_MS = 500;

type Provider = LinkedMessage['provider'];

/** Must be called in the click itself: later a browser takes the window for an unwanted one. */
export function openEmptyPopup(name: string, size: string): Window | null {
  return open('', name, size);
}

/** Where a visit begins: a page of the realm's, which may be on plain HTTP as the realm itself, or a safe one elsewhere. */
export function visitAddress(url: string): string {
  const isRealms = /^\/(?![/\\])/.test(url);
  const address = isRealms ? new URL(apiUrl(url, api.base), location.href).href : safeAddress(url);
  if (!address) throw new Error('the realm has named no address to visit');
  return address;
}

/** The code with which the page may finish the link; empty when he has thought better of it. */
export function codeFromPopup(popup: Window, provider: Provider): Promise<string> {
  return new Promise((resolve) => {
    const finish = (code: string): void => {
      removeEventListener('message', onMessage);
      clearInterval(look);
      resolve(code);
    };
    const onMessage = ({ data }: MessageEvent): void => {
      const { type, provider: who, code } = (data ?? {}) as Partial<LinkedMessage>;
      if (type === 'qel-linked' && who === provider && typeof code === 'string') finish(code);
    };
    // A window sends its word before it closes, so one that is gone by the second look has said nothing.
    let wasClosed = false;
    const look = setInterval(() => {
      if (wasClosed) finish('');
      wasClosed = popup.closed;
    }, LOOK_EVERY_MS);
    addEventListener('message', onMessage);
  });
}
