// All that a client reads of a world, gathered from the folders. Like the commands, no rule imports these tables.

import { castingQueries, castingReadings } from '../casting/readings';
import { classReadings } from '../classes/readings';
import { economyQueries, economyReadings } from '../economy/readings';
import { finderReadings } from '../finder/readings';
import { groupQueries, groupReadings } from '../groups/readings';
import { instanceQueries, instanceReadings } from '../instances/readings';
import { itemReadings } from '../items/readings';
import { lootQueries } from '../loot/readings';
import { petReadings } from '../pets/readings';
import { professionQueries, professionReadings } from '../professions/readings';
import { kal7Queries } from '../profile/readings';
import { pvpReadings } from '../pvp/readings';
import { questQueries, questReadings } from '../quests/readings';
import { ridingQueries, ridingReadings } from '../riding/readings';
import { socialQueries, socialReadings } from '../social/readings';
import { playerQueries, playerReadings } from './playerReadings';

/** Read as members: `world.copper`. */
export const readings = {
  ...playerReadings,
  ...castingReadings,
  ...classReadings,
  ...economyReadings,
  ...groupReadings,
  ...finderReadings,
  ...instanceReadings,
  ...itemReadings,
  ...ridingReadings,
  ...petReadings,
  ...professionReadings,
  ...pvpReadings,
  ...questReadings,
  ...socialReadings,
};

/** Called: `world.questState(id)`. */
export const queries = {
  ...playerQueries,
  ...castingQueries,
  ...economyQueries,
  ...groupQueries,
  ...instanceQueries,
  ...kal7Queries,
  ...lootQueries,
  ...ridingQueries,
  ...professionQueries,
  ...questQueries,
  ...socialQueries,
};

export type ReadingName = keyof typeof readings;
export type QueryName = keyof typeof queries;
