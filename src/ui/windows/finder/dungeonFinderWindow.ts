import { soundEffects } from '../../../game/audio/soundEffects';
import { GROUP_ROLES, type ListingTag } from '../../../game/content/instances/finderActivities';
import { textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { DungeonFinderInfo } from '../../../game/sim/finder/dungeonFinder';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { HudServices } from '../../hud/services';
import { delegate, repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { FollowingWindow } from '../followingWindow';
import { titleBarHtml } from '../goodsWindow';
import { catalogueHtml } from './catalogueMarkup';
import { type DungeonFinderView, dungeonFinderModel, type FinderTab } from './finderModel';
import { boardHtml, proposalHtml, queueHtml } from './groupingMarkup';
import { buttonHtml, setTextIfChanged } from './words';
import './finder.css';

const TABS = [
  ['catalogue', 'skull', 'hudChrome.finder.tabCatalogue'],
  ['queue', 'friends', 'hudChrome.finder.tabQueue'],
  ['board', 'chest', 'hudChrome.finder.tabBoard'],
] as const;

function flip<Value>(set: Set<Value>, value: Value): void {
  if (!set.delete(value)) set.add(value);
}

const stopwatch = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

export class DungeonFinderWindow extends FollowingWindow {
  protected readonly titleId = 'dfinder-title';
  protected override readonly display = 'flex';
  private tab: FinderTab = 'catalogue';
  private pane: 'list' | 'detail' = 'list';
  private selectedActivityId: string | null = null;
  private readonly stagedActivityIds = new Set<string>();
  private readonly stagedTags = new Set<ListingTag>();
  private stagedListingActivity: string | null = null;
  private view: DungeonFinderView | null = null;
  private clockSlots = new Map<string | undefined, HTMLElement>();

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    const presses: Record<string, (value: string, world: GameWorld) => unknown> = {
      tab: (tab) => Object.assign(this, { tab, pane: 'list' }),
      row: (selectedActivityId) => Object.assign(this, { selectedActivityId, pane: 'detail' }),
      back: () => (this.pane = 'list'),
      showmap: () => this.showEntrance(),
      role: (pressed, world) => {
        const chosen = world.dungeonFinderInfo?.roles ?? [];
        world.dungeonFinderSetRoles(GROUP_ROLES.filter((role) => chosen.includes(role) !== (role === pressed)));
      },
      opt: (id) => flip(this.stagedActivityIds, id),
      'create-opt': (id) => (this.stagedListingActivity = id),
      tag: (tag) => flip(this.stagedTags, tag as ListingTag),
      apply: (id, world) => world.dungeonFinderApply(Number(id)),
      appacc: (pid, world) => world.dungeonFinderApplicationRespond(Number(pid), true),
      appdec: (pid, world) => world.dungeonFinderApplicationRespond(Number(pid), false),
      act: (act, world) => this.act(act, world),
    };
    for (const [marker, press] of Object.entries(presses)) {
      delegate(root, 'click', `button[data-${marker}]:not(:disabled)`, (control) => {
        press(control.getAttribute(`data-${marker}`) ?? '', hud.world());
        soundEffects.click();
        this.relocalize();
      });
    }
  }

  override open(tab = this.tab): void {
    this.tab = tab;
    if (this.isOpen) {
      this.relocalize();
      return;
    }
    super.open();
  }

  refreshIfChanged(): void {
    const world = this.hud.world();
    const info = world.dungeonFinderInfo;
    this.view = info && this.viewOf(world, info);
    const sig = this.view ? `${this.view.sig}|${this.pane}` : 'loading';
    if (sig !== this.lastSig) this.paint();
    this.lastSig = sig;
    if (info) this.updateClocks(info);
  }

  private viewOf(world: GameWorld, info: DungeonFinderInfo): DungeonFinderView {
    const party = world.partyInfo;
    return dungeonFinderModel({
      info,
      board: world.dungeonFinderBoard,
      playerLevel: world.player.level,
      playerClass: world.cfg.playerClass,
      playerId: world.playerId,
      specRole: world.talentRole,
      party: party && { leader: party.leader, size: party.members.length },
      partyLeaderName: party?.members.find(({ pid }) => pid === party.leader)?.name ?? null,
      lockouts: world.raidLockouts(),
      tab: this.tab,
      selectedActivityId: this.selectedActivityId,
      stagedActivityIds: this.stagedActivityIds,
    });
  }

  private paint(): void {
    const { hud, root, view } = this;
    hud.hideTooltip();
    const title = `<span id="dfinder-title">${textHtml('hudChrome.finder.title')}</span>`;
    const body = view ? this.bodyHtml(view) : `<p class="df-page muted">${textHtml('hudChrome.finder.syncing')}</p>`;
    repaint(root, titleBarHtml(title, translate('hudChrome.finder.close')) + body, undefined, `tab-${this.tab}`);
    for (const row of root.querySelectorAll<HTMLElement>('[data-df-item]'))
      hud.attachTooltip(row, () => hud.itemTooltip(row.dataset.dfItem ?? ''));
    const clocks = [...root.querySelectorAll<HTMLElement>('[data-df-clock]')];
    this.clockSlots = new Map(clocks.map((clock) => [clock.dataset.dfClock, clock]));
  }

  private bodyHtml(view: DungeonFinderView): string {
    const tabs = TABS.map(([tab, icon, key]) =>
      buttonHtml('df-tab', 'tab', tab, uiIconHtml(icon) + textHtml(key), `aria-pressed="${tab === view.tab}"`),
    );
    const pages = {
      catalogue: () => catalogueHtml(view, this.pane),
      queue: () => queueHtml(view.queue),
      board: () => boardHtml(view.board, this.listingActivity(), this.stagedTags),
    };
    return `<div class="tab-strip" role="group" aria-label="${textHtml('hudChrome.finder.title')}">${tabs.join('')}</div>
      ${view.queue.proposal ? proposalHtml(view.queue.proposal) : ''}${pages[view.tab]()}`;
  }

  private updateClocks({ queue, cooldown, proposal }: DungeonFinderInfo): void {
    const write = (name: string, text: string) => setTextIfChanged(this.clockSlots.get(name), text);
    if (queue) write('waited', translate('hudChrome.finder.waited', { time: stopwatch(queue.waited) }));
    if (cooldown > 0) write('cooldown', translate('hudChrome.finder.cooldownNote', { seconds: cooldown }));
    if (!proposal) return;
    write('remaining', translate('hudChrome.finder.remaining', { seconds: proposal.remaining }));
    write('accepted', translate('hudChrome.finder.accepted', { accepted: proposal.accepted, size: proposal.size }));
  }

  private listingActivity(): string | undefined {
    const options = this.view?.board.createOptions ?? [];
    return (options.find(({ id }) => id === this.stagedListingActivity) ?? options.at(0))?.id;
  }

  private act(act: string, world: GameWorld): void {
    const activity = this.listingActivity();
    // A box that was ticked at an earlier level can't be unticked any more, and would have every join refused.
    const open = (id: string) => this.view?.queue.options.some((option) => option.id === id && option.eligible);
    if (act === 'join') world.dungeonFinderQueueJoin([...this.stagedActivityIds].filter(open));
    else if (act === 'leavequeue') world.dungeonFinderQueueLeave();
    else if (act === 'accept' || act === 'decline') world.dungeonFinderRespond(act === 'accept');
    else if (act === 'closelisting') world.dungeonFinderListingClose();
    else if (act === 'withdraw') world.dungeonFinderApplyCancel();
    else if (activity) world.dungeonFinderListingCreate(activity, [...this.stagedTags]);
  }

  private showEntrance(): void {
    const entrance = this.view?.detail.entrance;
    this.close();
    if (entrance) this.hud.windows.map.open(entrance);
  }
}
