import { isComposingKey } from '../../../game/input/keyCodes';
import '../../../game/language/en/socialWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate, type Values } from '../../../game/language/translate';
import { read, write } from '../../../game/settings/storage';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { withBoldNames } from '../../community/communityReactions';
import type { HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { keepingWork, patchList } from '../../kit/patchList';
import { delegate } from '../../kit/repaint';
import { focusSelectedTab, tabStripHtml, wireTabStrip } from '../../kit/tabs';
import { titleBarHtml } from '../goodsWindow';
import { PlainWindow } from '../plainWindow';
import { NameSuggestions } from './nameSuggestions';
import { footerHtml, NAME_FIELDS, type NameField, type SocialTab } from './socialFooter';
import { emptyHtml, friendsHtml, guildHtml, listHtml, raidHtml } from './socialLists';
import { guildRosterModel, raidGroupsModel } from './socialModel';
import './social.css';

const HIDE_OFFLINE_KEY = 'qel_guild_hide_offline';

const TAB_LABELS: Record<SocialTab, TextKey> = {
  friends: 'hud.social.friendsTab',
  guild: 'hud.social.guildTab',
  ignore: 'hudChrome.social.ignoredTab',
  block: 'hudChrome.social.blockedTab',
  raid: 'hud.social.raidTab',
};

type Act = (world: GameWorld, name: string, data: DOMStringMap) => unknown;

export class SocialWindow extends PlainWindow {
  private tab: SocialTab = 'friends';
  private hideOffline = read(HIDE_OFFLINE_KEY) === '1';
  private notice: { text: string; error: boolean } | null = null;
  private lastStruct = '';
  /** What the list was painted from. Online that stays the same object until there is news. */
  private lastContent: unknown;
  private readonly suggestions: NameSuggestions;

  private readonly acts: Record<string, Act> = {
    'friend-accept': (world, name) => world.friendAccept(name),
    'friend-decline': (world, name) => world.friendDecline(name),
    unfriend: (world, name) => world.friendRemove(name),
    'party-invite': (world, name) => world.chat(`/invite ${name}`),
    unignore: (world, name) => world.ignoreRemove(name),
    unblock: (world, name) => world.blockRemove(name),
    gkick: (world, name) => world.guildKick(name),
    promote: (world, name) => world.guildPromote(name),
    demote: (world, name) => world.guildDemote(name),
    gtransfer: (world, name) =>
      this.ask(withBoldNames('hud.social.transferPrompt', { name }), 'hud.social.transferConfirm', () =>
        world.guildTransfer(name),
      ),
    'guild-leave': (world) =>
      this.ask(textHtml('hud.social.leavePrompt'), 'hud.social.leaveGuild', () => world.guildLeave()),
    'guild-disband': (world) =>
      this.ask(textHtml('hud.social.disbandPrompt'), 'hud.social.disbandConfirm', () => world.guildDisband()),
    'guild-create': (world) => {
      const name = this.input('gname')?.value.trim();
      if (name) world.guildCreate(name);
      this.clear('gname');
    },
    'gmotd-save': (world) => world.guildSetMotd(this.input('gmotd')?.value ?? ''),
    'toggle-hide-offline': () => {
      this.hideOffline = !this.hideOffline;
      write(HIDE_OFFLINE_KEY, this.hideOffline ? '1' : '0');
      this.refreshList();
    },
    'raid-move': (world, _, data) => {
      const [pid, group] = [Number(data.pid), Number(data.group)];
      if (Number.isFinite(pid) && (group === 1 || group === 2)) world.moveRaidMember(pid, group);
    },
    'convert-raid': (world) => [world.convertPartyToRaid(), this.selectRaidTab()],
    'convert-party': (world) => [world.convertRaidToParty(), this.selectRaidTab()],
  };

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    for (const field of Object.keys(NAME_FIELDS) as NameField[]) {
      this.acts[NAME_FIELDS[field].act] = () => this.resolveAndAct(field, this.input(field)?.value ?? '');
    }
    this.suggestions = new NameSuggestions(hud, root, (field, name) => this.resolveAndAct(field as NameField, name));
    delegate(root, 'click', '[data-whisper]', ({ dataset }) => hud.chat.openInput(`/w ${dataset.whisper} `));
    delegate(root, 'click', '[data-act]', ({ dataset }) => {
      soundEffects.click();
      this.acts[dataset.act ?? ''](hud.world(), dataset.name ?? '', dataset);
    });
    delegate(root, 'keydown', 'input:not([data-suggest])', (input, event) => {
      if (event.key !== 'Enter' || isComposingKey(event)) return;
      event.stopPropagation();
      input.parentElement?.querySelector('button')?.click();
    });
  }

  selectRaidTab(): void {
    this.select('raid');
  }

  refreshIfChanged(): void {
    if (this.structure() !== this.lastStruct) this.render();
    else if (this.content() !== this.lastContent) this.refreshList();
  }

  override relocalize(): void {
    this.suggestions.hide();
    super.relocalize();
  }

  render(): void {
    const { root, tab } = this;
    const { socialInfo, realm } = this.hud.world();
    const realmTag = socialInfo && realm ? `<span class="soc-realm-tag"> - ${escapeHtml(realm)}</span>` : '';
    const tabs = tabStripHtml({
      ariaLabel: translate('hud.social.title'),
      stripClass: 'tab-strip soc-tabs',
      tabClass: 'soc-tab',
      selectedClass: 'on',
      panelId: 'soc-body-panel',
      tabs: Object.entries(TAB_LABELS).map(([id, key]) => ({ id, label: translate(key) })),
      selected: tab,
    });
    const scrolled = root.querySelector(`.soc-body[data-of="${tab}"]`)?.scrollTop ?? 0;
    this.lastStruct = this.structure();
    setDialogA11y(root, { label: translate('hud.social.title') });
    keepingWork(root, () => {
      root.innerHTML = `${titleBarHtml(`<span>${textHtml('hud.social.title')}${realmTag}</span>`, translate('hud.options.returnToGame'))}
        ${tabs}<div id="soc-body-panel" class="soc-body" role="tabpanel" data-of="${tab}"></div>
        <div class="soc-notice" role="status"></div><div class="soc-footer">${footerHtml(tab, socialInfo)}</div>`;
      this.refreshList();
    });
    within(root, '.soc-body').scrollTop = scrolled;
    wireTabStrip(root, 'soc-tab', (id, byKeyboard) => {
      this.select(id as SocialTab);
      if (byKeyboard) focusSelectedTab(root, 'soc-tab', 'on');
    });
    this.suggestions.render();
    this.renderNotice();
  }

  protected begin(): void {
    this.root.replaceChildren();
    this.select(this.tab);
  }

  private select(tab: SocialTab): void {
    this.tab = tab;
    this.notice = null;
    this.suggestions.hide();
    if (this.isOpen) this.render();
  }

  /** All that the frame and the footer depend on. */
  private structure(): string {
    const { socialInfo } = this.hud.world();
    const guild = this.tab === 'guild' ? socialInfo?.guild : null;
    return [this.tab, socialInfo !== null, guild?.rank, guild?.rank === 'leader' && guild.members.length > 1].join();
  }

  private content(): unknown {
    const world = this.hud.world();
    return this.tab === 'raid' ? world.partyInfo : world.socialInfo;
  }

  private blocks(): string[] {
    const { socialInfo, partyInfo, player } = this.hud.world();
    if (this.tab === 'raid') return raidHtml(raidGroupsModel(partyInfo, player.id));
    if (!socialInfo) return [emptyHtml('hud.social.offlineEmpty')];
    if (this.tab === 'friends') return friendsHtml(socialInfo);
    if (this.tab === 'guild') return guildHtml(guildRosterModel(socialInfo, player.name), this.hideOffline, Date.now());
    return listHtml(socialInfo, this.tab === 'ignore' ? 'ignored' : 'blocked');
  }

  private refreshList(): void {
    const panel = within(this.root, '.soc-body');
    this.lastContent = this.content();
    keepingWork(panel, () => patchList(panel, this.blocks()));
  }

  private input(field: string): HTMLInputElement | null {
    return this.root.querySelector(`[data-field="${field}"]`);
  }

  private clear(field: string): void {
    const input = this.input(field);
    if (input) input.value = '';
  }

  private ask(html: string, accept: TextKey, onAccept: () => void): void {
    this.hud.showPrompt(html, translate(accept), onAccept, () => {});
  }

  /** The notice tells of the request; the realm's answer comes as events. */
  private async resolveAndAct(field: NameField, text: string): Promise<void> {
    const world = this.hud.world();
    const typed = text.trim();
    if (!typed) return;
    const { name } =
      (await world.searchCharacters(typed)).find((found) => found.name.toLowerCase() === typed.toLowerCase()) ?? {};
    this.suggestions.hide();
    if (!name) {
      this.setNotice(
        'hud.social.noPlayerNamed',
        { name: typed, realm: world.realm || translate('hud.social.currentRealm') },
        true,
      );
    } else if (name === world.player.name) this.setNotice('hud.social.selfNotice', {}, true);
    else {
      world[NAME_FIELDS[field].command](name);
      this.setNotice(NAME_FIELDS[field].notice, { name }, false);
      this.clear(field);
    }
  }

  private setNotice(key: TextKey, values: Values, error: boolean): void {
    this.notice = { text: translate(key, values), error };
    this.renderNotice();
  }

  private renderNotice(): void {
    const line = within(this.root, '.soc-notice');
    line.hidden = !this.notice;
    line.className = `soc-notice ${this.notice?.error ? 'err' : 'ok'}`;
    line.textContent = this.notice?.text ?? '';
  }
}
