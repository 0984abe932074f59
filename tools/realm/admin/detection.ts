import * as v from 'valibot';
import { type AntibotValue, isValidAntibotValue } from '../../../src/admin/records';
import { isRecord } from '../../../src/game/content/shared/records';
import { type AdminCall, AdminRefusal, adminRoute, reasonOrNone, recorded } from './adminRoute';
import { antibotFields } from './detective';

const isSame = (one: unknown, other: unknown): boolean => JSON.stringify(one) === JSON.stringify(other);

const configuration = ({ detective }: AdminCall) => ({ fields: antibotFields, values: detective.values });

export const detectionRoutes = [
  adminRoute('GET suspicious-players', 'suspicious-players.view', null, ({ detective, realms }) => ({
    players: detective.suspects().map((suspect) => ({ ...suspect, online: realms.isInWorld(suspect.characterId) })),
  })),

  adminRoute('GET detection-calibration', 'detection-calibration.view', null, ({ detective }) => ({
    histograms: detective.calibration,
  })),

  adminRoute('GET antibot-config', 'antibot-config.view', null, configuration),

  adminRoute('GET antibot-config/history', 'antibot-config.view', null, ({ store }) => ({
    entries: store.detectionVersions.latest(),
  })),

  adminRoute(
    'POST antibot-config',
    'antibot.edit',
    { overrides: v.custom<Record<string, unknown>>(isRecord), note: reasonOrNone },
    (call) => {
      const { store, admin, body, detective } = call;
      const overrides: Record<string, AntibotValue> = {};
      for (const [id, value] of Object.entries(body.overrides)) {
        const field = antibotFields.find((known) => known.id === id);
        if (!field || !isValidAntibotValue(field, value))
          throw new AdminRefusal(400, `The setting ${id} can't be that.`);
        if (!isSame(value, field.default)) overrides[id] = value as AntibotValue;
      }
      recorded(call, { action: 'detection_settings', reason: body.note }, () =>
        store.detectionVersions.add(admin.id, body.note, overrides),
      );
      detective.readSettings();
      return configuration(call);
    },
  ),
];
