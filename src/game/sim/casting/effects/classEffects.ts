// Kinds that only one class has: its kit carries them out.
import type { AbilityEffectKind } from '../../../content/abilities/effect';
import { placeFrostjawTrap } from '../../classes/groundTraps';
import { castOverbloom } from '../../classes/kits/druid';
import { applyPackRally } from '../../classes/kits/hunter';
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
import { gainSoulFragments, placeOrRecallUmbralAnchor } from '../../classes/kits/warlock';
import { applyRuinousBrand, claimForDuskfire, conflagrateImmolate } from '../../classes/kits/warlockDestruction';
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
  gainSoulFragments,
  druidOverbloom: castOverbloom,
  druidMarrowbreakGuard(ctx, cast, effect) {
    placeAura(ctx, cast, cast.caster, effect, { kind: 'buff_dr', duration: effect.duration, value: effect.value });
  },
} satisfies Partial<EffectTable<AbilityEffectKind>>;
