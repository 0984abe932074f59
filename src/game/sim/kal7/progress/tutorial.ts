/** What a lesson of the campaign may ask for. */
export type Kal7TutorialAction =
  | 'use-health-potion'
  | 'equip-item'
  | 'enhance-item'
  | 'resolve-enchantment'
  | 'resolve-blessing'
  | 'craft-item'
  | 'summon-mount'
  | 'equip-spirit'
  | 'combine-spirit'
  | 'portal-travel';
