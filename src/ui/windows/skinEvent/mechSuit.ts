import { mechChromas } from '../../../game/content/items/skins';
import { type TextKey, translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';

/** By its place in the suit's catalog. */
export function chromaName(skin: number): string {
  const chroma = mechChromas[skin];
  return chroma ? translate(`skinEvent.chroma.${chroma.id}` as TextKey) : '';
}

/** Before somebody looks at himself in it. Never rejects: the preview asks again. */
export function preloadMechAssets({ picture }: Pick<HudServices, 'picture'>): Promise<void> {
  return picture.preloadMechAssets().catch((error) => console.warn('failed to load mech cosmetic preview:', error));
}
