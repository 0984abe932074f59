/** What a finger does from its touch to its lift. A thumb that slides over another control changes nothing. */
export type FingerOwner = 'movement' | 'camera' | 'groundAim' | 'combat';

export interface TouchScene {
  windowOpen: boolean;
  /** In the zone of the movement joystick, or on it. */
  onMoveZone: boolean;
  onCombatButton: boolean;
  onWorld: boolean;
}

/** Null for a finger that nothing in the game follows, such as one that scrolls a window. */
export function ownerOfTouch({ windowOpen, onMoveZone, onCombatButton, onWorld }: TouchScene): FingerOwner | null {
  if (onCombatButton) return 'combat';
  if (windowOpen) return null;
  if (onMoveZone) return 'movement';
  return onWorld ? 'camera' : null;
}

/** Which finger belongs to whom. */
export class FingerOwners {
  private readonly owners = new Map<number, FingerOwner>();

  set(pointerId: number, owner: FingerOwner): void {
    this.owners.set(pointerId, owner);
  }

  get(pointerId: number): FingerOwner | null {
    return this.owners.get(pointerId) ?? null;
  }

  release(pointerId: number): void {
    this.owners.delete(pointerId);
  }

  releaseAll(): void {
    this.owners.clear();
  }
}
