export type PetCommand = 'attack' | 'stop' | 'taunt' | 'defensive' | 'aggressive';

/** What keys and clicks come to; the code that starts the world decides. */
export interface InputCallbacks {
  onAbilityDown(slot: number): void;
  onAbilityUp(slot: number): void;
  onTab(): void;
  onTabPrev(): void;
  onTargetFriendly(): void;
  onCycleFriendly(): void;
  onPet(command: PetCommand): void;
  onTargetPet(): void;
  /** `escape`, and every action of the interface. */
  onUiKey(action: string): void;
  /** A key is lost, not released, when the page's focus goes while it is down. */
  onEmoteWheel(key: 'held' | 'released' | 'lost'): void;
  onClickPick(x: number, y: number, button: number): void;
  onAttackMove?(x: number, y: number): void;
  onManualKey?(): void;
  canUseGameKeys?(): boolean;
}

/** The edge actions with a callback of their own; all others go to `onUiKey`. */
export const EDGE_CALLBACKS: Record<string, (cb: InputCallbacks) => void> = {
  target: (cb) => cb.onTab(),
  targetPrev: (cb) => cb.onTabPrev(),
  targetFriendly: (cb) => cb.onTargetFriendly(),
  targetFriendlyNext: (cb) => cb.onCycleFriendly(),
  petAttack: (cb) => cb.onPet('attack'),
  petStop: (cb) => cb.onPet('stop'),
  petTaunt: (cb) => cb.onPet('taunt'),
  petDefensive: (cb) => cb.onPet('defensive'),
  petAggressive: (cb) => cb.onPet('aggressive'),
  targetPet: (cb) => cb.onTargetPet(),
  // Acts only through its own test, before all others.
  attackMove: () => {},
};
