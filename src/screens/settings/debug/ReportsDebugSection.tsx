/*
 * Shows the calls made to each analytics vendor and the crash reports, one expandable card for
 * each source. `useRefreshed` calls `readReports` for a snapshot of all logs, and the cards draw
 * from that. A closed card shows the count and the latest entry; its full text is put together
 * only when it is open.
 */
import { appEventCalls } from '@/platform/analyticsVendors/appEvents';
import { attributionCalls } from '@/platform/analyticsVendors/attribution';
import type { VendorCall } from '@/platform/analyticsVendors/callLog';
import { eventAnalyticsCalls } from '@/platform/analyticsVendors/eventAnalytics';
import { productAnalyticsCalls } from '@/platform/analyticsVendors/productAnalytics';
import { sessionReplayCalls } from '@/platform/analyticsVendors/sessionReplay';
import { type CrashReport, crashReporter } from '@/platform/diagnostics/crashReporter';
import { safeStringifyPayload } from '@/services/socket/eventLog';
import { ExpandableCard, SectionHeading } from './DebugCard';
import { useRefreshed } from './useRefreshed';

/**
 * The names serve as captions and as React keys, so they must differ. A further vendor needs just
 * an entry here with a call log.
 */
const VENDORS = [
  { name: 'Event analytics', log: eventAnalyticsCalls },
  { name: 'Product analytics', log: productAnalyticsCalls },
  { name: 'Attribution', log: attributionCalls },
  { name: 'Advertising events', log: appEventCalls },
  { name: 'Session replay', log: sessionReplayCalls },
];

/**
 * Limits the opened text only: with 25 reports the card still says 25 but describes the first 20.
 */
const SHOWN_REPORTS = 20;

/** What the app has reported since its start: to its vendors, and as crashes. */
export function ReportsDebugSection() {
  const { vendors, crashes } = useRefreshed(readReports);
  return (
    <>
      <SectionHeading title="Reports" />
      {vendors.map(({ name, calls }) => (
        <ReportsCard
          key={name}
          caption={name}
          reports={calls}
          title={({ call }) => call}
          describe={describeCall}
        />
      ))}
      <ReportsCard
        caption="Crashes"
        reports={crashes}
        title={({ error }) => String(error)}
        describe={describeCrash}
      />
    </>
  );
}

function readReports() {
  // `toReversed` returns a copy, so the log keeps its own order while the cards get the last entry
  // first.
  return {
    vendors: VENDORS.map(({ name, log }) => ({ name, calls: log.entries().toReversed() })),
    crashes: crashReporter.getReports(),
  };
}

interface ReportsCardProps<Report> {
  caption: string;
  /** Newest first. */
  reports: readonly Report[];
  title: (report: Report) => string;
  describe: (report: Report) => string;
}

/**
 * The type parameter ties the reports to the two functions that read them, so one card serves
 * vendor calls and crashes alike.
 */
function ReportsCard<Report>({ caption, reports, title, describe }: ReportsCardProps<Report>) {
  // Undefined for an empty list, which the card shows as '(none)'.
  const [latest] = reports;
  return (
    <ExpandableCard
      caption={caption}
      value={latest ? `${reports.length}, latest: ${title(latest)}` : '(none)'}
      details={() => reports.slice(0, SHOWN_REPORTS).map(describe).join('\n\n')}
    />
  );
}

function describeCall({ call, args }: VendorCall): string {
  return [call, ...args.map(safeStringifyPayload)].join(' ');
}

/**
 * One line or block for each part: time, stack, user, attributes, then the log lines. An error
 * without a stack falls back to its string form, and an empty user id reads '(none)'.
 */
function describeCrash({ at, error, userId, attributes, log }: CrashReport): string {
  return [
    new Date(at).toLocaleString(),
    error.stack ?? String(error),
    `User: ${userId || '(none)'}`,
    safeStringifyPayload(attributes),
    ...log,
  ].join('\n');
}
