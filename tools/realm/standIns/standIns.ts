// In the place of outside services. A stand-in lets anybody be anybody, so none exists without `--stand-ins`.
import { identityRoutes } from '../routes/identities';
import type { Route } from '../routes/route';
import { appleStandIn } from './apple';

const standIns: Record<string, Route[]> = {
  apple: identityRoutes(appleStandIn),
};

export const standInNames = Object.keys(standIns);
export const standInRoutes = Object.values(standIns).flat();
