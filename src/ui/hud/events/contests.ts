import { soundEffects } from '../../../game/audio/soundEffects';
import { translate } from '../../../game/language/translate';
import { battlegroundResultBanner, type ResultTone, teamName } from '../../contests/battleground/fieldModels';
import { resultLines, wordParts, wordPop } from '../../contests/fiestaWords';
import type { Reactions } from './reaction';

/** Of a long countdown only these are called out. */
const LAST_SECONDS = 5;
const CONTEST_COLOR = 'var(--chat-system)';
const RESULT_COLORS: Record<ResultTone, string> = {
  resultWin: 'var(--color-gold-300)',
  resultNotWin: CONTEST_COLOR,
  cause: CONTEST_COLOR,
  bonus: 'var(--color-gold-300)',
};

export const contestReactions = {
  // The question itself follows a reading, and is there again after a reload.
  duelRequest: () => {},
  duelCountdown({ seconds }, { banners }) {
    soundEffects.duelCountdownTick();
    banners.show(String(seconds), { atOnce: true });
  },
  duelStart(_, { hud }) {
    soundEffects.duelStart();
    hud.showBanner(translate('hudChrome.duel.fight'));
  },
  duelEnd({ winnerName, loserName }, { hud, world }) {
    const { player, socialInfo } = world;
    const isDuellist = ({ name }: { name: string }) => name === winnerName || name === loserName;
    // The whole realm hears of it, and two who duel again and again would fill everybody's chat.
    const shunned = [...(socialInfo?.ignored ?? []), ...(socialInfo?.blocked ?? [])];
    if (shunned.some(isDuellist) && !isDuellist(player)) return;
    const names = { winner: winnerName, loser: loserName };
    hud.log(translate('hudChrome.duel.result', names), CONTEST_COLOR);
    if (!isDuellist(player)) return;
    soundEffects.duelEnd();
    hud.showBanner(translate(player.name === winnerName ? 'hudChrome.duel.won' : 'hudChrome.duel.lost'));
  },
  arenaUnqueued: () => {},
  arenaCountdown({ seconds }, { banners }) {
    if (seconds > LAST_SECONDS) return;
    soundEffects.duelCountdownTick();
    banners.show(String(seconds), { atOnce: true });
  },
  arenaStart(_, { hud }) {
    soundEffects.duelStart();
    hud.showBanner(translate('hudChrome.duel.fight'));
  },
  arenaEnd({ won, draw, format, ratingBefore: before, ratingAfter: after }, { hud, world }) {
    if (won) soundEffects.achievement();
    else soundEffects.arenaLoss();
    const rated = format === '1v1' || format === '2v2';
    const fiesta = world.arenaInfo?.match?.fiesta;
    const subtext = rated ? [translate('hudChrome.contest.rating', { before, after })] : fiesta && resultLines(fiesta);
    hud.showBanner(translate(`hudChrome.contest.${draw ? 'draw' : won ? 'won' : 'lost'}`), subtext);
  },
  fiestaWave({ wave, totalWaves: total }, { hud }) {
    soundEffects.fiestaWave();
    hud.showBanner(translate('fiesta.wave', { wave, total }), [translate('fiesta.word.ringclose')]);
  },
  fiestaWord({ flavor, n }) {
    const word = wordParts(flavor, n);
    soundEffects.fiestaWord(word.tier);
    wordPop(word);
  },
  // The popup, the board and the feed read these by themselves.
  bgQueued: () => {},
  bgUnqueued: () => {},
  bgProposed: () => {},
  bgProposalUpdate: () => {},
  bgKill: () => {},
  devuStatus: () => {},
  bgFound({ team }, { hud }) {
    soundEffects.readyCheck();
    hud.closeOtherWindows();
    hud.showBanner(translate('hudChrome.bg.title'), [translate('hudChrome.bg.found', { team: teamName(team) })]);
  },
  bgCountdown({ seconds }, { banners }) {
    if (seconds > LAST_SECONDS) return;
    soundEffects.duelCountdownTick();
    banners.show(String(seconds), { atOnce: true });
  },
  bgStart(_, { hud }) {
    soundEffects.duelStart();
    hud.showBanner(translate('hudChrome.duel.fight'));
  },
  bgFlag({ action, team, byName }, { hud, world }) {
    const text = translate(`hudChrome.bg.flag.${action}`, { player: byName, team: teamName(team) });
    hud.log(text, CONTEST_COLOR, { plain: true });
    if (action === 'dropped') return;
    const isOurs = world.bgInfo?.match?.myTeam === team;
    if (action === 'taken') soundEffects.bgFlagTaken();
    else if (action === 'captured' && !isOurs) soundEffects.bgCapture();
    else soundEffects.fiestaScorePing(action === 'returned' && isOurs);
    if (action !== 'returned') hud.showBanner(text);
  },
  bgEnd(event, { hud }) {
    const { verdict, lines, logLines, cue } = battlegroundResultBanner(event);
    hud.showBanner(translate(verdict), lines);
    for (const { text, tone } of logLines) hud.log(text, RESULT_COLORS[tone]);
    if (cue === 'victory') soundEffects.achievement();
    if (cue === 'defeat') soundEffects.arenaLoss();
  },
  devuSuddenDeath(_, { hud }) {
    soundEffects.fiestaWave();
    hud.showBanner(translate('devu.hud.suddenDeath'));
  },
  devuTeleport(event, { hud, batch, world }) {
    const moves = batch.filter(({ type }) => type === 'devuTeleport');
    if (event === moves[0] && world.arenaInfo?.match?.devu) hud.showBanner(translate('devu.hud.moved'));
  },
  fiestaPowerup({ entityId }, { world }) {
    if (entityId === world.playerId) soundEffects.fiestaAugment();
  },
  // The score and the cards are read from the match itself.
  fiestaScore: () => {},
  augmentChosen: () => {},
} satisfies Partial<Reactions>;
