// Brother Halven, who keeps the board of each delve. He has never been seen to walk from one to the other.
import { keyedById } from '../../zones/keyedById';
import type { NpcDef } from '../../zones/npcDef';

const halven = { name: 'Brother Halven', title: 'Reliquary Keeper', color: 0xb9a98a, questIds: [] };

export const reliquaryKeepers = keyedById<NpcDef>({
  brother_halven: {
    ...halven,
    pos: { x: -5, z: -52 },
    facing: 0,
    greeting: 'The stair holds again, for as long as it likes. Write your name on the board before you go down.',
  },
  brother_halven_marsh: {
    ...halven,
    pos: { x: -95, z: 505 },
    facing: Math.PI,
    greeting: 'They sing at the turn of the water. If you can hear the words, you have gone too far in.',
  },
});
