/** How far Tab finds an enemy, in yards. */
export const TAB_RANGE = 40;
/** Radians to either side of where the player looks. Who is after him is found wherever he stands. */
export const TAB_HALF_ANGLE = Math.PI / 2;
