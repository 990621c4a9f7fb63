/** The parts of the support form in the order in which they go out. These always do. */
export const alwaysSent = [
  'name',
  'email',
  'accountNumber',
  'mobileNumber',
  'productType',
  'enquiryType',
  'enquiryDetails',
  'description',
] as const;

/** Those of the technical report go out when they hold something. */
export const reportParts = [
  'effectedService',
  'deviceModel',
  'signalBar',
  'networkIndicator',
  'environment',
  'failureTime',
  'failureDate',
  'errorMessage',
  'addressLine1',
  'addressLine2',
  'addressLine3',
  'postcode',
  'city',
  'state',
] as const;

export type SupportTexts = Record<(typeof alwaysSent)[number] | (typeof reportParts)[number], string>;

export const MAX_FILES = 5;
export const MAX_FILE_BYTES = 1_000_000;

/** How the back end refuses a file that is no jpg, png, pdf or gif. */
export const WRONG_FILE_TYPE = 'Rejected Due invalid filetype';
