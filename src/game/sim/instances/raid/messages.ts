export const relicMessages = {
  relicBound: 'The relic is bound by the sealed crypt.',
  relicRecovered: 'You have already recovered this relic.',
  silentCircle: 'The ritual circle is silent without the Crypt Keystone.',
  awakens: '{name} awakens!',
} as const;

/** What those who touch a grave, or the circle, are shown: by the object's item. */
export const visionLines = {
  grave_sir_aldren: ['My king was a good man.', 'I swore my blade to him.', 'I would do so again.'],
  grave_high_priest_malric: ['There had to be another way.', 'I could not let him die.', 'I only wanted to save him.'],
  grave_captain_voss: [
    'The king was already dead.',
    'Malric refused to accept it.',
    'We should have let him rest.',
    'If you find the crypt... end this.',
  ],
  crypt_ritual_circle: ['The Crypt Keystone turns cold as the seal breaks.'],
} as const;
