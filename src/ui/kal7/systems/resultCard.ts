// What the card of a result says. Most events have none.

import { formatNumber } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { UiIconName } from '../../kit/uiIcons';
import { kal7QuestTitle } from '../quests/questTexts';
import { kal7MountName, kal7SpiritName } from '../sanctuaries/collectibleNames';
import '../../../game/language/en/kal7/results';

export type Kal7Collection = 'mount' | 'spirit';

export interface Kal7ResultCard {
  readonly kind: 'enhancement' | 'collection' | 'combination' | 'training' | 'mission';
  readonly tone: 'success' | 'warning' | 'danger' | 'failure' | 'great';
  readonly icon: UiIconName;
  readonly titleKey: TextKey;
  readonly detailKey: TextKey;
  readonly itemId?: number;
  readonly previousLevel?: number;
  readonly targetLevel?: number;
  readonly level?: number;
  readonly chanceBps?: number;
  readonly collection?: Kal7Collection;
  readonly collectionId?: string;
  readonly grade?: number;
  readonly batchCount?: number;
  readonly gradeCounts?: readonly number[];
  readonly successCount?: number;
  readonly failureCount?: number;
  readonly branchId?: string;
  readonly questId?: string;
}

type Look = Pick<Kal7ResultCard, 'tone' | 'icon' | 'titleKey'>;
const GREAT_GRADE = 4;

const enhancementLooks: Readonly<Record<string, Look>> = {
  success: { tone: 'success', icon: 'enchant-rune', titleKey: 'hudChrome.kal7.results.enhancementSuccess' },
  protected: { tone: 'warning', icon: 'enchant-rune', titleKey: 'hudChrome.kal7.results.enhancementProtected' },
  destroyed: { tone: 'danger', icon: 'skull', titleKey: 'hudChrome.kal7.results.enhancementDestroyed' },
  failure: { tone: 'failure', icon: 'enchant-rune', titleKey: 'hudChrome.kal7.results.enhancementFailed' },
};
const trainingLooks: Readonly<Record<string, Look>> = {
  success: { tone: 'success', icon: 'check', titleKey: 'hudChrome.kal7.results.solitudeSuccess' },
  'critical-failure': {
    tone: 'danger',
    icon: 'enchant-rune',
    titleKey: 'hudChrome.kal7.results.solitudeCriticalFailed',
  },
  failure: { tone: 'failure', icon: 'enchant-rune', titleKey: 'hudChrome.kal7.results.solitudeFailed' },
};

const great: Pick<Look, 'tone' | 'icon'> = { tone: 'great', icon: 'crown' };

function summonCard(event: Extract<WorldEvent, { type: 'kal7CollectionResult' }>): Kal7ResultCard {
  const { collection, collectionId, grade = 0, batchCount = 1, gradeCounts } = event;
  return {
    kind: 'collection',
    ...(grade >= GREAT_GRADE ? great : { tone: 'success', icon: 'check' }),
    titleKey: `hudChrome.kal7.results.${collection === 'spirit' ? 'spirit' : 'mount'}Summoned`,
    detailKey: `hudChrome.kal7.results.collection${batchCount > 1 ? 'Batch' : ''}Reveal`,
    collection,
    collectionId,
    grade,
    batchCount,
    gradeCounts,
  };
}

function fusionCard(event: Extract<WorldEvent, { type: 'kal7CombinationResult' }>): Kal7ResultCard {
  const { collection, collectionId, sourceGrade, grade = sourceGrade, outcome } = event;
  const { batchCount = 1, successCount, failureCount } = event;
  return {
    kind: 'combination',
    ...(outcome === 'success' ? great : { tone: 'failure', icon: 'enchant-rune' }),
    titleKey: `hudChrome.kal7.results.combination${outcome === 'success' ? 'Success' : 'Failed'}`,
    detailKey: `hudChrome.kal7.results.${batchCount > 1 ? 'combinationBatch' : 'collection'}Reveal`,
    collection,
    collectionId,
    grade,
    batchCount,
    successCount,
    failureCount,
  };
}

