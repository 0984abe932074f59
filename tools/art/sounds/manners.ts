// How creatures and people use their throats.

import type { voiceTakes } from '../../../src/game/audio/clips';
import type { CurvePoint } from './kit/sound';

export type VoiceKind = keyof typeof voiceTakes;

interface Manner {
  seconds: number;
  /** 0 growls, 1 cries. */
  share: number;
  rough: number;
  /** How much the loudness shivers. */
  shake: number;
  /** Curves, from 0 to 1 over the length. */
  pitch: CurvePoint[];
  loudness: CurvePoint[];
  jaw: CurvePoint[];
}

// biome-ignore format: a table
export const manners: Record<VoiceKind, Manner> = {
  aggro: {
    seconds: 1, share: 0, rough: 1, shake: 0.5,
    pitch: [[0, 0.8], [0.35, 1.07], [0.65, 0.98], [1, 0.74]],
    loudness: [[0, 0], [0.1, 0.7], [0.42, 1], [0.75, 0.7], [1, 0]],
    jaw: [[0, 0.25], [0.4, 0.65], [1, 0.3]],
  },
  attack: {
    seconds: 0.3, share: 0.25, rough: 1.1, shake: 0.2,
    pitch: [[0, 0.95], [0.25, 1.3], [1, 0.8]],
    loudness: [[0, 0], [0.1, 1], [0.55, 0.8], [1, 0]],
    jaw: [[0, 0.4], [0.3, 1.1], [1, 0.3]],
  },
  hurt: {
    seconds: 0.26, share: 1, rough: 0.25, shake: 0.1,
    pitch: [[0, 0.85], [0.15, 1.12], [0.5, 0.9], [1, 0.6]],
    loudness: [[0, 0], [0.1, 1], [0.5, 0.7], [1, 0]],
    jaw: [[0, 0.4], [0.2, 1], [1, 0.3]],
  },
  death: {
    // a cry, a gap, a sinking second one; a single long fall would be a slide whistle
    seconds: 0.85, share: 0.8, rough: 0.5, shake: 0.15,
    pitch: [[0, 0.8], [0.06, 1.1], [0.22, 0.75], [0.3, 0.62], [0.42, 0.66], [1, 0.36]],
    loudness: [[0, 0], [0.04, 1], [0.18, 0.8], [0.27, 0.1], [0.4, 0.5], [1, 0]],
    jaw: [[0, 0.4], [0.08, 1], [0.3, 0.3], [0.42, 0.5], [1, 0.2]],
  },
  idle: {
    seconds: 0.7, share: 0, rough: 0.8, shake: 0.5,
    pitch: [[0, 0.75], [0.3, 0.85], [1, 0.65]],
    loudness: [[0, 0], [0.3, 1], [1, 0]],
    jaw: [[0, 0.15], [1, 0.15]],
  },
};

/** People: the pitch leaps up and sinks, and the mouth is wide open while it is high. */
// biome-ignore format: a table
export const shouts: Record<VoiceKind, Manner> = {
  aggro: {
    seconds: 0.75, share: 1, rough: 0.7, shake: 0.25,
    pitch: [[0, 0.72], [0.25, 1.1], [0.7, 1.05], [1, 0.7]],
    loudness: [[0, 0], [0.2, 1], [0.7, 0.9], [1, 0]],
    jaw: [[0, 0.4], [0.25, 1.2], [0.75, 1.1], [1, 0.4]],
  },
  attack: {
    seconds: 0.34, share: 0.95, rough: 0.6, shake: 0.2,
    pitch: [[0, 0.8], [0.25, 1.15], [1, 0.7]],
    loudness: [[0, 0], [0.15, 1], [0.6, 0.8], [1, 0]],
    jaw: [[0, 0.5], [0.3, 1.2], [1, 0.4]],
  },
  hurt: {
    seconds: 0.3, share: 1, rough: 0.6, shake: 0.2,
    pitch: [[0, 0.78], [0.3, 1.15], [0.55, 1], [1, 0.65]],
    loudness: [[0, 0], [0.2, 1], [0.6, 0.75], [1, 0]],
    jaw: [[0, 0.4], [0.3, 1.15], [0.7, 0.9], [1, 0.3]],
  },
  death: {
    seconds: 0.7, share: 1.15, rough: 1, shake: 0.3,
    pitch: [[0, 0.75], [0.3, 1.2], [0.5, 1.1], [1, 0.6]],
    loudness: [[0, 0], [0.25, 1], [0.6, 0.8], [1, 0]],
    jaw: [[0, 0.5], [0.3, 1.25], [0.7, 1.1], [1, 0.3]],
  },
  idle: {
    // says something into the beard
    seconds: 0.5, share: 0, rough: 0.4, shake: 0.7,
    pitch: [[0, 0.95], [0.3, 1.12], [0.6, 0.95], [1, 0.8]],
    loudness: [[0, 0], [0.15, 1], [0.7, 0.8], [1, 0]],
    jaw: [[0, 0.1], [0.3, 0.5], [0.5, 0.15], [0.75, 0.4], [1, 0.1]],
  },
};
