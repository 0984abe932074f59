import '../../../game/language/en/groupWindows';
import { classDefs } from '../../../game/content/classes/classDefs';
import { borderPaletteOf } from '../../../game/content/community/borders';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { cssColor } from '../../../game/content/shared/colors';
import { type EquipSlot, isPlayerClass, type PlayerClass } from '../../../game/content/shared/constants';
import { own } from '../../../game/content/shared/records';
import { titleName } from '../../../game/language/communityText';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { Entity } from '../../../game/sim/world/entity';
import { fallBackFromAvatars } from '../../community/avatarFallback';
import { fillPendingPortraits, portraitChipHtml } from '../../frames/portraitChip';
import type { HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { itemTooltip } from '../../tooltips/item';
import { itemIconHtml, itemNameHtml, slotName } from '../../tooltips/itemParts';
import { classDisplayName } from '../../tooltips/phrases';
import { BaseWindow } from '../baseWindow';
import { PAPERDOLL } from '../character/sheetMarkup';
import { titleBarHtml } from '../goodsWindow';
import { curatorRankName, inspectBadgesHtml } from './inspectBadges';
import './inspect.css';

interface Profile {
  name: string;
  level: number;
  cls: PlayerClass;
  guild: string | null | undefined;
  /** In sight: what he wears and has collected. */
  unit?: Entity;
}

const line = (className: string, text: string | null | undefined) =>
  text ? `<div class="${className}">${escapeHtml(text)}</div>` : '';

function borderAttrs(border: string | null = null): string {
  const palette = borderPaletteOf(border);
  if (!palette || !border) return '';
  const { frame, edge, glow } = palette;
  return `data-border="${escapeHtml(border)}" style="--border-accent-frame:${frame};--border-accent-edge:${edge};--border-accent-glow:${glow}"`;
}

function curatorLine({ curatorRank = 0, relicsOwned: owned, relicsTotal: total }: Entity): string {
  if (curatorRank === 0 || owned === undefined || total === undefined) return '';
  return `${translate('hudChrome.reliquary.charCompletionLabel')}: ${translate('hudChrome.reliquary.charCompletion', { owned, total })} · ${curatorRankName(curatorRank)}`;
}

function cardHtml({ name, level, cls, guild, unit }: Profile, portraitHtml: string): string {
  return `<div class="inspect-card">
    ${portraitHtml}
    <div class="inspect-who">
      <div class="inspect-name" ${borderAttrs(unit?.border)}>${escapeHtml(name)}</div>${line('inspect-title', titleName(unit?.title ?? null))}
      ${line('muted', translate('itemUi.equipment.levelClass', { level, className: classDisplayName(cls) }))}
      ${line('inspect-guild', guild && `<${guild}>`)}${line('muted', unit && curatorLine(unit))}
    </div>
  </div>`;
}

function slotHtml({ equippedItems, equippedInstances }: Entity, slot: EquipSlot): string {
  const itemId = equippedItems[slot];
  const instance = equippedInstances[slot];
  return `<div class="equip-slot"${itemId ? ` tabindex="0" data-slot="${slot}"` : ''}>
    ${itemId ? itemIconHtml(itemId, instance) : itemIconHtml('slot_empty')}
    <span class="equip-head"><small>${escapeHtml(slotName(slot))}</small></span>
    ${itemId ? itemNameHtml(itemId, instance) : `<span class="equip-none">${textHtml('itemUi.equipment.empty')}</span>`}
  </div>`;
}

/** Another character, as he was when it opened: with his gear while he is in sight, else his public sheet. */
export class InspectWindow extends BaseWindow {
  /** So that a sheet which comes late replaces nothing that was asked for after it. */
  private asked = 0;
  private paint = () => {};

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    setDialogA11y(root, { labelledBy: 'inspect-window-title' });
    fallBackFromAvatars(root);
  }

  async openFor(name: string, unit: Entity | undefined): Promise<void> {
    const request = ++this.asked;
    if (unit) {
      const cls = unit.templateId;
      if (isPlayerClass(cls)) this.show(() => this.paintUnit(unit, cls));
      return;
    }
    const world = this.hud.world();
    const member = world.partyInfo?.members.find((other) => other.name === name);
    const sheet = (await world.characterProfile(name)) ?? (member && { ...member, guild: null, skin: undefined });
    if (request !== this.asked) return;
    const cls = sheet?.cls ?? '';
    if (!sheet || !isPlayerClass(cls)) this.hud.showError(translate('hudChrome.playerMenu.noProfile', { name }));
    else
      this.show(() =>
        this.write(cls, 'remote', cardHtml({ ...sheet, cls }, this.chip(cls, name, { skin: sheet.skin }))),
      );
  }

  relocalize(): void {
    if (this.isOpen) this.paint();
  }

  override close(): void {
    if (this.isOpen) this.asked++;
    super.close();
  }

  protected override givesFocusBack(): boolean {
    return this.root.contains(document.activeElement);
  }

  /** Of who is in sight as he looks, else of his class. */
  private chip(cls: PlayerClass, name: string, look: { unit?: Entity; skin?: number }): string {
    return portraitChipHtml(this.hud, { cls, name, ...look, variant: 'lg', within: this.root });
  }

  protected gearHtml(unit: Entity, side: 'left' | 'right'): string {
    return PAPERDOLL[side].map((slot) => slotHtml(unit, slot)).join('');
  }

  protected describeGear(unit: Entity): void {
    const { hud, root } = this;
    for (const row of root.querySelectorAll<HTMLElement>('[data-slot]')) {
      const slot = row.dataset.slot as EquipSlot;
      const item = own(itemDefs, unit.equippedItems[slot] ?? '');
      const instance = unit.equippedInstances[slot];
      if (item) hud.attachTooltip(row, () => itemTooltip(hud.world(), item, instance, false));
    }
  }

  private paperdollHtml(unit: Entity): string {
    const column = (side: 'left' | 'right') =>
      `<div id="inspect-equip-${side}" class="equip-col-${side}">${this.gearHtml(unit, side)}</div>`;
    return `<h3 class="section">${textHtml('classDetails.sections.equipment')}</h3>
      <div class="paperdoll">${column('left')}
        <div id="inspect-model-preview" role="img" aria-label="${textHtml('hudChrome.character.modelPreview')}"></div>
      ${column('right')}</div>`;
  }

  private paintUnit(unit: Entity, cls: PlayerClass): void {
    const { hud, root } = this;
    const { name, level, guild } = unit;
    const badges = inspectBadgesHtml(unit, hud.settings.get('showDevBadges'), Date.now());
    this.write(
      cls,
      'local',
      cardHtml({ name, level, cls, guild, unit }, this.chip(cls, name, { unit, skin: unit.skin })) +
        badges +
        this.paperdollHtml(unit),
    );
    this.describeGear(unit);
    hud.windows.char.preview.mount(within(root, '#inspect-model-preview'), cls, unit, 'inspect');
  }

  private show(paint: () => void): void {
    const { hud, root } = this;
    const opener = hud.focus.activeFocusable();
    hud.closeOtherWindows(root);
    // There is one model for both.
    if (hud.windows.char.isOpen) hud.closeManagedWindow(hud.windows.char.root);
    this.paint = paint;
    this.appear(opener);
    paint();
    root.focus({ preventScroll: true });
  }

  private write(cls: PlayerClass, mode: 'local' | 'remote', body: string): void {
    const { hud, root } = this;
    const title = `<span id="inspect-window-title">${textHtml('character.profile')}</span>`;
    root.innerHTML = `${titleBarHtml(title, translate('character.closeProfile'))}<div class="inspect-body">${body}</div>`;
    root.dataset.mode = mode;
    fillPendingPortraits(hud, root);
    root.style.setProperty('--class-color', cssColor(classDefs[cls].color));
  }
}
