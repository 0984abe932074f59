export const nameplateTexts = {
  'worldContent.mailboxName': 'Mailbox',
  'worldContent.noticeboardName': 'Notice Board',
  'worldContent.dungeonExitName': 'Leave {name}',
  'worldContent.aiTag': '[AI]',
} as const;
