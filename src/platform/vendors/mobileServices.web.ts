/** A browser has none of them. */
export const mobileServices = { hasHuawei: async (): Promise<boolean> => false };
