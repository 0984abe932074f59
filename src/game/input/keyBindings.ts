import { readRecord, type StorageKey, writeJson } from '../settings/storage';
import { type CodePair, FIRST_BAR_SLOTS, type KeybindAction, keybindActionList, slotOfAction } from './keyActions';
import { bareCode, isReservedCode, keyChipLabel, keyLabel } from './keyCodes';

const BASE_KEY = 'qel_keybinds';

/** Which keys and mouse buttons mean which action. Every change is saved at once. */
export class KeyBindings {
  private readonly storageKey: StorageKey;
  private map = this.defaults();

  /** A suffix gives a character keys of his own, starting from those stored without one. */
  constructor(suffix = '') {
    this.storageKey = suffix ? `${BASE_KEY}:${suffix}` : BASE_KEY;
    this.load();
  }

  defaults(): Map<string, CodePair> {
    return new Map(keybindActionList.map(({ id, defaults }) => [id, [...defaults]]));
  }

  /** Stored codes win over the defaults of actions that the record doesn't mention. */
  load(): void {
    const stored = readRecord(this.storageKey) ?? readRecord(BASE_KEY) ?? {};
    const used = new Set<string>();
    const claim = ({ shares }: KeybindAction, code: unknown): string | null => {
      if (typeof code !== 'string' || isReservedCode(code) || (!shares && used.has(code))) return null;
      if (!shares) used.add(code);
      return code;
    };
    const isStored = ({ id }: KeybindAction) => Array.isArray(stored[id]);
    for (const action of [
      ...keybindActionList.filter(isStored),
      ...keybindActionList.filter((row) => !isStored(row)),
    ]) {
      const pair = isStored(action) ? (stored[action.id] as unknown[]) : action.defaults;
      this.map.set(action.id, [claim(action, pair[0]), claim(action, pair[1])]);
    }
  }

  save(): void {
    writeJson(this.storageKey, Object.fromEntries(this.map));
  }

  edgeActionForCombo(combo: string): string | null {
    return this.find(({ id, kind }) => kind === 'edge' && this.codesForAction(id).includes(combo));
  }

  heldActionForCode(code: string): string | null {
    return this.find(({ id, kind }) => kind === 'held' && this.codesForAction(id).map(bareCode).includes(code));
  }

  codesForAction(id: string): string[] {
    return this.map.get(id)?.filter((code) => code !== null) ?? [];
  }

  codeAt(id: string, index: number): string | null {
    return this.map.get(id)?.[index] ?? null;
  }

  labelAt(id: string, index: number): string {
    return keyLabel(this.codeAt(id, index));
  }

  /** What does the same on the device that the player holds instead; empty for what it can't do. */
  labelInHand: ((id: string) => string) | null = null;
  /** While he plays with his thumbs. */
  areOutOfReach = false;

  /** What to press, as the player is told. */
  primaryLabel(id: string): string {
    return this.labelInHand?.(id) || this.labelAt(id, 0) || this.labelAt(id, 1);
  }

  /** What a button says of itself: nothing, if the device in hand can't do the same. */
  shortcutLabel(id: string): string {
    if (this.labelInHand) return this.labelInHand(id);
    return this.areOutOfReach ? '' : this.primaryLabel(id);
  }

  /** The same for its corner, where an arrow or "LB" has room, and "View" would hide the button. */
  chipLabel(id: string): string {
    if (!this.labelInHand) return keyChipLabel(this.codesForAction(id)[0] ?? null);
    const label = this.labelInHand(id);
    return label.length > 2 ? '' : label;
  }

  /** Takes the code from whichever action had it. False for a reserved code or a place that doesn't exist. */
  bind(id: string, index: number, combo: string): boolean {
    const action = keybindActionList.find((row) => row.id === id);
    const pair = this.map.get(id);
    if (!action || !pair || (index !== 0 && index !== 1)) return false;
    const code = action.kind === 'held' ? bareCode(combo) : combo;
    if (isReservedCode(code)) return false;
    if (!action.shares) this.unbindEverywhere(code);
    pair[index] = code;
    this.save();
    return true;
  }

  clear(id: string, index: number): void {
    const pair = this.map.get(id);
    if (!pair || (index !== 0 && index !== 1)) return;
    pair[index] = null;
    this.save();
  }

  reset(): void {
    this.map = this.defaults();
    this.save();
  }

  /** The first bar gets its own keys back, wherever they went; the other bars get none. */
  resetSlots(): void {
    for (const { id, defaults } of keybindActionList) {
      const slot = slotOfAction(id);
      if (slot === null) continue;
      const pair: CodePair = slot < FIRST_BAR_SLOTS ? [...defaults] : [null, null];
      for (const code of pair) if (code) this.unbindEverywhere(code);
      this.map.set(id, pair);
    }
    this.save();
  }

  private find(test: (action: KeybindAction) => boolean): string | null {
    return keybindActionList.find(test)?.id ?? null;
  }

  private unbindEverywhere(code: string): void {
    for (const { id, shares } of keybindActionList) {
      const pair = this.map.get(id);
      while (!shares && pair?.includes(code)) pair[pair.indexOf(code)] = null;
    }
  }
}
