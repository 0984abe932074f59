/** Of a password, in characters. The texts that name it are in every language. */
export const PASSWORD_LENGTH = { least: 6, most: 128 };

/** What a realm answers when it refuses. The page knows a refusal by its very words, so both ends take them from here. */
export const refusals = {
  tooManyAttempts: 'too many attempts, try again later',
  tooManyFailed: 'too many failed attempts',
  invalidRequest: 'invalid request',
  requestTooLarge: 'request too large',
  notFound: 'not found',
  foreignOrigin: 'logins are only allowed from the game client',
  unknownHost:
    'This server does not know itself by that name. Open it by its address, or have its keeper give it the name with --public-url.',
  notAuthenticated: 'not authenticated',
  notPermitted: 'you are not allowed to do that',
  staffProtected: 'staff are protected: take the role away first',
  ownCharacter: 'nobody gives anything to a character of his own',
  serverFault: 'the server could not do that',
  noRoom: 'this realm has no room left for that',

  usernameShape: 'username must be 3-24 chars (letters, digits, _)',
  usernameTaken: 'username already taken',
  passwordShort: `password must be at least ${PASSWORD_LENGTH.least} chars`,
  passwordLong: `password must be at most ${PASSWORD_LENGTH.most} chars`,
  invalidCredentials: 'invalid username or password',
  currentPassword: 'current password is incorrect',
  passwordIncorrect: 'password is incorrect',
  emailInvalid: 'enter a valid email address',
  emailUnchanged: 'that is already your email address',
  emailAlreadySet: 'an email address is already set',
  invalidLink: 'invalid or expired link',
  verificationFailed: 'verification failed, please try again',
  setupCode: 'that code is not valid, try again',
  signInCode: 'invalid authentication code',
  twoFactorNotStarted: 'start two-factor setup first',
  twoFactorAlreadyOn: 'two-factor is already enabled',
  twoFactorOff: 'two-factor is not enabled',
  usernameMismatch: 'username does not match',
  charactersOnline: 'log out all characters before deactivating',
  accountLeadsGuild: 'a character of this account leads a guild',
  deactivated: 'this account has been deactivated.',
  banned: 'this account has been banned.',
  suspended: 'this account is suspended.',
  usernameNotAllowed: 'username is not allowed',
  desktopCode: 'invalid or expired desktop login code',

  characterName: 'invalid character name (2-16 letters)',
  invalidClass: 'invalid class',
  characterLimit: 'character limit reached',
  nameTaken: 'that name is taken',
  characterNotFound: 'character not found',
  characterOnline: 'character is currently online',
  characterNameNotAllowed: 'character name is not allowed',
  renameNotPermitted: 'character rename is not permitted',
  renameFirst: 'this character must be renamed before entering the world.',
  renameOrdered: 'a moderator requires one of your characters to be renamed.',
  deleteConfirm: 'type the character name to confirm deletion',
  leadsGuild: 'hand your guild to another member first',

  notACard: 'a card is a PNG of 1200 by 630 pixels',
  discordNotLinked: 'no Discord account is linked',
  swagClaimed: 'already claimed',
  swagTier: 'tier too low',
  swagPoints: 'not enough points',

  walletAddress: 'that is not a wallet address',
  walletSignature: 'the wallet signature could not be verified',
  walletTaken: 'that wallet is linked to another account',
  identityTaken: 'that account is linked to another player',
  needsPassword: 'set a password first',
  notEligible: 'you cannot take part in the daily rewards',
  spinUsed: 'you have already spun today',
  spinUnavailable: 'daily spin unavailable',

  describeBug: 'describe the problem first',

  reportReason: 'choose a report reason',
  reportTarget: 'invalid report target',
  reportTargetOffline: 'that player is no longer online',
  reportTargetMissing: 'that player could not be found',
  reportSelf: 'cannot report yourself',
  reportRepeated: 'you have already reported this player recently',
  reporterMissing: 'reporting character not found',

  // the socket's
  alreadyInWorld: 'character already in world',
  accountSessionLimit: 'too many characters on this account are already in the world',
  takenOver: 'character taken over',
  connectionLost: 'Connection to the server was lost.',
  rejected: 'rejected by server',
  messageRate: 'message rate exceeded',
  realmFull: 'realm is full',
  characterFails: 'this character keeps running into an error, try again in ten minutes',
  realmUnavailable: 'this realm could not be opened',
  tooManyConnections: 'too many connections from your network',
  incompatible: 'Game and server versions are incompatible. Reload or update, then try again.',
} as const;

/** To a socket, which is told a sentence and nothing else. */
export const suspendedUntil = (date: Date): string =>
  `This account is suspended until ${date.toISOString().slice(0, 16).replace('T', ' ')} UTC.`;

export type RefusalText = (typeof refusals)[keyof typeof refusals];
