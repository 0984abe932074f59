import { expect, it, onTestFinished } from 'vitest';
import { refusals } from '../../src/game/session/api/refusals';
import { isHonestName } from './names';
import { testRealm } from './testRealm';

it('takes one script a word, and leaves the staff its names', () => {
  const honest = ['Éowen', 'Şebnem', 'Олег', 'Νίκος', 'さくら花', 'ヒーロー', '지훈', 'Systema', 'Team Россия'];
  expect(honest.filter((name) => !isHonestName(name))).toEqual([]);
  expect(['Tr\u0430', 'T\u03c1a', 'Наna', 'Admin', 'Moderator', 'System'].filter(isHonestName)).toEqual([]);
});

it('gives nobody a name that only look-alikes tell from another', async () => {
  const realm = await testRealm();
  onTestFinished(() => realm.stop());
  const api = realm.client();
  await api.register('Orla', 'wolves at the fence', '');
  for (const name of ['Tra', 'Arne', 'Сова']) await api.createCharacter(name, 'mage');
  // All Cyrillic, and Latin with an alpha.
  for (const name of ['Тга', 'Tr\u0251'])
    await expect(api.createCharacter(name, 'mage')).rejects.toThrow(refusals.nameTaken);
  for (const name of ['Tr\u0430', 'System'])
    await expect(api.createCharacter(name, 'mage')).rejects.toThrow(refusals.characterNameNotAllowed);
  const { id } = await api.createCharacter('Ame', 'mage');

  const { characters } = realm.store;
  const renamed = ['Тга', 'Cовa', 'Mara'].map((name) => characters.rename(id, name));
  expect(renamed).toEqual([false, false, true]);
  await api.createCharacter('Ame', 'mage');
});
