import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { WhileLoading } from '@/components/page/states/WhileLoading';
import { useInFront } from '@/components/page/useInFront';
import { navigate, useParams } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { AddedDevices } from '@/screens/accounts/service/AddedDevices';
import { AddOn, GroupSuppLine } from '@/screens/accounts/service/AddOn';
import { AddOnDevices } from '@/screens/accounts/service/AddOnDevices';
import { AddonCampaignCards } from '@/screens/accounts/service/AddonCampaignCards';
import { PhoneSettings } from '@/screens/accounts/service/PhoneSettings';
import { Service } from '@/screens/accounts/service/Service';
import { ServiceSummary } from '@/screens/accounts/service/ServiceSummary';
import { Maintenance } from '@/screens/core/Maintenance';
import { MoreSetting } from '@/screens/mobileLines/simCard/MoreSetting';
import { PrihatinCard } from '@/screens/mobileLines/subsidy/PrihatinCard';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import { getCaption, type ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { setCurrentAccount } from '@/store/accounts/details.requests';
import { internetLogin } from '@/store/accounts/lines';
import { requestQuasorPINPUK } from '@/store/accounts/phoneSettings.requests';
import { getAddonOpenOrder } from '@/store/addOns/checkAddon.requests';
import { getAddonSubscribed } from '@/store/addOns/getAddon.requests';
import { maintenanceFor } from '@/store/core/screenMaintenance';
import { checkMaintenanceScreen } from '@/store/core/screenMaintenance.requests';
import { getTvAppsSubscription } from '@/store/entertainment/tvApps.requests';
import { stateNow } from '@/store/getStore';
import { checkOrderSimCardReplacement } from '@/store/mobileLines/simCard/simCard.requests';
import { getVoltiaSubscribe } from '@/store/mobileLines/subsidy/voltia.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

/** Loads the streaming plans of a fibre service. Who came for those goes on to them at once, when there are some. */
const loadStreaming =
  ({ serviceObj, acctObj }: ServiceSelection, isOnTheWay: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const login = acctObj.SystemName === 'KELVA' && internetLogin(serviceObj);
    if (!login) return;
    const outcome = await dispatch(getTvAppsSubscription(login));
    const hasPlans = outcome.ok && Boolean(outcome.answer.planSubscribed?.length);
    const isStillHere = getState().nav.screenState === 'AccountDetails';
    if (isOnTheWay && hasPlans && isStillHere && serviceObj.Status !== 'Suspended') navigate('MainEntertainment');
  };

function Sections({ serviceObj: service, acctObj }: ServiceSelection) {
  const { ServiceID, ProdPromName, GroupId, GroupMembers, SubscribedDeviceAddOn } = service;
  const isMobile = acctObj.SystemName === 'QUASOR';
  const isPhone = isMobile && ProdPromName != null && !ProdPromName.startsWith('wirelessBBbasic\n');
  return (
    <ScrollView contentContainerStyle={{ gap: 15, padding: 15, paddingBottom: 40 }}>
      {isMobile && service.Type === 'GSM' && <ServiceSummary service={service} />}
      <Service serviceObj={service} acctObj={acctObj} />
      {GroupId && GroupMembers?.length ? <GroupSuppLine members={GroupMembers} /> : null}
      <AddOnDevices serviceObj={service} acctObj={acctObj} />
      {SubscribedDeviceAddOn?.length ? <AddedDevices devices={SubscribedDeviceAddOn} /> : null}
      <PrihatinCard serviceObj={service} acctObj={acctObj} />
      {isPhone && <AddOn service={service} />}
      {isPhone && <PhoneSettings line={ServiceID} />}
      {acctObj.SystemName === 'KELVA' && <AddonCampaignCards serviceObj={service} acctObj={acctObj} />}
      {isMobile && <MoreSetting selectedService={{ serviceObj: service, acctObj }} />}
    </ScrollView>
  );
}

function Details(selection: ServiceSelection) {
  const dispatch = useAppDispatch();
  const { params } = useRoute();
  const isOnTheWay = useParams('AccountDetails') === 'HomeScreen';
  const isLoading = useAppSelector((state) => state.tvApps.isLoading);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the customer changes here needs no new start.
  useEffect(() => {
    const { serviceObj, acctObj } = selection;
    // A message may lead to the service that was picked last from the summary of another account.
    if (acctObj.billingAccountNumber !== openAccountNumber(stateNow())) setCurrentAccount(acctObj);
    if (serviceObj.ICCID) void dispatch(requestQuasorPINPUK(serviceObj.ICCID));
    if (serviceObj.ServiceID)
      void dispatch(getVoltiaSubscribe({ billingAccountNo: acctObj.id, msisdn: serviceObj.ServiceID }));
    void dispatch(getAddonSubscribed(acctObj));
    void dispatch(getAddonOpenOrder({ billingAccountNo: acctObj.EncryptedAccountNumber, category: 'NA' }));
    if (acctObj.SystemName === 'QUASOR') void dispatch(checkOrderSimCardReplacement(serviceObj.ServiceID));
    void dispatch(loadStreaming(selection, isOnTheWay));
  }, []);

  const openedWith = useRef(params);
  const comeAgain = useEffectEvent(() => void dispatch(loadStreaming(selection, true)));
  useEffect(() => {
    // Whoever comes for streaming once more has picked this home anew, and that forgets its plans.
    if (isOnTheWay && openedWith.current !== params) comeAgain();
    openedWith.current = params;
  }, [isOnTheWay, params]);

  return (
    <WhileLoading isLoading={isLoading}>
      <Sections {...selection} />
    </WhileLoading>
  );
}

/** One service of an account: what it is, what is left of it, and all that can be changed about it. */
export function AccountDetails() {
  const dispatch = useAppDispatch();
  const selection = useInFront(useAppSelector((state) => state.accounts.accountDetails.currentService));
  const maintenance = useAppSelector((state) => maintenanceFor(state, 'AccountDetails'));
  // There is none when a message has led here, or the identity has changed under this screen.
  const isPicked = selection.serviceObj !== undefined;
  // Its switches act at once, or have asked for nothing.
  useWayOut(undefined);

  // Also when it is closed: it may be open again by now.
  useEffect(() => void dispatch(checkMaintenanceScreen()), [dispatch]);

  return (
    <Container>
      <Header isSolid caption={isPicked ? getCaption(selection) : ''} />
      {maintenance && <Maintenance data={maintenance} />}
      {!maintenance && isPicked && <Details key={selection.serviceObj.ServiceID} {...selection} />}
      {!maintenance && !isPicked && <CommonPage pageType="isEmptyPage" type="Layout" />}
    </Container>
  );
}
