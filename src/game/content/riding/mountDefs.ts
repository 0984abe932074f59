import { own } from '../shared/records';

export interface MountDef {
  key: string;
  name: string;
  /** Of the body and of its saddle, in yards. */
  height: number;
  seat: number;
}

const mount = (key: string, name: string, height: number, seat: number): MountDef => ({ key, name, height, seat });

/** All run equally fast: a mount is chosen for its looks. */
export const mountList: readonly MountDef[] = [
  mount('valorsteed', 'Valorsteed', 2.2, 1.5),
  mount('grag_bear', 'Goliath Grag-Bear', 2, 1.45),
  mount('drakemaw_raptor', 'Drakemaw Raptor', 2.2, 1.4),
  mount('thunderstrut_gobbler', 'Thunderstrut the Grand Gobbler', 2.1, 1.35),
  mount('stormfeather_griffin', 'Sky-Reach Stormfeather', 2.3, 1.5),
  mount('shadowjump_toad', 'Kama-Kage the Shadow-Jump Toad', 1.6, 1.2),
  mount('stalkglider_snail', 'Moss-Shell Stalk-Glider', 2, 1.5),
  mount('terrorspark_groundshaker', 'Terrorspark Groundshaker', 2, 1.4),
  mount('aether_hover_cycle', 'Aether-Jouster Hover-Cycle', 1.5, 1),
];

const mountDefs = Object.fromEntries(mountList.map((def) => [def.key, def]));

export function mountDefOf(key: string): MountDef | undefined {
  return own(mountDefs, key);
}

/** How high a rider's hips are above his soles when he stands, in yards. */
export const RIDER_HIP_HEIGHT = 0.93;
export const LESSON_MOUNT = 'valorsteed';
