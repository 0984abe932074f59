import { command } from '../world/command';
import { toggleMounted } from './mounts';
import { cancelMountRace, startMountRace } from './race';

export const ridingCommands = {
  toggleMounted: command([], toggleMounted),
  startMountRace: command([], startMountRace),
  cancelMountRace: command([], cancelMountRace, { quiet: true }),
};
