import type { MobMechanicBlocks } from '../zones/mob';

/** The rush of the armed dead. They dare it in heroic runs only. */
export const onrush: MobMechanicBlocks['charge'] = {
  minRange: 5,
  maxRange: 30,
  cooldown: 12,
  stunDuration: 0.5,
  name: 'Onrush',
  school: 'physical',
};
