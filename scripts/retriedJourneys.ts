import type { JSONReportSuite } from '@playwright/test/reporter';

/** Names the journeys of a report that failed first and passed at another try. */
export function retriedJourneys(suites: JSONReportSuite[]): string[] {
  return suites.flatMap((suite) => [
    ...suite.specs
      .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
      .map(({ file, line, title }) => `${file}:${line} ${title}`),
    ...retriedJourneys(suite.suites ?? []),
  ]);
}
