import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Close } from '@/components/base/pictures/icons';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { headerHeight } from '@/components/page/HeaderRow';
import { SwipeTabs } from '@/components/page/SwipeTabs';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import {
  addTopTabs,
  allDevices,
  type BrandTab,
  getModels,
  type StockedDevice,
} from '@/screens/mobileLines/devices/catalogue';
import { DeviceAddonConfirmationPopup } from '@/screens/mobileLines/devices/DeviceAddonConfirmationPopup';
import { DeviceCard } from '@/screens/mobileLines/devices/DeviceCard';
import { addDeviceToPlanChange } from '@/store/mobileLines/device/addDevice.requests';
import {
  type DeviceAddOnPopUpParam,
  type DeviceSpecRecord,
  setCurrentDevice,
} from '@/store/mobileLines/device/deviceAddOn';
import {
  checkDeviceUpfrontWaiver,
  getPopUpParam,
  queryDeviceStockAmount,
} from '@/store/mobileLines/device/deviceAddOn.requests';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { amountOf } from '@/utils/price';

/** A device whose stock can't be had counts as sold out. */
const withStock =
  (device: DeviceSpecRecord, isAsked: boolean): AppThunk<Promise<StockedDevice>> =>
  async (dispatch) => {
    const answer = isAsked && (await dispatch(queryDeviceStockAmount({ skuCode: device.DeviceInfo.skucode })));
    const stock = answer ? (amountOf(answer.response.amount) ?? 0) : 0;
    return { ...device, DeviceInfo: { ...device.DeviceInfo, stock }, ImageList: device.ImageList ?? [] };
  };

function Catalogue() {
  const dispatch = useAppDispatch();
  const [isChangeOfPlan] = useState(useAppSelector(({ verdo }) => verdo.verdo.flowType === 'CHANGE_OF_PLAN'));
  const stored = useAppSelector(({ accounts: { deviceAddOn } }) =>
    isChangeOfPlan ? deviceAddOn.list_of_device_spec : deviceAddOn.list_of_addOnDevices,
  );
  const [listed] = useState<DeviceSpecRecord[]>(stored);
  const [devices, setDevices] = useState<StockedDevice[]>();
  const [popUpParam, setPopUpParam] = useState<DeviceAddOnPopUpParam>();
  const [index, setIndex] = useState(0);
  const tabs = addTopTabs([allDevices], listed);
  const models = devices && getModels(tabs, devices);

  useEffect(() => {
    void Promise.all(listed.map((device) => dispatch(withStock(device, !isChangeOfPlan)))).then(setDevices);
  }, [dispatch, listed, isChangeOfPlan]);

  function add(device: StockedDevice) {
    dispatch(setCurrentDevice(device));
    if (!dispatch(checkDeviceUpfrontWaiver())) dialogBoxList('GENERIC_ERROR_DIALOG');
    else if (isChangeOfPlan) void dispatch(addDeviceToPlanChange(device));
    else setPopUpParam(dispatch(getPopUpParam()));
  }

  const listOf = ({ key, title }: BrandTab) =>
    models ? (
      <FlatList
        data={models.filter(({ brand }) => key === allDevices.key || brand === title)}
        keyExtractor={({ brand, model }) => `${brand} ${model}`}
        contentContainerStyle={styles.list}
        ListEmptyComponent={<CommonPage type="Layout" pageType="isEmptyPage" />}
        renderItem={({ item }) => (
          <DeviceCard entry={item} models={models} isChangeOfPlan={isChangeOfPlan} onAdd={add} />
        )}
      />
    ) : (
      <LoadingActivityIndicator />
    );

  return (
    <>
      <Row style={styles.head}>
        <Text role="heading" isBold type={{ textSize: 'Headline', textColor: 'userTypeColor' }}>
          Device Plans
        </Text>
        <Close />
      </Row>
      <SwipeTabs
        isScrolling
        navigationState={{ index, routes: tabs }}
        onIndexChange={setIndex}
        renderScene={({ route }) => listOf(route)}
      />
      {popUpParam && <DeviceAddonConfirmationPopup popUpParam={popUpParam} onClose={() => setPopUpParam(undefined)} />}
    </>
  );
}

/** The phones that a line may take on contract, by themselves or with a new plan. */
export const DeviceTab = () => (
  <OrderPage isRunning={({ verdo: { verdo } }) => Boolean(verdo.flowType && verdo.transactionId)}>
    <Catalogue />
  </OrderPage>
);

const styles = StyleSheet.create({
  head: { height: headerHeight, paddingLeft: 20, paddingRight: 15 },
  list: { flexGrow: 1, gap: 15, padding: 15 },
});
