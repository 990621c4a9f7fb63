// Which of the two stacks of mobile services a phone has. Asking needs the vendors' own packages; without them every
// phone counts as one with the usual services. A deployment answers these from the device.
export const mobileServices = {
  hasHuawei: async () => false,
  hasGoogle: async () => true,
};
