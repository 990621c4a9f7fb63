/*
 * Draws the card of one service and starts what can be done with it. Once mounted, a postpaid line
 * asks for its plans and devices, and the store then tells whether a device may be bought. That
 * answer, the kind of account, the status and the user type decide which buttons appear, and each
 * button is handed the selection and dispatch. Someone who is not the owner gets the card without
 * the arrow and without buttons.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BillingTag } from '@/components/accounts/tags';
import { StatusTag } from '@/components/base/StatusTag';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { Touchable } from '@/components/buttons/Touchable';
import { navigate } from '@/routes/navigate';
import type { ServiceAccount } from '@/services/types/accounts';
import { setCurrentService } from '@/store/accounts/accountDetails.requests';
import { getCaption, isBarred, type ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { logEvent } from '@/store/analytics/firebase.requests';
import { getAddOnDevices } from '@/store/mobileLines/device/deviceAddOn.requests';
import { requestChangePlan } from '@/store/mobileLines/plan/postpaidCOP.requests';
import { mayBuyDevice, startChangeOfPlan, startDevicePurchase } from '@/store/mobileLines/starts';
import { retrieveSupplementary, setCurrentSupplementary } from '@/store/mobileLines/supplementary/supplementaryLine';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/store/store';
import { compareTexts } from '@/utils/text';

/**
 * Sets the current service and its group before navigating, because the route carries no
 * parameter. A service without members sets null, so the group of a line opened earlier does not
 * linger.
 */
function openService(selection: ServiceSelection, dispatch: AppDispatch) {
  const { GroupMembers } = selection.serviceObj;
  setCurrentService(selection);
  dispatch(setCurrentSupplementary(GroupMembers?.length ? GroupMembers : null));
  navigate('AccountDetails');
  logEvent('A13');
  logEvent('A14');
}

/**
 * The selection and dispatch arrive as arguments, which lets the actions be constants outside the
 * component and shared by all cards.
 */
interface Action {
  caption: string;
  onPress: (selection: ServiceSelection, dispatch: AppDispatch) => void;
}

const changePlan: Action = {
  caption: 'Change Plan',
  onPress: (selection, dispatch) => void dispatch(startChangeOfPlan(selection)),
};

const buyDevice: Action = {
  caption: 'Buy Device',
  onPress: (selection, dispatch) => void dispatch(startDevicePurchase(selection)),
};

const homeActions: Action[] = [
  {
    caption: 'Upgrade Plan',
    onPress(selection) {
      logEvent('A67');
      // Has to come before navigate, which does not say which service is meant.
      setCurrentService(selection);
      logEvent('A17');
      navigate('ChangePlanList');
    },
  },
  {
    caption: 'Buy Add-On',
    onPress(selection, dispatch) {
      logEvent('A68');
      // Opens the same details as the arrow on the card, so A13 and A14 are logged after A68.
      openService(selection, dispatch);
    },
  },
  {
    caption: 'Relocate Zelvo',
    onPress(selection) {
      logEvent('A81');
      setCurrentService(selection);
      navigate('RelocationForm');
    },
  },
];

/** What the owner can do with a service from here. */
function actionsFor(
  { acctObj, serviceObj: { Status } }: ServiceSelection,
  userType: string,
  isOfferedDevice: boolean,
): Action[] {
  // For accounts other than postpaid the status plays no part: a personal user gets all three home
  // actions, another user none.
  if (acctObj.iconText !== 'Postpaid') return userType === 'personal' ? homeActions : [];
  // An active line with devices on offer gets both buttons, and without them only "Change Plan". A
  // line in status Barring never gets "Buy Device", even when devices are offered.
  if (Status === 'Active' && isOfferedDevice) return [buyDevice, changePlan];
  // A barred line keeps the button, since pressing it is what leads to the notice about the unpaid
  // bill. Other statuses get no button.
  return Status === 'Active' || Status === 'Barring' ? [changePlan] : [];
}

