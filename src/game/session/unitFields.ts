// Which fields of a unit are sent to whom. A field that is in none of the lists fails the build.
import type { Entity } from '../sim/world/entity';
import {
  auraList,
  bit,
  chargeRecords,
  cooldownSchedules,
  countdown,
  devotionGauge,
  presence,
  sharedLoot,
  type WireForm,
} from './wireForms';

/** To everybody who sees the unit. */
// biome-ignore format: fields that belong together share a line
const PUBLIC = [
  'hp', 'maxHp', 'resource', 'auras', 'dead', 'ghost', 'hostile', 'targetId', 'aggroTargetId', 'autoAttack', 'inCombat',
  'castingAbility', 'castRemaining', 'queuedOnSwing', 'enraged', 'onGround', 'climb', 'sitting', 'mountKey',
  'mountCastRemaining', 'riftSliding', 'attention', 'corpseTimer', 'lootable', 'loot', 'lootFfaTimer',
] as const satisfies (keyof Entity)[];

/** Likewise, but they seldom change alone: they are looked at when another has changed, and twice a second. */
// biome-ignore format: as above
const PUBLIC_SETTLED = [
  'kind', 'templateId', 'name', 'level', 'mobFamily', 'mobElite', 'mobBoss', 'friendlyPracticeTarget', 'escortId',
  'maxResource', 'resourceType', 'stealthed', 'tappedById', 'lootRecipientIds', 'harvestClaimedBy', 'ownerId', 'guardianState',
  'castTotal', 'castTargetId', 'castAim', 'channeling', 'moveSpeed', 'eating', 'drinking', 'mountCastKey',
  'questIds', 'vendorItems', 'objectItemId', 'dungeonId', 'soulwell', 'used', 'riftTier',
  'scale', 'color', 'skinCatalog', 'skin', 'modularAppearance', 'helmHidden', 'weaponStowed', 'weaponSkinId',
  'mainhandItemId', 'offhandItemId', 'equippedItems', 'equippedInstances', 'kal7VisualClassId', 'kal7VisualArmorMask', 'kal7CorpseVisible',
  'kal7Worn', 'kal7Shield',
  'overheadEmoteId', 'overheadEmoteSeq', 'guild', 'title', 'border', 'curatorRank', 'relicsOwned', 'relicsTotal',
  'afk', 'pkMarked', 'aiAccount', 'cheaterMark',
  'holderTier', 'devTier', 'devMergedPrs', 'githubLogin', 'streamerLinks',
  'discordTier', 'discordName', 'discordAvatar', 'discordJoined', 'discordRole',
] as const satisfies (keyof Entity)[];

/** To the player himself, and to the owner of a pet. */
// biome-ignore format: as above
const OWNER = [
  'vx', 'vy', 'vz', 'jumping', 'riftSlideX', 'riftSlideZ', 'swimStroke', 'swimDiving', 'breathUsedTicks',
  'chargeTargetId', 'followTargetId', 'leap', 'valkyrsCalling', 'gcdRemaining', 'cooldowns', 'abilityCharges',
  'swingTimer', 'queuedCastAbility', 'overpowerUntil', 'paladinDevotion', 'kal7UltGauge', 'petTauntTimer', 'petSkillTimer',
] as const satisfies (keyof Entity)[];

// biome-ignore format: as above
const OWNER_SETTLED = [
  'stats', 'weapon', 'offhandWeapon', 'dualWielding', 'titansGrip', 'weaponSkinLoadout',
  'attackPower', 'rangedPower', 'spellPower', 'meleeHaste', 'rangedHaste', 'spellHaste', 'maxMana', 'savedMana',
  'critChance', 'critRating', 'hasteRating', 'hitRating', 'hitBonus', 'dodgeChance', 'blockChance', 'blockValue',
  'potionCdRemaining', 'firebottleCdRemaining', 'comboPoints', 'fatigueTicks', 'corpsePos', 'corpseInstanceId',
  'gatherCastNodeId', 'craftCastRecipeId', 'craftCastBatchRemaining', 'craftCastBatchTotal',
  'petId', 'summonedIds', 'despawnTimer', 'petMode', 'petAutoTaunt', 'petAutoWaterJet', 'petAutoSkill',
  'holderBalance', 'kal7',
] as const satisfies (keyof Entity)[];

/** Sent by a way of their own (places; threat, to those whom it holds), or worked out by the client. */
type Apart = 'id' | 'pos' | 'prevPos' | 'facing' | 'prevFacing' | 'threat' | 'template';

