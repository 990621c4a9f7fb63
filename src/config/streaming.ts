/** The merchant whose app is activated on its own pages after the order. All others take a login id. */
export const NETFLIX = 14;

/** What an app takes as its login id, and the form in which the customer types another. */
const loginTypes = {
  mobile: { field: 'phone', isEditable: true, label: 'Mobile Number', keyboardType: 'numeric', inputMode: 'numeric' },
  email: {
    field: 'email',
    isEditable: true,
    label: 'Email Address',
    keyboardType: 'email-address',
    inputMode: 'email',
  },
  zelvo: {
    field: 'accountId',
    isEditable: false,
    label: 'Zelvo ID eg: abc@zelvo',
    keyboardType: 'default',
    inputMode: 'text',
  },
} as const;

export const loginTypeOf = ({ ottLoginType: type }: { ottLoginType?: string }) =>
  loginTypes[type === 'mobile' || type === 'email' ? type : 'zelvo'];

/** The plans whose apps stand in the catalogue of soft bundles. */
export const softBundlePlans = ['P19', 'P20', 'P21', 'P22', 'P23', 'P24', 'P25', 'P26', 'P27', 'P71'];

export const isSoftBundle = (bundleType?: string | null) => bundleType === 'Soft Bundle' || bundleType === 'softBundle';
