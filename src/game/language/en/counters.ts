// Bank, guild bank, post, market and trade.
export const counterTexts = {
  'questUi.dialog.openBank': 'Open the bank',
  'questUi.dialog.openMarket': 'Browse the World Market',

  'hudChrome.bank.withdrawQuantityTitle': 'Take out how many {item}?',
  'hudChrome.bank.withdrawQuantityInput': 'How many to take out',
  'hudChrome.bank.withdrawQuantityConfirm': 'Take out',
  'hudChrome.bank.depositPartialHint': 'Shift-click to deposit some of it.',
  'hudChrome.bank.depositQuantityTitle': 'Deposit how many {item}?',
  'hudChrome.bank.depositQuantityInput': 'How many to deposit',
  'hudChrome.bank.depositQuantityConfirm': 'Deposit',

  'hudChrome.mailbox.arrived': 'A letter from {name} waits at the mailbox.',
  'hudChrome.mailbox.result.needRecipient': 'Whom is it for?',
  'hudChrome.mailbox.result.noRecipient': 'Nobody of that name gets letters here.',
  'hudChrome.mailbox.result.tooFar': 'There is no mailbox in reach.',
  'hudChrome.mailbox.result.tooManyParcels': 'A letter carries {count} parcels at most.',
  'hudChrome.mailbox.result.noMailSoulbound': 'Soulbound items can’t be mailed.',
  'hudChrome.mailbox.result.noMailQuestItems': 'The post doesn’t take that.',
  'hudChrome.mailbox.result.noMailBound': 'Bound items can’t be mailed.',
  'hudChrome.mailbox.result.notEnoughItems': 'You no longer have all that you enclosed.',
  'hudChrome.mailbox.result.cantAffordPostage': 'You can’t pay for the coins and the postage.',
  'hudChrome.mailbox.result.recipientBoxFull': 'That mailbox is full.',
  'hudChrome.mailbox.result.sent': 'Your letter to {name} is on its way.',
  'hudChrome.mailbox.result.letterGone': 'That letter is gone.',
  'hudChrome.mailbox.result.collected': 'You take {amount} from the letter.',
  'hudChrome.mailbox.result.takeParcelsFirst': 'Take what is enclosed first.',
  'hudChrome.mailbox.result.unknown': 'The post can’t do that.',

  'hud.prompts.tradeRequest': '{name} would like to trade.',
  'hud.prompts.trade': 'Trade',
} as const;
