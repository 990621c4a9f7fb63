const labels = new Map([
  ['New NRIC', 'MYKAD'],
  ['Passport', 'PASSPORT'],
  ['Company without BRN', 'Business Registration Number'],
]);

/** How the app calls the kind of an identity document. */
export const idTypeLabel = (idType: string | null) => labels.get(idType ?? '') ?? idType;
