import { type Answer, type CapitalAnswer, hasCode, isOk, isRecord, recordsOf, refusalOf } from '@/services/answers';
import { serviceApi } from '@/services/api/serviceApi';
import type { AddOnPurchase, AddOnPurchaseResult } from '@/services/types/lineServices';
import type { AddOnOfferings, AddOnOfferingsQuery } from '@/services/types/mobileLines';
import { getAccountDetails } from '@/store/accounts/accountDetails.requests';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import {
  buyTopupApiFailed,
  buyTopupAppFailed,
  buyTopupStarted,
  buyTopupSuccess,
  getTopupDetailsFailed,
  getTopupDetailsStarted,
  getTopupDetailsSuccess,
  type TopupLists,
  type TopupOffer,
} from '@/store/mobileLines/topUp/topupProducts';
import { request, wasRejected } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { amountOf } from '@/utils/price';
import { asText } from '@/utils/text';

const showError = (reason?: string, onOkay?: () => void) =>
  dialogBoxList('TOP_UP_ERROR_DIALOG', onOkay, { bodyData: reason || 'Something went wrong. Please try again.' });

const hasOffers = (answer?: CapitalAnswer<AddOnOfferings>) =>
  Array.isArray(answer?.Response?.TopupDetails) && Array.isArray(answer.Response.GroupDetails);

/** The dearest first. What has no price is not offered, and what has no name goes by its code. */
function toLists({ TopupDetails, GroupDetails }: AddOnOfferings): TopupLists {
  const offers = [...recordsOf(TopupDetails), ...recordsOf(GroupDetails)]
    .flatMap(({ AcctResCode, PlanDescription, PlanCategory, OfferingId, ...offer }): TopupOffer[] => {
      const PlanPrice = amountOf(offer.PlanPrice);
      if (PlanPrice === undefined) return [];
      const PlanName = asText(offer.PlanName) || asText(OfferingId);
      const PlanPriceDescription = `RM ${PlanPrice}`;
      return [{ AcctResCode, PlanName, PlanDescription, PlanCategory, OfferingId, PlanPrice, PlanPriceDescription }];
    })
    .sort((a, b) => b.PlanPrice - a.PlanPrice);
  return {
    data: offers.filter(({ PlanCategory }) => PlanCategory === 'Data'),
    voiceSms: offers.filter(({ PlanCategory }) => PlanCategory !== 'Data'),
  };
}

const queryOf = ({ serviceObj: line, acctObj }: ServiceSelection): AddOnOfferingsQuery =>
  acctObj.SystemName === 'QUASOR'
    ? {
        SubscriberId: line.SubscriberId,
        PrimaryOfferingId: line.ProdCode,
        GroupOfferingId: line.GroupId ? line.GroupOfferingId : '',
      }
    : { msisdn: line.ServiceID };

const loadOffers = request({
  start: getTopupDetailsStarted,
  send: (query: AddOnOfferingsQuery) => serviceApi.getQuasorTopupServices(query),
  test: (answer) => hasOffers(answer) && isOk(answer),
  done: ({ Response }) => getTopupDetailsSuccess(toLists(Response)),
  failed: () => getTopupDetailsFailed(),
  isLatestOnly: true,
});

/** Loads the add-ons that a line may buy. */
export const getTopupDetails =
  (selection: ServiceSelection): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(loadOffers(queryOf(selection)));
    if (outcome.ok || !outcome.failure) return;
    const refusal = refusalOf<CapitalAnswer<AddOnOfferings>>(outcome.failure);
    const isUnknown = hasOffers(refusal) && hasCode(refusal, 404) && refusal?.Status?.Type === 'NOK';
    showError(isUnknown ? 'Record Not Found!' : undefined);
  };

const buy = request({
  start: buyTopupStarted,
  send: (body: AddOnPurchase) => serviceApi.requestBuy5gQuasorTopupServices(body),
  test: ({ status, code, response }) => status?.type === 'OK' && code === 200 && response === 'Success',
  done: () => buyTopupSuccess(),
  failed: (failure) => (refusalOf<Answer>(failure)?.status ? buyTopupApiFailed() : buyTopupAppFailed()),
  event: { done: 'A35', failed: 'A36' },
  isSingle: true,
});

interface Purchase extends Pick<TopupOffer, 'OfferingId' | 'PlanName' | 'PlanPrice'> {
  phoneNo: string;
  /** Only for data: the line's group, or null. */
  planCGroupId?: string | null;
}

/** Buys an add-on for the open line. */
export const requestBuyTopup =
  ({ OfferingId, PlanName, PlanPrice, phoneNo, planCGroupId }: Purchase): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { details, accountDetails } = getState().accounts;
    const { SubscriberId, ProdCode, GroupOfferingId } = accountDetails.currentService.serviceObj;
    const outcome = await dispatch(
      buy({
        SubscriberId,
        PrimaryOfferingId: ProdCode,
        OfferingId,
        OfferingName: PlanName,
        OfferingPrice: PlanPrice,
        BillingAccountNo: details.current_account.billingAccountNumber,
        GroupOfferingId,
        GroupId: planCGroupId,
      }),
    );
    const reloadLine = () => void dispatch(getAccountDetails());
    if (outcome.ok) {
      dialogBoxList('TOP_UP_SUCCESS_DIALOG', reloadLine, { planName: PlanName, phoneNo });
    } else if (wasRejected(outcome)) {
      // It may have been bought all the same. Whoever misses it among the balances buys it again.
      showError(undefined, reloadLine);
    } else if (outcome.failure) {
      const reason = refusalOf<Answer<AddOnPurchaseResult>>(outcome.failure)?.response;
      showError(isRecord(reason) ? asText(reason.message) : undefined);
    }
  };
