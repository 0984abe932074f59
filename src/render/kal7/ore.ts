// Veins have the colour of their metal, and are darker where darksteel runs through them.
import { kal7GatherReward } from '../../game/content/kal7/arc/gathering';
import type { Kal7MaterialKey } from '../../game/content/kal7/materials';

const PLAIN = 0xffffff;
const DARKSTEEL = 0x6c5a94;
const metals: Partial<Record<Kal7MaterialKey, number>> = {
  metalCommon: 0xf0e4d0,
  metalUncommon: 0xa8e098,
  metalRare: 0x90c8ff,
  metalEpic: 0xd8a0ff,
  metalLegendary: 0xffb070,
  metalMythic: 0xffe678,
};

export function kal7NodeTint(nodeId: string): number {
  const reward = kal7GatherReward(nodeId);
  if (reward?.kind !== 'ore') return PLAIN;
  return reward.darksteel ? DARKSTEEL : (metals[reward.material] ?? PLAIN);
}
