export const nameplateTexts = {
  'worldContent.mailboxName': 'Mailbox',
  'worldContent.noticeboardName': 'Notice Board',
  'worldContent.dungeonExitName': 'Leave {name}',
  'worldContent.aiTag': '[AI]',
  'worldContent.emote.wave': 'Wave',
  'worldContent.emote.bow': 'Bow',
  'worldContent.emote.cheer': 'Cheer',
  'worldContent.emote.dance': 'Dance',
  'worldContent.emote.laugh': 'Laugh',
} as const;
