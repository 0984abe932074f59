import { artAddress } from '../../../game/files/artAddress';
import '../../../game/language/en/communityWindows';
import { CARD_HEIGHT, CARD_WIDTH } from '../../../game/content/community/cards';
import { holderTiers, tierFor } from '../../../game/content/community/tiers';
import { translate } from '../../../game/language/translate';
import { developerBadge, holderBadge } from '../../../icons/emblems/badges';
import { type CardCrest, rarityCrestSvg } from '../../../icons/emblems/crests';
import { makeElement } from '../../kit/elements';
import type { PlayerCardData } from './cardData';
import * as painters from './cardPainters';
import { displayFace, textFace } from './cardPen';

const OVERSAMPLING = 2;
const WORDMARK = artAddress('/ui/brand/wordmark.webp');

/** By the share of the ranked, in percent, that one is within. */
const STANDING_CRESTS: (CardCrest & { percent: number })[] = [
  { percent: 1, key: 'top1', rarity: 'legendary', ring: '#ffb347', glow: '#a8480c' },
  { percent: 5, key: 'top5', rarity: 'epic', ring: '#c9a0ff', glow: '#5a24b0' },
  { percent: 10, key: 'top10', rarity: 'rare', ring: '#7dbcff', glow: '#1c54ad' },
  { percent: 25, key: 'top25', rarity: 'uncommon', ring: '#8fe08a', glow: '#247030' },
  { percent: 50, key: 'top50', rarity: 'common', ring: '#dcd4bc', glow: '#686048' },
];

async function loadImage(src: string): Promise<HTMLImageElement> {
  const image = makeElement('img', { src });
  await image.decode();
  return image;
}

const loadIfPossible = async (src: string | undefined) => (src ? loadImage(src).catch(() => null) : null);

/** A face comes in pieces by alphabet, so it is asked for with the very words. */
async function loadFaces({ name, className, realm, titleText, gear, primaryStats }: PlayerCardData): Promise<void> {
  const words = JSON.stringify([name, className, realm, titleText, gear, primaryStats]);
  await document.fonts?.ready;
  await Promise.allSettled(
    [displayFace(64), textFace(700, 26), textFace(400, 22)].map((face) => document.fonts?.load(face, words)),
  );
}

function blankCard(scale: number, what: string) {
  const canvas = Object.assign(makeElement('canvas'), { width: CARD_WIDTH * scale, height: CARD_HEIGHT * scale });
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error(`player-card: could not create ${what}`);
  pen.scale(scale, scale);
  pen.imageSmoothingQuality = 'high';
  return { canvas, pen };
}

export async function drawPlayerCard(data: PlayerCardData): Promise<HTMLCanvasElement> {
  const { characterImage, classColor, balance, topPercent } = data;
  await loadFaces(data);
  const holder = holderBadge(tierFor(holderTiers, balance ?? 0), 256);
  const developer = developerBadge(data.devTier, 128);
  const standing = STANDING_CRESTS.find(({ percent }) => topPercent !== null && topPercent <= percent);
  const [character, holderCrest, wordmark, standingCrest, developerCrest] = await Promise.all([
    typeof characterImage === 'string' ? loadImage(characterImage) : characterImage,
    holder && loadImage(holder.url),
    loadIfPossible(WORDMARK),
    loadIfPossible(standing && rarityCrestSvg(standing)),
    loadIfPossible(developer?.url),
  ]);
  const pill = standing && {
    label: translate('playerCard.topPercent', { percent: standing.percent }),
    ring: standing.ring,
    crest: standingCrest,
  };

  const { canvas, pen } = blankCard(OVERSAMPLING, 'canvas context');
  painters.drawCardBackground(pen, classColor);
  painters.drawCardCharacter(pen, character, classColor);
  painters.drawCardHeader(pen, data, pill ?? null);
  if (developer && developerCrest) painters.drawCardDevBadge(pen, developer, developerCrest, data.devMergedPrs);
  if (holder && holderCrest) painters.drawCardBalanceBadge(pen, holder, holderCrest, balance);
  painters.drawCardStats(pen, data);
  painters.drawCardGearPanel(pen, data.gear);
  painters.drawCardWordmark(pen, wordmark, data);
  painters.drawCardFrame(pen, classColor);
  return canvas;
}

export function pngOf(canvas: HTMLCanvasElement): Promise<Blob> {
  return new Promise((resolve, reject) => {
    canvas.toBlob((png) => (png ? resolve(png) : reject(new Error('player-card: could not encode'))), 'image/png');
  });
}

/** At the one size that a realm takes. */
export async function cardPngBlob(card: HTMLCanvasElement): Promise<Blob> {
  if (card.width === CARD_WIDTH && card.height === CARD_HEIGHT) return pngOf(card);
  const { canvas, pen } = blankCard(1, 'upload canvas');
  pen.drawImage(card, 0, 0, CARD_WIDTH, CARD_HEIGHT);
  return pngOf(canvas);
}
