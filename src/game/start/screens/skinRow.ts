import { makeElement } from '../../../ui/kit/elements';
import type { ModularAppearance } from '../../content/models/appearance';
import { outfitList } from '../../content/models/bodyParts';
import { defaultArmorSet } from '../../content/models/classDress';
import { outfitSwatches } from '../../content/models/outfits';
import { cssColor } from '../../content/shared/colors';
import type { PlayerClass } from '../../content/shared/constants';
import { translate } from '../../language/translate';
import { markSelected, swatchButton } from '../lookEditor/rows';

type Outfit = (typeof outfitList)[number];

/** A skin is a set of colours for the clothes. */
export const skinOf = (look: ModularAppearance): number => (outfitList as readonly string[]).indexOf(look.outfit);

export function buildSkinRow(row: HTMLElement, playerClass: PlayerClass, onPick: (outfit: Outfit) => void): void {
  const swatches = outfitList.map((outfit, skin) => {
    const colours = outfitSwatches(defaultArmorSet(playerClass), outfit).map(cssColor);
    const tone = colours.length > 1 ? `linear-gradient(135deg, ${colours[0]} 45%, ${colours.at(-1)} 0)` : colours[0];
    const swatch = swatchButton(translate(`auth.look.outfit.${outfit}`), tone);
    swatch.className = 'skin-swatch';
    swatch.dataset.skin = String(skin);
    swatch.addEventListener('click', () => onPick(outfit));
    return swatch;
  });
  row.replaceChildren(makeElement('span', {}, translate('auth.look.outfit')), ...swatches);
}

export function markSkin(row: HTMLElement, look: ModularAppearance): void {
  for (const [skin, swatch] of row.querySelectorAll('.skin-swatch').entries())
    markSelected(swatch, skin === skinOf(look));
}
