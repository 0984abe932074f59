import { currentFxTier, type FxTier } from '../../../game/settings/motion';
import type { WorldEventOf } from '../../../game/sim/world/worldEvent';
import './combatText.css';

export type CombatTextKind =
  | 'miss'
  | 'dodge'
  | 'resist'
  | 'evade'
  | 'damage-done-block'
  | 'damage-done-ability'
  | 'damage-done-auto'
  | 'damage-taken-block'
  | 'damage-taken'
  | 'absorb'
  | 'heal'
  | 'xp'
  | 'rested-xp'
  | 'honor'
  | 'loot'
  /** What the player has gained besides. */
  | 'self-note';

/** How a blow is shown, or null: what others do to each other is not the player's business. */
export function combatTextKind(
  blow: Pick<WorldEventOf<'damage'>, 'kind' | 'ability' | 'amount' | 'absorbed'>,
  isPlayerSource: boolean,
  isPlayerTarget: boolean,
): CombatTextKind | null {
  if (!isPlayerSource && !isPlayerTarget) return null;
  if (blow.kind !== 'hit' && blow.kind !== 'block') return blow.kind === 'parry' ? 'dodge' : blow.kind;
  if (blow.amount === 0 && blow.absorbed) return null;
  if (isPlayerTarget) return blow.kind === 'block' ? 'damage-taken-block' : 'damage-taken';
  if (blow.kind === 'block') return 'damage-done-block';
  return blow.ability ? 'damage-done-ability' : 'damage-done-auto';
}

export interface CombatText {
  kind: CombatTextKind;
  text: string;
  crit?: boolean;
  /** The share of its bearer's full health that a blow has taken: a heavy one is written larger. */
  weight?: number;
  /** A CSS colour in place of the kind's own. */
  color?: string;
}

// Lengths are style pixels, counted from the foot of the name over a unit's head.
const RISE = 56;
/** From the middle of a name to a number beside it: guessed from its letters, and never less than this. */
const BESIDE_NAME = { least: 84, perLetter: 3.2, gap: 34 };
const ABOVE_NAME = 76;
/** Beside the hero stand his foes' plates. */
const ABOVE_OWN_HEAD = 34;
const LOOT_ROWS = 4;
const LOOT_ROW_HEIGHT = 34;
const LOOT_BELOW_HEAD = 64;
/** Further places for a text whose first is taken: steps outwards and down, nearest first. */
const DETOURS = [0, 1, 2, 3]
  .flatMap((out) => [0, 1, -1, 2, -2, 3, -3, 4].map((down) => ({ out: out * 46, down: down * 30 })))
  .sort((a, b) => Math.hypot(a.out, a.down) - Math.hypot(b.out, b.down));

/** Weak devices show fewer texts, and each for less long. */
const SHARES: Record<FxTier, { texts: number; life: number }> = {
  full: { texts: 1, life: 1 },
  reduced: { texts: 0.5, life: 0.9 },
  minimal: { texts: 0.25, life: 0.8 },
};

/** Style pixels. */
const SIZES = { word: 20, number: 26, crit: 42, heaviest: 14 };
/** From this share of full health on, a blow couldn't look heavier. */
const HEAVY = 0.5;

const isNumber = (kind: CombatTextKind) => kind === 'heal' || kind.startsWith('damage');

interface Slot {
  node: HTMLElement;
  bornAt: number;
  ttlMs: number;
  laneRow: number;
  x: number;
  y: number;
  halfWidth: number;
  halfHeight: number;
}

const heightAt = (slot: Slot, time: number) => slot.y - (RISE * (time - slot.bornAt)) / slot.ttlMs;

/** Numbers that rise from units. Elements are made once; the style sheet animates, the pool only seats them. */
export class FloatingCombatText {
  private readonly free: Slot[] = [];
  /** Oldest first. */
  private readonly live: Slot[] = [];
  private side = 1;
  /** Client pixels. Asked at every number, a phone would lay its page out for the answer. */
  private screenWidth = innerWidth;

  constructor(
    private readonly mount: HTMLElement,
    private readonly scales: { ui(): number; text(): number },
    private readonly cap = 64,
  ) {
    for (let made = 0; made < cap; made++) {
      const node = document.createElement('span');
      node.setAttribute('aria-hidden', 'true');
      this.free.push({ node, bornAt: 0, ttlMs: 0, laneRow: -1, x: 0, y: 0, halfWidth: 0, halfHeight: 0 });
    }
    addEventListener('resize', () => {
      this.screenWidth = innerWidth;
    });
  }

