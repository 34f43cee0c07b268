import { useEffect, useState } from 'react';
import { StudioSocketChannel } from './StudioSocketChannel';

/** A channel for as long as the caller is mounted: leaving a step cancels its generation. */
export function useStudioSocketChannel({ responseEvent }: { responseEvent: string }) {
  const [channel] = useState(() => new StudioSocketChannel(responseEvent));
  useEffect(() => channel.open(), [channel]);
  return { request: channel.request };
}
