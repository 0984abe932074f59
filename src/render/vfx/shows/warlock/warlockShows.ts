import { DrainBeams } from '../drainBeams';
import type { Troupe } from '../show';
import { abyssalRift } from './abyssalRift';
import { necromancyArmyPortalFx } from './armyPortal';
import { AfflictionFamiliar } from './familiar';
import { WarlockMeteorFx } from './felMeteors';
import { burningPactMarkers, fateThreadMarkers } from './markers';
import { deathEchoes, desecration, lichHeart, soulTravel } from './necromancy';
import { NeedleOfFateVfx } from './needleOfFate';
import { SentenceVfx } from './sentence';
import { umbralAnchor } from './umbralAnchor';

const warlockShows: Troupe = (stage) => [
  new WarlockMeteorFx(stage),
  new NeedleOfFateVfx(stage),
  new SentenceVfx(stage),
  new AfflictionFamiliar(stage),
  new DrainBeams(stage, 'drain_life', { color: 0x2fd028, accent: 0xb8ff5a, mote: 'magicWisp' }),
  ...[burningPactMarkers, fateThreadMarkers, umbralAnchor, abyssalRift].map((show) => show(stage)),
  ...[necromancyArmyPortalFx, deathEchoes, desecration, lichHeart, soulTravel].map((show) => show(stage)),
];
export default warlockShows;
