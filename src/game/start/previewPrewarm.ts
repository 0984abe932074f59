// After the world is shown the sheet's model and the faces of all classes are made ready, one at a time.
import { skinVariantCount } from '../../render/characters/definitions';
import { type PreviewPrewarmHandle, previewPrewarmUnits, schedulePreviewPrewarm } from '../../ui/frames/previewPrewarm';
import { drawsInSoftware, graphicsProfile } from '../settings/graphics';
import type { RunningWorld } from './runningWorld';

let previewPrewarmHandle: PreviewPrewarmHandle | null = null;

export function cancelPreviewPrewarm(): void {
  previewPrewarmHandle?.cancel();
  previewPrewarmHandle = null;
}

/** Not where a second 3D context is dear: there it is made when the sheet is first opened. */
export function startPostEntryPreviewPrewarm({ hud, world }: RunningWorld, includeCharFamily: boolean): void {
  cancelPreviewPrewarm();
  if (graphicsProfile().tightMemory || drawsInSoftware()) return;
  const { char } = hud.windows;
  const units = previewPrewarmUnits({
    includeCharFamily,
    playerClass: world.cfg.playerClass,
    warmCharSkins: !world.player.modularAppearance || world.player.skinCatalog === 'mech',
    skinCount: skinVariantCount,
    renderCharShell: () => char.prewarmPreview(),
    prewarmCharSkin: (skin) => char.preview.prewarm([skin]),
    renderPortrait: (cls, skin, framing) => hud.portraits.prepare({ cls, skin }, framing),
  });
  previewPrewarmHandle = schedulePreviewPrewarm(units, {
    isFamilyBusy: () => char.isOpen || char.preview.isOnScreen,
    hasHeadroom: () => hud.picture.hasHeadroom(),
    delay: (ms) => new Promise((resolve) => setTimeout(resolve, ms)),
    enqueue: (label, run) => hud.picture.enqueuePreview(label, run),
    onUnitError: (label, error) => console.warn(`[preview-prewarm] unit failed: ${label}`, error),
  });
}
