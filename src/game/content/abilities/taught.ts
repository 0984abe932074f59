import type { AbilityDef } from './ability';

/** Nobody is handed a button that could never be pressed. */
export const isTaught = ({ hiddenFromPlayer }: AbilityDef): boolean => !hiddenFromPlayer;
