import { REGISTER_CRASHES } from '@/config/buildConfig';
import { crashReporter } from '@/platform/diagnostics/crashReporter';

const MAX_TEXT_LENGTH = 200;

/** Leaves a trace that goes with later crash reports. */
export function recordBreadcrumb(
  category: string,
  message: string,
  data: Record<string, unknown> = {},
): void {
  if (!REGISTER_CRASHES) return;
  crashReporter.log(`[${category}] ${message} ${describe(data)}`.trimEnd());
}

/** Drops the entries that hold no value. */
export function compactProps(props: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(Object.entries(props).filter(([, value]) => value != null));
}

/** Keeps reports small, whatever a platform or server put into the text. */
export function truncate(text: string): string {
  return text.length > MAX_TEXT_LENGTH ? `${text.slice(0, MAX_TEXT_LENGTH)}…` : text;
}

function describe(data: Record<string, unknown>): string {
  const props = compactProps(data);
  if (Object.keys(props).length === 0) return '';
  try {
    return JSON.stringify(props);
  } catch {
    return '(unreadable data)';
  }
}
