/*
 * Draws the row of links and icons at the right end of a text box. `SideControls` runs the test of
 * each entry in the `controls` table against the props, and renders those that pass, handing each
 * the whole box. The order of the table is the order on screen, and several entries can show at
 * once. The caller decides through props when the countdown, the spinner and the tick appear.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { CountDown } from '@/components/CountDown';
import { Glyph, type GlyphName } from '@/components/Glyph';
import { IconButton } from '@/components/icons';
import { Spinkit } from '@/components/Spinkit';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';
import { navigate, type RouteName } from '@/navigation/routes';
import { dense } from '@/platform/appMetrics';
import { dialogBoxList } from '@/store/dialogBoxList';

const ORANGE = '#FF6600';

/** What can stand at the right end of a text box. */
export interface TextBoxControls {
  /** Runs for "EDIT" and, while the box can be edited, for "SAVE". */
  textBoxEditSave?: () => void;
  /** "SAVE" can be pressed although the text is not valid. */
  saveButtonAlwaysEnabled?: boolean;
  /** The text that the info icon shows. */
  textBoxInfo?: string;
  /** The route where the value is edited. */
  redirectScreen?: RouteName;
  /**
   * Shows the search icon whether or not the box is in use, unlike `refresh`, whose link needs
   * `isInUse`.
   */
  searchButton?: () => void;
  /** Runs for the link "Search". */
  refresh?: () => void;
  /**
   * Shows "REQUEST TAC", but not during the countdown or once `verified` is set. The link counts
   * as disabled unless `disableRequestTac` is passed as false, whereas "VERIFY TAC" is orange when
   * its own flag is left out.
   */
  requestTac?: () => void;
  /** Greys "REQUEST TAC", which still takes presses. */
  disableRequestTac?: boolean;
  /**
   * This flag alone shows "VERIFY TAC"; neither `verifyTac` nor `verified` has a say in it.
   */
  showVerifyTac?: boolean;
  verifyTac?: () => void;
  /** Greys "VERIFY TAC", which still takes presses. */
  disableVerifyTac?: boolean;
  /**
   * Puts a countdown of 120 seconds where "REQUEST TAC" was. Nothing here lowers the flag, so the
   * caller has to do it, with `onCountdownFinish` as the cue, for the link to return.
   */
  showCountDownTimer?: boolean;
  onCountdownFinish?: () => void;
  /** A code is on its way: a spinner stands for the two texts. */
  isLoading?: boolean;
  verified?: boolean;
  /**
   * A plain picture that takes no presses; `libraryIcon` is the one that runs `iconAction`.
   */
  imageOnRight?: GlyphName;
  libraryIcon?: GlyphName;
  iconAction?: () => void;
}

/**
 * What the caller passes, together with the present state of the box, which decides between "EDIT"
 * and "SAVE" and whether "Search" shows.
 */
interface Box extends TextBoxControls {
  editable: boolean;
  isValid: boolean;
  /** The box has the focus or holds a text. */
  isInUse: boolean;
}

interface LinkProps {
  label: string;
  color?: string;
  size?: number;
  isBold?: boolean;
  /**
   * Puts a spinner in place of the label. It does not block presses; `disabled` does.
   */
  isLoading?: boolean;
  /**
   * Stops presses without changing the colour, so whoever sets it also passes a grey.
   */
  disabled?: boolean;
  onPress?: () => void;
}

/**
 * The label is repeated for screen readers because the text is gone while the spinner shows.
 */
const Link = ({ label, color = ORANGE, size = 12, isBold, isLoading, disabled, onPress }: LinkProps) => (
  <Touchable aria-label={label} disabled={disabled} hitSlop={10} onPress={onPress} style={{ paddingVertical: 8 }}>
    {isLoading ? (
      <Spinkit size={12} />
    ) : (
      <Text style={{ fontFamily: isBold ? 'Lato-Bold' : 'Lato-Regular', fontSize: size, color }}>{label}</Text>
    )}
  </Touchable>
);

