import { useEffect, useState } from 'react';

import { LabelValue } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { StatusTag } from '@/components/base/StatusTag';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { navigate } from '@/routes/navigate';
import { AddOnSubscribed } from '@/screens/accounts/service/AddOnSubscribed';
import { Section } from '@/screens/accounts/service/Section';
import { serviceLinks } from '@/screens/accounts/service/serviceLinks';
import type { ServiceAccount } from '@/services/types/accounts';
import { getCaption, isBarred, type ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { internetLogin, toMsisdn } from '@/store/accounts/lines';
import { logEvent } from '@/store/analytics/firebase.requests';
import { canActivateNetflix } from '@/store/entertainment/netflix.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { readDay } from '@/utils/dates';
import { sensitiveData } from '@/utils/secrets/masks';

/** From here on, the date of an end stands for none. */
const NO_END = '2099-01-01T16:00:00Z';

const showDay = (text: string) => readDay(text)?.format('DD MMMM YYYY');

/** Whether Netflix waits to be activated. It is asked for only where the plan comes with it. */
function useNetflix(service: ServiceAccount): boolean {
  const dispatch = useAppDispatch();
  const [isAvailable, setIsAvailable] = useState(false);
  const login = service.ProdPromName?.includes('Netflix') ? internetLogin(service) : undefined;

  useEffect(() => {
    if (login) void dispatch(canActivateNetflix(login)).then(setIsAvailable);
  }, [dispatch, login]);

  return isAvailable;
}

/** The ways on to television and streaming. */
function Links({ service }: { service: ServiceAccount }) {
  const isNetflixAvailable = useNetflix(service);
  const tvPacks = useAppSelector((state) => state.tvPacks);
  const { subscribedAddon } = useAppSelector((state) => state.addon.getAddon);
  const { addonOpenOrder } = useAppSelector((state) => state.addon.checkAddon);
  const { planSubscribed } = useAppSelector((state) => state.tvApps.details);
  const facts = { tvPacks, subscribedAddon, addonOpenOrder, planSubscribed, isNetflixAvailable };
  return serviceLinks(facts).map(({ caption, route }) => (
    <TextLink key={caption} align="left" onPress={() => navigate(route)}>
      {caption}
    </TextLink>
  ));
}

/** The parts of a service with the login, number or quota of each. */
function Products({ service }: { service: ServiceAccount }) {
  const { ProductName: tvPack } = useAppSelector((state) => state.tvPacks.tvPackDetails);
  const products = service.Products ?? [];
  if (!products[0]?.ProductName) return null;
  return (
    <>
      {products.map(({ ProductName, SerialNumber }) => (
        <LabelValue key={ProductName} label={ProductName}>
          {ProductName === 'zelvo TV' && tvPack ? `${SerialNumber || 'NA'}\n${tvPack}` : SerialNumber || 'NA'}
        </LabelValue>
      ))}
      {service.Status !== 'Suspended' && <Links service={service} />}
    </>
  );
}

function Period({ StartDate, ContractEndDate }: ServiceAccount) {
  if (!StartDate) return null;
  return (
    <>
      <LabelValue label="Service Start Date">{showDay(StartDate)}</LabelValue>
      {ContractEndDate && ContractEndDate < NO_END && (
        <LabelValue label="Contract End Date">{showDay(ContractEndDate)}</LabelValue>
      )}
    </>
  );
}

function changePlan(): void {
  logEvent('A17');
  navigate('ChangePlanList');
}

/** What a service is, where it is, and what can be done about it. */
export function Service(selection: ServiceSelection) {
  const isPersonal = useTheme().userType === 'personal';
  const { serviceObj: service, acctObj } = selection;
  const isMobile = acctObj.SystemName === 'QUASOR';
  const isFibre = acctObj.SystemName === 'KELVA';
  const hasNumber = isMobile && service.ServiceID.startsWith('0');
  const isPhoneLine = hasNumber && ['Postpaid', 'zelvo Air'].includes(acctObj.iconText);
  return (
    <Section title="Service Details">
      <Row style={{ gap: 12 }}>
        <LabelValue label="Product Name">{getCaption(selection)}</LabelValue>
        <StatusTag status={isBarred(service) ? 'Suspended' : service.Status} />
      </Row>
      {!isMobile && isPersonal && (
        <TextLink align="left" onPress={changePlan}>
          CHANGE MY PLAN
        </TextLink>
      )}
      {hasNumber && <LabelValue label="Line Number">{`+${toMsisdn(service.ServiceID)}`}</LabelValue>}
      {!isPhoneLine && <Products service={service} />}
      {isFibre && isPersonal && (
        <LabelValue label="Cloud Gaming">
          <TextLink align="left" onPress={() => navigate('FrelCloudGaming')}>
            SUBSCRIBE BLACKNUT
          </TextLink>
        </LabelValue>
      )}
      {isMobile ? (
        <Period {...service} />
      ) : (
        <LabelValue label="Installation Address">{sensitiveData(service, 'address')}</LabelValue>
      )}
      {isFibre && <AddOnSubscribed />}
    </Section>
  );
}
