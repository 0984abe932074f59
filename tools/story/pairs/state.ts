// What one may be in the midst of.
import type { PlayerClass } from '../../../src/game/content/shared/constants';
import type { Point } from '../../../src/game/content/shared/geometry';
import type { Pair } from './pairing';

export type Spot = Point & { facing?: number };

export interface State {
  /** As a player does it, or as it befalls him. */
  begin(pair: Pair): unknown;
  holds(pair: Pair): boolean;
  /** Where it is done, if not just anywhere. */
  place?: Spot | (() => Spot);
  /** Seconds until it holds. */
  takes?: number;
  /** It comes over him, whether he may or not: nobody refuses it with a sentence. */
  befalls?: boolean;
  /** Nobody does it in the other one. */
  game?: 'classic' | 'kal7';
  /** Nobody else can. */
  cls?: PlayerClass;
  /** It takes a party, which his friend leads. */
  grouped?: boolean;
  /** His friend comes along, if they are a party. */
  shared?: boolean;
  /** The same press gets him out again. */
  toggle?: string;
}

export const casting = ({ unit }: Pair, ability: string): boolean => unit.castingAbility === ability;