function EditSave({ editable, isValid, saveButtonAlwaysEnabled, textBoxEditSave }: Box) {
  // Only "SAVE" can be refused. An invalid text in an editable box greys it and blocks the press,
  // unless `saveButtonAlwaysEnabled` is set; a box that is not editable offers "EDIT" whatever its
  // text.
  const isRefused = editable && !isValid && !saveButtonAlwaysEnabled;
  return (
    <Link
      isBold
      label={editable ? 'SAVE' : 'EDIT'}
      color={isRefused ? '#888888' : ORANGE}
      disabled={isRefused}
      onPress={textBoxEditSave}
    />
  );
}

/**
 * The text is renamed so that it reaches the dialog under the key `messageBody`.
 */
function Info({ textBoxInfo: messageBody }: Box) {
  const { accent } = useTheme();
  const explain = () => dialogBoxList('TEXTBOX_INFO', null, { messageBody });
  return <IconButton label="Info" glyph="fa:question-circle" glyphSize={18} color={accent} onPress={explain} />;
}

function Search({ searchButton }: Box) {
  const { accent } = useTheme();
  return (
    <IconButton label="Search" glyph="fa:search" glyphSize={dense(25, 30)} color={accent} onPress={searchButton} />
  );
}

/**
 * An icon button used for its disc, and disabled because it is a mark and not an action.
 */
const Verified = () => (
  <IconButton label="Verified" glyph="fa:check" glyphSize={11} color="white" disc={18} discColor="#3DBF3A" disabled />
);

/** When each control shows and what it is, from left to right. */
const controls: Record<string, [isShown: (box: Box) => unknown, Control: ComponentType<Box>]> = {
  searchLink: [
    ({ refresh, isInUse }) => refresh && isInUse,
    ({ refresh }) => <Link label="Search" size={dense(12, 14)} onPress={refresh} />,
  ],
  redirect: [
    ({ redirectScreen }) => redirectScreen,
    ({ redirectScreen }) => <Link isBold label="EDIT" onPress={() => navigate(redirectScreen as 'Home')} />,
  ],
  editSave: [({ textBoxEditSave }) => textBoxEditSave, EditSave],
  info: [({ textBoxInfo }) => textBoxInfo, Info],
  searchIcon: [({ searchButton }) => searchButton, Search],
  countDown: [
    ({ showCountDownTimer }) => showCountDownTimer,
    ({ onCountdownFinish }) => <CountDown seconds={120} onFinish={onCountdownFinish} />,
  ],
  requestTac: [
    ({ requestTac, showCountDownTimer, verified }) => requestTac && !showCountDownTimer && !verified,
    ({ requestTac, disableRequestTac = true, isLoading }) => (
      <Link
        label="REQUEST TAC"
        color={disableRequestTac ? '#777777' : ORANGE}
        isLoading={isLoading}
        onPress={requestTac}
      />
    ),
  ],
  verifyTac: [
    ({ showVerifyTac }) => showVerifyTac,
    ({ verifyTac, disableVerifyTac, isLoading }) => (
      <Link
        label="VERIFY TAC"
        color={disableVerifyTac ? 'lightgrey' : ORANGE}
        isLoading={isLoading}
        onPress={verifyTac}
      />
    ),
  ],
  verified: [({ verified }) => verified, Verified],
  image: [
    ({ imageOnRight }) => imageOnRight,
    ({ imageOnRight }) => <Glyph name={imageOnRight as GlyphName} size={30} />,
  ],
  library: [
    ({ libraryIcon }) => libraryIcon,
    ({ libraryIcon, iconAction }) => (
      <IconButton label="More information" glyph={libraryIcon as GlyphName} glyphSize={20} onPress={iconAction} />
    ),
  ],
};

/**
 * The components live in the table at module level and are keyed by name. A control therefore
 * stays mounted when its neighbours come and go or the box renders again, and a running countdown
 * is not started over.
 */
export function SideControls(box: Box) {
  // A handler, a text or a flag counts as shown when it is truthy. A box with `refresh` and
  // `textBoxInfo` that is not in use shows just the info icon; once it has the focus, "Search"
  // appears to the left of it.
  const shown = Object.entries(controls).filter(([, [isShown]]) => isShown(box));
  // Without this an empty row would still take up its height of 30.
  if (shown.length === 0) return null;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8, height: 30 }}>
      {shown.map(([name, [, Control]]) => (
        <Control key={name} {...box} />
      ))}
    </View>
  );
}
