import type { TextKey } from '../../game/language/translate';
import { tooltipLine } from '../tooltips/itemParts';

export const gaugeTooltip = (title: TextKey, description: TextKey): string =>
  tooltipLine('tt-title', title) + tooltipLine('tt-desc', description);
