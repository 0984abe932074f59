import '../../../game/language/en/cupWindows';
import type { Id } from '../../../game/content/shared/constants';
import { distXZ } from '../../../game/content/shared/geometry';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { localizeSystemText } from '../../../game/language/worldText';
import { ROUNDS_TO_WIN } from '../../../game/sim/pvp/cards/cardDuel';
import { cardMessages } from '../../../game/sim/pvp/messages';
import type { Entity } from '../../../game/sim/world/entity';
import type { WorldEvent, WorldEventOf } from '../../../game/sim/world/worldEvent';
import type { HudServices } from '../../hud/services';
import { delegate, repaint } from '../../kit/repaint';
import { FollowingWindow } from '../followingWindow';
import { titleBarHtml } from '../goodsWindow';
import { type CardDuelView, cardDuelModel } from './cardDuelModel';
import { cardBackHtml, cardFaceHtml } from './cardHtml';
import './cardDuel.css';

const REVEAL_MS = 3600;
const WALKED_AWAY = 10; // yards

type Round = Pick<WorldEventOf<'cardRoundResolved'>, 'mine' | 'theirs' | 'outcome' | 'reshuffled'>;

/** Who has just joined has the focus on the way out. */
const FOCUS_KEYS = { join: 'queue', leave: 'queue', forfeit: 'forfeit' };

const button = (act: keyof typeof FOCUS_KEYS, key: TextKey, aria: TextKey, more = '') =>
  `<button type="button" class="btn ${more}" data-${act} data-focus-key="${FOCUS_KEYS[act]}" aria-label="${textHtml(aria)}">${textHtml(key)}</button>`;
const roundsHtml = (won: number) => [0, 1].map((at) => `<i class="${at < won ? 'won' : ''}"></i>`).join('');

