export interface OpenInNewTabProps {
  url: string;
  /** The page has gone to its own tab. */
  onOpen: () => void;
}

/** A phone's web view shows every page. */
export function OpenInNewTab(_props: OpenInNewTabProps) {
  return null;
}
