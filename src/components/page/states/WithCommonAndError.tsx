import type { ReactNode } from 'react';

import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import type { CommonPageType } from '@/config/commonPages';
import { loginSB } from '@/store/identity/profile.backEnd';
import { useAppDispatch, useAppSelector } from '@/store/store';

const emptyPages = {
  Account: 'isNoServicePageAccount',
  Activity: 'isEmptyPage',
  Pay: 'isNoServicePagePay',
  Rewards: 'isNoRewardsPickedForYou',
  Internet: 'isNoServicePageInternet',
} as const satisfies Record<string, CommonPageType>;

type ScreenType = keyof typeof emptyPages;

/** The page that a customer gets in place of a screen which has nothing for them. */
export function usePageInstead(screenType: ScreenType, hasNothing = false): CommonPageType | undefined {
  const { token, isCustomer, isValidated, idValue } = useAppSelector((state) => state.persist.profile);
  if (screenType !== 'Activity') {
    if (token && !isValidated && !idValue) return 'isNoIDFound';
    if (isCustomer && !isValidated) return 'isNoValidationAccount';
    if (!isCustomer && hasNothing) return emptyPages[screenType];
  }
  return screenType === 'Rewards' && !token ? emptyPages.Rewards : undefined;
}

interface Props {
  screenType?: ScreenType;
  /** Loads the data again. */
  fetchApi: () => void;
  /** The last load failed. */
  error?: boolean;
  loading?: boolean;
  lists?: readonly unknown[];
  children: ReactNode;
}

/** The body of a screen, or the page that says why there is none: a failed load, no connection, no services. */
export function WithCommonAndError({ screenType = 'Account', fetchApi, error, loading, lists = [], children }: Props) {
  const dispatch = useAppDispatch();
  const page = usePageInstead(screenType, lists.length === 0 && !loading);
  const { isLoading: isSigningIn, hasValidationError } = useAppSelector((state) => state.persist.profile);
  // That somebody has no services is for the back end to say: nobody knows before it has answered their sign-in.
  const hasNoServices = page === emptyPages[screenType];
  const isUnanswered = hasNoServices && hasValidationError;

  if (error || isUnanswered) {
    return <CommonPage onPressCallApiAgain={isUnanswered ? () => void dispatch(loginSB()) : fetchApi} />;
  }
  if (!page) return children;
  if (hasNoServices && isSigningIn) return <LoadingActivityIndicator />;
  // What somebody lacks may come any time; an ID or a proof of services they have to give first.
  return <CommonPage pageType={page} hasTab onRefresh={hasNoServices ? fetchApi : undefined} />;
}
