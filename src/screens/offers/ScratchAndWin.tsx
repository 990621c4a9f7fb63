import { ScriptedGamePage } from '@/components/offers/GamePage';
import { WebPage } from '@/components/page/WebPage';
import { scratchAndWin } from '@/config/scratchAndWin';
import { URL } from '@/config/url';
import { replaceScreen, useParams } from '@/routes/navigate';
import { getScratchAndWinScript } from '@/store/offers/campaign.requests';
import type { AppThunk } from '@/store/store';

const loadScript: AppThunk<Promise<string | undefined>> = async (dispatch) => {
  const outcome = await dispatch(getScratchAndWinScript());
  return outcome.ok ? outcome.answer : undefined;
};

/** A game of the content site: one page for home broadband, one for mobile, and a script that brings both to life. */
export function ScratchAndWin() {
  const { page, landing } = scratchAndWin.gameOf(useParams('ScratchAndWin')?.navFrom);
  return (
    <ScriptedGamePage onBack={() => replaceScreen(landing)} loadScript={loadScript}>
      {(game) => <WebPage source={{ address: URL.drupalHostname + page }} {...game} />}
    </ScriptedGamePage>
  );
}
