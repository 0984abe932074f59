// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import { kal7ResultCard, kal7ResultDetail } from './resultCard';
import { Kal7ResultOverlay } from './resultOverlay';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const enhanced = { type: 'kal7EnhancementResult', itemId: 1, previousLevel: 6, targetLevel: 7, chanceBps: 60_000 };
const fused = { type: 'kal7CombinationResult', collection: 'mount', sourceGrade: 2 };
const trained = { type: 'kal7SolitudeTrainingResult', branchId: '3', previousLevel: 2, level: 1, chanceBps: 8000 };

test.each([
  [{ ...enhanced, outcome: 'denied', level: 6 }, null],
  [{ ...enhanced, outcome: 'destroyed', level: 0 }, ['danger', 'Attempt +7. Current level +0. Chance 60%.']],
  [{ ...enhanced, outcome: 'protected', level: 6 }, ['warning', 'Attempt +7. Current level +6. Chance 60%.']],
  [
    { type: 'kal7CollectionResult', collection: 'spirit', collectionId: 'spirit-epic-01', grade: 4 },
    ['great', 'Grade 4: Gloomshade'],
  ],
  [
    {
      type: 'kal7CollectionResult',
      collection: 'mount',
      collectionId: 'mist-moose',
      grade: 2,
      batchCount: 10,
      gradeCounts: [8, 2, 0, 0, 0, 0],
    },
    ['success', '10 summons · Best — Grade 2: Mist Moose · Grade 1 × 8 · Grade 2 × 2'],
  ],
  [{ ...fused, outcome: 'failure' }, ['failure', 'Grade 2: Combination Failed']],
  [{ ...trained, outcome: 'critical-failure' }, ['danger', 'Branch 3. Level 2 to 1. Success chance 80%.']],
  [{ type: 'questDone', questId: 'M01-Q01' }, ['success', expect.stringMatching(/^Campaign (?!M01)/)]],
  [{ type: 'levelup', level: 2 }, null],
])('%o', (event, told) => {
  const card = kal7ResultCard(event as WorldEvent);
  expect(card && [card.tone, kal7ResultDetail(card)]).toEqual(told);
});

test('cards come one after another, and the preview goes back when its card does', () => {
  const restoreCollectionPreview = vi.fn();
  const mountCollectionPreview = vi.fn();
  const overlay = new Kal7ResultOverlay(document, { mountCollectionPreview, restoreCollectionPreview });
  const title = () => document.querySelector('#kal7-result-overlay.is-visible .kal7-result-title')?.textContent;
  const summon = (collection: string) =>
    overlay.handle({ type: 'kal7CollectionResult', collection, collectionId: 'x', grade: 1 } as WorldEvent);

  expect(summon('spirit')).toBe(true);
  for (let more = 0; more < 20; more++) summon('mount');
  expect(mountCollectionPreview).toHaveBeenCalledOnce();
  expect(title()).toBe('Spirit Summoned');
  vi.advanceTimersToNextTimer();
  expect(title()).toBe('Mount Summoned');
  expect(restoreCollectionPreview).toHaveBeenCalledOnce();
  let skipped = 0;
  while (overlay.skip()) skipped++;
  // Those that had no room are never shown.
  expect(skipped).toBeLessThan(20);
  expect(title()).toBeUndefined();
  expect(vi.getTimerCount()).toBe(0);
  overlay.dispose();
  expect(document.querySelector('#kal7-result-overlay')).toBeNull();
});
