/** How the back end writes autopay down. */
export const AUTOPAY = {
  /** By which a registered autopay is charged: the gateways iPay88 and Vemu, bulk payment, DuitNow, KPS. */
  TOKEN_ID: ['A', 'B', 'O', 'Y', 'K'],
  TYPE_REGISTRATION: 'Registration',
  TYPE_MODIFICATION: 'Modification',
  TYPE_TERMINATION: 'Termination',
};
