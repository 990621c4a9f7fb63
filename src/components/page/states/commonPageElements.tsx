import type { ComponentType } from 'react';
import { View } from 'react-native';

import { WebsiteTip } from '@/components/accounts/WebsiteTip';
import { Link } from '@/components/base/inlineText';
import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { PillButton } from '@/components/buttons/PillButton';
import { TextLink } from '@/components/buttons/TextLink';
import { CardView } from '@/components/lists/CardView';
import { NotificationSteps } from '@/components/messages/NotificationSteps';
import { diagnosticLines, errorLine } from '@/components/page/states/diagnostics';
import type { PageElement } from '@/config/commonPages';
import { settings } from '@/config/settings';
import { openNotificationSettings } from '@/platform/permissions/openNotificationSettings';
import { goHome, navigate } from '@/routes/navigate';
import { getAccountMainV3v2 } from '@/store/accounts/details.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { sendReport } from '@/store/core/report.requests';
import { openIdaasDashboardFromProfilev2 } from '@/store/identity/profile.identity';
import { openChatbot } from '@/store/identity/profile.links';
import { setToAllDealsScreen } from '@/store/rewards/membership';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { idTypeLabel } from '@/utils/idTypeLabel';

export interface ElementProps {
  /** Loads again what did not load. */
  onPressCallApiAgain?: () => void;
}

const useProfile = () => useAppSelector((state) => state.persist.profile);
const useErrorObj = () => useAppSelector((state) => state.app.errorObj);

const ChatLine = ({ before, link, after }: { before: string; link: string; after?: string }) => (
  <Text type={{ textSize: 'Heading', textColor: 'grey' }} style={{ textAlign: 'center', lineHeight: 30 }}>
    {before} <Link onPress={() => void openChatbot()}>{link}</Link>
    {after}
  </Text>
);

const Footer = ({ children }: { children: string }) => (
  <Text type={{ textColor: 'grey' }} selectable style={{ textAlign: 'center', lineHeight: 15 }}>
    {children}
  </Text>
);

/** Under which identity the back end looked for services. */
function IdCard() {
  const { token, idType, idValue } = useProfile();
  if (!token) return null;
  const blue = '#0B3F91';
  return (
    <View style={{ alignSelf: 'stretch' }}>
      <CardView style={{ alignItems: 'center', padding: 16, gap: 4, backgroundColor: '#FFFFFF' }}>
        <Text isBold type={{ textSize: 'SmallDescription' }} style={{ color: blue }}>
          {idTypeLabel(idType)}
        </Text>
        <Text type={{ textSize: 'BigHeadline' }} style={{ color: blue }}>
          {idValue}
        </Text>
      </CardView>
      <ChatLine before="Not yours?" link="Chat with us" />
    </View>
  );
}

/** For whoever should have services and sees none, and for whoever has none. */
function Services() {
  const dispatch = useAppDispatch();
  const { token, isCustomer } = useProfile();
  if (!token) return null;
  if (isCustomer) {
    return <PillButton buttonText="REFRESH ACCOUNT" onPress={() => void dispatch(getAccountMainV3v2())} />;
  }
  return (
    <View>
      <TextLink onPress={() => void inAppBrowserService.open(settings.website)}>SUBSCRIBE NOW</TextLink>
      <TextLink onPress={() => navigate('AccountAdd')}>ADD ACCOUNT</TextLink>
    </View>
  );
}

function LoginNow() {
  const { token } = useProfile();
  if (token) return null;
  return <ButtonGradient onPress={() => navigate('Login')}>Login Now</ButtonGradient>;
}

function BrowseDeals() {
  const dispatch = useAppDispatch();
  const { token } = useProfile();
  if (!token) return null;
  return <PillButton buttonText="BROWSE DEALS" onPress={() => dispatch(setToAllDealsScreen())} />;
}

function UpdateId() {
  const dispatch = useAppDispatch();
  const { userType } = useProfile();
  return (
    <PillButton buttonText="UPDATE MY ID" onPress={() => void dispatch(openIdaasDashboardFromProfilev2(userType))} />
  );
}

/** Tells support which request it was. */
const reportFailure = (): AppThunk => (dispatch, getState) => {
  const { app, persist } = getState();
  const { errorCode, transId } = app.errorObj;
  const report = {
    error_message: `Code: ${errorCode} & Message: ${transId}`,
    tokenExpiryDetails: persist.profile.accessTokenExpirationDate,
    gravitee_id: transId,
  };
  void dispatch(sendReport(report));
};

export function TryAgain({ onPressCallApiAgain }: ElementProps) {
  const dispatch = useAppDispatch();
  if (!onPressCallApiAgain) return null;
  const retry = () => {
    dispatch(reportFailure());
    void internetConnectionCheck(onPressCallApiAgain);
  };
  return <PillButton buttonText="TRY AGAIN" onPress={retry} />;
}

function openSettings() {
  void openNotificationSettings();
  logEvent('MP16');
}

function SwitchToZelvo() {
  const proceed = () => {
    logEvent('QO10');
    navigate('SwitchToZelvo');
  };
  const paragraphs = [
    'After successfully port-in, you must request for Change of Plan to Zelvo Mobile™ 99 Promotion with Device. The device will be delivered to you right away and you can just insert the same SIM card into your new device. The request can be done via doDirad app.',
    'Please note that each NRIC only can Purchase or Change of Plan to one device bundle plan only.',
    'Would you like to proceed to port-in?',
  ];
  return (
    <View style={{ alignItems: 'center', gap: 12 }}>
      {paragraphs.map((paragraph) => (
        <Text key={paragraph} type={{ textSize: 'Heading', textColor: 'grey' }} style={{ textAlign: 'center' }}>
          {paragraph}
        </Text>
      ))}
      <PillButton buttonText="YES, PROCEED" onPress={proceed} />
    </View>
  );
}

/** Each decides for itself whether this customer gets to see it. */
export const pageElements: Record<PageElement, ComponentType<ElementProps>> = {
  notificationSteps: () => <NotificationSteps isEnabled={false} />,
  idCard: IdCard,
  services: Services,
  assistance: () => <ChatLine before="Need assistance?" link="Chat with us" />,
  openSettings: () => <PillButton buttonText="OPEN SETTINGS" onPress={openSettings} />,
  loginNow: LoginNow,
  browseDeals: BrowseDeals,
  validateService: () => <PillButton buttonText="VALIDATE MY SERVICE" onPress={() => navigate('ProfileValidation')} />,
  updateId: UpdateId,
  tryAgain: TryAgain,
  website: WebsiteTip,
  liveChatSupport: () => <ChatLine before="For support, please contact us via" link="live chat" after="." />,
  liveChatContact: () => <ChatLine before="Please contact us via" link="live chat" after=" for support." />,
  diagnostics: () => <Footer>{diagnosticLines(useErrorObj())}</Footer>,
  errorLine: () => <Footer>{errorLine(useErrorObj())}</Footer>,
  payNow: () => (
    <PillButton buttonText="PAY NOW" onPress={() => navigate('PayScreen', { deeplinkParam: false, fromHome: false })} />
  ),
  backToHome: () => <PillButton buttonText="BACK TO HOME" onPress={goHome} />,
  switchToZelvo: SwitchToZelvo,
};
