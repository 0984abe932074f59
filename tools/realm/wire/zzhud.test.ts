// @vitest-environment node
import { expect, test } from 'vitest';
import { addMob, eventsOf } from '../../../src/game/sim/world/testWorld';
import { EncounterTally } from '../../../src/ui/meters/encounterTally';
import { meterRows, threatSubject } from '../../../src/ui/meters/meterModel';
import { keybindActionList, keyActionName } from '../../../src/game/input/keyActions';
import { layTable } from './testClients';
test('realm', async () => {
  console.log(keybindActionList.filter(a=>keyActionName(a)===a.id).map(a=>a.id));
  const table = await layTable();
  const ada = await table.join('Ada', 'warlock', { level: 20 });
  const bo = await table.join('Bo', 'priest', { level: 20 });
  const u = table.unitOf(ada)!; const b = table.unitOf(bo)!;
  ada.session.partyInvite(bo.session.playerId); await table.step(2); bo.session.partyAccept(); await table.step(4);
  const boar = addMob(table.world, 'wild_boar', {x:u.pos.x+Math.sin(u.facing)*5,z:u.pos.z+Math.cos(u.facing)*5}, 10, { hpBase: 9000 });
  await table.step(2);
  const t0 = ada.session.talents, k0=ada.session.known;
  ada.session.targetEntity(boar.id); bo.session.targetEntity(boar.id);
  ada.session.castAbility('corruption');
  for(let i=0;i<140;i++) await table.step(1);
  console.log('bo before acting', meterRows(bo.session,'threat',null,threatSubject(bo.session,null)), bo.session.entities.get(boar.id)?.threat);
  u.hp=20; bo.session.targetEntity(u.id); bo.session.castAbility('renew');
  for(let i=0;i<100;i++) await table.step(1);
  console.log(t0===ada.session.talents,k0===ada.session.known, ada.session.time, table.world.time, ada.session.cfg.playerClass, bo.session.entities.get(boar.id)?.auras, boar.auras);
  for (const p of [ada,bo]) { const t = new EncounterTally(p.session); for (const e of p.events) t.onEvent(e,0);
   console.log(JSON.stringify([meterRows(p.session,'dmg',t.current),meterRows(p.session,'heal',t.current),meterRows(p.session,'threat',t.current,threatSubject(p.session,t.current))])); }
  console.log(boar.threat);
});
