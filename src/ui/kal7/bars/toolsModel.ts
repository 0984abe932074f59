// What the tool strip shows, as one record that is written over in place.
import type { ItemDef } from '../../../game/content/items/item';
import { SECOND_PROFILE } from '../../../game/content/shared/profileClasses';
import { pickAutoPotions } from '../../../game/sim/kal7/potions';
import type { DomWriter } from '../../kit/createDomWriter';

export const POTION_KINDS = ['health', 'mana'] as const;
export type PotionKind = (typeof POTION_KINDS)[number];

export interface Kal7ToolsInput {
  profile: string | undefined;
  autoBattleActive: boolean;
  autoCollectActive: boolean;
  autoBattleKeybind: string;
  autoCollectKeybind: string;
  inventory: readonly ({ itemId: string } | null | undefined)[];
  playerLevel?: number;
}

export interface Kal7ToolsView {
  visible: boolean;
  autoBattleActive: boolean;
  autoCollectActive: boolean;
  autoBattleKeybind: string;
  autoCollectKeybind: string;
  /** Of the potion kinds, in their order. */
  potionIds: (string | null)[];
}

export function kal7ToolsModel(lookup: (itemId: string) => ItemDef | undefined) {
  const view: Kal7ToolsView = {
    visible: false,
    autoBattleActive: false,
    autoCollectActive: false,
    autoBattleKeybind: '',
    autoCollectKeybind: '',
    potionIds: [null, null],
  };
  return {
    tick(input: Kal7ToolsInput): Kal7ToolsView {
      view.visible = input.profile === SECOND_PROFILE;
      view.autoBattleActive = input.autoBattleActive;
      view.autoCollectActive = input.autoCollectActive;
      view.autoBattleKeybind = input.autoBattleKeybind;
      view.autoCollectKeybind = input.autoCollectKeybind;
      pickAutoPotions(input.inventory, lookup, view.potionIds, input.playerLevel);
      return view;
    },
  };
}

export interface Kal7ToolElements {
  root: HTMLElement;
  autoBattleButton: HTMLElement;
  autoBattleKeybind: HTMLElement;
  autoCollectButton: HTMLElement;
  autoCollectKeybind: HTMLElement;
  mobileAutoCollectButton?: HTMLElement;
}

export class Kal7ToolsPainter {
  constructor(
    private readonly writer: DomWriter,
    private readonly elements: Kal7ToolElements,
  ) {}

  paint(view: Kal7ToolsView): void {
    const { writer, elements } = this;
    writer.setDisplay(elements.root, view.visible ? 'flex' : 'none');
    this.paintToggle(elements.autoBattleButton, view.autoBattleActive);
    this.paintToggle(elements.autoCollectButton, view.autoCollectActive);
    if (elements.mobileAutoCollectButton) this.paintToggle(elements.mobileAutoCollectButton, view.autoCollectActive);
    writer.setText(elements.autoBattleKeybind, view.autoBattleKeybind);
    writer.setText(elements.autoCollectKeybind, view.autoCollectKeybind);
  }

  private paintToggle(button: HTMLElement, on: boolean): void {
    this.writer.toggleClass(button, 'active', on);
    this.writer.setAttr(button, 'aria-pressed', on ? 'true' : 'false');
  }
}
