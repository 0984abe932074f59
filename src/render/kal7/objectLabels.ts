import '../../game/language/en/kal7/quests';
import { type TextKey, translate } from '../../game/language/translate';
import type { Entity } from '../../game/sim/world/entity';

const stageLabels: Readonly<Record<string, TextKey>> = {
  kal7_object_gather_patch: 'hudChrome.kal7.campaign.objective.gather',
  kal7_object_waypoint_crystal: 'hudChrome.kal7.campaign.objective.travel',
  kal7_object_clue_magnifier: 'hudChrome.kal7.campaign.objective.inspect',
  kal7_object_evidence_ledger: 'hudChrome.kal7.campaign.objective.inspect',
  kal7_object_survey_compass: 'hudChrome.kal7.campaign.objective.inspect',
  kal7_object_tracking_map: 'hudChrome.kal7.campaign.objective.inspect',
};

/** A thing of a quest by what is to be done with it. */
export function kal7ObjectLabel({ templateId, objectItemId }: Entity): string | undefined {
  if (templateId.startsWith('kal7_objective_'))
    return translate(stageLabels[objectItemId ?? ''] ?? 'hudChrome.kal7.campaign.objective.interact');
  return objectItemId === 'kal7_object_energy_crystal' ? translate('hudChrome.kal7.energyGatheringSite') : undefined;
}
