import { stateCodes } from '@/config/states';

/** What the forms for an address offer, by the word with which they ask. */
export const valueLists: Record<string, readonly string[]> = {
  address: ['High-Rise', 'Landed', 'Shop Lot', 'P.O.Box'],
  state: Object.keys(stateCodes),
  street: ['JALAN', 'LORONG', 'LEBUH', 'LEBUHRAYA', 'LENGKOK', 'PERSIARAN', 'SOLOK', 'TAMAN', 'KAMPUNG'],
};
