// What the codex shows, worked out by the same rule that decides whether a collection strengthens its owner.
import { kal7ClassById } from '../../../game/content/kal7/classes';
import {
  type Kal7CodexCollection,
  type Kal7ExpandedRequirement,
  kal7CodexCollections,
  kal7CodexUnlockLevel,
} from '../../../game/content/kal7/collections/codex';
import { type Kal7MaterialKey, kal7MaterialLabelKey } from '../../../game/content/kal7/materials';
import { hasTranslation, translate } from '../../../game/language/translate';
import type { Kal7ProfilePayload } from '../../../game/sim/kal7/payload';
import { codexCollectionProgress } from '../../../game/sim/kal7/stats/collections';
import { kal7SlotKeys, kal7SlotLabel } from '../character/equipmentView';
import { kal7MountName, kal7SpiritName } from '../sanctuaries/collectibleNames';
import '../../../game/language/en/kal7/codex';
import '../../../game/language/en/kal7/names';
import '../../../game/language/en/kal7/stats';

interface Progress {
  readonly id: string;
  readonly current: number;
  readonly required: number;
  readonly owned: number;
  readonly complete: boolean;
  readonly canRegister: boolean;
}
export type Kal7CodexRequirementView = Progress &
  (
    | { readonly kind: 'material'; readonly materialKey: Kal7MaterialKey }
    | { readonly kind: 'equipment'; readonly itemId: number; readonly classId: number; readonly equipSlot: number }
    | { readonly kind: 'mount' | 'spirit' }
  );

export interface Kal7CodexCollectionView
  extends Pick<
    Kal7CodexCollection,
    'id' | 'titleKey' | 'descriptionKey' | 'registration' | 'requiredLevel' | 'bonuses'
  > {
  readonly unlocked: boolean;
  readonly completed: boolean;
  readonly current: number;
  readonly required: number;
  readonly requirements: readonly Kal7CodexRequirementView[];
  readonly canRegisterAll: boolean;
}

export interface Kal7CodexView {
  readonly unlocked: boolean;
  readonly unlockLevel: number;
  readonly classId: number;
  readonly completed: number;
  readonly total: number;
  readonly collections: readonly Kal7CodexCollectionView[];
}

type State = Partial<Kal7ProfilePayload> & Pick<Kal7ProfilePayload, 'classId'>;

function requirementView(
  requirement: Kal7ExpandedRequirement,
  progress: Pick<Progress, 'current' | 'required' | 'complete'>,
  unlocked: boolean,
  state: State,
): Kal7CodexRequirementView {
  const { id } = requirement;
  const common = { id, ...progress, owned: progress.current, canRegister: false };
  switch (requirement.kind) {
    case 'material': {
      const { materialKey } = requirement;
      const owned = state.kal7Materials?.[materialKey] ?? 0;
      const canRegister = unlocked && !progress.complete && owned > 0;
      return { ...common, kind: 'material', materialKey, owned, canRegister };
    }
    case 'equipment': {
      const { itemId, classId, equipSlot } = requirement;
      return { ...common, kind: 'equipment', itemId, classId, equipSlot };
    }
    default:
      return { ...common, kind: requirement.kind };
  }
}

export function kal7CodexView(state: State): Kal7CodexView {
  const { classId, playerLevel: level = 1 } = state;
  const context = { ...state, level, rewardItems: state.kal7ArcRewards?.items };
  const collections = kal7CodexCollections.map((collection): Kal7CodexCollectionView => {
    const { id, titleKey, descriptionKey, registration, requiredLevel, bonuses } = collection;
    const { unlocked, completed, current, required, ...progress } = codexCollectionProgress(id, context);
    const requirements = progress.requirements.map(({ requirement, ...counts }) =>
      requirementView(requirement, counts, unlocked, state),
    );
    const isCovered = requirements.every(
      (row) => row.kind === 'material' && row.owned >= Math.max(0, row.required - row.current),
    );
    return {
      id,
      titleKey,
      descriptionKey,
      registration,
      requiredLevel,
      bonuses,
      unlocked,
      completed,
      current,
      required,
      requirements,
      canRegisterAll: registration === 'manual' && unlocked && !completed && isCovered,
    };
  });
  return {
    unlocked: level >= kal7CodexUnlockLevel,
    unlockLevel: kal7CodexUnlockLevel,
    classId,
    completed: collections.filter(({ completed }) => completed).length,
    total: collections.length,
    collections,
  };
}

export function kal7CodexRequirementLabel(requirement: Kal7CodexRequirementView): string {
  switch (requirement.kind) {
    case 'material':
      return translate(kal7MaterialLabelKey(requirement.materialKey));
    case 'equipment': {
      const { classId, equipSlot } = requirement;
      const classKey = `classes.${kal7ClassById(classId)?.key}`;
      return translate('hudChrome.kal7.codex.classEquipmentRequirement', {
        className: hasTranslation(classKey) ? translate(classKey) : String(classId),
        slot: kal7SlotKeys[equipSlot - 1] ? kal7SlotLabel(equipSlot) : translate('hudChrome.kal7.stats.unknown'),
      });
    }
    case 'mount':
      return kal7MountName(requirement.id);
    default:
      return kal7SpiritName(requirement.id);
  }
}
