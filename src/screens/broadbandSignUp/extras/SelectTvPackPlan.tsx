import { ExtraPicker } from '@/screens/broadbandSignUp/extras/ExtraPicker';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { setSelectedTVPack } from '@/store/broadbandSignUp/ostraHome.actions';
import { useAppSelector } from '@/store/store';

export function SelectTvPackPlan() {
  const { tvPackProducts, selectedTvPack } = useAppSelector(homeSignUpOf);
  return (
    <ExtraPicker
      title="Add Kalumo/Olzen/Tesmir Plus Pack with Free Zelvo TV Box"
      text="Choose one of the pack and get FREE Zelvo TV Box (limited time only)"
      list={tvPackProducts}
      choice={selectedTvPack}
      knownBy="marketingName"
      select={setSelectedTVPack}
    />
  );
}
