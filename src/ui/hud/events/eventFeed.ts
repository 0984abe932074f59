import { audioEngine } from '../../../game/audio/audioEngine';
import { soundEffects } from '../../../game/audio/soundEffects';
import type { Id } from '../../../game/content/shared/constants';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import { unitName } from '../../frames/unitWords';
import { AriaAnnouncer } from '../../kit/ariaAnnouncer';
import { byId } from '../../kit/elements';
import { type CombatText, FloatingCombatText } from '../overlays/combatText';
import type { HudOverlay, HudServices } from '../services';
import { EventSounds } from './eventSounds';
import { reactTo } from './handleEvents';
import type { EventStage } from './reaction';
import { SkillUps } from './skillUps';

type Surfaces = Pick<EventStage, 'chatLog' | 'banners' | 'errorLine' | 'bars' | 'castBar'>;

/** Tells the player what happens in the world: by sound, by lines, by texts that rise, and to his screen reader. */
export class EventFeed implements HudOverlay {
  private readonly announcer = new AriaAnnouncer((text) => byId('combat-live').replaceChildren(text));
  private readonly combatText = new FloatingCombatText(byId('fct-layer'), {
    ui: () => this.hud.uiScale(),
    text: () => this.hud.settings.get('fctScale'),
  });
  private readonly sounds = new EventSounds(
    () => this.hud.world(),
    audioEngine,
    () => soundEffects.feedbackEnabled,
  );
  private readonly skillUps = new SkillUps();
  /** Texts wait here for the picture of this frame, whose camera says where their units stand. */
  private readonly rising: { unitId: Id; text: CombatText }[] = [];
  private readonly head = { x: 0, y: 0, behind: false };

  constructor(
    private readonly hud: HudServices,
    private readonly surfaces: Surfaces,
  ) {}

  /** `handOn` gets each event once it is told, so that what others say of it comes before the next. */
  tell(batch: readonly WorldEvent[], handOn: (event: WorldEvent) => void): void {
    const stage: EventStage = {
      ...this.surfaces,
      hud: this.hud,
      world: this.hud.world(),
      batch,
      float: (unitId, text) => this.rising.push({ unitId, text }),
      announce: (text) => this.announcer.push(text, performance.now()),
    };
    for (const event of batch) {
      this.sounds.playEventSfx(event);
      reactTo(event, stage);
      handOn(event);
    }
    this.skillUps.celebrate(stage);
  }

  everyFrame(now: number): void {
    const { head, hud, rising } = this;
    this.combatText.step(now);
    for (const { unitId, text } of rising) {
      if (!hud.picture.headOnScreen(unitId, head) || head.behind) continue;
      const { playerId, entities } = hud.world();
      const unit = entities.get(unitId);
      this.combatText.spawn(text, head, now, unitId === playerId ? null : unit && unitName(unit));
    }
    rising.length = 0;
    this.sounds.reconcileSfx();
  }

  everySecond(now: number): void {
    this.sounds.sweepMobIdleBarks(now);
    this.sounds.expectAbilities();
    this.announcer.flush(now);
    this.surfaces.chatLog.chatAnnouncer.flush(now);
  }
}
