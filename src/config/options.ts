const sameText = (text: string) => ({ label: text, value: text });

/** Kinds of identity documents. */
export const idType = [
  ...['New NRIC', 'Old IC', 'Passport', 'Military', 'Police', 'MY PR', 'MY KAS', 'BRN', 'Company w/o BRN'],
].map(sameText);

// What the customer is to somebody else. The two lists go to different back ends, each with words of its own.

/** To the owner of a linked account. */
export const NonOwnerRelationship = [
  ...['Parent', 'Grandparent', 'Child', 'Tenant', 'Landlord', 'Employee', 'Employer', 'Friend', 'Self', 'Spouse'],
  ...['Sibling', 'Cousin', 'Peer', 'Partner', 'Relative'],
].map(sameText);

/** To the holder of a card that pays by autopay. */
export const VemuRelationship = [
  ...['Children', 'Cousin', 'Employee', 'Employer', 'Friend', 'Grandparent', 'Parents', 'Partner', 'Peer'],
  ...['Relative', 'Self', 'Siblings', 'Spouse'],
].map(sameText);
