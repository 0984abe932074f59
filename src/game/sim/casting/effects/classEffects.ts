// Kinds that only one class has: its kit carries them out.
import type { AbilityEffectKind } from '../../../content/abilities/effect';
import { castOverbloom } from '../../classes/druid';
import { placeFrostjawTrap } from '../../classes/groundTraps';
import { applyPackRally } from '../../classes/hunter';
import { applyGroupTemporalEcho, castRewind, markTemporalEcho, triggerPerfectMoment } from '../../classes/mageArcane';
import { castTemporalHourglass } from '../../classes/mageHourglass';
import { launchFrozenOrb } from '../../classes/mageOrb';
import { ascend, grantDevotion } from '../../classes/paladinAscension';
import { startValkyrsCalling, startVeilboundMarch } from '../../classes/paladinMarches';
import { healUnderDome, lightBeacon, markForVerdict } from '../../classes/paladinRites';
import { createSoulwell } from '../../classes/soulwell';
import { gainSoulFragments, placeOrRecallUmbralAnchor } from '../../classes/warlock';
import { applyRuinousBrand, claimForDuskfire, conflagrateImmolate } from '../../classes/warlockDestruction';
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
