import { colors, inks, type Scheme } from '@/config/colors';
import { useAppSelector } from '@/store/store';

/** The colours of now: by scheme, and with the accents of the customer's type (orange for personal, blue for business). */
export function useTheme(forced?: Scheme) {
  const current = useAppSelector((state) => state.persist.theme.scheme);
  const userType = useAppSelector((state) => state.persist.profile.userType || 'personal');
  const scheme = forced ?? current;
  const table = colors[scheme];
  const ink = inks[scheme][userType];
  return {
    scheme,
    userType,
    colors: table,
    accent: table[userType],
    /** The accent for texts. */
    ink,
    /** The accent for glyphs. */
    iconColor: scheme === 'dark' ? ink : table[userType],
    inks: inks[scheme],
    /** The line under a row of a list. */
    rule: { borderBottomWidth: 0.5, borderBottomColor: table.horizontalLineColor },
    // That of the table is nearly white for business customers in the dark, where the texts are white too.
    tint: scheme === 'dark' ? `${ink}1f` : table[`${userType}BackgroundColor1`],
    strong: table[`${userType}BackgroundColor2`],
    deep: table[`${userType}BackgroundColor3`],
    iconBackground: table[`${userType}rewardIconBgColor`],
  };
}

export type Theme = ReturnType<typeof useTheme>;
