import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';

export type Kal7TutorialAction =
  | 'equip-item'
  | 'enhance-item'
  | 'resolve-enchantment'
  | 'resolve-blessing'
  | 'craft-item'
  | 'summon-mount'
  | 'equip-spirit'
  | 'combine-spirit'
  | 'portal-travel';

/** A lesson of the campaign that asks for this is done with it. */
export function completeKal7TutorialStep(
  ctx: WorldContext,
  record: PlayerRecord,
  action: Kal7TutorialAction,
  reached?: number,
): void {
  ctx.kal7Campaign?.lessonDone(ctx, record, action, reached);
}
