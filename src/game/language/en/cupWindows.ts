import { addEnglish } from '../translate';

/** The windows of the ball game and of the duel of cards. */
export const cupWindowTexts = {
  'cardDuel.close': 'Close the Card Duel window',
  'cardDuel.rules': 'Each round both play a card, and the higher wins. Two rounds win the duel.',
  'cardDuel.join': 'Sit down to a duel',
  'cardDuel.joinAria': 'Join the Card Duel queue',
  'cardDuel.queued': 'The cards are dealt as soon as somebody sits down across from you.',
  'cardDuel.leave': 'Get up',
  'cardDuel.leaveAria': 'Leave the Card Duel queue',
  'cardDuel.vsOpponent': 'Against {name}',
  'cardDuel.round': 'Rounds: {mine} to {theirs}',
  'cardDuel.yourTurn': 'Choose a card.',
  'cardDuel.waitingOnOpponent': 'Your card lies face down. Waiting for the other...',
  'cardDuel.playCardAria': 'Play the {value}',
  'cardDuel.counts': 'Deck {deck}, discarded {discard}',
  'cardDuel.forfeit': 'Forfeit',
  'cardDuel.forfeitAria': 'Forfeit the Card Duel',
  'cardDuel.win': 'The round is yours',
  'cardDuel.lose': 'The round is lost',
  'cardDuel.push': 'Equal cards',
  'cardDuel.you': 'You',
  'cardDuel.reshuffled': 'Your deck was shuffled anew.',
  'cardDuel.duelWon': 'You win the Card Duel!',
  'cardDuel.duelLost': 'You lose the Card Duel.',
} as const;

addEnglish(cupWindowTexts);
