import { setCrestImage } from '../../../icons/crests';
import { iconImageUrl } from '../../../icons/images';
import type { PlayerClass } from '../../content/shared/constants';

const ICON_SIZE = 96;

export function showClassCrest(image: HTMLImageElement, playerClass: PlayerClass): void {
  setCrestImage(image, `class_${playerClass}`, ICON_SIZE);
}

export function showAbilityIcon(image: HTMLImageElement, abilityId: string): void {
  image.src = iconImageUrl('ability', abilityId, ICON_SIZE);
}
