/*
 * Picks the page and the landing screen of a game by where the customer came from, loads the
 * script that the page needs, and hands both to a web page.
 */
import { ScriptedGamePage } from '@/components/offers/GamePage';
import { WebPage } from '@/components/page/WebPage';
import { URL } from '@/config/backEnd/url';
import { scratchAndWin } from '@/config/offers/scratchAndWin';
import { replaceScreen, useParams } from '@/routes/navigate';
import { resetSignUp } from '@/store/broadbandSignUp/beginSignUp';
import { getScratchAndWinScript } from '@/store/offers/campaign.requests';
import { type AppThunk, useAppDispatch } from '@/store/store';

const loadScript: AppThunk<Promise<string | undefined>> = async (dispatch) => {
  const outcome = await dispatch(getScratchAndWinScript());
  // A failure becomes undefined, so the page that runs the script has a single case to check and
  // never gets the body of a failed answer.
  return outcome.ok ? outcome.answer : undefined;
};

/** A game of the content site: one page for home broadband, one for mobile, and a script that brings both to life. */
export function ScratchAndWin() {
  const { page, landing } = scratchAndWin.gameOf(useParams('ScratchAndWin')?.navFrom);
  const dispatch = useAppDispatch();
  const leave = () => {
    // Broadband sign-up starts afresh before its landing screen opens. Replacing the screen, not
    // adding one, keeps the game from staying underneath.
    if (landing === 'zelvoHomeMain') dispatch(resetSignUp());
    replaceScreen(landing);
  };
  return (
    <ScriptedGamePage onBack={leave} loadScript={loadScript}>
      {(game) => <WebPage source={{ address: URL.drupalHostname + page }} {...game} />}
    </ScriptedGamePage>
  );
}
