/** What a native module answers; nothing where the module or the call fails. */
export async function nativeAnswer<T>(call: () => T): Promise<Awaited<T> | undefined> {
  try {
    return await call();
  } catch {
    return undefined;
  }
}
