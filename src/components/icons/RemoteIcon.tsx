import { OptimizedImage } from '@/components/images/OptimizedImage';
import { RemoteSvgImage } from '@/components/images/RemoteSvgImage';

/** A server's icon, drawn or photographed. */
export function RemoteIcon({ uri, size }: { uri: string; size: number }) {
  return isSvgUrl(uri) ? (
    <RemoteSvgImage uri={uri} width={size} height={size} />
  ) : (
    <OptimizedImage uri={uri} style={{ width: size, height: size }} />
  );
}

export function isSvgUrl(url: string): boolean {
  return /^[^?#]*\.svg(?:[?#]|$)/i.test(url);
}
