import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { Value } from '@/components/base/LabelValue';
import { Picture } from '@/components/base/pictures/Picture';
import { Section } from '@/components/base/Section';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';
import { TextLink } from '@/components/buttons/TextLink';
import { CustomCarousel } from '@/components/lists/CustomCarousel';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { goBack } from '@/routes/navigate';
import { TAG_LINE } from '@/screens/mobileLines/devices/catalogue';
import { type DeviceSpecRecord, setDeviceDetails } from '@/store/mobileLines/device/deviceAddOn';
import { useAppDispatch, useAppSelector } from '@/store/store';

const specifications = [
  ['DISPLAY', 'display'],
  ['DIMENSION', 'dimension'],
  ['PROCESSOR', 'processor'],
  ['MEMORY', 'memory'],
  ['REAR CAMERA', 'rearCamera'],
  ['FRONT CAMERA', 'frontCamera'],
  ['BATTERY', 'battery'],
  ['OPERATING SYSTEM', 'operatingSystem'],
] as const;

const ImagePromoSwiper = ({ images }: { images: { url: string }[] }) => (
  <CustomCarousel
    hasArrows
    autoplay={false}
    payload={images}
    initialView={0}
    widthSize={useWindowDimensions().width}
    renderCard={({ url }) => (
      <Picture address={url} glyph="ionic:phone-portrait-outline" fit="contain" style={styles.picture} />
    )}
  />
);

const SpecBox = ({ title, value }: { title: string; value?: string }) => (
  <View accessible type="type1" style={styles.spec}>
    <Text type={{ textSize: 'Description2', textColor: 'grey' }} style={{ flex: 1 }}>
      {title}
    </Text>
    <Value style={{ flex: 2, textAlign: 'right' }}>{value}</Value>
  </View>
);

function Variant({ record: { DeviceInfo: device, ImageList } }: { record: DeviceSpecRecord }) {
  const dispatch = useAppDispatch();
  const leave = () => {
    dispatch(setDeviceDetails(null));
    goBack();
  };
  return (
    <>
      <Header isSolid isBorderless onPress={leave} />
      <PageBody gap={20}>
        <ContentTitle text={device.name} description={TAG_LINE} />
        <ImagePromoSwiper images={ImageList ?? []} />
        <Section title="Device Specifications">
          <View style={{ gap: 6 }}>
            {specifications.map(([title, field]) => (
              <SpecBox key={title} title={title} value={device[field]} />
            ))}
          </View>
        </Section>
        <Text type={{ textSize: 'Description' }} style={{ lineHeight: 20 }}>
          {device.desc}
        </Text>
        <TextLink onPress={leave}>Back to Device Plans</TextLink>
      </PageBody>
    </>
  );
}

/** One variant of the catalogue in full. */
export function DeviceDetails() {
  // The store forgets it while the page still slides away.
  const [record] = useState(useAppSelector((state) => state.accounts.deviceAddOn.detail_of_addOnDevices));
  return <OrderPage isRunning={() => record !== null}>{record && <Variant record={record} />}</OrderPage>;
}

const styles = StyleSheet.create({
  picture: { width: 210, height: 210, alignSelf: 'center', borderRadius: 10 },
  spec: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 8 },
});
