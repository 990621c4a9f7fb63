import type { ReactNode } from 'react';

import { CommonPage } from '@/components/CommonPage';
import type { CommonPageType } from '@/config/commonPages';
import type { UserProfile } from '@/store/persist/profile';
import { useAppSelector } from '@/store/store';

const emptyPages = {
  Account: 'isNoServicePageAccount',
  Activity: 'isEmptyPage',
  Pay: 'isNoServicePagePay',
  Rewards: 'isNoRewardsPickedForYou',
  Internet: 'isNoServicePageInternet',
} as const satisfies Record<string, CommonPageType>;

type ScreenType = keyof typeof emptyPages;

/** The page that a customer gets in place of a screen which has nothing for them. */
function pageFor(screenType: ScreenType, user: UserProfile, hasNothing: boolean): CommonPageType | undefined {
  const { token, isCustomer, isValidated, idValue } = user;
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
  const user = useAppSelector((state) => state.persist.profile);
  const isConnected = useAppSelector((state) => state.network.isConnected);

  if (error) {
    return <CommonPage pageType={isConnected ? 'error' : 'isNoInternetConnection'} onPressCallApiAgain={fetchApi} />;
  }
  const page = pageFor(screenType, user, lists.length === 0 && !loading);
  return page ? <CommonPage pageType={page} hasTab /> : children;
}