/** Never leave the realm: a picture or a window that reads one of these works offline only, and fails a test. */
// biome-ignore format: as above
export const UNSENT = [
  'fallStartY', 'drownTicks', 'overheadEmoteUntil', 'setProcs', 'procReadyAt', 'sharedCritBonus',
  'critDmgSpellBonus', 'critDmgPhysBonus', 'critDmgHealBonus', 'castPushbackReduction', 'knockbackResistance',
  'ccDurationReduction', 'offhandSwingTimer', 'combatTimer', 'ccDr', 'gatherCastToolRarity',
  'gatherCastEffectConfirmed', 'craftCastCommission', 'enchantCastItemId', 'enchantCastBagSlot',
  'enchantCastEnchantId', 'enchantCastEquipSlot', 'enchantCastConfirmReplace', 'enchantCastTargetPin',
  'toolRechargeCastProfessionId', 'fishBiteAtTick', 'fishReelDeadlineTick', 'fishCastZoneId', 'channelTickTimer',
  'channelTickEvery', 'channelTicksLeft', 'queuedCastAim', 'fiveSecondRule', 'comboUntil',
  'potionCooldownUntil', 'chargeTimeLeft', 'chargePath', 'aiState', 'pulseTimer', 'stompTimer', 'bigCastTimer',
  'deathZoneCastTimer', 'deathZoneStrikeTimer', 'breathTimer', 'infernoTimer', 'infernoRemaining',
  'infernoPulsesFired', 'infernoGatesFired', 'yelledEngage', 'stoneskinTimer', 'terrifyTimer', 'aoeSlowTimer',
  'loudYellTimer', 'loudYellIndex', 'detonateTimer', 'mendTimer', 'wardTimer', 'channelTimer', 'channelRamp',
  'rallyTimer', 'warcryTimer', 'firedSummons', 'summonedAdd', 'healedThisPull', 'bossDamagers',
  'forcedTargetId', 'forcedTargetTimer', 'shuffleTargetTimer', 'petManualTauntPending', 'petPath',
  'petPathCooldown', 'petOwnerHpBonus', 'spawnPos', 'leashAnchor', 'evadeStall', 'chaseStall', 'evadeEpoch',
  'combatExitHoldUntil', 'chainPullInbound', 'fleeTimer', 'fleeReturnTimer', 'hasFled', 'wanderTarget',
  'wanderTimer', 'respawnTimer', 'detour', 'detourSearchAt', 'stallPoint', 'wanderRadius',
  'offStreamRng', 'ccImmune',
  'slowImmune', 'procState', 'castPushbacks', 'recentDamage', 'queuedCastTargetId', 'rangedWindupReleaseTick',
  'hasTimedMechanics', 'windup', 'jailed', 'gm',
  'openWorldPvpAggressorId', 'openWorldPvpAggressionUntil', 'openWorldPvpDefenseRights',
  'mechanicDamageMult', 'mechanicHealMult', 'rangedDamageMult', 'leashDespawnSecs',
  'runScoped', 'affixSpawned', 'devSpawnOwnerId', 'shoutFired', 'shoutIntroUntil', 'healProtecteeId',
  'chargeEnabled', 'mobChargeTargetId', 'mobChargeCooldown', 'mobChargeTimeLeft', 'broodCracked',
  'broodHatched', 'broodChainAt', 'broodWardOnHatch', 'wardOneHit', 'leapUntil', 'leapReadyAt',
  'leapBurnPending', 'swingCleaveCount', 'counterStunReadyAt', 'riftMechanicSpacing', 'mechanicReadyAt', 'kal7CorpseTimer',
  'nythraxis', 'devVendor', 'riftLockpickOfferAt', 'riftSeed', 'riftBaseLevel', 'riftEventId',
  'kal7PendingImpacts',
  'kal7Effects', 'cascadeDevStats', 'devSandboxIds', 'partedIds', 'lootPartyId',
] as const satisfies (keyof Entity)[];

type Sent = (typeof PUBLIC | typeof PUBLIC_SETTLED | typeof OWNER | typeof OWNER_SETTLED)[number];
type Unsorted = Exclude<keyof Entity, Sent | Apart | (typeof UNSENT)[number]>;

type FormFor<Value> = { toWire(value: Value, time: number, unit: Entity): unknown };

/** Fields that don't travel as they are. (One that the compiler misses here belongs in one of the lists above.) */
const forms: { [Name in Sent]?: FormFor<Entity[Name]> } & Record<Unsorted, never> = {
  auras: auraList,
  loot: sharedLoot,
  cooldowns: cooldownSchedules,
  abilityCharges: chargeRecords,
  paladinDevotion: devotionGauge,
  guardianState: presence,
  kal7Shield: presence,
  pkMarked: bit,
  castRemaining: countdown,
  corpseTimer: countdown,
  lootFfaTimer: countdown,
  gcdRemaining: countdown,
  swingTimer: countdown,
  potionCdRemaining: countdown,
  firebottleCdRemaining: countdown,
  mountCastRemaining: countdown,
  despawnTimer: countdown,
  petTauntTimer: countdown,
  petSkillTimer: countdown,
};

export interface UnitField {
  name: keyof Entity;
  /** Its name on the wire. */
  key: string;
  form: WireForm<unknown> | undefined;
  settled?: boolean;
}

/** The settled ones last. */
function rowsOf(lively: readonly Sent[], settled: readonly Sent[]): readonly UnitField[] {
  return [...lively, ...settled].map((name) => ({
    name,
    key: name === 'pkMarked' ? 'pk' : name,
    form: forms[name] as UnitField['form'],
    settled: settled.includes(name),
  }));
}

export const publicFields = rowsOf(PUBLIC, PUBLIC_SETTLED);
export const ownerFields = rowsOf(OWNER, OWNER_SETTLED);
