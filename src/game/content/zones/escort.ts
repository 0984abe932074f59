import type { Point } from '../shared/geometry';

/** Of every blow. At their full weight three ambushers would kill him before a lone player had felled the first. */
export const ESCORTED_DAMAGE_SHARE = 0.2;

export interface EscortAmbush {
  /** It is sprung when the escorted reaches the waypoint of this index. */
  atWaypoint: number;
  mobId: string;
  count: number;
  radius?: number;
}

/** Somebody to be seen safely along a route. */
export interface EscortDef {
  id: string;
  npcMobId: string;
  questId: string;
  start: Point;
  waypoints: Point[];
  moveSpeed: number;
  ambushes: EscortAmbush[];
  creditRadius: number;
  respawnSeconds: number;
  startText: string;
  successText: string;
  failText: string;
}
