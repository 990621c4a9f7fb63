import { colors, inks, type Scheme } from '@/config/look/colors';
import type { UserType } from '@/store/identity/profile';
import { useAppSelector } from '@/store/store';

function makeTheme(scheme: Scheme, userType: UserType) {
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

export type Theme = ReturnType<typeof makeTheme>;

// Every text on every open screen asks at every action: there are only four answers.
const themesOf = (scheme: Scheme) => ({
  personal: makeTheme(scheme, 'personal'),
  business: makeTheme(scheme, 'business'),
});
const themes = { light: themesOf('light'), dark: themesOf('dark') };

/** The colours of now: by scheme, and with the accents of the customer's type (orange for personal, blue for business). */
export const useTheme = (forced?: Scheme): Theme =>
  useAppSelector(({ persist: { theme, profile } }) => themes[forced ?? theme.scheme][profile.userType || 'personal']);
