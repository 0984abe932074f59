import { musicPlayer } from '../../../game/audio/music';
import { npcVoicePlayer, yellPlayer } from '../../../game/audio/npcVoicePlayer';
import { voiceLineIds } from '../../../game/audio/voiceLines';
import type { Id } from '../../../game/content/shared/constants';
import { distXZ } from '../../../game/content/shared/geometry';
import { smoothstep } from '../../../game/content/shared/numbers';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { HudOverlay, HudServices } from '../services';

/** Yards. Whoever is told of a yell also hears it, if faintly. */
const YELL = { loudWithin: 10, faintFrom: 80, faint: 0.15 };

/** What creatures shout is heard from where they stand, and the music steps back for whoever speaks. */
export class SpokenLines implements HudOverlay {
  private yellerId: Id | null = null;

  constructor(private readonly hud: HudServices) {}

  onEvent(event: WorldEvent): void {
    if (event.type !== 'log' || event.chat?.channel !== 'yell') return;
    const { cls, fromId, words } = event.chat;
    if (cls) return; // a player's own words
    yellPlayer.play(voiceLineIds.yell(words));
    this.yellerId = fromId;
    this.followYeller();
  }

  everyTenth(): void {
    const yelling = yellPlayer.isPlaying();
    if (yelling) this.followYeller();
    musicPlayer.stepBack(yelling || npcVoicePlayer.isPlaying());
  }

  /** He keeps his last loudness when he is gone. */
  private followYeller(): void {
    const { entities, player } = this.hud.world();
    const yeller = this.yellerId === null ? undefined : entities.get(this.yellerId);
    if (!yeller) return;
    const far = smoothstep(YELL.loudWithin, YELL.faintFrom, distXZ(yeller.pos, player.pos));
    yellPlayer.setDistanceGain(1 - far * (1 - YELL.faint));
  }
}
