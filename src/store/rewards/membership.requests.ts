import { type CapitalAnswer, type Failure, hasCode, isOk, isRecord, listOf } from '@/services/answers';
import { rewardsApi } from '@/services/api/rewardsApi';
import type { DateRange, MembershipQuery, TallixMembership, TransactionsQuery } from '@/services/types/rewards';
import { stateNow } from '@/store/getStore';
import { scopeOf } from '@/store/identity/profile';
import { openTallix } from '@/store/identity/profile.links';
import { request } from '@/store/request';
import {
  getDatePointsStarted,
  getDatePointsSuccess,
  getMembershipFailed,
  getMembershipStarted,
  getMembershipSuccess,
  getPointTransactionsFailed,
  getPointTransactionsStarted,
  getPointTransactionsSuccess,
  getRedemptionHistoryFailed,
  getRedemptionHistoryStarted,
  getRedemptionHistorySuccess,
  isMember,
  type Membership,
} from '@/store/rewards/membership';
import { getPointsFailed, getPointsSuccess, setUserNotRewardMember } from '@/store/rewards/points';
import type { AppThunk } from '@/store/store';

export const noMember = { message: 'The membership is not known' } satisfies Failure;

/** The member, for the `send` of a request: without one nothing goes out, and the request fails. */
export function member(): TallixMembership {
  const details = stateNow().rewards.rewards.tallixMembershipDetails;
  if (!details) throw noMember;
  return details;
}

/** Nothing for an answer that the app has no view for, such as that of a membership which has ended. */
function readMembership(answer: MembershipAnswer): Membership | undefined {
  if (hasCode(answer, 202)) return { status: 'Not Eligible', details: null, url: null, tier: null };
  const details = answer.Response;
  if (!hasCode(answer, 200) || !isRecord(details)) return undefined;

  const { member_status: status = null, redirect_url: url = null, tier_info: tiers } = details;
  if (status === 'Not Eligible') return { status: 'Not Eligible', details, url, tier: null };
  if (!Array.isArray(tiers)) return undefined;
  const tier = { tier: details.tier, tierData: listOf(tiers).find(({ name }) => name === details.tier) };
  if (status === null) return { status: 'Non Active', details, url: null, tier };
  return isMember(status) ? { status, details, url, tier } : undefined;
}

type Asked = Omit<MembershipQuery, 'login_source'>;

const askMembership = (asked: Asked) => rewardsApi.getMembershipReward({ ...asked, login_source: 'DODIRAD-MOBILE' });

type MembershipAnswer = CapitalAnswer<TallixMembership | undefined>;

const anyMembership = {
  start: getMembershipStarted,
  send: askMembership,
  done: (answer: MembershipAnswer) => getMembershipSuccess(readMembership(answer) as Membership),
  failed: getMembershipFailed,
};

const loadMembership = request({
  ...anyMembership,
  test: (answer) => readMembership(answer) !== undefined,
});

/** The question that follows a failure by itself only brings back the page from which the customer tried to join. */
const join = request({
  ...anyMembership,
  test(answer) {
    const status = readMembership(answer)?.status;
    return status !== undefined && status !== 'Non Active';
  },
  dialog: 'GENERIC_ERROR_DIALOG',
  isSingle: true,
});

/** Reads the membership, or joins. Gives whether the platform answered; a guest is not asked about. */
const getTallixMembership =
  (
    action_flag: Asked['action_flag'],
    login_scope: Asked['login_scope'],
    openPage = false,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!getState().persist.profile.token) return false;
    const send = action_flag === 'pre_register' ? join : loadMembership;
    const { ok } = await dispatch(send({ action_flag, login_scope }));
    const { tallixMembershipStatus: status, tallixMembershipUrl: url } = getState().rewards.rewards;
    if (ok && openPage && isMember(status) && url) void openTallix(url);
    return ok;
  };

const inOwnScope = (action: Asked['action_flag']) => (): AppThunk<Promise<boolean>> => (dispatch, getState) =>
  dispatch(getTallixMembership(action, scopeOf(getState().persist.profile)));

export const queryMembership = inOwnScope('query');
export const joinRewards = inOwnScope('pre_register');

/** For screens that a link or the story opens: after a restart the membership is not known yet. */
export const knowMembership = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getState().rewards.rewards.tallixMembershipDetails) await dispatch(queryMembership());
};

async function transactions(type: TransactionsQuery['type'], perPage: number, range: DateRange) {
  const answer = await rewardsApi.getPointsTransactions({ customerId: member().id, page: 1, perPage, type, ...range });
  return Array.isArray(answer?.Response?.data) ? listOf(answer.Response.data) : undefined;
}

const always = { fromDate: '', toDate: '' };

const loadRedemptionHistory = request({
  send: (range: DateRange) => transactions('redeemed', 50, range),
  test: () => true,
  done: (history, range) => getRedemptionHistorySuccess({ ...range, history }),
  failed: () => getRedemptionHistoryFailed(),
  isLatestOnly: true,
});

/** The member's latest fifty redemptions between two days. */
export const getRedemptionHistory =
  (fromDate = '', toDate = ''): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    dispatch(getRedemptionHistoryStarted({ fromDate, toDate }));
    return dispatch(loadRedemptionHistory({ fromDate, toDate }));
  };

export const getPointTransactions = request({
  start: getPointTransactionsStarted,
  async send() {
    const earned = await transactions('earning', 6, always);
    const redeemed = earned && (await transactions('redeemed', 6, always));
    const expired = redeemed && (await transactions('expired', 6, always));
    return expired && { earned, redeemed, expired };
  },
  test: () => true,
  done: getPointTransactionsSuccess,
  failed: () => getPointTransactionsFailed(),
});

export const getSelectedDatePoints = request({
  start: getDatePointsStarted,
  send: (date: string) => rewardsApi.getPoints({ customerId: member().id, date }),
  test: isOk,
  done: ({ Response }) => getDatePointsSuccess(Response),
});

const loadPoints = request({
  send: () => askMembership({ action_flag: 'query', login_scope: 'CONSUMER' }),
  test: () => true,
  failed: getPointsFailed,
});

/** The points alone, and those of the personal membership also for a business. */
export const getMembershipPoints = (): AppThunk<Promise<void>> => async (dispatch) => {
  const outcome = await dispatch(loadPoints());
  if (!outcome.ok || !hasCode(outcome.answer, 200)) return;
  const { member_status: memberStatus, member_no, available_points = null } = outcome.answer.Response ?? {};
  if (isMember(memberStatus)) dispatch(getPointsSuccess({ membershipPoints: available_points, memberStatus }));
  if (member_no === '') dispatch(setUserNotRewardMember('Not Active'));
};
