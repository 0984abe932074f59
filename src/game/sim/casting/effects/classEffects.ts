// Kinds that only one class has: its kit carries them out.

import type { AbilityEffectKind } from '../../../content/abilities/effect';
import { placeFrostjawTrap } from '../../classes/groundTraps';
import { castOverbloom } from '../../classes/kits/druid';
import { applyPackRally } from '../../classes/kits/hunter';
import { packCommand, summonStampede, unleashBeast } from '../../classes/kits/hunterPack';
import { shrapnelCharge, startBloodhookCharge } from '../../classes/kits/hunterSurvival';
import {
  applyGroupTemporalEcho,
  castRewind,
  markTemporalEcho,
  triggerPerfectMoment,
} from '../../classes/kits/mageArcane';
import { castTemporalHourglass } from '../../classes/kits/mageHourglass';
import { launchFrozenOrb } from '../../classes/kits/mageOrb';
import { ascend, grantDevotion } from '../../classes/kits/paladinAscension';
import { startValkyrsCalling, startVeilboundMarch } from '../../classes/kits/paladinMarches';
import { healUnderDome, lightBeacon, markForVerdict } from '../../classes/kits/paladinRites';
import { createSoulwell } from '../../classes/kits/soulwell';
import { placeOrRecallUmbralAnchor } from '../../classes/kits/warlock';
import {
  bindCursedAccomplice,
  castCoven,
  castEvilEye,
  castLitany,
  hexWithViolence,
  possessEvilEye,
  signCruelPact,
  sufferVicariously,
} from '../../classes/kits/warlockAffliction';
import {
  commandUndead,
  empowerUndeadArmy,
  raiseArmyOfTheDead,
  reapingCommand,
  sacrificeWeakestUndead,
  summonUndead,
} from '../../classes/kits/warlockArmy';
import { summonPyreColossus } from '../../classes/kits/warlockColossus';
import { applyRuinousBrand, claimForDuskfire, conflagrateImmolate } from '../../classes/kits/warlockDestruction';
import { invokeHourOfJudgment, pronounceSentence, threadNeedle } from '../../classes/kits/warlockSentence';
import { castOssuaryMark, gainSoulFragments } from '../../classes/kits/warlockSouls';
import type { EffectTable } from '../cast';
import { placeAura } from './steps';

export const classEffects = {
  divineAscension: ascend,
  grantDevotion,
  sunGodVerdict: markForVerdict,
  paladinAegis: healUnderDome,
  beaconOfLight: lightBeacon,
  veilboundMarch: startVeilboundMarch,
  valkyrsCalling: startValkyrsCalling,
  frostjawTrap: placeFrostjawTrap,
  hunterPackRally: applyPackRally,
  packCommand,
  unleashBeast,
  hunterStampede: summonStampede,
  hunterBloodhook: startBloodhookCharge,
  hunterShrapnel: shrapnelCharge,
  frozenOrb: launchFrozenOrb,
  rewind: castRewind,
  temporalEcho: markTemporalEcho,
  massTemporalEcho: applyGroupTemporalEcho,
  temporalHourglass: castTemporalHourglass,
  perfectMoment: triggerPerfectMoment,
  destructionConflagrate: conflagrateImmolate,
  ruinousBrand: applyRuinousBrand,
  duskfireClaim: claimForDuskfire,
  summonSoulwell: createSoulwell,
  warlockUmbralAnchor: placeOrRecallUmbralAnchor,
  summonPyreColossus,
  afflictionEvilEye: castEvilEye,
  afflictionNeedle: threadNeedle,
  afflictionSentence: pronounceSentence,
  afflictionAccomplice: bindCursedAccomplice,
  afflictionViolence: hexWithViolence,
  afflictionCruelPact: signCruelPact,
  afflictionCoven: castCoven,
  afflictionVicarious: sufferVicariously,
  afflictionLitany: castLitany,
  afflictionPossession: possessEvilEye,
  afflictionJudgment: invokeHourOfJudgment,
  gainSoulFragments,
  necromancyOssuaryMark: castOssuaryMark,
  summonUndead,
  commandUndead,
  reapingCommand,
  sacrificeUndead: sacrificeWeakestUndead,
  empowerUndeadArmy,
  armyOfDead: raiseArmyOfTheDead,
  druidOverbloom: castOverbloom,
  druidMarrowbreakGuard(ctx, cast, effect) {
    placeAura(ctx, cast, cast.caster, effect, { kind: 'buff_dr', duration: effect.duration, value: effect.value });
  },
} satisfies Partial<EffectTable<AbilityEffectKind>>;
