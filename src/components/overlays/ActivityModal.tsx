import { Spinkit } from '@/components/base/Spinkit';
import { Overlay } from '@/components/overlays/Overlay';
import { appMetrics } from '@/platform/appMetrics';
import { useAppSelector } from '@/store/store';

/** The busy overlay: nothing can be pressed while it shows. */
export function ActivityModal() {
  const isVisible = useAppSelector((state) => state.app.activityModal.isVisible);
  if (!isVisible) return null;
  return (
    // It goes by itself. VoiceOver would be led to it, and not find back.
    <Overlay label={appMetrics.isIos ? undefined : 'Please wait'}>
      <Spinkit size={40} color="#FF6600" />
    </Overlay>
  );
}
