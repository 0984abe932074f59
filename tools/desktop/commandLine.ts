import { parseArgs } from 'node:util';
import { type BuildStamp, checkedOrigin } from './stage';

const text = { type: 'string' } as const;
const flag = { type: 'boolean' } as const;

export const STAMP_HELP = `  --distribution <name>      website, standalone, steam or epic; website
  --api-origin <origin>      the server that the app plays on
  --login-origin <origin>    where its players sign in, if that is another
  --crash-submit-url <url>   where crash reports go; without it they stay on the machine
  --steam-app-id <number>    and, for Epic: --epic-product-id, --epic-deployment-id, --epic-client-id
  --app-version <version>    instead of the project's own`;

/** The switches of the desktop commands. Throws for one that makes no sense. */
export function parseDesktopSwitches(args: string[]) {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      distribution: text,
      'api-origin': text,
      'login-origin': text,
      'crash-submit-url': text,
      'steam-app-id': text,
      'epic-product-id': text,
      'epic-deployment-id': text,
      'epic-client-id': text,
      'app-version': text,
      'stand-in': flag,
      help: flag,
    },
  });
  for (const name of ['api-origin', 'login-origin'] as const) {
    const origin = values[name];
    if (origin) values[name] = checkedOrigin(origin);
  }
  const stamp: BuildStamp = {
    distribution: values.distribution,
    apiOrigin: values['api-origin'],
    loginOrigin: values['login-origin'],
    crashSubmitUrl: values['crash-submit-url'],
    steamAppId: values['steam-app-id'],
    epicProductId: values['epic-product-id'],
    epicDeploymentId: values['epic-deployment-id'],
    epicClientId: values['epic-client-id'],
  };
  const given = Object.fromEntries(Object.entries(stamp).filter(([, value]) => value)) as BuildStamp;
  return {
    stamp: given,
    version: values['app-version'],
    standIn: values['stand-in'] ?? false,
    help: values.help,
    positionals,
  };
}
