// Friends for what is too much for one. They are a party, and share what a kill brings.
import type { SavedCharacter } from '../../src/game/sim/saving/savedCharacter';
import { Adventurer, least } from './adventurer';
import { attackers, drinkPotion, strike } from './fighting';
import { Fighter } from './rotations/fighter';
import { healthShare } from './rotations/scene';
import { attendToSelf, isFit, recover, seekLife } from './survival';

// yards
const AT_HEEL = 4;
/** Further than this from the leader he looks after himself. */
const LEFT_BEHIND = 40;
const HEALING_RANGE = 30;
const LONGEST_GATHERING = 600; // seconds

/** They log in where they were saved, and he waits until they have come. */
export function gatherFriends(leader: Adventurer, friends: readonly SavedCharacter[]): void {
  const { host } = leader;
  const followers = friends.map((saved) => new Adventurer(saved.cls, { saved, host }));
  const party = [leader, ...followers];
  for (const member of party) {
    member.party = party;
    member.fighter = new Fighter(member.world, member.spec, 'group');
  }
  for (const { world } of followers) {
    leader.world.partyInvite(world.playerId);
    world.partyAccept();
  }
  leader.whileWaiting = () => {
    for (const { world } of party)
      for (const { rollId } of world.activeLootRolls()) world.submitLootRoll(rollId, 'greed');
    for (const follower of followers) follow(follower, leader);
  };
  const areAllThere = () => followers.every(({ me }) => leader.distanceTo(me) <= AT_HEEL) && party.every(isFit);
  leader.until('the wait for his friends', LONGEST_GATHERING, areAllThere, () => attendToSelf(leader));
}

/** One tick of a friend's part. */
function follow(friend: Adventurer, leader: Adventurer): void {
  const { me, fighter, party } = friend;
  if (me.dead) return void seekLife(friend, 'healer');
  const distance = friend.distanceTo(leader.me);
  const enemies = attackers(friend);
  if (distance > LEFT_BEHIND || leader.me.dead) {
    if (!attendToSelf(friend) && !leader.me.dead) friend.approach(leader.me.pos, AT_HEEL);
    return;
  }
  if (enemies.length > 0) {
    friend.refuge = null;
    drinkPotion(friend);
  }
  const units = party.map((member) => member.me);
  const foe = enemies.find((unit) => unit === leader.foe) ?? least(enemies, ({ hp }) => hp);
  if (foe && !leader.flightGoal) strike(friend, foe);
  else if (leader.flightGoal) friend.approach(leader.flightGoal, AT_HEEL);
  else if (fighter.role === 'healer' && distance < HEALING_RANGE && units.some((unit) => healthShare(unit) < 0.5)) {
    friend.halt();
    if (!fighter.tend(units) && enemies.length === 0) recover(friend);
  } else if (enemies.length === 0 && !recover(friend)) friend.approach(leader.me.pos, AT_HEEL);
}
