import { abilityTexts } from './abilities';
import { auraEffectTexts } from './auraEffects';
import { bagTexts } from './bags';
import { battlegroundTexts } from './battleground';
import { characterSheetTexts } from './characterSheet';
import { classHudTexts } from './classHud';
import { combatHudTexts } from './combatHud';
import { communityTexts } from './community';
import { contestTexts } from './contests';
import { counterTexts } from './counters';
import { craftPanelTexts, craftTexts } from './crafts';
import { cupTexts } from './cup';
import { deedTexts } from './deeds';
import { delveTexts } from './delves';
import { gamepadTexts } from './gamepad';
import { gatheringTexts } from './gathering';
import { groupTexts } from './groups';
import { chatTexts, hudEventTexts, hudTexts } from './hud';
import { hudControlTexts } from './hudControls';
import { itemTexts } from './items';
import { keyActionTexts } from './keyActions';
import { lookTexts } from './look';
import { mapTexts } from './maps';
import { nameplateTexts } from './nameplates';
import { onlineTexts } from './online';
import { optionsTexts } from './options';
import { pageTexts } from './page';
import { questTexts } from './quests';
import { reliquaryTexts } from './reliquary';
import { ridingTexts } from './riding';
import { riftTexts } from './rifts';
import { serverTexts } from './server';
import { skinEventTexts } from './skinEvent';
import { socialTexts } from './social';
import { startTexts } from './start';
import { talentTexts } from './talents';
import { touchTexts, touchWordings } from './touch';

/** Every English text of the interface, by dotted key. A key that isn't here fails the build. */
export const english = {
  ...abilityTexts,
  ...auraEffectTexts,
  ...bagTexts,
  ...battlegroundTexts,
  ...characterSheetTexts,
  ...classHudTexts,
  ...cupTexts,
  ...deedTexts,
  ...delveTexts,
  ...contestTexts,
  ...counterTexts,
  ...craftTexts,
  ...craftPanelTexts,
  ...gamepadTexts,
  ...gatheringTexts,
  ...groupTexts,
  ...combatHudTexts,
  ...hudControlTexts,
  ...hudTexts,
  ...hudEventTexts,
  ...chatTexts,
  ...itemTexts,
  ...keyActionTexts,
  ...lookTexts,
  ...mapTexts,
  ...nameplateTexts,
  ...onlineTexts,
  ...optionsTexts,
  ...pageTexts,
  ...questTexts,
  ...reliquaryTexts,
  ...ridingTexts,
  ...riftTexts,
  ...serverTexts,
  ...communityTexts,
  ...skinEventTexts,
  ...socialTexts,
  ...startTexts,
  ...talentTexts,
  ...touchTexts,
  ...touchWordings,
};
