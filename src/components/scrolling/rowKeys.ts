/** For what stands in a row. Phones move along it with their own focus keys. */
export const rowKeys: object = {};
