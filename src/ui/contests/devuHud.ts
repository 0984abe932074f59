import '../../game/language/en/contestWindows';
import { clamp01 } from '../../game/content/shared/numbers';
import { translate } from '../../game/language/translate';
import type { DevuMatchView } from '../../game/sim/world/views';
import type { WorldEvent, WorldEventOf } from '../../game/sim/world/worldEvent';
import type { HudServices } from '../hud/services';
import { makeElement } from '../kit/elements';
import './battleground/battleground.css';

/** What the rules told last. */
export type DevuStatus = Omit<WorldEventOf<'devuStatus'>, 'type' | 'pid' | 'mult' | 'team'>;

const view = {
  active: false,
  phase: 'over' as DevuMatchView['phase'],
  team: 'A' as DevuMatchView['team'],
  size: 0,
  myHp: 0,
  myMax: 1,
  enemyHp: 0,
  enemyMax: 1,
  myFrac: 0,
  enemyFrac: 0,
  suddenDeath: false,
  teleportIn: 0,
  suddenDeathIn: 0,
  respawnIn: 0,
  down: false,
};

/** Always the same record, filled anew: it is asked for in every frame. */
export function devuHudModel(
  match: DevuMatchView | null | undefined,
  status: DevuStatus | null,
  localRespawn: number,
): Readonly<typeof view> {
  if (!match || match.phase === 'over') {
    view.active = view.down = false;
    view.phase = 'over';
    view.respawnIn = 0;
    return view;
  }
  const told = match.phase === 'countdown' ? null : status;
  const mine = match.team === 'A' ? match.devuA : match.devuB;
  const theirs = match.team === 'A' ? match.devuB : match.devuA;
  view.active = true;
  view.phase = match.phase;
  view.team = match.team;
  view.size = match.size;
  view.myHp = told?.myHp ?? mine.hp;
  view.myMax = Math.max(1, told?.myMax ?? mine.maxHp);
  view.enemyHp = told?.enemyHp ?? theirs.hp;
  view.enemyMax = Math.max(1, told?.enemyMax ?? theirs.maxHp);
  view.myFrac = clamp01(view.myHp / view.myMax);
  view.enemyFrac = clamp01(view.enemyHp / view.enemyMax);
  view.suddenDeath = match.phase === 'sudden' || told?.suddenDeath === true;
  view.teleportIn = view.suddenDeath ? 0 : (told?.teleportIn ?? match.teleportIn);
  view.suddenDeathIn = view.suddenDeath ? 0 : (told?.suddenDeathIn ?? match.suddenDeathIn);
  view.respawnIn = localRespawn > 0 ? Math.ceil(localRespawn) : match.down ? match.respawnIn : 0;
  view.down = view.respawnIn > 0 && match.phase !== 'countdown';
  return view;
}

/** How both cats fare, and what comes next. */
export class DevuHud {
  private status: DevuStatus | null = null;
  private readonly root = makeElement('div', { id: 'devu-hud', role: 'status', 'aria-live': 'off' });
  private readonly names = [makeElement('span'), makeElement('span')];
  private readonly fills = [makeElement('i'), makeElement('i')];
  private readonly clock = makeElement('div', { class: 'devu-clock' });
  private readonly respawn = makeElement('div', { class: 'devu-respawn' });

  constructor(private readonly hud: HudServices) {
    const side = (index: number) =>
      makeElement(
        'div',
        { class: 'devu-side' },
        this.names[index],
        makeElement('div', { class: 'devu-bar' }, this.fills[index]),
      );
    this.root.append(side(0), this.clock, side(1), this.respawn);
    document.getElementById('ui')?.append(this.root);
  }

  onEvent(event: WorldEvent): void {
    if (event.type === 'devuStatus') this.status = event;
  }

  update(): void {
    const { setDisplay, setText, setTransform, toggleClass } = this.hud.writer;
    const match = this.hud.world().arenaInfo?.match?.devu;
    const shown = devuHudModel(match, this.status, 0);
    setDisplay(this.root, shown.active ? 'grid' : 'none');
    if (!shown.active) {
      this.status = null;
      return;
    }
    setText(this.names[0], translate('devu.hud.mine'));
    setText(this.names[1], translate('devu.hud.theirs'));
    setTransform(this.fills[0], `scaleX(${shown.myFrac.toFixed(3)})`);
    setTransform(this.fills[1], `scaleX(${shown.enemyFrac.toFixed(3)})`);
    toggleClass(this.clock, 'sudden', shown.suddenDeath);
    setText(this.clock, this.clockText(shown));
    setText(this.respawn, shown.down ? translate('devu.hud.respawn', { seconds: shown.respawnIn }) : '');
  }

  private clockText({ phase, suddenDeath, teleportIn, suddenDeathIn }: Readonly<typeof view>): string {
    if (phase === 'countdown') return translate('devu.hud.formUp');
    if (suddenDeath) return translate('devu.hud.suddenDeath');
    return suddenDeathIn > 0 && suddenDeathIn <= teleportIn
      ? translate('devu.hud.suddenDeathIn', { seconds: suddenDeathIn })
      : translate('devu.hud.teleport', { seconds: teleportIn });
  }
}
