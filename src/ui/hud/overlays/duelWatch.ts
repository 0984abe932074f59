import { soundEffects } from '../../../game/audio/soundEffects';
import { StandingPrompt } from '../../groups/standingPrompt';
import type { HudOverlay, HudServices } from '../services';

/** Asks when somebody wants to duel. */
export class DuelWatch implements HudOverlay {
  private readonly challenge;

  constructor(private readonly hud: HudServices) {
    this.challenge = new StandingPrompt(hud, {
      question: 'hud.prompts.duelRequest',
      yes: 'hud.prompts.duel',
      no: 'hud.prompts.decline',
      sound: () => soundEffects.duelChallenge(),
      answer: (yes) => (yes ? hud.world().duelAccept() : hud.world().duelDecline()),
    });
  }

  everyTenth(): void {
    this.challenge.sync(this.hud.world().duelInvitation);
  }

  relocalize(): void {
    this.challenge.relocalize();
  }
}
