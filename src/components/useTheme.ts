import { colors, type Scheme } from '@/config/colors';
import { useAppSelector } from '@/store/store';

/** The colours of now: by scheme, and with the accents of the customer's type (orange for personal, blue for business). */
export function useTheme(forced?: Scheme) {
  const current = useAppSelector((state) => state.persist.theme.scheme);
  const userType = useAppSelector((state) => state.persist.profile.userType || 'personal');
  const scheme = forced ?? current;
  const table = colors[scheme];
  return {
    scheme,
    userType,
    colors: table,
    accent: table[userType],
    tint: table[`${userType}BackgroundColor1`],
    strong: table[`${userType}BackgroundColor2`],
    deep: table[`${userType}BackgroundColor3`],
    iconBackground: table[`${userType}rewardIconBgColor`],
  };
}

export type Theme = ReturnType<typeof useTheme>;
