// Two blows for each kind of four-legged beast, which one can tell from any other's by their outline. They touch at
// `BLOW_SHARE` of their time.
import { CLAWED } from './clawed';
import { HORNED } from './horned';
import { SCALED } from './scaled';

export const BLOWS = { ...CLAWED, ...HORNED, ...SCALED };

export type Strikes = keyof typeof BLOWS;
