// What the makers of a mount's file and those who draw it agree on.

/** Where the rider sits. */
export const SADDLE_JOINT = 'Socket_Saddle';
/** Yards a second at which the `Run` clip holds the ground: a rider's own pace, so that it plays as it was made. */
export const MOUNT_GALLOP_SPEED = 11.2;
