// The rooms of a delve stand only while they are played. The client lays out those that it is told of.
import { delveSites } from '../content/instances/delves/delveSpace';
import { delveSolidShape } from '../content/instances/delves/solids';
import { furnish, type InteriorSite, interiorSiteAt, setObstacles, unfurnish } from '../content/instances/interiors';
import type { DelveRunView } from '../sim/instances/delves/views';

const OWNER = 'session:delve';

export class DelveGround {
  private shown: DelveRunView | null = null;
  private sites: readonly InteriorSite[] = [];

  /** At every snapshot; the view is another object whenever something in it has changed. */
  follow(view: DelveRunView | null): void {
    if (view === this.shown) return;
    const isSameRun = view?.slot === this.shown?.slot && String(view?.modules) === String(this.shown?.modules);
    if (!isSameRun || view?.delveId !== this.shown?.delveId) this.layOut(view);
    this.shown = view;
    setObstacles(
      OWNER,
      this.sites.length > 0 ? (view?.solids.flatMap((solid) => delveSolidShape(solid) ?? []) ?? []) : [],
    );
  }

  private layOut(view: DelveRunView | null): void {
    for (const { origin } of this.sites) unfurnish(origin);
    const sites = view ? delveSites(view.origin, view.modules) : [];
    // Where realm and client share a process, the realm's own rooms stand there already.
    this.sites = sites.filter(({ origin }) => !interiorSiteAt(origin.x, origin.z));
    for (const site of this.sites) furnish(site);
  }
}
