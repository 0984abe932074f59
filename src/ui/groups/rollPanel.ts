// One item's panel, of three kinds. It is built once, so that votes coming in move neither focus nor ticks.
import '../../game/language/en/groupWindows';
import { soundEffects } from '../../game/audio/soundEffects';
import { itemDefs } from '../../game/content/items/itemDefs';
import type { Id } from '../../game/content/shared/constants';
import { clamp01 } from '../../game/content/shared/numbers';
import { own } from '../../game/content/shared/records';
import { escapeHtml, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { LootRollView } from '../../game/sim/loot/readings';
import { LOOT_CHOICES, type LootChoice, ROLL_SECONDS } from '../../game/sim/loot/rolls';
import type { HudServices } from '../hud/services';
import { makeElement, within } from '../kit/elements';
import { delegate } from '../kit/repaint';
import { itemDisplayName, itemIconHtml } from '../tooltips/itemParts';

/** He chooses need, greed or pass; he hands the item out; he only looks on. */
export type RollKind = 'choose' | 'master' | 'watch';

const choiceButtonHtml = (choice: LootChoice, item: string) =>
  `<button type="button" class="btn loot-roll-btn ${choice}" data-choice="${choice}"
    aria-label="${textHtml(`itemUi.lootRoll.${choice}Aria`, { item })}">${textHtml(`itemUi.lootRoll.${choice}`)}</button>`;

const VOTES = '<div class="loot-roll-votes" aria-hidden="true"></div>';
const BODIES: Record<RollKind, (item: string) => string> = {
  watch: () => VOTES,
  choose: (item) =>
    `<div class="loot-roll-actions">${LOOT_CHOICES.map((choice) => choiceButtonHtml(choice, item)).join('')}</div>${VOTES}`,
  master: () => `<div class="master-loot-picks"></div>
    <div class="loot-roll-actions">
      <label class="ml-all-row"><input type="checkbox" class="ml-all">${textHtml('hudChrome.masterLoot.selectAll')}</label>
      <button type="button" class="btn btn-primary loot-roll-btn assign ml-roll"></button>
    </div>`,
};

function voteHtml({ pid, name, choice }: LootRollView['entries'][number], ownId: Id): string {
  return `<span class="loot-roll-vote${pid === ownId ? ' self' : ''}"><span>${escapeHtml(name)}</span>
    <b class="loot-roll-vote-chip ${choice ?? 'undecided'}">${choice ? textHtml(`itemUi.lootRoll.${choice}`) : ''}</b></span>`;
}

export class RollPanel {
  readonly root;
  private readonly count;
  private entriesShown = '';

  constructor(
    private readonly hud: HudServices,
    readonly kind: RollKind,
    { rollId, itemId, itemName, quality }: LootRollView,
    onAnswered: () => void,
  ) {
    const known = own(itemDefs, itemId) !== undefined;
    const name = known ? itemDisplayName(itemId) : itemName;
    const title = textHtml(kind === 'master' ? 'hudChrome.masterLoot.assignPrompt' : 'itemUi.lootRoll.title');
    const root = makeElement('div', { class: `loot-roll panel ${kind}`, role: 'group', 'aria-label': name });
    root.dataset.rollId = String(rollId);
    root.style.setProperty('--quality', `var(--q-${quality})`);
    root.innerHTML = `<div class="loot-roll-item" tabindex="0">${itemIconHtml(itemId)}
        <span class="loot-roll-title">${title}<span class="loot-roll-count" aria-hidden="true"></span></span>
        <span class="loot-roll-name">${escapeHtml(name)}</span>
      </div>
      <div class="loot-roll-timer" aria-hidden="true"><span></span></div>${BODIES[kind](name)}`;
    this.root = root;
    this.count = within(root, '.loot-roll-count');
    if (known) hud.attachTooltip(within(root, '.loot-roll-item'), () => hud.itemTooltip(itemId));

    delegate(root, 'click', '.loot-roll-btn', ({ dataset: { choice } }) => {
      soundEffects.click();
      if (choice) hud.world().submitLootRoll(rollId, choice as LootChoice);
      else hud.world().assignMasterLoot(rollId, this.ticked());
      onAnswered();
    });
    delegate(root, 'change', 'input', (box) => {
      if (box.matches('.ml-all')) for (const pick of this.picks()) pick.checked = (box as HTMLInputElement).checked;
      this.followTicks();
    });
  }

  update({ entries, expiresAt }: LootRollView): void {
    const { writer } = this.hud;
    const { time, playerId } = this.hud.world();
    const seconds = this.kind === 'master' ? ROLL_SECONDS.master : ROLL_SECONDS.needGreed;
    writer.setStyleProp(this.root, '--loot-roll-frac', clamp01((expiresAt - time) / seconds).toFixed(3));
    const signature = entries.map(({ pid, choice }) => `${pid}${choice}`).join();
    if (signature === this.entriesShown) return;
    this.entriesShown = signature;
    if (this.kind === 'master') {
      this.listCandidates(entries);
      return;
    }
    const answered = entries.filter(({ choice }) => choice).length;
    this.count.textContent = translate('itemUi.lootRoll.rolled', { answered, total: entries.length });
    within(this.root, '.loot-roll-votes').innerHTML = entries.map((entry) => voteHtml(entry, playerId)).join('');
  }

  private picks(): HTMLInputElement[] {
    return [...this.root.querySelectorAll<HTMLInputElement>('.ml-pick')];
  }

  private ticked(): Id[] {
    return this.picks().flatMap(({ checked, value }) => (checked ? Number(value) : []));
  }

  private listCandidates(entries: LootRollView['entries']): void {
    const ticked = this.ticked();
    const labels = entries.map(({ pid, name }) => {
      const box = makeElement('input', { type: 'checkbox', class: 'ml-pick', value: String(pid) });
      box.checked = ticked.includes(pid);
      return makeElement('label', {}, box, makeElement('span', {}, name));
    });
    within(this.root, '.master-loot-picks').replaceChildren(...labels);
    this.followTicks();
  }

  private followTicks(): void {
    const count = this.ticked().length;
    const button = within<HTMLButtonElement>(this.root, '.ml-roll');
    button.disabled = count === 0;
    button.textContent = translate(count > 1 ? 'hudChrome.masterLoot.rollButton' : 'hudChrome.masterLoot.giveButton');
    within<HTMLInputElement>(this.root, '.ml-all').checked = count > 0 && count === this.picks().length;
  }
}
