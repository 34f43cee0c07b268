/** Whether a failure's text says that the request never reached the server. */
export const isNetworkFailure = (text: string) =>
  /network request failed|failed to fetch|network ?error/i.test(text);
