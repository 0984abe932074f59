/*
 * Pairs two castle plans with a set of colours each, and wraps the resulting builds as features.
 * All the building is left to buildCastle, which tells the two apart by the name, plan and look
 * given here.
 */
import { drakelandsCastle } from '../../../game/content/castles/drakelandsCastle';
import { lastKeep } from '../../../game/content/castles/lastKeep';
import type { Steps } from '../../../game/content/shared/steps';
import type { FeatureBuilder } from '../biomeFeatures';
import { buildCastle, type CastleLook } from '../castles/buildCastle';
import type { ZoneFeature } from '../zoneFeature';

const SANDSTONE: CastleLook = {
  stone: 0xa89880,
  trim: 0x62524a,
  stain: 0xd8c0a0,
  roof: 0x8c2a20,
  cloth: 0xa02420,
  emblem: 0xe0b04a,
};
/**
 * The roof is the same as in SANDSTONE; the other five colours differ.
 */
const BASALT: CastleLook = {
  stone: 0x787880,
  trim: 0x9c8878,
  stain: 0x9c9494,
  roof: 0x8c2a20,
  cloth: 0x241e22,
  emblem: 0xe8602a,
};

export const buildCastleFeatures = (): Steps<ZoneFeature> => buildCastle('castle-features', lastKeep, SANDSTONE);
export const buildBulwarkFeatures = (): Steps<ZoneFeature> => buildCastle('bulwark-features', drakelandsCastle, BASALT);

/**
 * Just a build and no list of models.
 */
export const lastKeepStone: FeatureBuilder = { build: buildCastleFeatures };
export const bulwarkStone: FeatureBuilder = { build: buildBulwarkFeatures };
