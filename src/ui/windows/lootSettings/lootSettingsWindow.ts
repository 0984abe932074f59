import '../../../game/language/en/groupWindows';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import { LOOT_THRESHOLDS, type LootThreshold } from '../../../game/sim/groups/party';
import type { PartyInfoView } from '../../../game/sim/groups/partyView';
import { SCREEN_MARGIN } from '../../hud/popups/placement';
import type { HudServices, HudWindow } from '../../hud/services';
import { byId, within } from '../../kit/elements';
import { type FocusHandle, setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { titleBarHtml } from '../goodsWindow';
import './lootSettings.css';

const GROUP_LOOT = 'group';
const THRESHOLD_KEYS: Record<LootThreshold, TextKey> = {
  uncommon: 'hudChrome.masterLoot.thresholdUncommon',
  rare: 'hudChrome.masterLoot.thresholdRare',
  epic: 'hudChrome.masterLoot.thresholdEpic',
};

function selectRowHtml(id: string, labelKey: TextKey, options: string[][], chosen: string, hidden = false): string {
  const optionHtml = ([value, label]: string[]) =>
    `<option value="${value}"${value === chosen ? ' selected' : ''}>${escapeHtml(label)}</option>`;
  return `<label id="${id}-row" class="ls-row"${hidden ? ' hidden' : ''}><span class="ls-lbl">${textHtml(labelKey)}</span>
    <select id="${id}" class="field hud-select" data-focus-key="${id}">${options.map(optionHtml).join('')}</select></label>`;
}

function lootSettingsEditorHtml({ master: { enabled, looter, threshold }, members }: PartyInfoView): string {
  const methods = [
    [GROUP_LOOT, translate('hudChrome.lootSettings.groupLoot')],
    ['0', translate('hudChrome.lootSettings.leaderOption')],
    ...members.map(({ pid, name }) => [String(pid), translate('hudChrome.lootSettings.masterOption', { name })]),
  ];
  const method = enabled ? String(members.some(({ pid }) => pid === looter) ? looter : 0) : GROUP_LOOT;
  const thresholds = LOOT_THRESHOLDS.map((quality) => [quality, translate(THRESHOLD_KEYS[quality])]);
  return (
    selectRowHtml('ls-method', 'hudChrome.lootSettings.method', methods, method) +
    selectRowHtml('ls-threshold', 'hudChrome.lootSettings.rollThreshold', thresholds, threshold, !enabled)
  );
}

function lootSettingsReadOnlyHtml({ master, members, leader }: PartyInfoView): string {
  const row = (labelKey: TextKey, value: string) =>
    `<div class="ls-row ls-ro"><span class="ls-lbl">${textHtml(labelKey)}</span><b class="ls-val">${escapeHtml(value)}</b></div>`;
  if (!master.enabled) return row('hudChrome.lootSettings.method', translate('hudChrome.lootSettings.groupLoot'));
  const looter = members.find(({ pid }) => pid === master.looter) ?? members.find(({ pid }) => pid === leader);
  return (
    row('hudChrome.lootSettings.method', translate('hudChrome.lootSettings.valueMaster')) +
    row('hudChrome.masterLoot.looterLabel', looter?.name ?? '') +
    row('hudChrome.masterLoot.thresholdLabel', translate(THRESHOLD_KEYS[master.threshold]))
  );
}

/** The leader chooses here how the party loots; the others read it. It stands by the party frames. */
export class LootSettingsWindow implements HudWindow {
  private painted = '';
  private trap: FocusHandle | null = null;

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    setDialogA11y(root, { labelledBy: 'loot-settings-title' });
    delegate(root, 'change', 'select', () => this.send());
    const frames = document.getElementById('party-frames');
    if (!frames) return;
    const followFrames = () => this.isOpen && this.place();
    new ResizeObserver(followFrames).observe(frames);
    new MutationObserver(followFrames).observe(frames, { attributeFilter: ['style'] });
  }

  get isOpen(): boolean {
    return this.root.style.display === 'block';
  }

  /** The player has asked for it. */
  open(): void {
    const { hud, root } = this;
    if (!hud.world().partyInfo) return;
    hud.closeOtherWindows(root);
    this.trap ??= hud.focus.open({ root: () => root, returnFocusTo: hud.focus.activeFocusable() });
    this.openAside();
    delete root.dataset.unasked;
    (root.querySelector('select') ?? within(root, '[data-close]')).focus();
  }

  /** For a new leader, who may be in the middle of something else. */
  openAside(): void {
    if (this.isOpen) return;
    delete this.root.dataset.windowMoved;
    // A pad goes on with the fight, too.
    this.root.dataset.unasked = 'true';
    this.root.style.display = 'block';
    this.relocalize();
  }

  close(): void {
    this.trap?.release(this.root.contains(document.activeElement));
    this.trap = null;
    this.root.style.display = 'none';
  }

  refreshIfChanged(): void {
    const { partyInfo: party, playerId } = this.hud.world();
    if (!party) {
      this.close();
      return;
    }
    const signature = JSON.stringify([party.master, party.leader, party.members.map(({ pid }) => pid)]);
    if (signature === this.painted) return;
    this.painted = signature;
    const title = `<span id="loot-settings-title">${textHtml('hudChrome.lootSettings.title')}</span>`;
    const body = party.leader === playerId ? lootSettingsEditorHtml(party) : lootSettingsReadOnlyHtml(party);
    repaint(
      this.root,
      `${titleBarHtml(title, translate('hudChrome.lootSettings.close'))}<div class="ls-body">${body}</div>`,
    );
    this.place();
  }

  relocalize(): void {
    this.painted = '';
    if (this.isOpen) this.refreshIfChanged();
  }

  private send(): void {
    const chosen = (id: string) => within<HTMLSelectElement>(this.root, id).value;
    const master = chosen('#ls-method') !== GROUP_LOOT;
    const looter = master ? Number(chosen('#ls-method')) : 0;
    this.hud.world().setLootMethod(master, looter, chosen('#ls-threshold') as LootThreshold);
  }

  /** Below the frames where it ends above the chat, else beside them. Once dragged, it stays. */
  private place(): void {
    const { hud, root } = this;
    const frames = document.getElementById('party-frames')?.getBoundingClientRect();
    if (!frames || root.dataset.windowMoved || hud.isMobileLayout()) return;
    const gap = SCREEN_MARGIN * hud.uiScale();
    const floor = byId('chatlog-wrap').getBoundingClientRect().top || innerHeight;
    const fitsBelow = frames.bottom + root.getBoundingClientRect().height + 2 * gap <= floor;
    if (fitsBelow) hud.placePopup(root, frames.left + gap, frames.bottom + gap);
    else hud.placePopup(root, frames.right + gap, frames.top + gap);
  }
}
