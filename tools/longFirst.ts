import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** They take a minute each, though they are small: what they play lies in other files. */
const LONG = /\/(tools\/story|e2e\/lands)\//;

/**
 * On a fresh clone Vitest begins with the largest files, and these would play on alone at the end. Once it has run, it
 * knows how long each takes.
 */
export class LongFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const rank = ({ moduleId }: TestSpecification) => Number(LONG.test(moduleId));
    return (await super.sort(files)).sort((a, b) => rank(b) - rank(a));
  }
}