/** Two cards at a time on the Card Master's table. */
export class CardDuelPanel extends FollowingWindow {
  protected readonly titleId = 'card-duel-title';
  /** The round that has just been played; it lies open for a while. */
  private round: Round | null = null;
  private roundTimer = 0;
  /** How the duel ended, said over the cleared table for as long as a round lies open. */
  private verdict: string | null = null;
  private wasInMatch = false;
  private playedCard: number | null = null;
  /** At whose table it was opened. From the side bar one looks at it anywhere. */
  private master: Entity | undefined;
  /** As the world last had it: at the end it has forgotten the duel. */
  private tally = { opponentName: '', myRounds: 0, opponentRounds: 0 };

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    const command = (selector: string, run: (data: DOMStringMap) => void) =>
      delegate(root, 'click', `${selector}:not(:disabled)`, ({ dataset }) => run(dataset));
    command('[data-join]', () => hud.world().joinCardDuelQueue());
    command('[data-leave]', () => hud.world().leaveCardDuelQueue());
    command('[data-forfeit]', () => hud.world().forfeitCardDuel());
    command('[data-play]', ({ play }) => {
      this.playedCard = Number(play);
      hud.world().playCardInDuel(Number(play));
    });
  }

  override open(masterId?: Id): void {
    this.master = masterId === undefined ? undefined : this.hud.world().entities.get(masterId);
    // Of a duel that ended behind the closed window the chat has told.
    if (!this.isOpen) this.wasInMatch = false;
    super.open();
  }

  refreshIfChanged(): void {
    const { player, cardMinigameInfo: info } = this.hud.world();
    const hasLeft = this.master && distXZ(this.master.pos, player.pos) > WALKED_AWAY;
    if (hasLeft && !info?.queued && !info?.match) this.close();
    else this.render();
  }

  onEvent(event: WorldEvent): void {
    if (event.type === 'cardDuelMatchStart') {
      this.verdict = null;
      this.show(null);
      this.open();
    } else if (event.type === 'cardRoundResolved') {
      // The last round is no longer counted by the world.
      if (this.readDuel().state !== 'inMatch') {
        if (event.outcome === 'win') this.tally.myRounds++;
        if (event.outcome === 'lose') this.tally.opponentRounds++;
      }
      this.show(event);
    } else if (event.type === 'cardDuelMatchEnd') {
      this.settle(this.verdictFor(event.won));
    }
  }

  private verdictFor(won: boolean): string {
    const { myRounds, opponentRounds } = this.tally;
    if (Math.max(myRounds, opponentRounds) >= ROUNDS_TO_WIN)
      return translate(won ? 'cardDuel.duelWon' : 'cardDuel.duelLost');
    return localizeSystemText(won ? cardMessages.theyForfeit : cardMessages.youForfeit);
  }

  private settle(verdict: string): void {
    this.verdict = verdict;
    this.clearTableLater();
    this.render();
  }

  render(): void {
    if (!this.isOpen) return;
    const view = this.readDuel();
    const sig = JSON.stringify([view, this.round, this.verdict]);
    if (sig === this.lastSig) return;
    this.lastSig = sig;
    const title = `<span id="card-duel-title">${textHtml('cardDuel.title')}</span>`;
    const isOver = this.verdict !== null && view.state !== 'inMatch';
    const body = isOver ? this.tableHtml({ ...view, ...this.tally }) : this.bodyHtml(view);
    const html = `${titleBarHtml(title, translate('cardDuel.close'))}<div class="cd-duel">${body}</div>`;
    repaint(this.root, html, undefined, 'card-0');
  }

  private readDuel(): CardDuelView {
    const view = cardDuelModel(this.hud.world().cardMinigameInfo);
    const { state, opponentName, myRounds, opponentRounds } = view;
    const isInMatch = state === 'inMatch';
    if (isInMatch) this.tally = { opponentName, myRounds, opponentRounds };
    // Of a duel that nobody has won no event tells. If one does, it comes right after.
    if (this.wasInMatch && !isInMatch && this.verdict === null) {
      this.verdict = localizeSystemText(cardMessages.voided);
      this.clearTableLater();
    }
    this.wasInMatch = isInMatch;
    return view;
  }

  /** The cards of a round stay on the table until one has had time to look. */
  private show(round: Round | null): void {
    clearTimeout(this.roundTimer);
    this.round = round && {
      mine: round.mine,
      theirs: round.theirs,
      outcome: round.outcome,
      reshuffled: round.reshuffled,
    };
    this.playedCard = null;
    if (round) this.clearTableLater();
    this.render();
  }

  private clearTableLater(): void {
    clearTimeout(this.roundTimer);
    this.roundTimer = window.setTimeout(() => {
      this.round = this.verdict = null;
      this.render();
    }, REVEAL_MS);
  }

  private bodyHtml(view: CardDuelView): string {
    const rules = `<p class="muted">${textHtml('cardDuel.rules')}</p>`;
    const fan = `<div class="cd-fan" aria-hidden="true">${[3, 10, 7].map(cardFaceHtml).join('')}</div>`;
    switch (view.state) {
      case 'unavailable':
        return `${fan}<p role="status">${textHtml('cardDuel.unavailable')}</p>${rules}`;
      case 'idle':
        return `${fan}${button('join', 'cardDuel.join', 'cardDuel.joinAria', 'btn-primary')}${rules}`;
      case 'queued':
        return `${fan}<p role="status">${textHtml('cardDuel.queued')}</p>${button('leave', 'cardDuel.leave', 'cardDuel.leaveAria')}`;
      case 'inMatch':
        return this.tableHtml(view) + this.handHtml(view);
    }
  }

  private tableHtml({ opponentName: name, myRounds, opponentRounds, waitingOnOpponent, state }: CardDuelView): string {
    const { round, verdict, playedCard } = this;
    const score = textHtml('cardDuel.round', { mine: formatNumber(myRounds), theirs: formatNumber(opponentRounds) });
    const places = round
      ? `${cardFaceHtml(round.mine)}<span class="cd-vs">${round.outcome === 'push' ? '=' : round.outcome === 'win' ? '&gt;' : '&lt;'}</span>${cardFaceHtml(round.theirs)}`
      : `${waitingOnOpponent ? (playedCard ? cardFaceHtml(playedCard) : cardBackHtml()) : '<span class="cd-face empty"></span>'}<span class="cd-vs"></span><span class="cd-face empty"></span>`;
    const line = verdict
      ? escapeHtml(verdict)
      : round
        ? textHtml(`cardDuel.${round.outcome}`)
        : textHtml(waitingOnOpponent ? 'cardDuel.waitingOnOpponent' : 'cardDuel.yourTurn');
    const shuffled = round?.reshuffled ? `<small>${textHtml('cardDuel.reshuffled')}</small>` : '';
    const against = state === 'inMatch' ? `<p class="cd-against">${textHtml('cardDuel.vsOpponent', { name })}</p>` : '';
    return `${against}<div class="cd-score" role="img" aria-label="${score}"><span>${textHtml('cardDuel.you')} ${roundsHtml(myRounds)}</span><span>${roundsHtml(opponentRounds)} ${escapeHtml(name)}</span></div>
      <div class="cd-table ${round?.outcome ?? ''} ${round ? 'reveal' : ''}">${places}</div>
      <p class="cd-line ${round?.outcome ?? ''}" role="status">${line}${shuffled}</p>`;
  }

  private handHtml({ hand, deckCount: deck, discardCount: discard }: CardDuelView): string {
    const cards = hand.map(
      (
        { value, playable },
        at,
      ) => `<button type="button" class="cd-card" data-play="${value}" data-focus-key="card-${at}" data-cell
        aria-label="${textHtml('cardDuel.playCardAria', { value: formatNumber(value) })}" ${playable ? '' : 'disabled'}>${cardFaceHtml(value)}</button>`,
    );
    return `<div class="cd-hand">${cards.join('')}</div>
      <footer><span class="muted">${textHtml('cardDuel.counts', { deck: formatNumber(deck), discard: formatNumber(discard) })}</span>
      ${button('forfeit', 'cardDuel.forfeit', 'cardDuel.forfeitAria')}</footer>`;
  }
}
