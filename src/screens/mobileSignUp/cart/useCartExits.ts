import { goBack, navigate } from '@/routes/navigate';
import { removePreviousCartItem } from '@/store/mobileSignUp/cart';
import { setCartEmptyOstra } from '@/store/mobileSignUp/managePlan';
import { useAppDispatch } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** The two ways out of a cart: back gives up its last purchase, home all of it. */
export function useCartExits() {
  const dispatch = useAppDispatch();
  return {
    onBack() {
      dispatch(removePreviousCartItem());
      goBack();
    },
    onHome: () =>
      dialogBoxList('OSTRA_HOME_CONFIRMATION', () => {
        dispatch(setCartEmptyOstra());
        navigate('Home');
      }),
  };
}
