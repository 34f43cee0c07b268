/*
 * Turns a campaign's image list into files in the native splash folder and clears that folder of
 * leftovers. Each image is first looked up under a name made from its digest; if it is not there,
 * it is fetched to a temporary name, checked and moved into place. An image that fails is logged
 * and skipped, so the result can be shorter than the list. The clean-up deletes what it is not
 * told to keep, so it has to run after the download and be given the paths that this returned.
 */
import { baseUrl } from '@/config/buildConfig';
import { files } from '@/platform/files/files';
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { messageOf } from '@/values/messageOf';
import {
  MAX_SPLASH_AGGREGATE_BYTES,
  MAX_SPLASH_ASSET_BYTES,
  MAX_SPLASH_CAMPAIGN_IMAGES,
} from './limits';
import type { SplashImage } from './manifest';
import { splashLogger } from './splashLogger';

const DOWNLOAD_TIMEOUT_MS = 20_000;

/** Fetches what is missing and returns the paths of the images that are there, in their order. */
export async function downloadSplashAssets(images: readonly SplashImage[]): Promise<string[]> {
  const folder = await nativeSplash.getAssetDir();
  if (!folder) {
    splashLogger.error('download SKIPPED assetDir unavailable (native module missing)');
    return [];
  }

  const paths: string[] = [];
  let totalBytes = 0;
  // The list is cut before the loop, so an image that fails still uses up one of the 15 places and
  // a sixteenth does not step in for it.
  for (const image of images.slice(0, MAX_SPLASH_CAMPAIGN_IMAGES)) {
    // Checked before an image is taken, so the last one may carry the total past the budget: at
    // 5,242,879 bytes one more is still taken. Images that were already on disk count too.
    if (totalBytes >= MAX_SPLASH_AGGREGATE_BYTES) {
      splashLogger.error(
        `download BUDGET STOP totalBytes=${totalBytes} budget=${MAX_SPLASH_AGGREGATE_BYTES} verified=${paths.length} — keeping what landed`,
      );
      break;
    }
    try {
      const { path, size } = await obtain(image, folder);
      paths.push(path);
      totalBytes += size;
      splashLogger.log(`asset ready path=${path} size=${size} totalBytes=${totalBytes}`);
    } catch (error) {
      splashLogger.error(`download FAILED url=${image.url} error=${messageOf(error)}`);
    }
  }
  return paths;
}

/** Deletes everything in the image folder but the files at these paths. */
export async function janitorSplashAssets(keptPaths: readonly string[]): Promise<void> {
  try {
    const folder = await nativeSplash.getAssetDir();
    if (!folder) return;

    // The folder listing gives bare names, so the paths are cut down to match: "/splash/x.webp"
    // becomes "x.webp".
    const keptNames = new Set(keptPaths.map((path) => path.slice(path.lastIndexOf('/') + 1)));
    const unwanted = (await files.list(folder)).filter((name) => !keptNames.has(name));
    for (const name of unwanted) {
      // Caught for each file, so that one that cannot be deleted does not keep the others; it is
      // listed again at the next clean-up.
      await files.remove(`${folder}/${name}`).catch((error) => {
        splashLogger.error(`janitor could not delete ${name}: ${messageOf(error)}`);
      });
    }
    splashLogger.log(`janitor kept=${keptNames.size} deleted=${unwanted.length}`);
  } catch (error) {
    splashLogger.error(`janitor FAILED error=${messageOf(error)}`);
  }
}

export function splashAssetFileName(digest: string): string {
  // The name follows the content and not the address: a changed picture gets a new file, and the
  // same picture at another address is reused.
  return `splash_${digest.slice(0, 16)}.webp`;
}

async function obtain(
  { url, sha256 }: SplashImage,
  folder: string,
): Promise<{ path: string; size: number }> {
  const digest = sha256.trim().toLowerCase();
  // Must come before the path is built, because part of the digest becomes the file name.
  if (!/^[0-9a-f]{64}$/.test(digest)) throw new Error('Splash asset without a usable sha256');
  // The backend that promised the digest is trusted as it is reached, so that a local one serves.
  const isTrusted = /^https:\/\/[^/\s]/i.test(url) || url.startsWith(`${baseUrl}/`);
  if (!isTrusted) throw new Error('Splash asset is not served over https');

  const path = `${folder}/${splashAssetFileName(digest)}`;
  // A file gets this name after passing the checks, so its presence is enough and it is not hashed
  // again.
  const cached = await files.stat(path);
  return { path, size: cached ? cached.size : await fetchAndPublish(url, digest, path) };
}

/** The file appears under its name only when it is whole and is what the manifest promised. */
async function fetchAndPublish(url: string, digest: string, path: string): Promise<number> {
  const temporary = `${path}.tmp`;
  try {
    await files.remove(temporary);
    const status = await files.download(url, temporary, { timeoutMs: DOWNLOAD_TIMEOUT_MS });
    if (status !== 200) throw new Error(`Splash asset HTTP ${status}`);

    // A missing file counts as 0 bytes and is refused like an empty one; exactly 256,000 bytes
    // still passes.
    const size = (await files.stat(temporary))?.size ?? 0;
    if (size <= 0 || size > MAX_SPLASH_ASSET_BYTES) {
      throw new Error(`Splash asset too large: ${size} > ${MAX_SPLASH_ASSET_BYTES}`);
    }
    const actual = (await files.sha256(temporary)).trim().toLowerCase();
    if (actual !== digest) {
      splashLogger.error(`verify sha256 FAIL expected=${digest} actual=${actual}`);
      throw new Error('Splash asset sha256 mismatch');
    }
    await files.move(temporary, path);
    return size;
  } catch (error) {
    // A failure to clean up is swallowed, so that the caller sees the error that mattered.
    await files.remove(temporary).catch(() => {});
    throw error;
  }
}
