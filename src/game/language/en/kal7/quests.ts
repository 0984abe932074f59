import { addEnglish } from '../../translate';

/** KAL7's campaign as tracker, quest log and talk tell it. */
export const kal7QuestTexts = {
  'hudChrome.kal7.campaign.objective.interact': 'Interact with the marked objective',
  'hudChrome.kal7.campaign.objective.gather': 'Gather the requested resources',
  'hudChrome.kal7.campaign.objective.craft': 'Craft the requested supplies',
  'hudChrome.kal7.campaign.objective.defend': 'Defend the marked objective',
  'hudChrome.kal7.campaign.objective.deliver': 'Deliver the requested items',
  'hudChrome.kal7.campaign.objective.inspect': 'Inspect the marked evidence',
  'hudChrome.kal7.campaign.objective.travel': 'Travel to the marked objective',
  'hudChrome.kal7.campaign.objective.escort': 'Escort the marked ally',
  'hudChrome.kal7.campaign.objective.escortSupplies': 'Escort the supply group',
  'hudChrome.kal7.campaign.objective.combat': 'Defeat the marked enemies',
  'hudChrome.kal7.campaign.objective.dungeon': 'Clear the campaign dungeon',
  'hudChrome.kal7.campaign.objective.tutorial': 'Complete the system lesson',
  'hudChrome.kal7.campaign.objective.talk': 'Speak with the campaign contact',
  'hudChrome.kal7.campaign.objective.complete': 'Complete the current objective',

  'abilityUi.cast.examining': 'Examining',
  'abilityUi.cast.working': 'Working',

  'hudChrome.kal7.energyGatheringSite': 'Energy Gathering Site',

  'hudChrome.questTracker.kal7.inspectClues': 'Inspect the clues at the ford',
  'hudChrome.questTracker.kal7.reachTarek': 'Speak with Tarek',
  'hudChrome.questTracker.kal7.returnToTarek': 'Return to Tarek',
  'hudChrome.questTracker.kal7.returnTo': 'Return to {name}',
  'hudChrome.questTracker.kal7.noticeboard': 'the notice board',
  'hudChrome.questTracker.kal7.pausedSuffix': '(paused)',
  'hudChrome.questTracker.kal7.startAutoJourney': 'Start Auto Journey',
  'hudChrome.questTracker.kal7.stopAutoJourney': 'Stop Auto Journey',
  'hudChrome.questTracker.kal7.autoJourneyHint':
    'Walks to the next objective by itself, along the roads, and fights what attacks you. Your own steps pause it.',
  'hudChrome.questTracker.kal7.setOut': 'Press {key} beside {name} to set out',
  'hudChrome.questTracker.kal7.setOut.touch': 'Tap the hand beside {name} to set out',
  'hudChrome.questTracker.kal7.openWindow': 'Open {window}',
  'hudChrome.kal7.questLog.emptyHint': 'Nobody waits for you just now. People with work show a mark over their heads.',
  'hudChrome.kal7.questLog.completedHint': 'All your work here is done.',

  'questUi.dialog.continue': 'Continue',
  'questUi.dialog.autoContinue': 'The talk goes on by itself',
  'questUi.dialog.skipDialogue': 'Continue',
} as const;
addEnglish(kal7QuestTexts);
