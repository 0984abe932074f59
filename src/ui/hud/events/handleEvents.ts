import { own } from '../../../game/content/shared/records';
import type { WorldEvent, WorldEventType } from '../../../game/sim/world/worldEvent';
import { communityReactions } from '../../community/communityReactions';
import { cupReactions } from '../../cup/cupReactions';
import { delveReactions } from '../../instances/delveReactions';
import { riftReactions } from '../../instances/riftReactions';
import { ridingReactions } from '../../riding/mountRaceHud';
import { contestReactions } from './contests';
import { counterReactions } from './counters';
import { craftReactions } from './crafts';
import { deedReactions } from './deeds';
import { fightingReactions } from './fighting';
import { messageReactions } from './messages';
import { noticeReactions } from './notices';
import { progressReactions } from './progress';
import type { EventStage, Reactions } from './reaction';

function nothingAt<Type extends WorldEventType>(types: Type[]): Pick<Reactions, Type> {
  return Object.fromEntries(types.map((type) => [type, () => {}])) as Record<Type, () => void>;
}

/** What the page says and shows at each kind of event. A kind without a row fails the build. */
const reactions: Reactions = {
  ...counterReactions,
  ...contestReactions,
  ...craftReactions,
  ...cupReactions,
  ...fightingReactions,
  ...messageReactions,
  ...noticeReactions,
  ...progressReactions,
  ...ridingReactions,
  ...communityReactions,
  ...deedReactions,
  ...delveReactions,
  ...riftReactions,
  // These are heard or seen elsewhere, or read from the world's state.
  ...nothingAt(['respawn', 'spellfx', 'spellfxAt', 'comboPoint']),
  ...nothingAt(['skinEvent', 'partyInvite', 'readyCheckStart', 'lootRoll', 'masterLoot', 'dfProposal']),
  ...nothingAt(['kal7AttackStart', 'kal7SolitudeTrainingResult', 'kal7CollectionResult']),
  ...nothingAt(['kal7CombinationResult', 'kal7EnhancementResult']),
};

const reportedUnknown = new Set<string>();

/** A server may be newer than this page: what it says beyond our vocabulary is passed over, with one warning. */
export function reactTo(event: WorldEvent, stage: EventStage): void {
  const react = own(reactions, event.type) as ((event: WorldEvent, stage: EventStage) => void) | undefined;
  if (react) react(event, stage);
  else if (!reportedUnknown.has(event.type)) {
    reportedUnknown.add(event.type);
    console.warn(`Unknown world event: ${event.type}`);
  }
}
