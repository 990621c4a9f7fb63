/** What the operator can close for maintenance one by one; "All" is the whole app. Offers have a key for each category. */
export const guardedFeatures = [
  'Account/account',
  'AccountDetails',
  'Pay',
  'SpecialOffer/MESH',
  'SpecialOffer/ZPB',
  'SpecialOffer/SMARTDEVICE',
  'SpecialOffer/SMARTHOME',
  'Account/activity',
  'zelvoMobileMain',
  'zelvoHomeMain',
  'Rewards',
  'All',
];
