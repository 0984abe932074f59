import { audioEngine } from '../../game/audio/audioEngine';
import { soundEffects } from '../../game/audio/soundEffects';
import { isNation } from '../../game/content/contests/crests';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import { distXZ, type Point } from '../../game/content/shared/geometry';
import { formatMoney, formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { Reactions } from '../hud/events/reaction';

const CUP_COLOR = 'var(--chat-system)';
/** Yards from which a match is heard and cheered. */
const EARSHOT = 95;
const LAST_SECONDS = 5;
const EYE_LEVEL = 3; // yards above the turf

const nationName = (id: string) => (isNation(id) ? translate(`hudChrome.vcup.nation.${id}`) : id);
const hears = ({ player }: GameWorld, at: Point) => distXZ(player.pos, at) < EARSHOT;

/** It is computed at full scale, so at these gains it is as loud as what is recorded. */
const roar = ({ x, z }: Point, gain: number) =>
  audioEngine.playAt('vcup_crowd_roar', x, SOWFIELD.height + EYE_LEVEL, z, { gain, jitter: false });

/** What is said and heard of the ball game and of the Card Master's table. */
export const cupReactions = {
  vcupQueued({ bracket, position }, { hud }) {
    const label = translate('hudChrome.vcup.bracketLabel', { n: bracket });
    hud.log(translate('hudChrome.vcup.queuedLog', { bracket: label, position }), CUP_COLOR);
  },
  vcupFound({ nationA, nationB }, { hud }) {
    soundEffects.readyCheck();
    for (const name of ['valecup', 'cardDuel', 'questDialog'] as const) hud.loadedWindow(name)?.close();
    hud.closeOtherWindows();
    const versus = `${nationName(nationA)} ${translate('hudChrome.vcup.briefing.vs')} ${nationName(nationB)}`;
    hud.showBanner(translate('hudChrome.vcup.found'), [versus]);
  },
  vcupCountdown({ seconds, x, z }, { banners, world }) {
    if (seconds > LAST_SECONDS || !hears(world, { x, z })) return;
    soundEffects.duelCountdownTick();
    banners.show(formatNumber(seconds), { atOnce: Boolean(world.cupInfo?.match) });
  },
  vcupKickoff({ x, z }, { hud, world }) {
    if (!hears(world, { x, z })) return;
    soundEffects.vcupKickoff();
    hud.showBanner(translate('hudChrome.vcup.kickoff'));
  },
  vcupGoal({ scorerName, team, scoreA, scoreB, nationA, nationB, x, z }, { hud, world }) {
    if (!hears(world, { x, z })) return;
    audioEngine.goalHorn();
    roar({ x, z }, 0.18);
    const nation = nationName(team === 'A' ? nationA : nationB);
    const score = { nationA: nationName(nationA), nationB: nationName(nationB), scoreA, scoreB };
    hud.showBanner(translate('hudChrome.vcup.goalBanner'), [translate('hudChrome.vcup.goalScore', score)]);
    const line = scorerName
      ? translate('hudChrome.vcup.goalLog', { scorer: scorerName, nation })
      : translate('hudChrome.vcup.goalLogNobody', { nation });
    hud.log(line, CUP_COLOR, { plain: true });
  },
  vcupEnd({ scoreA, scoreB, nationA, nationB, x, z }, { hud, world }) {
    if (!hears(world, { x, z })) return;
    soundEffects.vcupKickoff();
    roar({ x, z }, 0.2);
    const score = { nationA: nationName(nationA), nationB: nationName(nationB), scoreA, scoreB };
    hud.log(translate('hudChrome.vcup.goalScore', score), CUP_COLOR);
  },
  vcupResult({ won, draw }, { hud }) {
    if (won) soundEffects.achievement();
    else if (!draw) soundEffects.arenaLoss();
    const over = translate('hudChrome.vcup.phaseOver');
    hud.showBanner(over, [translate(`hudChrome.vcup.${draw ? 'draw' : won ? 'won' : 'lost'}`)]);
  },
  vcupBetSettled({ outcome, stake, payout }, { hud }) {
    if (outcome !== 'lost') soundEffects.coin();
    const amount = formatMoney(outcome === 'lost' ? stake : payout);
    hud.log(translate(`hudChrome.vcup.bet.${outcome}`, { amount }), CUP_COLOR);
  },
  // The table itself shows who sits there, what lies on it and who has won.
  cardDuelMatchStart: () => soundEffects.cardShuffle(),
  cardPlayed: () => soundEffects.cardPlay(),
  cardRoundResolved({ outcome, reshuffled }) {
    soundEffects.cardReveal();
    if (outcome === 'push') soundEffects.cardRoundPush();
    if (reshuffled) soundEffects.cardShuffle();
  },
  cardDuelMatchEnd({ won }) {
    if (won) soundEffects.achievement();
    else soundEffects.arenaLoss();
  },
} satisfies Partial<Reactions>;
