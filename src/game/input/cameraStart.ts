/** How the camera hangs behind a character who has just come, or behind whom it is put back: radians, yards. */
export const CAMERA_START = { pitch: 0.24, distance: 7.5 };
