/** Through what an autopay was registered. */
const tokens = { IPAY88: 'A', BULKPAY: 'B', VEMU: 'O', DUITNOW: 'Y', KPS: 'K' };

/** How the back end writes autopay down. */
export const AUTOPAY = {
  ...tokens,
  TOKEN_ID: Object.values(tokens),
  TYPE_REGISTRATION: 'Registration',
  TYPE_MODIFICATION: 'Modification',
  TYPE_TERMINATION: 'Termination',
} as const;

interface IdRule {
  /** The kind of document whose rule the number follows. */
  checkedAs: string;
  /** Shown at the first characters. */
  hint: string;
  message: string;
}

const like = (checkedAs: string, example: string): IdRule => ({
  checkedAs,
  hint: `e.g: ${example}`,
  message: `Invalid format. (e.g: ${example})`,
});

const identityCard = like('New NRIC', '999999-99-9999');

/** By the kind of document that names the owner of a card. */
export const cardOwnerIds = {
  'New NRIC': identityCard,
  'Old IC': like('Old IC', '9999999'),
  Passport: like('Passport', 'A30309090'),
  Military: like('Military', 'JMF12345'),
  Police: like('Police', 'RF/123456'),
  'MY PR': identityCard,
  'MY KAS': identityCard,
  BRN: { ...like('BRN', 'LLP99999999-LGN'), message: 'Invalid format (e.g: LLP99999999-LGN)' },
  'Company w/o BRN': { checkedAs: 'Company w/o BRN', hint: '', message: '' },
} satisfies Record<string, IdRule>;
