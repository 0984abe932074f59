import { soundEffects } from '../../game/audio/soundEffects';
import { isAtRaceStart } from '../../game/content/riding/course';
import { TICK_SECONDS } from '../../game/content/shared/constants';
import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { mayRace } from '../../game/sim/riding/race';
import type { Reactions } from '../hud/events/reaction';
import type { HudOverlay, HudServices } from '../hud/services';
import { MountRaceButton, type MountRaceControls } from './mountRaceButton';
import { MountRaceTimerStrip } from './mountRaceTimerStrip';
import './mountRace.css';

const FINISHED_COLOR = '#7fdc4f';
const FAILED_COLOR = '#ff7a6a';

/** Both widgets follow the world's race, so one that ends with a lost connection takes them along. */
export class MountRaceHud implements HudOverlay {
  private readonly race: MountRaceControls;
  private readonly button: MountRaceButton;
  private readonly mountRaceStrip: MountRaceTimerStrip;

  constructor(hud: HudServices) {
    const world = hud.world();
    this.race = {
      getState: () => world.mountRaceView,
      canStart: () => isAtRaceStart(world.player.pos) && mayRace(world.player, world),
      startRace: () => world.startMountRace(),
      cancelRace: () => world.cancelMountRace(),
    };
    this.button = new MountRaceButton(this.race);
    this.mountRaceStrip = new MountRaceTimerStrip(this.race);
  }

  everyFrame(): void {
    this.button.update();
    if (this.race.getState()?.phase === 'racing') this.mountRaceStrip.show();
    else this.mountRaceStrip.hide();
    this.mountRaceStrip.repaintIfChanged();
  }

  relocalize(): void {
    this.button.relocalize();
    this.mountRaceStrip.relocalize();
  }
}

export const ridingReactions = {
  mountTrainSession({ phase }, { hud }) {
    if (phase === 'ride') hud.log(translate('hudChrome.mountRace.lessonBegun'));
  },
  mountRaceCountdown(_, { hud }) {
    hud.showBanner(translate('hudChrome.mountRace.instruction', { key: hud.bindings.primaryLabel('jump') }));
  },
  mountRaceStart: (_, { announce }) => announce(translate('hudChrome.mountRace.go')),
  mountRaceJump({ cleared, jumpsTotal }, { hud }) {
    soundEffects.play('ui_achievement', { gain: 0.5 });
    if (cleared === jumpsTotal) hud.showBanner(translate('hudChrome.mountRace.toTheArch'));
  },
  mountRaceEnd({ outcome, ticks }, { hud }) {
    if (outcome === 'abandoned') return;
    const seconds = formatNumber(ticks * TICK_SECONDS, { maximumFractionDigits: 1 });
    const text = translate(`hudChrome.mountRace.${outcome}`, { seconds });
    hud.showBanner(text);
    hud.log(text, outcome === 'finished' ? FINISHED_COLOR : FAILED_COLOR);
    if (outcome === 'timeout') soundEffects.error();
  },
} satisfies Partial<Reactions>;
