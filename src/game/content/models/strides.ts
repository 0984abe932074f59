// What those who make a body's clips and those who play them must agree on, where it is not the usual.

/** Where a rider sits. */
export const SADDLE_JOINT = 'Socket_Saddle';
/** Yards a second at which a mount's `Run` holds the ground: a rider's own pace, so that it plays as it was made. */
export const MOUNT_GALLOP_SPEED = 11.2;
/** Metres of the file a second. Drawn eight times as large, he chases at a walk. */
export const WAKING_PEAK_STRIDES = { walk: 0.5, run: 1.3 };
/** Yards of air under the one mount that floats. */
export const HOVER_CYCLE_CLEARANCE = 0.4;
