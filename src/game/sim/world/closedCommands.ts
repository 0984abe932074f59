import { closedMessages } from './worldMessages';
import { WorldReadings } from './worldReadings';

type Room = keyof typeof closedMessages;

/**
 * The commands of rooms still to come. Each refuses with its room's sentence, and moves to `WorldCommands` when the
 * room is built. The number counts its arguments: the acting player's id may follow them.
 */
export abstract class ClosedCommands extends WorldReadings {
  petAttack = this.closed('pets', 0);
  petTaunt = this.closed('pets', 0);
  petSpecial = this.closed('pets', 0);
  petWaterJet = this.closed('pets', 0);
  healPet = this.closed('pets', 0);
  abandonPet = this.closed('pets', 0);
  setPetMode = this.closed('pets', 1);
  setPetAutoTaunt = this.closed('pets', 1);
  setPetAutoSpecial = this.closed('pets', 1);
  setPetAutoWaterJet = this.closed('pets', 1);
  renamePet = this.closed('pets', 1);
  feedPet = this.closed('pets', 2);

  unequipMechChroma = this.closed('skins', 1);
  claimEventSkin = this.closed('skins', 1);
  openSkinSelect = this.closed('skins', 0);

  submitLootRoll = this.closed('lootRolls', 2);
  assignMasterLoot = this.closed('lootRolls', 2);

  mailSend = this.closed('mail', 5);
  mailTake = this.closed('mail', 1);
  mailDelete = this.closed('mail', 1);
  mailMarkRead = this.closed('mail', 1);

  marketList = this.closed('market', 3);
  marketListInstance = this.closed('market', 3);
  marketCancel = this.closed('market', 1);
  marketCollect = this.closed('market', 0);
  marketSearch = this.closed('market', 1);
  marketBuy = this.closed('market', 1);
  marketSellPrice = this.closed('market', 1);

  bankDeposit = this.closed('bank', 2);
  bankWithdraw = this.closed('bank', 2);
  bankBuySlots = this.closed('bank', 0);

  tradeRequest = this.closed('trade', 1);
  tradeCancel = this.closed('trade', 0);
  tradeAccept = this.closed('trade', 0);
  tradeDecline = this.closed('trade', 0);
  setTradeOffer = this.closed('trade', 2);
  commitTrade = this.closed('trade', 0);

  partyInvite = this.closed('invitations', 1);
  partyAccept = this.closed('invitations', 0);
  partyDecline = this.closed('invitations', 0);

  partyKick = this.closed('party', 1);
  partyLeave = this.closed('party', 0);
  partyPromote = this.closed('party', 1);
  convertPartyToRaid = this.closed('party', 0);
  convertRaidToParty = this.closed('party', 0);
  moveRaidMember = this.closed('party', 2);
  startReadyCheck = this.closed('party', 0);
  answerReadyCheck = this.closed('party', 1);
  setLootMethod = this.closed('party', 3);
  setMarker = this.closed('party', 2);
  clearMarker = this.closed('party', 1);

  duelRequest = this.closed('duels', 1);
  duelAccept = this.closed('duels', 0);
  duelDecline = this.closed('duels', 0);

  dungeonFinderQueueJoin = this.closed('dungeonFinder', 1);
  dungeonFinderQueueLeave = this.closed('dungeonFinder', 0);
  dungeonFinderSetRoles = this.closed('dungeonFinder', 1);
  dungeonFinderRespond = this.closed('dungeonFinder', 1);
  dungeonFinderListingCreate = this.closed('dungeonFinder', 2);
  dungeonFinderListingClose = this.closed('dungeonFinder', 0);
  dungeonFinderApply = this.closed('dungeonFinder', 1);
  dungeonFinderApplyCancel = this.closed('dungeonFinder', 0);
  dungeonFinderApplicationRespond = this.closed('dungeonFinder', 2);

  guildBankDeposit = this.closed('online', 2);
  guildBankWithdraw = this.closed('online', 2);
  guildBankBuySlots = this.closed('online', 0);
  guildBankDepositGold = this.closed('online', 1);
  guildBankWithdrawGold = this.closed('online', 1);
  friendAdd = this.closed('online', 1);
  friendRemove = this.closed('online', 1);
  friendAccept = this.closed('online', 1);
  friendDecline = this.closed('online', 1);
  ignoreAdd = this.closed('online', 1);
  ignoreRemove = this.closed('online', 1);
  blockAdd = this.closed('online', 1);
  blockRemove = this.closed('online', 1);
  guildCreate = this.closed('online', 1);
  guildInvite = this.closed('online', 1);
  guildKick = this.closed('online', 1);
  guildPromote = this.closed('online', 1);
  guildDemote = this.closed('online', 1);
  guildTransfer = this.closed('online', 1);
  guildLeave = this.closed('online', 0);
  guildDisband = this.closed('online', 0);
  guildSetMotd = this.closed('online', 1);
  guildEventCreate = this.closed('online', 4);
  guildEventRemove = this.closed('online', 1);

