import { useEffect, useState } from 'react';
import { GamePage } from '@/components/offers/GamePage';
import { CommonPage } from '@/components/page/CommonPage';
import { WebPage } from '@/components/page/WebPage';
import { scratchAndWin } from '@/config/scratchAndWin';
import { URL } from '@/config/url';
import { goBack, navigate, useParams } from '@/routes/navigate';
import { getScratchAndWinScript } from '@/store/offers/campaign.requests';
import { useAppDispatch } from '@/store/store';

/** A game of the content site: one page for home broadband, one for mobile, and a script that brings both to life. */
export function ScratchAndWin() {
  const dispatch = useAppDispatch();
  const { page, landing } = scratchAndWin.gameOf(useParams('ScratchAndWin')?.navFrom);
  const [script, setScript] = useState<string>();

  useEffect(() => {
    void dispatch(getScratchAndWinScript()).then((outcome) => outcome.ok && setScript(outcome.answer));
  }, [dispatch]);

  function leave() {
    // Left open, the game would be where the landing's own way back leads.
    goBack();
    navigate(landing);
  }

  return (
    <GamePage onBack={leave}>
      {script && (
        <WebPage
          source={{ address: URL.drupalHostname + page }}
          script={script}
          failed={<CommonPage type="Layout" />}
        />
      )}
    </GamePage>
  );
}
