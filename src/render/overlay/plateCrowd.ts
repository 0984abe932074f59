// A name must belong to someone. Where there is no room for all, the lesser plates give way before any is stacked.
import type { Id } from '../../game/content/shared/constants';

/** In CSS pixels. It stands on (sx, sy): half its width to each side, its height above. */
export interface ScreenBox {
  sx: number;
  sy: number;
  width: number;
  height: number;
}

/** A body on the screen, standing on its feet. */
export interface Figure extends ScreenBox {
  readonly id: Id;
  /** Yards from the camera. */
  depth: number;
}

/** From the first to give way to the last. */
export const STANDING = { bystander: 0, loot: 1, quest: 2, nearest: 3, friend: 4, attacker: 5, target: 6 } as const;

/** A brief plate has no name: only its mark, or its bar. */
export type PlateForm = 'full' | 'brief' | 'none';

export interface PlateClaim {
  readonly owner: Figure;
  /** A size of 0 where it has no such form. */
  readonly full: ScreenBox;
  readonly brief: ScreenBox;
  /** Pixels from its foot to the middle of its name. */
  nameLift: number;
  standing: number;
  /** What it has now: it takes more room to gain a form than to keep it, so nothing flickers. */
  form: PlateForm;
}

// Pixels.
const ENTRY_MARGIN = 5;
const HERO_MARGIN = 3;
/** The middle of a head, as a share of the body's height from its top. */
const HEAD_SHARE = 0.08;
/** Who looks no taller than this beside somebody stands well behind him, and isn't taken for him. */
const FAR_SHARE = 0.7;

export function overlaps(a: ScreenBox, b: ScreenBox, margin = 0): boolean {
  if (Math.abs(a.sx - b.sx) >= (a.width + b.width) / 2 + margin) return false;
  return a.sy + margin > b.sy - b.height && b.sy + margin > a.sy - a.height;
}

function overlapsAny(box: ScreenBox, others: readonly ScreenBox[], margin: number): boolean {
  for (const other of others) if (overlaps(box, other, margin)) return true;
  return false;
}

const fromHead = ({ sx, sy, height }: Figure, x: number, y: number) =>
  Math.hypot(sx - x, sy - height * (1 - HEAD_SHARE) - y);

/** Whether a reader would take the name for somebody else's. */
function misleads({ owner, full, nameLift }: PlateClaim, figures: readonly Figure[], margin: number): boolean {
  const own = fromHead(owner, full.sx, full.sy - nameLift) + margin;
  for (const figure of figures) {
    if (figure === owner || figure.height < FAR_SHARE * owner.height) continue;
    if (fromHead(figure, full.sx, full.sy - nameLift) < own) return true;
  }
  return false;
}

/** A plate may stand before those further off, except in a fight, where every body must stay in view. */
function liesOnBody(claim: PlateClaim, box: ScreenBox, figures: readonly Figure[], margin: number): boolean {
  const { owner, standing } = claim;
  const depth = standing === STANDING.attacker ? Infinity : owner.depth;
  for (const figure of figures) {
    if (figure === owner || figure.depth >= depth || !overlaps(box, figure, margin)) continue;
    // A friend's name may begin or end on a neighbour's hat: in a knot he would have none.
    const reachesOver = standing === STANDING.friend && Math.abs(box.sx - figure.sx) > figure.width / 2 + margin;
    if (!reachesOver) return true;
  }
  return false;
}

const morePressing = (a: PlateClaim, b: PlateClaim) => b.standing - a.standing || a.owner.depth - b.owner.depth;
const taken: ScreenBox[] = [];

function formFor(claim: PlateClaim, figures: readonly Figure[], covered: readonly ScreenBox[]): PlateForm {
  const { full, brief, standing, form } = claim;
  const margin = form === 'full' ? 0 : ENTRY_MARGIN;
  if (full.width > 0 && !overlapsAny(full, covered, margin)) {
    if (standing === STANDING.target) return 'full';
    const crowded = overlapsAny(full, taken, margin) || liesOnBody(claim, full, figures, margin);
    if (!crowded && !misleads(claim, figures, margin)) return 'full';
  }
  const briefMargin = form === 'none' ? ENTRY_MARGIN : 0;
  if (brief.width === 0 || overlapsAny(brief, covered, briefMargin)) return 'none';
  // What a player must act on stays, and is stacked or moved if need be.
  if (standing >= STANDING.attacker || standing === STANDING.loot) return 'brief';
  return overlapsAny(brief, taken, briefMargin) || liesOnBody(claim, brief, figures, briefMargin) ? 'none' : 'brief';
}

/** Gives each claim its form, and sorts them. `covered` is what the interface hides. */
export function thinPlateCrowd(claims: PlateClaim[], figures: readonly Figure[], covered: readonly ScreenBox[]): void {
  taken.length = 0;
  for (const claim of claims.sort(morePressing)) {
    claim.form = formFor(claim, figures, covered);
    if (claim.form !== 'none') taken.push(claim[claim.form]);
  }
}

/** Moves a plate off the hero by the shorter way: up, or out to the side it leans to. */
export function stepOffHero(plate: ScreenBox, hero: ScreenBox, mayRise: boolean): void {
  if (!overlaps(plate, hero, HERO_MARGIN)) return;
  const side = plate.sx < hero.sx ? -1 : 1;
  const aside = (plate.width + hero.width) / 2 + HERO_MARGIN - Math.abs(plate.sx - hero.sx);
  const up = plate.sy - (hero.sy - hero.height) + HERO_MARGIN;
  if (mayRise && up < aside) plate.sy -= up;
  else plate.sx += side * aside;
}

/** Whether a plate, moved by `shiftX` from over its owner, is left on one side of the hero while the owner is clearly on the other. */
export function mustCrossHero(ownerX: number, shiftX: number, hero: ScreenBox): boolean {
  const ownerSide = ownerX - hero.sx;
  return Math.abs(ownerSide) > hero.width / 4 && ownerSide * (ownerSide + shiftX) < 0;
}