export function kal7ResultCard(event: WorldEvent): Kal7ResultCard | null {
  switch (event.type) {
    case 'kal7EnhancementResult': {
      if (event.outcome === 'denied') return null;
      const { itemId, previousLevel, targetLevel, level, chanceBps } = event;
      const look = enhancementLooks[event.outcome] ?? enhancementLooks.failure;
      const detailKey = 'hudChrome.kal7.results.enhancementDetail';
      return { kind: 'enhancement', ...look, detailKey, itemId, previousLevel, targetLevel, level, chanceBps };
    }
    case 'kal7CollectionResult':
      return summonCard(event);
    case 'kal7CombinationResult':
      return fusionCard(event);
    case 'kal7SolitudeTrainingResult': {
      const { branchId, previousLevel, level, chanceBps } = event;
      const look = trainingLooks[event.outcome] ?? trainingLooks.failure;
      const detailKey = 'hudChrome.kal7.results.solitudeDetail';
      return { kind: 'training', ...look, detailKey, branchId, previousLevel, level, chanceBps };
    }
    case 'questDone':
      return {
        kind: 'mission',
        tone: 'success',
        icon: 'questlog',
        titleKey: 'hudChrome.kal7.results.missionComplete',
        detailKey: 'hudChrome.kal7.results.missionDetail',
        questId: event.questId,
      };
    case 'delveComplete':
    case 'delveFailed': {
      const detailKey = 'hudChrome.kal7.results.verdictDetail';
      return event.type === 'delveComplete'
        ? { kind: 'mission', ...great, titleKey: 'hudChrome.kal7.results.battleVictory', detailKey }
        : {
            kind: 'mission',
            tone: 'failure',
            icon: 'skull',
            titleKey: 'hudChrome.kal7.results.missionFailed',
            detailKey,
          };
    }
    default:
      return null;
  }
}

const whole = (count = 0): string => formatNumber(count);
const nameOf = ({ collection, collectionId, titleKey }: Kal7ResultCard): string => {
  if (!collectionId) return translate(titleKey);
  return collection === 'spirit' ? kal7SpiritName(collectionId) : kal7MountName(collectionId);
};

/** Enhancing counts its chances on a scale of 100,000, all else in basis points. */
const ENHANCING_PERCENT = 1000;
const CERTAIN = 10_000;

export function kal7ResultDetail(card: Kal7ResultCard): string {
  const { kind, detailKey, level, chanceBps = 0 } = card;
  switch (kind) {
    case 'enhancement':
      return translate(detailKey, {
        target: whole(card.targetLevel),
        level: whole(level),
        chance: formatNumber(chanceBps / ENHANCING_PERCENT, { maximumFractionDigits: 1 }),
      });
    case 'collection':
    case 'combination': {
      const distribution = (card.gradeCounts ?? []).flatMap((count, index) =>
        count > 0
          ? translate('hudChrome.kal7.results.gradeDistributionEntry', { grade: whole(index + 1), count: whole(count) })
          : [],
      );
      return translate(detailKey, {
        name: nameOf(card),
        distribution: distribution.join(' · '),
        count: whole(card.batchCount ?? 1),
        grade: whole(card.grade),
        successes: whole(card.successCount),
        failures: whole(card.failureCount),
      });
    }
    case 'training':
      return translate(detailKey, {
        branch: card.branchId ?? '',
        previous: whole(card.previousLevel),
        level: whole(level),
        chance: formatNumber(chanceBps / CERTAIN, { style: 'percent', maximumFractionDigits: 2 }),
      });
    case 'mission': {
      const { questId } = card;
      return translate(detailKey, questId ? { quest: kal7QuestTitle(questId) } : undefined);
    }
  }
}
