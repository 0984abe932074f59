import type { TextKey } from '../../game/language/translate';
import { translate } from '../../game/language/translate';
import type { FiestaMatchView } from '../../game/sim/world/views';

export interface FiestaWord {
  text: string;
  /** How heavily it weighs, from 0 to 3. */
  tier: 0 | 1 | 2 | 3;
  colour: string;
}

const words: Record<string, [TextKey, FiestaWord['tier'], string]> = {
  firstblood: ['fiesta.word.firstblood', 3, '#ff3df0'],
  doublekill: ['fiesta.word.doublekill', 3, '#ffae00'],
  shutdown: ['fiesta.word.shutdown', 3, '#00e5ff'],
  spree: ['fiesta.word.spree', 2, '#ff7a1a'],
  revived: ['fiesta.word.revived', 0, '#7fdc4f'],
  ringclose: ['fiesta.word.ringclose', 1, '#ff3df0'],
  kill: ['fiesta.word.kill', 1, '#ffd24a'],
};

export function wordParts(kind: string, n = 3): FiestaWord {
  const [key, tier, colour] = Object.hasOwn(words, kind) ? words[kind] : words.kill;
  return { text: translate(key, { n }), tier, colour };
}

/** How it ended, and what the player has done for it. */
export function resultLines({ myScore: mine, theirScore: theirs, teamA, teamB }: FiestaMatchView): string[] {
  const count = [...teamA, ...teamB].find(({ me }) => me)?.kills ?? 0;
  return [translate('fiesta.result.score', { mine, theirs }), translate('fiesta.result.takedowns', { count })];
}

const WORD_MS = 1400;

export function wordPop({ text, tier, colour }: FiestaWord): void {
  const ui = document.getElementById('ui');
  if (!ui) return;
  const word = document.createElement('div');
  word.className = `fiesta-word tier${tier}`;
  word.textContent = text;
  word.style.setProperty('--fw-color', colour);
  ui.append(word);
  setTimeout(() => word.remove(), WORD_MS);
}
