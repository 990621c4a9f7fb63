// Phones with Huawei's mobile services use those, all others Google's. Asking needs the vendor's own package; without it
// every phone counts as one of the others. A deployment answers this from the device.
export const mobileServices = { hasHuawei: async () => false };
