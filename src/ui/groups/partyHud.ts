import '../../game/language/en/groupWindows';
import { soundEffects } from '../../game/audio/soundEffects';
import type { HudServices } from '../hud/services';
import { LootRollWindow } from './lootRollWindow';
import { PartyFrames } from './partyFrames';
import { StandingPrompt } from './standingPrompt';

/** All that stands on the picture for a group: frames, questions and rolls. */
export class PartyHud {
  readonly frames;
  private readonly rolls;
  private readonly invitation;
  private readonly readyCheck;

  constructor(
    private readonly hud: HudServices,
    private wasLeaderOfParty: boolean,
  ) {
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
      ignore() {},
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
    // On a phone it would cover the fight: there the leader finds it in his own menu. And no match has any loot.
    const fights = !!(world.bgInfo?.match ?? world.arenaInfo?.match ?? world.cupInfo?.match);
    if (leads && !this.wasLeaderOfParty && !fights && !this.hud.isMobileLayout())
      this.hud.withWindow('lootSettings', (window) => window.openAside());
    this.wasLeaderOfParty = leads;
  }

  relocalize(): void {
    for (const part of [this.frames, this.rolls, this.invitation, this.readyCheck]) part.relocalize();
  }
}
