/** Reports what no code has caught, until the returned function is called. It stays uncaught. */
export function onUncaughtError(listener: (error: unknown) => void): () => void {
  const systemHandler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener(error);
    systemHandler(error, isFatal);
  });
  return () => ErrorUtils.setGlobalHandler(systemHandler);
}
