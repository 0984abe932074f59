// In the place of outside services. A stand-in lets anybody be anybody, so none exists without `--stand-ins`.

import type { Route } from '../routes/route';
import { identityRoutes } from '../routes/signingIn/identities';
import { discordRoutes, githubRoutes, storefrontRoutes } from '../routes/signingIn/outsideAccounts';
import { sorviumRoutes } from '../routes/sorvium';
import { appleStandIn } from './apple';
import { communityPosts } from './communityServer';
import { moneyStandInRoutes } from './money';
import { epic, steam } from './storefronts';
import { discord, github } from './visitedServices';

/** By the names under which the page asks for them. */
const standIns: Record<string, Route[]> = {
  apple: identityRoutes(appleStandIn),
  sorvium: sorviumRoutes,
  wallet: moneyStandInRoutes,
  discord: [discord.page, communityPosts, ...discordRoutes(discord.service)],
  github: [github.page, ...githubRoutes(github.service)],
  steam: storefrontRoutes(steam),
  epic: storefrontRoutes(epic),
};

const nameByRoute = new Map(Object.entries(standIns).flatMap(([name, routes]) => routes.map((route) => [route, name])));

export const standInOf = (route: Route): string | undefined => nameByRoute.get(route);

export const standInNames = Object.keys(standIns);
export const standInRoutes = Object.values(standIns).flat();
