import { useAppSelector } from '@/store/store';

export const useIsSignedIn = () => useAppSelector((state) => Boolean(state.persist.profile.token));
