// Eyeshadow and blush, painted on the same globe as stubble.
import type { ModularAppearance } from '../../../../game/content/models/appearance';
import { makeupColors } from '../../../../game/content/models/bodyParts';
import { eachHeadTexel, type Polar } from './headFrame';

export type MakeupInput = Pick<ModularAppearance, 'eyeshadow' | 'blush'>;

export const MAKEUP_SIZE = 512;
const LEAST = 0.002;
const EYESHADOW = 0.5;
const BLUSH = 0.34;

export const hasMakeup = ({ eyeshadow, blush }: MakeupInput): boolean =>
  (makeupColors[eyeshadow] ?? makeupColors[blush] ?? null) !== null;
export const makeupKey = ({ eyeshadow, blush }: MakeupInput): string => `${eyeshadow}|${blush}`;

/** Soft ovals on both sides of the face: where, and how far each way, in degrees. */
type Oval = readonly [azimuth: number, polar: number, wide: number, high: number];
const LID: Oval = [22, 85, 14, 7];
const CHEEK: Oval = [31, 114, 13, 10];
const onOval = ({ polar, azimuth }: Readonly<Polar>, [at, down, wide, high]: Oval) =>
  Math.exp(-((((Math.abs(azimuth) - at) / wide) ** 2 + ((polar - down) / high) ** 2) ** 1.5));

export const makeupCoverage = (spot: Readonly<Polar>): number => Math.max(onOval(spot, LID), onOval(spot, CHEEK));

/** The base colour lies under all, or filtered edges would darken. */
export function paintMakeupRows(
  { eyeshadow, blush }: MakeupInput,
  pixels: Uint8Array | Uint8ClampedArray,
  firstRow: number,
  endRow: number,
  size = MAKEUP_SIZE,
): void {
  const lid = makeupColors[eyeshadow] ?? null;
  const cheek = makeupColors[blush] ?? null;
  const lay = (color: number, at: number) => {
    pixels[at] = color >> 16;
    pixels[at + 1] = (color >> 8) & 255;
    pixels[at + 2] = color & 255;
  };
  const base = lid ?? cheek ?? 0xffffff;
  for (let at = firstRow * size * 4; at < endRow * size * 4; at += 4) lay(base, at);
  if (lid === null && cheek === null) return;
  eachHeadTexel(firstRow, endRow, size, (spot, at) => {
    const onLid = lid === null ? 0 : onOval(spot, LID) * EYESHADOW;
    const onCheek = cheek === null ? 0 : onOval(spot, CHEEK) * BLUSH;
    const strength = Math.max(onLid, onCheek);
    if (strength <= LEAST) return;
    lay((onLid >= onCheek ? lid : cheek) ?? base, at);
    pixels[at + 3] = Math.min(255, Math.round(strength * 255));
  });
}
