import { expect, test } from 'vitest';
import type { PlayerReport } from '../../../../src/game/session/api/records';
import { refusals } from '../../../../src/game/session/api/refusals';
import { layTable } from '../../wire/testClients';

test('a report is stored, by id or by name, and neither forged nor repeated', async () => {
  const table = await layTable();
  const { realm } = table;
  const [ann, bob] = [await table.join('Ann'), await table.join('Bob')];
  const api = Object.assign(realm.client(), { token: ann.token });
  const answerTo = (changes: Partial<PlayerReport>) =>
    api.reportPlayer({ reporterCharacterId: ann.characterId, reason: 'spam', details: '<b>loud</b>', ...changes }).then(
      () => 'stored',
      (error: Error) => error.message,
    );
  const targetPid = bob.session.playerId;
  const cases: [Partial<PlayerReport>, string][] = [
    [{ targetPid, reason: 'dislike' }, refusals.reportReason],
    [{ targetPid, reporterCharacterId: bob.characterId }, refusals.reporterMissing],
    [{ targetPid, details: 'x'.repeat(1001) }, refusals.invalidRequest],
    [{}, refusals.reportTarget],
    [{ targetPid: 1e6 }, refusals.reportTargetOffline],
    [{ targetCharacterName: 'Nobody' }, refusals.reportTargetMissing],
    [{ targetCharacterName: 'ann' }, refusals.reportSelf],
    [{ targetPid }, 'stored'],
    [{ targetCharacterName: 'bob' }, refusals.reportRepeated],
  ];
  for (const [changes, answer] of cases) expect(await answerTo(changes)).toBe(answer);
  expect(realm.store.playerReports.exportOf(ann.accountId)).toMatchObject([
    { target: 'Bob', reason: 'spam', details: '<b>loud</b>' },
  ]);

  realm.advance(10 * 60_000);
  expect(await answerTo({ targetCharacterName: 'Bob' })).toBe('stored');
  const answers = [];
  for (const letter of 'abcdefghi') {
    realm.addCharacter(`Other${letter}`);
    answers.push(await answerTo({ targetCharacterName: `Other${letter}` }));
  }
  expect(answers).toEqual([...new Array(8).fill('stored'), refusals.tooManyAttempts]);
});
