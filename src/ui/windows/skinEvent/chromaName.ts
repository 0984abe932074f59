import { mechChromas } from '../../../game/content/items/skins';
import { type TextKey, translate } from '../../../game/language/translate';

/** By its place in the suit's catalog. */
export function chromaName(skin: number): string {
  const chroma = mechChromas[skin];
  return chroma ? translate(`skinEvent.chroma.${chroma.id}` as TextKey) : '';
}
