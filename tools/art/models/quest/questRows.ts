import { questPropModel, usedQuestModel } from '../../../../src/game/content/models/questObjects';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import type { SolidModel } from '../solid/solidModel';

/** Some look different once they have been used. */
export type QuestBuilder = (model: SolidModel, used: boolean) => void;

/** A thing that a quest asks for, and beside it how it looks once it has been used, where it stays. */
export function questRows(itemId: string, build: QuestBuilder): ArtRow[] {
  const after = usedQuestModel(itemId);
  return [
    { ...modelRow(questPropModel(itemId), (model) => build(model, false)), wave: 2 },
    ...(after ? [{ ...modelRow(after, (model) => build(model, true)), wave: 2 }] : []),
  ];
}
