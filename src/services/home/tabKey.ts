/** A top tab is known by its slug: in the pager's routes and in the query cache. */
export const createTabKey = (slug: string): string => slug;

export const parseTabKey = (tabKey: string) => ({ tabSlug: tabKey });
