// What may make a heroic run harder, by the theme of the delve.
import { keyedById } from '../../zones/keyedById';
import type { DelveDef } from './delveDefs';

export interface DelveAffix {
  id: string;
  themes: readonly DelveDef['theme'][];
  /** It helps. None does yet. */
  blessing?: boolean;
  /** Of its square in the tracker, where it has no icon. */
  color: number;
}

/** In the order in which a run draws them. */
export const delveAffixes = keyedById<DelveAffix>({
  bad_air: { themes: ['crypt', 'ruin'], color: 0x9aae4a },
  restless_graves: { themes: ['crypt'], color: 0xb9c4d8 },
  high_water: { themes: ['ruin'], color: 0x3f7d8c },
  belligerent_dead: { themes: ['ruin'], color: 0xb0503c },
  lively_choir: { themes: ['ruin'], color: 0x8e6bc4 },
});
