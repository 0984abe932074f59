// The codex: collections that are filled once and strengthen for good.
import { kal7EquipmentRank } from '../gear/ranks';
import type { Kal7MaterialKey } from '../materials';
import type { Kal7StatKey } from '../statuses';
import { kal7Mounts } from './mounts';
import { kal7Spirits } from './spirits';

export type Kal7CodexRequirement =
  | { kind: 'material'; id: string; materialKey: Kal7MaterialKey; requiredCount: number }
  | { kind: 'equipment-rank'; catalogRank: number }
  | { kind: 'mount' | 'spirit'; id: string };

/** What one class needs: a rank's requirement as one for each of its pieces. */
export type Kal7ExpandedRequirement = { id: string; requiredCount: number } & (
  | { kind: 'material'; materialKey: Kal7MaterialKey }
  | { kind: 'equipment'; itemId: number; classId: number; equipSlot: number }
  | { kind: 'mount'; mountId: string }
  | { kind: 'spirit'; spiritId: string }
);

export interface Kal7CodexCollection<Requirement = Kal7CodexRequirement> {
  readonly id: string;
  readonly titleKey: string;
  readonly descriptionKey: string;
  /** `manual`: filled by giving materials away; `automatic`: by what one owns. */
  readonly registration: 'manual' | 'automatic';
  readonly requiredLevel: number;
  readonly requirements: readonly Requirement[];
  readonly bonuses: readonly { readonly stat: Kal7StatKey; readonly amount: number }[];
}

const FIRST_OF_GRADE = 3;

function collection(
  id: string,
  labelName: string,
  row: Omit<Kal7CodexCollection, 'id' | 'titleKey' | 'descriptionKey'>,
): Kal7CodexCollection {
  const label = `hudChrome.kal7.codex.collection.${labelName}`;
  return Object.freeze({ id, titleKey: `${label}.title`, descriptionKey: `${label}.description`, ...row });
}

function firstCommon(kind: 'mount' | 'spirit'): Kal7CodexRequirement[] {
  const table: readonly { id: string; grade: number }[] = kind === 'mount' ? kal7Mounts : kal7Spirits;
  const common = table.filter((row) => row.grade === 1).slice(0, FIRST_OF_GRADE);
  return common.map(({ id }) => ({ kind, id }));
}

export const kal7CodexCollections: readonly Kal7CodexCollection[] = [
  collection('field-notes', 'fieldNotes', {
    registration: 'manual',
    requiredLevel: 12,
    requirements: [{ kind: 'material', id: 'knowledge-fragment', materialKey: 'knowledgeFragment', requiredCount: 25 }],
    bonuses: [{ stat: 'maxHp', amount: 100 }],
  }),
  collection('artisan-records', 'artisanRecords', {
    registration: 'manual',
    requiredLevel: 15,
    requirements: [
      { kind: 'material', id: 'knowledge-tome-common', materialKey: 'knowledgeTomeCommon', requiredCount: 2 },
    ],
    bonuses: [{ stat: 'accuracy', amount: 2 }],
  }),
  collection('rank-two-armory', 'rankTwoArmory', {
    registration: 'automatic',
    requiredLevel: 12,
    requirements: [{ kind: 'equipment-rank', catalogRank: 2 }],
    bonuses: [
      { stat: 'physicalAttack', amount: 2 },
      { stat: 'magicAttack', amount: 2 },
    ],
  }),
  collection('rank-three-armory', 'rankThreeArmory', {
    registration: 'automatic',
    requiredLevel: 25,
    requirements: [{ kind: 'equipment-rank', catalogRank: 3 }],
    bonuses: [
      { stat: 'physicalDefense', amount: 4 },
      { stat: 'magicDefense', amount: 4 },
    ],
  }),
  collection('common-mounts', 'commonMounts', {
    registration: 'automatic',
    requiredLevel: 12,
    requirements: firstCommon('mount'),
    bonuses: [{ stat: 'dodge', amount: 2 }],
  }),
  collection('common-spirits', 'commonSpirits', {
    registration: 'automatic',
    requiredLevel: 12,
    requirements: firstCommon('spirit'),
    bonuses: [{ stat: 'skillDamage', amount: 20 }],
  }),
];

/** At which the codex itself opens, with its first collections. */
export const kal7CodexUnlockLevel = Math.min(...kal7CodexCollections.map(({ requiredLevel }) => requiredLevel));

export function kal7CodexCollectionById(id: string): Kal7CodexCollection | undefined {
  return kal7CodexCollections.find((row) => row.id === id);
}

export function kal7CodexCollectionForClass(
  id: string,
  classId: number,
): Kal7CodexCollection<Kal7ExpandedRequirement> | undefined {
  const found = kal7CodexCollectionById(id);
  return found && { ...found, requirements: found.requirements.flatMap((row) => expand(row, classId)) };
}

function expand(row: Kal7CodexRequirement, classId: number): Kal7ExpandedRequirement[] {
  switch (row.kind) {
    case 'material':
      return [row];
    case 'mount':
      return [{ kind: 'mount', id: row.id, mountId: row.id, requiredCount: 1 }];
    case 'spirit':
      return [{ kind: 'spirit', id: row.id, spiritId: row.id, requiredCount: 1 }];
    case 'equipment-rank':
      return (kal7EquipmentRank(row.catalogRank)?.itemsByClass[classId] ?? []).map((item) => ({
        kind: 'equipment',
        id: item.key,
        itemId: item.itemId,
        classId,
        equipSlot: item.equipSlot,
        requiredCount: 1,
      }));
  }
}
