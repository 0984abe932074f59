import type { PlayerClass } from '../../game/content/shared/constants';
import { isPlayerClass } from '../../game/content/shared/constants';
import { escapeHtml, textHtml } from '../../game/language/format';
import { crestFallbackAttributes } from '../../icons/crestMarkup';
import { applyCrestFallbacks, clearCrestFallback } from '../../icons/crests';
import { iconImageUrl } from '../../icons/images';
import { DEFAULT_ICON_SIZE } from '../../icons/recipe';
import type { ClassPortrait, HudServices, PortraitFramingName, PortraitSubject } from '../hud/services';
import { makeElement } from '../kit/elements';
import './portraitChip.css';

export interface PortraitChipOptions extends ClassPortrait {
  name: string;
  /** Who is to be seen himself; else his class in its skin, or in his look. */
  unit?: PortraitSubject;
  variant?: 'sm' | 'md' | 'lg';
  /** The sign of his class at the corner. */
  badge?: boolean;
  framing?: PortraitFramingName;
  /** Without any picture yet, for a long list: `fillPendingPortraits` brings them. */
  deferSource?: boolean;
  /** What will hold it, and no other chip: there it changes into the face once that has been taken. */
  within?: ParentNode;
}

type Portraits = Pick<HudServices, 'portraitUrl'>;

const crestSource = (cls: PlayerClass) =>
  `src="${escapeHtml(iconImageUrl('crest', `class_${cls}`))}" ${crestFallbackAttributes(`class_${cls}`, DEFAULT_ICON_SIZE)}`;

/**
 * A small round portrait. Until the picture has been taken, the crest of the class stands in for it. Once the markup is
 * in the page, call `fillPendingPortraits`.
 */
export function portraitChipHtml(hud: Portraits, options: PortraitChipOptions): string {
  const { cls, skin = 0, catalog = 'class', look = null, name, unit, within } = options;
  const { variant = 'sm', badge = true, framing = 'headshot', deferSource = false } = options;
  const subject = unit ?? { cls, skin, catalog, look };
  const onReady = () => {
    const shown = within?.querySelector<HTMLElement>('.portrait-chip.is-fallback');
    // Somebody else's may stand there by now.
    if (!within || shown?.dataset.name !== name) return;
    shown.outerHTML = portraitChipHtml(hud, options);
    applyCrestFallbacks(within);
  };
  const portrait = deferSource ? null : hud.portraitUrl(subject, within && onReady, framing);
  const source = deferSource ? '' : portrait ? `src="${escapeHtml(portrait)}"` : crestSource(cls);
  const isComposed = !portrait && catalog !== 'mech' && (look !== null || unit !== undefined);
  const pending = portrait ? '' : `data-portrait-pending="1"${isComposed ? ' data-portrait-composed="1"' : ''}`;
  const sign = badge
    ? `<img class="portrait-badge" ${crestSource(cls)} alt="" aria-hidden="true" draggable="false">`
    : '';
  return `<span class="portrait-chip portrait-${variant}${portrait ? '' : ' is-fallback'}" data-class="${cls}" data-cls="${cls}"
    data-skin="${skin}" data-catalog="${catalog}" data-framing="${framing}" data-name="${escapeHtml(name)}" ${pending}><span class="portrait-ring"><img
    class="portrait-img" ${source} alt="${textHtml('character.portraitAlt', { name })}" loading="lazy" decoding="async"
    draggable="false"></span>${sign}</span>`;
}

/** For a place that takes no markup. */
export function portraitChipElement(hud: Portraits, options: PortraitChipOptions): HTMLElement {
  const holder = makeElement('span');
  holder.innerHTML = portraitChipHtml(hud, { ...options, within: holder });
  applyCrestFallbacks(holder);
  return holder;
}

/** Brings the pictures that have been taken since; those of composed looks come by themselves. */
export function fillPendingPortraits(
  hud: Portraits,
  root: ParentNode = document,
  wanted: { cls: PlayerClass; skin: number } | null = null,
): void {
  applyCrestFallbacks(root);
  for (const chip of root.querySelectorAll<HTMLElement>('.portrait-chip[data-portrait-pending]')) {
    const { cls = '', skin, catalog, framing, portraitComposed } = chip.dataset;
    const index = Number(skin) || 0;
    if (portraitComposed || !isPlayerClass(cls)) continue;
    if (wanted && (wanted.cls !== cls || wanted.skin !== index)) continue;
    const url = hud.portraitUrl(
      { cls, skin: index, catalog: catalog === 'mech' ? 'mech' : 'class' },
      () => fillPendingPortraits(hud, root, { cls, skin: index }),
      framing === 'body' ? 'body' : 'headshot',
    );
    const image = chip.querySelector<HTMLImageElement>('.portrait-img');
    if (!url || !image) continue;
    clearCrestFallback(image);
    image.src = url;
    chip.classList.remove('is-fallback');
    delete chip.dataset.portraitPending;
  }
}
