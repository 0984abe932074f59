import { CORPSE_REVIVE_RANGE } from '../../../game/content/shared/constants';
import { distXZ } from '../../../game/content/shared/geometry';
import { translate } from '../../../game/language/translate';
import { byId, within } from '../../kit/elements';
import type { HudOverlay, HudServices } from '../services';

/**
 * The way back from death: release the spirit, then walk it to the body. It takes no focus by itself, for the dead
 * still talk and call for help. F6 leads to it, and a pad finds it like any window.
 */
export class DeathPanel implements HudOverlay {
  private readonly root = byId('death-panel');
  private readonly text = within(this.root, 'p');
  private readonly distance = within(this.root, '.dist');
  private readonly button = within(this.root, 'button');
  private readonly screen = byId('game-screen');

  constructor(private readonly hud: HudServices) {
    this.text.id = 'death-panel-text';
    this.root.setAttribute('aria-labelledby', this.text.id);
    this.button.addEventListener('click', () => {
      const world = hud.world();
      this.button.blur();
      if (world.player.ghost) world.resurrectAtCorpse();
      else world.releaseSpirit();
    });
  }

  everyTenth(): void {
    const { writer } = this.hud;
    const { player, arenaInfo, bgInfo, wayToBody } = this.hud.world();
    const { ghost, pos, corpsePos } = player;
    // Not before the last blow is seen to land.
    const dead = player.dead && this.hud.picture.shownHealth(player) <= player.hp;
    // Who falls in a match is brought back by it; on the battleground once he has let go of his body.
    const isHelped = arenaInfo?.match || (ghost && bgInfo?.match);
    writer.setAttr(this.root, 'hidden', (dead || ghost) && !isHelped ? null : '');
    writer.setAttr(this.screen, 'data-life', ghost ? 'ghost' : dead ? 'dead' : null);
    const yards = wayToBody ? distXZ(pos, wayToBody) : null;
    const isNear = corpsePos !== null && distXZ(pos, corpsePos) <= CORPSE_REVIVE_RANGE;
    if (!dead && !ghost) return;

    writer.toggleClass(this.root, 'ghost', ghost);
    writer.setText(this.text, translate(ghost ? 'hudChrome.death.ghost' : 'hudChrome.death.died'));
    writer.setText(
      this.distance,
      yards === null ? '' : translate('hudChrome.death.distance', { yards: Math.round(yards) }),
    );
    writer.setText(this.button, translate(ghost ? 'hudChrome.death.returnToBody' : 'hudChrome.death.release'));
    writer.setAttr(this.button, 'hidden', ghost && !isNear ? '' : null);
  }
}
