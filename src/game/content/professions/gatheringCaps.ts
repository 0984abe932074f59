/*
 * Caps by gathering profession; quoteToolRecharge also uses the keys to validate requests.
 */
import { PROFICIENCY_CAP } from '../items/materials';
import { FISHING_CAP } from './angling';

export const GATHERING_CAPS: Readonly<Record<string, number>> = {
  mining: PROFICIENCY_CAP,
  logging: PROFICIENCY_CAP,
  herbalism: PROFICIENCY_CAP,
  fishing: FISHING_CAP,
};
