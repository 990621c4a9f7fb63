import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/components/base/useTheme';
import { WithPullToRefresh } from '@/components/page/WithPullToRefresh';
import { useParams } from '@/routes/navigate';
import { TicketPage } from '@/screens/activity/parts/TicketPage';
import {
  ActivityRequestCaseInfo,
  ActivityRequestServiceInfo,
  ActivityRequestTopInfo,
} from '@/screens/activity/report/sections';
import { ToastView } from '@/screens/activity/report/ToastView';
import { getAcccountInformation } from '@/store/accounts/accountInfoUtils';
import { currentStatus } from '@/store/activity/opened';
import { reloadOpened } from '@/store/activity/opened.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const NOT_AVAILABLE = 'Not Available';
const NOTICE_MS = 4000;

/** A notice that shows for a while when its reason first comes up, and never again. */
function useNoticeOnce(hasReason: boolean) {
  const [phase, setPhase] = useState<'waiting' | 'showing' | 'hidden'>('waiting');
  if (hasReason && phase === 'waiting') setPhase('showing');

  useEffect(() => {
    if (phase !== 'showing') return;
    const timer = setTimeout(() => setPhase('hidden'), NOTICE_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  return { isShowing: hasReason && phase === 'showing', hide: () => setPhase('hidden') };
}

/** A fault that a technician works on, and the service that has it. */
export function ActivityRequestDetail() {
  const dispatch = useAppDispatch();
  const { scheme, colors } = useTheme();
  const { title, status } = useParams('ActivityRequestDetail');
  const { selectedActivityRequest: entry, activityRequestDetails: details } = useAppSelector(
    (state) => state.activities,
  );
  const service = useAppSelector(({ persist }) =>
    getAcccountInformation(persist.cacheState.accounts.list_of_accounts, entry?.billingAccountNo ?? ''),
  );
  const hasNoProgress = details.progressUpdateErrorFlag;
  const report = {
    entry: entry ?? {},
    details,
    status: hasNoProgress ? NOT_AVAILABLE : status,
    currentStatus: hasNoProgress ? NOT_AVAILABLE : hasNoProgress === false ? currentStatus(details) : '',
  };
  const notice = useNoticeOnce(report.currentStatus === NOT_AVAILABLE);

  const reload = () => void dispatch(reloadOpened());
  const retry = () => {
    notice.hide();
    reload();
  };

  return (
    <TicketPage caption={title}>
      {/* This ground shows when the page is pulled down. */}
      <View style={{ flex: 1, backgroundColor: scheme === 'dark' ? colors.backgroundColor1 : '#BBBBBB' }}>
        <WithPullToRefresh
          caption="Activity Detail"
          fetchApi={reload}
          contentContainerStyle={{ flexGrow: 1, backgroundColor: colors.backgroundColor2 }}
        >
          <ActivityRequestTopInfo {...report} />
          <ActivityRequestCaseInfo {...report} />
          {service && <ActivityRequestServiceInfo serviceInformation={service} />}
        </WithPullToRefresh>
        {notice.isShowing && <ToastView retryApi={retry} />}
      </View>
    </TicketPage>
  );
}
