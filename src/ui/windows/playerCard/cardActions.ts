// What can be done with a card that has been drawn. Each answers the status to show, or nothing.
import '../../../game/language/en/communityWindows';
import { holderTiers, tierFor } from '../../../game/content/community/tiers';
import { type TextKey, translate } from '../../../game/language/translate';
import { holderBadge } from '../../../icons/emblems/badges';
import { makeElement } from '../../kit/elements';
import type { PlayerCardData } from './cardData';
import { pngOf } from './drawPlayerCard';

const POST_INTENT = 'https://x.com/intent/tweet';
const DOWNLOAD_KEPT_MS = 4000;

export interface DrawnCard {
  canvas: HTMLCanvasElement;
  data: PlayerCardData;
}

interface Desk extends DrawnCard {
  linkField: HTMLInputElement;
  /** Answers the card's public address. Rejects without a realm. */
  publish(): Promise<string>;
}

export interface CardAction {
  label: TextKey;
  isOffered(hasPublisher: boolean): boolean;
  run(desk: Desk): Promise<TextKey | undefined>;
}

export function cardFileName(handle: string): string {
  return `${(handle || translate('playerCard.fileNameFallback')).replace(/[^a-z0-9-]/g, '')}-qel-card.png`;
}

export function shareText({ level, className, balance }: PlayerCardData): string {
  const tier = holderBadge(tierFor(holderTiers, balance ?? 0), 256)?.label;
  return translate('playerCard.shareText', {
    level,
    className,
    tierBit: tier ? translate('playerCard.shareTierBit', { tier }) : '',
  });
}

async function copyPicture(canvas: HTMLCanvasElement): Promise<boolean> {
  try {
    await navigator.clipboard.write([new ClipboardItem({ 'image/png': pngOf(canvas) })]);
    return true;
  } catch {
    return false;
  }
}

export const cardActions: Record<string, CardAction> = {
  x: {
    label: 'playerCard.actionShareX',
    isOffered: (hasPublisher) => hasPublisher,
    async run({ canvas, data, publish }) {
      const copied = await copyPicture(canvas);
      open(
        `${POST_INTENT}?${new URLSearchParams({ text: shareText(data), url: await publish() })}`,
        '_blank',
        'noopener,noreferrer',
      );
      return copied ? 'playerCard.statusOpenedXWithImage' : 'playerCard.statusOpenedXWithLink';
    },
  },
  copy: {
    label: 'playerCard.actionCopyReferral',
    isOffered: (hasPublisher) => hasPublisher,
    async run({ linkField, publish }) {
      const url = await publish();
      linkField.focus();
      linkField.select();
      // A realm in a home network is no secure context, and the desktop app has no leave: both have only the old way.
      const copied = await navigator.clipboard?.writeText(url).then(
        () => true,
        () => false,
      );
      if (!copied && !document.execCommand('copy')) throw new Error('player-card: could not copy');
      return 'playerCard.statusReferralCopied';
    },
  },
  download: {
    label: 'playerCard.actionDownload',
    isOffered: () => true,
    async run({ canvas, data }) {
      const href = URL.createObjectURL(await pngOf(canvas));
      makeElement('a', { href, download: cardFileName(data.referralHandle) }).click();
      setTimeout(() => URL.revokeObjectURL(href), DOWNLOAD_KEPT_MS);
      return 'playerCard.statusDownloaded';
    },
  },
  native: {
    label: 'playerCard.actionShareNative',
    isOffered: () => navigator.canShare?.({ files: [new File([], 'card.png', { type: 'image/png' })] }) === true,
    async run({ canvas, data, publish }) {
      const files = [new File([await pngOf(canvas)], cardFileName(data.referralHandle), { type: 'image/png' })];
      const url = await publish().catch(() => undefined);
      const whole = { files, title: translate('playerCard.nativeShareTitle'), text: shareText(data), url };
      const accepted = [whole, { files }].find((record) => navigator.canShare(record));
      if (!accepted) return 'playerCard.statusShareUnsupported';
      await navigator.share(accepted).catch((error: Error) => {
        if (error.name !== 'AbortError') throw error;
      });
      return undefined;
    },
  },
};
