/*
 * Builds the files that northernArt lists in a worker pool and reports two figures for the same
 * span: seconds by the clock and seconds of processor time. The jobs and their sources are
 * prepared before either clock starts, so neither figure includes that work.
 */
import { availableParallelism } from 'node:os';
import { type ArtJob, WorkerPool } from '../../art/pipeline/workerPool';
import { Workshop } from '../../art/pipeline/workshop';
import { northernArt } from '../northernArt';
import { type Row, row } from '../table';

/** Made anew, whatever the cache holds. The budget is meant for eight cores. */
export async function measure(): Promise<Row[]> {
  const workshop = new Workshop();
  // The costliest files go first, so that no long job starts last and runs on alone. A file
  // without a cost counts as 0.
  const slowFirst = (await northernArt(workshop)).sort((a, b) => (b.cost ?? 0) - (a.cost ?? 0));
  const jobs: ArtJob[] = [];
  for (const { bundle, path, from = [] } of slowFirst)
    jobs.push({ bundle: bundle.file, path, sources: await workshop.sources(from) });
  const pool = new WorkerPool();
  const [startedAt, usedBefore] = [performance.now(), process.cpuUsage()];
  await Promise.all(jobs.map((job) => pool.run(job)));
  const seconds = (performance.now() - startedAt) / 1000;
  const what = `art of the north: ${slowFirst.length} files on ${availableParallelism()} cores`;
  // Microseconds spent since usedBefore, hence the division by 1e6 below.
  const { user, system } = process.cpuUsage(usedBefore);
  return [
    row(what, seconds, 's', 30, 's budget', 1),
    // On a busy machine this one still says something.
    row('  processor time', (user + system) / 1e6, 's', 8 * 30, 's on eight cores'),
  ];
}
