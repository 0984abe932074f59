// A beast or a demon at his heels, and all that he does with it.
import { isPossessed, placeEvilEye } from '../../../src/game/sim/classes/kits/warlockAffliction';
import { handleDeath } from '../../../src/game/sim/combat/handleDeath';
import { livingPetOf, petOf } from '../../../src/game/sim/pets/pets';
import { summonPetEntity } from '../../../src/game/sim/pets/summoning';
import { addMob } from '../../../src/game/sim/world/testWorld';
import type { Pair } from './pairing';
import { casting, type State } from './state';

/**
 * The literal types matter: without `as const` both fields would widen to string, and the states
 * that spread them would no longer satisfy `State`.
 */
const HUNTER = { game: 'classic', cls: 'hunter' } as const;
const WARLOCK = { game: 'classic', cls: 'warlock' } as const;

/**
 * Null when his pet is dead, whereas `petOf` still returns a dead one.
 */
const living = ({ world, pid }: Pair) => livingPetOf(world.ctx, pid);

/** He has one already: how he came by it is a state of its own. */
function petOfHis({ world, unit }: Pair, templateId: string) {
  // A dead pet counts as one he has, so no second is summoned beside it. The template matters only
  // if he has none, and the result may therefore be of another kind.
  return petOf(world.ctx, unit.id) ?? summonPetEntity(world.ctx, unit, templateId);
}

export const petStates = {
  'taming a wolf': {
    ...HUNTER,
    begin({ world, seat, unit, guests }) {
      // Set down 15 away from him along z, and targeted before the cast, which names no target
      // itself.
      const wolf = addMob(world, 'forest_wolf', { x: unit.pos.x, z: unit.pos.z + 15 });
      guests.push(wolf.id);
      seat.targetEntity(wolf.id);
      seat.castAbility('tame_beast');
    },
    holds: (pair) => casting(pair, 'tame_beast'),
  },
  'with a wolf': {
    ...HUNTER,
    befalls: true,
    begin: (pair) => petOfHis(pair, 'forest_wolf'),
    holds: (pair) => living(pair) !== null,
  },
  'beside his dead wolf': {
    ...HUNTER,
    befalls: true,
    begin(pair) {
      // A wolf that is already dead is left as it is, so its death is not handled twice.
      const wolf = petOfHis(pair, 'forest_wolf');
      if (wolf && !wolf.dead) handleDeath(pair.world.ctx, wolf, null);
    },
    holds: ({ world, pid }) => petOf(world.ctx, pid)?.dead === true,
  },
  'reviving his wolf': {
    ...HUNTER,
    // The wolf has to be dead before the cast, since reviving needs a dead one. One still alive is
    // killed first, with nobody named as the killer.
    begin(pair) {
      const wolf = petOfHis(pair, 'forest_wolf');
      if (wolf && !wolf.dead) handleDeath(pair.world.ctx, wolf, null);
      pair.seat.castAbility('revive_pet');
    },
    holds: (pair) => casting(pair, 'revive_pet'),
  },
  'sending his wolf away': {
    ...HUNTER,
    begin(pair) {
      // Called just to make sure there is a pet to dismiss; its result is not needed.
      petOfHis(pair, 'forest_wolf');
      pair.seat.castAbility('dismiss_pet');
    },
    holds: (pair) => casting(pair, 'dismiss_pet'),
  },
  'summoning an imp': {
    ...WARLOCK,
    begin: ({ seat }) => seat.castAbility('summon_imp'),
    holds: (pair) => casting(pair, 'summon_imp'),
  },
  'with an imp': {
    ...WARLOCK,
    befalls: true,
    begin: (pair) => petOfHis(pair, 'emberkin'),
    holds: (pair) => living(pair) !== null,
  },
  'with a possessed eye': {
    ...WARLOCK,
    begin({ world, seat, unit, guests }) {
      const wolf = addMob(world, 'forest_wolf', { x: unit.pos.x, z: unit.pos.z + 15 });
      guests.push(wolf.id);
      seat.targetEntity(wolf.id);
      // The eye is placed directly instead of being cast, so that only the possession goes through
      // his seat. It must sit on the wolf before that cast.
      placeEvilEye(world.ctx, unit, wolf);
      seat.castAbility('possess_evil_eye');
    },
    holds: ({ unit }) => isPossessed(unit),
  },
  'healing his imp': {
    ...WARLOCK,
    begin(pair) {
      const imp = petOfHis(pair, 'emberkin');
      // At 1 health the heal has something to restore. A dead imp keeps its health as it is.
      if (imp && !imp.dead) imp.hp = 1;
      pair.seat.healPet();
    },
    holds: ({ unit }) => unit.channeling,
  },
} satisfies Record<string, State>;