  enterDelve = this.closed('delves', 2);
  leaveDelve = this.closed('delves', 0);
  delveInteract = this.closed('delves', 1);
  collectDelveChestLoot = this.closed('delves', 1);
  delveRiteChoose = this.closed('delves', 1);
  companionUpgrade = this.closed('delves', 1);
  delveBuyShopItem = this.closed('delves', 2);
  lockpickEngage = this.closed('delves', 2);
  lockpickAction = this.closed('delves', 1);

  startMountRace = this.closed('races', 0);
  cancelMountRace = this.closed('races', 0);

  bgQueueJoin = this.closed('contests', 0);
  bgQueueLeave = this.closed('contests', 0);
  bgRespond = this.closed('contests', 1);
  arenaQueueJoin = this.closed('contests', 1);
  arenaQueueLeave = this.closed('contests', 0);
  arenaAugmentPick = this.closed('contests', 1);
  vcupQueueJoin = this.closed('contests', 4);
  vcupQueueLeave = this.closed('contests', 0);
  vcupPracticeStart = this.closed('contests', 1);
  vcupSetRole = this.closed('contests', 1);
  vcupReady = this.closed('contests', 0);
  joinCardDuelQueue = this.closed('contests', 0);
  leaveCardDuelQueue = this.closed('contests', 0);
  playCardInDuel = this.closed('contests', 1);
  forfeitCardDuel = this.closed('contests', 0);

  craftItem = this.closed('crafting', 3);
  trainRecipe = this.closed('crafting', 1);
  salvageItem = this.closed('crafting', 2);
  disenchantItem = this.closed('crafting', 2);
  enchantItem = this.closed('crafting', 3);
  slotToolEffect = this.closed('crafting', 3);
  rechargeToolEffect = this.closed('crafting', 1);
  setTownFocus = this.closed('crafting', 2);
  openCommissionOrder = this.closed('crafting', 3);
  acceptCommissionOrder = this.closed('crafting', 1);
  cancelCommissionOrder = this.closed('crafting', 1);
  deliverCommissionOrder = this.closed('crafting', 1);

  kal7PlayerState = () => null;
  kal7ActionAbilities = () => [];
  kal7AutoBattleActive = () => false;
  kal7AutoPotionThresholds = () => ({ health: 0, mana: 0 });
  kal7AutoQuestActive = () => false;
  kal7QuestStatusText = () => '';
  kal7QuestTrackerEntries = () => [];
  setKal7AutoBattle = this.closed('profile', 1);
  cancelKal7AutoRetaliation = this.closed('profile', 0);
  setKal7AutoPotionThreshold = this.closed('profile', 2);
  setKal7AutoSkillEnabled = this.closed('profile', 2);
  setKal7AutoQuest = this.closed('profile', 2);
  kal7AcknowledgeTutorial = this.closed('profile', 1);
  kal7SkipNarrativeDialogue = this.closed('profile', 1);
  kal7UpgradeSkill = this.closed('profile', 2);
  kal7TrainConstitution = this.closed('profile', 0);
  kal7TrainInnerForce = this.closed('profile', 0);
  kal7TrainSolitude = this.closed('profile', 2);
  kal7EnhanceItem = this.closed('profile', 1);
  kal7RollItemLayer = this.closed('profile', 2);
  kal7ResolveItemLayer = this.closed('profile', 4);
  kal7CraftMaterial = this.closed('profile', 1);
  kal7RegisterCodex = this.closed('profile', 4);
  kal7RegisterAllCodex = this.closed('profile', 1);
  kal7RedeemTicket = this.closed('profile', 2);
  kal7ConfirmMount = this.closed('profile', 1);
  kal7ConfirmSpirit = this.closed('profile', 1);
  kal7ConfirmAllMounts = this.closed('profile', 0);
  kal7ConfirmAllSpirits = this.closed('profile', 0);
  kal7EquipMount = this.closed('profile', 1);
  kal7EquipSpirit = this.closed('profile', 1);
  kal7CombineMounts = this.closed('profile', 2);
  kal7CombineSpirits = this.closed('profile', 2);
  kal7CampaignProfession = this.closed('profile', 1);
  kal7CastSkill = this.answering({ ok: false }, 'profile', 2);
  kal7BasicAttack = this.answering({ ok: false }, 'profile', 1);
  kal7EquipStarterWeapon = this.answering(closedMessages.profile, 'profile', 0);
  kal7UnequipWeapon = this.answering(closedMessages.profile, 'profile', 0);
  kal7EquipItem = this.answering(closedMessages.profile, 'profile', 1);
  kal7BuyVillageEquipment = this.answering(closedMessages.profile, 'profile', 2);
  kal7UnequipSlot = this.answering(closedMessages.profile, 'profile', 1);
  kal7ClaimAchievement = this.answering(Promise.resolve(false), 'profile', 1);

  private closed(room: Room, argumentCount: number) {
    return this.answering(false, room, argumentCount);
  }

  private answering<Answer>(answer: Answer, room: Room, argumentCount: number) {
    return (...args: unknown[]): Answer => {
      const pid = args[argumentCount] ?? this.ctx.primaryId;
      if (typeof pid === 'number' && this.ctx.resolve(pid)) this.ctx.error(pid, closedMessages[room]);
      return answer;
    };
  }
}
