// Opening the sheet, or a list of faces, for the first time would stall a frame. So after the player has entered the
// world they are made ready one at a time, whenever the picture can spare the time.
import { PLAYER_CLASSES, type PlayerClass } from '../../game/content/shared/constants';
import type { PortraitFramingName } from '../hud/services';

export interface PreviewPrewarmUnit {
  /** The surface that it makes ready: while that is on the screen, it waits. */
  family: 'char';
  label: string;
  run(): unknown;
}

/** How far into which of its clips a figure is held still. */
interface CardPose {
  clips: readonly string[];
  fraction: number;
}

export interface PreviewPrewarmOptions {
  includeCharFamily: boolean;
  playerClass: PlayerClass;
  warmCharSkins: boolean;
  skinCount(visualKey: string): number;
  /** Of a player card's pictures; only who shows many of them has use for it. */
  cardPoses?: readonly CardPose[];
  allClasses?: readonly PlayerClass[];
  portraitFramings?: readonly PortraitFramingName[];
  renderCharShell(): unknown;
  prewarmCharSkin(skin: number): unknown;
  prewarmCardPose?(pose: CardPose): unknown;
  renderPortrait(cls: PlayerClass, skin: number, framing: PortraitFramingName): unknown;
}

export function previewPrewarmUnits({
  includeCharFamily,
  playerClass,
  warmCharSkins,
  skinCount,
  allClasses = PLAYER_CLASSES,
  portraitFramings = ['headshot'],
  cardPoses = [],
  ...work
}: PreviewPrewarmOptions): PreviewPrewarmUnit[] {
  const units: PreviewPrewarmUnit[] = [];
  const add = (label: string, run: () => unknown) => units.push({ family: 'char', label: `preview:${label}`, run });
  const skinsOf = (cls: PlayerClass) => Array.from({ length: skinCount(`player_${cls}`) }, (_, skin) => skin);
  if (includeCharFamily) {
    add('char-window', () => work.renderCharShell());
    if (warmCharSkins)
      for (const skin of skinsOf(playerClass)) add(`char-skin:${skin}`, () => work.prewarmCharSkin(skin));
    for (const [place, pose] of cardPoses.entries()) add(`card-pose:${place}`, () => work.prewarmCardPose?.(pose));
  }
  for (const cls of allClasses)
    for (const skin of skinsOf(cls))
      for (const framing of portraitFramings)
        add(`portrait:${cls}:${skin}:${framing}`, () => work.renderPortrait(cls, skin, framing));
  return units;
}

export interface PreviewPrewarmHooks {
  isFamilyBusy(family: PreviewPrewarmUnit['family']): boolean;
  hasHeadroom?(): boolean;
  delay(ms: number): Promise<unknown>;
  enqueue(label: string, run: () => unknown): Promise<unknown>;
  onUnitError?(label: string, error: unknown): void;
}

const POLL_MS = 250;
const BETWEEN_UNITS_MS = 750;
const MOST_HEADROOM_POLLS = 15;

export interface PreviewPrewarmHandle {
  cancel(): void;
  done: Promise<void>;
}

export function schedulePreviewPrewarm(
  units: readonly PreviewPrewarmUnit[],
  { isFamilyBusy, hasHeadroom, delay, enqueue, onUnitError }: PreviewPrewarmHooks,
): PreviewPrewarmHandle {
  let cancelled = false;
  async function awaitTurn(family: PreviewPrewarmUnit['family']): Promise<void> {
    do {
      while (!cancelled && isFamilyBusy(family)) await delay(POLL_MS);
      for (let polls = 0; !cancelled && hasHeadroom?.() === false && polls < MOST_HEADROOM_POLLS; polls++)
        await delay(POLL_MS);
    } while (!cancelled && isFamilyBusy(family));
  }
  async function run(): Promise<void> {
    for (const unit of units) {
      await awaitTurn(unit.family);
      if (cancelled) return;
      try {
        await enqueue(unit.label, unit.run);
      } catch (error) {
        onUnitError?.(unit.label, error);
      }
      if (cancelled) return;
      await delay(BETWEEN_UNITS_MS);
      if (cancelled) return;
    }
  }
  return {
    cancel: () => {
      cancelled = true;
    },
    done: run(),
  };
}
