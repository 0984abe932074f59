/** What players ask. Search engines are told the first six too, so each answer stands by itself. */
export const helpTexts = {
  'guide.ostravel.faq.lead': 'Short answers to what is asked most.',
  'guide.ostravel.faq.q1': 'Classic or KAL7: which should I play?',
  'guide.ostravel.faq.a1':
    'Classic is the slower one: you explore open lands, fight each battle yourself and grow up to level {classicCap}. KAL7 tells one long story through {regions} regions, up to level {levelCap}, with gear to forge and companions to collect, and your character can fight and travel alone while you watch. You can try both offline without losing anything.',
  'guide.ostravel.faq.q2': 'Do I need an account?',
  'guide.ostravel.faq.a2':
    'Not to play offline: choose a class and enter. To play online you register with a name and a password on the start page.',
  'guide.ostravel.faq.q3': 'Is my character saved?',
  'guide.ostravel.faq.a3':
    'Online, yes: the realm keeps your character, and you can sign in from any machine. Offline it is not. An offline world lasts until you close or reload its page, and only your settings, keys, action bars and last look are remembered.',
  'guide.ostravel.faq.q4': 'How do I play with friends?',
  'guide.ostravel.faq.a4':
    'Choose the same realm online. There, right-click a friend to invite them to your party, or open the social window ([[key:social]]) to find them. Somebody among you can also host a realm for the evening on their own computer.',
  'guide.ostravel.faq.q5': 'Why is the game slow?',
  'guide.ostravel.faq.a5':
    'Open the game menu and choose a lower preset under Graphics first. If that does not help, add [[switch:diagnostics]] to the address of the game and enter a world: a short scan then names what slows it down on your machine, and what to do about it.',
  'guide.ostravel.faq.q6': 'Can I make a map of my own?',
  'guide.ostravel.faq.a6':
    'Yes, in the [[editor]]. You shape the land and paint it, build on it and people it, and then walk into it yourself with one click. Without an account your maps stay in your browser.',
  'guide.ostravel.faq.q7': 'Why do I hear nothing?',
  'guide.ostravel.faq.a7':
    'Browsers keep a page silent until you click in it or press a key. If that is not it, open the game menu: the volumes are under Sound, and the music has a switch of its own there. The browser may also have muted the tab.',
  'guide.ostravel.faq.q8': 'I am stuck. How do I get out?',
  'guide.ostravel.faq.a8':
    'Open the game menu, choose Unstuck, and stand still while it counts down: it takes you to the nearest graveyard. In a fight it does not work, and from level {weakFrom} on it leaves you weak for a while.',
  'guide.ostravel.faq.editor': 'map editor',
} as const;
