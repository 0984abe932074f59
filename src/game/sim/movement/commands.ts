import { flag, nullable, number, optional, shape } from '../world/checks';
import { command } from '../world/command';
import { setMoveInput } from './playerMotion';

export const moveInput = shape({
  forward: flag,
  back: flag,
  turnLeft: flag,
  turnRight: flag,
  strafeLeft: flag,
  strafeRight: flag,
  jump: flag,
  dive: flag,
  surface: flag,
  swimSteer: optional(number),
});

export const movementCommands = {
  /** The keys that are held, and the facing if the mouse sets it. Online they travel in a frame of their own. */
  setMoveInput: command(
    [
      ['input', moveInput],
      ['facing', nullable(number)],
    ],
    setMoveInput,
    { wire: null },
  ),
};