  liveCount(): number {
    return this.live.length;
  }

  /** `head` is the unit's place on the screen, in client pixels. Over his own character no `name` is in the way. */
  spawn(
    { kind, text, crit = false, weight = 0, color = '' }: CombatText,
    head: { x: number; y: number },
    now: number,
    name: string | null = '',
  ): void {
    const isLoot = kind === 'loot';
    const laneRow = isLoot ? this.freeLootRow() : -1;
    const share = SHARES[currentFxTier()];
    while (this.live.length >= this.cap * share.texts) this.retire(0);
    const slot = this.free.pop() as Slot;
    const usual = SIZES[crit ? 'crit' : isNumber(kind) ? 'number' : 'word'];
    const size = Math.round(usual + SIZES.heaviest * Math.min(1, weight / HEAVY)) * this.scales.text();
    slot.bornAt = now;
    slot.ttlMs = share.life * (isLoot ? 2500 : crit ? 1500 : 1200);
    slot.laneRow = laneRow;
    // Guessed from the letters: measuring would force a layout in the middle of a fight.
    slot.halfWidth = text.length * size * 0.26 + 4;
    slot.halfHeight = size / 2;
    const x = head.x / this.scales.ui();
    const y = head.y / this.scales.ui();
    if (isLoot) {
      slot.x = x;
      slot.y = y + LOOT_BELOW_HEAD + laneRow * LOOT_ROW_HEIGHT;
    } else {
      this.side = -this.side;
      if (crit || kind.endsWith('xp')) this.seat(slot, x, y - ABOVE_NAME, 0);
      else if (name === null) this.seat(slot, x, y - ABOVE_OWN_HEAD, 0);
      else {
        const { least, perLetter, gap } = BESIDE_NAME;
        const beside = Math.max(least, perLetter * name.length + gap);
        this.seat(slot, x, y - slot.halfHeight, beside + Math.max(0, slot.halfWidth - 12));
      }
    }

    const { node } = slot;
    node.className = `fct fct-${kind}${crit ? ' crit' : ''}`;
    node.textContent = text;
    node.style.cssText = `left:${Math.round(slot.x)}px;top:${Math.round(slot.y)}px;font-size:${size}px;--life:${slot.ttlMs}ms`;
    node.style.color = color;
    this.mount.append(node);
    this.live.push(slot);
  }

  step(now: number): void {
    for (let index = this.live.length - 1; index >= 0; index--) {
      if (now - this.live[index].bornAt >= this.live[index].ttlMs) this.retire(index);
    }
  }

  /** Leaving the page also rewinds the animation for the next use. */
  private retire(index: number): void {
    const [slot] = this.live.splice(index, 1);
    slot.node.remove();
    this.free.push(slot);
  }

  private freeLootRow(): number {
    const taken = this.live.filter((slot) => slot.laneRow >= 0);
    if (taken.length < LOOT_ROWS) return [0, 1, 2, 3].find((row) => taken.every((slot) => slot.laneRow !== row)) ?? 0;
    this.retire(this.live.indexOf(taken[0]));
    return taken[0].laneRow;
  }

  /** Takes the nearest place where the text stays clear of all others for as long as both are there. */
  private seat(slot: Slot, x: number, y: number, beside: number): void {
    for (const { out, down } of DETOURS) {
      // What stands above the name must not come down onto it.
      if (beside === 0 && down > 0) continue;
      for (let turn = 0, side = this.side; turn < 2; turn++, side = -side) {
        slot.x = x + side * (beside + out);
        slot.y = y + down;
        if (this.isInSight(slot) && this.isClear(slot)) return;
      }
    }
  }

  /** A phone held upright has no room on both sides of everybody. */
  private isInSight({ x, halfWidth }: Slot): boolean {
    return x >= halfWidth && x <= this.screenWidth / this.scales.ui() - halfWidth;
  }

  private isClear(slot: Slot): boolean {
    for (const other of this.live) {
      if (Math.abs(other.x - slot.x) >= other.halfWidth + slot.halfWidth) continue;
      const parting = Math.min(other.bornAt + other.ttlMs, slot.bornAt + slot.ttlMs);
      const gapNow = heightAt(other, slot.bornAt) - slot.y;
      const gapThen = heightAt(other, parting) - heightAt(slot, parting);
      const room = other.halfHeight + slot.halfHeight;
      if (Math.min(gapNow, gapThen) < room && Math.max(gapNow, gapThen) > -room) return false;
    }
    return true;
  }
}
