import { soundEffects } from '../../game/audio/soundEffects';
import type { HudServices } from '../hud/services';
import { byId } from '../kit/elements';
import { LootRollWindow } from './lootRollWindow';
import { PartyFrames } from './partyFrames';
import { StandingPrompt } from './standingPrompt';

/** Tab picks targets, so this key leads to the prompts, the rolls and the frames in turn, and back to the game. */
const NEXT_PANE_KEY = 'F6';
const CONTROLS = 'input, button:enabled:not(.tf-move-btn, .party-collapse), .party-frame';

/** All that stands on the picture for a group: frames, questions and rolls. */
export class PartyHud {
  readonly frames;
  private readonly rolls;
  private readonly invitation;
  private readonly readyCheck;
  private wasLeaderOfParty = false;

  constructor(private readonly hud: HudServices) {
    this.frames = new PartyFrames(hud);
    this.rolls = new LootRollWindow(hud);
    this.invitation = new StandingPrompt(hud, {
      question: 'hud.prompts.partyInvite',
      yes: 'hud.prompts.join',
      no: 'hud.prompts.decline',
      sound: () => soundEffects.partyInvite(),
      answer: (yes) => (yes ? hud.world().partyAccept() : hud.world().partyDecline()),
    });
    this.readyCheck = new StandingPrompt(hud, {
      question: 'hud.prompts.readyCheck',
      yes: 'hud.prompts.ready',
      no: 'hud.prompts.notReady',
      sound: () => soundEffects.readyCheck(),
      answer: (yes) => hud.world().answerReadyCheck(yes),
    });
    addEventListener('keydown', (event) => {
      if (event.code === NEXT_PANE_KEY && !event.defaultPrevented && this.focusNextPane()) event.preventDefault();
    });
  }

  update(now: number): void {
    const world = this.hud.world();
    const party = world.partyInfo;
    this.frames.update(party, now);
    this.rolls.update(now);
    this.invitation.sync(world.partyInvitation);
    this.readyCheck.sync(world.readyQuestion);

    const leads = party?.leader === world.playerId;
    if (leads && !this.wasLeaderOfParty) this.hud.withWindow('lootSettings', (window) => window.openAside());
    this.wasLeaderOfParty = leads;
  }

  relocalize(): void {
    this.frames.relocalize();
    this.rolls.relocalize();
  }

  private focusNextPane(): boolean {
    const panes = [byId('prompt-stack'), this.rolls.root, this.frames.root].filter((pane) =>
      pane.querySelector(CONTROLS),
    );
    const next = panes[panes.findIndex((pane) => pane.contains(document.activeElement)) + 1];
    if (panes.length > 0) (next?.querySelector<HTMLElement>(CONTROLS) ?? byId('game-canvas')).focus();
    return panes.length > 0;
  }
}
