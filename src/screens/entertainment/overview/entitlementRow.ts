import { URL } from '@/config/backEnd/url';
import { settings } from '@/config/settings';
import { isSoftBundle } from '@/config/streaming';
import { openAddress } from '@/platform/openAddress';
import { navigate } from '@/routes/navigate';
import { isSwitchAgain } from '@/screens/entertainment/overview/sections';
import type { IconButtonListProps } from '@/screens/entertainment/parts/IconButtonList';
import { dateLine } from '@/screens/entertainment/parts/texts';
import type { OttActivation } from '@/services/types/streaming';
import { requestOttActivation } from '@/store/entertainment/entitlements.requests';
import type { ActivatedOtt } from '@/store/entertainment/tvApps';
import type { AppThunk } from '@/store/store';
import { isDisney, isNetflix, isWaiting, type StreamingAppEntitlement } from '@/utils/products/streamingApps';
import { asText } from '@/utils/text';

type App = StreamingAppEntitlement;

/** What a row knows besides its entitlement. */
export interface RowContext extends Pick<OttActivation, 'accountId' | 'accountType'> {
  netflixName: string;
  activatedOtt: ActivatedOtt | null;
}

function datesOf(app: App): string {
  // The back end tells the last day of such an app as its start.
  if (isSwitchAgain(app.ottStatus, app)) return dateLine('End Date: ', app.ottStartDate);
  const start = dateLine('Start Date: ', app.ottStartDate);
  if (app.ottStatus === 'Swapped') return start;
  return [start, dateLine('End Date: ', app.ottExpiryDate)].filter(Boolean).join('\n');
}

const isHidden = ({ ottStatus, swapMode }: App) =>
  ottStatus === 'Inactive' || ((ottStatus === 'Swap_Retry' || ottStatus === 'Swap_Fail') && !swapMode);

function mainLabelOf(app: App): string | undefined {
  if (isSwitchAgain(app.ottStatus, app) || app.ottActivateStatus === 'Swapped') return undefined;
  return app.ottActivateStatus === 'Watch' ? 'Watch Now' : asText(app.ottActivateStatus);
}

/** The texts and links of an app's row. */
export function rowOf(app: App, { netflixName, accountId }: RowContext): IconButtonListProps {
  const { ottUserId, swapMode } = app;
  const row: IconButtonListProps = {
    hide: isHidden(app),
    title: asText(app.ottName),
    description: ottUserId && ottUserId !== 'N/A' && !isWaiting(app) ? `Login ID:  ${ottUserId}` : ' ',
    description2: (isWaiting(app) && app.ottVerificationInstruction) || datesOf(app),
    labelButton: mainLabelOf(app),
  };
  if (isNetflix(app) && !isWaiting(app)) {
    row.title = netflixName;
    row.description = dateLine('Start Date:  ', app.ottStartDate);
    row.description2 = 'Account Recovery';
    row.description2OnClick = () => navigate('TvappNetflixAccountRecovery');
    row.labelSecondButton = app.showChangePlan ? 'Change Plan' : undefined;
    row.onClickSecondButton = () => navigate('TvappNetflixChangePlan');
  }
  if (isDisney(app) && ottUserId) {
    const params = { accountId, ottUserId, ottTxnId: app.ottTxnId ?? '' };
    row.description3 = 'Change mobile no';
    row.description3OnClick = () => navigate('TvappDisneyWebview', { url: URL.drupal.disneyChangeNumber, params });
  }
  if (!isNetflix(app) && app.swapAvailable === 'yes' && swapMode) {
    row.labelSecondButton = swapMode;
    row.onClickSecondButton = () =>
      navigate('TvappSwitchList', { ottPlanId: asText(app.ottSwapPlanId), selectedAppToSwitch: app });
  }
  return row;
}

/** What the main button of an app's row does: activate the app in its way, or open it. */
export const mainActionOf =
  (app: App, { accountType, accountId, activatedOtt }: RowContext): AppThunk<void> =>
  (dispatch) => {
    const { ottActivationLink: link, ottMerchantId, ottPlanType, ottPlanId, ottProductId } = app;
    if (link && activatedOtt && activatedOtt.merchantId === ottMerchantId) {
      void openAddress(activatedOtt.redirectionUrl);
    } else if (!isWaiting(app)) {
      void openAddress(asText(app.ottUniversalLink));
    } else if (link) {
      const { tokenErrorUrl } = settings;
      const body = { accountType, accountId, ottMerchantId, ottPlanType, ottPlanId, ottProductId, tokenErrorUrl };
      void dispatch(requestOttActivation(body, link));
    } else if (isSoftBundle(app.bundleType)) {
      navigate('TvappList', { type: ottPlanId, bundleType: ottPlanType });
    } else {
      navigate('TvappList', { type: 'groupList', groupList: [app] });
    }
  };
