export const mobMessages = {
  callsForAid: '{name} calls for aid!',
  frenzied: '{name} flies into a frenzy!',
  enraged: '{name} becomes enraged!',
  flees: '{name} attempts to flee!',
  bursts: '{name} bursts in a cloud of {effect}!',
  unleashes: '{name} unleashes {effect}!',
  hitsWith: '{name} strikes you with {effect}!',
  packFrenzy: 'Pack Frenzy',
  bloodFrenzy: 'Blood Frenzy',
  secondWind: 'Second Wind',
} as const;
