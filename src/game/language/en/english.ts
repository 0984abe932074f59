import { abilityTexts } from './abilities';
import { auraEffectTexts } from './auraEffects';
import { lookTexts } from './look';
import { pageTexts } from './page';
import { startTexts } from './start';
import { serverTexts } from './server';
import { talentTexts } from './talents';

/** Every English text of the interface, by dotted key. A key that isn't here fails the build. */
export const english = {
  ...pageTexts,
  ...startTexts,
  ...lookTexts,
  ...abilityTexts,
  ...auraEffectTexts,
  ...talentTexts,
  ...serverTexts,
};
