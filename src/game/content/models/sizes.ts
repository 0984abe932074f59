// Sizes in yards that the rules count on. The models are built to them, never the other way round.

export const TREE_TRUNK_RADIUS = 0.42;
export const TREE_HEIGHT = 7;

export const ROCK_RADIUS = 1.05;
export const ROCK_TOP = 1.1;

export const BENCH_SEAT = 0.45;
export const DOCK_DECK = 1;
export const DOCK_PILES = { x: 1.36, z: [-4.1, -1.35, 1.45, 4.2], radius: 0.14 } as const;
export const STREETLAMP_HEIGHT = 5.4;
export const STREETLAMP_RADIUS = 0.25;
export const STATION_RADIUS = 0.8;
/** One walks through a herb. */
export const GATHER_NODE_RADIUS = { ore: 0.6, wood: 0.35, herb: 0 } as const;
export const GATE_POST = { width: 1.35, height: 5.2, depth: 1.35 } as const;
export const DUNGEON_GATE = { width: 4.2, height: 5.05, depth: 0.7, opening: 2.6, openingHeight: 4.2 } as const;
export const RACE_ARCH = { width: 11, height: 5, depth: 0.8, postRadius: 0.25 } as const;
export const MAILBOX = { width: 1.34, height: 2.6, depth: 1.05 } as const;

export const TOMB = { halfWidth: 1.1, halfDepth: 2.1 } as const;
export const COFFINS = { plain: { ridge: 1.5, eave: 1.2 }, decorated: { ridge: 1.75, eave: 1.35 } } as const;
