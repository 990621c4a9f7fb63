import type { Answer } from '@/services/answers';
import { billingApi } from '@/services/api/billingApi';
import type { AnnualStatementsQuery } from '@/services/types/bills';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { compareTabroDate } from '@/store/bills/billGraphUtils';
import {
  type BillingSummaryEntry,
  billingSummaryFailed,
  billingSummaryStarted,
  billingSummarySuccess,
  currentStatementSet,
  resetTabro,
  tabroDataSuccess,
} from '@/store/bills/tabro';
import { setTabroDetailsCache, statementOf, type TabroStatement } from '@/store/bills/tabroCache';
import { beginLatest, guard } from '@/store/guards';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

type BilledAccount = Pick<AccountCard, 'id' | 'EncryptedAccountNumber' | 'latestBillingDate' | 'isNonOwnerAccount'>;

/** The statement service is judged by its HTTP status, whatever its envelope says. */
const hasRecord = ({ code, response }: Answer) => code === 200 && Boolean(response) && typeof response === 'object';

const askForStatement = request({
  send: (body: Parameters<typeof billingApi.getTabroAccountDetailV3>[0]) => billingApi.getTabroAccountDetailV3(body),
  test: hasRecord,
});

/** Makes the statement of an own account the current one: from the cache, or fetched when that has no fresh one. */
export const setCurrentTabroData =
  (account: BilledAccount): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { id, EncryptedAccountNumber: billAccountNo, latestBillingDate: billDate, isNonOwnerAccount } = account;
    if (!billDate || isNonOwnerAccount) return;

    const cache = () => getState().persist.tabro.tabroData;
    // The calendar alone would take January's bill for fresh on 10 March, although February's is known.
    const isUpToDate = (statementOf(cache(), id)?.billDateOtherFormat ?? '') >= billDate;
    const current = getState().tabro.tabroCurrentData;
    if (isUpToDate && !Array.isArray(current) && current.billingAccountNo === id) return;

    if (!isUpToDate || compareTabroDate(cache(), id)) {
      const outcome = await dispatch(askForStatement({ billAccountNo, billDate }));
      if (outcome.ok) {
        const others = cache().filter(({ billingAccountNo }) => billingAccountNo !== id);
        const fetched = { ...outcome.answer.response, billingAccountNo: id, billDateOtherFormat: billDate };
        dispatch(setTabroDetailsCache([...others, fetched]));
      } else if (!outcome.failure || outcome.failure.status) return;
    }
    const statement = statementOf(cache(), id);
    if (statement) dispatch(currentStatementSet(statement));
  };

const annualStatements = guard();

const askForYear = request({
  send: (query: AnnualStatementsQuery & { billYear: number }) => billingApi.getYearlyBillSummary(query),
  test: hasRecord,
});

/** Loads the statements of the last three years, one after the other. A year that fails is left out. */
export const getYearlyBillingSummary =
  (query: AnnualStatementsQuery, accountNumber: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isLatest = beginLatest(annualStatements);
    const thisYear = new Date().getFullYear();
    const entries: BillingSummaryEntry[] = [];
    dispatch(billingSummaryStarted());
    for (const yearsAgo of [1, 2, 3]) {
      const billYear = thisYear - yearsAgo;
      const outcome = await dispatch(askForYear({ ...query, billYear }));
      if (!isLatest()) return;
      if (outcome.ok) {
        const { response } = outcome.answer;
        entries.push({ ...response, year: response.year ?? billYear, accountNumber });
      } else if (outcome.failure) dispatch(billingSummaryFailed());
      else return;
    }
    if (entries.length > 0) dispatch(billingSummarySuccess(entries));
  };

export const setTabroDetails =
  (statements: TabroStatement[]): AppThunk =>
  (dispatch) => {
    dispatch(resetTabro());
    dispatch(tabroDataSuccess(statements));
  };
