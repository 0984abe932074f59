import type { PlayerClass } from '../../game/content/shared/constants';
import { iconImageUrl } from '../../icons/images';
import type { HudServices } from '../hud/services';
import { makeElement } from '../kit/elements';
import './portraitChip.css';

/** The face of the class over a preview whose figure isn't ready yet. */
export function createPreviewPlaceholder(
  hud: Pick<HudServices, 'portraitUrl'>,
  host: HTMLElement,
  { cls, skin = 0 }: { cls: PlayerClass; skin?: number },
) {
  let cover: HTMLElement | null = null;
  return {
    show(): void {
      if (cover) return;
      const src = hud.portraitUrl({ cls, skin }) ?? iconImageUrl('crest', `class_${cls}`);
      cover = makeElement(
        'div',
        { class: 'preview-placeholder', 'aria-hidden': 'true' },
        makeElement('img', { src, alt: '', draggable: 'false' }),
      );
      host.append(cover);
      host.setAttribute('aria-busy', 'true');
    },
    hide(): void {
      cover?.remove();
      cover = null;
      host.removeAttribute('aria-busy');
    },
  };
}
