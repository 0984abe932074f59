import { expect, test } from 'vitest';
import { handleDeath } from '../../../../src/game/sim/combat/handleDeath';
import { petOf } from '../../../../src/game/sim/pets/pets';
import { layTable } from '../testClients';

test('only its owner sees how a pet is set; it leaves with him and his army, and alone comes back', async () => {
  const table = await layTable();
  const ada = await table.join('Ada', 'warlock', { level: 10, talents: { spec: 'demonology', rows: {} } });
  const bo = await table.join('Bo');
  const { session } = ada;
  const companions = () => [...bo.session.entities.values()].filter(({ ownerId }) => ownerId !== null);
  session.castAbility('raise_graveguard');
  await table.step(62);
  session.castAbility('raise_bone_mage');
  session.renamePet('Biscuit');
  session.setPetMode('passive');
  await table.step(4);
  const set = { name: 'Biscuit', petMode: 'passive', petAutoTaunt: true };
  expect(session.entities.get(session.player.petId ?? -1)).toMatchObject(set);
  expect(companions()).toMatchObject([{ name: 'Biscuit', petAutoTaunt: false }, { name: 'Bone Mage' }]);

  const { ctx } = table.world;
  handleDeath(ctx, petOf(ctx, session.playerId) ?? expect.unreachable(), null);
  session.logout();
  await table.step(4);
  expect(companions()).toEqual([]);

  const back = table.open(ada, 'warlock').session;
  await table.step(4);
  expect(back.entities.get(back.player.petId ?? -1)).toMatchObject({ ...set, dead: true, corpseTimer: Infinity });
  expect(companions()).toHaveLength(1);
});
