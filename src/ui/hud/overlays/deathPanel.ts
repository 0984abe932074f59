import { CORPSE_REVIVE_RANGE, type Id } from '../../../game/content/shared/constants';
import { SICKNESS_LEVEL } from '../../../game/content/shared/formulas';
import { distXZ } from '../../../game/content/shared/geometry';
import { formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import { unitName } from '../../frames/unitWords';
import { byId, within } from '../../kit/elements';
import { abilityName } from '../events/fighting';
import type { HudOverlay, HudServices } from '../services';
import { isCrowd } from './hints';

const REMEMBERED_SECONDS = 10;
/** Packs begin where the first land ends. */
const LAST_LESSON_LEVEL = 10;

/** As it was when it landed: whoever struck may be gone when one reads of it. */
interface Blow {
  time: number;
  amount: number;
  ability: string | null;
  /** Null for a fall, or water. */
  striker: { id: Id; name: string; level: number } | null;
}

/** The hardest of them, and what all took together. */
function causeText(blows: readonly Blow[]): string {
  const [first] = blows;
  if (!first) return '';
  const { amount, ability, striker } = blows.reduce((hardest, blow) => (blow.amount > hardest.amount ? blow : hardest));
  const blow = { ability: abilityName(ability), amount: formatNumber(amount) };
  const hardest = striker
    ? translate('hudChrome.death.blow', { ...blow, ...striker })
    : translate('hudChrome.death.mishap', blow);
  if (blows.length === 1) return hardest;
  const lost = formatNumber(blows.reduce((sum, other) => sum + other.amount, 0));
  const seconds = Math.max(1, Math.round((blows.at(-1) ?? first).time - first.time));
  return `${hardest}\n${translate('hudChrome.death.lost', { amount: lost, seconds })}`;
}

/** To his body, or by the healer of souls, and what each costs him. */
export const waysBackText = ({ level }: Entity): string =>
  translate(level < SICKNESS_LEVEL ? 'hudChrome.death.ghostFree' : 'hudChrome.death.ghost');

/** A newcomer whom several creatures have brought down reads how to meet one alone. */
function lessonText(blows: readonly Blow[], { player }: GameWorld): string {
  const strikers = new Set(blows.flatMap(({ striker }) => striker?.id ?? []));
  const isTaught = player.level <= LAST_LESSON_LEVEL && isCrowd(player, strikers.size);
  return isTaught ? `\n${translate('hudChrome.hints.crowd')}` : '';
}

/**
 * The way back from death: release the spirit, then walk it to the body. It takes no focus by itself, for the dead
 * still talk and call for help. F6 leads to it, and a pad finds it like any window.
 */
export class DeathPanel implements HudOverlay {
  private readonly root = byId('death-panel');
  private readonly text = within(this.root, 'p');
  private readonly cause = within(this.root, '.cause');
  private readonly distance = within(this.root, '.dist');
  private readonly button = within(this.root, 'button');
  private readonly screen = byId('game-screen');
  private blows: Blow[] = [];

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

  onEvent(event: WorldEvent): void {
    const { playerId, entities, time } = this.hud.world();
    if (event.type === 'respawn' && event.pid === playerId) this.blows = [];
    if (event.type !== 'damage' || event.targetId !== playerId || event.amount <= 0) return;
    const { amount, ability, sourceId } = event;
    const source = entities.get(sourceId);
    const striker = source ? { id: source.id, name: unitName(source), level: source.level } : null;
    // After a restart of the realm, whose time begins anew, earlier ones seem still to come.
    this.blows = this.blows.filter((blow) => blow.time <= time && time - blow.time <= REMEMBERED_SECONDS);
    this.blows.push({ time, amount, ability, striker });
  }

  everyTenth(): void {
    const { writer } = this.hud;
    const { player, arenaInfo, bgInfo, wayToBody } = this.hud.world();
    const { ghost, pos, corpsePos } = player;
    // Not before the last blow is seen to land.
    const dead = player.dead && this.hud.picture.shownHealth(player) <= player.hp;
    // Who falls in a match is brought back by it; on the battleground once he has let go of his body.
    const isHelped = arenaInfo?.match || (ghost && bgInfo?.match);
    const isCalledFor = (dead || ghost) && !isHelped;
    // He may have fallen with his bags open. What he opens from now on lies over it again.
    if (isCalledFor && this.root.hidden) this.hud.bringWindowToFront(this.root);
    writer.setAttr(this.root, 'hidden', isCalledFor ? null : '');
    writer.setAttr(this.screen, 'data-life', ghost ? 'ghost' : dead ? 'dead' : null);
    const yards = wayToBody ? distXZ(pos, wayToBody) : null;
    const isNear = corpsePos !== null && distXZ(pos, corpsePos) <= CORPSE_REVIVE_RANGE;
    if (!dead && !ghost) return;

    writer.toggleClass(this.root, 'ghost', ghost);
    writer.setText(this.text, ghost ? waysBackText(player) : translate('hudChrome.death.died'));
    writer.setText(this.cause, ghost ? '' : causeText(this.blows) + lessonText(this.blows, this.hud.world()));
    writer.setText(
      this.distance,
      yards === null ? '' : translate('hudChrome.death.distance', { yards: Math.round(yards) }),
    );
    writer.setText(this.button, translate(ghost ? 'hudChrome.death.returnToBody' : 'hudChrome.death.release'));
    writer.setAttr(this.button, 'hidden', ghost && !isNear ? '' : null);
  }
}
