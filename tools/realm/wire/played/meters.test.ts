import { expect, test } from 'vitest';
import { tamePet } from '../../../../src/game/sim/pets/taming';
import { addMob, eventsOf } from '../../../../src/game/sim/world/testWorld';
import { EncounterTally } from '../../../../src/ui/meters/encounterTally';
import { meterRows, threatSubject } from '../../../../src/ui/meters/meterModel';
import { layTable } from '../testClients';

test('a meter on a realm counts a hunter and his pet, and has the table of a creature that only the pet has hit', async () => {
  const table = await layTable();
  const ada = await table.join('Ada', 'hunter', { level: 20 });
  const { session } = ada;
  const hunter = table.unitOf(ada) ?? expect.unreachable();
  const near = (dz: number) => ({ x: hunter.pos.x, z: hunter.pos.z + dz });
  tamePet(table.world.ctx, hunter, addMob(table.world, 'forest_wolf', near(1), 20));
  const boar = addMob(table.world, 'wild_boar', near(3), 10, { hpBase: 9000 });
  await table.step(2);
  session.targetEntity(boar.id);
  session.petAttack();
  await table.step(80);

  const tally = new EncounterTally(session);
  for (const event of ada.events) tally.onEvent(event, 0);
  const bites = eventsOf(ada.events, 'damage').filter(({ sourceId }) => sourceId === hunter.petId);
  const dealt = bites.reduce((sum, { amount }) => sum + amount, 0);
  expect(dealt).toBeGreaterThan(0);
  expect(meterRows(session, 'dmg', tally.current)).toMatchObject([{ name: 'Ada', cls: 'hunter', value: dealt }]);

  session.setPetMode('passive');
  await table.step(6);
  const [top] = meterRows(session, 'threat', tally.current, threatSubject(session, tally.current));
  expect(top).toMatchObject({ pid: hunter.id, threatPid: hunter.petId, aggro: true });
  expect(top.value).toBeCloseTo(boar.threat.get(top.threatPid) ?? 0, 0);
});
