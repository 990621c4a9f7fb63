import { useWayHome } from '@/components/page/useWayHome';
import { goBack } from '@/routes/navigate';
import { removePreviousCartItem } from '@/store/mobileSignUp/cart';
import { setCartEmptyOstra } from '@/store/mobileSignUp/managePlan';
import { useAppDispatch } from '@/store/store';

/** The two ways out of a cart: back gives up its last purchase, home all of it. */
export function useCartExits() {
  const dispatch = useAppDispatch();
  return {
    onBack() {
      dispatch(removePreviousCartItem());
      goBack();
    },
    onHome: useWayHome({ question: 'OSTRA_HOME_CONFIRMATION', leave: () => dispatch(setCartEmptyOstra()) }),
  };
}
