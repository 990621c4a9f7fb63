import { Spinkit } from '@/components/base/Spinkit';
import { Overlay } from '@/components/overlays/Overlay';
import { useAppSelector } from '@/store/store';

/** The busy overlay: nothing can be pressed while it shows. */
export function ActivityModal() {
  const isVisible = useAppSelector((state) => state.app.activityModal.isVisible);
  if (!isVisible) return null;
  return (
    <Overlay label="Please wait">
      <Spinkit size={40} color="#FF6600" />
    </Overlay>
  );
}
