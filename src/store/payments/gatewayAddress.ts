import { gatewayErrorTitles } from '@/config/payments/payments';
import type { Ipay88Details, VemuDetails } from '@/services/types/payments';
import type { UserProfile } from '@/store/identity/profile';
import type { AutopayPageDetails } from '@/store/payments/autopay/autopayIpay88';

/**
 * The address that opens a gateway's page. The gateways take their values as the back end has prepared them, not
 * encoded: only the two signs that would cut the address or add a field to it are escaped.
 */
export function gatewayAddress(base: string, pairs: Record<string, string | null | undefined>): string {
  const escaped = (value: unknown) => String(value ?? '').replace(/[&#]/g, encodeURIComponent);
  const fields = Object.entries(pairs).map(([key, value]) => `${key}=${escaped(value)}`);
  return `${base}?${fields.join('&')}`;
}

/** For a value that the back end has not prepared, such as a name of the profile: its "%" and "+" mean themselves. */
export const unprepared = (text: string | null | undefined) => (text ?? '').replace(/[%+]/g, encodeURIComponent);

export const vemuAddress = (details: VemuDetails) =>
  gatewayAddress(details.VEMU_URL, {
    AMOUNT: details.AMOUNT,
    CHILD_TRANSACTION: String(details.CHILD_TRANSACTION ?? '').replaceAll('&quot;', '"'),
    CURRENCYCODE: details.CURRENCYCODE,
    CUSTEMAIL: details.CUSTEMAIL,
    CUSTNAME: details.CUSTNAME,
    DESCRIPTION: details.DESCRIPTION,
    LANG: details.LANG,
    MERCHANTID: details.MERCHANTID,
    MERCHANT_TRANID: details.MERCHANT_TRANID,
    RETURN_URL: details.RETURN_URL,
    SIGNATURE: details.SIGNATURE,
    TOTAL_CHILD_TRANSACTION: details.TOTAL_CHILD_TRANSACTION,
    PYMT_IND: details.PYMT_IND,
    PYMT_CRITERIA: details.PYMT_CRITERIA,
  });

export const ipay88Address = (details: Ipay88Details) =>
  gatewayAddress(details.paymentUrl, {
    RefNo: details.refNo,
    MerchantCode: details.merchantCode,
    PaymentId: details.paymentId,
    Amount: details.amountMoney,
    Currency: details.currency,
    ProdDesc: details.prodDesc,
    UserName: details.userName,
    UserEmail: details.userEmail,
    UserContact: details.userContact,
    Remark: details.remark,
    Lang: details.lang,
    Signature: encodeURIComponent(details.signature ?? ''),
    ResponseURL: details.responseUrl,
    BackendURL: details.backendUrl,
    ActionType: details.actionType,
    TokenId: details.tokenId,
  });

export const autopayAddress = (details: AutopayPageDetails, { name, email }: UserProfile) =>
  ipay88Address({
    paymentUrl: details.PaymentUrl,
    refNo: details.SRNumber,
    merchantCode: details.MerchantCode,
    paymentId: details.PaymentMethod,
    amountMoney: details.Amount,
    currency: details.Currency,
    prodDesc: details.ProdDesc,
    userName: unprepared(name),
    userEmail: unprepared(email),
    lang: details.Lang,
    signature: details.Signature,
    responseUrl: details.ResponseUrl,
    backendUrl: details.BackendUrl,
    actionType: details.ActionType,
  });

/** Whether a page lies at an address or under it. An empty one would begin every address: it is none. */
export const isAt = (address: string, base: string | undefined) => Boolean(base) && address.startsWith(base ?? '');

export const isErrorTitle = (title = '') => gatewayErrorTitles.some((error) => title.includes(error));