/** Loads what a postpaid line may change to and buy, and notes its group. */
function useLineOffers({ acctObj, serviceObj: service }: ServiceSelection) {
  const dispatch = useAppDispatch();
  const isPostpaid = acctObj.iconText === 'Postpaid';
  // Taken out as single values so that the first effect compares these and not the object. A
  // refreshed service with the same values then sends no new requests.
  const { ServiceID, SubscriberId, ProdCode } = service;

  useEffect(() => {
    if (!isPostpaid) return;
    void dispatch(requestChangePlan(ServiceID, 'NO'));
    // The devices can be asked for only with all three values; a line that lacks one still gets
    // its plans.
    if (SubscriberId && ProdCode) void dispatch(getAddOnDevices(ServiceID, SubscriberId, ProdCode));
  }, [dispatch, isPostpaid, ServiceID, SubscriberId, ProdCode]);

  // Kept apart because it depends on the whole service. In one effect with the requests above,
  // each new service object would send them again.
  useEffect(() => {
    if (isPostpaid && service.GroupMembers?.length) dispatch(retrieveSupplementary(service, service.ServiceID));
  }, [dispatch, isPostpaid, service]);
}

/** The parts of a fixed-line service with the name or number of each. */
function Products({ Products: products }: ServiceAccount) {
  // The first product speaks for the rest: if it has no name, or there are no products, nothing is
  // shown.
  if (!products?.[0]?.ProductName) return null;
  // Copied because sort works in place and would reorder the array that belongs to the account
  // data.
  return [...products]
    .sort((one, other) => compareTexts(one.ProductName, other.ProductName))
    .map(({ ProductName, SerialNumber }) => (
      <Text key={ProductName + SerialNumber} type={{ textSize: 'Description', textColor: 'grey' }}>
        {ProductName}: <Text type={{ textSize: 'Description' }}>{SerialNumber || 'NA'}</Text>
      </Text>
    ));
}

/**
 * The index counts from 0 and the tag from 1, so index 2 reads "PRIMARY 3". The last card goes
 * without the line and the padding beneath it.
 */
interface Props extends ServiceSelection {
  index: number;
  isLast: boolean;
}

/** One service of an account, with the ways on from it. */
export function CardAccountServiceDetails({ index, isLast, ...selection }: Props) {
  const dispatch = useAppDispatch();
  const { userType, tint, strong, rule } = useTheme();
  // The selection is gathered anew on each render, so effects must depend on its parts and not on
  // the object itself.
  const { serviceObj: service, acctObj } = selection;
  const isOwner = !acctObj.isNonOwnerAccount;
  // Read through the selector, so the button appears as soon as the loaded devices reach the
  // store.
  const isOfferedDevice = useAppSelector((state) => mayBuyDevice(state, selection));
  useLineOffers(selection);
  // A barred service is tagged "Suspended", whatever its own status text says. To a non-owner, a
  // QUASOR number shows only its first five characters: 0123456789 becomes 01234******.
  return (
    <View style={[styles.card, !isLast && [rule, { paddingBottom: 16 }]]}>
      <View style={{ flexDirection: 'row' }}>
        <BillingTag>{`PRIMARY ${index + 1}`}</BillingTag>
        <StatusTag status={isBarred(service) ? 'Suspended' : service.Status} />
      </View>
      {isBarred(service) && (
        <Text type={{ textSize: 'Description', textColor: 'red' }}>Pay full bill amount to reactivate service</Text>
      )}
      <View style={styles.service}>
        <View style={{ flex: 1, gap: 2 }}>
          <Text isBold type={{ textSize: 'SubHeadline' }}>
            {getCaption(selection)}
          </Text>
          {acctObj.SystemName === 'QUASOR' ? (
            <Text type={{ textSize: 'Description' }}>
              {isOwner ? service.ServiceID : `${service.ServiceID.slice(0, 5)}******`}
            </Text>
          ) : (
            <Products {...service} />
          )}
        </View>
        {isOwner && (
          <ArrowButton label={`Open ${getCaption(selection)}`} onPress={() => openService(selection, dispatch)} />
        )}
      </View>
      {isOwner && (
        <View style={styles.actions}>
          {actionsFor(selection, userType, isOfferedDevice).map(({ caption, onPress }) => (
            <Touchable
              key={caption}
              hitSlop={6}
              onPress={() => onPress(selection, dispatch)}
              style={[styles.action, { backgroundColor: tint, borderColor: strong }]}
            >
              <Text isBold type={{ textSize: 'SmallDescription', textColor: 'userTypeColor' }}>
                {caption}
              </Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The action buttons are at least 32 high; with the hitSlop of 6 above and below, the area that
 * takes a touch is at least 44.
 */
const styles = StyleSheet.create({
  card: { gap: 8, paddingTop: 16 },
  service: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  action: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 14, borderRadius: 16, borderWidth: 0.5 },
});
