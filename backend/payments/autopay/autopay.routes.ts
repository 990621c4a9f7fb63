/*
 * Handles requests to start, change or end automatic card payment of a bill. Accounts of the
 * QUASOR system take two steps: the details request checks the wish and prepares a numbered
 * request for the card gateway, and a termination is then submitted with that number. Other
 * accounts send one form, which is checked and noted on the account. Both ways share the rule of
 * which request fits which account.
 */
import dayjs from 'dayjs';
import { endpoints } from '@/config/backEnd/endpoints';
import { AUTOPAY } from '@/config/payments/autopay';
import type { AutopayCreateDetails, AutopayFormRequest } from '@/services/types/autopay';
import { cardExpiryDate, creditCardNumber } from '@/utils/validators';
import type { Account } from '../../accounts/accounts';
import { onOwnAccount } from '../../accounts/onAccount';
import { capitalOk, refuse } from '../../core/answers';
import type { GatewayAnswer, RouteContext, Routes } from '../../types';
import { gatewayPaths, sign } from '../paymentRecords';
import { banks, DECLINED_CARD } from './autopay';
import { AUTOPAY_START_PATH, TRIAL_AMOUNT } from './autopayPages';

/**
 * Counted from the last request on the account. One made on 1 March at 10:00 holds back the next
 * until 31 March at 10:00.
 */
const WAITING_DAYS = 30;

/**
 * The action that must come with each type. A type without an entry cannot be prepared for the
 * gateway.
 */
const actionTypes: Record<string, string> = { Registration: 'BT', Termination: 'UBC' };

/** By which the gateway knows the card of an account. */
const cardIdOf = ({ number }: Account) => sign([number], 'hex').slice(0, 16);

const unfit = () => refuse(409, 'This request does not fit the account');

/** Only an open account that is paid by hand can be registered, and only one with a card be changed or ended. */
const fits = (account: Account, type: unknown) =>
  !account.isClosed &&
  (account.paymentMethod === 'Cash'
    ? type === AUTOPAY.TYPE_REGISTRATION
    : type === AUTOPAY.TYPE_MODIFICATION || type === AUTOPAY.TYPE_TERMINATION);

/**
 * The number must be valid and of the brand stated, the bank one of the list, the expiry good and
 * the holder named. The result is the holder's name when all is well, so use it only as true or
 * false.
 */
function isCard({ ccNumber, ccCardType, ccIssuerBank, ccExpiryMonth, ccExpiryYear, ccHolderName }: AutopayFormRequest) {
  const { isValid, cardType } = creditCardNumber(String(ccNumber));
  // Month 05 and year 2027 are joined to "05 2027" and give 05 and 27, checked as 0527. Anything
  // that does not match, such as a month of one digit, leaves both parts empty.
  const [, month = '', year = ''] = /^(\d\d) 20(\d\d)$/.exec(`${ccExpiryMonth} ${ccExpiryYear}`) ?? [];
  const isKnownBank = banks.some(({ bankCode }) => bankCode === ccIssuerBank);
  return isValid && cardType === ccCardType && isKnownBank && cardExpiryDate(month + year).valid && ccHolderName;
}

function takeForm(account: Account, form: AutopayFormRequest): GatewayAnswer {
  const { autopay } = account;
  const { requestType: type } = form;
  // An account without an earlier request passes, as the chain then gives undefined. Called
  // without an argument, isAfter compares with now.
  if (autopay.lastRequest?.date.add(WAITING_DAYS, 'day').isAfter()) return refuse(409, 'AutoPay SR already exist.');
  if (!fits(account, type)) return unfit();
  // A termination needs no card details, so the card checks are left out for it.
  if (type !== AUTOPAY.TYPE_TERMINATION) {
    if (!isCard(form)) return refuse(400, 'The card is not valid');
    if (form.ccNumber === DECLINED_CARD) return refuse(402, 'DEAI-VEMU-100');
  }
  // Only the request is noted. The payment method and the token stay as they are, and the date
  // starts the waiting time.
  autopay.lastRequest = { type, date: dayjs() };
  return capitalOk({});
}

/** The mobile system takes no card from the app: only a termination that it has prepared, once. */
function takeTermination(account: Account, { body, operator: { autopayRequests } }: RouteContext): GatewayAnswer {
  // Finds only a request of this type and number that has not ended, so a second submission finds
  // nothing.
  const prepared = autopayRequests.findOpen(body.requestType, body.srNumber);
  // The account is compared by identity: a request prepared for one account cannot be used on
  // another, even by the same customer.
  if (prepared?.type !== AUTOPAY.TYPE_TERMINATION || prepared.account !== account) return unfit();
  // The app sends back the CCID it was given with the details, not a card number. It is worked out
  // again here from the account number.
  if (body.ccNumber !== cardIdOf(account)) return refuse(400, 'This is not the card of the account');
  // Closes the request, sets the account back to Cash and clears its token.
  autopayRequests.end(prepared, true);
  return capitalOk({});
}

export const autopayRoutes: Routes = {
  getListOfBank: () => capitalOk(banks),

  submitAutoPay: onOwnAccount(
    ({ body }) => body.accountNumber,
    ({ account }, context) =>
      account.customer.system === 'QUASOR' ? takeTermination(account, context) : takeForm(account, context.body),
  ),

  requestAutopayCreatedetailsIpay88: onOwnAccount(
    ({ body }) => body.BillingAccNo,
    ({ account }, { body, operator: { autopayRequests, atSite } }) => {
      const { Type, ActionType } = body;
      // ActionType has to be tested first: with an unknown type and no action, both sides of the
      // comparison would be undefined and so equal.
      const isKnownAction = ActionType && actionTypes[Type] === ActionType;
      if (account.customer.system !== 'QUASOR' || !fits(account, Type) || !isKnownAction) return unfit();
      // Compared as numbers, so 1 and "1.00" count as the same amount.
      if (Number(body.Amount) !== Number(TRIAL_AMOUNT)) return refuse(400, 'A card is tried with another amount');
      if (body.URL !== atSite(endpoints.getAutopayStatusIpay88)) return refuse(400, 'This return address is not ours');
      // Comes after all the checks, so a refused wish leaves no open request behind.
      const { id } = autopayRequests.prepare(Type, account);
      // CCID stays empty while the account has no token. The signature covers the request number
      // and the amount.
      return capitalOk({
        SRNumber: id,
        PaymentUrl: atSite(AUTOPAY_START_PATH),
        CCID: account.autopay.token && cardIdOf(account),
        MerchantCode: 'M00100',
        PaymentMethod: '55',
        Amount: TRIAL_AMOUNT,
        Currency: 'MYR',
        ProdDesc: 'Autopay',
        Lang: 'UTF-8',
        Signature: sign([id, TRIAL_AMOUNT], 'base64'),
        ResponseUrl: atSite(gatewayPaths.ipay88Response),
        BackendUrl: atSite('/ePayment/backend'),
        ActionType,
      } satisfies AutopayCreateDetails);
    },
  ),
};
