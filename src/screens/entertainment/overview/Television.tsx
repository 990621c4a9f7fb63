import { useLoaded } from '@/components/page/states/useLoaded';
import { URL } from '@/config/backEnd/url';
import { navigate } from '@/routes/navigate';
import { globalImageOf, listedPictureOf } from '@/screens/entertainment/overview/packPicture';
import { SimpleTitle } from '@/screens/entertainment/overview/SimpleTitle';
import { IconButtonList } from '@/screens/entertainment/parts/IconButtonList';
import { recordsOf } from '@/services/answers';
import type { Subscriber } from '@/store/entertainment/subscriber';
import { getGlobalImage, TvAppLauncher } from '@/store/entertainment/television.requests';
import { type RootState, useAppDispatch, useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

const mayUpgrade = ({ tvPacks, addon, accounts }: RootState) =>
  (tvPacks.tvPackUpgrade || tvPacks.tvPackSwap) &&
  !addon.checkAddon.addonOpenOrder &&
  accounts.accountDetails.currentService.serviceObj?.Status !== 'Suspended';

function Pack({ packName, iptvId }: Subscriber) {
  const dispatch = useAppDispatch();
  const tvPackList = useAppSelector((state) => state.tvPacks.tvPackList);
  const isUpgradable = useAppSelector(mayUpgrade);
  const globalImage = useLoaded(globalImageOf(packName), getGlobalImage).value;
  return (
    <>
      <SimpleTitle name="TV Pack" />
      <IconButtonList
        imagePath={globalImage ?? listedPictureOf(packName, tvPackList)}
        title={packName}
        description={packName && isUpgradable ? 'UPGRADE TO ULTIMATE PACK' : undefined}
        descriptionOnClick={() => navigate('TvpackList')}
      />
      <SimpleTitle name="Zelvo TV" />
      <IconButtonList
        imagePath={URL.drupal.tvAppLogo}
        title="Zelvo TV app"
        description={`Please login using ${iptvId}`}
        labelButton="Watch Now"
        onClickButton={() => void dispatch(TvAppLauncher.open())}
      />
    </>
  );
}

/** By the categories of their add-ons, which the back end writes in either case. */
const boxTitles = { ZPBRM0: 'Free Zelvo TV Box', ZPB: 'Zelvo TV Box' };

/** The TV pack of a service, the app that shows it, and the boxes of the household. */
export function Television({ subscriber }: { subscriber: Subscriber }) {
  const hasPack = useAppSelector((state) => Object.keys(state.tvPacks.tvPackDetails).length > 0);
  const addOns = recordsOf(useAppSelector((state) => state.addon.getAddon.subscribedAddon));
  const boxes = Object.entries(boxTitles).flatMap(([kind, title]) => {
    const box = addOns.find(({ category }) => asText(category).toUpperCase() === kind);
    return box ? { title, description: `Start Date: ${asText(box.addonDate)}` } : [];
  });
  return (
    <>
      {hasPack && <Pack {...subscriber} />}
      <SimpleTitle name="Zelvo TV Box" hide={!hasPack || boxes.length === 0} />
      {boxes.map((box) => (
        <IconButtonList key={box.title} imagePath={URL.drupal.plusBox} {...box} />
      ))}
    </>
  );
}
