import { addEnglish } from '../translate';

/** In the desktop app, and about it; and the updates of the mobile one. */
export const desktopTexts = {
  'desktop.login.title': 'Sign in',
  'desktop.login.body': 'You sign in on our website, in your own browser. It then brings you back here.',
  'desktop.login.open': 'Sign in with the browser',
  'desktop.login.waiting': 'Finish signing in there. This window waits for you.',
  'desktop.login.again': 'Open the browser again',

  'desktop.handoff.title': 'Back to the app',
  'desktop.handoff.body': 'The desktop app has sent you here to sign in. Was it you who asked for that? Then go on.',
  'desktop.handoff.continue': 'Continue in the app as {name}',
  'desktop.handoff.sent':
    'The app has opened, and you can close this page. If nothing has happened, is the app installed?',
  'desktop.handoff.again': 'Open the app again',
  'desktop.handoff.other': 'Use another account',

  'desktop.update.checkingTitle': 'Checking for updates',
  'desktop.update.checkingBody': 'This takes only a moment.',
  'desktop.update.downloadingTitle': 'Downloading version {version}',
  'desktop.update.downloadingBody': 'Play on. You will be told when it is ready.',
  'desktop.update.uptodateTitle': 'Ostravel is up to date',
  'desktop.update.readyTitle': 'Version {version} is ready',
  'desktop.update.readyBody': 'It is installed when you next close the game, or now.',
  'desktop.update.whatsNew': "What's new",
  'desktop.update.restart': 'Restart now',
  'desktop.update.later': 'Later',
  'desktop.update.dismiss': 'Hide this notice',

  'desktop.notify.updateReadyTitle': 'Ostravel {version} is ready',
  'desktop.notify.updateReadyTitleNoVersion': 'An update of Ostravel is ready',
  'desktop.notify.updateReadyBody': 'Restart the game to install it.',
  'desktop.notify.partyInviteTitle': 'Invitation to a party',
  'desktop.notify.partyInviteBody': '{name} would like you to come along.',

  'desktop.presence.exploring': 'Exploring {zone}',

  'desktop.shell.crashBody': 'The game view stopped working. Reload it?',
  'desktop.shell.crashReload': 'Reload',
  'desktop.shell.crashQuit': 'Quit',
  'desktop.shell.fatalBody': 'Ostravel hit an unexpected error and needs to close.',

  'hud.options.displayMode': 'Display mode',
  'hudChrome.options.displayModeBorderless': 'Full screen',
  'hudChrome.options.displayModeWindowed': 'Window',
  'hudChrome.options.forceHighPerfGpu': 'Use the strongest graphics card',
  'hudChrome.options.forceHighPerfGpuNote':
    'For machines with two graphics cards. A change takes effect at the next start. Turn it off if the game fails to start, or to spare the battery.',
  'hudChrome.options.discordPresence': 'Show in Discord that I am playing',
  'hudChrome.options.discordPresenceNote': 'Your friends see which land you are in and how long you have played.',

  'download.title': 'Ostravel on your desktop',
  'download.body': 'The same game in a window of its own: it starts without a browser, and keeps itself up to date.',
  'download.mac': 'macOS',
  'download.win': 'Windows',
  'download.linux': 'Linux',
  'download.unavailable': 'not offered yet',
  'download.linuxHint': 'On Linux, make the downloaded file executable first.',
  'download.build': 'You can build the app yourself. The project’s README says how, under “The desktop app”.',

  'hudChrome.otaUpdate.title': 'Updating Ostravel',
  'hudChrome.otaUpdate.downloading': 'Downloading the update: {percent}',
  'hudChrome.otaUpdate.incompatible': 'The realm has moved on to a newer version. The update is on its way.',
  'hudChrome.otaUpdate.applying': 'Starting the new version.',
  'hudChrome.otaUpdate.progressLabel': 'Progress of the update',

  'hudChrome.nativeUpdate.title': 'A new version is out',
  'hudChrome.nativeUpdate.body': 'Get it from the store to go on playing with everybody else.',
  'hudChrome.nativeUpdate.bodyWithVersion':
    'Version {version} is in the store. Get it to go on playing with everybody else.',
  'hudChrome.nativeUpdate.notNow': 'Not now',
  'hudChrome.nativeUpdate.update': 'Update',
};

addEnglish(desktopTexts);
