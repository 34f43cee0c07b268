/** Phones choose with their own focus keys. */
export const radioKeys: object = {};
