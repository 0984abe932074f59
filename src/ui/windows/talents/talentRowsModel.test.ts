import { expect, it } from 'vitest';
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import { specPanelTable } from './specPanelTable';
import { talentRowsModel, withOptionToggled } from './talentRowsModel';

const build = { spec: 'fire', rows: { 5: 'mag_r5_dartstride', 17: 'mag_r17_overload' } };

it('counts no choice in a locked row, and disables what is locked or still to come', () => {
  const { rows, pickedCount, valid } = talentRowsModel(build, 'mage', 15);
  expect([pickedCount, valid]).toEqual([1, false]);
  expect(rows.map(({ unlocked }) => unlocked)).toEqual([true, true, true, true, false, false]);
  for (const { unlocked, options } of rows) {
    for (const { disabled } of options) expect(disabled).toBe(!unlocked);
  }
});

it('gives a chosen option back and replaces it by another', () => {
  expect(withOptionToggled(build, 5, 'mag_r5_dartstride').rows).toEqual({ 17: 'mag_r17_overload' });
  expect(withOptionToggled(build, 5, 'mag_r5_twin_flicker').rows[5]).toBe('mag_r5_twin_flicker');
});

it("shows only the class's own abilities as examples", () => {
  for (const [cls, specs] of Object.entries(specPanelTable)) {
    for (const id of Object.values(specs).flatMap((info) => info?.examples ?? []))
      expect(abilityDefs[id]?.class, id).toBe(cls);
  }
});
