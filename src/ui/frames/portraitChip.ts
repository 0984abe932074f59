import type { PlayerClass } from '../../game/content/shared/constants';
import { isPlayerClass } from '../../game/content/shared/constants';
import { escapeHtml, textHtml } from '../../game/language/format';
import { iconImageUrl } from '../../icons/images';
import type { ClassPortrait, HudServices, PortraitFramingName, PortraitSubject } from '../hud/services';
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
  onReady?: () => void;
}

type Portraits = Pick<HudServices, 'portraitUrl'>;

const crestUrl = (cls: PlayerClass) => iconImageUrl('crest', `class_${cls}`);

/** A small round portrait. Until the picture has been taken, the crest of the class stands in for it. */
export function portraitChipHtml(
  hud: Portraits,
  {
    cls,
    skin = 0,
    catalog = 'class',
    look = null,
    name,
    unit,
    variant = 'sm',
    badge = true,
    framing = 'headshot',
    deferSource = false,
    onReady,
  }: PortraitChipOptions,
): string {
  const subject = unit ?? { cls, skin, catalog, look };
  const portrait = deferSource ? null : hud.portraitUrl(subject, onReady, framing);
  const source = deferSource ? '' : `src="${escapeHtml(portrait ?? crestUrl(cls))}"`;
  const isComposed = !portrait && catalog !== 'mech' && (look !== null || unit !== undefined);
  const pending = portrait ? '' : `data-portrait-pending="1"${isComposed ? ' data-portrait-composed="1"' : ''}`;
  const sign = badge
    ? `<img class="portrait-badge" src="${escapeHtml(crestUrl(cls))}" alt="" aria-hidden="true" draggable="false">`
    : '';
  return `<span class="portrait-chip portrait-${variant}${portrait ? '' : ' is-fallback'}" data-class="${cls}" data-cls="${cls}"
    data-skin="${skin}" data-catalog="${catalog}" data-framing="${framing}" ${pending}><span class="portrait-ring"><img
    class="portrait-img" ${source} alt="${textHtml('character.portraitAlt', { name })}" loading="lazy" decoding="async"
    draggable="false"></span>${sign}</span>`;
}

/** Brings the pictures that have been taken since. Composed looks are painted anew by their windows. */
export function fillPendingPortraits(
  hud: Portraits,
  root: ParentNode = document,
  wanted: { cls: PlayerClass; skin: number } | null = null,
): void {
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
    image.src = url;
    chip.classList.remove('is-fallback');
    delete chip.dataset.portraitPending;
  }
}
