import { StyleSheet } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { useLoaded } from '@/components/page/states/useLoaded';
import { URL } from '@/config/backEnd/url';
import { navigate } from '@/routes/navigate';
import { EntertainmentDetails } from '@/screens/entertainment/overview/EntertainmentDetails';
import { MultipleImageButtonList } from '@/screens/entertainment/overview/MultipleImageButtonList';
import { isSubscribed, promotionsFor, sectionsOf } from '@/screens/entertainment/overview/sections';
import { IconButtonList } from '@/screens/entertainment/parts/IconButtonList';
import { getNetflixName } from '@/store/entertainment/netflix.requests';
import type { Subscriber } from '@/store/entertainment/subscriber';
import { useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

function Heading() {
  const { colors } = useTheme();
  return (
    <Row style={styles.heading}>
      <Text role="heading" isBold type={{ textSize: 'Header', textColor: 'orange' }}>
        Streaming Apps
      </Text>
      <Touchable role="link" hitSlop={8} onPress={() => navigate('TvappAlacarteList')} style={styles.link}>
        <Text isBold type={{ textSize: 'Description' }}>
          A la Carte
        </Text>
        <Glyph name="fa:angle-right" size={18} color={colors.color1} />
      </Touchable>
    </Row>
  );
}

const Subheading = ({ children }: { children: string }) => (
  <Text role="heading" isBold type={{ textSize: 'SubHeadline', textColor: 'orange' }} style={styles.heading}>
    {children}
  </Text>
);

const Promotion = (row: { title: string; imagePath: string; description: string }) => (
  <IconButtonList {...row} labelButton="Activate" onClickButton={() => navigate('TvappList', { type: 'NotP1' })} />
);

/** The streaming apps that a service has, and those that it can have. */
export function StreamingApps({ subscriber }: { subscriber: Subscriber }) {
  const { details, subscribeTvApps, activatedOtt } = useAppSelector((state) => state.tvApps);
  const netflixName = useLoaded(subscriber.accountId, getNetflixName).value ?? '';
  const { groupList, bundleList, alaCarteList } = sectionsOf(subscribeTvApps);
  const promotions = promotionsFor(details.planSubscribed ?? [], subscriber.packName);
  const context = {
    netflixName,
    accountId: asText(details.accountId),
    accountType: asText(details.accountType),
    activatedOtt,
  };

  return (
    <>
      <Heading />
      {promotions.netflix && (
        <Promotion title="Netflix" imagePath={URL.drupal.netflixLogo} description="Get your Netflix now!" />
      )}
      {promotions.disney && (
        <Promotion
          title="Disney+ Hotstar"
          imagePath={URL.drupal.disneyLogo}
          description="Activate your Disney+ Hotstar now!"
        />
      )}
      {groupList.length + bundleList.length > 0 && <Subheading>Bundle</Subheading>}
      <MultipleImageButtonList
        show={groupList.length > 0}
        imageList={groupList}
        labelButton="Activate"
        onClickButton={() => navigate('TvappList', { type: 'groupList', groupList })}
      />
      <EntertainmentDetails ottSubscribed={bundleList} {...context} />
      {alaCarteList.length > 0 && <Subheading>A la Carte</Subheading>}
      <EntertainmentDetails ottSubscribed={alaCarteList.filter(isSubscribed)} {...context} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 20 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6 },
});
