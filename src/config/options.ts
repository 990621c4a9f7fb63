/** The entries of a picker. What is sent stays as the back end writes it, a coded ampersand included. */
export const toOptions = <Text extends string>(texts: readonly Text[]) =>
  texts.map((text) => ({ label: text.replace('&amp;', '&'), value: text }));

/** Kinds of identity documents. */
export const idType = toOptions([
  'New NRIC',
  'Old IC',
  'Passport',
  'Military',
  'Police',
  'MY PR',
  'MY KAS',
  'BRN',
  'Company w/o BRN',
]);

// What the customer is to somebody else. The two lists go to different back ends, each with words of its own.

/** To the owner of a linked account. */
export const NonOwnerRelationship = toOptions([
  'Parent',
  'Grandparent',
  'Child',
  'Tenant',
  'Landlord',
  'Employee',
  'Employer',
  'Friend',
  'Self',
  'Spouse',
  'Sibling',
  'Cousin',
  'Peer',
  'Partner',
  'Relative',
]);

/** To the holder of a card that pays by autopay. */
export const VemuRelationship = toOptions([
  'Children',
  'Cousin',
  'Employee',
  'Employer',
  'Friend',
  'Grandparent',
  'Parents',
  'Partner',
  'Peer',
  'Relative',
  'Self',
  'Siblings',
  'Spouse',
]);
