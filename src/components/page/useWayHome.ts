import { goHome } from '@/routes/navigate';
import { useWayOut, type WayOut } from '@/routes/wayOut';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/**
 * What the home icon of an order does. Links and messages leave the order in the same way, and always ask; some icons
 * don't.
 */
export function useWayHome({ question, leave }: WayOut, isAsking = true) {
  useWayOut({ question, leave });
  const goOn = () => {
    goHome();
    leave?.();
  };
  return () => (question && isAsking ? dialogBoxList(question, goOn) : goOn());
}
