// The creatures that lend their shape to a spell.

/** Yards high at scale 1, and how fast its clips run. */
export const SPIRIT_MODELS = {
  wolf: { file: 'wolf', height: 1.15, tempo: 1.15 },
  bear: { file: 'bear_form', height: 2.5, tempo: 0.85 },
  raptor: { file: 'velociraptor', height: 1.7, tempo: 1.3 },
  stag: { file: 'stag', height: 2, tempo: 0.95 },
  fox: { file: 'fox', height: 0.8, tempo: 1.25 },
  bull: { file: 'bull', height: 2.2, tempo: 1 },
  sheep: { file: 'alpaca', height: 1.1, tempo: 0.9 },
  hawk: { file: 'dragonevolved', height: 1.4, tempo: 1.1 },
  demon: { file: 'demon', height: 1, tempo: 0.9 },
  voidwalker: { file: 'demonalt', height: 2.4, tempo: 0.7 },
  ghost: { file: 'ghost', height: 1.6, tempo: 0.6 },
  spider: { file: 'spider', height: 0.9, tempo: 1.1 },
  boar: { file: 'wild_boar', height: 1, tempo: 1.1 },
};

export type SpiritModel = keyof typeof SPIRIT_MODELS;
