import { plainText } from '../../game/language/plainText';

export const normalizeGuideSearchText = (text: string): string => plainText(text).replace(/\s+/g, ' ').trim();
