// A browser has no such permission; the app asks for it on iOS only.
export const askForTracking = async (): Promise<boolean> => false;
