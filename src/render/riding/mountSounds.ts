import type { AudioEngine } from '../../game/audio/audioEngine';
import type { Id } from '../../game/content/shared/constants';
import type { EntityView } from '../entityView';
import type { PictureSystem, Stage } from '../stage';

const EARSHOT = 30; // yards from the player
const OTHERS_GAIN = 0.5;
const FADE_SECONDS = 0.12;

/** Hooves, paws and engines: a loop for each mount that is on the move. */
export class MountSounds implements PictureSystem {
  /** The names of each sounding rider's loop and clip, put together once. */
  private readonly running = new Map<Id, { mountKey: string; loopId: string; clip: string }>();

  constructor(
    private readonly stage: Stage,
    private readonly engine: Pick<AudioEngine, 'loop' | 'unloop' | 'mountEngine' | 'mountEngineReset'>,
  ) {}

  sync(): void {
    const { views } = this.stage;
    for (const [id, { mountKey }] of this.running) {
      const view = views.get(id);
      if (view?.mount?.def.key !== mountKey || view.distance > EARSHOT) this.silence(id);
    }
    for (const view of views.values()) if (view.mount && view.distance <= EARSHOT) this.hear(view, view.mount.def.key);
  }

  dispose(): void {
    for (const id of this.running.keys()) this.silence(id);
  }

  private hear({ entity: { id }, group, motion }: EntityView, mountKey: string): void {
    let sound = this.running.get(id);
    if (!sound) {
      sound = { mountKey, loopId: `mount:${id}`, clip: `mount_run_${mountKey}` };
      this.running.set(id, sound);
    }
    const { x, y, z } = group.position;
    if (this.engine.mountEngine(x, y, z, mountKey, motion.moving, id)) return;
    const gain = id === this.stage.sim.playerId ? 1 : OTHERS_GAIN;
    if (motion.moving && !motion.airborne) this.engine.loop(sound.loopId, sound.clip, gain, x, y, z, undefined, true);
    else this.engine.unloop(sound.loopId, FADE_SECONDS);
  }

  private silence(id: Id): void {
    this.engine.unloop(`mount:${id}`, FADE_SECONDS);
    this.engine.mountEngineReset(id);
    this.running.delete(id);
  }
}
