import type { Point } from '../shared/geometry';

export interface WorldBossDef {
  mobId: string;
  pos: Point;
  firstAfterSeconds: number;
  intervalSeconds: number;
}

/** One whose template isn't in the world yet simply doesn't come. */
export const worldBossList: readonly WorldBossDef[] = [
  { mobId: 'thunzharr_waking_peak', pos: { x: 125, z: 778 }, firstAfterSeconds: 3600, intervalSeconds: 14400 },
];
