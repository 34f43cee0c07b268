import { appEventCalls } from '@/platform/analyticsVendors/appEvents';
import { attributionCalls } from '@/platform/analyticsVendors/attribution';
import type { CallLog, VendorCall } from '@/platform/analyticsVendors/callLog';
import { eventAnalyticsCalls } from '@/platform/analyticsVendors/eventAnalytics';
import { productAnalyticsCalls } from '@/platform/analyticsVendors/productAnalytics';
import { sessionReplayCalls } from '@/platform/analyticsVendors/sessionReplay';
import { type CrashReport, crashReporter } from '@/platform/crashReporter';
import { safeStringifyPayload } from '@/services/socket/eventLog';
import { CaptionedValue, DebugCard, ExpandableCard, SectionHeading } from './DebugCard';
import { useRefreshed } from './useRefreshed';

const VENDORS: readonly (readonly [name: string, calls: CallLog])[] = [
  ['Event analytics', eventAnalyticsCalls],
  ['Product analytics', productAnalyticsCalls],
  ['Attribution', attributionCalls],
  ['Advertising events', appEventCalls],
  ['Session replay', sessionReplayCalls],
];

const SHOWN_CALLS = 20;

/** What the app has told its vendors and its crash reports. */
export function ReportsDebugSection() {
  const vendors = useRefreshed(readVendors);
  const reports = useRefreshed(crashReporter.getReports);
  return (
    <>
      <SectionHeading>Vendor Calls</SectionHeading>
      {vendors.map(({ name, calls }) => (
        <ExpandableCard
          key={name}
          caption={name}
          value={describeLatest(calls)}
          details={() => calls.slice(-SHOWN_CALLS).reverse().map(describeCall).join('\n\n')}
        />
      ))}
      <SectionHeading>Crash Reports</SectionHeading>
      {reports.length === 0 && (
        <DebugCard>
          <CaptionedValue caption="Since the start" value="(none)" />
        </DebugCard>
      )}
      {reports.map((report, index) => (
        <ExpandableCard
          // The newest comes first; an open report stays open when another arrives.
          key={reports.length - index}
          caption={new Date(report.at).toLocaleTimeString()}
          value={String(report.error)}
          details={() => describeReport(report)}
        />
      ))}
    </>
  );
}

const readVendors = () => VENDORS.map(([name, calls]) => ({ name, calls: calls.entries() }));

function describeLatest(calls: readonly VendorCall[]): string {
  const latest = calls.at(-1);
  return latest ? `${calls.length}, latest: ${latest.call}` : '(none)';
}

function describeCall({ call, args }: VendorCall): string {
  return [call, ...args.map(safeStringifyPayload)].join(' ');
}

function describeReport({ error, userId, attributes, log }: CrashReport): string {
  return [
    error.stack ?? String(error),
    `User: ${userId || '(none)'}`,
    safeStringifyPayload(attributes),
    ...log,
  ].join('\n');
}
