import type { Point } from '../shared/geometry';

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
