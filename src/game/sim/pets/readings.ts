import type { Viewer } from '../world/viewer';

export const petReadings = {
  petSpecialCommandsSupported: (_: Viewer) => true,
};
