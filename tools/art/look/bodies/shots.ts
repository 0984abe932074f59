import type { WornArmor } from '../../../../src/game/content/models/bodyParts';

export interface Shot {
  key: string;
  label?: string;
  color?: number;
  skin?: number;
  /** Item ids of the main and the off hand. */
  held?: (string | null)[];
  stowed?: boolean;
  weaponSkin?: string;
  night?: boolean;
  app?: object;
  worn?: WornArmor;
  clip?: string;
  /** Share of the clip. */
  time?: number;
  yaw?: number;
  /** Metres from the bottom to the top of the picture. */
  tall?: number;
  face?: boolean;
  outline?: boolean;
}

export interface Sheet {
  columns: number;
  cell: readonly [width: number, height: number];
  shots: Shot[];
}
