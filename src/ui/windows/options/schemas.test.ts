import { expect, it, vi } from 'vitest';
import { BOOLEAN_KEYS, NUMERIC_KEYS } from '../../../game/settings/settingDefs';
import type { SettingKey, SettingsRecord } from '../../../game/settings/settings';
import * as schemas from './schemas';

/** One is always on, and two are set by a click on the tracker itself. */
const WITHOUT: readonly SettingKey[] = ['mouseCamera', 'reliquaryTrackerCollapsed', 'deedTrackerCollapsed'];

it('gives every setting a control', () => {
  vi.stubGlobal('document', { fullscreenEnabled: true });
  const values = {} as SettingsRecord;
  const desktop = { displayMode: true, gpuPreference: true, discordPresence: true, refresh() {} };
  const pictures = [null, desktop].flatMap((shell) =>
    schemas.graphicsOptionsSchema(values, true, { desktop: shell, nativeShell: false }),
  );
  const controls = [
    ...pictures.flatMap((section) => section.controls),
    ...Object.values(schemas.interfaceOptionsSchema(values, desktop)).flat(),
    ...schemas.audioOptionsSchema,
    ...schemas.controllerOptionsSchema,
    ...schemas.crossHotbarDisplaySchema,
    ...schemas.keybindOptionsSchema,
  ];
  const offered = new Set<SettingKey>([...schemas.settingKeysOf(controls), ...WITHOUT]);
  expect([...NUMERIC_KEYS, ...BOOLEAN_KEYS].filter((key) => !offered.has(key))).toEqual([]);
});
