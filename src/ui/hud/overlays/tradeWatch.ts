import { soundEffects } from '../../../game/audio/soundEffects';
import { StandingPrompt } from '../../groups/standingPrompt';
import type { HudOverlay, HudServices } from '../services';

/** Asks when somebody wants to trade, and opens the window when the two have agreed to. */
export class TradeWatch implements HudOverlay {
  private readonly request;
  private wasTrading = false;

  constructor(private readonly hud: HudServices) {
    this.request = new StandingPrompt(hud, {
      question: 'hud.prompts.tradeRequest',
      yes: 'hud.prompts.trade',
      no: 'hud.prompts.decline',
      sound: () => soundEffects.partyInvite(),
      answer: (yes) => (yes ? hud.world().tradeAccept() : hud.world().tradeDecline()),
    });
  }

  everyTenth(): void {
    const { tradeInfo, tradeInvitation } = this.hud.world();
    this.request.sync(tradeInvitation);
    // Once for each trade: a window that he has closed is on its way to ending it.
    if (tradeInfo && !this.wasTrading) this.hud.withWindow('trade', (window) => window.open());
    this.wasTrading = tradeInfo !== null;
  }

  relocalize(): void {
    this.request.relocalize();
  }
}
